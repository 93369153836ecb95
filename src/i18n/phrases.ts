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

/** Above the emoji of each kind. */
const emojis = {
  Recent: ['Zuletzt verwendet', 'Recenti', 'Recientes', 'Récents'],
  'Search results': ['Suchergebnisse', 'Risultati della ricerca', 'Resultados de la búsqueda', 'Résultats'],
  Stackory: ['Stackory', 'Stackory', 'Stackory', 'Stackory'],
  'Smileys & Emotion': [
    'Smileys & Emotionen',
    'Smiley ed emozioni',
    'Emoticonos y emociones',
    'Smileys et émotions',
  ],
  'People & Body': ['Menschen & Körper', 'Persone e corpo', 'Personas y cuerpo', 'Personnes et corps'],
  'Animals & Nature': ['Tiere & Natur', 'Animali e natura', 'Animales y naturaleza', 'Animaux et nature'],
  'Food & Drink': ['Essen & Trinken', 'Cibo e bevande', 'Comida y bebida', 'Nourriture et boissons'],
  Activities: ['Aktivitäten', 'Attività', 'Actividades', 'Activités'],
  'Travel & Places': ['Reisen & Orte', 'Viaggi e luoghi', 'Viajes y lugares', 'Voyages et lieux'],
  Objects: ['Gegenstände', 'Oggetti', 'Objetos', 'Objets'],
  Symbols: ['Symbole', 'Simboli', 'Símbolos', 'Symboles'],
  Flags: ['Flaggen', 'Bandiere', 'Banderas', 'Drapeaux'],
} satisfies Phrases;

