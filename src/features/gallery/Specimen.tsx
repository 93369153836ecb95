import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text';

/** A part of the kit in one of its states, under a few words that name it. */
export function Specimen({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.specimen}>
      <Text mini color="general.textColorLight">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ specimen: { width: '100%', gap: 8 } });
