import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { getTextParts } from '@/domain/text';
import { useSocialStackNavigation } from '@/navigation';
import { openLink } from '../device';
import { InlineCard } from './InlineCard';
import { Text, type TextProps, withoutPlatformProps } from './Text';

interface RichTextProps extends Omit<TextProps, 'children'> {
  /** "**bold**", cards in brackets, links and, where wanted, "@" mentions. */
  value: string;
  enableMentions?: boolean;
  useBoldInsteadOfMedium?: boolean;
  /** Also does this when a link opens. */
  onPressLink?: () => void;
}

type Navigation = Pick<ReturnType<typeof useSocialStackNavigation>, 'navigate'>;

export function calculateRichTextNodes(properties: RichTextProps, navigation: Navigation) {
  const { value, enableMentions, useBoldInsteadOfMedium, onPressLink, ...text } = properties;
  const look = repeatable(text);
  const { medium, bold, ...plain } = look;
  const emphasis = useBoldInsteadOfMedium ? { bold: true } : { medium: true };

  return getTextParts(value, { enableMentions }).map((part, place) => {
    const key = [place, part.card ? 'card' : 'word'].join('-');
    if (part.card) return <InlineCard key={key} card={part.card} small={text.small} />;
    const open = part.link
      ? () => {
          openLink(part.text);
          onPressLink?.();
        }
      : part.mention
        ? () => navigation.navigate('PublicProfileScreen', { handle: getHandle(part.text) })
        : undefined;
    return open ? (
      <Text key={key} {...look} medium color="purpleText" accessibilityRole="link" onPress={open}>
        {part.text}
      </Text>
    ) : (
      <Text key={key} {...plain} {...(part.bold && emphasis)}>
        {part.text}
      </Text>
    );
  });
}

/** Handles are lower case, and end in none of the signs that may follow a mention: "@Ann!" is "ann". */
const getHandle = (mention: string) =>
  mention
    .slice(1)
    .toLowerCase()
    .replace(/[^a-z0-9_-]+$/, '');

/** What makes a run look like the text around it, without that text's place on the screen. */
function repeatable(text: TextProps): TextProps {
  const { color, fontFamily, fontSize, lineHeight } = StyleSheet.flatten(text.style) ?? {};
  const style = { color, fontFamily, fontSize, lineHeight };
  const given = Object.entries(style).filter(([, value]) => value !== undefined);
  return { ...withoutPlatformProps(text), style: Object.fromEntries(given) };
}

/** A text that a player wrote, with its light mark-up drawn. */
export function RichText(props: RichTextProps) {
  const { value, enableMentions, useBoldInsteadOfMedium, onPressLink, ...text } = props;
  const navigation = useSocialStackNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: long feeds redraw often; only another text is read anew.
  const nodes = useMemo(() => calculateRichTextNodes(props, navigation), [value]);
  return <Text {...text}>{nodes}</Text>;
}
