import { formatMoney, getBankrollName } from '@/domain/money';
import type { Bankroll } from '@/domain/money/types';
import { t } from '@/i18n';
import { useBankrollStackNavigation } from '@/navigation';
import { useTrackingEvent } from '@/platform/analytics';
import { getBankrolls } from '@/state/bankrolls';
import { useAppSelector } from '@/state/store';
import { useBankrollBalances } from '@/state/useBankrollBalances';
import { SettingsItem, SettingsSection } from '@/ui/rows';
import { ScreenBody, ScreenContainer, ScreenTitle } from '@/ui/screens';

export function ManageBankrollScreen() {
  const navigation = useBankrollStackNavigation();
  const bankrolls = useAppSelector(getBankrolls);
  const getBalance = useBankrollBalances();
  useTrackingEvent('OPEN_MANAGE_BANKROLL');

  const standard = bankrolls.find(({ isDefaultBankroll }) => isDefaultBankroll);
  const others = bankrolls.filter((bankroll) => bankroll !== standard);
  const row = (bankroll: Bankroll, label: string, isLast: boolean) => {
    const balance = formatMoney({ currency: bankroll.currency, amount: getBalance(bankroll.id) });
    return (
      <SettingsItem
        key={bankroll.id}
        label={label}
        details={`${t('Settings.currentBalance')}: ${balance}`}
        borderSize={isLast ? 0 : 1}
        onPress={() => navigation.navigate('BankrollDetails', { bankrollId: bankroll.id })}
      />
    );
  };
  return (
    <ScreenContainer withBackButton onClose={navigation.goBack} testID="ManageBankrollScreen">
      <ScreenTitle>{t('Common.bankrolls')}</ScreenTitle>
      <ScreenBody>
        {standard && (
          <SettingsSection>
            {row(standard, `${getBankrollName(standard)} (${t('Settings.default')})`, true)}
          </SettingsSection>
        )}
        {others.length > 0 && (
          <SettingsSection>
            {others.map((bankroll) => row(bankroll, getBankrollName(bankroll), bankroll === others.at(-1)))}
          </SettingsSection>
        )}
        <SettingsSection>
          <SettingsItem
            type="button"
            label={t('Settings.addNewBankroll')}
            borderSize={0}
            onPress={() => navigation.navigate('CreateBankroll', { focusField: 'description' })}
          />
        </SettingsSection>
      </ScreenBody>
    </ScreenContainer>
  );
}
