export * from './palette';
export * from './picture';
export * from './random';
export * from './svg';
export * from './stitch';
export * from './text';
export * from './warpDrawing';
