import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { HomeSectionsComponent } from './home-sections.component';

@Component({ selector: 'app-goals', template: 'mis metas' })
class GoalsComponent {}

@Component({ selector: 'app-pockets', template: 'mis cofres' })
class PocketsComponent {}

it('shows the first section until another pill is chosen', async () => {
  Element.prototype.scrollIntoView ??= () => undefined;
  const page = TestBed.createComponent(HomeSectionsComponent);
  page.componentRef.setInput('sections', [
    { name: 'Metas', url: '', component: GoalsComponent },
    { name: 'Cofres', url: '', component: PocketsComponent },
  ]);
  await page.whenStable();
  const element = page.nativeElement as HTMLElement;
  expect(element.textContent).toContain('mis metas');
  element.querySelector<HTMLElement>('#Cofres')!.click();
  await page.whenStable();
  expect(element.textContent).toContain('mis cofres');
  expect(element.querySelector('[aria-current=true]')!.id).toBe('Cofres');
});
