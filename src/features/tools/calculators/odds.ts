/** The chances to complete a draw, in percent: `p1` with one card to come, `p2` with two. */
export const OUTS_DATA = [
  { num: 1, description: 'i.e. trips to quads', p1: 2.1, p2: 4.3 },
  { num: 2, description: 'i.e. pair to trips', p1: 4.3, p2: 8.4 },
  { num: 3, description: 'i.e. hit an overcard', p1: 6.4, p2: 12.5 },
  { num: 4, description: 'i.e. hit a gutshot', p1: 8.5, p2: 16.5 },
  { num: 5, description: 'i.e. hit set or 2-pair', p1: 10.6, p2: 20.4 },
  { num: 6, description: 'i.e. hit a hole card', p1: 12.8, p2: 24.1 },
  { num: 7, description: 'i.e. set to full house', p1: 14.9, p2: 27.8 },
  { num: 8, description: 'i.e. hit an OESD', p1: 17, p2: 31.5 },
  { num: 9, description: 'i.e. hit a flush', p1: 19.1, p2: 35 },
  { num: 10, description: 'i.e. hit a gutshot or pair', p1: 21.3, p2: 38.4 },
  { num: 11, description: 'i.e. hit an OESD or overcard', p1: 23.4, p2: 41.7 },
  { num: 12, description: 'i.e. hit a flush or overcard', p1: 25.5, p2: 45 },
  { num: 13, description: 'i.e. hit a flush, set or 2-pair', p1: 27.7, p2: 48.1 },
  { num: 14, description: 'i.e. hit an OESD or pair', p1: 29.8, p2: 51.2 },
  { num: 15, description: 'i.e. hit an OESD or flush', p1: 31.9, p2: 54.1 },
  { num: 16, description: 'i.e. hit a combo draw', p1: 34, p2: 57 },
  { num: 17, description: 'i.e. hit a combo draw', p1: 36.2, p2: 59.8 },
  { num: 18, description: 'i.e. hit a combo draw', p1: 38.3, p2: 62.4 },
  { num: 19, description: 'i.e. hit a combo draw', p1: 40.4, p2: 65 },
  { num: 20, description: 'i.e. hit a combo draw', p1: 42.6, p2: 67.5 },
  { num: 21, description: 'i.e. hit a combo draw', p1: 44.7, p2: 69.9 },
  { num: 22, description: 'i.e. hit a combo draw', p1: 46.8, p2: 72.2 },
];

/** What the flop brings: as odds and in percent. */
export const RANDOM_STATS = [
  { name: 'A flush', description: 'with suited hole cards', p1: '118-1', p2: '0.8%' },
  { name: 'A straight', description: 'with connecting hole cards', p1: '76-1', p2: '1.3%' },
  { name: 'Three of a kind', description: 'with pocket pair', p1: '7.5-1', p2: '11.8%' },
  { name: 'A pair', description: 'with different hole cards', p1: '2.45-1', p2: '29.0%' },
];
