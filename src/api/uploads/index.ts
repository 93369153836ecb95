export { compressQuality } from './compressQuality';
export { useUploadImage } from './useUploadImage';
