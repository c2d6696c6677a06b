import type { FlatList } from 'react-native';

/** The `ref` of a list that scrolls others in it. */
export type OuterList = (list: FlatList | null) => void;
