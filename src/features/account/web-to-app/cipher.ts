export { cbc } from '@noble/ciphers/aes.js';
export { hexToBytes } from '@noble/ciphers/utils.js';
