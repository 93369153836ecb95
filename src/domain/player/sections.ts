import { holdsText } from '../text/holdsText.ts';
import type { Player } from './types.ts';

interface PlayerSection {
  /** Empty for players without a name. */
  letter: string;
  players: Player[];
}

/** Those whose name or note holds the text. */
export const findPlayers = (players: readonly Player[], text: string): Player[] =>
  players.filter(({ name, note }) => holdsText([name, note], text));

/** In order of their names, whatever their case, with a section for each first letter. */
export function chunkPlayersAlphabetically(players: readonly Player[]): PlayerSection[] {
  const named = players.map((player) => ({ player, name: (player.name ?? '').toLowerCase() }));
  named.sort((a, b) => (a.name < b.name ? -1 : a.name > b.name ? 1 : 0));
  const sections: PlayerSection[] = [];
  for (const { player, name } of named) {
    const letter = [...name].slice(0, 1).join('').toUpperCase();
    const last = sections.at(-1);
    if (last?.letter === letter) last.players.push(player);
    else sections.push({ letter, players: [player] });
  }
  return sections;
}
