import { mergeEntries } from './mergeEntries';

const withMoney = (...amounts: number[]) => [
  { id: 'venue', transactions: amounts.map((amount, place) => ({ id: `${place}`, amount })) },
];

test('money that is deleted here while another device corrects it stays corrected', () => {
  const [merged] = mergeEntries({ read: withMoney(100, 50), local: withMoney(), server: withMoney(150, 50) });
  expect(merged!.transactions).toEqual([{ id: '0', amount: 150 }]);
});
