export * from './calendar.ts';
export * from './names.ts';
