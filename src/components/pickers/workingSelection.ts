import { useState } from 'react';
import { deepCompareObjects } from '../../utils/object';

export type DropDownValue = string | number;

/** One value, or a list of them where several may be chosen. */
export type Selection = DropDownValue | readonly DropDownValue[] | null | undefined;

const asList = (selection: Selection): readonly DropDownValue[] =>
  Array.isArray(selection) ? selection : [selection ?? []].flat();

export const isEmptySelection = (selection: Selection): boolean =>
  asList(selection).every((value) => value === '');

export const isChosen = (selection: Selection, value: DropDownValue): boolean =>
  asList(selection).includes(value);

/** A list without the value, or with it at the end. */
export const toggled = (selection: Selection, value: DropDownValue): readonly DropDownValue[] => {
  const list = asList(selection);
  return list.includes(value) ? list.filter((other) => other !== value) : [...list, value];
};

/**
 * The choice that is being made. It starts anew when the committed one changes: in content, since callers
 * may build the same list at each render.
 */
export const useWorkingSelection = (committed: Selection) => {
  const [selection, setSelection] = useState(committed);
  const [lastCommitted, setLastCommitted] = useState(committed);
  if (!deepCompareObjects(lastCommitted, committed)) {
    setLastCommitted(committed);
    setSelection(committed);
  }
  return [selection, setSelection] as const;
};
