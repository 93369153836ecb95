/** The checks of a form's inputs as its screen calls them: cheap enough to be worked out at every redraw. */
export {
  getBuyinError as useBuyinError,
  getCashoutError as useCashoutError,
  getDatesError as useDatesError,
  getDifferentCurrenciesError as useDifferentCurrenciesError,
  getExchangeRateError as useExchangeRateError,
  getIntegerError as useIntegerError,
  getOptionalIntegerError as useOptionalIntegerNumber,
  getOtherError as useOtherError,
} from '@/domain/session';
