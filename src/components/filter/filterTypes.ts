/** One choice of a category. Configurations carry further fields for the screens that read them. */
export interface FilterOption {
  key: string;
  displayText?: string;
  colourCode?: string | null;
}

export interface FilterGroup {
  key: string;
  displayText?: string;
  multipleSelect?: boolean;
  options?: readonly FilterOption[];
}

/** The chosen option's key by category key; where several may be chosen, their keys in the order chosen. */
export type FilterSelection = Readonly<Record<string, string | readonly string[]>>;
