/*
 * Shows a dialog that explains one of the two kinds of package, with its words taken from a fixed
 * table keyed by the kind. The caller holds the open state: a mode opens the dialog, and both the
 * button and the dialog's own closing report through onClose, after which the caller has to clear
 * the mode.
 */
import { StyleSheet } from 'react-native';
import type { StakingPackage } from '@/domain/staking';
import { t } from '@/i18n';
import { Button } from '@/ui/buttons';
import { useLastKnown } from '@/ui/misc';
import { Dialog, SheetTitle } from '@/ui/modals';
import { PartialBoldText } from '@/ui/text';

type Mode = StakingPackage['type'];

/**
 * The Record type asks for an entry per kind, so a new kind in the domain does not compile until
 * it is explained here. A line is also its own React key, so the lines of one mode must differ. In
 * the advanced example, 10% of the $275 costs $27.50 before markup and carries 2.5% of A but 5% of
 * B.
 */
const explanations: Record<Mode, { title: string; lines: string[] }> = {
  SIMPLE: {
    title: 'Simple Mode',
    lines: [
      'This is the classic way to sell action. You set one percentage, and it applies to every tournament in the package – same cut, every time.',
      '**Example**',
      'You’re playing 5 tournaments for a total of $1,000 in buy-ins. You sell 10%. That means backers pay $100 (plus markup), and they get 10% of your results in every single tournament. Simple.',
    ],
  },
  ADVANCED: {
    title: 'Advanced Mode',
    lines: [
      'Want more control? Advanced Mode lets you choose exactly how much to sell for each tournament in your package.',
      '**Example**',
      '• Tournament A: $100 buy-in → you sell 25%',
      '• Tournament B: $500 buy-in → you sell 50%',
      'Stakers can buy a share of the whole package, based on your total action for sale.',
      'In this example, the total value of the package would be $100 ✕ 25% + $500 ✕ 50% = $275.',
      'Stakers buy a piece of that $275.',
      'In this case, buying 10% of the package would no longer mean you have 10% of every tournament.',
    ],
  },
};

/** Open while it is given a mode. */
export function ModeExplanationModal({ mode, onClose }: { mode?: Mode; onClose: () => void }) {
  // Its text stays while it closes.
  const { title, lines } = explanations[useLastKnown(mode) ?? 'SIMPLE'];
  // Visibility follows the mode itself and not the remembered one, which would keep the dialog
  // open for good.
  return (
    <Dialog visible={Boolean(mode)} onDialogClose={onClose}>
      <Dialog.Header style={styles.header}>
        <SheetTitle bold>{title}</SheetTitle>
      </Dialog.Header>
      <Dialog.Content style={styles.content}>
        {lines.map((line) => (
          <PartialBoldText key={line} useBoldInsteadOfMedium content={line} />
        ))}
      </Dialog.Content>
      <Dialog.Footer style={styles.footer}>
        <Button text={t('Common.gotIt')} onPress={onClose} />
      </Dialog.Footer>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  header: { paddingLeft: 16, paddingRight: 48, paddingBottom: 12 },
  content: { gap: 12, paddingHorizontal: 16 },
  footer: { paddingHorizontal: 16, paddingTop: 20 },
});
