import { getLanguage } from './index';

const languages = ['de', 'it', 'es', 'fr'];

type Phrases = Record<string, readonly [german: string, italian: string, spanish: string, french: string]>;

/** For screen readers: sheets that show no title. */
const sheets = {
  'Date and time': ['Datum und Uhrzeit', 'Data e ora', 'Fecha y hora', 'Date et heure'],
  Options: ['Optionen', 'Opzioni', 'Opciones', 'Options'],
  Pictures: ['Bilder', 'Immagini', 'Imágenes', 'Images'],
  Video: ['Video', 'Video', 'Vídeo', 'Vidéo'],
  Cards: ['Karten', 'Carte', 'Cartas', 'Cartes'],
  'Your result': ['Dein Ergebnis', 'Il tuo risultato', 'Tu resultado', 'Ton résultat'],
} satisfies Phrases;

/** What went wrong, and what to do. */
const problems = {
  'No connection. Check your network and try again.': [
    'Keine Verbindung. Prüfe dein Netz und versuche es erneut.',
    'Nessuna connessione. Controlla la rete e riprova.',
    'Sin conexión. Comprueba tu red e inténtalo de nuevo.',
    'Pas de connexion. Vérifie ton réseau et réessaie.',
  ],
  'Your browser blocks this. Allow it in the site’s settings, beside the address.': [
    'Dein Browser blockiert das. Erlaube es in den Einstellungen der Seite, neben der Adresse.',
    'Il browser lo blocca. Consentilo nelle impostazioni del sito, accanto all’indirizzo.',
    'Tu navegador lo bloquea. Permítelo en los ajustes del sitio, junto a la dirección.',
    'Ton navigateur bloque cela. Autorise-le dans les réglages du site, à côté de l’adresse.',
  ],
  'What you entered here would be lost.': [
    'Was du hier eingegeben hast, ginge verloren.',
    'Ciò che hai inserito qui andrebbe perso.',
    'Se perdería lo que has introducido aquí.',
    'Ce que tu as saisi ici serait perdu.',
  ],
} satisfies Phrases;

/** What the tables of texts lack, by its English words. */
const phrases = { ...sheets, ...problems };

export type Phrase = keyof typeof phrases;

/** The phrase in the current language. */
export const say = (phrase: Phrase): string => phrases[phrase][languages.indexOf(getLanguage())] ?? phrase;
