/*
 * Lists the frequent questions, narrowed by tags or by a search, and opens the answers in place.
 * The screen holds the query, the chosen tags and the ids of the open questions, and works out the
 * visible list from them on each render. Tag and Question keep no state: they draw what they are
 * given and report presses back. A query takes the place of the tags, whose bar is hidden until
 * the field is empty again.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { toggleValue } from '@/domain/lists';
import { holdsText } from '@/domain/text';
import { useHomeNavigation } from '@/navigation';
import { hapticSoft, SafeTouchable } from '@/ui/buttons';
import { CaretDownIcon, CaretUpIcon } from '@/ui/icons';
import { SearchInput } from '@/ui/inputs';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';
import { PressCard } from '@/ui/sections';
import { Text } from '@/ui/text';
import { makeStyles, useTheme } from '@/ui/theme';
import { getQuestions, getTagsFromQuestions, type QuestionEntry } from './questions';

/** Where things are in the app, for those who are new to it. */
export function FAQScreen() {
  const styles = useStyles();
  const navigation = useHomeNavigation();
  // The function is passed, not called, so React runs it for the first render only. The list and
  // its ids then stay the same while the screen is mounted.
  const [questions] = useState(getQuestions);
  const [query, setQuery] = useState('');
  const [tags, setTags] = useState<readonly string[]>([]);
  // Ids, not positions, as positions shift when the list is filtered. Several questions can be
  // open at once.
  const [expanded, setExpanded] = useState<readonly string[]>([]);

  // A new text changes which questions are listed, so none stays open from the list before. The
  // tags are left alone and apply again once the query is cleared.
  const search = (text: string) => {
    setQuery(text);
    setExpanded([]);
  };
  const choose = (tag: string) => {
    setTags(toggleValue(tags, tag));
    setExpanded([]);
    hapticSoft();
  };
  // With a query, only the text of the question counts, not its answer or tags. Without one, no
  // tags means everything, and otherwise one matching tag is enough: “exports” and “accounting”
  // sit on the same 3 questions, so choosing both shows 3, not 6.
  const shown = questions.filter((entry) =>
    query ? holdsText([entry.question], query) : !tags.length || entry.tags.some((tag) => tags.includes(tag)),
  );
  return (
    <ScreenContainer white withBackButton onClose={navigation.goBack} testID="FAQScreen">
      <ScreenTitle style={styles.title}>Explore Stackory</ScreenTitle>
      <SearchInput placeholder="Search for a topic..." query={query} onQueryChange={search} />
      {!query && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.bar}
          contentContainerStyle={styles.tags}
        >
          {getTagsFromQuestions(questions).map((tag) => (
            <Tag
              key={tag}
              tag={tag}
              amount={questions.filter((entry) => entry.tags.includes(tag)).length}
              selected={tags.includes(tag)}
              light={tags.length > 0 && !tags.includes(tag)}
              onPress={() => choose(tag)}
            />
          ))}
        </ScrollView>
      )}
      <ScreenBody style={styles.body} contentContainerStyle={styles.list}>
        {shown.map((entry) => (
          <Question
            key={entry.id}
            {...entry}
            expanded={expanded.includes(entry.id)}
            onPress={() => setExpanded(toggleValue(expanded, entry.id))}
          />
        ))}
        {!shown.length && (
          <Text color="general.textColorLight" style={styles.none}>
            We couldn't find any questions matching your search.
          </Text>
        )}
      </ScreenBody>
    </ScreenContainer>
  );
}

interface TagProps {
  tag: string;
  /**
   * Counted over the full list, so it does not change with the selection.
   */
  amount: number;
  selected: boolean;
  /** Others are selected. */
  light: boolean;
  onPress: () => void;
}

/**
 * The first letter is raised for display only; `onPress` and the filter work with the tag as it is
 * stored. The `!` relies on a tag never being an empty string, which has no first letter to raise.
 */
function Tag({ tag, amount, selected, light, onPress }: TagProps) {
  const styles = useStyles();
  return (
    <SafeTouchable
      accessibilityRole="checkbox"
      aria-checked={selected}
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={onPress}
      style={[styles.tag, light && styles.light]}
    >
      <Text small medium>
        {tag[0]!.toUpperCase() + tag.slice(1)}
      </Text>
      <Text small color="general.textColorLight">
        ({amount})
      </Text>
    </SafeTouchable>
  );
}

interface QuestionProps extends QuestionEntry {
  expanded: boolean;
  onPress: () => void;
}

/**
 * The answer is mounted only while the question is open, and the caret and `aria-expanded` follow
 * the same flag, so they can not disagree.
 */
function Question({ question, answer, expanded, onPress }: QuestionProps) {
  const styles = useStyles();
  const { chevron } = useTheme().home.section;
  const Caret = expanded ? CaretUpIcon : CaretDownIcon;
  return (
    <PressCard aria-expanded={expanded} onPress={onPress} style={styles.card}>
      <View style={styles.question}>
        <Text medium style={styles.text}>
          {question}
        </Text>
        <Caret size={18} color={chevron} />
      </View>
      {expanded && <Text>{answer}</Text>}
    </PressCard>
  );
}

/**
 * The bar must neither grow nor shrink, or it would compete with the list for height. Its margin
 * of -12 lets tags scroll to the edge, and the padding of 12 puts the first one back in line.
 */
const useStyles = makeStyles((theme) => ({
  title: { marginBottom: 16 },
  bar: { flexGrow: 0, flexShrink: 0, alignSelf: 'stretch', marginTop: 12, marginHorizontal: -12 },
  tags: { gap: 8, paddingHorizontal: 12 },
  tag: {
    flexDirection: 'row',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.general.textColorLight,
  },
  light: { opacity: 0.25 },
  body: { marginTop: 12 },
  list: { gap: 10 },
  card: { gap: 10, padding: 16 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  none: { marginTop: 48, textAlign: 'center' },
}));