/** For screen readers: buttons that show only a picture. */
const buttons = {
  'Add a card': ['Karte hinzufügen', 'Aggiungi una carta', 'Añadir una carta', 'Ajouter une carte'],
  'Add a reaction': [
    'Reaktion hinzufügen',
    'Aggiungi una reazione',
    'Añadir una reacción',
    'Ajouter une réaction',
  ],
  'Add a post': ['Beitrag schreiben', 'Scrivi un post', 'Escribir una publicación', 'Écrire une publication'],
  'Add a value': ['Wert hinzufügen', 'Aggiungi un valore', 'Añadir un valor', 'Ajouter une valeur'],
  'Add hand': ['Hand hinzufügen', 'Aggiungi mano', 'Añadir mano', 'Ajouter une main'],
  'Add player': ['Spieler hinzufügen', 'Aggiungi giocatore', 'Añadir jugador', 'Ajouter un joueur'],
  'Add to the session': [
    'Zur Sitzung hinzufügen',
    'Aggiungi alla sessione',
    'Añadir a la sesión',
    'Ajouter à la session',
  ],
  'Apply filters': ['Filter anwenden', 'Applica i filtri', 'Aplicar filtros', 'Appliquer les filtres'],
  Attach: ['Anhängen', 'Allega', 'Adjuntar', 'Joindre'],
  Back: ['Zurück', 'Indietro', 'Atrás', 'Retour'],
  Backspace: ['Löschtaste', 'Cancella', 'Borrar', 'Effacer'],
  'change who can see this session': [
    'ändern, wer diese Sitzung sehen kann',
    'cambia chi può vedere questa sessione',
    'cambiar quién puede ver esta sesión',
    'changer qui peut voir cette session',
  ],
  'Change name': ['Namen ändern', 'Cambia nome', 'Cambiar nombre', 'Changer le nom'],
  'Change picture': ['Bild ändern', 'Cambia immagine', 'Cambiar imagen', 'Changer l’image'],
  'Change profile picture': [
    'Profilbild ändern',
    'Cambia immagine del profilo',
    'Cambiar foto de perfil',
    'Changer la photo de profil',
  ],
  Clear: ['Leeren', 'Svuota', 'Vaciar', 'Vider'],
  'Close notification': [
    'Mitteilung schließen',
    'Chiudi la notifica',
    'Cerrar la notificación',
    'Fermer la notification',
  ],
  Color: ['Farbe', 'Colore', 'Color', 'Couleur'],
  Comments: ['Kommentare', 'Commenti', 'Comentarios', 'Commentaires'],
  'Describe the session by voice': [
    'Sitzung per Sprache beschreiben',
    'Descrivi la sessione a voce',
    'Describir la sesión por voz',
    'Décrire la session à la voix',
  ],
  Dismiss: ['Ausblenden', 'Ignora', 'Descartar', 'Ignorer'],
  Explanation: ['Erklärung', 'Spiegazione', 'Explicación', 'Explication'],
  Favorite: ['Favorit', 'Preferito', 'Favorito', 'Favori'],
  'Full screen': ['Vollbild', 'Schermo intero', 'Pantalla completa', 'Plein écran'],
  'Hide amounts': [
    'Beträge verbergen',
    'Nascondi gli importi',
    'Ocultar los importes',
    'Masquer les montants',
  ],
  'Hide password': [
    'Passwort verbergen',
    'Nascondi la password',
    'Ocultar la contraseña',
    'Masquer le mot de passe',
  ],
  Inbox: ['Posteingang', 'Notifiche', 'Notificaciones', 'Notifications'],
  'Inbox, unread messages': [
    'Posteingang, ungelesene Nachrichten',
    'Notifiche, alcune non lette',
    'Notificaciones, algunas sin leer',
    'Notifications, certaines non lues',
  ],
  Less: ['Weniger', 'Meno', 'Menos', 'Moins'],
  Messages: ['Nachrichten', 'Messaggi', 'Mensajes', 'Messages'],
  'More options': ['Weitere Optionen', 'Altre opzioni', 'Más opciones', 'Plus d’options'],
  'New chat': ['Neuer Chat', 'Nuova chat', 'Nuevo chat', 'Nouvelle discussion'],
  'Next action': ['Nächste Aktion', 'Azione successiva', 'Acción siguiente', 'Action suivante'],
  'Next month': ['Nächster Monat', 'Mese successivo', 'Mes siguiente', 'Mois suivant'],
  'Notification settings': [
    'Mitteilungseinstellungen',
    'Impostazioni delle notifiche',
    'Ajustes de notificaciones',
    'Réglages des notifications',
  ],
  'Paint with this color': [
    'Mit dieser Farbe malen',
    'Dipingi con questo colore',
    'Pintar con este color',
    'Peindre avec cette couleur',
  ],
  'Play video': ['Video abspielen', 'Riproduci il video', 'Reproducir el vídeo', 'Lire la vidéo'],
  'Post a picture': ['Bild posten', 'Pubblica un’immagine', 'Publicar una imagen', 'Publier une image'],
  'Previous action': ['Vorige Aktion', 'Azione precedente', 'Acción anterior', 'Action précédente'],
  'Previous day': ['Voriger Tag', 'Giorno precedente', 'Día anterior', 'Jour précédent'],
  'Previous month': ['Voriger Monat', 'Mese precedente', 'Mes anterior', 'Mois précédent'],
  'Quick actions': ['Schnellaktionen', 'Azioni rapide', 'Acciones rápidas', 'Actions rapides'],
  React: ['Reagieren', 'Reagisci', 'Reaccionar', 'Réagir'],
  Reply: ['Antworten', 'Rispondi', 'Responder', 'Répondre'],
  'Send a message': ['Nachricht senden', 'Invia un messaggio', 'Enviar un mensaje', 'Envoyer un message'],
  Send: ['Senden', 'Invia', 'Enviar', 'Envoyer'],
  'Show amounts': ['Beträge zeigen', 'Mostra gli importi', 'Mostrar los importes', 'Afficher les montants'],
  'Show list': ['Liste zeigen', 'Mostra la lista', 'Mostrar la lista', 'Afficher la liste'],
  'Show month': ['Monat zeigen', 'Mostra il mese', 'Mostrar el mes', 'Afficher le mois'],
  'Show password': [
    'Passwort zeigen',
    'Mostra la password',
    'Mostrar la contraseña',
    'Afficher le mot de passe',
  ],
  'Show picture': ['Bild zeigen', 'Mostra l’immagine', 'Mostrar la imagen', 'Afficher l’image'],
  speak: ['sprechen', 'parla', 'hablar', 'parler'],
  'Stop watching this session': [
    'Dieser Sitzung nicht mehr zusehen',
    'Non seguire più questa sessione',
    'Dejar de seguir esta sesión',
    'Ne plus suivre cette session',
  ],
  'Take a photo': ['Foto aufnehmen', 'Scatta una foto', 'Hacer una foto', 'Prendre une photo'],
  Unlink: ['Verknüpfung lösen', 'Scollega', 'Desvincular', 'Dissocier'],
  'Watch this session': [
    'Dieser Sitzung zusehen',
    'Segui questa sessione',
    'Seguir esta sesión',
    'Suivre cette session',
  ],
  'Write an update': [
    'Update schreiben',
    'Scrivi un aggiornamento',
    'Escribir una novedad',
    'Écrire une nouvelle',
  ],
  'Write on': ['Weiterschreiben', 'Continua a scrivere', 'Seguir escribiendo', 'Continuer à écrire'],
} satisfies Phrases;

