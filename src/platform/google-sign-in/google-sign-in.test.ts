/*
 * Plays the browser's part in a sign-in and checks that an answer counts only if it bears the
 * state that the question sent.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { chooseGoogleAccount } from './index.ts';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

/**
 * `jwtDecode` reads the middle of the three parts, so header and signature can stay empty.
 */
const idToken = `.${btoa(JSON.stringify({ email: 'ann@example.org' }))}.`;

test.each([
  ['the state of the question', (state: string) => ({ state }), 'ann@example.org'],
  ['another', () => ({ state: 'another' }), undefined],
  ['none', () => ({}), undefined],
])('an answer with %s', async (_, answer, email) => {
  // The state is new for each question, so it has to be read from the page's address.
  jest.mocked(openAuthSessionAsync).mockImplementation(async (page, redirect) => {
    const { state = '' } = Object.fromEntries(new URL(page).searchParams);
    return { type: 'success', url: `${redirect}?${new URLSearchParams({ idToken, ...answer(state) })}` };
  });
  expect((await chooseGoogleAccount())?.email).toBe(email);
});
