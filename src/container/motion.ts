/** The person asked the phone for less motion: nothing turns by itself, and pages jump where they else would glide. */
export const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches

/** How a tap scrolls a page. */
export const glide: ScrollBehavior = isStill ? 'auto' : 'smooth'
