export { Carousel, type CarouselHandle } from './Carousel';
export { PagedList } from './PagedList';
export { useTopOf } from './useTopOf';
