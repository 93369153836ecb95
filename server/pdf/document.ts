import { readFileSync } from 'node:fs';
import { buffer } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';
import type { Font } from 'fontkit';

async function loadTools() {
  const [{ default: PDFDocument }, { create }] = await Promise.all([import('pdfkit'), import('fontkit')]);
  const inter = (file: string) =>
    create(readFileSync(fileURLToPath(import.meta.resolve(`@expo-google-fonts/inter/${file}`)))) as Font;
  const regular = inter('400Regular/Inter_400Regular.ttf');
  return { PDFDocument, regular, bold: inter('700Bold/Inter_700Bold.ttf') };
}
/** Loaded with the first PDF, so that the server starts without waiting for them. */
let tools: ReturnType<typeof loadTools> | undefined;

/** A4 in points. */
const WIDTH = 595;
const HEIGHT = 842;
const MARGIN = 48;
const COLUMN = WIDTH - 2 * MARGIN;

interface Style {
  size?: number;
  bold?: boolean;
  color?: string;
}
const INK = '#1a1f29';
const GREY = '#73808c';
const RULE = '#e0e6eb';

/**
 * So that what was typed is drawn: no arrow for "->", no "×" for an x between figures. The types know only of features
 * to add.
 */
const AS_TYPED = { calt: false, kern: false } as never;

/** Of a character at size 1. Nothing for what the font can't draw, such as emoji: it is left out. */
const widths = new Map<Font, Map<string, number | undefined>>();

function widthOf(font: Font, character: string): number | undefined {
  const known = widths.get(font) ?? new Map<string, number | undefined>();
  widths.set(font, known);
  if (!known.has(character)) {
    const code = character.codePointAt(0)!;
    const isThere = font.hasGlyphForCodePoint(code);
    known.set(character, isThere ? font.glyphForCodePoint(code).advanceWidth / font.unitsPerEm : undefined);
  }
  return known.get(character);
}

/** Lays texts and rows below each other and starts a new page where one is full. */
export async function createPdf(title: string) {
  tools ??= loadTools();
  const { PDFDocument, ...fonts } = await tools;
  const pdf = new PDFDocument({
    size: [WIDTH, HEIGHT],
    autoFirstPage: false,
    // None of its own: it would load one that no page uses.
    font: '',
    info: { Title: title, Creator: 'Stackory', Producer: 'Stackory' },
  });
  const written = buffer(pdf);
  /** From the top to the line on which the letters stand. */
  let y = HEIGHT;

  function makeRoom(height: number) {
    if (y + height <= HEIGHT - MARGIN) return;
    pdf.addPage();
    y = MARGIN;
  }

  const measure = (text: string, { size = 10, bold }: Style) => {
    const font = bold ? fonts.bold : fonts.regular;
    let width = 0;
    for (const character of text) width += widthOf(font, character) ?? 0;
    return width * size;
  };

  /** On the present line; `x` counts from the left margin. */
  function draw(text: string, x: number, { size = 10, bold, color = INK }: Style) {
    const font = bold ? fonts.bold : fonts.regular;
    pdf
      .font(font as never, size)
      .fillColor(color)
      .text([...text].filter((each) => widthOf(font, each) !== undefined).join(''), MARGIN + x, y, {
        baseline: 'alphabetic',
        lineBreak: false,
        features: AS_TYPED,
      });
  }

  /** A word that is wider than its line goes on below. */
  function cut(word: string, width: number, style: Style): string[] {
    if (measure(word, style) <= width) return [word];
    const pieces = [''];
    let room = width;
    for (const character of word) {
      const needed = measure(character, style);
      if (needed > room) {
        pieces.push('');
        room = width;
      }
      pieces[pieces.length - 1] += character;
      room -= needed;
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

  function* text(value: string, style: Style = {}) {
    const { size = 10 } = style;
    for (const line of wrap(value, COLUMN, style)) {
      makeRoom(1.45 * size);
      y += 1.45 * size;
      yield draw(line, 0, style);
    }
  }

  /** A text on the left and its value at the right edge, with an optional smaller line below. */
  function* row(label: string, value: string, detail = '') {
    const valueWidth = measure(value, { bold: true });
    const labels = wrap(label, COLUMN - valueWidth - 16, {});
    const details = detail ? wrap(detail, COLUMN - valueWidth - 16, { size: 8 }) : [];
    makeRoom(15 * labels.length + 11 * details.length + 6);
    labels.forEach((line, index) => {
      y += 15;
      draw(line, 0, {});
      if (index === 0) draw(value, COLUMN - valueWidth, { bold: true });
    });
    for (const line of details) {
      // They may be longer than a page.
      makeRoom(11);
      y += 11;
      yield draw(line, 0, { size: 8, color: GREY });
    }
    y += 6;
    pdf
      .moveTo(MARGIN, y)
      .lineTo(WIDTH - MARGIN, y)
      .lineWidth(0.5)
      .stroke(RULE);
  }

  function* heading(value: string) {
    makeRoom(60);
    y += 12;
    yield* text(value, { size: 13, bold: true });
    y += 4;
  }

  function* start() {
    yield* text(title, { size: 20, bold: true });
    y += 4;
  }

  const parts: Generator[] = [start()];
  const later =
    <Given extends unknown[]>(draw: (...given: Given) => Generator) =>
    (...given: Given) =>
      void parts.push(draw(...given));
  return {
    text: later(text),
    row: later(row),
    heading: later(heading),
    note: later((value: string) => text(value, { size: 9, color: GREY })),
    /** Draws it, a line at a time: everybody else has their turn in between. */
    async finish() {
      for (const part of parts) {
        while (!part.next().done) await new Promise(setImmediate);
        await new Promise(setImmediate);
      }
      pdf.end();
      return written;
    },
  };
}
