/** Lets the space bar press boxes, switches and choices, as people expect who use a keyboard. */
export type SpaceKey = { presses(): void };
