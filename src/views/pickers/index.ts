export * from './items';
export * from './pickers';
