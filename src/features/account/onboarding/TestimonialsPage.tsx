/*
 * Shows one onboarding step: a picture, three quotations that fade in one after another, and a
 * button that goes on or ends the flow. The page gets `next` and `isLast` from outside and keeps
 * no state of its own; only as the last page does it mark the onboarding as seen and lead to Home.
 * The window's width sets the size of the photo and of the portraits, so both follow a rotation or
 * a resize.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useHomeNavigation } from '@/navigation';
import { track, useTrackingEvent } from '@/platform/analytics';
import { setHasSeenOnboarding } from '@/state/settings';
import { useAppDispatch } from '@/state/store';
import { playerAvatarImages } from '@/ui/avatar/playerAvatarImages';
import { Button } from '@/ui/buttons';
import { Image } from '@/ui/icons';
import { PartialBoldText, Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';
import { Logo } from '../login/Logo';
import type { PageProps } from './flow';
import { BottomBar, FadeIn, Page, Stars } from './parts';

interface Testimonial {
  quotation: string;
  name: string;
  about: string;
  /**
   * The portrait is drawn only when `side` is given as well; either one alone shows nothing.
   */
  picture?: number;
  /**
   * Becomes the name of the style property that pins the portrait to an edge, so its values have
   * to be keys that a style knows.
   */
  side?: 'left' | 'right';
}

/** All of them are invented. */
const testimonials: Testimonial[] = [
  {
    quotation: 'I finally know which games pay my rent, and which ones I only play for fun.',
    name: 'Marit Holm',
    about: 'Cash game regular',
  },
  {
    quotation: 'My stakers see every bullet and every payout. Nobody has to ask me for a report anymore.',
    name: 'Teo Brandao',
    about: 'Plays 80 tournaments a year',
    picture: playerAvatarImages[7],
    side: 'left',
  },
  {
    quotation: 'Between two hands I enter the last one. At home I see what I did wrong.',
    name: 'Lena Faust',
    about: 'On her way to the first final table',
    picture: playerAvatarImages[12],
    side: 'right',
  },
];

/**
 * The cards start to fade in after 0, 400 and 800 ms, by their place in the list. Place 0 also
 * makes `!place` true, which gives the first card its negative margin. The names serve as keys, so
 * no two testimonials may share one.
 */
export function TestimonialsPage({ next, isLast }: PageProps) {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  const dispatch = useAppDispatch();
  // The same share of the width as the 90% in `place`, so that photo and cards line up where the
  // page fills the window. A window 400 wide gives 360, a photo 180 high and portraits of 43.2.
  const width = useWindowDimensions().width * 0.9;
  useTrackingEvent('ONBOARDING_TESTIMONIALS_PAGE');

  // Runs only when this is the last page; otherwise the button calls `next` and nothing is stored
  // here.
  const finish = () => {
    dispatch(setHasSeenOnboarding(true));
    navigation.navigate('HomeStack', { screen: 'Home' });
    track('ONBOARDING_FINISH');
  };
  return (
    <Page>
      <View style={styles.header}>
        <Logo />
        <PartialBoldText
          large
          useBoldInsteadOfMedium
          content="Join **other players** on their journey to become the next champion."
          style={styles.centred}
        />
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.photo, { width, height: width / 2 }]}>
          <Image
            source={require('../../../../assets/pictures/chips.svg')}
            contentFit="contain"
            style={styles.chips}
          />
        </View>
        {testimonials.map((testimonial, place) => (
          <FadeIn key={testimonial.name} delay={400 * place} style={[styles.place, !place && styles.first]}>
            <Card {...testimonial} pictureSize={width * 0.12} />
          </FadeIn>
        ))}
      </ScrollView>
      <BottomBar>
        <Button text="Start your poker journey" onPress={isLast ? finish : next} />
        <Text small color="general.textColorLight">
          {'Join the best of the best ->'}
        </Text>
      </BottomBar>
    </Page>
  );
}

/**
 * The portrait lies over the card and takes no room among the texts. With `side` set to 'left' the
 * computed key gives `left: 12`, which together with `bottom: 12` puts it in the lower left
 * corner.
 */
function Card({ quotation, name, about, picture, side, pictureSize }: Testimonial & { pictureSize: number }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text style={styles.centred}>“{quotation}”</Text>
      <Stars color="#f59e0b" size={16} />
      <Text medium>{name}</Text>
      <Text small color="general.textColorLight">
        {about}
      </Text>
      {picture && side && (
        <Image
          source={picture}
          style={[styles.portrait, { [side]: 12, width: pictureSize, height: pictureSize }]}
        />
      )}
    </View>
  );
}

/**
 * The first card moves up by 40, but the gap of 14 in `content` still counts, so it covers the
 * lowest 26 of the photo. Its border in the theme's background colour sets it off from the green.
 */
const useStyles = makeStyles((theme) => ({
  header: { alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  centred: { textAlign: 'center' },
  body: { flex: 1, width: '100%' },
  content: { alignItems: 'center', gap: 14, paddingBottom: 20 },
  photo: { alignItems: 'center', paddingTop: 10, borderRadius: 16, backgroundColor: '#1f6b4a' },
  chips: { width: '50%', height: '66%' },
  place: { width: '90%', alignItems: 'center' },
  first: { marginTop: -40 },
  card: {
    width: '100%',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 20,
    paddingVertical: 16,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: theme.backgroundColor,
    backgroundColor: '#EAE9EE',
  },
  portrait: { position: 'absolute', bottom: 12, borderRadius: 8 },
}));
