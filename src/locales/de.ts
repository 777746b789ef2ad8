/*
 * Supplies the German interface texts as one nested constant, grouped by app area, and loads
 * dayjs's German locale alongside them. The dayjs import is there purely for its side effect: it
 * registers the `de` locale data, so removing it as an unused import would leave dayjs without
 * German month and weekday names unless something else loads them. Registering does not switch
 * dayjs to German; that takes a separate `locale('de')` call. The texts hold no logic, and the
 * `TranslationSet` import is type-only, so it is erased at build time and does not pull the
 * English module in at runtime.
 */
import 'dayjs/locale/de';

import type { TranslationSet } from './en';

/**
 * The annotation makes the compiler check this literal against `TranslationSet`, so keys are
 * changed together with that type, while values are free text. Names inside `{{ }}` must stay
 * untranslated because values are filled in by name: with correctCount 2 and totalCount 3,
 * `weeklyQuiz.result.description1` reads "Sie haben 2/3 richtig beantwortet." Numbered tags such
 * as `<0>…</0>` mark the part to be wrapped, so a number must stay with its phrase even if the
 * word order changes; in `auth.confirmationText`, 0 is the privacy policy, 1 the terms of use and
 * 2 the subscription terms. `\n` forces a line break.
 */
export const deTranslations: TranslationSet = {
  common: {
    add: 'Hinzufügen',
    added: 'Hinzugefügt',
    appName: 'Verdlet',
    attention: 'Achtung',
    back: 'Zurück',
    cancel: 'Abbrechen',
    close: 'Schließen',
    complete: 'Abschließen',
    congratulations: 'Glückwunsch',
    continue: 'Weiter',
    create: 'Erstellen',
    delete: 'Löschen',
    done: 'Fertig',
    edit: 'Bearbeiten',
    error: 'Fehler',
    every: 'Alle',
    get: 'Öffnen',
    getStarted: "Los geht's",
    goToLearn: 'Mehr erfahren >',
    gotIt: 'Verstanden!',
    help: 'Hilfe',
    imageLoadError: 'Bild konnte nicht geladen werden.',
    loading: 'Wird geladen',
    learnMore: 'Mehr erfahren',
    next: 'Weiter',
    notNow: 'Nicht jetzt',
    ok: 'Okay',
    question: 'Frage',
    reset: 'Leeren',
    retake: 'Wiederholen',
    save: 'Speichern',
    select: 'Auswählen',
    settings: 'Einstellungen',
    share: 'Teilen',
    showLess: 'Weniger anzeigen',
    showMore: 'Mehr anzeigen',
    skip: 'Überspringen',
    start: 'Starten',
    submit: 'Senden',
    success: 'Erfolg',
    tryAgain: 'Erneut versuchen',
    tryAgainLater: 'Später erneut versuchen',
    undo: 'Rückgängig machen',
    use: 'Öffnen',
    viewAll: 'Alle anzeigen',
    warning: 'Warnung',
    week: 'Woche',
  },
  tabBarRoutes: {
    'ask-botanist': 'Botaniker',
    home: 'Start',
    'my-garden': 'Mein Garten',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Pflanzen, Blumen, Bäume',
    noResult: {
      redirectPageName: 'Pflanze bestimmen',
      resultCardTitle: 'Du kannst die gesuchte Pflanze nicht finden?\nGehe zu <0>{{ redirectPageName }}</0>',
      subtitle: 'Es gab keine Ergebnisse für {{ query }}.\nVersuche es erneut.',
      title: 'Kein Ergebnis',
    },
  },
  quickActions: {
    identify: 'Pflanze bestimmen',
  },
  forceUpdate: {
    message:
      'Wir haben eine neue und verbesserte Version von Verdlet veröffentlicht. Um das volle Potenzial von Verdlet freizuschalten, aktualisiere bitte deine aktuelle Version.',
    submit: 'Jetzt aktualisieren',
    title: 'Aktualisierung erforderlich',
  },
  offlineBlocker: {
    description:
      'Es scheint, dass ein Problem mit deiner Verbindung vorliegt. Bitte überprüfe deinen Netzwerkstatus',
    title: 'Du bist offline',
  },
  maintenance: {
    subtitle:
      'Aufgrund des hohen Datenaufkommens ist Verdlet vorübergehend nicht verfügbar. Wir arbeiten hart daran, bald wieder online zu sein. Vielen Dank für deine Geduld!',
    title: 'Wir führen Wartungsarbeiten durch',
  },
  errorBoundary: {
    description: 'Wir haben ein vorübergehendes Problem. Bitte versuche es erneut.',
    mailBody: 'Bitte beschreibe unten den Fehler, auf den du gestoßen bist.',
    reportMailSubject: 'Fehlerbericht',
    sendMail: 'E-Mail senden',
    title: 'Oh nein! Ein Fehler ist aufgetreten',
    tryAgain: 'Erneut versuchen',
  },
  detail: {
    articles: 'Artikel',
  },
  letUsKnow: {
    redirectTitle: 'Lass es uns wissen!',
    title: 'Sind die Informationen zu dieser Pflanze falsch oder ungenau? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Pflege\nleicht gemacht',
    title: 'Unsere Helfer',
    askBotanist: {
      subtitle: 'Hol dir Rat vom Experten',
      title: 'Frag den Botaniker',
    },
    lightMeter: {
      subtitle: 'Miss, wie hell der Standort ist',
      title: 'Lichtmesser',
    },
    waterCalculator: {
      subtitle: 'Berechne, wie viel Wasser deine Pflanzen brauchen',
      title: 'Wasserrechner',
    },
  },
  plantTools: {
    askBotanist: 'Botaniker fragen',
    diseaseIdentifier: 'Krankheits-Check',
    lightMeter: 'Lichtmesser',
    mushroomIdentifier: 'Pilzerkennung',
    plantFinder: 'Pflanzenfinder',
    plantIdentifier: 'Pflanzenerkennung',
    toxicityIdentifier: 'Gift-Check',
    treeIdentifier: 'Baumerkennung',
    waterMeter: 'Wasserrechner',
    weedIdentifier: 'Unkrauterkennung',
  },
  permissions: {
    cameraPermissionDescription:
      'Mit der Kamera fotografierst du deine Pflanze. Anhand des Fotos bestimmen wir dann ihre Art',
    cameraPermissionTitle: 'Verdlet möchte auf deine Kamera zugreifen',
    locationPermission: 'Für das Wetter an deinem Ort brauchen wir Zugriff auf deinen Standort',
    openSettings: 'Einstellungen öffnen',
  },
  location: {
    unavailable: 'Standort nicht verfügbar',
  },
  auth: {
    alreadyHaveAccount: 'Du hast schon ein Konto?',
    confirmationText:
      'Ich stimme der <0>Datenschutzerklärung</0>, den <1>Nutzungsbedingungen</1> und den <2>Abobedingungen</2> zu',
    email: 'E-Mail-Adresse',
    failedToAppleSignIn: 'Anmeldung mit Apple fehlgeschlagen',
    failedToFacebookSignIn: 'Anmeldung mit Facebook fehlgeschlagen',
    failedToGoogleSignIn: 'Anmeldung mit Google fehlgeschlagen',
    forgotPassword: 'Passwort vergessen',
    fullName: 'Vollständiger Name',
    logIn: 'Anmelden',
    login: 'Anmelden',
    orContinueWith: 'oder weiter mit',
    password: 'Passwort',
    rePassword: 'Passwort wiederholen',
    signUp: 'Registrieren',
    showPassword: 'Passwort anzeigen',
    signUpMotto: 'Für immer bei deinen Pflanzen!',
    deleteAccount: {
      description:
        'Es ist schade, dich gehen zu sehen. Bist du sicher, dass du dein Konto löschen möchtest? Sobald du bestätigst, werden deine Daten gelöscht.',
      logInAgain: 'Um dein Konto zu löschen, melde dich bitte zuerst noch einmal an.',
      title: 'Konto löschen',
      reason: {
        alert: {
          message:
            'Bist du sicher, dass du dein Konto löschen möchtest? Diese Aktion kann nicht rückgängig gemacht werden.',
          title: 'Konto löschen',
        },
        options: {
          '1': 'Ich hatte mehr erwartet',
          '2': 'Nicht genau genug',
          '3': 'Ich habe etwas Besseres gefunden',
          '4': 'Zu wenige Funktionen',
          '5': 'Zu umständlich zu bedienen',
          '6': 'Probleme mit Zahlungen oder Erstattungen',
          '7': 'Etwas anderes',
        },
      },
    },
    resetPassword: {
      description:
        'Gib die E-Mail-Adresse ein, mit der du dein Konto erstellt hast. Wir schicken dir einen Link, mit dem du dein Passwort zurücksetzt.',
      descriptionAfterSubmit:
        'Schau in dein Postfach: Der Link zum Zurücksetzen ist unterwegs. Folge den Anweisungen, lege ein neues Passwort fest, und schon bist du wieder drin.',
      sendLink: 'Link senden',
      title: 'Passwort zurücksetzen',
    },
    socials: {
      apple: 'Weiter mit Apple',
      facebook: 'Weiter mit Facebook',
      google: 'Weiter mit Google',
      mail: 'Weiter mit E-Mail',
    },
    validation: {
      agreementRequired: 'Bitte akzeptiere die Allgemeinen Geschäftsbedingungen',
      emailAlreadyInUse: 'Diese E-Mail ist bereits vergeben!',
      emailInvalid: 'Bitte eine gültige E-Mail-Adresse eingeben',
      emailRequired: 'E-Mail ist erforderlich',
      fullNameRequired: 'Bitte einen vollständigen Namen eingeben',
      invalidEmail: 'Diese E-Mail-Adresse ist nicht gültig',
      passwordMismatch: 'Die Passwörter stimmen nicht überein',
      passwordRequired: 'Passwort ist erforderlich',
      userNotFound: 'Die E-Mail-Adresse ist nicht registriert',
      weakPassword: 'Das Passwort ist zu schwach',
      wrongCredentials: 'Die E-Mail oder das Passwort ist falsch',
    },
  },
  settings: {
    deleteAccount: 'Konto löschen',
    faq: 'FAQ',
    feedback: 'Feedback',
    location: 'Standort',
    logout: 'Abmelden',
    notifications: 'Benachrichtigungen',
    privacyPolicy: 'Datenschutzerklärung',
    rateUs: 'Bewerte uns',
    termsOfUse: 'Nutzungsbedingungen',
    userId: 'Benutzer-ID',
    userIdCopied: 'Benutzer-ID kopiert.',
    version: 'Version {{ version }}',
    faqSection: {
      section1: {
        description:
          'Fotografiere bei gutem Licht und so, dass die Pflanze gut im Bild ist. Ob Blüte, Blatt oder ganze Pflanze – alles ist willkommen. Nimm nur eine Art pro Foto auf, denn mehrere führen leicht zu einem falschen Ergebnis. Vermeide dunkle, überbelichtete oder unscharfe Bilder. Passt das Ergebnis nicht, versuche es mit diesen Tipps noch einmal.',
        title: 'Wie bestimme ich eine Pflanze?',
      },
      section2: {
        description:
          'Versuche es mit einem anderen Foto, vielleicht aus einem anderen Blickwinkel. Achte darauf, dass deine Pflanze deutlich zu sehen und die einzige im Bild ist. Geh an eine hellere Stelle und so weit zurück, dass die ganze Pflanze ins Bild passt. Noch immer kein Treffer? Du findest deine Pflanze auch selbst: Gib einfach ihren Namen in die Pflanzensuche ein.',
        title: 'Meine Pflanze wird nicht erkannt',
      },
      section3: {
        description:
          'Unsere Datenbank kennt über 20.000 Arten – von Zimmerpflanzen und Gartenblumen bis zu Flechten und Moosen. Verdlet bestimmt auch Bäume, Sträucher und Sukkulenten, ist also ein guter Begleiter für den nächsten Spaziergang. Einigen Pflanzen fehlen noch eine ausführliche Beschreibung oder Pflegetipps, doch unsere Experten ergänzen laufend neue. Wenn du eine Frage oder eine Idee hast oder deine Lieblingspflanze nicht findest, schreib uns gern an {{ contactAddress }}.',
        title: 'Wie viele Pflanzen kann Verdlet bestimmen?',
      },
      section4: {
        description:
          'In „Mein Garten“ zeigt dir der Reiter „Aufgaben“, welche Pflanzen dich heute oder an einem anderen Tag brauchen. Schalte bei einer Aufgabe „Automatisch erinnern“ ein, und du bekommst eine Push-Benachrichtigung, wenn es so weit ist.',
        title: 'Wie sehe ich schnell, welche Pflanze mich braucht?',
      },
      section5: {
        description: 'Den Pflegeplan änderst du auf der Seite der Pflanze oder bei den Erinnerungen.',
        title: 'Wie ändere ich den Pflegeplan?',
      },
      section6: {
        description: 'Schreib uns, was du dir wünschst, und wir entwickeln Verdlet entsprechend weiter.',
        title: 'Mir fehlt eine Funktion',
      },
    },
    signUpCard: {
      subtitle: 'Registriere dich\noder melde dich an',
      title: 'Registrieren',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Damit es deinen Pflanzen gut geht!',
    welcomeVerdlet: 'Willkommen bei Verdlet',
  },
  identification: {
    switchCamera: 'Kamera wechseln',
    addPlantModal: {
      cameraSubtitle: 'Bestimme Bäume, Blumen und mehr',
      cameraTitle: 'Foto aufnehmen',
      gallerySubtitle: 'Lade ein Bild deiner Pflanze hoch',
      galleryTitle: 'Aus der Galerie wählen',
      title: 'Pflanze hinzufügen',
    },
    cameraFeatureType: {
      multiple: 'Mehrere',
      single: 'Bestimmen',
    },
    disease: {
      askExpert: 'KI-Botaniker fragen',
      exploreDisease: 'Krankheiten entdecken',
      noResult: {
        resultCardTitle:
          'Krankheit nicht gefunden?\nWechsle zu <0>{{ redirectPageName }}</0> oder versuche es erneut.',
        subtitle: 'Nichts gefunden.\nVersuche es mit einer neuen Suche.',
        title: 'Keine Ergebnisse für Krankheiten',
      },
      search: {
        headerTitle: 'Häufige Probleme',
        placeholder: 'Nach Problemen suchen',
        redirectPageName: 'Kamera',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Erneut identifizieren',
      defaultSubtitle: 'Verwenden Sie die folgenden Tipps zur besseren Identifizierung',
      defaultTitle: 'Keine Identifizierungsergebnisse',
      disease: 'Wir konnten keine Krankheiten finden',
      plant: 'Wir konnten Ihre Pflanze nicht identifizieren',
    },
    noResult: {
      redirectPageName: 'Suchen',
      resultCardTitle:
        'Pflanze nicht gefunden?\nWechsle zu <0>{{ redirectPageName }}</0> oder versuche es erneut.',
      subtitle: 'Nichts erkannt. Bitte versuche es mit einem anderen Foto oder suche nach dem Namen.',
      title: 'Keine Identifikationsergebnisse',
    },
    scanTypes: {
      disease: 'Krankheit',
      mushroom: 'Pilz',
      plant: 'Pflanze',
      toxicity: 'Giftigkeit',
      tree: 'Baum',
      weed: 'Unkraut',
    },
    tips: {
      subtitle: 'Gib deiner Pflanze genug Platz im Bild',
      title: 'Tipps zum Bestimmen',
      'unchecked-1': 'Zu nah',
      'unchecked-2': 'Zu weit weg',
      'unchecked-3': 'Mehrere Arten',
    },
    tutorial: {
      multiple: {
        subtitle: 'Gib deiner Pflanze auf jedem Foto genug Platz',
        title: 'Mehrere Fotos',
      },
      mushroom: {
        subtitle: 'Gib dem Pilz genug Platz im Bild',
        title: 'Pilz bestimmen',
      },
      single: {
        subtitle: 'Richte die Pflanze im Rahmen aus, um sie zu bestimmen und mehr zu erfahren',
        title: 'Pflanze in die Mitte',
      },
    },
  },
  process: {
    description: 'Unsere KI sieht sich deine Pflanze an',
    step1: 'Bild wird analysiert',
    step2: 'Blätter werden erkannt',
    step3: 'Pflanze wird bestimmt',
    title: 'Wir scannen für dich',
  },
  potentialResults: {
    dislike: 'Gefällt mir nicht',
    feedbackQuestion: 'Bist du mit den Ergebnissen zufrieden?',
    feedbackSubtitle: 'Danke für das Feedback!',
    like: 'Gefällt mir',
    subtitle: 'Die {{ count }} ähnlichsten Pflanzen sind aufgelistet',
    title: 'Mögliche Treffer',
    questionnaire: {
      subtitle: 'So können wir besser werden',
      title: 'Feedback senden',
      options: {
        '1': 'Meine Pflanze wurde nicht erkannt.',
        '2': 'Mir fehlen Infos zur Pflanze.',
        '3': 'Die Funktion wirkt unfertig.',
        '4': 'Es hat zu lange gedauert.',
        '5': 'Das Abo lohnt sich nicht.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Pflegebedarf',
    pestsAndDisease: 'Schädlinge und Krankheiten',
    saveToMyGarden: 'In meinem Garten speichern',
    scientificClassifications: 'Botanische Einordnung',
    careGuide: {
      optimalCare: 'Optimale Pflege',
      plantCare: 'Pflanzenpflege',
    },
    careSettings: {
      allowLocation: 'Standort erlauben',
      allowLocationDescription:
        'Damit Verdlet notieren kann, wo deine Pflanze steht, erlaube den Standort in den Einstellungen deines Telefons.',
      goToSettings: 'Zu den Einstellungen',
      plantGroup: 'Pflanzengruppe',
      remove: 'Diese Pflanze entfernen',
      removeConfirmMessage: 'Bist du sicher, dass du die Pflanze entfernen möchtest?',
      removeSuccess: 'Pflanze wurde entfernt',
      retire: 'Aus dem Garten nehmen',
      retireConfirmMessage: 'Bist du sicher, dass du die Pflanze entfernen möchtest?',
      retireSuccess: 'Pflanze wurde entfernt',
      schedule: 'Pflegeplan',
      settings: 'Pflegeeinstellungen',
      warningTitle: 'Warnung',
      location: {
        subtitle: 'Wo steht deine Pflanze?',
        title: 'Standort der Pflanze',
      },
      waterCalculator: {
        subtitle: 'Wie viel Wasser braucht sie?',
        title: 'Wassermenge',
      },
    },
    classificationsKeys: {
      class: 'Klasse',
      family: 'Familie',
      genus: 'Gattung',
      order: 'Ordnung',
      phylum: 'Stamm',
    },
    notes: {
      editNote: 'Notiz bearbeiten',
      placeholder: 'Schreiben Sie hier Ihre Notiz',
      uploading: 'Ihre Notiz wird erstellt',
      editNoteOptions: {
        deleteMessage: 'Sind Sie sicher, dass Sie diese Notiz löschen möchten?',
        deleteSuccess: 'Notiz gelöscht',
        description: 'Was möchten Sie tun?',
      },
      empty: {
        subtitle: 'Die Geschichte Ihrer Pflanze beginnt gerade erst.\nHalten Sie fest, wie sie wächst!',
        title: 'Keine Notizen',
      },
    },
    pagerTitles: {
      careGuide: 'Pflege',
      plantInfo: 'Infos',
      plantNotes: 'Notizen',
    },
    quickInfo: {
      title: 'Auf einen Blick',
      sections: {
        depth: 'Pflanztiefe',
        frost: 'Frost',
        germination: 'Keimung',
        harvest: 'Ernte',
        matureHeight: 'Wuchshöhe',
        season: 'Saison',
        soilPh: 'Boden-pH',
        spacing: 'Pflanzabstand',
        sun: 'Sonne',
        water: 'Wasser',
      },
    },
    saveToGarden: {
      success: 'Pflanze zu {{ groupName }} hinzugefügt',
    },
    sections: {
      articles: 'Artikel',
      culture: 'Anbau',
      faq: 'FAQ',
      overview: 'Überblick',
      requirements: 'Ansprüche',
    },
    toxicity: {
      nonToxic: 'Ungiftig',
      poisonous: 'Giftig',
      poisonousToAnimals: 'Giftig für Tiere',
      poisonousToHumans: 'Giftig für Menschen',
      safe: 'Nicht giftig',
      safeToAnimals: 'Ungiftig für Tiere',
      safeToHumans: 'Ungiftig für Menschen',
      toxic: 'Giftig',
    },
    disclaimerCard: {
      content:
        'Angaben zur Giftigkeit können fehlerhaft sein. Verlass dich nicht allein auf Verdlet und iss keine Pflanze, ohne vorher eine Fachperson zu fragen.',
      title: 'Achtung',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Diese Diagnose stützt sich auf deine Fotos und kann falsch sein. Prüfe bitte, ob die Symptome wirklich zur Diagnose passen, bevor du deine Pflanze behandelst.',
    subtitle: 'Krankheiten',
    sections: {
      overview: 'Überblick',
    },
  },
  mushroomDetail: {
    disclaimer: 'Verlass dich nie auf eine einzige Quelle, bevor du einen Pilz isst oder anfasst.',
    characteristics: {
      hymeniumattachment: 'Lamellenansatz',
      hymeniumtype: 'Art der Fruchtschicht',
      mushroomcapshape: 'Hutform',
      mushroomecologicaltype: 'Lebensweise',
      sporeprintcolor: 'Sporenpulverfarbe',
      stipecharacter: 'Stielmerkmale',
      title: 'Merkmale',
    },
    toxicity: {
      edibility: 'Essbarkeit',
      notPoisonous: 'Ungiftig',
      notSafeToEat: 'Nicht essbar',
      poisonous: 'Giftig',
      safeToEat: 'Essbar',
      toxicity: 'Giftigkeit',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Diese Bestimmung und die Angaben zur Giftigkeit dienen nur zur Orientierung und können ungenau sein. Iss oder berühre eine Pflanze nie allein aufgrund dieses Ergebnisses. Lass es immer von einer Fachperson bestätigen, bevor du eine Pflanze für Mensch, Tier oder Umwelt als unbedenklich ansiehst.',
    disclaimerSafe:
      'Wir können nicht garantieren, dass Bestimmung und Einstufung stimmen, auch wenn das Foto perfekt zu passen scheint. Lass beides von einer Fachperson bestätigen, bevor du die Pflanze anfasst, isst oder andere mit ihr in Kontakt kommen lässt.',
  },
  myGarden: {
    allPlants: 'Alle meine Pflanzen',
    maxPlantCount:
      'Deine Gruppe hat die maximale Pflanzenanzahl erreicht. Erstelle eine neue Gruppe oder entferne vorhandene Pflanzen aus der Gruppe',
    chooseGarden: {
      description:
        'Ordne deine Pflanzen nach Standort oder Pflegeplan, dann behältst du leichter den Überblick.',
      title: 'Garten wählen',
    },
    createGroup: {
      description: 'Schaffe Plätze, an denen deine Pflanzen stehen und wachsen',
      inputPlaceholder: 'Gruppenname',
      inputTitle: 'Gruppe erstellen',
      success: '{{ groupName }} erstellt.',
      title: 'Neue Gruppe erstellen',
      errors: {
        alreadyExists: 'Der Gruppenname ist bereits vergeben!',
        maxGroupError:
          'Dein Garten hat die maximale Anzahl an Gruppen erreicht. Lösche eine Gruppe, um fortzufahren.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Erste Pflanze hinzufügen',
      description:
        'Hier kümmerst du dich um deine Pflanzenfamilie, findest Pflegetipps und siehst ihr beim Wachsen zu.',
      title: 'Dein Garten ist noch leer',
    },
    emptyGroup: {
      addFirstPlant: 'Erste Pflanze hinzufügen',
      description: 'Füge die erste Pflanze hinzu und leg los.',
      title: 'Die Gruppe ist leer',
    },
    groupOptions: {
      addNewPlant: 'Pflanze zur Gruppe hinzufügen',
      description: 'Was möchtest du mit deinem Garten machen?',
      editGroup: 'Gruppe umbenennen',
      editGroupName: {
        placeholder: 'Gruppennamen eingeben',
        success: 'Gruppenname wurde zu {{ newGroupName }} geändert',
        title: 'Gruppe umbenennen',
        error: {
          alreadyExists: 'Der Gruppenname ist bereits vergeben!',
        },
      },
      removeGroup: {
        success: 'Gruppe {{ groupName }} wurde entfernt',
        title: 'Gruppe löschen',
        alert: {
          message: 'Bist du sicher, dass du diese Gruppe löschen möchtest?',
          title: 'Warnung',
        },
      },
    },
    groups: {
      addPlant: 'Pflanze hinzufügen',
      newGroup: 'Neue Gruppe',
      plants: 'Pflanzen',
      title: 'Gruppe',
    },
    plantOptions: {
      changeGroup: 'Gruppe wechseln',
      deletePlant: 'Pflanze löschen',
      description: 'Was möchtest du mit deiner Pflanze machen?',
      editName: {
        placeholder: 'Pflanzennamen eingeben',
        success: 'Pflanzenname wurde zu {{ newPlantName }} geändert',
        title: 'Umbenennen',
        error: {
          alreadyExists: 'Der Pflanzenname ist bereits vergeben!',
        },
      },
      removeFromGroup: {
        success: 'Pflanze wurde entfernt',
        title: 'Aus der Gruppe entfernen',
        alert: {
          message: 'Bist du sicher, dass du die Pflanze entfernen möchtest?',
          title: 'Warnung',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Wir speichern {{ plantName }} in Ihrer Liste',
      title: 'Pflanze wird gespeichert',
    },
    snapHistory: {
      cancel: 'Abbrechen',
      delete: 'Löschen',
      deleteSuccess: 'Bestimmung wurde gelöscht.',
      deleteWarningMessage: 'Bist du sicher, dass du die Bestimmung löschen möchtest?',
      deleteWarningTitle: 'Warnung',
      loading: 'Vorherige Schnappschüsse werden geladen...',
      title: 'Schnappschüsse',
      noSnap: {
        buttonTitle: 'Pflanze bestimmen',
        subtitle: 'Fotografiere Pflanzen in deiner Umgebung und finde heraus, wie sie heißen.',
        title: 'Noch keine Schnappschüsse',
      },
    },
    tabs: {
      garden: 'Mein Garten',
      history: 'Verlauf',
      tasks: 'Aufgaben',
    },
    tasks: {
      addFirstPlant: 'Erste Pflanze hinzufügen',
      addFirstTask: 'Erste Aufgabe hinzufügen',
      addTask: 'Aufgabe hinzufügen',
      nextTask: 'Nächste Aufgabe: {{date}}',
      noPlantDescription: 'Füge deine erste Pflanze hinzu und kümmere dich jeden Tag ein wenig um sie',
      noPlantTitle: 'Du hast keine Aufgaben',
      noTaskDescription: 'So vergisst du nie, dich um deine Pflanzen zu kümmern',
      noTaskForThisDayDescription: 'Füge eine Erinnerung hinzu und bleib bei deiner Pflegeroutine',
      noTaskForThisDayTitle: 'Du hast an diesem Tag keine Aufgaben',
      noTaskForTodayDescription: 'Du kannst aber eine neue anlegen oder nachsehen, was als Nächstes ansteht',
      noTaskForTodayTitle: 'Keine Aufgaben an diesem Tag',
      noTaskTitle: 'Leg deine ersten Aufgaben an',
      tasksCompleted: 'Aufgaben erledigt.',
      todayCompleted: 'Heute erledigt',
      createTask: {
        autoReminders: 'Automatisch erinnern',
        autoRemindersDescription: 'Benachrichtige mich, wenn eine Pflanze mich braucht',
        deleteTask: 'Aufgabe löschen',
        remindMeAbout: 'Erinnere mich an',
        repeat: 'Wiederholen',
        selectPlant: 'Pflanze auswählen',
        time: 'Uhrzeit',
        title: 'Aufgabe erstellen',
        reminders: {
          cutting: 'Schneiden',
          fertilizing: 'Düngen',
          misting: 'Besprühen',
          rotating: 'Drehen',
          watering: 'Gießen',
        },
        repeatTime: {
          days: 'Tage',
          months: 'Monate',
          weeks: 'Wochen',
        },
      },
      editTask: {
        title: 'Aufgabe bearbeiten',
      },
    },
  },
  plantCare: {
    cutting: 'Schneiden',
    fertilizing: 'Düngen',
    misting: 'Besprühen',
    rotating: 'Drehen',
    watering: 'Gießen',
  },
  vacationMode: {
    perfectForYou:
      'Ihre Pflanzen bleiben zu Hause, während Sie verreisen? Dann ist dieser Modus genau richtig für Sie!',
    tryItNow: 'Jetzt ausprobieren!',
    turnOff: 'Ausschalten',
    turnOffVacationMode: 'Urlaubsmodus ausschalten',
    turnOffVacationModeDescription:
      'Der Urlaubsmodus endet am {{ endDate }}. Sind Sie sicher, dass Sie ihn ausschalten möchten?',
    vacationMode: 'Urlaubsmodus',
    welcomeTo: 'Willkommen im',
    step1: {
      subtitle: 'Wählen Sie, wie lange Sie weg sind',
      title: 'SCHRITT 1',
    },
    step2: {
      readyInMoment: 'Gleich fertig',
      subtitle: 'Sehen Sie sich den Pflegeplan an',
      title: 'SCHRITT 2',
      totalDays: 'Tage insgesamt: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Genießen Sie Ihren sorgenfreien Urlaub',
      modeSet: 'Der Urlaubsmodus ist an!',
      subtitle: 'Teilen Sie den Pflegeplan',
      title: 'SCHRITT 3',
    },
  },
  notifications: {
    allow: 'Benachrichtigungen erlauben',
    description:
      'Erlaube Benachrichtigungen, damit du nichts vergisst – weder Gießen noch Düngen noch andere wichtige Aufgaben für gesunde Pflanzen.',
    title: 'Verpasse keine Erinnerung',
  },
  askBotanist: {
    aiChatHeaderTitle: 'KI-Botaniker',
    askBotanist: 'Botaniker fragen',
    bannerTitle: 'Sofort Expertenrat für deine Pflanzen—gesteuert von KI, geschätzt von Botanikern.',
    camera: 'Kamera',
    chatExport: 'Chat-Export',
    noImageUploadCredit:
      'Du hast keine Chat-Bilder mehr, deshalb wird dein Foto nicht an den KI-Botaniker gesendet. Deine Frage kannst du trotzdem als Text stellen.',
    photos: 'Fotos',
    welcomeMessage:
      'Hallo! Frag mich alles, was du über deine Pflanzen wissen möchtest. Es geht ums Gießen, um Licht oder Schädlinge? Ich helfe dir, damit deine Pflanzen prächtig gedeihen.',
    attachmentError: {
      description: 'Bitte lade ein Dokument hoch, das weniger als 10 MB groß ist',
      submit: 'Erneut hochladen',
      title: 'Ein Fehler ist aufgetreten',
    },
    card: {
      headerSubtitle: 'Frag den Botaniker',
      headerTitle: 'Expertenhilfe',
      subtitle: 'Hol dir Rat vom Experten',
      title: 'Unbegrenzt chatten',
    },
    chat: {
      placeholder: 'Gib etwas ein ...',
    },
    exportError: {
      description: 'Chat-Export fehlgeschlagen',
      title: 'Ein Fehler ist aufgetreten',
    },
    inbox: {
      aiBotanist: 'KI-Botaniker',
      deleteAlert: 'Bist du sicher, dass du diesen Chat löschen möchtest?',
      title: 'Mein Postfach',
      empty: {
        subtitle: 'Sobald du mit der KI sprichst, findest du deine Unterhaltungen hier.',
        title: 'Keine Chats',
      },
    },
    newQuestion: {
      title: 'Neue Frage',
      titleLength: '3 bis 40 Zeichen',
      fields: {
        email: {
          label: 'E-Mail',
          placeholder: 'Deine E-Mail-Adresse',
        },
        photos: {
          label: 'Fotos',
        },
        plantType: {
          label: 'Pflanze',
          text: 'Auswählen',
        },
        question: {
          label: 'Frage',
          placeholder: 'Deine Frage',
        },
        title: {
          label: 'Titel',
          placeholder: 'Titel der Frage',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Pflanze suchen',
    },
    sections: {
      category: 'Nach Kategorie stöbern',
      gardeningTips: 'Gartentipps',
      harvest: 'Ernte zu Hause',
      plantTools: 'Pflanzenhelfer',
      suggestions: 'Vorschläge',
      trending: 'Im Trend',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Pflanzen, Blumen, Bäume',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Schlechte Nachbarn',
      companionPlants: 'Gute Nachbarn',
      diseases: 'Krankheiten',
      info: 'Infos',
      nutrition: 'Nährwerte',
      overview: 'Überblick',
      pests: 'Schädlinge',
      quickInfo: 'Auf einen Blick',
      varieties: 'Sorten',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Quiz starten! >',
    sectionDescription: 'Wie viel Botaniker steckt in dir?',
    sectionTitle: 'Wochenquiz',
    unavailableTitle: 'Du hast das Quiz geschafft. Das nächste gibt es am Montag.',
    wrongSubtitle: 'Vielleicht beim nächsten Mal...',
    wrongTitle: 'Kopf hoch',
    intro: {
      banner: 'Quiz der Woche {{ week }}',
      subtitle: 'Dieses Quiz besteht aus 3 Fragen.',
      title: 'Willkommen beim',
    },
    result: {
      description1: 'Sie haben {{ correctCount }}/{{ totalCount }} richtig beantwortet.',
      description2: 'Nächstes Mal beantworten Sie bestimmt alle richtig.',
      subtitle: 'Sie haben das Quiz dieser Woche geschafft',
    },
  },
  waterCalculator: {
    great: 'Super!',
    letsStart: "Los geht's",
    search: {
      headerTitle: 'Beliebte Pflanzen',
    },
    step1: {
      subtitle: 'Ein paar Fragen, und du weißt, wie viel Wasser deine Pflanze braucht',
      title: 'Wasserrechner',
    },
    step2: {
      title: 'Wo steht deine Pflanze?',
      area: {
        indoor: {
          subtitle: 'Wohnzimmer, Küche, Schlafzimmer usw.',
          title: 'Drinnen',
        },
        outdoor: {
          subtitle: 'Nur im Garten',
          title: 'Draußen',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Weiß ich nicht',
      title: 'Wie feucht ist die Luft um die Pflanze?',
    },
    step4: {
      dontKnowButtonTitle: 'Weiß ich nicht',
      title: 'Wie warm ist es bei der Pflanze?',
    },
    step5: {
      dontKnowButtonTitle: 'Weiß ich nicht',
      title: 'Welchen Durchmesser hat der Topf?',
    },
    step6: {
      subtitle: 'PS: Der Bedarf hängt von Topf, Erde, Licht, Jahreszeit und Standort ab.',
      title: 'braucht deine Pflanze',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Ändern Sie die Filter, um mehr Ergebnisse zu sehen',
    noMatchingPlantsTitle: 'Keine passenden Pflanzen',
    title: 'Pflanzenfinder',
    banner: {
      subtitle: 'Finden Sie die Pflanzen, die zu Ihnen passen!',
      title: 'Die perfekte Pflanze',
    },
    loading: {
      message: 'Ihre Pflanzenliste wird erstellt...',
      title: 'Passende Pflanze',
    },
    result: {
      title: 'Passende Pflanze ({{ count }})',
    },
    sections: {
      plantType: 'Pflanzenart',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Aktueller Wert',
      helpText:
        'Der Lichtmesser zeigt, wie hell es dort ist, wo deine Pflanze steht. Dafür nutzt er deine Kamera und ihre Belichtungswerte. Tageslicht und Kunstlicht unterscheidet er an Farbtemperatur und Spektrum. Auch für Pflanzen sind sie nicht dasselbe, denn sie leben von Teilen des Lichts, die unser Auge kaum bemerkt. Eine Lampe, die dir hell vorkommt, kann einer Pflanze deshalb viel weniger geben als das Licht vom Fenster. Miss nur bei Tag, dann kannst du dich auf den Wert verlassen.',
      label: 'Licht',
      title: 'Am genauesten misst du zwischen 10 und 19 Uhr.',
      state: {
        dark: 'Dunkel',
        fullSun: 'Volle Sonne',
        partSun: 'Halbschatten',
        shade: 'Schatten',
      },
    },
  },
  onboarding: {
    hardRateText: 'Zeige deine Liebe, indem du uns eine Bewertung im {{ storeName }} gibst.',
    hardRateTitle: 'Hilf uns wachsen',
    getStartedLoginModal: {
      haveAccount: 'Ich habe schon ein Konto',
      title: 'Willkommen bei Verdlet! Sind Sie bereit, die Gartenarbeit zu erkunden?',
    },
    getStartedV2: {
      description: 'Erkenne <0>{{ moreThan }}</0> Pflanzen mit 88 % Genauigkeit',
      descriptionStep2: 'und rechtzeitige Erinnerungen!',
      highlightKey: 'mehr als 3.000',
      title: 'Willkommen bei Verdlet',
      titleStep2: 'Pflege für deine Pflanzen',
    },
    getStarted: {
      description: 'Erkenne <0>{{ moreThan }}</0> Pflanzen mit 88 % Genauigkeit',
      highlightKey: 'mehr als 3.000',
      title: 'Willkommen bei Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Foto machen, Pflanze bestimmen!',
      },
    },
    step2: {
      step2v1: {
        title: 'Pflegeanleitungen für jede Pflanze',
      },
    },
    step3: {
      step3v1: {
        title: 'Erinnerungen zur rechten Zeit!',
      },
    },
    weed: {
      step1: {
        title: 'Mach aus trockenem Rasen sattes Grün!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Tippe hier, um deine erste Pflanze zu bestimmen! Nimm unsere Beispielpflanze oder mach ein eigenes Foto',
    tooltipTapHere: 'Jetzt hier tippen!',
    tooltipTitle: 'Bestimme deine Pflanze!',
    tooltipWhichPlant: 'Möchtest du wissen, welche Pflanze das ist?',
    step1: {
      description:
        'Identifiziere die Pflanze, die wir für dich vorbereitet haben, um zu sehen, wie schnell und einfach Verdlet ist.',
      title: 'Wir haben eine Pflanze für dich',
      tryExample: 'Mit einem Beispiel testen',
      tryReal: 'Meine eigene Pflanze bestimmen',
    },
  },
};
