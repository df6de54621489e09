import { useEffect, useEffectEvent, useState } from 'react';

export type TransitionState = 'entering' | 'entered' | 'exiting' | 'exited';

/** Motion takes no time for those who ask for less of it. */
export const motionDuration = (milliseconds: number): number =>
  window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : milliseconds;

interface TransitionOptions {
  /** Also enters with a motion when it is open at first. */
  appear?: boolean;
  /** Called at the end of each motion. */
  onFinished?: (state: 'entered' | 'exited') => void;
}

/** Follows `isOpen` through the four states of a thing that moves in and out. */
export function useTransitionState(
  isOpen: boolean,
  duration: number,
  { appear = false, onFinished }: TransitionOptions = {},
): TransitionState {
  const startsShown = isOpen && !appear;
  const [state, setState] = useState<TransitionState>(startsShown ? 'entered' : 'exited');
  const [wasOpen, setWasOpen] = useState(startsShown);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setState(isOpen ? 'entering' : 'exiting');
  }

  const finish = useEffectEvent((end: 'entered' | 'exited') => {
    // The timer may ring once more after the motion has turned round, and would show what has just closed.
    if (isOpen !== (end === 'entered')) return;
    setState(end);
    onFinished?.(end);
  });
  useEffect(() => {
    if (state !== 'entering' && state !== 'exiting') return undefined;
    const end = state === 'entering' ? 'entered' : 'exited';
    const timer = setTimeout(() => finish(end), motionDuration(duration));
    return () => clearTimeout(timer);
  }, [state, duration]);
  return state;
}
