import { Component } from '@angular/core';
import { NoteComponent } from '@ui/page/note.component';

/** `<app-alert-info info>Si deseas conocer …</app-alert-info>` */
@Component({
  selector: 'app-alert-info[info]',
  imports: [NoteComponent],
  template: '<app-note><ng-content /></app-note>',
  host: { class: 'block' },
})
export class AlertInfoComponent {}
