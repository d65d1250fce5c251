/*
 * Joins fixed texts with the addresses from the settings once, when the module loads, and works
 * out the picture of each video from its address.
 */
import { settings } from '../../core/settings';

const texts = [
  {
    title: 'Annual Outlook 2023 for an Indian Investor',
    blurb:
      'Despite high valuations, Indian investors have found good places to invest, and the coming year is likely to be more interesting.',
  },
  {
    title: 'Systematic Investment Plan',
    blurb: 'With SIP, it is possible to create wealth and we are here to help you with just that!',
  },
  {
    title: 'Goal Based Planning',
    blurb: 'To achieve your goals, financial planning is of paramount importance',
  },
  {
    title: 'Dynamic Asset Allocation Funds - How They Work',
    blurb: 'A balanced approach to asset classes to manage market ups and downs with ease.',
  },
];

/**
 * Matched to the texts by place, so both must keep the same order. Surplus addresses are ignored,
 * and a missing one becomes an empty address.
 */
const addresses = settings.trendingVideos.split(' ');

export const trendingVideos = texts.map((video, place) => {
  const address = addresses[place] ?? '';
  // The site names a video at the end of its address, and its picture likewise.
  const [name = ''] = /[\w-]*$/.exec(address) ?? [];
  // An address that ends in "/ab-12" puts "ab-12" in place of {video}.
  return { ...video, address, picture: settings.videoPicture.replace('{video}', name) };
});
