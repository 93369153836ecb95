import { Text, type TextProps, withoutPlatformProps } from './Text';

interface PartialBoldTextProps extends Omit<TextProps, 'children'> {
  /** What stands between two "**" is emphasised. */
  content: string;
  useBoldInsteadOfMedium?: boolean;
}

export function PartialBoldText({ content, useBoldInsteadOfMedium, style, ...props }: PartialBoldTextProps) {
  const { light, regular, medium, bold, ...look } = withoutPlatformProps(props);
  const emphasis = useBoldInsteadOfMedium ? { bold: true } : { medium: true };
  return (
    <Text {...props} style={style}>
      {content.split('**').map((run, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place alone.
        <Text key={place} {...look} {...(place % 2 === 1 ? emphasis : { light })}>
          {run}
        </Text>
      ))}
    </Text>
  );
}
