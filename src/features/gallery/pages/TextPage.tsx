/*
 * Shows text in eight sizes and four faces, 32 samples, and then the props for colour, decoration,
 * bold parts and length. The names in the two lists are themselves props: nested loops turn them
 * into boolean flags on Text.
 */
import { PartialBoldText, Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * An entry must be the name of a boolean prop of Text. 'regular' is in both lists, so where the
 * two meet the same key is set twice and a single flag is left.
 */
const sizes = ['tiny', 'mini', 'small', 'regular', 'regularSpacious', 'large', 'XL', 'XXL'] as const;
const faces = ['light', 'regular', 'medium', 'bold'] as const;
/**
 * Drawn whole and again with one line allowed, so that the two can be compared.
 */
const long =
  'Turned a set on the river and still folded, which nobody at the table believed until the showdown.';

export function TextPage() {
  return (
    <>
      {sizes.map((size) => (
        <Specimen key={size} title={size}>
          {faces.map((face) => (
            <Text key={face} {...{ [face]: true, [size]: true }} numberOfLines={1}>
              {`${face}: €1,234.50 won in 5h 30m`}
            </Text>
          ))}
        </Specimen>
      ))}
      <Specimen title="moneyValue above 0, 0 and below 0">
        <Text moneyValue={12.5}>+€12.50</Text>
        <Text moneyValue={0}>€0</Text>
        <Text moneyValue={-3}>-€3</Text>
      </Specimen>
      <Specimen title="color, palette flag, style over color">
        <Text color="general.textColorLight">general.textColorLight</Text>
        <Text color="purpleText">purpleText</Text>
        <Text orange>orange</Text>
        <Text color="general.textColor" style={{ color: 'teal' }}>
          teal
        </Text>
      </Specimen>
      <Specimen title="underline, strike">
        <Text underline>Underlined</Text>
        <Text strike>Struck out</Text>
      </Specimen>
      <Specimen title="PartialBoldText">
        <PartialBoldText content="Got feedback? We'd love to hear from you in our **Discord** ->" />
        <PartialBoldText useBoldInsteadOfMedium light small content={`**OR** ${long}`} />
      </Specimen>
      <Specimen title="long, whole and cut">
        <Text>{long}</Text>
        <Text numberOfLines={1}>{long}</Text>
      </Specimen>
    </>
  );
}
