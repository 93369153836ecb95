/*
 * Shows a package's description cut to a fixed length, with a link that switches between the short
 * and the full text. The link appears only when shortening changed the text, and not while a
 * picture is taken. An empty or missing description draws nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { shorten } from '@/domain/text';
import { Touchable } from '@/ui/buttons';
import { Text } from '@/ui/text';
import { makeStyles } from '@/ui/theme';

const FOLDED_LENGTH = 200;

interface PackageDescriptionProps {
  description?: string | null;
  /** A picture has nothing to press. */
  capturing?: boolean;
}

/** What the seller says of a package. A long text is folded. */
export function PackageDescription({ description, capturing }: PackageDescriptionProps) {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  // Must stay below the hooks, since React needs them called in the same order on every render,
  // also when there is no description.
  if (!description) return null;
  // Comparing this with the original further down tells whether anything was cut, so the length is
  // not checked a second time.
  const folded = shorten(description, FOLDED_LENGTH);
  return (
    <View style={styles.box}>
      <Text small medium color="colors.gray400" numberOfLines={1} adjustsFontSizeToFit>
        Extra Information
      </Text>
      <Text>{isExpanded ? description : folded}</Text>
      {folded !== description && !capturing && (
        <Touchable
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={12}
          style={styles.link}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text small medium color="purpleText">
            {isExpanded ? 'Read less' : 'Read more'}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ stats }) => ({
  box: { width: '100%', gap: 4, padding: 16, borderRadius: 8, backgroundColor: stats.card.background },
  link: { alignSelf: 'flex-end' },
}));
