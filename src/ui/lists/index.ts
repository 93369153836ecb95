export { Carousel, type CarouselHandle } from './Carousel';
export { PagedList } from './PagedList';
export { useSeenFirst } from './useSeenFirst';
export { useTopOf } from './useTopOf';
