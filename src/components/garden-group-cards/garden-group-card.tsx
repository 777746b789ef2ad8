/**
 * Holds no code beyond an empty export, which marks a module.
 */
export {};
