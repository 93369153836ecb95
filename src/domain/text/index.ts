export { formatCardShorthand, hasCardShorthand, isBettingContext } from './cardShorthand.ts';
export { getNameForUser, getShownName } from './getNameForUser.ts';
export { holdsText } from './holdsText.ts';
export { findCommonText, joinTexts } from './joinTexts.ts';
export { getTextParts, type TextPart } from './richText.ts';
export { shorten } from './shorten.ts';
export { startCase } from './startCase.ts';
export { isWebAddress } from './webAddress.ts';
