/** Thousands in groups, then decimals behind another separator: "1,000", "1.000.000", "12,345.50". */
const GROUPED = /^([+-]?[1-9]\d{0,2}([.,])\d{3}(?:\2\d{3})*)(?:[.,](\d*))?$/;

export const hasGroups = (text: string): boolean => GROUPED.test(text);

/**
 * An amount of money or chips as players of any language type or paste it, in plain digits. Nobody counts money in
 * thousandths, so that a separator before three last digits groups them.
 */
export function readTypedAmount(text: string): string {
  const [, thousands, , decimals] = GROUPED.exec(text) ?? [];
  if (!thousands) return text.replaceAll(',', '.');
  const whole = thousands.replace(/[.,]/g, '');
  return decimals === undefined ? whole : `${whole}.${decimals}`;
}

/** An amount for a field to begin with. It is read again as the very same: of "1.125" it makes "1.1250". */
export function writeTypedAmount(amount: number): string {
  const text = String(amount);
  return hasGroups(text) ? `${text}0` : text;
}
