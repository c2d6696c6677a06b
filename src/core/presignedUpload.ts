/** Where the platform lets one file be written, and the name under which the platform knows it then. */
export type PresignedUpload = { url: string; fileName: string; fileNameHashed: string };
