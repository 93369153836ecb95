/*
 * Offers the common actions of a session as rows of buttons. useShortcuts turns the type and state
 * of the session into rows of plain data, and Shortcuts draws them without knowing what they do.
 * Most actions track an event and open another screen; pausing a session that is no tournament
 * changes the store directly. The changed session then comes back as a prop and yields new rows.
 */
import { getBreak, isFinished } from '@/domain/session';
import type { Session } from '@/domain/session/types';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { pauseSession } from '@/state/sessions';
import { useAppDispatch } from '@/state/store';
import { Button, ButtonRow, hapticSoft, usePressGuard } from '@/ui/buttons';
import type { IconName } from '@/ui/icons';
import { makeStyles } from '@/ui/theme';
import { CopilotStep } from '@/ui/walkthrough';
import { getExpenseParams, getFinishSessionParams } from '@/views/session';
import { SESSION_HORIZONTAL_MARGIN } from './layout';
import { useLiveState } from './liveState';
import { useResumeSession } from './useResumeSession';

/**
 * One button as data. Without "disabled" it can be pressed in any state in which it is listed.
 */
interface Shortcut {
  text: string;
  icon: IconName;
  disabled?: boolean;
  press: () => void;
}

/** What players do most at the table. */
export function Shortcuts({ session }: { session: Session }) {
  const styles = useStyles();
  const rows = useShortcuts(session);
  // A single guard wraps the handlers of all buttons in all rows.
  const guard = usePressGuard();
  // A row is keyed by the text of its last button, because the first one may change: with "Pause"
  // in the key, turning into "Resume" would mount the row anew and drop the focus. Buttons are
  // keyed by place for the same reason, so the order within a row matters.
  return (
    <CopilotStep name="shortcuts" order={3} text="Shortcuts to common actions" style={styles.rows}>
      {rows.map((row) => (
        <ButtonRow key={row.at(-1)?.text}>
          {row.map(({ text, icon, disabled, press }, place) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: the focus stays when "Pause" becomes "Resume".
              key={place}
              type="secondaryLight"
              text={text}
              iconName={icon}
              disabled={disabled}
              onPress={guard(press)}
            />
          ))}
        </ButtonRow>
      ))}
    </CopilotStep>
  );
}

/**
 * Places are stable by design: whatever pauses or resumes comes first in the first row, and the
 * expense comes last in the second.
 */
function useShortcuts(session: Session): Shortcut[][] {
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  const resume = useResumeSession(session);
  const isOver = isFinished(session);
  useLiveState(session);
  const isTournament = session.type === 'Tournament';

  // Returns a handler instead of acting, as it is called while the rows are built. The event is
  // tracked before the screen changes. Only tournaments add the haptic here.
  const open = (event: string, navigate: () => void) => () => {
    track(event);
    navigate();
    if (isTournament) hapticSoft();
  };
  // Used where the session is no tournament. A tournament opens the screen for a break instead and
  // is not paused here.
  const pause = () => {
    track('SESSION_SCREEN_PAUSE');
    dispatch(pauseSession(session.id));
    hapticSoft();
  };
  // Shared by cashing out and busting, which differ in their label and event but open the same
  // screen.
  const finish = () => navigation.navigate('FinishSession', getFinishSessionParams(session));

  // Takes the place of the pause or break button as soon as pausedSince is set.
  const resumeShortcut: Shortcut = { text: t('SessionScreen.resume'), icon: 'PlayLight', press: resume };
  const expense: Shortcut = {
    text: t('SessionScreen.expense'),
    icon: 'ReceiptLight',
    press: open('SESSION_SCREEN_ADD_EXPENSE', () =>
      navigation.navigate('Expense', getExpenseParams(session)),
    ),
  };

  // After the end, pausing and cashing out are disabled, while chips and expenses can still be
  // added.
  if (!isTournament) {
    return [
      [
        session.pausedSince
          ? resumeShortcut
          : { text: t('SessionScreen.pause'), icon: 'PauseLight', disabled: isOver, press: pause },
        {
          text: t('SessionScreen.cashout'),
          icon: 'ExitLight',
          disabled: isOver,
          press: open('SESSION_SCREEN_CASHOUT', finish),
        },
      ],
      [
        {
          text: t('SessionScreen.addChips'),
          icon: 'ChipsLight',
          press: open('SESSION_SCREEN_ADD_CHIPS', () => navigation.navigate('AddChips', { session })),
        },
        expense,
      ],
    ];
  }

  const bounty: Shortcut = {
    text: t('SessionScreen.addBounty'),
    icon: 'BountyLight',
    press: open('SESSION_SCREEN_BOUNTY', () => navigation.navigate('Bounty', { session })),
  };
  const addon: Shortcut = {
    text: t('SessionScreen.addAddon'),
    icon: 'BountyLight',
    press: open('SESSION_SCREEN_ADDON', () => navigation.navigate('Addon', { session })),
  };
  // Holds none, one or both, with the bounty first. When it is empty the third row is left out, as
  // a row without buttons would have no text to serve as its key.
  const extras = [...(session.isBounty ? [bounty] : []), ...(session.isAddon ? [addon] : [])];
  // A running tournament shows break, bag or ship it, bust and expense. During a break, busting is
  // disabled. Once it is over, the buttons for a break and for bag or ship it are disabled, and
  // re-entering replaces busting.
  return [
    [
      session.pausedSince
        ? resumeShortcut
        : {
            text: t('SessionScreen.break'),
            icon: 'PauseLight',
            disabled: isOver,
            press: open('SESSION_SCREEN_PAUSE', () => navigation.navigate('AddBreakScreen', { session })),
          },
      session.isMultiDay
        ? {
            text: t('SessionScreen.bag'),
            icon: 'BagLight',
            disabled: isOver,
            press: open('SESSION_SCREEN_BAG', () => navigation.navigate('Bag', { session })),
          }
        : {
            text: t('SessionScreen.shipIt'),
            icon: 'AwardLight',
            disabled: isOver,
            press: open('SESSION_SCREEN_SHIP_IT', () => navigation.navigate('ShipIt', { session })),
          },
    ],
    [
      isOver
        ? {
            text: t('SessionScreen.reEnter'),
            icon: 'AgainLight',
            press: open('SESSION_SCREEN_RE_ENTER', () => navigation.navigate('ReEnter', { session })),
          }
        : {
            text: t('SessionScreen.bust'),
            icon: 'ExitLight',
            disabled: Boolean(getBreak(session)),
            press: open('SESSION_SCREEN_BUST', finish),
          },
      expense,
    ],
    ...(extras.length > 0 ? [extras] : []),
  ];
}

const useStyles = makeStyles(() => ({
  rows: { alignSelf: 'stretch', gap: 8, marginHorizontal: SESSION_HORIZONTAL_MARGIN },
}));
