import { useEffect, useRef, useState } from 'react';
import { VisuallyHiddenText } from './VisuallyHiddenText';

const REST = 1000;
const SPOKEN = 5000;

/** Reads out a text that changes with every key, such as a total, once it has come to rest. */
export function SpokenChange({ text }: { text: string }) {
  const known = useRef(text);
  const [said, say] = useState('');
  useEffect(() => {
    if (known.current === text) return undefined;
    const timers = [
      setTimeout(() => {
        known.current = text;
        say(text);
      }, REST),
      // It stands on the page already, for whoever reads on.
      setTimeout(() => say(''), SPOKEN),
    ];
    return () => timers.forEach(clearTimeout);
  }, [text]);
  return <VisuallyHiddenText aria-live="polite">{said}</VisuallyHiddenText>;
}
