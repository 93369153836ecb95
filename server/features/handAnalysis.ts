const UNITS: Record<string, number> = { k: 1e3, m: 1e6, b: 1e9, t: 1e12 };
// Looks from each number's first digit alone: from each of a hundred thousand it would take seconds.
const AMOUNT = /(?<![\d.,])([\d.,]+)([kmbt]?)\)?:?$/;

function readAmount(text: string): number {
  const [, digits = '', unit = ''] = AMOUNT.exec(text) ?? [];
  return Number(digits.replaceAll(',', '')) * (UNITS[unit] ?? 1);
}

/**
 * Stands in for the coach behind the exploit analysis, which isn't part of this server: of the text of a
 * hand it only tells how large each bet was. Markdown.
 */
export function measureBets(handText: string): string {
  const lines: string[] = [];
  let pot = 0;
  for (const line of handText.split('\n')) {
    const [, street, size] = /^(Preflop|Flop|Turn|River) (\([^)]*\)):/.exec(line) ?? [];
    if (street && size) {
      pot = readAmount(size);
      lines.push(`\n**${street}**\n`);
    }
    const [, player, action, amount] = /^(\S.*?) (bet|raise|allin) (\S+)$/.exec(line) ?? [];
    if (player && action && amount && pot)
      lines.push(`- ${player}: ${action} of ${Math.round((100 * readAmount(amount)) / pot)}% of the pot`);
  }
  return `## The bets of this hand\n${lines.join('\n')}\n\n*No coach is connected to this server, so nothing more is said about them.*`;
}
