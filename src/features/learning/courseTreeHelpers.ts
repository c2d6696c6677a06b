import type { CourseDetail } from './courseRecords';

type Branch<Node> = { isFolder: boolean; children?: readonly Node[] };

/** Each before what belongs to it; what folders hold stands in their place. */
export const flattenChildren = <Node extends Branch<Node>>(nodes: readonly Node[]): Node[] =>
  nodes.flatMap(node => {
    const children = flattenChildren(node.children ?? []);
    return node.isFolder ? children : [node, ...children];
  });

/** The learning objects in the order in which they are played. */
export const flattenCourseTree = (course?: Partial<Pick<CourseDetail, 'tree'>>) =>
  flattenChildren(course?.tree ?? []);

/** Cuts a list into pieces of that size, the last one maybe smaller. The list itself is used up. */
export function chunk<Item>(list: Item[], size: number): Item[][] {
  const pieces: Item[][] = [];
  while (list.length) pieces.push(list.splice(0, size));
  return pieces;
}
