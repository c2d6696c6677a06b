/** The kinds of what learners upload. */
export const IMAGE_TYPE = 'image';
export const VIDEO_TYPE = 'video';
export const LINK_TYPE = 'link';

/** Where the platform puts pictures and videos that are shared. */
export const IMAGE_FOLDER = 'images';
export const VIDEO_FOLDER = 'video';
