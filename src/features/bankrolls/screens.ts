import type { ScreensOf } from '@/navigation';
import type { routes } from '@/navigation/routes/bankrolls';
import { BankrollDetailsScreen } from './BankrollDetailsScreen';
import { CreateBankrollScreen } from './CreateBankrollScreen';
import { CreateBankrollTransactionScreen } from './CreateBankrollTransactionScreen';
import { CasinoBalancesScreen } from './casino-balances/CasinoBalancesScreen';
import { CreateCasinoBalanceTransaction } from './casino-balances/CreateCasinoBalanceTransaction';
import { ManageBankrollScreen } from './ManageBankrollScreen';

export const screens: ScreensOf<keyof typeof routes> = {
  ManageBankroll: () => ManageBankrollScreen,
  CreateBankroll: () => CreateBankrollScreen,
  BankrollDetails: () => BankrollDetailsScreen,
  CreateBankrollTransaction: () => CreateBankrollTransactionScreen,
  CasinoBalances: () => CasinoBalancesScreen,
  CreateCasinoBalanceTransaction: () => CreateCasinoBalanceTransaction,
};
