/*
 * Runs a list of numbers toward its targets, one animation frame at a time. A change of the
 * targets starts a run, and its cleanup cancels the pending frame. As `shown` keeps the last list
 * drawn, a run that is cut short is taken up from where it stood.
 */
import { useEffectEvent, useLayoutEffect, useRef } from 'react';

type Values = readonly number[];

const standsStill = (duration: number) =>
  duration <= 0 || document.hidden || window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Leads numbers from what stands on the screen to their new values. `draw` shows each step without React. */
export function useGlide(targets: Values, draw: (values: Values) => void, duration = 1000): void {
  const shown = useRef<Values>([]);

  const start = useEffectEvent(() => {
    // Without a counterpart for each number, as on the first run, all start from 0.
    const from = shown.current.length === targets.length ? shown.current : targets.map(() => 0);
    const begin = performance.now();
    let frame = 0;
    const show = (values: Values) => {
      shown.current = values;
      draw(values);
    };
    const step = (now: number) => {
      // A frame's time may lie before `begin`, hence the floor of 0. From 0 to 80, 250 of 1000 ms
      // give 20.
      const share = Math.max(0, now - begin) / duration;
      if (share >= 1) return show(targets);
      show(targets.map((target, index) => from[index]! + (target - from[index]!) * share));
      frame = requestAnimationFrame(step);
    };
    if (standsStill(duration) || targets.every((target, index) => target === from[index])) show(targets);
    else step(begin);
    return () => cancelAnimationFrame(frame);
  });

  // Compared as text, so a new array with the same numbers starts nothing.
  const goal = targets.join(' ');
  useLayoutEffect(() => start(), [goal]);
}