/** For screen readers: fields and what stands in them. */
const fields = {
  Ante: ['Ante', 'Ante', 'Ante', 'Ante'],
  'Big blind': ['Big Blind', 'Big blind', 'Ciega grande', 'Grosse blinde'],
  Camera: ['Kamera', 'Fotocamera', 'Cámara', 'Appareil photo'],
  'Chip stack': ['Chipstack', 'Stack di chip', 'Stack de fichas', 'Tapis'],
  'Current day': ['Aktueller Tag', 'Giorno attuale', 'Día actual', 'Jour actuel'],
  Finished: ['Abgeschlossen', 'Concluso', 'Terminado', 'Terminé'],
  'Finished place': ['Platzierung', 'Posizione finale', 'Puesto final', 'Place finale'],
  'Locked up': ['Sicher', 'Assicurato', 'Asegurado', 'Assuré'],
  'Next day': ['Nächster Tag', 'Giorno successivo', 'Día siguiente', 'Jour suivant'],
  Note: ['Notiz', 'Nota', 'Nota', 'Note'],
  Photo: ['Foto', 'Foto', 'Foto', 'Photo'],
  'Players left': ['Verbleibende Spieler', 'Giocatori rimasti', 'Jugadores restantes', 'Joueurs restants'],
  Range: ['Range', 'Range', 'Rango', 'Range'],
  Sizing: ['Einsatzhöhe', 'Puntata', 'Tamaño de la apuesta', 'Mise'],
  Time: ['Uhrzeit', 'Ora', 'Hora', 'Heure'],
  'Small blind': ['Small Blind', 'Small blind', 'Ciega pequeña', 'Petite blind'],
  Title: ['Titel', 'Titolo', 'Título', 'Titre'],
  'Total entries': ['Teilnahmen insgesamt', 'Iscrizioni totali', 'Entradas totales', 'Total des entrées'],
  day: ['Tag', 'giorno', 'día', 'jour'],
  hour: ['Stunde', 'ora', 'hora', 'heure'],
  minute: ['Minute', 'minuto', 'minuto', 'minute'],
  month: ['Monat', 'mese', 'mes', 'mois'],
  year: ['Jahr', 'anno', 'año', 'année'],
} satisfies Phrases;

/** For screen readers: what a picture or a colour tells. */
const signs = {
  Card: ['Karte', 'Carta', 'Carta', 'Carte'],
  Clubs: ['Kreuz', 'Fiori', 'Tréboles', 'Trèfle'],
  Custom: ['Eingeschränkt', 'Limitata', 'Restringida', 'Restreinte'],
  'Dealer button': ['Dealer-Button', 'Bottone del dealer', 'Botón del dealer', 'Bouton du donneur'],
  Diamonds: ['Karo', 'Quadri', 'Diamantes', 'Carreau'],
  'From {from} to {to}: lowest {lowest}, highest {highest}, now {now}': [
    'Vom {from} bis {to}: niedrigster Stand {lowest}, höchster {highest}, jetzt {now}',
    'Dal {from} al {to}: minimo {lowest}, massimo {highest}, ora {now}',
    'Del {from} al {to}: mínimo {lowest}, máximo {highest}, ahora {now}',
    'Du {from} au {to} : minimum {lowest}, maximum {highest}, maintenant {now}',
  ],
  Hearts: ['Herz', 'Cuori', 'Corazones', 'Cœur'],
  'Hidden card': ['Verdeckte Karte', 'Carta coperta', 'Carta oculta', 'Carte cachée'],
  Loading: ['Lädt', 'Caricamento', 'Cargando', 'Chargement'],
  Muted: ['Stummgeschaltet', 'Silenziata', 'Silenciada', 'En sourdine'],
  Online: ['Online', 'Online', 'En línea', 'En ligne'],
  Private: ['Privat', 'Privata', 'Privada', 'Privée'],
  'Profile picture': ['Profilbild', 'Immagine del profilo', 'Foto de perfil', 'Photo de profil'],
  Public: ['Öffentlich', 'Pubblica', 'Pública', 'Publique'],
  Read: ['Gelesen', 'Letto', 'Leído', 'Lu'],
  Refreshing: ['Wird aktualisiert', 'Aggiornamento', 'Actualizando', 'Actualisation'],
  'Somebody is typing': [
    'Jemand schreibt',
    'Qualcuno sta scrivendo',
    'Alguien está escribiendo',
    'Quelqu’un écrit',
  ],
  Sending: ['Wird gesendet', 'Invio in corso', 'Enviando', 'Envoi en cours'],
  Sent: ['Gesendet', 'Inviato', 'Enviado', 'Envoyé'],
  Spades: ['Pik', 'Picche', 'Picas', 'Pique'],
  'The days played in the last year': [
    'Die gespielten Tage des letzten Jahres',
    'I giorni giocati nell’ultimo anno',
    'Los días jugados en el último año',
    'Les jours joués de l’année passée',
  ],
  'Time played': ['Spielzeit', 'Tempo di gioco', 'Tiempo jugado', 'Temps de jeu'],
  'Unknown card': ['Unbekannte Karte', 'Carta sconosciuta', 'Carta desconocida', 'Carte inconnue'],
  'Unknown suit': ['Unbekannte Farbe', 'Seme sconosciuto', 'Palo desconocido', 'Couleur inconnue'],
  unread: ['ungelesen', 'non letti', 'sin leer', 'non lus'],
  Unread: ['Ungelesen', 'Non letto', 'Sin leer', 'Non lu'],
  Stories: ['Storys', 'Storie', 'Historias', 'Stories'],
  'Weekly streak': ['Wochenserie', 'Serie settimanale', 'Racha semanal', 'Série hebdomadaire'],
  'What you share': ['Was du teilst', 'Cosa condividi', 'Lo que compartes', 'Ce que tu partages'],
} satisfies Phrases;

