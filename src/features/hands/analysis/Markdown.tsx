/*
 * Turns Markdown into native views by way of the tokens of marked. The lexer gives a tree: Blocks
 * and Block draw paragraphs, lists, quotes and tables, and hand inline tokens to Words and Word,
 * which draw runs inside one Text. Both pairs come back to themselves for nested tokens, so the
 * views nest as the source does. A token type without a case of its own falls to a default that
 * shows its text.
 */
import { lexer, type MarkedToken, type Token } from 'marked';
import { Fragment, type ReactNode, useMemo } from 'react';
import { Text as Run, View } from 'react-native';
import { openLink } from '@/ui/device';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

/** Draws a text in Markdown. Of a picture its description is shown, and HTML as it was written. */
export function Markdown({ text }: { text: string }) {
  // The text is lexed again when it changes, not on every render.
  const tokens = useMemo(() => lexer(text), [text]);
  return <Blocks tokens={tokens} />;
}

/**
 * The callbacks return elements without keys, so the fragment carries the key. They also get the
 * index, by which list items are numbered and the header row is found.
 */
function drawEach<Part>(parts: Part[], draw: (part: Part, at: number) => ReactNode): ReactNode {
  // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text never change their order.
  return parts.map((part, at) => <Fragment key={at}>{draw(part, at)}</Fragment>);
}

/**
 * The cast narrows the open token type to the built-in ones, so that the switch on `type` can tell
 * them apart.
 */
const Blocks = ({ tokens }: { tokens: Token[] }) =>
  drawEach(tokens, (token) => <Block token={token as MarkedToken} />);

const Words = ({ tokens }: { tokens: Token[] }) =>
  drawEach(tokens, (token) => <Word token={token as MarkedToken} />);

/**
 * Entry 0 belongs to depth 1. Depths 4 to 6 find no entry, and since an undefined style is
 * ignored, those headings keep the usual size of bold text.
 */
const HEADINGS = [
  { fontSize: 28, lineHeight: 28 },
  { fontSize: 24, lineHeight: 30 },
  { fontSize: 20, lineHeight: 26 },
];

function Block({ token }: { token: MarkedToken }): ReactNode {
  const styles = useStyles();
  switch (token.type) {
    case 'space':
    case 'def':
    case 'checkbox':
      return null;
    case 'hr':
      return <View style={styles.rule} />;
    case 'heading':
      return (
        <Text
          bold
          accessibilityRole="header"
          aria-level={token.depth}
          style={[styles.heading, HEADINGS[token.depth - 1]]}
        >
          <Words tokens={token.tokens} />
        </Text>
      );
    // The ground is a sibling of the text, not its parent, because opacity on a parent would fade
    // the text as well. Blocks that aren't indented, such as fenced ones, get the faint ground.
    case 'code':
      return (
        <View style={styles.codeBlock}>
          <View style={[styles.codeGround, token.codeBlockStyle !== 'indented' && styles.faint]} />
          <Text style={styles.code}>{token.text}</Text>
        </View>
      );
    case 'blockquote':
      return (
        <View style={styles.quote}>
          <Blocks tokens={token.tokens} />
        </View>
      );
    // An ordered list that starts at 3 numbers its second item 3 + 1, so '4.'.
    case 'list':
      return (
        <View style={styles.group}>
          {drawEach(token.items, (item, at) => (
            <View style={styles.row}>
              <Text style={styles.body}>{token.ordered ? `${Number(token.start) + at}.` : '•'}</Text>
              <View style={styles.fill}>
                <Blocks tokens={item.tokens} />
              </View>
            </View>
          ))}
        </View>
      );
    // The header goes in front as row 0, the bold one. Equal flex in the cells keeps the columns
    // aligned from row to row.
    case 'table':
      return (
        <View style={styles.group}>
          {drawEach([token.header, ...token.rows], (cells, at) => (
            <View style={styles.row}>
              {drawEach(cells, ({ tokens, align }) => (
                <Text bold={at === 0} style={[styles.fill, { textAlign: align ?? 'left' }]}>
                  <Words tokens={tokens} />
                </Text>
              ))}
            </View>
          ))}
        </View>
      );
    // A paragraph brings inline tokens of its own. Other tokens, such as the text of a tight list
    // item or HTML, are wrapped in an array so that Word can draw them, and go without the lower
    // margin.
    default:
      return (
        <Text style={[styles.body, token.type === 'paragraph' && styles.paragraph]}>
          <Words tokens={token.type === 'paragraph' ? token.tokens : [token]} />
        </Text>
      );
  }
}

/** A run within one text, which looks like what surrounds it but for its own mark. */
function Word({ token }: { token: MarkedToken }): ReactNode {
  const styles = useStyles();
  switch (token.type) {
    case 'br':
      return '\n';
    // The style is looked up by token type, so the styles below must keep the names strong, em and
    // del.
    case 'strong':
    case 'em':
    case 'del':
      return (
        <Run style={styles[token.type]}>
          <Words tokens={token.tokens} />
        </Run>
      );
    case 'codespan':
      return <Run style={styles.codeRun}>{token.text}</Run>;
    // The words are drawn either way; a relative address or one with another scheme goes without
    // the press and the link role.
    case 'link': {
      const words = <Words tokens={token.tokens} />;
      // Any other address could run code in a browser.
      if (!/^https?:/i.test(token.href)) return words;
      return (
        <Run accessibilityRole="link" style={styles.link} onPress={() => openLink(token.href)}>
          {words}
        </Run>
      );
    }
    case 'text':
      // Text in a list item may hold inline tokens. Without them it may still hold entities, which
      // would otherwise be shown letter for letter.
      return token.tokens ? <Words tokens={token.tokens} /> : decode(token.text);
    default:
      return 'text' in token ? token.text : token.raw;
  }
}

const SIGNS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: '\u00a0' };
/**
 * A single pass, so '&amp;lt;' becomes '&lt;' and is not decoded twice. An entity missing from
 * SIGNS stays as written.
 */
const decode = (text: string) => text.replace(/&(#39|\w+);/g, (all, name) => SIGNS[name] ?? all);

const useStyles = makeStyles((theme) => {
  const ground = theme.button.secondaryLight.background;
  const line = theme.card.border;
  return {
    body: { fontSize: 16, lineHeight: 24 },
    paragraph: { marginBottom: 12 },
    heading: { marginTop: 8, marginBottom: 12 },
    group: { marginBottom: 12, gap: 4 },
    row: { width: '100%', flexDirection: 'row', gap: 8 },
    fill: { flex: 1 },
    rule: {
      width: '100%',
      height: 1,
      marginVertical: 12,
      opacity: 0.25,
      backgroundColor: theme.general.textColor,
    },
    quote: {
      width: '100%',
      marginBottom: 12,
      paddingTop: 12,
      paddingHorizontal: 12,
      borderLeftWidth: 4,
      borderColor: line,
      backgroundColor: ground,
    },
    codeBlock: { width: '100%', marginBottom: 12, padding: 12 },
    codeGround: {
      position: 'absolute',
      inset: 0,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: line,
      backgroundColor: ground,
    },
    faint: { opacity: 0.25 },
    code: { fontFamily: 'monospace' },
    codeRun: { fontFamily: 'monospace', borderRadius: 4, backgroundColor: ground },
    strong: { fontFamily: theme.font.family.bold },
    em: { fontStyle: 'italic' },
    del: { textDecorationLine: 'line-through' },
    link: { color: theme.purpleText },
  };
});
