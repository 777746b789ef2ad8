/*
 * Supplies the Polish interface text as one nested object of plain strings, grouped by screen or
 * feature, with no logic of its own. The dayjs import is there for its side effect: loading it
 * registers the Polish month and weekday names and date formats with dayjs, so that dates can be
 * formatted in Polish beside these texts. Registering does not make Polish the active dayjs
 * locale; that takes a separate call. The TranslationSet import is type-only and vanishes at
 * compile time, so loading Polish does not pull in the English module through it. Callers reach a
 * text by its key path, such as auth.validation.emailInvalid.
 */
import 'dayjs/locale/pl';

import type { TranslationSet } from './en';

/**
 * The TranslationSet annotation ties the key tree to the English module, so a key that type
 * requires cannot be dropped here without a type error. Translate values only: keys, {{ }} names
 * and numbered tags are matched by name or number. With correctCount 2 and totalCount 3,
 * weeklyQuiz.result.description1 reads "Odpowiedziałeś poprawnie 2/3." In auth.confirmationText,
 * tags 0, 1 and 2 wrap privacy, terms and subscription in that order; they may move within the
 * sentence but must keep their numbers. Inserted words need the right case:
 * identification.disease.search.redirectPageName is the genitive "aparatu" because it suits
 * "Przejdź do". Each \n is a deliberate line break.
 */
