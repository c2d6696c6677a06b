import { listOf } from '#/core/listOf';
import { titleOf } from '#/core/textOf';

/** Of a catalogue, in a tree that grows as the learner walks down it. */
export type CatalogCategory = {
  id: string;
  title: string;
  hasChild: boolean;
  /** Empty until somebody has opened it. */
  subCategories: CatalogCategory[];
};

export type ServerCategories = {
  data: { items: { id: string | number; title: string; has_child: boolean }[] };
};

export const toCatalogCategories = ({ data }: ServerCategories): { items: CatalogCategory[] } => ({
  items: listOf(data.items).map(({ id, title, has_child }) => ({
    id: String(id),
    title: titleOf(title),
    hasChild: has_child,
    subCategories: [],
  })),
});

/** Puts what lies below a category into the tree. */
export const withSubCategories = (
  tree: CatalogCategory[],
  id: string,
  subCategories: CatalogCategory[],
): CatalogCategory[] =>
  tree.map(category =>
    category.id === id
      ? { ...category, subCategories }
      : { ...category, subCategories: withSubCategories(category.subCategories, id, subCategories) },
  );
