export interface HandRange {
  id: string;
  title: string;
  ranges: HandRangeSegment[];
}

export interface HandRangeSegment {
  id: string;
  name: string;
  /** "#" and six hexadecimal digits. */
  color: string;
  /** "TT", "AKs", "AKo". */
  hands: string[];
  /** The same in range notation: "22+ AJs+". */
  range: string;
}
