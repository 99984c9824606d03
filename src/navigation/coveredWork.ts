import { useEffect } from 'react';
import { ROUTERS } from '../constants/ROUTERS';
import { openScreens, type ScreenRef } from './openScreens';

/*
 * Whom the agent works for is kept once for the process, and a push or link can open a screen about somebody else
 * above half-done work. What was current at that moment is current again when the agent is back on any of the
 * covered screens. The app's own navigation is left alone: its flows hand a new merchant or store back on purpose.
 *
 * What lies above such work never closes it: every move asks `coveredPlace`, and ends there if it would lead further down.
 */

/** Notes what is current; what it returns makes that current again. `isSameScreen`: no covered screen has closed. */
export type HoldSubject = () => (isSameScreen: boolean) => void;

interface Cover {
  /** The screens that were open, lowest first. */
  keys: string[];
  restore: ReturnType<HoldSubject>;
  waiting: (() => void)[];
}

let holdSubject: HoldSubject | undefined;

/** Oldest first. */
let covers: Cover[] = [];

export const registerSubject = (hold?: HoldSubject): void => {
  holdSubject = hold;
  covers = [];
};

const openKeys = (): string[] => openScreens().map(({ key }) => key);

/** Makes a payload's move. One that returns to an open screen covers nothing. */
export const coverWork = (move: () => void): void => {
  const before = openKeys();
  const restore = holdSubject?.();
  move();
  const after = openKeys();
  const keys = before.filter((key) => after.includes(key));
  if (restore && keys.length > 0 && keys.length < after.length) covers.push({ keys, restore, waiting: [] });
};

/**
 * Call it before a request. What it returns is a promise while a payload that has come since covers the work, and
 * ends when the agent is back on that work or has left it.
 */
export const untilUncovered = (): (() => Promise<void> | undefined) => {
  const earlier = [...covers];
  return () => {
    const cover = covers.find((later) => !earlier.includes(later));
    return cover && new Promise((resolve) => cover.waiting.push(resolve));
  };
};

/** A promise while a payload covers this screen, which ends when the agent is back on its work or has left it. */
export const whileCovered = ({ key }: ScreenRef): Promise<void> | undefined => {
  const cover = covers.find(({ keys }) => keys.includes(key));
  return cover && new Promise((resolve) => cover.waiting.push(resolve));
};

export const isCovered = ({ key }: ScreenRef): boolean => covers.some(({ keys }) => keys.includes(key));

/** Of each cover, the highest screen that is still open. */
export const coveredScreenKeys = (): string[] => {
  const open = openKeys();
  return covers.flatMap(({ keys }) => keys.findLast((key) => open.includes(key)) ?? []);
};

/** Where the highest covered screen stands, -1 without one. The dashboard holds nobody's work. */
export const coveredPlace = (): number => {
  const covered = coveredScreenKeys();
  return openScreens()
    .slice(0, -1)
    .findLastIndex(({ key, name }) => covered.includes(key) && name !== ROUTERS.ZubDashboard);
};

const uncover = (topKey: string): void => {
  const open = openKeys();
  const place = covers.findIndex(
    ({ keys }) => keys.includes(topKey) || !keys.some((key) => open.includes(key)),
  );
  if (place < 0) return;
  const ended = covers.splice(place);
  const [cover] = ended;
  if (cover?.keys.includes(topKey)) cover.restore(cover.keys.every((key) => open.includes(key)));
  for (const resume of ended.flatMap(({ waiting }) => waiting)) resume();
};

/**
 * Stands before the screens. So its effect follows the clean-up of those that have closed, and precedes every effect,
 * focus listener and waiting step of the one that comes to the top.
 */
export const UncoverWork = ({ topKey }: { topKey: string }): null => {
  useEffect(() => uncover(topKey), [topKey]);
  return null;
};
