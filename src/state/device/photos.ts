import { none } from '@/domain/lists';
import type { SharedAction } from '../actions';
import type { PhotoToUpload, RootState } from '../types';

type State = RootState['photos'];

export const addPhotoToUpload = (sessionId: string, photoId: string, filePath: string) => ({
  type: 'ADD_PHOTO_TO_UPLOAD' as const,
  sessionId,
  photoId,
  filePath,
});

/** Pictures wait here until the server has them. */
export function photosReducer(
  state: State = { photosWaitingForUpload: [] },
  action: ReturnType<typeof addPhotoToUpload> | Extract<SharedAction, { type: 'SET_PHOTO_URI' }>,
): State {
  const waiting = state.photosWaitingForUpload;
  switch (action.type) {
    case 'ADD_PHOTO_TO_UPLOAD': {
      const { photoId: id, sessionId, filePath } = action;
      return { photosWaitingForUpload: [...waiting, { id, sessionId, filePath }] };
    }
    case 'SET_PHOTO_URI':
      return { photosWaitingForUpload: waiting.filter(({ id }) => id !== action.photoId) };
    default:
      return state;
  }
}

export const getPhotosWaitingForUpload = (state: RootState): PhotoToUpload[] =>
  state.photos?.photosWaitingForUpload ?? none;
