export { default as CardLottery } from './CardLottery.vue'
export { default as LotteryPicture } from './LotteryPicture.vue'
export { default as LuckyWheel } from './LuckyWheel.vue'
