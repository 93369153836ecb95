import type { Screens } from '@/navigation';

export const screens = {
  ManageBankroll: () => require('./ManageBankrollScreen').ManageBankrollScreen,
  CreateBankroll: () => require('./CreateBankrollScreen').CreateBankrollScreen,
  BankrollDetails: () => require('./BankrollDetailsScreen').BankrollDetailsScreen,
  CreateBankrollTransaction: () =>
    require('./CreateBankrollTransactionScreen').CreateBankrollTransactionScreen,
  CasinoBalances: () => require('./casino-balances/CasinoBalancesScreen').CasinoBalancesScreen,
  CreateCasinoBalanceTransaction: () =>
    require('./casino-balances/CreateCasinoBalanceTransaction').CreateCasinoBalanceTransaction,
} satisfies Screens;
