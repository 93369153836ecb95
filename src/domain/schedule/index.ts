export * from './calendar.ts';
export * from './days.ts';
export * from './festivals.ts';
export * from './list.ts';
export * from './names.ts';
export * from './structureSheets.ts';
export * from './texts.ts';
