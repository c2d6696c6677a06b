import { useEffect, useRef, useState } from 'react';

const STAY = 5000;
export const FADE_IN = 200;
export const FADE_OUT = 800;

/** The controls over a video leave by themselves, and come back when it is tapped. */
export function useFadingControls() {
  /** Where they are going. */
  const [isShown, setShown] = useState(true);
  /** Whether they can be used: from the end of the way in to the end of the way out. */
  const [isUsable, setUsable] = useState(true);
  /** The block in the middle waits until the video has been seen without it, or is tapped. */
  const [hasMain, setMain] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hide = () => {
    clearTimeout(timer.current);
    setShown(false);
  };
  const hideLater = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(hide, STAY);
  };
  const show = () => {
    clearTimeout(timer.current);
    setShown(true);
    if (isShown) setMain(true);
  };
  useEffect(() => {
    hideLater();
    return () => clearTimeout(timer.current);
  }, []);

  return {
    isShown,
    isUsable,
    hasMain,
    show,
    hideLater,
    /** They have come in, or have gone. */
    onFaded() {
      setUsable(isShown);
      setMain(true);
    },
    /** The video is tapped. One that stands still keeps its controls. */
    toggle(staysShown: boolean) {
      if (isShown && hasMain) return hide();
      show();
      if (!staysShown || isShown) hideLater();
    },
  };
}
