export interface CategoryNode {
  categoryNodeId: string;
  value: string;
  children: CategoryNode[];
}

const node = (categoryNodeId: string, value: string, children: CategoryNode[] = []): CategoryNode => ({
  categoryNodeId,
  value,
  children,
});

/** Business types, their shop categories and sub-categories. */
export const categoryTree: CategoryNode[] = [
  node('C1', 'FOOD_AND_GROCERY', [
    node('C11', 'GROCERY_STORE', [node('C111', 'KIRANA'), node('C112', 'SUPERMARKET')]),
    node('C12', 'FRUITS_AND_VEGETABLES'),
    node('C13', 'TEA_STALL'),
  ]),
  node('C2', 'HEALTH', [node('C21', 'PHARMACY'), node('C22', 'CLINIC')]),
  node('C3', 'CLOTHING', [node('C31', 'TAILOR'), node('C32', 'GARMENT_SHOP')]),
  node('C4', 'SERVICES', [node('C41', 'REPAIR_SHOP'), node('C42', 'SALON')]),
];

/** The nodes from a business type down to this one; empty for an unknown id. */
export function categoryPath(nodeId: unknown, nodes = categoryTree): CategoryNode[] {
  for (const node of nodes) {
    const below = categoryPath(nodeId, node.children);
    if (node.categoryNodeId === nodeId || below.length > 0) {
      return [node, ...below];
    }
  }
  return [];
}

/** "Grocery store" for that category and for its sub-categories. */
export function categoryName(nodeId: string): string {
  const value = categoryPath(nodeId)[1]?.value ?? '';
  return value.charAt(0) + value.slice(1).toLowerCase().replaceAll('_', ' ');
}
