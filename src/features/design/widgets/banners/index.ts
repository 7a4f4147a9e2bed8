export { default as FloatingPicture } from './FloatingPicture.vue'
export { default as PictureFan } from './PictureFan.vue'
export { default as PictureStrip } from './PictureStrip.vue'
