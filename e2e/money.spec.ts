import { answer, expect, takeTour, test } from './journey';

test('a trip’s bankroll, kept in pounds, played in euros and changed into dollars', async ({ page }) => {
  await page.clock.install({ time: new Date(2026, 8, 12, 11) });
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last().click();
  const enter = (field: string | RegExp, text: string) =>
    page.getByRole('textbox', { name: field }).last().fill(text);
  const pick = (text: string) => page.getByRole('dialog').getByText(text).click();

  await page.goto('/');
  await press('Skip');
  await press('Add New Bankroll');
  await enter('Description', 'London');
  await enter(/^Starting balance/, '500');
  await press(/Currency$/);
  await pick('GBP (£)');
  await press('Save');

  // 150 € at 0.855 are £128.25.
  await press('Session History: Add');
  const form = page.getByTestId('CreateSessionScreen');
  await form.getByRole('button', { name: /Bankroll$/ }).click();
  await pick('London');
  await form.getByRole('button', { name: /Currency$/ }).click();
  await pick('EUR (€)');
  await form.getByRole('textbox', { name: 'Buy-in' }).fill('200');
  await form.getByRole('switch', { name: 'Session completed' }).click();
  await form.getByRole('textbox', { name: 'Total Cashout' }).fill('350');
  await form.getByRole('button', { name: 'Add new session' }).click();
  await expect(page.getByTestId('SessionScreen').getByText('€150.00')).toBeVisible();
  await takeTour(page, 8);
  await page.goBack();

  const card = page.getByRole('button', { name: /London/ });
  await expect(card).toContainText('£628.25');
  await card.click();
  const details = page.getByTestId('BankrollDetailsScreen');
  await press('Withdraw');
  await enter('Amount', '100,50');
  await press('Save');
  await expect(details).toContainText('£527.75');

  // What was paid in and out keeps its numbers: 500 - 100.50 + 128.25 × 1.28.
  await details.getByRole('button', { name: /Currency$/ }).click();
  await pick('USD ($)');
  await enter(/^Exchange rate/, '0');
  await press('Save');
  await expect(page.getByRole('alert')).toHaveText('Please enter a rate above 0');
  await enter(/^Exchange rate/, '1.28');
  await press('Save');
  await expect(details).toContainText('$563.66');

  // The session goes to the default bankroll, also in dollars; the money paid in is gone.
  await press('More options');
  await press('Delete');
  await answer(page, 'Are you sure', 'Delete');
  await expect(page.getByTestId('ManageBankrollScreen')).toContainText('$164.16');
});

test('whoever keeps their bankroll in euros plays in euros', async ({ page }) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const pick = (text: string) => page.getByRole('dialog').getByText(text).click();
  await page.goto('/');
  await press('Skip');
  await press(/Main Bankroll$/);
  await press(/Currency$/);
  await pick('EUR (€)');
  await press('Save');
  await expect(page.getByTestId('CreateBankrollScreen')).toHaveCount(0);
  await page.getByTestId('BankrollDetailsScreen').getByRole('button', { name: 'Back' }).click();
  await page.getByTestId('ManageBankrollScreen').getByRole('button', { name: 'Back' }).click();

  await press('Session History: Add');
  const form = page.getByTestId('CreateSessionScreen');
  await form.getByRole('textbox', { name: 'Buy-in' }).fill('240');
  await form.getByRole('switch', { name: 'Session completed' }).click();
  await form.getByRole('textbox', { name: 'Total Cashout' }).fill('415');
  await form.getByRole('button', { name: 'Add new session' }).click();
  await page.goBack();
  await expect(page.getByRole('button', { name: /Main Bankroll$/ })).toContainText('€175');
});
