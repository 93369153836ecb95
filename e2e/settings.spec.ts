/*
 * A player switches to dark mode and German, then signs out twice with changes that may not have
 * reached the server. The first time a Sync request fails, the second time the network is off.
 * After each sign-out the home screen must be empty, and after each sign-in the session must be
 * back with its latest result. The helpers that sign out and in again expect to start from the
 * home screen.
 */
import type { Page } from '@playwright/test';
import { expect, logIn, signIn, test } from './journey';

/**
 * With a pattern for a name, exact has no effect. The last match is the button in front, such as
 * the Abmelden of the dialog over that of the menu.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();

/** From the home screen and back to it. */
async function signOut(page: Page) {
  await press(page, 'Einstellungen');
  await press(page, 'ann@example.org');
  await press(page, 'Weitere Optionen');
  await press(page, 'Abmelden');
  // Without waiting for the question, the second press could hit the first Abmelden again.
  await expect(page.getByText('Möchtest du dich wirklich abmelden?')).toBeVisible();
  await press(page, 'Abmelden');
  await expect(page.getByRole('button', { name: 'Sign in for more features' })).toBeVisible();
  await press(page, 'Zurück');
}

async function signInAgain(page: Page) {
  await press(page, 'Sign in');
  await logIn(page);
}

test('a player makes the app theirs, and loses nothing by signing out', async ({ page, context, server }) => {
  await signIn(page);
  await press(page, 'Settings');
  await press(page, /^Light Mode/);
  await page.getByRole('button', { name: /^Dark Mode/ }).click();
  const settings = page.getByTestId('SettingsScreen');
  await expect(settings).toHaveCSS('background-color', 'rgb(0, 0, 0)');
  await press(page, /^English/);
  await page.getByRole('button', { name: /^German/ }).click();
  await expect(settings.getByRole('heading', { name: 'Einstellungen' })).toBeVisible();
  await press(page, 'Zurück');
  // Only looks at the home screen, so it has to be called from there.
  const speaksGerman = () => expect(page.getByText('Statistik')).toBeVisible();
  await speaksGerman();

  // The server has a bad moment, so that signing out finds the session unsent.
  await server.disturbNext('Sync', { status: 500 });
  await press(page, 'Session History: Hinzufügen');
  const form = page.getByTestId('CreateSessionScreen');
  await form.getByRole('textbox', { name: 'Erstes Buy-In' }).fill('100');
  await form.getByRole('switch', { name: 'Sitzung beendet' }).click();
  await form.getByRole('textbox', { name: 'Cashout gesamt' }).fill('250');
  await press(page, 'Neue Sitzung hinzufügen');
  for (let step = 0; step < 7; step++) await press(page, 'Next');
  await press(page, 'Finish');
  await page.getByTestId('SessionScreen').getByRole('button', { name: 'Zurück' }).click();

  // A note stays open in another tab.
  await page.getByRole('tab', { name: 'More' }).click();
  await page.getByText('Notepad', { exact: true }).click();
  const notepad = page.getByTestId('NotepadScreen');
  await notepad.getByRole('textbox').fill('The boss bluffs');
  await page.getByRole('tab', { name: 'Start' }).click();

  await signOut(page);
  // An open screen must not keep the note in view after its owner has signed out, even in a tab
  // that isn't in front.
  await expect(notepad).toHaveCount(0);
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
  await signInAgain(page);
  // 250 − 100 = 150.
  await expect(page.getByText('+$150')).toBeVisible();
  await speaksGerman();

  // This time there is no network at all.
  await context.setOffline(true);
  await page.getByText('+$150').click();
  await press(page, 'Ausgabe');
  await page.getByRole('textbox', { name: 'Höhe der Ausgabe' }).fill('20');
  await press(page, 'Hinzufügen');
  await page.getByTestId('SessionScreen').getByRole('button', { name: 'Zurück' }).click();
  await signOut(page);
  await expect(page.getByText('No sessions logged yet')).toBeVisible();
  // The network returns only after the sign-out, so until now the expense can have been kept on
  // the device alone.
  await context.setOffline(false);
  await signInAgain(page);
  // 150 less the expense of 20.
  await expect(page.getByText('+$130')).toBeVisible();
});
