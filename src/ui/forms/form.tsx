import { createContext, type ReactNode, use, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useHoldLinks } from './useHoldLinks';

type Values = Record<string, string>;
/** What is wrong with a field, by its name. */
export type FormErrors<Fields extends Values = Values> = { [Name in keyof Fields]?: string };

interface FormOptions<Fields extends Values> {
  /** Other starting values begin the form anew. */
  initialValues: Fields;
  validate: (values: Fields) => FormErrors<Fields> | Promise<FormErrors<Fields>>;
}

interface FormState {
  values: Values;
  errors: FormErrors;
  touched: ReadonlySet<string>;
  change: (name: string, value: string) => void;
  leave: (name: string) => void;
}

/**
 * The typed texts of a form that stays open, with faults that the server may have to tell. Forms that close once they
 * are saved have `useFields`.
 */
export function useForm<Fields extends Values>({ initialValues, validate }: FormOptions<Fields>) {
  const [started, setStarted] = useState(initialValues);
  const [values, setValues] = useState(initialValues);
  const [errors, setErrors] = useState<FormErrors<Fields>>({});
  const [touched, setTouched] = useState<ReadonlySet<string>>(new Set());
  const restart = () => {
    setValues(initialValues);
    setTouched(new Set());
  };
  if (started !== initialValues) {
    setStarted(initialValues);
    restart();
  }

  useHoldLinks(Object.keys(values).some((name) => values[name] !== started[name]));

  const check = useEffectEvent(validate);
  useEffect(() => {
    let isCurrent = true;
    Promise.resolve(check(values)).then((found) => isCurrent && setErrors(found));
    return () => {
      isCurrent = false;
    };
  }, [values]);

  const state = useMemo<FormState>(
    () => ({
      values,
      errors,
      touched,
      change: (name, value) => setValues((all) => ({ ...all, [name]: value })),
      leave: (name) => setTouched((all) => (all.has(name) ? all : new Set([...all, name]))),
    }),
    [values, errors, touched],
  );
  /** Shows every fault and answers whether there is none. */
  const checkAll = async () => {
    const found = await validate(values);
    setErrors(found);
    setTouched(new Set(Object.keys(values)));
    return Object.values(found).every((error) => !error);
  };
  return { state, values, errors, checkAll, restart };
}

const FormContext = createContext<FormState | undefined>(undefined);

export const Form = ({ state, children }: { state: FormState; children: ReactNode }) => (
  <FormContext value={state}>{children}</FormContext>
);

/** One field of the form around the caller. Its error shows once the field was left. */
export function useFormField(name: string) {
  const form = use(FormContext);
  if (!form) throw new Error(`The field ${name} stands in no form`);
  return {
    value: form.values[name] ?? '',
    error: form.touched.has(name) ? form.errors[name] : undefined,
    change: (value: string) => form.change(name, value),
    leave: () => form.leave(name),
  };
}
