/*
 * Shows cards, amounts, statistics, playing cards, errors and a report section, all from fixed
 * values and without state. The samples are picked for their edges: a gain, a loss and a zero, an
 * empty currency with a postfix, a short and a wrapping error, an ErrorState with and without a
 * retry. The handlers do nothing, so a press changes no data.
 */
import { View } from 'react-native';
import {
  Card,
  ErrorState,
  GrayCard,
  Profit,
  ReportSection,
  ReportSectionTitle,
  SmallError,
  Statistic,
  TouchableCard,
} from '@/ui/cards';
import { CardColumn } from '@/ui/misc';
import { PlayingCards } from '@/ui/playing-cards';
import { SettingsItem } from '@/ui/rows';
import { Text } from '@/ui/text';
import { Specimen } from '../Specimen';

/**
 * Shared by the Card, the TouchableCard and the cards in the CardColumn, so a change of the
 * padding moves them all; the GrayCard goes without it.
 */
const inside = { padding: 16 };

/**
 * A Statistic gets its text and its moneyValue separately, and the two must be kept in step by
 * hand: "-$12" goes with -12. PlayingCards takes a string with two letters for each card or a
 * list, where undefined holds the place of a card; "Qc7c" names two cards while nbOfCards asks for
 * five. Bob's row has borderSize 0 as it is the last of its section.
 */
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
    <Specimen title="Statistic">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Statistic label="Total profit" value="$1,234" moneyValue={1234} hint="All that you won and lost." />
        <Statistic smaller showInfoIcon label="Per hour" value="-$12" moneyValue={-12} postfix="/ h" />
      </View>
    </Specimen>
    <Specimen title="CardColumn">
      <View style={{ gap: 8 }}>
        <CardColumn>
          {['Ann', 'Bob', 'Cleo'].map((name) => (
            <Card key={name} style={inside}>
              <Text>{name}</Text>
            </Card>
          ))}
        </CardColumn>
      </View>
    </Specimen>
    <Specimen title="PlayingCards">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 16 }}>
        <PlayingCards cardString="AhKd" />
        <PlayingCards cards={['Ts', undefined]} />
        <PlayingCards cardString="AsAdKsKd" />
        <PlayingCards cardString="Qc7c" nbOfCards={5} increaseRatio={1.5} />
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
