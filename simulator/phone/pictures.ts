/**
 * React Native draws no SVG, and a browser does. Every picture of a program is loaded through
 * `window.Image` before it shows, so one that is an SVG fails there, as on a phone.
 */
export function refuseSvg() {
  const BrowserImage = window.Image;
  const load = window.fetch.bind(window);

  async function isSvg(address: string): Promise<boolean> {
    const response = await load(address).catch(() => undefined);
    response?.body?.cancel();
    return response?.headers.get('Content-Type')?.startsWith('image/svg') ?? false;
  }

  window.Image = class extends BrowserImage {
    constructor() {
      super();
      const setSource = (address: string) => this.setAttribute('src', address);
      Object.defineProperty(this, 'src', {
        set: async (address: string) => setSource((await isSvg(address)) ? 'data:,' : address),
      });
    }
  };
}
