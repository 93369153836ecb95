/** Whether an uploaded file is a film: its name tells. */
export const isVideo = (uri: string): boolean => uri.endsWith('mp4');
