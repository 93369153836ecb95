/*
 * Shows the current streak on a light and a dark card and saves either of them as an image to the
 * device's library. The screen holds the one save routine and the transparency flag, while a card
 * holds the ref to the view that gets captured and passes it up with the choice of background. A
 * save sets the flag, takes the picture, stores the file, shows a toast and clears the flag again.
 * Both cards read the same flag, so they change their look together.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import type { ViewRef } from '@/platform/capture';
import { log } from '@/platform/log';
import { media } from '@/platform/media';
import { useStreaks } from '@/state/figures';
import { Button, useOneAtATime } from '@/ui/buttons';
import { useScreenBottomInset } from '@/ui/layout';
import { ScreenContainer, ScreenTitle } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { useTakePicture } from '../useTakePicture';
import { Flame } from './Flame';

/** Until the card has been drawn without its background. */
const UNTIL_DRAWN = 250;

/** The streak as a picture for the player's library. */
export function ShareStreakScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const oneAtATime = useOneAtATime();
  const takePicture = useTakePicture();
  const [isTransparent, setIsTransparent] = useState(false);

  // Both cards share one look, and a picture under way keeps its own.
  const save = oneAtATime(async (card: ViewRef, withoutBackground: boolean) => {
    // Has to come before the capture, since the picture is of whatever the card shows at that
    // moment.
    setIsTransparent(withoutBackground);
    try {
      // A state change reaches the screen only with a later render, so a picture without
      // background waits 250 ms first. A plain save passes 0, which skips the wait because nothing
      // has to be redrawn.
      const uri = await takePicture(card, { untilDrawn: withoutBackground ? UNTIL_DRAWN : 0 });
      await media.saveToLibrary(uri);
      showToast({ type: 'success', title: 'Image saved to library' });
    } catch (error) {
      // A failed capture and a failed store both end here. The error is not thrown again, so the
      // flag below is cleared in either case.
      log.error('The streak could not be saved as a picture', error);
      showToast({ type: 'error', title: 'Error saving image' });
    }
    // Brings back the background and enables the buttons, which stay disabled as long as the flag
    // is set.
    setIsTransparent(false);
  });
  return (
    <ScreenContainer white wide withBackButton onClose={navigation.goBack} testID="ShareStreakScreen">
      <ScreenTitle style={styles.title}>Share Your Streak</ScreenTitle>
      <ScrollView style={styles.scroll} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <Card
          background="#fff"
          color="#000"
          border={theme.settings.itemBorderColor}
          isTransparent={isTransparent}
          onSave={save}
        />
        <Card background="#000" color="#fff" border="#fff" isTransparent={isTransparent} onSave={save} />
      </ScrollView>
    </ScreenContainer>
  );
}

interface CardProps {
  background: string;
  color: string;
  border: string;
  /**
   * True for both cards while either one is saved without background.
   */
  isTransparent: boolean;
  onSave: (card: ViewRef, withoutBackground: boolean) => void;
}

/**
 * The texts keep a font multiplier of 1, so the picture has the same proportions whatever text
 * size the device is set to.
 */
function Card({ background, color, border, isTransparent, onSave }: CardProps) {
  const styles = useStyles();
  const { currentStreak, isStreakStillActive } = useStreaks();
  // The ref sits on the inner view, and the frame around it is left out of the picture. While the
  // inner view is transparent the frame takes over its colour, so the card keeps its background on
  // screen. The view must not be collapsable, or Android could flatten it away and leave nothing
  // to capture.
  const picture: ViewRef = useRef(null);
  return (
    <View style={styles.cardWithButtons}>
      <View style={[styles.frame, isTransparent && { backgroundColor: background }]}>
        <View
          ref={picture}
          collapsable={false}
          style={[
            styles.card,
            { backgroundColor: background, borderColor: border },
            isTransparent && styles.transparent,
          ]}
        >
          <View style={styles.streak}>
            <Flame height={88} isLit={isStreakStillActive} />
            <View>
              <Text bold withoutLineHeight maxFontSizeMultiplier={1} style={[styles.figure, { color }]}>
                {currentStreak}
                <Text XL bold maxFontSizeMultiplier={1} style={{ color }}>
                  {' week'}
                </Text>
              </Text>
              <Text XL bold maxFontSizeMultiplier={1} style={{ color }}>
                streak
              </Text>
            </View>
          </View>
          <Text small medium maxFontSizeMultiplier={1} style={{ color }}>
            Tracked with Stackory
          </Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <Button
          noFullWidth
          type="secondary"
          text="Save"
          disabled={isTransparent}
          onPress={() => onSave(picture, false)}
        />
        <Button
          noFullWidth
          type="secondary"
          text="Save without background"
          disabled={isTransparent}
          style={styles.wideButton}
          onPress={() => onSave(picture, true)}
        />
      </View>
    </View>
  );
}

/**
 * The transparent style stands last in the card's list and so wins over the colours given inline.
 * It changes colours only: the border keeps its width of 2, and nothing moves during a save.
 */
const useStyles = makeStyles((theme) => ({
  title: { marginBottom: 17 },
  scroll: { width: '100%', borderTopWidth: 1, borderColor: theme.settings.itemBorderColor },
  content: { gap: 32, padding: 16 },
  cardWithButtons: { gap: 12 },
  frame: { borderRadius: 16, overflow: 'hidden' },
  card: { alignItems: 'center', gap: 16, padding: 24, borderWidth: 2, borderRadius: 16 },
  transparent: { backgroundColor: 'transparent', borderColor: 'transparent' },
  streak: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  figure: { fontSize: 56 },
  buttons: { flexDirection: 'row', gap: 8 },
  wideButton: { flex: 1 },
}));
