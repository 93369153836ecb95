import { useRef, useState } from 'react';
import type { ProfileFragmentFragment as Profile } from '@/api/operations';
import { useHoldLinks } from '@/ui/forms';

export interface ProfileTexts {
  name: string;
  handle: string;
  bio: string;
}

const MAX_HANDLE_LENGTH = 20;
const cleanHandle = (text: string) =>
  text
    .replace(/[^a-z0-9]/gi, '')
    .toLowerCase()
    .slice(0, MAX_HANDLE_LENGTH);

/** What the player has typed, and the profile's own texts where they have typed nothing. */
export function useProfileTexts(profile: Profile | undefined) {
  const [typed, setTyped] = useState<Partial<ProfileTexts>>({});
  const latest = useRef(typed);
  const change = (field: keyof ProfileTexts, text: string) => {
    latest.current = { ...latest.current, [field]: field === 'handle' ? cleanHandle(text) : text };
    setTyped(latest.current);
  };
  const fields = Object.keys(typed) as (keyof ProfileTexts)[];
  useHoldLinks(fields.some((field) => typed[field] !== (profile?.[field] ?? '')));
  const name = profile?.name ?? '';
  const texts: ProfileTexts = {
    name,
    handle: profile?.handle ?? '',
    bio: profile?.bio || `👋 Hi, I'm ${name}`,
    ...typed,
  };
  /** Answers whether the field has been typed in since it was drawn. */
  const hasChanged = (field: keyof ProfileTexts) => latest.current[field] !== typed[field];
  return { texts, change, hasChanged };
}
