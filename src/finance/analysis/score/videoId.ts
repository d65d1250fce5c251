import { settings } from '../../core/settings';

/** The video of an address that the bank sends. It becomes part of the player's page, so nothing else passes. */
export function videoIdOf(videoUrl = ''): string {
  const [id] = /^[\w-]*/.exec(videoUrl.slice(videoUrl.lastIndexOf('/') + 1)) ?? [];
  return id || settings.faqDefaultVideoId;
}
