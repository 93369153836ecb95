type Options = Intl.DateTimeFormatOptions & Intl.NumberFormatOptions;

/** A phone's Intl refuses what this one takes, and a screen that asks for it ends there. */
const refusing = <Format extends object>(format: Format, isRefused: (options: Options) => boolean): Format =>
  new Proxy(format, {
    construct(target, [locales, options = {}]) {
      if (isRefused(options)) throw new RangeError('No option of a phone');
      return Reflect.construct(target as never, [locales, options]);
    },
  });

Intl.DateTimeFormat = refusing(Intl.DateTimeFormat, ({ timeZoneName = '' }) =>
  /Offset|Generic/.test(timeZoneName),
);
// The least is two for most currencies, unless it is told.
Intl.NumberFormat = refusing(
  Intl.NumberFormat,
  ({ style, minimumFractionDigits = 2, maximumFractionDigits = 2 }) =>
    style === 'currency' && maximumFractionDigits < minimumFractionDigits,
);
