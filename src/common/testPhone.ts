import { vi } from 'vitest';
import { sessionRecord } from './sessionRecord';
import { openStorage } from './storage';
import { Underway } from './underway';

/** Gives tests a phone that keeps what is stored on it. */
export function openTestPhone(): Map<string, string> {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => kept.get(name) ?? null,
    setItem: (name: string, value: string) => void kept.set(name, value),
  });
  return kept;
}

/** What another release of the program has left of Asha's, in forms of its own. */
export async function leaveNotes(name: string, fact: string, deeds: unknown[]) {
  const fresh = () => ({ [fact]: new Underway<unknown>(deed => deed) });
  const { record, restart, recalled } = sessionRecord(fresh, { name });
  // To load its code may take a busy machine longer than a start waits for it.
  await openStorage();
  restart('asha');
  await recalled();
  for (const deed of deeds) record[fact]?.note(deed);
}
