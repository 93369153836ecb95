/** What the account screens say in every language. */
export const Strings = {
  General: { GeneralErrorMessage: 'Something went wrong.' },
  Profile: {
    NoEmailOrPassword: 'Please enter a valid email and password.',
    PasswordResetEmailSent: 'You will receive an e-mail in a few minutes.',
    GeneralUpdateProfileError:
      'Something went wrong when trying to edit your profile. Please try again later.',
    SendVerificationEmailSuccess:
      'Verification email sent. Please check your inbox and click the link to verify your account.',
    SendVerificationEmailError:
      'Something went wrong when trying to send the verification email. Please try again later.',
  },
};
