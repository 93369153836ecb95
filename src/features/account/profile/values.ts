/*
 * Defines what the profile form holds and checks it. The type, the list of keys and the conversion
 * from a saved profile all derive from `initialValues`, so a new key reaches them by itself, while
 * a rule for it has to be added by hand. The check remembers the usernames it looked up for as
 * long as the returned function lives, so the form should keep one and not build a new one for
 * each check.
 */
import { isUserNameAvailable } from '@/api/account';
import type { ProfileFragmentFragment as Profile } from '@/api/operations';
import { log } from '@/platform/log';
import type { FormErrors } from '@/ui/forms';

export const initialValues = {
  handle: '',
  name: '',
  nickname: '',
  city: '',
  country: '',
  bio: '',
  twitterHandle: '',
  instagramHandle: '',
  twitchHandle: '',
  youtubeHandle: '',
  hendonMobUrl: '',
  gpiUrl: '',
};
export type ProfileValues = typeof initialValues;

const fields = Object.keys(initialValues) as (keyof ProfileValues)[];

/**
 * Null and missing fields become empty strings, and whatever else the profile carries is dropped.
 * A profile with the name 'Ann' and a null bio gives 'Ann' and '' for all the others.
 */
export const toValues = (profile: Partial<Profile> = {}): ProfileValues =>
  Object.fromEntries(fields.map((field) => [field, profile[field] ?? ''])) as ProfileValues;

/**
 * Compares the texts key by key, so two objects that were built separately can still be the same.
 */
export const isSame = (a: ProfileValues, b: ProfileValues): boolean =>
  fields.every((field) => a[field] === b[field]);

/** Answers what is wrong with a profile. Only another username than the saved one is looked up. */
export function getValidationSchema({ originalUsername }: { originalUsername?: string | null }) {
  // Holds promises and not answers, so that a check made while a lookup is still on its way joins
  // it.
  const lookUps = new Map<string, Promise<boolean>>();
  const isFree = (handle: string) => {
    // The other fields call for a check as well, at every letter.
    const known = lookUps.get(handle);
    if (known) return known;
    const lookUp = isUserNameAvailable(handle).catch((error) => {
      log.info('The username could not be looked up; the server has the last word', error);
      // The failed name passes this time but is forgotten, so the next check asks again. The entry
      // is already there to delete, since a promise's callback runs only after the `set` below.
      lookUps.delete(handle);
      return true;
    });
    lookUps.set(handle, lookUp);
    return lookUp;
  };

  // The order keeps requests rare: the server is asked only about a name that meets the rules
  // above and differs from the saved one. 'Ann' already stops at the pattern because of its
  // capital.
  async function findHandleError(handle: string): Promise<string | undefined> {
    if (!handle) return 'Username is required.';
    if (handle.length > 20) return 'Your username can be maximum 20 characters long.';
    if (/[^a-z0-9_-]/.test(handle)) return 'Username can only contain lowercase characters and numbers.';
    if (handle !== originalUsername && !(await isFree(handle))) return 'This username is already taken.';
  }

  // The whole result waits for the username, so the errors of the other fields also arrive only
  // when its lookup is done. A name passes with 3 to 80 characters.
  return async (values: ProfileValues): Promise<FormErrors<ProfileValues>> => ({
    handle: await findHandleError(values.handle),
    name: !values.name
      ? 'Your name is required.'
      : values.name.length < 3
        ? 'Your name should be at least 3 characters.'
        : findExcess(values.name, 'Your name can be maximum 80 characters.'),
    nickname: findExcess(values.nickname, 'Your name can be maximum 80 characters.'),
    city: findExcess(values.city, 'Max length of your city is 80 characters.'),
    country: findExcess(values.country, 'Max langth of your country is 80 characters.'),
    hendonMobUrl: findAddressError(values.hendonMobUrl),
    gpiUrl: findAddressError(values.gpiUrl),
  });
}

/**
 * Exactly 80 characters still pass; 81 don't.
 */
const findExcess = (text: string, message: string) => (text.length > 80 ? message : undefined);

const findAddressError = (address: string) =>
  !address || /^https?:\/\/[^\s/.]+\.\S+$/i.test(address)
    ? undefined
    : 'This should be a full web address, beginning with https://';
