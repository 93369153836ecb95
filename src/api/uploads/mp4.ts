const HOLDERS = ['moov', 'trak', 'mdia', 'minf'];
/** Where a film says what it is: place, device, title. */
const TELLING = ['udta', 'meta', 'uuid'];
const EMPTY_ROOM = Uint8Array.from('free', (letter) => letter.charCodeAt(0));

/** The box that begins there. Its size counts its head. */
function readBox(view: DataView, at: number, to: number) {
  const short = view.getUint32(at);
  const isLong = short === 1 && at + 16 <= to;
  return {
    type: String.fromCharCode(...new Uint8Array(view.buffer, at + 4, 4)),
    head: isLong ? 16 : 8,
    size: isLong ? Number(view.getBigUint64(at + 8)) : short || to - at,
  };
}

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
      const { type, head, size } = readBox(view, at, to);
      if (size < head || at + size > to) return;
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

/** Whether a film lacks the end of its pictures. Where its size and length stand before them, players take it for whole. */
export function isCutOff(file: ArrayBuffer): boolean {
  const view = new DataView(file);
  const end = file.byteLength;
  let at = 0;
  while (at + 8 <= end) {
    const { type, head, size } = readBox(view, at, end);
    if (size < head) return false;
    at += size;
    if (type === 'mdat' && at > end) return true;
  }
  return false;
}
