/**
 * What a browser lacks: the space bar presses boxes, switches and choices, Enter follows the links of a text, and who clicks
 * twice on something to press marks no text.
 */
export type Presses = { listen(): void };
