import type { Player } from '@/domain/player/types';

export function createPlayer(id: string) {
  const value: Player = { id, name: 'Player', avatar: '4', hands: [], note: '', tags: [] };
  return { type: 'CREATE_PLAYER', value } as const;
}
export const updatePlayer = (id: string, name: string, avatar: string) =>
  ({ type: 'UPDATE_PLAYER', value: { id, name, avatar } }) as const;
export const setNote = (playerId: string, value: string) => ({ type: 'SET_NOTE', playerId, value }) as const;
export const deletePlayer = (id: string) => ({ type: 'DELETE_PLAYER', id }) as const;
