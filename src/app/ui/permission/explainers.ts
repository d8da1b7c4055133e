import type { PermissionState } from '@capacitor/core';
import { Camera } from '@core/native/camera';
import { Contacts } from '@core/native/contacts';
import { Geolocation } from '@core/native/geolocation';

/** Why a permission is needed, shown before the system asks for it. */
export interface Explainer {
  image: string;
  title?: string;
  text: string;
  button: string;
  buttonId?: string;
  /** The question of the system, and its answer. */
  request: () => Promise<PermissionState | 'limited'>;
  /** Who refused for good is led to the settings of the phone, where that can be changed. */
  leadsToSettings: boolean;
}

export const EXPLAINERS = {
  camera: {
    image: 'permiso-camara.svg',
    text: 'Necesitamos usar tu cámara para escanear tu documento y verificar tu identidad por tu seguridad.',
    button: 'CONTINUAR',
    request: async () => (await Camera.requestPermissions({ permissions: ['camera'] })).camera,
    leadsToSettings: false,
  },
  contacts: {
    image: 'permisos-contacto.svg',
    text:
      'Necesitamos acceder a tus contactos y compararlos en nuestros servidores para tomar el número de ' +
      'teléfono y el nombre asignado a cada uno con el fin de mostrarte quién hace parte de Tavlo para que ' +
      'sepas con quién puedes interactuar en la app.',
    button: 'CONTINUAR',
    buttonId: 'ContactPermissionBtnContinue',
    request: async () => (await Contacts.requestPermissions()).contacts,
    leadsToSettings: true,
  },
  photos: {
    image: 'permiso-almacenamiento.svg',
    text: 'Necesitamos acceder al almacenamiento de tu celular, para que puedas seleccionar una imagen y personalizar tu cofre.',
    button: 'CONTINUAR',
    request: async () => (await Camera.requestPermissions({ permissions: ['photos'] })).photos,
    leadsToSettings: true,
  },
  location: {
    image: 'location-permission-image.png',
    title: 'Activa tu GPS',
    text: 'Por motivos de seguridad y para iniciar tu proceso de registro, activa el GPS y permite que Tavlo acceda a tu ubicación.',
    button: 'ACTIVAR EL GPS',
    buttonId: 'PermissionBtnGPS',
    request: async () => (await Geolocation.requestPermissions({ permissions: ['location'] })).coarseLocation,
    leadsToSettings: true,
  },
} satisfies Record<string, Explainer>;
