export const LoginConstants = Object.freeze({
  SIGN_IN_HEADER: 'Sign In to ZUB',
  SIGN_IN_DESCRIPTION: 'Please enter the mobile number linked to your Zorvane ZUB account',
  NUMBER_PREFIX: '+91',
  ENTER_OTP_TEXT: 'Enter the 5-digit OTP sent to ',
  RESEND_OTP_TEXT: 'Resend OTP',
  INVALID_USER_ID: 'Invalid user id',
  /** Seconds. */
  RESEND_OTP_TIMER: 30,
});
