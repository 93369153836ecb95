import { Text as PlatformText, type StyleProp, type TextStyle } from 'react-native';
import { Text, type TextProps } from './Text';

export interface PartialBoldTextProps extends Omit<TextProps, 'style' | 'children'> {
  /** What stands between two "**" is emphasised. */
  content: string;
  useBoldInsteadOfMedium?: boolean;
  style?: StyleProp<TextStyle>;
}

export function PartialBoldText({ content, useBoldInsteadOfMedium, style, ...props }: PartialBoldTextProps) {
  const { light, regular, medium, bold, ...shared } = props;
  return (
    <PlatformText style={style}>
      {content.split('**').map((run, place) => {
        const emphasised = place % 2 === 1;
        const face = !emphasised ? { light } : useBoldInsteadOfMedium ? { bold: true } : { medium: true };
        // biome-ignore lint/suspicious/noArrayIndexKey: a run is known by its place alone.
        return (
          <Text key={place} {...shared} {...face}>
            {run}
          </Text>
        );
      })}
    </PlatformText>
  );
}
