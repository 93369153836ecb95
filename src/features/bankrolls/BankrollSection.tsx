/** The bankrolls' place on the home screen. */
export const BankrollSection = () => null;
