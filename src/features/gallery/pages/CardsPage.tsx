import { View } from 'react-native';
import {
  Card,
  ErrorState,
  GrayCard,
  Profit,
  ReportSection,
  ReportSectionTitle,
  SmallError,
  TouchableCard,
} from '@/ui/cards';
import { SettingsItem } from '@/ui/rows';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

const inside = { padding: 16 };

export const CardsPage = () => (
  <>
    <Specimen title="Card, TouchableCard, GrayCard">
      <Card style={inside}>
        <Text>A session of last night</Text>
      </Card>
      <TouchableCard style={inside}>
        <Text>Press me</Text>
      </TouchableCard>
      <GrayCard>
        <Text bold>One under another</Text>
        <Text>with small gaps between them</Text>
      </GrayCard>
    </Specimen>
    <Specimen title="Profit">
      <View style={{ gap: 4 }}>
        <Profit value={1234.5} currency="EUR" color />
        <Profit value={-1234} currency="USD" color />
        <Profit value={0} currency="USD" color />
        <Profit value={12} currency="" format="0,0" postfix=" BB" />
        <Profit value={-50} currency="USD" showArrow={false} />
      </View>
    </Specimen>
    <Specimen title="SmallError, ErrorState">
      <SmallError text="The cash-out can't be later than now." />
      <SmallError
        largeIcon
        text="A long text of an error wraps beside its sign, however many lines it takes to tell all."
      />
      <ErrorState />
      <ErrorState onRetry={() => undefined} />
    </Specimen>
    <ReportSection
      title="Buyers"
      titleButton={{ text: 'Export', onPress: () => undefined }}
      hint="Shares are paid out when the package is closed."
    >
      <SettingsItem label="Ann" details="20% for $240.00" disabled />
      <SettingsItem label="Bob" details="5% for $60.00" disabled borderSize={0} />
    </ReportSection>
    <ReportSectionTitle>A title on its own</ReportSectionTitle>
  </>
);
