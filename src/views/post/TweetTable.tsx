import { Fragment, useMemo } from 'react';
import { View } from 'react-native';
import { formatCurrency, formatInteger, getSymbolForCurrency } from '@/domain/money';
import { AvatarCircle } from '@/ui/avatar';
import { getCountryFlag } from '@/ui/flags';
import { CaretDownIcon, CaretUpIcon, Image } from '@/ui/icons';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getCellContainerStyle, type PostTableHeader, parseTableJson } from './table';

/** The table of a post, as organisers' tools write it: chip counts, places, prizes. */
export function TweetTable({ tableJson }: { tableJson: string }) {
  const styles = useStyles();
  const table = useMemo(() => parseTableJson(tableJson), [tableJson]);
  if (!table?.headers.length) return null;
  const { headers, data } = table;
  // Five columns fill a phone: with larger letters names would lie under the numbers.
  const grows = headers.length < 5;
  const boxes = headers.map((header, place) => [
    getCellContainerStyle(header),
    !header.flex && { minWidth: getWidestNumber(data.map((row) => writeNumber(header, row[place]?.value))) },
  ]);
  return (
    <View style={styles.table}>
      <View style={styles.row}>
        {headers.map((header, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place alone.
          <View key={`header-${place}`} style={boxes[place]}>
            <Text medium color="general.textColorLight" allowFontScaling={grows} style={styles.label}>
              {header.label}
            </Text>
          </View>
        ))}
      </View>
      <View style={styles.divider} />
      {data.map((row, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: so is a row.
        <Fragment key={`row-${line}`}>
          {line > 0 && <View style={styles.divider} />}
          <View style={[styles.row, styles.cells]}>
            {headers.map((header, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: and a cell.
              <View key={`element-${place}`} style={boxes[place]}>
                <Cell header={header} value={row[place]?.value} grows={grows} />
              </View>
            ))}
          </View>
        </Fragment>
      ))}
    </View>
  );
}

function writeNumber({ type, currency = 'CHIPS' }: PostTableHeader, value: unknown): string {
  if (typeof value !== 'number') return '';
  if (type === 'chips') return formatInteger(value);
  return type === 'money' ? formatCurrency(value, getSymbolForCurrency(currency)) : '';
}

/** Each row is laid out by itself: with the width of its longest number a column stands straight. */
const getWidestNumber = (numbers: readonly string[]) =>
  Math.max(
    0,
    ...numbers.map((number) => 8 * number.replace(/\D/g, '').length + 4 * number.replace(/\d/g, '').length),
  );

/** Nothing for a value that isn't of its column's kind. */
function Cell({ header, value, grows }: { header: PostTableHeader; value: unknown; grows: boolean }) {
  const { type } = header;
  if (typeof value === 'number') {
    if (type === 'chipsProgress') return value === 0 ? null : <Progress value={value} />;
    return (
      <Text small allowFontScaling={grows}>
        {writeNumber(header, value)}
      </Text>
    );
  }
  if (typeof value !== 'string' || value === '') return null;
  if (type === 'text')
    return (
      <Text small allowFontScaling={grows}>
        {value}
      </Text>
    );
  if (type === 'avatar') return <AvatarCircle url={value} size={24} />;
  return type === 'flag' ? <Flag code={value} /> : null;
}

function Progress({ value }: { value: number }) {
  const { colors } = useTheme();
  const [Sign, color] = value > 0 ? [CaretUpIcon, colors.green] : [CaretDownIcon, colors.red100];
  return (
    <View role="img" accessibilityLabel={formatInteger(value)}>
      <Sign size={12} weight="fill" color={color} />
    </View>
  );
}

function Flag({ code }: { code: string }) {
  const styles = useStyles();
  const flag = getCountryFlag(code);
  return flag ? <Image source={flag} accessibilityLabel={code} style={styles.flag} /> : null;
}

const useStyles = makeStyles(({ calendar: { dayCard }, tweetTable }) => ({
  table: {
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: dayCard.border,
    backgroundColor: dayCard.background,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  cells: { paddingVertical: 1 },
  label: { fontSize: 11, lineHeight: 13 },
  divider: { height: 1, width: '100%', backgroundColor: tweetTable.divider },
  flag: { width: 24, height: 16, borderRadius: 2 },
}));
