type Rules = typeof import('./progress-rules');

let rules: Rules | undefined;

/**
 * The game's rules need the outlines of all courses, which makes them too large for the first view.
 * Every screen except the welcome screen waits for them, as for its texts.
 */
export async function loadRules(): Promise<Rules> {
  rules ??= await import('./progress-rules');
  return rules;
}

export function loadedRules(): Rules | undefined {
  return rules;
}
