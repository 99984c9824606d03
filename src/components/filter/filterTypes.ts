/** One choice of a category. Configurations carry further fields for the screens that read them. */
export interface FilterOption {
  key: string;
  displayText?: string | undefined;
  colourCode?: string | null | undefined;
}

export interface FilterGroup {
  key: string;
  displayText?: string | undefined;
  multipleSelect?: boolean | undefined;
  options?: readonly FilterOption[] | undefined;
}

/** The chosen option's key by category key; where several may be chosen, their keys in the order chosen. */
export type FilterSelection = Readonly<Record<string, string | readonly string[]>>;
