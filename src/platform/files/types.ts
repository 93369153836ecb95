export interface PickedFile {
  /** What the player knows it by. Never a path. */
  name: string;
  /** Its media type. */
  type: string;
  text(): Promise<string>;
  /** Adds the file to a form that goes to a server. */
  addTo(form: FormData, field: string): void;
}

/**
 * Lets the player choose one file of these media types. It is there as long as `use` lasts; whoever chooses none
 * gets no answer.
 */
export type PickFile = <Answer>(
  types: string[],
  use: (file: PickedFile) => Promise<Answer>,
) => Promise<Answer | undefined>;
