/*
 * Shows avatars and round pictures in their sizes, borders and dots, with fixed props and no
 * state. The last row gives one set of props to 20, 28, 36 and 44, so that ring, border and dot
 * can be compared as the circle grows.
 */
import { say } from '@/i18n/phrases';
import { Avatar, AvatarCircle, DEFAULT_AVATAR, PictureButton } from '@/ui/avatar';
import { Row } from '@/ui/layout';
import { Specimen } from '../Specimen';

/**
 * The added query makes this string differ from DEFAULT_AVATAR, so a comparison of the two tells
 * them apart.
 */
const picture = `${DEFAULT_AVATAR}?own`;

/**
 * In the third AvatarCircle url is the four-letter text "null" and not the value null.
 */
export const AvatarsPage = () => (
  <>
    <Specimen title="Avatar: XL, usual, small; bordered and online; loading">
      <Row leftAlign>
        <Avatar XL />
        <Avatar />
        <Avatar small />
        <Avatar withBorder online />
        <Avatar size={64} loading />
      </Row>
    </Specimen>
    <Specimen title="PictureButton">
      <Row leftAlign>
        <PictureButton accessibilityLabel={say('Change picture')} onPress={() => undefined}>
          <Avatar size={64} withoutMargin />
        </PictureButton>
      </Row>
    </Specimen>
    <Specimen title="AvatarCircle: new story, seen story, border, online, pressable">
      <Row leftAlign style={{ gap: 14 }}>
        <AvatarCircle size={60} url={picture} showStoryBorder storyHasNewItems />
        <AvatarCircle size={60} url={picture} showStoryBorder />
        <AvatarCircle size={60} url="null" borderWidth={3} borderColor="#6238EB" />
        <AvatarCircle size={60} url={picture} showGreenDot playerHandle="bob" />
      </Row>
    </Specimen>
    <Specimen title="Small ones with everything">
      <Row leftAlign style={{ gap: 14 }}>
        {[20, 28, 36, 44].map((size) => (
          <AvatarCircle
            key={size}
            size={size}
            showStoryBorder
            storyHasNewItems
            showGreenDot
            borderWidth={1}
          />
        ))}
      </Row>
    </Specimen>
  </>
);
