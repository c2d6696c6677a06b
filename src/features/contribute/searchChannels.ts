import type { ChannelChip } from './contributeRecords';

/** Those with the text inside of a word come first, then those that have it across two. */
export function searchChannels(source: ChannelChip[], text: string) {
  const query = text.trim().toUpperCase();
  const has = (part: string) => part.toUpperCase().includes(query);
  const byWord = source.filter(({ value }) => value.split(' ').some(has));
  return [...byWord, ...source.filter(channel => has(channel.value) && !byWord.includes(channel))];
}
