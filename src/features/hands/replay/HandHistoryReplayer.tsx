/*
 * Replays a hand by keeping the table in step with a strip of its actions. Buttons and the play
 * timer don't touch the step themselves: they move the strip through its ref, the strip reports
 * its new place to follow, and follow sets the step from which useTableAt computes the table.
 * Playing, the selected tab and the visibility of the cards are separate states, so switching to
 * the notes neither rewinds nor pauses the replay.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Hand } from '@/domain/hand/types';
import { say } from '@/i18n/phrases';
import { useHomeNavigation } from '@/navigation';
import { getSessionById } from '@/state/sessions';
import { useAppSelector } from '@/state/store';
import { Button, ButtonRow } from '@/ui/buttons';
import { CaretLeftIcon, CaretRightIcon } from '@/ui/icons';
import { Layer } from '@/ui/modals';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { ShareHandModal } from '@/views/hand';
import { HandTable } from '../HandTable';
import { PlayingHistory, type PlayingHistoryHandle } from '../history';
import { ControlBar, type ReplayerTab } from './ControlBar';
import { useTableAt } from './useTableAt';

interface HandHistoryReplayerProps {
  hand: Hand;
  /** Offers to share the hand. */
  allowCopyText?: boolean;
  /**
   * Passed to the table as the default picture of a player; the public screen leaves it out.
   */
  heroAvatarUri?: string;
}

/**
 * Milliseconds between two moves of the strip. The first move also comes after this wait, not at
 * the press on "Play".
 */
const PLAY_EVERY = 800;

/** Shows a hand action by action. The strip leads: the table stands as it was after the action in its middle. */
export function HandHistoryReplayer({ hand, allowCopyText, heroAvatarUri }: HandHistoryReplayerProps) {
  const { history, note } = hand;
  const nbOfActions = history.actions.length;
  // The number of actions that have been passed, so it is also the index of the action that comes
  // next. At 0 nothing has happened yet and the first action is next. Only follow sets it; setting
  // it elsewhere would part the table from the strip.
  const [step, setStep] = useState(0);
  const [isPlaying, setIsPlaying] = useState(false);
  // Starts with the other players' hole cards hidden, so that a replay does not give them away at
  // once.
  const [isRevealed, setIsRevealed] = useState(false);
  const [tab, setTab] = useState<ReplayerTab>('replayer');
  const [isSharing, setIsSharing] = useState(false);
  const strip = useRef<PlayingHistoryHandle>(null);
  const { backgroundColor } = useTheme();
  const { navigate } = useHomeNavigation();
  const session = useAppSelector((state) => getSessionById(state, hand.sessionId));
  // linkedPlayers has one entry for each seated position, undefined where no stored player is
  // linked.
  const { table, linkedPlayers } = useTableAt(history, step);

  // The timer lives exactly as long as isPlaying is true: the cleanup stops it on a pause and when
  // the component goes away. It reads the ref at each tick, so neither the step nor the strip has
  // to be a dependency, and the rhythm is not restarted with every action.
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setInterval(() => strip.current?.next(), PLAY_EVERY);
    return () => clearInterval(timer);
  }, [isPlaying]);

  // Runs for moves by hand as well as by the timer. With 12 actions, a report of 11 lets the
  // replay go on, while 12 stops it. The comparison is not an exact one because the strip's end
  // can count as one more action, which would report 13.
  const follow = (passed: number) => {
    setStep(passed);
    if (passed >= nbOfActions) setIsPlaying(false);
  };
  const startOver = () => strip.current?.goTo(0);
  // At the end there is nothing left to play, so the strip is first sent back to the start.
  // Anywhere else, playing continues from the current step.
  const play = () => {
    if (step >= nbOfActions) startOver();
    setIsPlaying(true);
  };
  // The table reports a seat, not a player. A seat without a linked player has no profile, and the
  // press is ignored.
  const openPlayer = (seatIndex: number) => {
    const player = linkedPlayers[seatIndex];
    if (player) navigate('Player', { playerId: player.id });
  };

  // The layer with the strip is rendered on both tabs and merely told when it is covered; the
  // notes are laid over it in the theme's background colour. The ref has to keep pointing at the
  // strip for the timer to go on meanwhile. The table gets a press handler only if at least one
  // seat has a linked player.
  return (
    <View style={styles.replayer}>
      <HandTable
        hand={hand}
        table={table}
        hideUndealtCards
        hideNonHeroHoleCards={!isRevealed}
        defaultPlayerAvatar={heroAvatarUri}
        onPlayerClicked={linkedPlayers.some(Boolean) ? openPlayer : undefined}
      />
      <ControlBar
        hand={hand}
        tab={tab}
        onSelectTab={setTab}
        isRevealed={isRevealed}
        onToggleCards={() => setIsRevealed(!isRevealed)}
      />
      <View style={styles.below}>
        <Layer isCovered={tab === 'note'} style={styles.controls}>
          <PlayingHistory
            ref={strip}
            isReplayer
            hand={hand}
            onChangeTimeTravelIndex={follow}
            onActionPressed={startOver}
          />
          <ButtonRow style={styles.buttons}>
            {allowCopyText && (
              <Button
                type="secondaryLight"
                text="Share"
                iconName="Share"
                onPress={() => setIsSharing(true)}
              />
            )}
            {isPlaying ? (
              <Button
                type="secondaryLight"
                text="Pause"
                iconName="Pause"
                onPress={() => setIsPlaying(false)}
              />
            ) : (
              <Button type="secondaryLight" text="Play" iconName="Play" onPress={play} />
            )}
          </ButtonRow>
          <ButtonRow style={styles.buttons}>
            <Button
              type="secondaryLight"
              accessibilityLabel={say('Previous action')}
              Icon={CaretLeftIcon}
              onPress={() => strip.current?.prev()}
            />
            <Button
              type="secondaryLight"
              accessibilityLabel={say('Next action')}
              Icon={CaretRightIcon}
              onPress={() => strip.current?.next()}
            />
          </ButtonRow>
        </Layer>
        {tab === 'note' && (
          <ScrollView
            style={[StyleSheet.absoluteFill, { backgroundColor }]}
            contentContainerStyle={styles.note}
          >
            <Text medium>Notes</Text>
            <Text color={note ? 'general.textColor' : 'general.textColorLight'}>
              {note || 'No notes for this hand...'}
            </Text>
          </ScrollView>
        )}
      </View>
      <ShareHandModal visible={isSharing} hand={hand} session={session} onClose={() => setIsSharing(false)} />
    </View>
  );
}

/**
 * The fixed height of the lower part keeps the table in place when the tab changes. The notes fill
 * that area absolutely and scroll inside it, so a long note does not stretch the screen.
 */
const styles = StyleSheet.create({
  replayer: { flex: 1, width: '100%', gap: 12 },
  below: { height: 195 },
  controls: { gap: 12 },
  buttons: { paddingHorizontal: 16 },
  note: { gap: 8, paddingHorizontal: 16 },
});
