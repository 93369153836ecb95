import papaparse from 'papaparse';

/** A row by the names of its columns. What a short row lacks is absent. */
export type Row = Partial<Record<string, string>>;

const SEPARATORS = [',', '\t', '|', ';'];

/** The one that the names of the columns are joined with. Cells may hold any of them. */
function findSeparator(text: string): string {
  const header = text.replace(/"[^"]*"/g, '').split('\n', 1)[0]!;
  const count = (separator: string) => header.split(separator).length;
  return SEPARATORS.reduce((best, separator) => (count(separator) > count(best) ? separator : best));
}

/** The rows of a table whose quoted cells may hold anything. Empty ones are left out. */
export function readCells(text: string, separator?: string): string[][] {
  // Spreadsheet programs name the separator in a line of its own.
  const table = text.replace(/\r\n?/g, '\n').replace(/^\ufeff?"?sep=.?"?\n/i, '');
  const delimiter = separator ?? findSeparator(table);
  const { data, errors } = papaparse.parse<string[]>(table, {
    delimiter,
    // Left to find the line ends by itself, it takes seconds on a phone for a file with quotes.
    newline: '\n',
    skipEmptyLines: 'greedy',
  });
  if (errors.length) assertClosed(data, delimiter);
  if (errors.some(({ code }) => code === 'MissingQuotes')) throw openQuote(data.length);
  return data;
}

const openQuote = (row: number) =>
  new Error(`A text in row ${row} begins with a quote that is never closed.`);

/** Such a text goes on to the next quote, and would swallow the rows between without a word. */
function assertClosed([header = [], ...rows]: string[][], separator: string): void {
  const hasRow = (cell: string) => cell.includes('\n') && cell.split(separator).length >= header.length;
  const place = rows.findIndex((cells) => cells.some(hasRow));
  if (place >= 0) throw openQuote(place + 2);
}

export function readRows(text: string): Row[] {
  const [header = [], ...rows] = readCells(text);
  return rows.map((cells) => Object.fromEntries(cells.map((cell, place) => [header[place] ?? '', cell])));
}
