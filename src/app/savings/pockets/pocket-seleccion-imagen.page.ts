import { Component, inject, input, signal } from '@angular/core';
import { SessionEnded } from '@core/backend/client/failure';
import { stayWhenLost } from '@core/backend/client/stay-when-lost';
import { FacadeApi } from '@core/backend/facade-api';
import type { PocketAvatar } from '@core/backend/savings/pocket.types';
import { PermissionModalProvider } from '@core/device/permission-modal.provider';
import { AlertService } from '@core/messages/alert.service';
import { Camera, CameraResultType, CameraSource } from '@core/native/camera';
import { Moves } from '@core/navigation/moves';
import type { Takes } from '@core/navigation/page';
import {
  POCKET_CONFIRMATION,
  type POCKET_PICTURE,
  type PocketImageChoice,
} from '@core/navigation/pages/savings';
import { oneAtATime } from '@core/overlays/one-at-a-time';
import image from '@phosphor-icons/core/bold/image-bold.svg' with { loader: 'text' };
import { TavloHeaderComponent } from '@ui/header/header.component';
import { IconComponent } from '@ui/icon/icon.component';
import { ContentComponent } from '@ui/page/content.component';
import { FooterComponent } from '@ui/page/footer.component';
import { RetryComponent } from '@ui/page/retry.component';

const NONE: PocketImageChoice = { avatar: '', avatar_id: -1, imagen_name: '', checked: false };

/** A picture for the new pocket: one of ours, or a photo. */
@Component({
  selector: 'app-pocket-seleccion-imagen',
  imports: [ContentComponent, FooterComponent, IconComponent, RetryComponent, TavloHeaderComponent],
  templateUrl: './pocket-seleccion-imagen.page.html',
})
export class PocketSeleccionImagenPage implements Takes<typeof POCKET_PICTURE> {
  private readonly pockets = inject(FacadeApi).pocketProvider;
  private readonly permissions = inject(PermissionModalProvider);
  private readonly texts = inject(AlertService);
  protected readonly moves = inject(Moves);

  readonly vault_name = input.required<string>();

  protected readonly icon = image;
  protected readonly avatars = signal<PocketAvatar[]>([]);
  protected readonly hasFailed = signal(false);
  protected readonly choice = signal(NONE);

  constructor() {
    void this.load();
  }

  protected async load(): Promise<void> {
    this.hasFailed.set(false);
    try {
      // The name is typed already.
      const { list } = await stayWhenLost(() => this.pockets.getListAvatars());
      this.avatars.set(list);
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      this.hasFailed.set(true);
      await this.texts.show('error:get-avatars');
    }
  }

  protected select({ avatar, avatar_id, imagen_name }: PocketAvatar): void {
    const isChosen = this.choice().avatar_id === avatar_id;
    this.choice.set(isChosen ? NONE : { avatar, avatar_id, imagen_name, checked: true });
  }

  protected next = (selected_avatar: PocketImageChoice, isPhoto: boolean) =>
    this.moves.open(POCKET_CONFIRMATION, { vault_name: this.vault_name(), selected_avatar, type: isPhoto });

  protected readonly choosePhoto = oneAtATime(async () => {
    if (!(await this.permissions.requestExternalStoragePermission())) return;
    this.choice.set(NONE);
    const photo = await Camera.getPhoto({
      quality: 100,
      width: 300,
      height: 300,
      resultType: CameraResultType.Base64,
      source: CameraSource.Photos,
    }).catch(() => undefined);
    if (photo?.base64String) await this.next({ ...NONE, imagen_name: photo.base64String }, true);
  });
}
