const isLetter = (character = ' ') => /[\p{L}\p{N}_-]/u.test(character);

/** Where a handle stands by itself, not within another word. */
function findHandle(text: string, handle: string): number {
  let place = text.indexOf(handle);
  while (place >= 0 && (isLetter(text[place - 1]) || isLetter(text[place + handle.length]))) {
    place = text.indexOf(handle, place + 1);
  }
  return place;
}

interface Subject {
  name: string | null;
  handle: string | null;
}

/** Puts "**" around the first mention of the user's name, and around that of the handle outside of it. */
export function markSubject(text: string, subject: Subject | null): string {
  const { name, handle } = subject ?? {};
  const place = name ? text.indexOf(name) : -1;
  const parts = place < 0 ? [text] : [text.slice(0, place), text.slice(place + name!.length)];
  if (handle) {
    const places = parts.map((part) => findHandle(part, handle));
    const first = places.findIndex((place) => place >= 0);
    if (first >= 0) {
      const [part, at] = [parts[first]!, places[first]!];
      parts[first] = `${part.slice(0, at)}**${handle}**${part.slice(at + handle.length)}`;
    }
  }
  return parts.join(`**${name}**`);
}
