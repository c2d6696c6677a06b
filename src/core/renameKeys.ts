type Renaming = { obj: Record<string, unknown>; newKeys: Record<string, string> };

/** A copy of the record with some keys under new names, in the old order. */
export const renameKeys = <Value>({ obj, newKeys }: Renaming & { obj: Record<string, Value> }) =>
  Object.fromEntries(Object.entries(obj).map(([key, value]) => [newKeys[key] ?? key, value]));
