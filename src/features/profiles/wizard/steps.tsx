import type { ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { say } from '@/i18n/phrases';
import { Avatar, PictureButton } from '@/ui/avatar';
import { Image } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { ScreenBody } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { CompanyBadge, UserSearchList, type useReplaceAvatar, useUserSearch } from '@/views/user';
import { Field } from './parts';
import type { ProfileTexts } from './useProfileTexts';

export interface StepProps {
  texts: ProfileTexts;
  change: (field: keyof ProfileTexts, text: string) => void;
  isCompany: boolean;
  avatar: ReturnType<typeof useReplaceAvatar>;
}

export function NameStep({ texts, change, avatar }: StepProps) {
  return (
    <Page>
      <PictureButton
        large
        accessibilityLabel={say('Change profile picture')}
        disabled={avatar.loading}
        onPress={() => void avatar.replace()}
      >
        <Avatar XL withoutMargin loading={avatar.loading} />
      </PictureButton>
      <Field
        label="Your name"
        placeholder="Name"
        autoCapitalize="words"
        value={texts.name}
        onChangeText={(text) => change('name', text)}
      />
    </Page>
  );
}

export function HandleStep({ change, ...props }: StepProps) {
  return (
    <Page>
      <Person {...props} />
      <Field
        label="Your handle"
        placeholder="Handle"
        autoCapitalize="none"
        value={props.texts.handle}
        onChangeText={(text) => change('handle', text)}
      />
    </Page>
  );
}

export function BioStep({ change, ...props }: StepProps) {
  return (
    <Page>
      <Person {...props} />
      <Field
        label="Your bio"
        multiline
        autoCapitalize="sentences"
        value={props.texts.bio}
        onChangeText={(text) => change('bio', text)}
      />
    </Page>
  );
}

export function FollowStep() {
  const styles = useStyles();
  const search = useUserSearch();
  return (
    <View style={styles.search}>
      <Text medium>Follow some users to get started:</Text>
      <SearchInput
        placeholder={t('Social.searchForOtherPlayers')}
        query={search.query}
        onQueryChange={search.setQuery}
        loading={search.loading}
      />
      <UserSearchList search={search} enableFeaturedAccounts completeProfileMode />
    </View>
  );
}

const benefits = [
  'Receive important updates about your sessions',
  'Know when your friends are playing',
  'Get notified about comments on your session',
];

export function NotificationStep() {
  const styles = useStyles();
  return (
    <Page>
      <Image source={require('../../../../assets/pictures/notifications.svg')} style={styles.picture} />
      <View style={styles.benefits}>
        <Text medium>Enable notifications for Stackory:</Text>
        {benefits.map((benefit) => (
          <View key={benefit} style={styles.benefit}>
            <View style={styles.dot} />
            <Text style={styles.shrink}>{benefit}</Text>
          </View>
        ))}
      </View>
      <Text small color="general.textColorLight">
        You can manage your notification preferences at any time.
      </Text>
    </Page>
  );
}

export function DoneStep() {
  const styles = useStyles();
  return (
    <Page>
      <Image source={require('../../../../assets/pictures/all-set.svg')} style={styles.picture} />
      <Text large medium>
        You're all set!
      </Text>
    </Page>
  );
}

/** The profile as it will look. */
function Person({ texts, isCompany }: Pick<StepProps, 'texts' | 'isCompany'>) {
  const styles = useStyles();
  return (
    <View style={styles.person}>
      <Avatar XL withoutMargin />
      <View style={styles.name}>
        <Text bold large numberOfLines={1} style={styles.shrink}>
          {texts.name}
        </Text>
        {isCompany && <CompanyBadge />}
      </View>
      <Text numberOfLines={1} color="general.textColorLight">
        @{texts.handle}
      </Text>
    </View>
  );
}

function Page({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScreenBody paddingBottom={16} contentContainerStyle={styles.page}>
      {children}
    </ScreenBody>
  );
}

const useStyles = makeStyles((theme) => ({
  page: { gap: 20, paddingTop: 20, paddingHorizontal: 20 },
  person: { alignSelf: 'stretch', alignItems: 'center', gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%', marginTop: 8 },
  shrink: { flexShrink: 1 },
  search: { flex: 1, gap: 12, paddingTop: 20, paddingHorizontal: 20 },
  picture: { width: 200, height: 200 },
  benefits: { alignSelf: 'stretch', gap: 10 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.purpleText },
}));
