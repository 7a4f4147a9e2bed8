export { default as TwoRowBlock } from './TwoRowBlock.vue'
