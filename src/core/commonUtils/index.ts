export * from './dates';
export * from './encodings';
export * from './items';
export * from './texts';
