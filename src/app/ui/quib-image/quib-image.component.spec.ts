import { TestBed } from '@angular/core/testing';
import { QUERY_CLIENT } from '@core/query/query';
import { QueryKeys } from '@core/query/query-keys';
import { QuibImageComponent } from './quib-image.component';

it('shows the silhouette until there is a picture, not between two of them', async () => {
  const cache = TestBed.inject(QUERY_CLIENT);
  cache.setDefaultOptions({ queries: { staleTime: Infinity } });
  const piggy = TestBed.createComponent(QuibImageComponent);
  const element = piggy.nativeElement as HTMLElement;
  const showsSilhouette = async (address: string) => {
    cache.setQueryData([QueryKeys.HomeQuibImage], address);
    await piggy.whenStable();
    return !!element.querySelector('[src$="quib-shadow.svg"]');
  };
  expect(await showsSilhouette('/quib.png?ran=1')).toBe(true);
  element.querySelector('#main__quib')!.dispatchEvent(new Event('load'));
  expect(await showsSilhouette('/quib.png?ran=1')).toBe(false);
  expect(await showsSilhouette('/quib.png?ran=2')).toBe(false);
  expect(await showsSilhouette('')).toBe(true);
});
