import { useState } from 'react';
import { parsePokerIncomeExport, parsePokerJournalData, parsePokerManagerData } from '@/domain/imports';
import { distinct } from '@/domain/lists';
import { t } from '@/i18n';
import { getLastSupportedCurrenciesFromCurrencyRates } from '@/state/currency-rates';
import { useAppSelector } from '@/state/store';
import { Touchable } from '@/ui/buttons';
import { SelectModal } from '@/ui/modals';
import { Text } from '@/ui/text';
import { CopiedTextScreen } from './CopiedTextScreen';

const getTexts = () => ({
  button: t('Settings.importYourData'),
  loadingTitle: t('Settings.importingYourData'),
  loadingText: t('Settings.thisCanTakeACoupleMinutes'),
  empty: 'There is nothing on your clipboard.',
  success: 'All data imported successfully.',
  unreadable: 'Invalid data format.',
});

export const ImportPokerIncomeScreen = () => (
  <CopiedTextScreen
    name="Poker Income"
    steps={[
      t('Settings.imports.piStep1'),
      t('Settings.imports.piStep2'),
      t('Settings.imports.piStep3'),
      t('Settings.imports.piStep4'),
    ]}
    parse={parsePokerIncomeExport}
    event="POKERINCOME"
    texts={getTexts()}
    testID="ImportPokerIncomeScreen"
  />
);

export const ImportPokerJournalScreen = () => (
  <CopiedTextScreen
    name="Poker Journal"
    steps={[t('Settings.imports.pjStep1'), t('Settings.imports.pjStep2'), t('Settings.imports.pjStep3')]}
    parse={parsePokerJournalData}
    event="POKERJOURNAL"
    texts={getTexts()}
    testID="ImportPokerJournalScreen"
  />
);

/** That app's table doesn't tell the currency: the player does. */
export function ImportPokerManagerScreen() {
  const [currency, setCurrency] = useState('USD');
  const [isChoosing, setChoosing] = useState(false);
  return (
    <CopiedTextScreen
      name="Poker Manager"
      steps={[
        t('ImportPokerManagerScreen.step1'),
        t('ImportPokerManagerScreen.step2'),
        t('ImportPokerManagerScreen.step3'),
        t('ImportPokerManagerScreen.step4'),
      ]}
      parse={(text) => parsePokerManagerData(text, currency)}
      event="POKERMANAGER"
      texts={{
        button: t('ImportPokerManagerScreen.importYourData'),
        loadingTitle: t('ImportPokerManagerScreen.loadingTitle'),
        loadingText: t('ImportPokerManagerScreen.loadingText'),
        empty: t('ImportPokerManagerScreen.emptyClipboard'),
        success: t('ImportPokerManagerScreen.importSuccessful'),
        unreadable: t('ImportPokerManagerScreen.invalidFormat'),
      }}
      testID="ImportPokerManagerScreen"
    >
      <Touchable
        accessibilityRole="button"
        hitSlop={12}
        style={{ marginBottom: 24 }}
        onPress={() => setChoosing(true)}
      >
        <Text bold large>
          {currency}
        </Text>
      </Touchable>
      <SelectCurrencyModal visible={isChoosing} onClose={() => setChoosing(false)} onSelect={setCurrency} />
    </CopiedTextScreen>
  );
}

interface SelectCurrencyModalProps {
  visible: boolean;
  onClose: () => void;
  onSelect: (code: string) => void;
}

function SelectCurrencyModal(props: SelectCurrencyModalProps) {
  const known = useAppSelector(getLastSupportedCurrenciesFromCurrencyRates);
  return (
    <SelectModal {...props} title="Which currency?" values={distinct(['USD', 'EUR', ...known])} sorted />
  );
}
