import { Component } from '@angular/core';
import { TavloHeaderV2Component } from '../header/header-v2.component';
import { TavloHeaderComponent } from '../header/header.component';
import { TavloRegisterHeaderComponent } from '../header/register-header.component';
import { EmptyStateComponent } from '../page/empty-state.component';
import { FailureStateComponent } from '../page/failure-state.component';
import { SkeletonComponent } from '../page/skeleton.component';
import { KitSectionComponent } from './kit-section.component';

@Component({
  selector: 'app-kit-frame',
  imports: [
    EmptyStateComponent,
    FailureStateComponent,
    KitSectionComponent,
    SkeletonComponent,
    TavloHeaderComponent,
    TavloHeaderV2Component,
    TavloRegisterHeaderComponent,
  ],
  host: { class: 'contents' },
  templateUrl: './kit-frame.component.html',
})
export class KitFrameComponent {}
