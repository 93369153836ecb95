import { createContext, type ReactNode, use, useState } from 'react';
import { View } from 'react-native';
import { useAuthContext } from '@/api/auth';
import { useSessionFollowerWhitelistQuery } from '@/api/operations';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { track } from '@/platform/analytics';
import { copyText } from '@/platform/clipboard';
import { getSessionById } from '@/state/sessions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AvatarCircle } from '@/ui/avatar';
import { Button, ButtonRow, hapticSuccess, Touchable } from '@/ui/buttons';
import { CaretRightIcon, CopyIcon, Spinner } from '@/ui/icons';
import { BottomSheet, createModalService, type HostProps, ModalKit, useLoginConfirm } from '@/ui/modals';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import type { ListedUser } from '../user/ListedUser';
import type { FollowerPicker } from './FollowerPicker';
import { getInitialPermission, permissionLooks, type SessionPermission, setPermission } from './permission';
import { getSessionLink } from './sharing';

/** The first screen does without the list that the followers are picked from. */
export const FollowerPickerContext = createContext<typeof FollowerPicker | undefined>(undefined);

interface SessionPermissionOptions {
  session: Session;
}

/** Where the player chooses who may see a session. Only "Cancel" leaves it as it was. */
function SessionPermissionModal({ options, showing, visible, hide }: HostProps<SessionPermissionOptions>) {
  const dispatch = useAppDispatch();
  const Picker = use(FollowerPickerContext);
  const { id } = options.session;
  const session = useAppSelector((state) => getSessionById(state, id)) ?? options.session;
  const [draft, setDraft] = useState(() => startDraft(session, showing));
  if (draft.showing !== showing) setDraft(startDraft(session, showing));

  const save = (isConfirmed: boolean) => {
    if (!hide()) return;
    dispatch(setPermission(id, draft.permission, draft.followerIds));
    track(`SET_SESSION_PERMISSION_${draft.permission.toUpperCase()}`);
    if (isConfirmed) hapticSuccess();
  };
  return (
    <BottomSheet visible={visible} showing={showing} onClose={() => save(false)} onLeave={hide}>
      <Choice
        key={showing}
        sessionId={id}
        draft={draft}
        Picker={Picker}
        onChange={(change) => setDraft((last) => ({ ...last, ...change }))}
        onCancel={hide}
        onSave={() => save(true)}
      />
    </BottomSheet>
  );
}

interface Draft {
  showing: number;
  permission: SessionPermission;
  followerIds: readonly string[];
}

/** Every opening begins with what the session says. */
const startDraft = (session: Session, showing: number): Draft => ({
  showing,
  permission: getInitialPermission(session),
  followerIds: session.followerWhitelist ?? [],
});

const [SessionPermissionModalProvider, useModal] = createModalService('show', SessionPermissionModal);

export { SessionPermissionModalProvider };

export function useSessionPermissionModal() {
  const { user } = useAuthContext();
  const { show } = useModal();
  const { showLoginConfirm } = useLoginConfirm();
  return {
    showSessionPermissionModal(options: SessionPermissionOptions) {
      if (user) show(options);
      else showLoginConfirm({ text: 'You need to be logged in to share your session.' });
    },
  };
}

interface ChoiceProps {
  sessionId: string;
  draft: Draft;
  Picker?: typeof FollowerPicker;
  onChange: (change: Partial<Draft>) => void;
  onCancel: () => void;
  onSave: () => void;
}

