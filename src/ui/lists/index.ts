export { Carousel, type CarouselHandle } from './Carousel';
export { PagedList } from './PagedList';
