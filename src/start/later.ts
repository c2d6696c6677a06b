// The build puts here what the first screens do without (scripts/laterFile.js).
export {};
