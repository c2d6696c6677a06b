// The driver of the browser presses with it what stands in a frame of another site. Some versions of Node have it, but
// not where a test runs.
if (!Symbol.dispose) Object.assign(Symbol, { dispose: Symbol.for('Symbol.dispose') });
