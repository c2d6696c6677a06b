/** Lets the space bar press boxes, switches and choices, and Enter follow the links of a text, as people expect. */
export type PressKeys = { listen(): void };
