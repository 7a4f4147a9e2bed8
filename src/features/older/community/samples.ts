/** Pictures of the posts that show what the community will look like. */
export const samplePictures = [1, 2, 3, 4, 5].map(
  number => `/static/images/dedidi/community/sample${number}.webp`,
)
