/*
 * Draws up to three dropdowns, one below the other, from the category lists held in the store. The
 * chosen names and ids belong to the parent, which passes them in as `choice` and hears of changes
 * through `onChange`. The two upper levels go through thunks that report the change, clear the
 * lists below and request the next one, so a lower dropdown appears once its list has nodes. The
 * last level has nothing beneath it and reports straight to the parent.
 */
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { DropDown } from '../../../../components/pickers/DropDown';
import { dismissKeyboard } from '../../../../host/keyboard';
import { useAppDispatch, useAppSelector } from '../../../../store/storeHooks';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { readText } from '../../../../utils/read';
import { getSuperCategory } from '../actions/categoryActions';
import type { CategoryChoice, OnCategoryChange } from './categoryChoice';
import { chooseBusinessType, chooseShopCategory } from './categoryChoice';

const Gap = styled.View`
  margin-top: ${Spacing.S24}px;
`;

interface LevelProps {
  label: string;
  nodes: readonly unknown[];
  /**
   * Null and the empty string look alike here: both show "Select Shop Category..." or its like,
   * with '' as the value.
   */
  chosen: string | null;
  onChoose: (name: string, nodeId: string) => void;
}

const Level = ({ label, nodes, chosen, onChoose }: LevelProps) => (
  <Gap>
    <DropDown
      fieldName={label}
      routeName={`Select ${label}`}
      currentValue={chosen ?? ''}
      currentItemValue={chosen || `Select ${label}...`}
      dropdownItemList={nodes.map((node) => readText(node, 'value'))}
      handleChange={(name, _field, index) => {
        dismissKeyboard();
        // The names are mapped one to one from `nodes`, so the index of a name also finds its
        // node. Sorting or filtering only the names would pair a name with another node's id.
        onChoose(name, readText(nodes[index], 'categoryNodeId'));
      }}
    />
  </Gap>
);

interface CategoryPickersProps {
  choice: CategoryChoice;
  /** Gets the fields that change, also later: when a shop category turns out to have no sub-categories. */
  onChange: OnCategoryChange;
}

/** Business type, shop category and sub-category; each choice loads the level below it. */
export const CategoryPickers = ({ choice, onChange }: CategoryPickersProps) => {
  const dispatch = useAppDispatch();
  const { superCategory, category, subCategory } = useAppSelector((state) => state.categories);
  // The lazy initialiser makes one instance per mounted component, so that every drawing hands its
  // request to the same object.
  const [typesRequest] = useState(() => new OneAtATime());

  // Every drawing without business types asks again: each key that the agent types is another try.
  useEffect(() => {
    // Silent, because tries repeated while the agent types would otherwise bring up progress and
    // toasts again and again.
    if (superCategory.length === 0) void typesRequest.run(() => dispatch(getSuperCategory(true)));
  });

  return (
    <>
      <Level
        label="Business Type"
        nodes={superCategory}
        chosen={choice.superCategory}
        onChoose={(name, id) => dispatch(chooseBusinessType(name, id, onChange))}
      />
      {category.length > 0 ? (
        <Level
          label="Shop Category"
          nodes={category}
          chosen={choice.category}
          onChoose={(name, id) => dispatch(chooseShopCategory(name, id, onChange))}
        />
      ) : null}
      {subCategory.length > 0 ? (
        <Level
          label="Shop Sub Category"
          nodes={subCategory}
          chosen={choice.subCategory}
          onChoose={(name, id) => onChange({ subCategory: name, subCategoryId: id })}
        />
      ) : null}
    </>
  );
};
