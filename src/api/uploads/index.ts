export { compressQuality } from './compressQuality';
export { type UploadOptions, useUploadImage } from './useUploadImage';
