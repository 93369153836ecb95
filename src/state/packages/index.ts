export * from './changePackage';
export * from './packages';