/** What went wrong, and what to do. */
const problems = {
  'No connection. Check your network and try again.': [
    'Keine Verbindung. Prüfe dein Netz und versuche es erneut.',
    'Nessuna connessione. Controlla la rete e riprova.',
    'Sin conexión. Comprueba tu red e inténtalo de nuevo.',
    'Pas de connexion. Vérifie ton réseau et réessaie.',
  ],
  'Entries of this backup that can’t be read: {count}. What your device had of them is kept.': [
    'Einträge dieses Backups, die nicht lesbar sind: {count}. Was dein Gerät davon hatte, bleibt.',
    'Voci di questo backup che non si possono leggere: {count}. Ciò che il dispositivo ne aveva resta.',
    'Entradas de esta copia que no se pueden leer: {count}. Se conserva lo que tu dispositivo tenía de ellas.',
    'Entrées de cette sauvegarde illisibles : {count}. Ce que ton appareil en avait est conservé.',
  ],
  'Not everything was restored': [
    'Nicht alles wurde wiederhergestellt',
    'Non tutto è stato ripristinato',
    'No se ha restaurado todo',
    'Tout n’a pas été restauré',
  ],
  'This post was deleted.': [
    'Dieser Beitrag wurde gelöscht.',
    'Questo post è stato eliminato.',
    'Esta publicación se ha eliminado.',
    'Cette publication a été supprimée.',
  ],
  'Pictures that can’t be read: {count}.': [
    'Bilder, die nicht gelesen werden können: {count}.',
    'Immagini che non si possono leggere: {count}.',
    'Imágenes que no se pueden leer: {count}.',
    'Images qui ne peuvent pas être lues : {count}.',
  ],
  'The backup was not deleted.': [
    'Das Backup wurde nicht gelöscht.',
    'Il backup non è stato eliminato.',
    'La copia de seguridad no se ha eliminado.',
    'La sauvegarde n’a pas été supprimée.',
  ],
  'The PDFs were not requested.': [
    'Die PDFs wurden nicht angefordert.',
    'I PDF non sono stati richiesti.',
    'No se han solicitado los PDF.',
    'Les PDF n’ont pas été demandés.',
  ],
  'Your last changes could not be sent. Please try again.': [
    'Deine letzten Änderungen konnten nicht gesendet werden. Bitte versuche es noch einmal.',
    'Non è stato possibile inviare le tue ultime modifiche. Riprova.',
    'No se han podido enviar tus últimos cambios. Inténtalo de nuevo.',
    'Tes dernières modifications n’ont pas pu être envoyées. Réessaie.',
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
const phrases = { ...sheets, ...emojis, ...buttons, ...fields, ...signs, ...problems };

export type Phrase = keyof typeof phrases;

/** The phrase in the current language. */
export function say(phrase: Phrase, values: Record<string, string> = {}): string {
  const text = phrases[phrase][languages.indexOf(getLanguage())] ?? phrase;
  return text.replace(/\{(\w+)\}/g, (place, name) => values[name] ?? place);
}
