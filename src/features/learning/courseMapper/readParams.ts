/** Settings that the platform sends as a JSON text. What cannot be read counts as none. */
export function readParams(text?: string | null): Record<string, unknown> | undefined {
  try {
    return JSON.parse(text ?? '') ?? undefined;
  } catch {
    return undefined;
  }
}
