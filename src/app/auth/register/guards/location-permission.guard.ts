import { inject } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { AlertModalController } from '@core/messages/alert-modal.controller';
import { ReadableError } from '@core/messages/readable-error';
import { Geolocation } from '@core/native/geolocation';
import { ModalProvider } from '@core/overlays/modal.provider';

const REFUSED =
  'Permiso de ubicación requerido|Para continuar, necesitas otorgar permisos de ubicación. Ve a la configuración de tu dispositivo y habilita el acceso a la ubicación para esta aplicación.';
const UNKNOWN =
  'Error al verificar permisos|No se pudo verificar el estado de los permisos de ubicación. Por favor, asegúrate de que los servicios de ubicación estén habilitados en tu dispositivo e intenta nuevamente.';

/** A registration starts only where the position may be known. */
export const locationPermissionGuard: CanActivateFn = async () => {
  const modals = inject(ModalProvider);
  const alerts = inject(AlertModalController);
  try {
    if ((await Geolocation.checkPermissions()).coarseLocation === 'granted') return true;
    const { LocationPermissionModal: component } = await import('./location-permission.modal');
    const modal = await modals.present({ component, isLocked: true });
    const { data } = await modal.onWillDismiss<{ granted?: boolean }>();
    if (data?.granted === true) return true;
    void alerts.fromError(new ReadableError(REFUSED));
  } catch {
    void alerts.fromError(new ReadableError(UNKNOWN));
  }
  return false;
};
