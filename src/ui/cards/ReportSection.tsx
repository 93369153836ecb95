import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '../buttons';
import { Text, type TextProps } from '../text';
import { makeStyles } from '../theme';

interface ReportSectionProps {
  title?: string;
  hint?: string;
  titleButton?: { text: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One group of a report's figures. */
export function ReportSection({ title, hint, titleButton, style, children }: ReportSectionProps) {
  const styles = useStyles();
  return (
    <View style={[styles.section, style]}>
      <View style={styles.header}>
        <View style={styles.title}>{title && <ReportSectionTitle>{title}</ReportSectionTitle>}</View>
        {titleButton && (
          <Touchable accessibilityRole="button" hitSlop={10} onPress={titleButton.onPress}>
            <Text small medium color="settings.sectionTitleColor">
              {titleButton.text}
            </Text>
          </Touchable>
        )}
      </View>
      <View style={styles.body}>{children}</View>
      {hint && (
        <Text mini color="general.textColorLight" style={styles.hint}>
          {hint}
        </Text>
      )}
    </View>
  );
}

export const ReportSectionTitle = (props: TextProps) => (
  <Text accessibilityRole="header" small medium color="settings.sectionTitleColor" {...props} />
);

const useStyles = makeStyles((theme) => ({
  section: { width: '100%' },
  header: {
    width: '100%',
    minHeight: 17,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 8,
    paddingHorizontal: 4,
  },
  title: { flexShrink: 1 },
  body: {
    width: '100%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.staking.reportSection.background,
  },
  hint: { marginTop: 6, marginHorizontal: 4 },
}));
