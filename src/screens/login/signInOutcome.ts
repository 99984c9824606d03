/** Whether the sign-in that is open, or was open last, signed an agent in. */
export const signInOutcome = { isSignedIn: false };
