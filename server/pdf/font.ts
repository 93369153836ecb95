import { readFileSync } from 'node:fs';

/** A TrueType font, read as far as a PDF needs it. Widths are in thousandths of the text's size. */
export interface Font {
  name: string;
  glyphOf: (character: string) => number;
  widthOf: (glyph: number) => number;
  /** The font with the outlines of these glyphs alone. */
  cut: (glyphs: Iterable<number>) => Buffer;
}

// Flags of the parts that a composite glyph is made of
const ARGS_ARE_WORDS = 0x1;
const HAS_SCALE = 0x8;
const MORE_PARTS = 0x20;
const HAS_TWO_SCALES = 0x40;
const HAS_MATRIX = 0x80;

export function readFont(name: string, path: string): Font {
  const file = readFileSync(path);
  const tables = new Map<string, Buffer>();
  for (let entry = 12; entry < 12 + 16 * file.readUInt16BE(4); entry += 16) {
    const offset = file.readUInt32BE(entry + 8);
    tables.set(
      file.toString('latin1', entry, entry + 4),
      file.subarray(offset, offset + file.readUInt32BE(entry + 12)),
    );
  }
  const table = (tag: string) => tables.get(tag)!;

  const unitsPerEm = table('head').readUInt16BE(18);
  const nrOfWidths = table('hhea').readUInt16BE(34);
  const isLong = table('head').readInt16BE(50) === 1;
  const placeOf = (glyph: number) =>
    isLong ? table('loca').readUInt32BE(4 * glyph) : 2 * table('loca').readUInt16BE(2 * glyph);
  const outlineOf = (glyph: number) => table('glyf').subarray(placeOf(glyph), placeOf(glyph + 1));
  const characters = readCharacters(table('cmap'));

  /** The glyphs that a composite one, such as an accented letter, is put together from. */
  function partsOf(glyph: number): number[] {
    const outline = outlineOf(glyph);
    const parts: number[] = [];
    if (!outline.length || outline.readInt16BE(0) >= 0) return parts;
    for (let at = 10, flags = MORE_PARTS; flags & MORE_PARTS; ) {
      flags = outline.readUInt16BE(at);
      parts.push(outline.readUInt16BE(at + 2));
      at += flags & ARGS_ARE_WORDS ? 8 : 6;
      at += flags & HAS_SCALE ? 2 : flags & HAS_TWO_SCALES ? 4 : flags & HAS_MATRIX ? 8 : 0;
    }
    return parts;
  }

  function cut(glyphs: Iterable<number>): Buffer {
    const kept = new Set([0, ...glyphs]);
    for (const glyph of kept) for (const part of partsOf(glyph)) kept.add(part);

    const outlines: Buffer[] = [];
    const nrOfGlyphs = table('maxp').readUInt16BE(4);
    const places = Buffer.alloc(4 * (nrOfGlyphs + 1));
    let end = 0;
    for (let glyph = 0; glyph < nrOfGlyphs; glyph++) {
      if (kept.has(glyph)) {
        const outline = outlineOf(glyph);
        outlines.push(outline, Buffer.alloc(-outline.length & 3));
        end += (outline.length + 3) & ~3;
      }
      places.writeUInt32BE(end, 4 * (glyph + 1));
    }
    const head = Buffer.from(table('head'));
    head.writeInt16BE(1, 50);
    return writeTables({
      glyf: Buffer.concat(outlines),
      head,
      hhea: table('hhea'),
      hmtx: table('hmtx'),
      loca: places,
      maxp: table('maxp'),
      prep: table('prep'),
    });
  }

  return {
    name,
    cut,
    glyphOf: (character) => characters.get(character.codePointAt(0)!) ?? 0,
    widthOf: (glyph) => (1000 * table('hmtx').readUInt16BE(4 * Math.min(glyph, nrOfWidths - 1))) / unitsPerEm,
  };
}

/** Glyphs by code point, from the subtable that covers all of Unicode. */
function readCharacters(cmap: Buffer): Map<number, number> {
  const characters = new Map<number, number>();
  for (let entry = 4; entry < 4 + 8 * cmap.readUInt16BE(2); entry += 8) {
    const ranges = cmap.subarray(cmap.readUInt32BE(entry + 4));
    if (ranges.readUInt16BE(0) !== 12) continue;
    for (let range = 16; range < 16 + 12 * ranges.readUInt32BE(12); range += 12) {
      const first = ranges.readUInt32BE(range);
      for (let code = first; code <= ranges.readUInt32BE(range + 4); code++)
        characters.set(code, ranges.readUInt32BE(range + 8) + code - first);
    }
  }
  return characters;
}

function writeTables(tables: Record<string, Buffer>): Buffer {
  const entries = Object.entries(tables);
  const header = Buffer.alloc(12 + 16 * entries.length);
  header.writeUInt32BE(0x00010000, 0);
  header.writeUInt16BE(entries.length, 4);
  const parts: Buffer[] = [header];
  let offset = header.length;
  entries.forEach(([tag, data], index) => {
    header.write(tag, 12 + 16 * index, 'latin1');
    header.writeUInt32BE(offset, 20 + 16 * index);
    header.writeUInt32BE(data.length, 24 + 16 * index);
    parts.push(data, Buffer.alloc(-data.length & 3));
    offset += (data.length + 3) & ~3;
  });
  return Buffer.concat(parts);
}
