// The platform's own codes, when it refuses to change a password.
export const REFUSED_NEW_PASSWORD = 1010;
export const WRONG_PASSWORD = 1011;
