export interface FileToOpen {
  name: string;
  /** Its media type. */
  type: string;
  bytes: Uint8Array<ArrayBuffer>;
  /** Whether the player wants to look at it, not to pass it on. */
  isToRead?: boolean;
}

export interface PictureToShare {
  /** Of a PNG. */
  uri: string;
  /** The app whose story it is for. */
  story?: {
    app: 'instagram' | 'facebook';
    /** Above and below the picture. */
    backgroundColor: string;
    /** Where a press on the story leads. */
    link: string;
  };
}
