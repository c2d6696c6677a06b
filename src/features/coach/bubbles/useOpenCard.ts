import { useEffect, useRef } from 'react';

import { TYPE_SORVELLA_OBJECT } from '#/core/appConstants/contentTypes';
import type { CoachCard } from '../chatMessage';

export type OpenCard = {
  onUrlPress: (url: string) => void;
  /** For articles on the web, which the partner service has found. */
  onExternalUrlPress: (card: CoachCard) => void;
};

const BURST = 300;

/** Opens a card once, however often it is pressed in a hurry. */
export function useOpenCard({ onUrlPress, onExternalUrlPress }: OpenCard) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (card?: CoachCard, onOpen?: () => void) => {
    clearTimeout(timer.current);
    if (!card) return;
    timer.current = setTimeout(() => {
      onOpen?.();
      if (card.type === TYPE_SORVELLA_OBJECT && card.externalUrl) onExternalUrlPress(card);
      else onUrlPress(card.url);
    }, BURST);
  };
}
