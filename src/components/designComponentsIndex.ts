export * from './buttons/buttonsIndex';
export { Image } from './image/Image';
