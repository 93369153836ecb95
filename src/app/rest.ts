// What a first screen does without. In the browser it comes in a piece of its own, right after that screen.
import * as translations from '@/i18n/translations';

export { phrases } from '@/i18n/phraseTranslations';
export { ReactionPickerContent } from '@/views/post/ReactionPickerContent';
export { FollowerPicker } from '@/views/session/FollowerPicker';
export { AppEffects } from './effects';
export { screens } from './screens';
export { UnsavedBar } from './UnsavedBar';
export { translations };

export const Gallery = process.env.EXPO_PUBLIC_GALLERY
  ? (require('@/features/gallery') as typeof import('@/features/gallery')).Gallery
  : undefined;
