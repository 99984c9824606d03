/**
 * Builds records that describe a faulty event field and gathers their texts until they are
 * fetched. The gathered records are shared by the whole module, so one event's fields must be
 * checked and collected without a pause in between, or the faults of two events would mix.
 */
export const FieldError = {
  TYPE_MISMATCH: 'TYPE_MISMATCH',
  EVENTDATA_NOTFOUND: 'EVENTDATA_NOTFOUND',
  MISSING_FIELD: 'MISSING_FIELD',
} as const;

export type FieldErrorKind = keyof typeof FieldError;

export interface FieldErrorRecord {
  _error_: string;
  _errorCode_: FieldErrorKind;
}

const messageLines = (
  kind: FieldErrorKind,
  field: string,
  received?: string,
  expected?: string,
): string[] => {
  switch (kind) {
    case 'MISSING_FIELD':
      return ['EventData field mismatch:', `Data type not added for field "${field}"`];
    case 'TYPE_MISMATCH':
      return [
        `EventData type mismatch for field "${field}":`,
        `Expected type: ${expected}`,
        `Received type: ${received}`,
      ];
    case 'EVENTDATA_NOTFOUND':
      return ['Event field mismatch:', 'Field "eventData" not found in event'];
  }
};

/**
 * Each line of a text starts on a new line, indented by 12 spaces; the text ends with a break and
 * 10 spaces.
 */
const lineStart = `\n${' '.repeat(12)}`;
const messageEnd = `\n${' '.repeat(10)}`;

let collected: FieldErrorRecord[] = [];

/** Collects what is wrong with the fields of the event that is being validated. */
export const ErrorHandler = {
  create(
    kind: FieldErrorKind,
    field: string,
    received?: string,
    expected?: string,
    collect = true,
  ): FieldErrorRecord {
    const lines = messageLines(kind, field, received, expected);
    const record = { _error_: lineStart + lines.join(lineStart) + messageEnd, _errorCode_: kind };
    // With `collect` false the caller only gets the record, and it does not turn up in the next
    // collected text.
    if (collect) collected.push(record);
    return record;
  },

  /** All collected texts as one; the collection is empty afterwards. */
  collect(): string {
    const texts = collected.map(({ _error_ }) => _error_);
    collected = [];
    // Without records this is an empty string, which callers can test as "no faults".
    return texts.join('');
  },
};
