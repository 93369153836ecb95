import { fileURLToPath } from 'node:url';
import { deflateSync } from 'node:zlib';
import { type Font, readFont } from './font.ts';

const inter = (file: string) => fileURLToPath(import.meta.resolve(`@expo-google-fonts/inter/${file}`));
const fonts = {
  regular: readFont('Inter-Regular', inter('400Regular/Inter_400Regular.ttf')),
  bold: readFont('Inter-Bold', inter('700Bold/Inter_700Bold.ttf')),
};

/** A4 in points. */
const WIDTH = 595;
const HEIGHT = 842;
const MARGIN = 48;
const COLUMN = WIDTH - 2 * MARGIN;

interface Style {
  size?: number;
  bold?: boolean;
  /** Red, green and blue from 0 to 1. */
  color?: [number, number, number];
}
const GREY: Style['color'] = [0.45, 0.5, 0.55];

const readable = (font: Font, text: string) =>
  // What the font can't draw, such as emoji, is left out with the marks that join it.
  [...text].filter((character) => font.glyphOf(character) !== 0 && !/[\u200d\ufe0f]/.test(character));

/** Lays texts and rows below each other and starts a new page where one is full. */
export function createPdf(title: string) {
  const pages: string[][] = [];
  const used = { regular: new Map<number, string>(), bold: new Map<number, string>() };
  let y = 0;

  function makeRoom(height: number) {
    if (pages.length && y - height >= MARGIN) return;
    pages.push([]);
    y = HEIGHT - MARGIN;
  }

  const measure = (text: string, { size = 10, bold }: Style) => {
    const font = bold ? fonts.bold : fonts.regular;
    return (
      readable(font, text).reduce((sum, each) => sum + font.widthOf(font.glyphOf(each)), 0) * (size / 1000)
    );
  };

  /** On the present line; `x` counts from the left margin. */
  function draw(text: string, x: number, style: Style) {
    const { size = 10, bold, color = [0.1, 0.12, 0.16] } = style;
    const name = bold ? 'bold' : 'regular';
    const glyphs = readable(fonts[name], text).map((character) => {
      const glyph = fonts[name].glyphOf(character);
      used[name].set(glyph, character);
      return glyph.toString(16).padStart(4, '0');
    });
    pages
      .at(-1)!
      .push(`BT /${name} ${size} Tf ${color.join(' ')} rg ${MARGIN + x} ${y} Td <${glyphs.join('')}> Tj ET`);
  }

  /** A word that is wider than its line goes on below. */
  function cut(word: string, width: number, style: Style): string[] {
    if (measure(word, style) <= width) return [word];
    const pieces = [''];
    for (const character of word) {
      const longer = pieces.at(-1) + character;
      if (measure(longer, style) > width) pieces.push(character);
      else pieces[pieces.length - 1] = longer;
    }
    return pieces;
  }

  function wrap(text: string, width: number, style: Style): string[] {
    const lines: string[] = [];
    for (const paragraph of text.split('\n')) {
      let line = '';
      for (const word of paragraph.split(' ').flatMap((each) => cut(each, width, style))) {
        const longer = line ? `${line} ${word}` : word;
        if (line && measure(longer, style) > width) {
          lines.push(line);
          line = word;
        } else line = longer;
      }
      lines.push(line);
    }
    return lines;
  }

  function text(value: string, style: Style = {}) {
    const { size = 10 } = style;
    for (const line of wrap(value, COLUMN, style)) {
      makeRoom(1.45 * size);
      y -= 1.45 * size;
      draw(line, 0, style);
    }
  }

  function space(height: number) {
    makeRoom(0);
    y -= height;
  }

  /** A text on the left and its value at the right edge, with an optional smaller line below. */
  function row(label: string, value: string, detail = '', style: Style = {}) {
    const valueWidth = measure(value, { ...style, bold: true });
    const labels = wrap(label, COLUMN - valueWidth - 16, style);
    const details = detail ? wrap(detail, COLUMN - valueWidth - 16, { size: 8 }) : [];
    makeRoom(15 * labels.length + 11 * details.length + 6);
    labels.forEach((line, index) => {
      y -= 15;
      draw(line, 0, style);
      if (index === 0) draw(value, COLUMN - valueWidth, { ...style, bold: true });
    });
    for (const line of details) {
      y -= 11;
      draw(line, 0, { size: 8, color: GREY });
    }
    y -= 6;
    pages.at(-1)!.push(`0.88 0.9 0.92 RG 0.5 w ${MARGIN} ${y} m ${WIDTH - MARGIN} ${y} l S`);
  }

  function heading(value: string) {
    makeRoom(60);
    y -= 12;
    text(value, { size: 13, bold: true });
    y -= 4;
  }

  text(title, { size: 20, bold: true });
  y -= 4;

  return {
    text,
    space,
    row,
    heading,
    note: (value: string) => text(value, { size: 9, color: GREY }),
    finish: () => write(title, pages, used),
  };
}

