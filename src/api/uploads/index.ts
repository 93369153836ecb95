export { compressQuality } from './compressQuality';
export { UnreadableFileError, useUploadImage } from './useUploadImage';
