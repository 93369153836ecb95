/** What we use of the package. */
declare module 'react-native-compressor' {
  export const Video: {
    compress(
      uri: string,
      options: { compressionMethod: 'manual'; maxSize: number; bitrate: number },
      onProgress: (done: number) => void,
    ): Promise<string>;
  };
}
