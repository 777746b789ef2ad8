export * from './form-image-input';
export * from './form-selector';
export * from './form-text-input';
