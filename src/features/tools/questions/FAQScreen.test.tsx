/*
 * Walks through the FAQ screen as a user would, opening answers, choosing tags and searching, and
 * counts the questions left after each step. The steps share one rendered screen, so the tags
 * chosen halfway still matter at the end.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { renderInApp } from '../../../../test/render';
import { FAQScreen } from './FAQScreen';

/**
 * Tags have the role of a checkbox and no question mark, so they are not counted.
 */
const questions = () => screen.getAllByRole('button', { name: /\?/ });
const press = async (name: RegExp, role = 'button') => userEvent.click(screen.getByRole(role, { name }));

test('questions are found by tags or by a search, which closes what was open', async () => {
  renderInApp(<FAQScreen />);
  expect(questions()).toHaveLength(17);
  expect(screen.getAllByRole('checkbox').map((tag) => tag.textContent)).toEqual([
    ...['Tracking(10)', 'Exports(3)', 'Accounting(3)', 'Csv(1)', 'Staking(2)', 'Statistics(1)'],
    ...['Calendar(2)', 'Social(2)'],
  ]);
  await press(/scan/);
  await press(/several days/);
  // Later than a double tap, however fast the machine is.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  await press(/scan/);
  clock.mockRestore();
  expect(screen.queryByText(/Scan tournament ticket/)).toBeNull();
  expect(screen.getByText(/Multiple days/)).toBeTruthy();

  await press(/^Staking/, 'checkbox');
  expect(questions()).toHaveLength(2);
  // A second tag adds to the first: 2 for staking and 1 for CSV make 3.
  await press(/^Csv/, 'checkbox');
  expect(questions()).toHaveLength(3);

  const search = screen.getByRole('textbox');
  // Capitals make no difference, and the chosen tags do not narrow a search.
  await userEvent.type(search, 'EXPORT');
  expect(questions().map((question) => question.textContent)).toEqual([
    expect.stringContaining('PDF'),
    expect.stringContaining('accounting'),
    expect.stringContaining('CSV'),
  ]);
  expect(screen.queryByRole('checkbox')).toBeNull();
  await userEvent.type(search, 'x');
  expect(screen.getByText("We couldn't find any questions matching your search.")).toBeTruthy();
  // The tags were kept during the search, so their 3 questions return.
  await userEvent.clear(search);
  expect(questions()).toHaveLength(3);
  expect(screen.queryByText(/Multiple days/)).toBeNull();
});
