export { default as CatalogueGrid } from './CatalogueGrid.vue'
export { default as CatalogueLines } from './CatalogueLines.vue'
export { default as CataloguePages } from './CataloguePages.vue'
export { default as CategoryTabs } from './CategoryTabs.vue'
