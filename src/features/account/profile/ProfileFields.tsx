/*
 * Lays out the profile form as three groups of inputs: the account data, the biography and the
 * profiles on other services. No values pass through here, because each row finds its own in the
 * surrounding form by its `name`; the component therefore has to be rendered inside a form that
 * holds the profile's values. The `handle` prop only fills the hint of the first group and is
 * separate from the field of the same name.
 */
import { t } from '@/i18n';
import { Input, InputGroup } from './fields';

/** What other players get to see. */
export function ProfileFields({ handle }: { handle: string }) {
  // A new row needs its key in `initialValues` first, as `name` accepts no other. The last row of
  // each group carries `noBottomBorder`; when a row is added below it, the flag has to move along.
  // Capitals are turned off for handles and addresses, since a keyboard that turns "ann" into
  // "Ann" would produce a username that the check refuses.
  return (
    <>
      <InputGroup title={t('Settings.accountInfo')} hint={t('Settings.usernameHint', { username: handle })}>
        <Input
          name="handle"
          prefix="@"
          placeholder={t('Settings.username')}
          label={t('Settings.syUsername')}
          autoCapitalize="none"
        />
        <Input name="name" placeholder="John Doe" label={t('Settings.fullName')} />
        <Input name="nickname" placeholder="ie. Mr Lucky" label={t('Settings.nickname')} />
        <Input name="city" placeholder="ie. Los Angeles" label={t('Settings.cityOfResidence')} />
        <Input
          name="country"
          placeholder="ie. Germany"
          label={t('Settings.countryOfResidence')}
          noBottomBorder
        />
      </InputGroup>
      <InputGroup title={t('Settings.bio')} hint={t('Settings.bioHint')}>
        <Input
          name="bio"
          placeholder={t('Settings.writeSomeThingsAboutYourself')}
          autoCapitalize="sentences"
          numberOfLines={5}
          returnKeyType="default"
          noBottomBorder
        />
      </InputGroup>
      <InputGroup title={t('Settings.socials')} hint={t('Settings.socialsHint')}>
        <Input
          name="twitterHandle"
          prefix="@"
          placeholder="john"
          label={t('Settings.userNameOnXTwitter')}
          autoCapitalize="none"
        />
        <Input
          name="instagramHandle"
          prefix="@"
          placeholder="ig-username"
          label={t('Settings.usernameOnInstagram')}
          autoCapitalize="none"
        />
        <Input
          name="youtubeHandle"
          prefix="@"
          placeholder="youtube-handle"
          label={t('Settings.usernameOnYoutube')}
          autoCapitalize="none"
        />
        <Input
          name="twitchHandle"
          prefix="@"
          placeholder="twitch-handle"
          label={t('Settings.usernameOnTwitch')}
          autoCapitalize="none"
        />
        <Input
          name="hendonMobUrl"
          placeholder="https://pokerdb.thehendonmob.com/player.php?a=r&n=1"
          label={t('Settings.yourHendonMobProfile')}
          autoCapitalize="none"
        />
        <Input
          name="gpiUrl"
          placeholder="https://www.globalpokerindex.com/poker-players/john-doe-1"
          label={t('Settings.yourGpiProfile')}
          autoCapitalize="none"
          noBottomBorder
        />
      </InputGroup>
    </>
  );
}
