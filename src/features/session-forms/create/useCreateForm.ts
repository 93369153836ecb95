import { useEffect, useEffectEvent, useState } from 'react';
import { writeTypedAmount } from '@/domain/money';
import type { Bankroll } from '@/domain/money/types';
import { type SessionKind, strToNum } from '@/domain/session';
import type { VoiceSessionData } from '@/domain/session/voice';
import { now, toWholeSeconds } from '@/domain/time';
import type { CreateSessionParams } from '@/navigation/routes/session-forms';
import { getDefaultBankroll } from '@/state/bankrolls';
import { useFigures } from '@/state/figures';
import {
  getCreateCashgameForm,
  getCreateTournamentForm,
  saveCreateCashgameForm,
  saveCreateTournamentForm,
} from '@/state/forms';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import type { Preset } from '@/state/types';
import { type SessionFields, useSessionForm } from '../fields';
import { guessStart, readPreset, readVoiceData } from './filling';

/** What fills a form besides the player's hands. */
export interface Filling {
  preset?: Preset;
  voiceData?: VoiceSessionData;
}

export interface CreateTabProps {
  /** Whether the session is over, where the way to this screen tells. */
  completed?: boolean;
  /** What a tournament of the schedule or of a package brings along. */
  origin?: CreateSessionParams;
  filling?: Filling;
  onFill: (filling: Filling) => void;
}

function getInitialFields(type: SessionKind, { completed, origin = {} }: CreateTabProps): SessionFields {
  const state = store.getState();
  const saved =
    type === 'Cashgame' ? getCreateCashgameForm(state) : { ...getCreateTournamentForm(state), stake: '5/10' };
  const moment = toWholeSeconds(now());
  const isCompleted = completed ?? saved.isCompleted;
  return {
    location: origin.location ?? saved.location,
    game: origin.game ?? saved.game,
    currency: origin.currency ?? saved.currency,
    stake: saved.stake ?? '5/10',
    tableSize: origin.tableSize ?? saved.tableSize,
    buyin: writeTypedAmount(origin.buyin ?? saved.buyin ?? 0),
    paysFromBalance: false,
    start: isCompleted ? guessStart(moment) : moment,
    end: isCompleted ? moment : undefined,
    cashout: '',
    mttName: origin.mttName ?? '',
    startingStack: origin.startingStack === undefined ? '' : writeTypedAmount(origin.startingStack),
    isMultiDay: origin.isMultiDay ?? false,
    startingDay: origin.dayName ?? '',
    isBounty: origin.isBounty ?? false,
    isAddon: false,
    entries: '',
    rank: '',
  };
}

const getLength = ({ start, end }: Pick<SessionFields, 'start' | 'end'>) =>
  end && end.getTime() - start.getTime();

/** A form that begins with what the player entered last time, and keeps it for the next time. */
export function useCreateForm(type: SessionKind, props: CreateTabProps) {
  const dispatch = useAppDispatch();
  const defaultBankroll = useAppSelector(getDefaultBankroll);
  const { getCurrentExchangeRateToCurrency } = useFigures();
  const form = useSessionForm(() => getInitialFields(type, props), getCurrentExchangeRateToCurrency);
  const { fields, change, bankroll } = form;
  const { location, currency, stake, tableSize = 9, game, buyin } = fields;
  const isCompleted = Boolean(fields.end);
  const [length, setLength] = useState(getLength(fields));

  useEffect(() => {
    const common = { location, currency, tableSize, game, isPublic: false, isCompleted };
    const saved = { ...common, buyin: strToNum(buyin, currency) ?? 0 };
    dispatch(
      type === 'Cashgame' ? saveCreateCashgameForm({ ...saved, stake }) : saveCreateTournamentForm(saved),
    );
  }, [type, location, currency, stake, tableSize, game, buyin, isCompleted, dispatch]);

  const fill = useEffectEvent(({ preset, voiceData }: Filling) => {
    if (preset?.type === type) change(readPreset(preset));
    if (voiceData?.type !== type) return;
    const said = readVoiceData(voiceData, fields);
    change(said);
    setLength(voiceData.end ? undefined : getLength(said));
  });
  const { filling } = props;
  useEffect(() => {
    if (filling) fill(filling);
  }, [filling]);

  const bind: typeof form.bind = (name) => {
    const field = form.bind(name);
    return {
      ...field,
      onChange(value) {
        field.onChange(value);
        if (name === 'end') setLength(undefined);
        if (name !== 'start' || length === undefined) return;
        // Until the player has told the end, it goes with the start, but not past now.
        const end = Math.min((value as Date).getTime() + length, now().getTime());
        change({ end: toWholeSeconds(new Date(end)) });
      },
    };
  };

  const [guessedStart, setGuessedStart] = useState(isCompleted ? fields.start : undefined);
  return {
    ...form,
    bind,
    isCompleted,
    complete(isOver: boolean) {
      const moment = toWholeSeconds(now());
      const start = guessStart(moment);
      setLength(isOver ? getLength({ start, end: moment }) : undefined);
      if (isOver) {
        setGuessedStart(start);
        change({ start, end: moment });
      } else {
        // A session that has only just begun mustn't keep the two hours that nobody entered.
        change({ start: fields.start === guessedStart ? moment : fields.start, end: undefined });
      }
    },
    /** Another bankroll brings its currency along; the default one takes any. */
    chooseBankroll(chosen: Bankroll) {
      const keepsCurrency = chosen.id === defaultBankroll.id || chosen.currency === bankroll.currency;
      change({ bankrollId: chosen.id, currency: keepsCurrency ? currency : chosen.currency });
    },
  };
}

export type CreateForm = ReturnType<typeof useCreateForm>;
