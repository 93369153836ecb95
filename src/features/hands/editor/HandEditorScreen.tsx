import { StackActions } from '@react-navigation/native';
import { startTransition, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  canSkipToFlop,
  editSeat,
  enterAction,
  enterStraddle,
  extendHandInfo,
  foldToPosition,
  getMissingCard,
  getMomentOfFold,
  getPast,
  getSeatedPositions,
  getTableStateProps,
  hasPosition,
  moveButton,
  setBoard,
  skipToFlop,
  undoAction,
} from '@/domain/hand';
import type { Hand, HandAction, HandHistory, Position } from '@/domain/hand/types';
import { t } from '@/i18n';
import { type ScreenProps, useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { getHandById, saveHand } from '@/state/hands';
import { getPlayers } from '@/state/players';
import { getSessionById } from '@/state/sessions';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { SafeTouchable, ShortcutButton } from '@/ui/buttons';
import { ArrowCounterClockwiseIcon, XIcon } from '@/ui/icons';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';
import { HandFrame } from '../HandFrame';
import { HandTable } from '../HandTable';
import { PlayingHistory, type PlayingHistoryHandle } from '../history';
import { useHeroAvatarUri } from '../useHeroAvatarUri';
import { ActionPad } from './ActionPad';
import { BetSizeInput, type BetSizeInputHandle } from './BetSizeInput';
import { CardsInput, type CardsInputHandle } from './CardsInput';
import { useAskToDiscard, useAskToLeave } from './useAskToLeave';

/** Another hand may be opened while this one is unfinished. */
export function HandEditorScreen({ route: { params } }: ScreenProps<'HandEditor'>) {
  const [opened, open] = useState(params);
  const askToDiscard = useAskToDiscard();
  const replace = useEffectEvent(() => {
    if (params.hand.id !== opened.hand.id) askToDiscard(() => open(params));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: asks once for each time that one is opened.
  useEffect(() => replace(), [params]);
  return <HandEditor key={opened.hand.id} {...opened} />;
}

/** A hand as it is entered, action by action. Nobody keeps it before it is saved. */
function HandEditor({
  hand: given,
  hideStraddles,
  navigateToSessionOnComplete,
}: ScreenProps<'HandEditor'>['route']['params']) {
  const [hand, setHand] = useState(given);
  // How many actions the strip has gone through; absent at the end.
  const [index, setIndex] = useState<number>();
  const { history } = hand;
  const { actions } = history;
  const past = useMemo(() => getPast(history, index), [history, index]);
  const moment = past.actions.length;

  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { navigate } = useHomeNavigation();
  const players = useAppSelector(getPlayers);
  const heroAvatar = useHeroAvatarUri();
  const strip = useRef<PlayingHistoryHandle>(null);
  const sizing = useRef<BetSizeInputHandle>(null);
  const cardsInput = useRef<CardsInputHandle>(null);
  // The session may have been deleted since.
  const sessionId = useAppSelector((state) => hand.sessionId && getSessionById(state, hand.sessionId)?.id);
  const { ask, leave } = useAskToLeave(StackActions.pop(sessionId ? 1 : 2));

  const table = useMemo(
    () => getTableStateProps(history, moment, players, false, true),
    [history, moment, players],
  );

  const edit = (change: (history: HandHistory) => HandHistory) =>
    setHand((last) => ({ ...last, history: change(last.history) }));
  /** Shows the end, which is where the change was made. */
  const play = (change: (history: HandHistory) => HandHistory) => {
    edit(change);
    setIndex(undefined);
  };

  const act = (action: HandAction) => {
    const isDealt = !hasPosition(action) && moment < actions.length;
    if (isDealt) strip.current?.next();
    else play((last) => enterAction(last, action, moment));
  };

  const askForBoard = async (focusIndex = 0) => {
    const options = { initialCards: history.board, nbOfCards: 5, maxCards: 5, focusIndex };
    const answer = await cardsInput.current?.getCards(options);
    if (answer) edit((last) => setBoard(last, answer.cards));
  };
  const askForMissingCard = useEffectEvent(() => {
    const missing = getMissingCard(history);
    if (missing !== undefined) void askForBoard(missing);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a street that was just dealt asks for its cards.
  useEffect(() => askForMissingCard(), [actions]);

  const askForShownCards = async (position: Position) => {
    const initialCards = history.seatInfo[position]?.cards;
    const answer = await cardsInput.current?.getCards({ initialCards, nbOfCards: 2, maxCards: 5 });
    if (!answer) return;
    const { cards } = answer;
    edit(({ seatInfo, ...last }) => ({
      ...last,
      seatInfo: { ...seatInfo, [position]: { ...seatInfo[position], cards } },
    }));
  };

  const editPlayer = async (seatIndex: number) => {
    const { position, currentStack } = table.players[seatIndex]!;
    const { cards, linkedPlayerId: id, playerName: name } = history.seatInfo[position] ?? {};
    const answer = await cardsInput.current?.getCards({
      initialCards: cards,
      maxCards: 5,
      player: {
        seatIndex,
        // Who is no longer among the players still sat there.
        linkedPlayer: players.find((player) => player.id === id) ?? (id && name ? { id, name } : undefined),
        stack: currentStack,
        isButton: seatIndex === history.buttonSeatIndex,
        isHero: position === history.heroPosition,
      },
    });
    if (!answer?.player) return;
    const { stack, linkedPlayer, isHero } = answer.player;
    const changes = {
      cards: answer.cards,
      stack: stack === currentStack ? undefined : stack,
      linkedPlayer,
      isHero,
    };
    edit((last) => editSeat(last, seatIndex, changes, moment));
  };

  /** All before this seat fold; of a seat that has folded, it shows when. */
  const foldToPlayer = (seatIndex: number) => {
    const position = getSeatedPositions(history)[seatIndex]!;
    const folded = getMomentOfFold(history, position);
    if (folded === undefined) play((last) => foldToPosition(last, position));
    else strip.current?.goTo(folded);
  };

  const save = () => {
    // Another device may have changed it since it was opened.
    const stored = getHandById(store.getState(), hand.id);
    const changes = Object.entries(hand).filter(([name, value]) => value !== given[name as keyof Hand]);
    dispatch(saveHand(extendHandInfo({ ...hand, ...stored, ...Object.fromEntries(changes) })));
    track('HAND_SAVED');
    leave(navigateToSessionOnComplete && sessionId ? StackActions.popTo('Live', { sessionId }) : undefined);
  };

  const writeNote = () =>
    navigate('NoteScreen', {
      title: 'Hand notes',
      note: hand.note,
      placeholder: 'Add notes...',
      hideMenu: true,
      onChange: (note) => setHand((last) => ({ ...last, note })),
    });

  return (
    <HandFrame
      testID="HandEditorScreen"
      buttons={
        <>
          <SafeTouchable accessibilityLabel={t('Common.close')} hitSlop={16} onPress={() => ask()}>
            <XIcon size={24} color={theme.general.textColor} />
          </SafeTouchable>
          <SafeTouchable hitSlop={16} onPress={save}>
            <Text medium color="purpleText">
              Save
            </Text>
          </SafeTouchable>
        </>
      }
    >
      <HandTable
        hand={hand}
        table={table}
        showStraddles={!hideStraddles}
        defaultPlayerAvatar={heroAvatar}
        onPlayerClicked={editPlayer}
        onPlayerLongClicked={foldToPlayer}
        onStraddleClicked={(seat) => play((last) => enterStraddle(last, getSeatedPositions(last)[seat]!))}
        onDealerButtonDropped={(seat) => edit((last) => moveButton(last, seat))}
        onBoardPress={() => void askForBoard()}
      />
      <View style={styles.shortcuts}>
        <ShortcutButton withoutFlex onPress={() => play(undoAction)}>
          <ArrowCounterClockwiseIcon size={14} color={theme.button.secondaryLight.text} />
          <Text mini medium maxFontSizeMultiplier={1.5} style={{ color: theme.button.secondaryLight.text }}>
            Undo
          </Text>
        </ShortcutButton>
        {canSkipToFlop(history) ? (
          <ShortcutButton onPress={() => play(skipToFlop)}>Skip to Flop →</ShortcutButton>
        ) : (
          <View style={styles.gap} />
        )}
        <ShortcutButton withoutFlex onPress={writeNote}>
          Add Note
        </ShortcutButton>
      </View>
      <PlayingHistory
        ref={strip}
        hand={hand}
        autoScrollToEndOnChange
        // A strip in full swing passes many tiles: the table follows as fast as it can.
        onChangeTimeTravelIndex={(passed, isEnd) =>
          startTransition(() => setIndex(isEnd ? undefined : passed))
        }
        onActionPressed={() => strip.current?.goTo(actions.length)}
        onDealerActionPressed={(firstCard) => void askForBoard(firstCard)}
      />
      <View style={styles.pad}>
        <ActionPad
          history={past}
          onAction={act}
          onGetSizing={async () => sizing.current?.getSizing()}
          onSetCardsForPosition={askForShownCards}
          onUndo={() => play(undoAction)}
          onSave={save}
        />
      </View>
      <BetSizeInput ref={sizing} />
      <CardsInput ref={cardsInput} onSetButton={(seat) => edit((last) => moveButton(last, seat))} />
    </HandFrame>
  );
}

const styles = StyleSheet.create({
  shortcuts: { flexDirection: 'row', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  gap: { flex: 1 },
  pad: { padding: 12 },
});
