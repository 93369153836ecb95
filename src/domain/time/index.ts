export { toISO } from './iso.ts';
