import { useState } from 'react';
import { holdsText } from '@/domain/text';
import { useHomeNavigation } from '@/navigation';
import { getLastSupportedCurrenciesFromCurrencyRates } from '@/state/currency-rates';
import { useAppSelector } from '@/state/store';
import { SettingsItem, SettingsSearchField, SettingsSection } from '@/ui/rows';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';

/** A list to try selecting on, for developers. Nobody hears of the choice. */
export function OptionsModalScreen() {
  const navigation = useHomeNavigation();
  const currencies = useAppSelector(getLastSupportedCurrenciesFromCurrencyRates);
  const [picked, setPicked] = useState('EUR');
  const [query, setQuery] = useState('');

  const found = currencies.filter((code) => holdsText([code], query));
  const pick = (code: string) => {
    setPicked(code);
    setTimeout(navigation.goBack, 500);
  };

  return (
    <ScreenContainer withBackButton onClose={navigation.goBack} testID="OptionsModalScreen">
      <ScreenTitle>Select a Currency</ScreenTitle>
      <ScreenBody contentContainerStyle={{ gap: 16 }}>
        <SettingsSearchField query={query} onQueryChange={setQuery} />
        <SettingsSection>
          {found.map((code, place) => (
            <SettingsItem
              key={code}
              type="selectable"
              label={code}
              value={code === picked}
              borderSize={place === found.length - 1 ? 0 : 1}
              onPress={() => pick(code)}
            />
          ))}
        </SettingsSection>
      </ScreenBody>
    </ScreenContainer>
  );
}
