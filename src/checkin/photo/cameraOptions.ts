/** The camera plugin's option values. */
export const CAMERA_DESTINATION_TYPE = { DATA_URL: 0, FILE_URI: 1 } as const;
/**
 * The number 0 is JPEG here but DATA_URL above, so a value fits only its own option.
 */
export const CAMERA_ENCODING_TYPE = { JPEG: 0, PNG: 1 } as const;
export const CAMERA_MEDIA_TYPE = { PICTURE: 0, VIDEO: 1, ALLMEDIA: 2 } as const;
export const PICTURE_SOURCE_TYPE = { PHOTOLIBRARY: 0, CAMERA: 1, SAVEDPHOTOALBUM: 2 } as const;