function Choice({ sessionId, draft, Picker, onChange, onCancel, onSave }: ChoiceProps) {
  const styles = useStyles();
  const { followerIds, permission } = draft;
  const [isPicking, setIsPicking] = useState(false);
  // The session knows the followers by their ids alone.
  const [picked, setPicked] = useState<readonly ListedUser[]>([]);
  const { data, loading } = useSessionFollowerWhitelistQuery({
    variables: { input: { id: sessionId } },
    fetchPolicy: 'cache-and-network',
  });
  const known = new Map(
    [...(data?.sessionFollowerWhitelist ?? []), ...picked].map((user) => [user.id, user]),
  );

  const toggle = (user: ListedUser) => {
    setPicked((all) => [...all, user]);
    onChange({
      followerIds: followerIds.includes(user.id)
        ? followerIds.filter((id) => id !== user.id)
        : [...followerIds, user.id],
    });
  };
  if (isPicking && Picker) {
    return <Picker selectedIds={followerIds} onToggleUser={toggle} onBack={() => setIsPicking(false)} />;
  }
  return (
    <ModalKit.Container landscape>
      <ModalKit.Content contentContainerStyle={styles.content}>
        <ModalKit.Title>{t('Settings.shareThisSession')}</ModalKit.Title>
        <ModalKit.Description>{t('Settings.shareThisSessionDescription')}</ModalKit.Description>
        <Permissions value={permission} onChange={(next) => onChange({ permission: next })} />
        {permission === 'custom' && (
          <Followers
            avatars={followerIds.map((id) => known.get(id)?.avatarUrl)}
            isLoading={loading && known.size === 0}
            onPress={() => setIsPicking(true)}
          />
        )}
        {permission !== 'private' && <SessionLink sessionId={sessionId} />}
      </ModalKit.Content>
      <ButtonRow style={styles.buttons}>
        <Button type="secondary" text={t('Common.cancel')} onPress={onCancel} />
        <Button text={t('Common.done')} onPress={onSave} />
      </ButtonRow>
    </ModalKit.Container>
  );
}

interface PermissionsProps {
  value: SessionPermission;
  onChange: (value: SessionPermission) => void;
}

const Permissions = ({ value, onChange }: PermissionsProps) => (
  <Section>
    {(['public', 'custom', 'private'] as const).map((permission) => (
      <SettingsItem
        key={permission}
        compact
        type="selectable"
        iconName={permissionLooks[permission].icon}
        iconColor="#000"
        label={permissionLooks[permission].name}
        details={t(`Settings.${permission}Description`)}
        value={value === permission}
        borderSize={permission === 'private' ? 0 : undefined}
        onPress={() => onChange(permission)}
      />
    ))}
  </Section>
);

/** The boxes of a sheet that is as light as they are. */
function Section({ hint, children }: { hint?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <SettingsSection compact backwardsCompatible hint={hint}>
        {children}
      </SettingsSection>
    </View>
  );
}

const MOST_AVATARS = 6;

interface FollowersProps {
  avatars: readonly (string | null | undefined)[];
  isLoading: boolean;
  onPress: () => void;
}

function Followers({ avatars, isLoading, onPress }: FollowersProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { length } = avatars;
  return (
    <Section hint={length ? t('SessionScreen.youHaveSelectedNFollowers', { n: length }) : undefined}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Settings.selectWhichFollowersCanSeethisSession')}
        style={styles.row}
        onPress={onPress}
      >
        {avatars.slice(0, MOST_AVATARS).map((url, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: pictures may be alike.
          <AvatarCircle key={place} url={url} size={36} style={place > 0 && styles.overlapping} />
        ))}
        {length > MOST_AVATARS && <Text medium>+{length - MOST_AVATARS}</Text>}
        {length === 0 && isLoading && <Spinner size="small" />}
        {length === 0 && !isLoading && (
          <Text small color="general.textColorLight">
            {t('Settings.noFollowersSelected')}
          </Text>
        )}
        <CaretRightIcon size={16} weight="bold" color={theme.settings.itemChevronColor} style={styles.end} />
      </Touchable>
    </Section>
  );
}

const TELL_FOR = 1000;

function SessionLink({ sessionId }: { sessionId: string }) {
  const styles = useStyles();
  const theme = useTheme();
  const [isCopied, setIsCopied] = useState(false);
  const link = getSessionLink(sessionId);
  const onPressCopy = () => {
    track('SESSION_PERMISSION_MODAL_COPY_LINK');
    void copyText(link);
    hapticSuccess();
    setIsCopied(true);
    setTimeout(() => setIsCopied(false), TELL_FOR);
  };
  return (
    <Section hint={t('SessionScreen.shareSessionLinkHint')}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('Common.copyToClipboard')}
        style={styles.row}
        onPress={onPressCopy}
      >
        <Text small numberOfLines={1} style={styles.fill}>
          {isCopied ? t('SessionScreen.copiedToClipboard') : link}
        </Text>
        <CopyIcon size={18} color={theme.general.textColorLight} />
      </Touchable>
    </Section>
  );
}

const useStyles = makeStyles(() => ({
  content: { gap: 8 },
  section: { marginTop: 8 },
  buttons: { marginTop: 16 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  fill: { flex: 1 },
  overlapping: { marginLeft: -20 },
  end: { marginLeft: 'auto' },
}));
