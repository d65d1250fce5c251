import { Banner } from '../kit/Banner';
import type { Slide } from '../kit/BannerCarousel';
import type { SceneName } from '../kit/drawings';

/** The slides of a carousel, by title, second line and drawing. */
export function bannersOf(banners: [title: string, line: string, scene: SceneName][]): Slide[] {
  return banners.map(([title, line, scene], id) => ({
    id,
    name: `${title}. ${line}`,
    picture: <Banner title={title} line={line} scene={scene} />,
  }));
}
