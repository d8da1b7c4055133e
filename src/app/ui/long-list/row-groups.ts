interface RowGroup<Item> {
  /** Absent when the group goes on with the heading of the one before. */
  heading?: string;
  /** The place of the first item in the whole list. */
  start: number;
  items: Item[];
}

/** Neighbours with the same heading, at most so many together: the browser leaves out whole groups. */
export function rowGroups<Item>(
  items: Item[],
  headingOf: (item: Item) => string,
  size = 10,
): RowGroup<Item>[] {
  const groups: RowGroup<Item>[] = [];
  let current = '';
  items.forEach((item, start) => {
    const heading = headingOf(item);
    const group = groups.at(-1);
    if (group && heading === current && group.items.length < size) return void group.items.push(item);
    groups.push({ heading: heading === current ? undefined : heading, start, items: [item] });
    current = heading;
  });
  return groups;
}
