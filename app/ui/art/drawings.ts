// Drawings as plain text: the pages that the server writes itself need them as well.

/** One tile of the star pattern, 48 units wide and high. */
export const girihTile =
  'M24 6L29.3 18.7 42 24 29.3 29.3 24 42 18.7 29.3 6 24 18.7 18.7ZM24 11.3L36.7 24 24 36.7 11.3 24ZM0 0L6 6M48 0L42 6M0 48L6 42M48 48L42 42';

/** For a `viewBox` of 24 × 24. */
export const flame = {
  outline:
    'M12 1.8c.6 3.6 3 5.3 4.9 7.6 1.4 1.7 2.3 3.5 2.3 5.6 0 4.2-3.2 7.2-7.2 7.2S4.8 19.2 4.8 15c0-2.4 1-4.3 2.3-5.7.3 1.5 1 2.5 2 3C9 8.3 10 4.6 12 1.800z',
  edge: '#D9601C',
  core: 'M12.2 12.400c.3 1.7 2.9 2.6 2.9 5 0 1.8-1.4 3-3.1 3s-3.1-1.2-3.1-3c0-2.2 2.6-2.9 3.3-5z',
  coreFace: '#FFD27A',
};

/** The drawings of a mascot's moods and outfits, by name. */
export type MascotLayers = Record<string, string>;

/** Takes a mascot's file apart: it has an inner `svg` for each mood and each outfit. */
export function mascotLayers(file: string): MascotLayers {
  const layers: MascotLayers = {};
  for (const [, name, drawing] of file.matchAll(/<svg id="(\w+)"[^>]*>(.*?)<\/svg>/gs)) {
    layers[name!] = drawing!.trim();
  }
  return layers;
}

/** The content of an `svg` with the `viewBox` `0 0 120 124`. */
export function drawMascot(
  layers: MascotLayers,
  mood: string,
  outfit: string | null | undefined,
  prefix: string,
): string {
  const figure = Object.hasOwn(layers, mood) ? layers[mood]! : layers.idle!;
  const worn = outfit && Object.hasOwn(layers, outfit) ? layers[outfit]! : '';
  // The outfit goes into the last group, the figure, to move with it. `prefix` makes gradient ids
  // unique: browsers take equal ones from the first mascot on the page, even from a hidden one.
  return figure
    .replace(/<\/g>$/, `${worn}</g>`)
    .replace(/id="/g, `id="${prefix}`)
    .replace(/url\(#/g, `url(#${prefix}`);
}
