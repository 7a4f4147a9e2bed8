export { default as DemoSale } from './DemoSale.vue'
export { default as SalePage } from './SalePage.vue'
export { default as SaleStrip } from './SaleStrip.vue'
export { default as SaleTabs } from './SaleTabs.vue'
