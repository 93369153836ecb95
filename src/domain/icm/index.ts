/** One line of the deal: a player's chips, and the prize of the place with the same number as the line. */
export interface DealRow {
  stack: number;
  payout: number;
}

/** Up to this many players, going through all groups of them is quicker. */
const FEW_PLAYERS = 11;

/**
 * What each player can expect of the prizes, if every next place goes to somebody in proportion to the chips. Who
 * has no chips gets nothing.
 */
export function calculateICM(rows: readonly DealRow[]): { icm: number }[] {
  const players = rows.filter(({ stack }) => stack > 0);
  const total = players.reduce((sum, { stack }) => sum + stack, 0);
  const chips = players.map(({ stack }) => stack / total);
  const payouts = rows.slice(0, players.length).map(({ payout }) => payout || 0);
  const paid = payouts.slice(0, payouts.findLastIndex(Boolean) + 1);
  const shares = (players.length > FEW_PLAYERS ? shareByTime : shareByGroups)(chips, paid);
  const byRow = new Map(players.map((row, at) => [row, shares[at]!]));
  return rows.map((row) => ({ icm: byRow.get(row) ?? 0 }));
}

/** For every group of players, the chance that just they take the first places. */
export function shareByGroups(chips: readonly number[], payouts: readonly number[]): Float64Array {
  const groups = 1 << chips.length;
  const chance = new Float64Array(groups);
  const held = new Float64Array(groups);
  const size = new Uint8Array(groups);
  const share = new Float64Array(chips.length);
  for (let group = 1; group < groups; group++) {
    const others = group & (group - 1);
    held[group] = held[others]! + chips[31 - Math.clz32(group ^ others)]!;
    size[group] = size[others]! + 1;
  }
  chance[0] = 1;
  for (let group = 0; group < groups; group++) {
    const place = size[group]!;
    if (place >= payouts.length) continue;
    // Counted by those who are left: beside a giant stack, a difference would lose the small ones.
    const unit = chance[group]! / held[groups - 1 - group]!;
    for (let next = 0; next < chips.length; next++) {
      if ((group >> next) & 1) continue;
      const isNext = unit * chips[next]!;
      share[next]! += isNext * payouts[place]!;
      chance[group | (1 << next)]! += isNext;
    }
  }
  return share;
}

/**
 * The same for any number of players. The places come out alike when everybody draws a random time, the sooner the
 * more chips they have, and the earliest wins. So a player's share is one smooth integral over time, for which
 * about a hundred points give ten digits.
 */
export function shareByTime(chips: readonly number[], payouts: readonly number[]): Float64Array {
  const share = new Float64Array(chips.length);
  const isDone = new Float64Array(chips.length);
  /** By number, the chance that just so many others came earlier. */
  const earlier = new Float64Array(payouts.length);
  const step = 0.12;
  const end = Math.log(40 / Math.min(...chips));
  for (let x = -4; x < end; x += step) {
    const time = Math.exp(x - Math.exp(-x));
    const duration = time * (1 + Math.exp(-x)) * step;
    for (const [player, rate] of chips.entries()) isDone[player] = -Math.expm1(-rate * time);
    for (let player = 0; player < chips.length; player++) {
      earlier.fill(0);
      earlier[0] = 1;
      for (let other = 0; other < chips.length; other++) {
        if (other === player) continue;
        const chance = isDone[other]!;
        for (let place = payouts.length - 1; place > 0; place--) {
          earlier[place]! += chance * (earlier[place - 1]! - earlier[place]!);
        }
        earlier[0]! -= chance * earlier[0]!;
      }
      const finishes = chips[player]! * (1 - isDone[player]!) * duration;
      for (const [place, payout] of payouts.entries()) share[player]! += finishes * earlier[place]! * payout;
    }
  }
  return share;
}
