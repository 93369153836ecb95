interface Tournament {
  tournamentStopReference: string;
  tournamentReference: string;
}

interface Sites {
  series: string;
  casino: string;
}

/** From each of these tournaments on, sheets are numbered in a row: [tournament, sheet]. */
const SHEETS = [
  [1, 24618],
  [6, 24655],
  [7, 24624],
  [12, 24656],
  [13, 24630],
  [15, 24657],
  [16, 24633],
  [23, 24674],
  [24, 24641],
  [25, 24675],
  [26, 24643],
  [33, 24677],
  [34, 24651],
  [38, 24676],
  [39, 24678],
  [54, 24717],
  [59, 24724],
  [69, 24735],
  [70, 24734],
  [71, 24736],
  [72, 24773],
] as const;
const LAST = 100;

function getSheet(tournament: number): number {
  const run = SHEETS.findLast(([first]) => first <= tournament);
  return run && tournament <= LAST ? run[1] + tournament - run[0] : Number.NaN;
}

/** Where the structure of a tournament can be read, for the few festivals that number their sheets. */
export function getPDFUrl(
  { tournamentStopReference, tournamentReference = '' }: Tournament,
  { series, casino }: Sites,
): string | undefined {
  const inSeries = (list: number, sheet: number) =>
    Number.isNaN(sheet) ? undefined : `${series}/pdfs/structuresheets/structure_${list}_${sheet}.pdf`;
  const number = Number.parseInt(tournamentReference.slice('wsop-2024-'.length), 10);
  switch (tournamentStopReference) {
    case 'wsop-2024':
      return inSeries(5504, 23176 + number);
    case 'h-59667':
      return inSeries(5771, getSheet(Number.parseInt(tournamentReference.split('-').at(-1)!, 10)));
    case 'wsop-2025':
      return inSeries(5771, 24617 + number);
    case 'h-54945':
      return `${casino}/documents/Wynn_Summer_Classic-Structures.pdf`;
    default:
      return undefined;
  }
}
