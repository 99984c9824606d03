import { pictureFor } from '../backend/pictures';

/** Vector icons are fetched past the host: this answers for the company's servers, `elsewhere` for all others. */
export function installPictureServer(elsewhere: typeof fetch): void {
  globalThis.fetch = async (address, options) => {
    const picture = pictureFor(String(address));
    if (!picture) return elsewhere(address, options);
    const markup = decodeURIComponent(picture.slice(picture.indexOf(',') + 1));
    // Read without a stream, the icon is drawn within the step of a test that opened its screen.
    return Object.assign(new Response(markup), { text: async () => markup });
  };
}
