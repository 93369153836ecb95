import { aHand } from '@/domain/hand/aHand';
import { sources } from '@/domain/sources';
import { createPackage } from '@/domain/staking';
import { ChatInputHandPreview, ChatInputStakingPackagePreview } from '@/features/chat/cards/inputPreviews';
import { Specimen } from '../Specimen';

const hand = aHand({
  id: 'h1',
  currency: 'EUR',
  timestamp: sources.now() - 86_400_000,
  heroPosition: 'CO',
  cards: { CO: 'AhKdQsJc' },
  extendedData: { _v: '1', potSize: 12_345.5, heroCards: 'AhKdQsJc' },
});

const aStaker = (id: string, percentageBought: number) => ({ id, name: id, percentageBought });

const stakingPackage = createPackage({
  name: 'Three weeks of summer series in the desert, all main events',
  currency: 'EUR',
  type: 'SIMPLE',
  maxPercentageSold: 0.8,
  stakers: [aStaker('bob', 0.25), aStaker('cleo', 0.15)],
});

const ignore = () => undefined;

export const ChatsPage = () => (
  <>
    <Specimen title="Input previews">
      <ChatInputHandPreview hand={hand} onRemove={ignore} />
      <ChatInputHandPreview hand={aHand({ heroPosition: 'BB' })} onRemove={ignore} />
      <ChatInputStakingPackagePreview stakingPackage={stakingPackage} onRemove={ignore} />
    </Specimen>
  </>
);
