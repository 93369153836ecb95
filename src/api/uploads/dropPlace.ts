const HOLDERS = ['moov', 'trak', 'mdia', 'minf'];
/** Where a film says what it is: place, device, title. */
const TELLING = ['udta', 'meta', 'uuid'];
const EMPTY_ROOM = Uint8Array.from('free', (letter) => letter.charCodeAt(0));

/**
 * Empties what an MP4 file says about itself, in its place: others can load it, and a phone writes down where it was
 * taken. Nothing moves, so picture and sound stay as they are.
 */
export function dropPlace(file: ArrayBuffer): void {
  const bytes = new Uint8Array(file);
  const view = new DataView(file);
  const walk = (from: number, to: number) => {
    let at = from;
    while (at + 8 <= to) {
      const short = view.getUint32(at);
      const isLong = short === 1 && at + 16 <= to;
      const head = isLong ? 16 : 8;
      const size = isLong ? Number(view.getBigUint64(at + 8)) : short || to - at;
      if (size < head || at + size > to) return;
      const type = String.fromCharCode(...bytes.subarray(at + 4, at + 8));
      if (HOLDERS.includes(type)) walk(at + head, at + size);
      else if (TELLING.includes(type)) {
        bytes.set(EMPTY_ROOM, at + 4);
        bytes.fill(0, at + head, at + size);
      }
      at += size;
    }
  };
  walk(0, bytes.length);
}