export const plTranslations: TranslationSet = {
  common: {
    add: 'Dodaj',
    added: 'Dodano',
    appName: 'Verdlet',
    attention: 'Uwaga',
    back: 'Powrót',
    cancel: 'Anuluj',
    close: 'Zamknij',
    complete: 'Zakończ',
    congratulations: 'Gratulacje',
    continue: 'Kontynuuj',
    create: 'Utwórz',
    delete: 'Usuń',
    done: 'Gotowe',
    edit: 'Edytuj',
    error: 'Błąd',
    every: 'Co',
    get: 'Otwórz',
    getStarted: 'Rozpocznij',
    goToLearn: 'Dowiedz się więcej >',
    gotIt: 'Rozumiem!',
    help: 'Pomoc',
    imageLoadError: 'Nie można załadować obrazu.',
    loading: 'Wczytywanie',
    learnMore: 'Dowiedz się więcej',
    next: 'Następne',
    notNow: 'Nie teraz',
    ok: 'OK',
    question: 'Pytanie',
    reset: 'Resetuj',
    retake: 'Wykonaj ponownie',
    save: 'Zachowaj',
    select: 'Wybierz',
    settings: 'Ustawienia',
    share: 'Udostępnij',
    showLess: 'Pokaż mniej',
    showMore: 'Pokaż więcej',
    skip: 'Pomiń',
    start: 'Start',
    submit: 'Wyślij',
    success: 'Sukces',
    tryAgain: 'Spróbuj ponownie',
    tryAgainLater: 'Spróbuj później',
    undo: 'Cofnij',
    use: 'Użyj',
    viewAll: 'Pokaż wszystko',
    warning: 'Uwaga',
    week: 'Tydzień',
  },
  tabBarRoutes: {
    'ask-botanist': 'Zapytaj botanika',
    home: 'Strona główna',
    'my-garden': 'Mój ogród',
    profile: 'Profil',
  },
  search: {
    placeholder: 'Wyszukaj rośliny i kwiaty',
    noResult: {
      redirectPageName: 'Zidentyfikuj roślinę',
      resultCardTitle:
        'Nie możesz znaleźć rośliny, której szukasz?\nPrzejdź do <0>{{ redirectPageName }}</0>',
      subtitle: 'Brak wyników dla {{ query }}.\nSpróbuj wyszukać ponownie.',
      title: 'Brak wyników',
    },
  },
  quickActions: {
    identify: 'Zidentyfikuj roślinę',
  },
  forceUpdate: {
    message:
      'Uruchomiliśmy nową i udoskonaloną wersję Verdlet. Aby odblokować pełny potencjał Verdlet, zaktualizuj obecnie używaną wersję.',
    submit: 'Zaktualizuj teraz',
    title: 'Wymagana aktualizacja',
  },
  offlineBlocker: {
    description: 'Wygląda na to, że jest problem z twoim połączeniem. Sprawdź status swojej sieci',
    title: 'Jesteś offline',
  },
  maintenance: {
    subtitle:
      'Ze względu na duże natężenie ruchu, Verdlet jest tymczasowo niedostępny. Pracujemy ciężko, aby szybko powrócić. Dziękujemy za cierpliwość!',
    title: 'Trwają prace techniczne',
  },
  errorBoundary: {
    description: 'Mamy chwilowy problem. Spróbuj ponownie.',
    mailBody: 'Opisz poniżej napotkany błąd.',
    reportMailSubject: 'Zgłoszenie błędu',
    sendMail: 'Wyślij e-mail',
    title: 'Ojej! Wystąpił błąd',
    tryAgain: 'Spróbuj ponownie',
  },
  detail: {
    articles: 'Artykuły',
  },
  letUsKnow: {
    redirectTitle: 'Powiadom nas!',
    title:
      'Czy informacje dotyczące tej rośliny są nieprawidłowe lub niedokładne? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Narzędzia do opieki\nnad Twoją rośliną',
    title: 'Nasze narzędzia',
    askBotanist: {
      subtitle: 'Uzyskaj poradę eksperta',
      title: 'Zapytaj botanika',
    },
    lightMeter: {
      subtitle: 'Zmierz ilość światła',
      title: 'Światłomierz',
    },
    waterCalculator: {
      subtitle: 'Oblicz zapotrzebowanie twoich roślin na wodę',
      title: 'Kalkulator wody',
    },
  },
  plantTools: {
    askBotanist: 'Zapytaj botanika',
    diseaseIdentifier: 'Identyfikator chorób',
    lightMeter: 'Światłomierz',
    mushroomIdentifier: 'Identyfikator grzybów',
    plantFinder: 'Wyszukiwarka roślin',
    plantIdentifier: 'Identyfikator rośliny',
    toxicityIdentifier: 'Identyfikator toksyczności',
    treeIdentifier: 'Identyfikator drzew',
    waterMeter: 'Kalkulator wody',
    weedIdentifier: 'Identyfikacja chwastów',
  },
  permissions: {
    cameraPermissionDescription:
      'Dostęp do aparatu jest potrzebny, aby zrobić zdjęcie rośliny i rozpoznać jej gatunek',
    cameraPermissionTitle: 'Verdlet chciałby uzyskać dostęp do aparatu',
    locationPermission: 'Potrzebujemy dostępu do lokalizacji, aby pokazać pogodę wokół ciebie',
    openSettings: 'Otwórz ustawienia',
  },
  location: {
    unavailable: 'Lokalizacja niedostępna',
  },
  auth: {
    alreadyHaveAccount: 'Masz już konto?',
    confirmationText:
      'Tworząc konto, zgadzam się z <0>Polityką Prywatności</0>, <1>Regulaminem Usługi</1> oraz <2>Polityką Subskrypcyjną</2>.',
    email: 'Adres e-mail',
    failedToAppleSignIn: 'Nie udało się zalogować przez Apple',
    failedToFacebookSignIn: 'Nie udało się zalogować przez Facebook',
    failedToGoogleSignIn: 'Nie udało się zalogować przez Google',
    forgotPassword: 'Zapomniałem hasła',
    fullName: 'Imię i nazwisko',
    logIn: 'Zaloguj się',
    login: 'Zaloguj się',
    orContinueWith: 'lub kontynuuj za pomocą',
    password: 'Hasło',
    rePassword: 'Powtórz hasło',
    signUp: 'Zarejestruj się',
    showPassword: 'Pokaż hasło',
    signUpMotto: 'Bądź zawsze blisko swoich roślin!',
    failedToLogin: 'Nie udało się zalogować',
    deleteAccount: {
      description:
        'Przykro nam, że odchodzisz. Czy na pewno chcesz usunąć konto? Po potwierdzeniu Twoje dane znikną na zawsze.',
      logInAgain: 'Aby usunąć konto, najpierw zaloguj się ponownie.',
      title: 'Usuń konto',
      reason: {
        alert: {
          message: 'Czy na pewno chcesz usunąć konto? Tej operacji nie można cofnąć.',
          title: 'Usuń konto',
        },
        options: {
          '1': 'Aplikacja nie spełniła moich oczekiwań',
          '2': 'Za mała dokładność',
          '3': 'Znalazłem lepszą alternatywę',
          '4': 'Za mało funkcji',
          '5': 'Trudna w obsłudze',
          '6': 'Problemy z płatnościami lub zwrotami',
          '7': 'Inny powód',
        },
      },
    },
    resetPassword: {
      description:
        'Wpisz adres e-mail, którego użyłeś do założenia konta. Wyślemy ci link do zresetowania hasła.',
      descriptionAfterSubmit:
        'Sprawdź skrzynkę: czeka tam link do zresetowania hasła. Postępuj zgodnie z instrukcją, ustaw nowe hasło i odzyskaj dostęp.',
      sendLink: 'Wyślij link',
      title: 'Zresetuj hasło',
    },
    socials: {
      apple: 'Kontynuuj z Apple',
      facebook: 'Kontynuuj z Facebook',
      google: 'Kontynuuj z Google',
      mail: 'Kontynuuj przez e-mail',
    },
    validation: {
      agreementRequired: 'Proszę zaakceptować regulamin',
      emailAlreadyInUse: 'Ten e-mail jest już zajęty!',
      emailInvalid: 'Proszę wprowadzić prawidłowy adres e-mail',
      emailRequired: 'Proszę wprowadzić adres e-mail',
      fullNameRequired: 'Proszę wprowadzić imię i nazwisko',
      invalidEmail: 'Adres e-mail jest nieprawidłowy',
      passwordMismatch: 'Hasła nie są takie same',
      passwordRequired: 'Proszę wprowadzić hasło',
      userNotFound: 'Ten e-mail nie jest zarejestrowany',
      weakPassword: 'Hasło jest zbyt słabe',
      wrongCredentials: 'E-mail lub hasło są nieprawidłowe',
    },
  },
  settings: {
    deleteAccount: 'Usuń konto',
    faq: 'FAQ',
    feedback: 'Opinia',
    location: 'Lokalizacja',
    logout: 'Wyloguj się',
    notifications: 'Powiadomienia',
    privacyPolicy: 'Polityka prywatności',
    rateUs: 'Oceń nas',
    termsOfUse: 'Warunki korzystania',
    userId: 'ID użytkownika',
    userIdCopied: 'Skopiowano ID użytkownika.',
    version: 'Wersja {{ version }}',
    faqSection: {
      section1: {
        description:
          'Zrób zdjęcie w dobrym świetle i zadbaj, aby roślina dobrze mieściła się w kadrze. Może to być kwiat, liść albo cała roślina. Unikaj kilku gatunków w jednym kadrze - może to prowadzić do błędnej identyfikacji. Omijaj zdjęcia ciemne, prześwietlone i nieostre. Jeśli wynik nie jest taki, jak trzeba, spróbuj ponownie z tymi wskazówkami.',
        title: 'Jak zidentyfikować roślinę?',
      },
      section2: {
        description:
          'Jeśli nie możesz zidentyfikować rośliny, spróbuj użyć innego zdjęcia.\nUwaga, upewnij się, że roślina jest wyraźnie widoczna i że jest jedyną rośliną na zdjęciu.\nSpróbuj przejść do lepszego oświetlenia, upewnij się, że roślina jest cała w kadrze i wyraźnie widoczna.\nW przypadku gdy to nie zadziała, możesz znaleźć roślinę ręcznie przez naszą wyszukiwarkę roślin.',
        title: 'Nie mogę zidentyfikować rośliny',
      },
      section3: {
        description:
          'Nasza baza zawiera ponad 20 000 gatunków roślin, od roślin doniczkowych i kwiatów ogrodowych po porosty i mchy. Możesz również użyć Verdlet do identyfikacji drzew, krzewów lub sukulentów. Niektóre rośliny nie mają jeszcze pełnego opisu ani porad, ale nasi eksperci stale dodają nowe informacje. Jeśli masz pytanie lub sugestię albo nie możesz znaleźć ulubionej rośliny, skontaktuj się z nami pod adresem {{ contactAddress }}.',
        title: 'Ile roślin potrafi zidentyfikować Verdlet?',
      },
      section4: {
        description:
          'Karta Zadania w sekcji Mój ogród pokazuje, które rośliny potrzebują cię dziś i w inne dni. Włącz w zadaniu Automatyczne przypomnienia, a Verdlet wyśle ci powiadomienie, gdy przyjdzie pora.',
        title: 'Jak szybko sprawdzić, które rośliny wymagają uwagi?',
      },
      section5: {
        description: 'Harmonogram opieki możesz zmienić na stronie rośliny lub na stronie przypomnień.',
        title: 'Jak zmienić harmonogram opieki?',
      },
      section6: {
        description: 'Pozostaw nam opinię, a zaktualizujemy Verdlet zgodnie z Twoimi życzeniami',
        title: 'Brakuje mi jakiejś funkcji',
      },
    },
    signUpCard: {
      subtitle: 'Zarejestruj się lub zaloguj się, jeśli już masz konto',
      title: 'Zarejestruj się',
    },
  },
  clipboard: {
    keepYourPlantsHappy: 'Niech Twoje rośliny będą szczęśliwe!',
    welcomeVerdlet: 'Witamy w aplikacji Verdlet',
  },
  identification: {
    switchCamera: 'Przełącz aparat',
    addPlantModal: {
      cameraSubtitle: 'Identyfikacja drzew, roślin itp.',
      cameraTitle: 'Wykonaj zdjęcie',
      gallerySubtitle: 'Prześlij zdjęcie rośliny',
      galleryTitle: 'Wybierz z Galerii',
      title: 'Dodaj roślinę',
    },
    cameraFeatureType: {
      multiple: 'Wiele zdjęć',
      single: 'Identyfikuj',
    },
    disease: {
      askExpert: 'Zapytaj SI Botanika',
      exploreDisease: 'Poznaj choroby',
      noResult: {
        resultCardTitle:
          'Nie możesz znaleźć choroby, której szukasz?\nPrzejdź do <0>{{ redirectPageName }}</0> lub spróbuj ponownie',
        subtitle: 'Nic nie znaleziono.\nSpróbuj wyszukać ponownie.',
        title: 'Nie znaleziono chorób',
      },
      search: {
        headerTitle: 'Częste problemy',
        placeholder: 'Szukaj problemów',
        redirectPageName: 'aparatu',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Zidentyfikuj ponownie',
      defaultSubtitle: 'Skorzystaj z poniższych wskazówek, aby uzyskać lepszy wynik',
      defaultTitle: 'Brak wyników identyfikacji',
      disease: 'Nie znaleźliśmy żadnych chorób',
      plant: 'Nie mogliśmy zidentyfikować Twojej rośliny',
    },
    noResult: {
      redirectPageName: 'Wyszukaj',
      resultCardTitle:
        'Nie możesz znaleźć rośliny, której szukasz?\nPrzejdź do <0>{{ redirectPageName }}</0> lub spróbuj ponownie',
      subtitle: 'Nic nie zidentyfikowano. Proszę spróbować innego zdjęcia lub wyszukać po nazwie.',
      title: 'Brak wyników identyfikacji',
    },
    scanTypes: {
      disease: 'Identyfikator chorób',
      mushroom: 'Grzyb',
      plant: 'Identyfikacja rośliny',
      toxicity: 'Toksyczność',
      tree: 'Drzewo',
      weed: 'Chwast',
    },
    tips: {
      subtitle: 'Zostaw roślinie miejsce w kadrze',
      title: 'Wskazówki do identyfikacji',
      'unchecked-1': 'Za blisko',
      'unchecked-2': 'Za daleko',
      'unchecked-3': 'Wiele gatunków',
    },
    tutorial: {
      multiple: {
        subtitle: 'Sfotografuj roślinę z kilku stron',
        title: 'Wiele zdjęć',
      },
      mushroom: {
        subtitle: 'Zostaw grzybowi miejsce w kadrze',
        title: 'Zidentyfikuj grzyb',
      },
      single: {
        subtitle: 'Ustaw roślinę w ramce, aby ją zidentyfikować i dowiedzieć się więcej',
        title: 'Roślina na środku',
      },
    },
  },
  process: {
    description: 'Analizujemy Twoją roślinę z AI',
    step1: 'Analizuję obraz',
    step2: 'Wykrywam liście',
    step3: 'Identyfikuję roślinę',
    title: 'Skanujemy dla Ciebie',
  },
  potentialResults: {
    dislike: 'Nie podoba mi się',
    feedbackQuestion: 'Czy jesteś zadowolony z wyników?',
    feedbackSubtitle: 'Dziękujemy za opinię!',
    like: 'Podoba mi się',
    subtitle: 'Wymieniono {{ count }} najbliższych roślin',
    title: 'Możliwe wyniki',
    questionnaire: {
      subtitle: 'Pomoże nam to ulepszyć aplikację',
      title: 'Wyślij opinię',
      options: {
        '1': 'Moja roślina nie została rozpoznana.',
        '2': 'Oczekiwałem więcej informacji.',
        '3': 'Funkcja wydaje się niedokończona.',
        '4': 'Oczekiwałem szybszych rezultatów.',
        '5': 'Subskrypcja nie jest warta ceny.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Wymagania dotyczące opieki',
    pestsAndDisease: 'Choroby i szkodniki',
    saveToMyGarden: 'Zapisz w moim ogrodzie',
    scientificClassifications: 'Klasyfikacja naukowa',
    careGuide: {
      optimalCare: 'Optymalna opieka',
      plantCare: 'Opieka nad rośliną',
    },
    careSettings: {
      allowLocation: 'Zezwól na lokalizację',
      allowLocationDescription:
        'Zezwól Verdlet na dostęp do lokalizacji w ustawieniach telefonu, aby zapisać, gdzie stoi Twoja roślina.',
      goToSettings: 'Przejdź do ustawień',
      plantGroup: 'Grupa roślin',
      remove: 'Usuń tę roślinę',
      removeConfirmMessage: 'Czy na pewno chcesz usunąć tę roślinę?',
      removeSuccess: 'Roślina usunięta',
      retire: 'Wycofaj roślinę',
      retireConfirmMessage: 'Czy na pewno chcesz wycofać tę roślinę?',
      retireSuccess: 'Roślina wycofana',
      schedule: 'Harmonogram opieki',
      settings: 'Ustawienia opieki',
      warningTitle: 'Uwaga',
      location: {
        subtitle: 'Gdzie stoi roślina?',
        title: 'Lokalizacja rośliny',
      },
      waterCalculator: {
        subtitle: 'Sprawdź, ile wody potrzebuje',
        title: 'Ilość wody',
      },
    },
    classificationsKeys: {
      class: 'Klasa',
      family: 'Rodzina',
      genus: 'Rodzaj',
      order: 'Rząd',
      phylum: 'Gromada',
    },
    notes: {
      editNote: 'Edytuj notatkę',
      placeholder: 'Wpisz tutaj swoją notatkę',
      uploading: 'Tworzymy Twoją notatkę',
      editNoteOptions: {
        deleteMessage: 'Czy na pewno chcesz usunąć tę notatkę?',
        deleteSuccess: 'Notatka usunięta',
        description: 'Wybierz działanie',
      },
      empty: {
        subtitle:
          'Historia Twojej rośliny dopiero się zaczyna.\nDodaj notatkę, aby śledzić jej wzrost i pielęgnację!',
        title: 'Brak notatek',
      },
    },
    pagerTitles: {
      careGuide: 'Poradnik opieki',
      plantInfo: 'O roślinie',
      plantNotes: 'Notatki',
    },
    quickInfo: {
      title: 'Szybkie informacje',
      sections: {
        depth: 'Głębokość',
        frost: 'Mróz',
        germination: 'Kiełkowanie',
        harvest: 'Zbiór',
        matureHeight: 'Docelowa wysokość',
        season: 'Sezon',
        soilPh: 'pH gleby',
        spacing: 'Rozstaw',
        sun: 'Słońce',
        water: 'Woda',
      },
    },
    saveToGarden: {
      success: 'Roślina dodana do {{ groupName }}',
    },
    sections: {
      articles: 'Artykuły',
      culture: 'Uprawa',
      faq: 'FAQ',
      overview: 'Informacje ogólne',
      requirements: 'Wymagania',
    },
    toxicity: {
      nonToxic: 'Nietoksyczny',
      poisonous: 'Trujące',
      poisonousToAnimals: 'Toksyczna dla zwierząt',
      poisonousToHumans: 'Toksyczna dla ludzi',
      safe: 'Nietrująca',
      safeToAnimals: 'Bezpieczna dla zwierząt',
      safeToHumans: 'Bezpieczna dla ludzi',
      toxic: 'Toksyczny',
    },
    disclaimerCard: {
      content:
        'Informacje o toksyczności mogą zawierać błędy. Nie traktuj Verdlet jako jedynego źródła informacji i nie jedz żadnej rośliny bez konsultacji z ekspertem.',
      title: 'Uwaga',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Ta diagnoza opiera się na Twoich zdjęciach i może być błędna. Zanim zaczniesz leczyć roślinę, sprawdź, czy objawy naprawdę pasują do tego, na co wskazuje zdiagnozowany problem.',
    subtitle: 'Choroby',
    sections: {
      overview: 'Informacje ogólne',
    },
  },
  mushroomDetail: {
    disclaimer: 'Nigdy nie jedz ani nie dotykaj grzyba, opierając się tylko na jednym źródle informacji.',
    characteristics: {
      hymeniumattachment: 'Przyrośnięcie hymenoforu',
      hymeniumtype: 'Rodzaj hymenoforu',
      mushroomcapshape: 'Kształt kapelusza',
      mushroomecologicaltype: 'Typ ekologiczny',
      sporeprintcolor: 'Kolor wysypu zarodników',
      stipecharacter: 'Cechy trzonu',
      title: 'Cechy',
    },
    toxicity: {
      edibility: 'Jadalność',
      notPoisonous: 'Bezpieczna',
      notSafeToEat: 'Niejadalny',
      poisonous: 'Trujący',
      safeToEat: 'Bezpieczne do jedzenia',
      toxicity: 'Toksyczność',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Ta identyfikacja i informacje o bezpieczeństwie mają charakter ogólny i mogą nie być w 100% dokładne. Nigdy nie jedz ani nie dotykaj rośliny wyłącznie na podstawie tego wyniku. Zanim uznasz ją za bezpieczną dla ludzi, zwierząt lub środowiska, zawsze poproś eksperta o potwierdzenie.',
    disclaimerSafe:
      'Nie możemy zagwarantować, że identyfikacja i ocena bezpieczeństwa są prawidłowe, nawet jeśli zdjęcie wydaje się idealnie pasować. Poproś eksperta o potwierdzenie, zanim dotkniesz rośliny, zjesz ją lub pozwolisz, by inni mieli z nią kontakt.',
  },
  myGarden: {
    allPlants: 'Wszystkie moje rośliny',
    maxPlantCount: 'Grupa osiągnęła maksymalną liczbę roślin. Utwórz nową grupę lub usuń z niej kilka roślin',
    chooseGarden: {
      description: 'Pogrupuj rośliny według miejsca lub harmonogramu opieki.',
      title: 'Wybierz ogród',
    },
    createGroup: {
      description: 'Stwórz miejsca, w których Twoje rośliny będą stać i rosnąć',
      inputPlaceholder: 'Nazwa grupy',
      inputTitle: 'Utwórz grupę',
      success: 'Utworzono {{ groupName }}.',
      title: 'Utwórz nową grupę',
      errors: {
        alreadyExists: 'Ta nazwa grupy jest już zajęta!',
        maxGroupError: 'Twój ogród osiągnął maksymalną liczbę grup. Aby kontynuować, usuń jedną z nich.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Dodaj pierwszą roślinę',
      description: 'Dbaj o rośliny, czytaj porady i patrz, jak wszystko rośnie.',
      title: 'Twój Ogród jest pusty',
    },
    emptyGroup: {
      addFirstPlant: 'Dodaj pierwszą roślinę',
      description: 'Dodaj do grupy pierwszą roślinę i zaczynaj.',
      title: 'Grupa jest pusta',
    },
    groupOptions: {
      addNewPlant: 'Dodaj nową roślinę do grupy',
      description: 'Co chcesz zrobić ze swoim ogrodem?',
      editGroup: 'Edytuj nazwę grupy',
      editGroupName: {
        placeholder: 'Wpisz nazwę grupy',
        success: 'Nazwa grupy została zmieniona na {{ newGroupName }}',
        title: 'Edytuj nazwę grupy',
        error: {
          alreadyExists: 'Ta nazwa grupy jest już zajęta!',
        },
      },
      removeGroup: {
        success: 'Grupa {{ groupName }} została usunięta',
        title: 'Usuń grupę',
        alert: {
          message: 'Czy na pewno chcesz usunąć tę grupę?',
          title: 'Uwaga',
        },
      },
    },
    groups: {
      addPlant: 'Dodaj roślinę',
      newGroup: 'Nowa grupa',
      plants: 'rośliny',
      title: 'Grupa',
    },
    plantOptions: {
      changeGroup: 'Zmień grupę',
      deletePlant: 'Usuń roślinę',
      description: 'Co chcesz zrobić ze swoją rośliną?',
      editName: {
        placeholder: 'Wpisz nazwę rośliny',
        success: 'Nazwa rośliny zmieniona na {{ newPlantName }}',
        title: 'Edytuj nazwę',
        error: {
          alreadyExists: 'Ta nazwa rośliny jest już zajęta!',
        },
      },
      removeFromGroup: {
        success: 'Roślina usunięta',
        title: 'Usuń z Grupy',
        alert: {
          message: 'Czy na pewno chcesz usunąć tę roślinę?',
          title: 'Uwaga',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Zapisujemy {{ plantName }} na Twojej liście',
      title: 'Zapisywanie rośliny',
    },
    snapHistory: {
      cancel: 'Anuluj',
      delete: 'Usuń',
      deleteSuccess: 'Identyfikacja usunięta.',
      deleteWarningMessage: 'Czy na pewno chcesz usunąć tę identyfikację?',
      deleteWarningTitle: 'Uwaga',
      loading: 'Ładowanie poprzednich ujęć...',
      title: 'Ujęcia',
      noSnap: {
        buttonTitle: 'Zidentyfikuj roślinę',
        subtitle: 'Rób zdjęcia roślin wokół siebie i dowiedz się, co to za gatunki.',
        title: 'Brak historii ujęć',
      },
    },
    tabs: {
      garden: 'Mój ogród',
      history: 'Historia ujęć',
      tasks: 'Zadania',
    },
    tasks: {
      addFirstPlant: 'Dodaj pierwszą roślinę',
      addFirstTask: 'Dodaj pierwsze zadanie',
      addTask: 'Dodaj zadanie',
      nextTask: 'Następne zadanie: {{date}}',
      noPlantDescription: 'Dodaj pierwszą roślinę i codziennie o nią dbaj',
      noPlantTitle: 'Nie masz żadnych zadań',
      noTaskDescription: 'Dzięki nim nie zapomnisz zadbać o swoje rośliny',
      noTaskForThisDayDescription: 'Dodaj nowe przypomnienie i codziennie dbaj o swoje rośliny',
      noTaskForThisDayTitle: 'Brak zadań na ten dzień',
      noTaskForTodayDescription: 'Możesz jednak dodać nowe lub sprawdzić nadchodzące',
      noTaskForTodayTitle: 'Brak zadań na dziś',
      noTaskTitle: 'Utwórz pierwsze zadania',
      tasksCompleted: 'Zadania ukończone.',
      todayCompleted: 'Ukończono dzisiaj',
      createTask: {
        autoReminders: 'Automatyczne przypomnienia',
        autoRemindersDescription: 'Powiadamiaj mnie o przypomnieniach do pielęgnacji',
        deleteTask: 'Usuń zadanie',
        remindMeAbout: 'Przypomnij mi o',
        repeat: 'Powtarzaj',
        selectPlant: 'Wybierz roślinę',
        time: 'Godzina',
        title: 'Utwórz zadanie',
        reminders: {
          cutting: 'Przycinanie',
          fertilizing: 'Nawożenie',
          misting: 'Zraszanie',
          rotating: 'Obracanie',
          watering: 'Podlewanie',
        },
        repeatTime: {
          days: 'Dni',
          months: 'Miesiące',
          weeks: 'Tygodnie',
        },
      },
      editTask: {
        title: 'Edytuj zadanie',
      },
    },
  },
  plantCare: {
    cutting: 'Przycinanie',
    fertilizing: 'Nawóz',
    misting: 'Zraszanie',
    rotating: 'Obracanie',
    watering: 'Podlewanie',
  },
  vacationMode: {
    perfectForYou: 'Wyjeżdżasz na wakacje bez swoich roślin? Ten tryb jest idealny dla ciebie!',
    tryItNow: 'Wypróbuj teraz!',
    turnOff: 'Wyłącz',
    turnOffVacationMode: 'Wyłącz tryb wakacyjny',
    turnOffVacationModeDescription:
      'Tryb wakacyjny kończy się {{ endDate }}. Czy na pewno chcesz to wyłączyć?',
    vacationMode: 'Tryb wakacyjny',
    welcomeTo: 'Wita Cię',
    step1: {
      subtitle: 'Wybierz, jak długo będziesz nieobecny',
      title: 'KROK 1',
    },
    step2: {
      readyInMoment: 'Za chwilę gotowe',
      subtitle: 'Sprawdź harmonogram opieki nad roślinami',
      title: 'KROK 2',
      totalDays: 'Całkowita liczba dni: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Ciesz się beztroskimi wakacjami',
      modeSet: 'Ustawiono tryb wakacyjny!',
      subtitle: 'Udostępnij harmonogram',
      title: 'KROK 3',
    },
  },
  notifications: {
    allow: 'Zezwól na powiadomienia',
    description:
      'Włącz powiadomienia, a nie zapomnisz o podlewaniu, nawożeniu ani innych zadaniach ważnych dla zdrowia roślin.',
    title: 'Przypomnienia zawsze na czas',
  },
  askBotanist: {
    aiChatHeaderTitle: 'Botanik AI',
    askBotanist: 'Zapytaj botanika',
    bannerTitle:
      'Natychmiastowe porady ekspertów dla Twoich roślin—zasilane przez SI, cenione przez botaników.',
    camera: 'Aparat',
    chatExport: 'Eksport czatu',
    noImageUploadCredit:
      'Limit zdjęć na czacie został wykorzystany, więc Twoje zdjęcie nie trafi do botanika AI. Nadal możesz zadać pytanie tekstowo.',
    photos: 'Zdjęcia',
    welcomeMessage:
      'Witaj! Zapytaj mnie o wszystko, co dotyczy roślin. Potrzebujesz porady o podlewaniu, świetle lub szkodnikach? Jestem tutaj, aby pomóc twoim roślinom rozwijać się.',
    attachmentError: {
      description: 'Proszę przesyłać dokument mniejszy niż 10 MB',
      submit: 'Prześlij ponownie',
      title: 'Wystąpił błąd',
    },
    card: {
      headerSubtitle: 'Zapytaj botanika',
      headerTitle: 'Narzędzia ekspertów',
      subtitle: 'Uzyskaj poradę eksperta',
      title: 'Czatuj bez ograniczeń',
    },
    chat: {
      placeholder: 'Napisz coś...',
    },
    exportError: {
      description: 'Nie udało się wyeksportować czatu',
      title: 'Wystąpił błąd',
    },
    inbox: {
      aiBotanist: 'Botanik AI',
      deleteAlert: 'Czy na pewno chcesz usunąć ten czat?',
      title: 'Moja skrzynka odbiorcza',
      empty: {
        subtitle: 'Gdy rozmawiasz z AI, Twoje rozmowy pojawią się tutaj.',
        title: 'Brak czatu',
      },
    },
    newQuestion: {
      title: 'Nowe pytanie',
      titleLength: 'Od 3 do 40 znaków',
      fields: {
        email: {
          label: 'E-mail',
          placeholder: 'Twój e-mail',
        },
        photos: {
          label: 'Zdjęcia',
        },
        plantType: {
          label: 'Rodzaj rośliny',
          text: 'Wybierz',
        },
        question: {
          label: 'Pytanie',
          placeholder: 'Twoje pytanie',
        },
        title: {
          label: 'Tytuł',
          placeholder: 'Tytuł pytania',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Szukaj rośliny',
    },
    sections: {
      category: 'Przeglądaj kategorie',
      gardeningTips: 'Porady ogrodnicze',
      harvest: 'Domowe zbiory',
      plantTools: 'Narzędzia do roślin',
      suggestions: 'Propozycje',
      trending: 'Na czasie',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Szukaj roślin, kwiatów, drzew',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Złe sąsiedztwo',
      companionPlants: 'Dobre sąsiedztwo',
      diseases: 'Choroby',
      info: 'Informacje',
      nutrition: 'Wartości odżywcze',
      overview: 'Informacje ogólne',
      pests: 'Szkodniki',
      quickInfo: 'Szybkie informacje',
      varieties: 'Odmiany',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: 'Rozwiąż quiz! >',
    sectionDescription: 'Jaki z Ciebie botanik?',
    sectionTitle: 'Quiz tygodniowy',
    unavailableTitle: 'Ukończyłeś quiz. Na następny będziesz musiał poczekać do poniedziałku.',
    wrongSubtitle: 'Może następnym razem...',
    wrongTitle: 'Nie martw się',
    intro: {
      banner: 'Quiz tygodnia {{ week }}',
      subtitle: 'Ten quiz składa się z 3 pytań.',
      title: 'Wita Cię',
    },
    result: {
      description1: 'Odpowiedziałeś poprawnie {{ correctCount }}/{{ totalCount }}.',
      description2: 'Następnym razem na pewno odpowiesz na wszystkie.',
      subtitle: 'Quiz tego tygodnia ukończony',
    },
  },
  waterCalculator: {
    great: 'Świetnie!',
    letsStart: 'Zaczynamy',
    search: {
      headerTitle: 'Popularne rośliny',
    },
    step1: {
      subtitle: 'Odpowiedz na kilka pytań i sprawdź, ile wody potrzebuje Twoja roślina',
      title: 'Kalkulator nawadniania',
    },
    step2: {
      title: 'Wybierz, gdzie stoi Twoja roślina',
      area: {
        indoor: {
          subtitle: 'Salon, kuchnia, sypialnia itp.',
          title: 'W domu',
        },
        outdoor: {
          subtitle: 'Tylko ogród',
          title: 'Na zewnątrz',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'Nie wiem',
      title: 'Podaj wilgotność powietrza wokół rośliny',
    },
    step4: {
      dontKnowButtonTitle: 'Nie wiem',
      title: 'Podaj temperaturę wokół rośliny',
    },
    step5: {
      dontKnowButtonTitle: 'Nie wiem',
      title: 'Podaj średnicę doniczki',
    },
    step6: {
      subtitle: 'P.S. Potrzeby rośliny zależą od doniczki, gleby, światła, pory roku i miejsca.',
      title: 'Tyle potrzebuje Twoja roślina',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Zmień filtry, aby zobaczyć więcej wyników',
    noMatchingPlantsTitle: 'Brak pasujących roślin',
    title: 'Wyszukiwarka roślin',
    banner: {
      subtitle: 'Wybierz rośliny idealne dla siebie!',
      title: 'Idealna roślina',
    },
    loading: {
      message: 'Tworzenie listy roślin...',
      title: 'Dopasowana roślina',
    },
    result: {
      title: 'Dopasowana roślina ({{ count }})',
    },
    sections: {
      plantType: 'Rodzaj rośliny',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Obecny poziom',
      helpText:
        'Światłomierz pokazuje, jak mocne jest światło w miejscu, w którym stoi Twoja roślina. Korzysta przy tym z aparatu i jego ustawień ekspozycji. Światło dzienne odróżnia od sztucznego po temperaturze barwowej i widmie. Dla roślin to duża różnica, bo żyją z tych części światła, których nasze oczy prawie nie dostrzegają. Lampa, która wydaje się jasna, może więc dawać roślinie znacznie mniej niż światło z okna. Aby wynik był wiarygodny, mierz tylko w ciągu dnia.',
      label: 'Światło',
      title: 'Używaj światłomierza od godziny 10:00 do 19:00, aby uzyskać najdokładniejsze wyniki.',
      state: {
        dark: 'Ciemno',
        fullSun: 'Pełne słońce',
        partSun: 'Półcień',
        shade: 'Cień',
      },
    },
  },
  onboarding: {
    hardRateText: 'Okaż nam miłość i zostaw opinię o nas na {{ storeName }}.',
    hardRateTitle: 'Pomóż nam rosnąć',
    getStartedLoginModal: {
      haveAccount: 'Mam już konto',
      title: 'Witamy w Verdlet! Gotowy do odkrywania ogrodnictwa?',
    },
    getStartedV2: {
      description: 'Identyfikuj <0>{{ moreThan }}</0> roślin z 88% dokładnością',
      descriptionStep2: '& Otrzymuj przypomnienia o pielęgnacji na czas!',
      highlightKey: 'ponad 3000',
      title: 'Witamy w aplikacji Verdlet',
      titleStep2: 'Zadbaj o pielęgnację roślin',
    },
    getStarted: {
      description: 'Identyfikuj <0>{{ moreThan }}</0> roślin z 88% dokładnością',
      highlightKey: 'ponad 3000',
      title: 'Witamy w aplikacji Verdlet',
    },
    step1: {
      step1v1: {
        title: 'Zrób zdjęcie i poznaj roślinę!',
      },
    },
    step2: {
      step2v1: {
        title: 'Korzystaj z porad o pielęgnacji',
      },
    },
    step3: {
      step3v1: {
        title: 'Przypomnienia na czas!',
      },
    },
    weed: {
      step1: {
        title: 'Zmień suchy trawnik w soczystą zieleń!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      'Dotknij tutaj, aby zidentyfikować pierwszą roślinę! Możesz użyć tej, którą przygotowaliśmy, lub zrobić własne zdjęcia',
    tooltipTapHere: 'Teraz dotknij tutaj!',
    tooltipTitle: 'Zidentyfikuj swoją roślinę!',
    tooltipWhichPlant: 'Chcesz wiedzieć, co to za roślina?',
    step1: {
      description:
        'Zidentyfikuj roślinę, którą przygotowaliśmy dla ciebie, aby zobaczyć, jak szybko i łatwo działa Verdlet.',
      title: 'Przygotowaliśmy roślinę',
      tryExample: 'Wypróbuj na przykładzie',
      tryReal: 'Zidentyfikuj moją roślinę',
    },
  },
};
