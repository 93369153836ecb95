import { later, type Screens } from '@/navigation';

export const screens = {
  CasinoBalances: later,
  CreateCasinoBalanceTransaction: later,
  ManageBankroll: later,
  CreateBankroll: later,
  CreateBankrollTransaction: later,
  BankrollDetails: later,
} satisfies Screens;
