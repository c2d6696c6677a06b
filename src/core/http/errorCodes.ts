export const ACCESS_TOKEN_ERROR = 401;
export const BAD_REQUEST_ERROR = 400;
export const FORBIDDEN_ERROR = 403;
export const NOT_FOUND_ERROR = 404;
export const EXCEEDED_FILE_SIZE = 413;
export const TOO_MANY_REQUESTS = 429;
/** No answer came. */
export const CONNECTION_ERROR = -2;
/** Any other failure. Also stands for the platform's own code where a refusal has none. */
export const GENERIC_ERROR = -1;

/** The platform's own code, in the body of its answer: a more recent session has ended this one. */
export const SECURE_LOGOUT_ERROR = 100;

/** What the synchronisation of downloaded courses throws. */
export const COURSE_UNPUBLISHED = 'course_unpublished';
export const COURSE_SUSPENDED = 'course_suspended';
