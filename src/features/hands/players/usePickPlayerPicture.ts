import { useUploadImage } from '@/api/uploads';
import { log } from '@/platform/log';
import { media } from '@/platform/media';
import { getPlayerById, updatePlayer } from '@/state/players';
import { store, useAppDispatch } from '@/state/store';

/** Replaces an opponent's picture, once the new one is on the server. */
export function usePickPlayerPicture(playerId: string) {
  const dispatch = useAppDispatch();
  const { upload, loading } = useUploadImage();
  const pickPicture = async () => {
    try {
      const picked = await media.pickFromLibrary({ square: true });
      if (picked.canceled) return;
      const url = await upload(picked, { prefix: 'player', maxDimension: 400 });
      // The name may have changed while the picture was on its way.
      const player = getPlayerById(store.getState(), playerId);
      if (url && player) dispatch(updatePlayer(playerId, player.name, url));
    } catch (error) {
      log.warn('The picture of a player was not replaced', error);
    }
  };
  return { pickPicture, loading };
}
