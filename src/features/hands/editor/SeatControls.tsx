import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import type { Player } from '@/domain/player/types';
import { say } from '@/i18n/phrases';
import { Avatar } from '@/ui/avatar';
import { Button, ButtonRow, Touchable } from '@/ui/buttons';
import { CheckIcon, XIcon } from '@/ui/icons';
import { NumberInput } from '@/ui/inputs';
import { Text } from '@/ui/text';
import { useTheme } from '@/ui/theme';

/** What is told of a seat beside its cards. */
export interface Seat {
  seatIndex: number;
  linkedPlayer?: Pick<Player, 'id' | 'name'> & Partial<Player>;
  /** What is behind. */
  stack?: number;
  isButton: boolean;
  isHero: boolean;
}

interface SeatControlsProps {
  seat: Seat;
  onChange: (change: (seat: Seat | undefined) => Seat | undefined) => void;
  onPlaceButton: (seatIndex: number) => void;
  onLinkPlayer: () => void;
}

/** Who sits there, with how much, and whether the button is there. */
export function SeatControls({ seat, onChange, onPlaceButton, onLinkPlayer }: SeatControlsProps) {
  const change = (changes: Partial<Seat>) => onChange((last) => last && { ...last, ...changes });
  const placeButton = () => {
    change({ isButton: true });
    onPlaceButton(seat.seatIndex);
  };
  const stack = 'Stack';
  return (
    <>
      <ButtonRow>
        <Choice text="Place Button" isMade={seat.isButton} onPress={placeButton} />
        <Choice
          text="Sit Here"
          isMade={seat.isHero}
          onPress={() => change({ isHero: true, linkedPlayer: undefined })}
        />
      </ButtonRow>
      <View style={styles.row}>
        <View style={styles.half}>
          <Text small medium>
            {stack}
          </Text>
          <View style={styles.stack}>
            <NumberInput
              accessibilityLabel={stack}
              placeholder="0"
              maxFontSizeMultiplier={1.15}
              allowUndefined
              returnKeyType="done"
              value={seat.stack}
              onChangeValue={(stack) => change({ stack })}
              onClear={() => change({ stack: undefined })}
            />
          </View>
        </View>
        <View style={styles.half}>
          <Sitter seat={seat} change={change} onLinkPlayer={onLinkPlayer} />
        </View>
      </View>
    </>
  );
}

const Choice = ({ isMade, ...props }: { text: string; isMade: boolean; onPress: () => void }) => (
  <Button small type="secondary" disabled={isMade} Icon={isMade ? CheckIcon : undefined} {...props} />
);

interface SitterProps {
  seat: Seat;
  change: (changes: Partial<Seat>) => void;
  onLinkPlayer: () => void;
}

function Sitter({ seat, change, onLinkPlayer }: SitterProps) {
  const theme = useTheme();
  const handle = useProfile().data?.profile.handle;
  const { linkedPlayer, isHero } = seat;

  if (isHero)
    return <Named name={handle ? `@${handle}` : 'You'} picture={<Avatar size={36} withoutMargin />} />;
  if (linkedPlayer) {
    return (
      <Named
        name={linkedPlayer.name}
        picture={<Avatar size={36} withoutMargin withoutProfileFallback url={linkedPlayer.avatar} />}
      >
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={`${say('Unlink')}: ${linkedPlayer.name}`}
          hitSlop={12}
          onPress={() => change({ linkedPlayer: undefined })}
        >
          <XIcon size={16} weight="bold" color={theme.general.textColor} />
        </Touchable>
      </Named>
    );
  }
  return <Button small type="secondary" text="Link Player" onPress={onLinkPlayer} />;
}

const Named = ({ name, picture, children }: { name: string; picture: ReactNode; children?: ReactNode }) => (
  <>
    {picture}
    <View style={styles.name}>
      <Text small medium numberOfLines={1}>
        {name}
      </Text>
      <Text mini color="general.textColorLight" numberOfLines={1}>
        Sitting here
      </Text>
    </View>
    {children}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8 },
  stack: { flex: 1 },
  name: { flex: 1 },
});