/** UTF-16 in hexadecimal digits, as PDF wants text. */
const utf16 = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

function write(title: string, pages: string[][], used: Record<keyof typeof fonts, Map<number, string>>) {
  const objects: Buffer[] = [];
  /** Answers the reference by which other objects name this one. */
  const add = (content: string | Buffer) => `${objects.push(Buffer.from(content))} 0 R`;
  const addStream = (data: Buffer | string, fields = '') => {
    const packed = deflateSync(data);
    return add(
      Buffer.concat([
        Buffer.from(`<</Length ${packed.length} /Filter /FlateDecode ${fields}>>\nstream\n`),
        packed,
        Buffer.from('\nendstream'),
      ]),
    );
  };

  function addFont(name: keyof typeof fonts) {
    const font = fonts[name];
    const glyphs = [...used[name]];
    const file = addStream(font.cut(used[name].keys()));
    const descriptor =
      add(`<</Type /FontDescriptor /FontName /${font.name} /Flags 32 /FontBBox [-800 -300 2700 1200]
      /ItalicAngle 0 /Ascent 969 /Descent -242 /CapHeight 727 /StemV 80 /FontFile2 ${file}>>`);
    const widths = glyphs.map(([glyph]) => `${glyph} [${Math.round(font.widthOf(glyph))}]`).join(' ');
    const descendant =
      add(`<</Type /Font /Subtype /CIDFontType2 /BaseFont /${font.name} /CIDToGIDMap /Identity
      /CIDSystemInfo <</Registry (Adobe) /Ordering (Identity) /Supplement 0>>
      /FontDescriptor ${descriptor} /W [${widths}]>>`);
    // So that readers can search and copy the text
    const codes = glyphs.map(([glyph, text]) => `<${glyph.toString(16).padStart(4, '0')}> <${utf16(text)}>`);
    const blocks = Array.from({ length: Math.ceil(codes.length / 100) }, (_, block) => {
      const part = codes.slice(100 * block, 100 * (block + 1));
      return `${part.length} beginbfchar\n${part.join('\n')}\nendbfchar`;
    });
    const map = addStream(`/CIDInit /ProcSet findresource begin 12 dict begin begincmap /CMapName /Text def
/CMapType 2 def 1 begincodespacerange <0000> <ffff> endcodespacerange
${blocks.join('\n')}
endcmap end end`);
    return add(`<</Type /Font /Subtype /Type0 /BaseFont /${font.name} /Encoding /Identity-H
      /DescendantFonts [${descendant}] /ToUnicode ${map}>>`);
  }

  const resources = add(`<</Font <</regular ${addFont('regular')} /bold ${addFont('bold')}>>>>`);
  const contents = pages.map((page) => addStream(page.join('\n')));
  const tree = `${objects.length + pages.length + 1} 0 R`;
  const kids = contents.map((content) =>
    add(
      `<</Type /Page /Parent ${tree} /MediaBox [0 0 ${WIDTH} ${HEIGHT}] /Resources ${resources} /Contents ${content}>>`,
    ),
  );
  add(`<</Type /Pages /Kids [${kids.join(' ')}] /Count ${kids.length}>>`);
  const catalog = add(`<</Type /Catalog /Pages ${tree}>>`);
  const info = add(`<</Title <feff${utf16(title)}> /Producer (Stackory)>>`);

  const parts = [Buffer.from('%PDF-1.7\n')];
  const offsets: number[] = [];
  let length = parts[0]!.length;
  objects.forEach((object, index) => {
    offsets.push(length);
    const part = Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')]);
    parts.push(part);
    length += part.length;
  });
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  parts.push(
    Buffer.from(`xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${entries}trailer
<</Size ${objects.length + 1} /Root ${catalog} /Info ${info}>>\nstartxref\n${length}\n%%EOF\n`),
  );
  return Buffer.concat(parts);
}
