export { calculateEquity } from './equity.ts';
