export { default as GrantedCoupon } from './GrantedCoupon.vue'
export { default as PicturePopup } from './PicturePopup.vue'
export { default as TimedPopup } from './TimedPopup.vue'
