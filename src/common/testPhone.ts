import { vi } from 'vitest';

/** Gives tests a phone that keeps what is stored on it. */
export function openTestPhone(): Map<string, string> {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => kept.get(name) ?? null,
    setItem: (name: string, value: string) => void kept.set(name, value),
  });
  return kept;
}
