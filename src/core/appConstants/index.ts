export * from './accounts';
export * from './contentTypes';
export * from './courses';
export * from './device';
export * from './externalLinks';
export * from './lists';
export * from './pages';
export * from './uploadMediaTypes';
