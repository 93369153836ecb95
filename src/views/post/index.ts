export { getIconForCategory } from './categoryIcons';
export { PhotoCarousel, type PhotoCarouselProps } from './PhotoCarousel';
