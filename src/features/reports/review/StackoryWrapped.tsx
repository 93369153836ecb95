/*
 * Shows the review as a carousel of cards with dots below and shares the card in view. The
 * carousel reports its position, and that index picks the dot, the ref to capture and the slide's
 * file name. Sharing takes a picture of the card, hands it to the system and then drops it; a
 * toast appears only if this fails outside the share step.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { t } from '@/i18n';
import { useHomeNavigation } from '@/navigation';
import { track } from '@/platform/analytics';
import { dropPicture, type ViewRef } from '@/platform/capture';
import { log } from '@/platform/log';
import { sharePicture } from '@/platform/sharing';
import { Button, hapticSuccess, SafeTouchable, useBusy } from '@/ui/buttons';
import { AppMark, ShareNetworkIcon, XIcon } from '@/ui/icons';
import { useScreenBottomInset } from '@/ui/layout';
import { Carousel } from '@/ui/lists';
import { StatusBarPusher } from '@/ui/screens';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { showToast } from '@/ui/toast';
import { useTakePicture } from '../useTakePicture';
import { ShareableCard } from './ShareableCard';
import { slides } from './slides';

/** The carousel shows its cards a little smaller: these are then 484 high. */
const CARD_HEIGHT = 526;

/** The player's 2023 on three cards to share. */
export function StackoryWrapped() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const paddingBottom = useScreenBottomInset();
  const [index, setIndex] = useState(0);
  // One ref for each slide and in the same order. The calls are written out because hooks may not
  // run in a loop of changing length, so a fourth slide needs a fourth ref here.
  const pictures = [useRef(null), useRef(null), useRef(null)] satisfies ViewRef[];
  const { isSharing, share } = useShare();

  // renderItem uses only the slide, so its ref is found by the slide's place in the list. That
  // works by identity, as the carousel is given this same array.
  return (
    <View style={styles.screen} testID="StackoryWrapped">
      <StatusBarPusher backgroundColor="#000" />
      <View style={styles.top}>
        <View style={styles.mark}>
          <AppMark size={20} />
        </View>
        <Text large medium white style={styles.fill}>
          Stackory
        </Text>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('Common.close')}
          hitSlop={12}
          onPress={navigation.goBack}
        >
          <XIcon size={24} color="#fff" />
        </SafeTouchable>
      </View>
      <View style={styles.cards}>
        <Carousel
          items={slides}
          height={CARD_HEIGHT}
          onIndex={setIndex}
          renderItem={(slide) => <ShareableCard slide={slide} picture={pictures[slides.indexOf(slide)]!} />}
        />
        <View style={styles.dots}>
          {slides.map(({ id }, place) => (
            <View key={id} style={[styles.dot, place === index && styles.current]} />
          ))}
        </View>
      </View>
      <View style={[styles.buttons, { paddingBottom }]}>
        <Button
          text={t('Common.share')}
          Icon={ShareNetworkIcon}
          loading={isSharing}
          onPress={() => share(pictures[index]!, index)}
        />
        <Button type="secondary" text={t('Common.close')} onPress={navigation.goBack} />
      </View>
    </View>
  );
}

function useShare() {
  const { isBusy: isSharing, oneAtATime } = useBusy();
  const takePicture = useTakePicture();
  // The index is the one at the time of the press and counts from 0, so the first card is tracked
  // as SHARE_WRAPPED_SLIDE_0.
  const share = oneAtATime(async (card: ViewRef, index: number) => {
    track(`SHARE_WRAPPED_SLIDE_${index}`);
    try {
      const uri = await takePicture(card, { name: slides[index]!.fileName });
      // A rejected share is handled right here by the second argument of then: it is logged as
      // information and does not reach the catch, so the player sees no error toast for it.
      await sharePicture({ uri }).then(hapticSuccess, (error) => log.info('The card was not shared', error));
      // Only after sharing has settled, as the file is needed until then. It runs after a rejected
      // share as well; if no picture was made there is no uri and nothing to drop.
      dropPicture(uri);
    } catch (error) {
      log.error('A card of the review could not be captured', error);
      showToast({ type: 'error', message: 'The picture could not be made.' });
    }
  });
  return { isSharing, share };
}

/**
 * current must follow dot in the style list, as the later opacity wins.
 */
const useStyles = makeStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.black },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12, paddingHorizontal: 16 },
  mark: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  fill: { flex: 1 },
  cards: { flex: 1, justifyContent: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.white, opacity: 0.5 },
  current: { opacity: 1 },
  buttons: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
}));
