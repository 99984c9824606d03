/** Names under which a request carries what no event or report may. */
const SECRET_NAME = /^(otp|\w*token|accountNumber|idNumber|\w*panNumber|dateOfBirth|dob)$/i;

/** Shorter texts stand in any id by chance. */
const MIN_LENGTH = 5;

const secretsIn = (value: unknown, name = ''): string[] => {
  if (typeof value === 'object' && value !== null) {
    return Object.entries(value).flatMap(([key, field]) => secretsIn(field, key));
  }
  return SECRET_NAME.test(name) && String(value ?? '').length >= MIN_LENGTH ? [String(value)] : [];
};

/** Of the secrets that the phone has sent to the servers, those that also stand in what it has told analytics. */
export function toldSecrets(requests: unknown, told: unknown): string[] {
  const words = JSON.stringify(told);
  const standsAlone = (secret: string) =>
    new RegExp(`(?<![\\w.-])${secret.replace(/\W/g, '\\$&')}(?![\\w.-])`).test(words);
  return [...new Set(secretsIn(requests))].filter(standsAlone);
}
