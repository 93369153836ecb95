import type { BankrollsState } from '../types';

export const bankrollsReducer = (state: BankrollsState = { bankrolls: [] }): BankrollsState => state;
