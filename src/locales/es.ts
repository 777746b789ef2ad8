/*
 * Supplies the Spanish interface text as one nested object of plain strings, grouped by screen or
 * feature, and registers the Spanish locale with Day.js. The Day.js import is there for its side
 * effect alone: loading it makes 'es' available for date formatting but doesn't switch the active
 * locale, so that has to be selected separately. Dropping the import because it binds no name
 * would remove that registration from this module. The TranslationSet import is type-only and
 * leaves nothing at runtime. No strings are assembled here; values that vary are left as named
 * tokens inside the text.
 */
import 'dayjs/locale/es';

import type { TranslationSet } from './en';

export const esTranslations: TranslationSet = {
  common: {
    add: 'Añadir',
    added: 'Añadida',
    appName: 'Verdlet',
    attention: 'Atención',
    back: 'Atrás',
    cancel: 'Cancelar',
    close: 'Cerrar',
    complete: 'Completar',
    congratulations: 'Enhorabuena',
    continue: 'Continuar',
    create: 'Crear',
    delete: 'Eliminar',
    done: 'Listo',
    edit: 'Editar',
    error: 'Error',
    every: 'Cada',
    get: 'Abrir',
    getStarted: 'Empezar',
    goToLearn: 'Saber más >',
    gotIt: '¡Entendido!',
    help: 'Ayuda',
    imageLoadError: 'No se pudo cargar la imagen.',
    loading: 'Cargando',
    learnMore: 'Más información',
    next: 'Siguiente',
    notNow: 'Ahora no',
    ok: 'Aceptar',
    question: 'Pregunta',
    reset: 'Borrar',
    retake: 'Repetir',
    save: 'Guardar',
    select: 'Elegir',
    settings: 'Ajustes',
    share: 'Compartir',
    showLess: 'Ver menos',
    showMore: 'Ver más',
    skip: 'Omitir',
    start: 'Comenzar',
    submit: 'Enviar',
    success: 'Éxito',
    tryAgain: 'Reintentar',
    tryAgainLater: 'Intenta más tarde',
    undo: 'Deshacer',
    use: 'Usar',
    viewAll: 'Ver todo',
    warning: 'Aviso',
    week: 'Semana',
  },
  tabBarRoutes: {
    'ask-botanist': 'Botánico',
    home: 'Inicio',
    'my-garden': 'Mi jardín',
    profile: 'Perfil',
  },
  search: {
    placeholder: 'Plantas, flores, árboles',
    noResult: {
      redirectPageName: 'Identificar planta',
      resultCardTitle: '¿No encuentras la planta que buscas?\nVe a <0>{{ redirectPageName }}</0>',
      subtitle: 'No hay resultados para {{ query }}.\nPrueba con una nueva búsqueda.',
      title: 'Sin resultados',
    },
  },
  quickActions: {
    identify: 'Identificar planta',
  },
  forceUpdate: {
    message:
      'Hemos lanzado una nueva y mejorada versión de Verdlet. Para desbloquear todo el potencial de Verdlet, actualiza tu versión actual.',
    submit: 'Actualizar ahora',
    title: 'Actualización requerida',
  },
  offlineBlocker: {
    description: 'Parece que hay un problema con tu conexión. Por favor revisa tu estado de red',
    title: 'Estás desconectado',
  },
  maintenance: {
    subtitle:
      'Debido al elevado tráfico, Verdlet no está disponible temporalmente. Estamos trabajando duro para volver pronto. ¡Gracias por tu paciencia!',
    title: 'Estamos en mantenimiento',
  },
  errorBoundary: {
    description: 'Estamos experimentando un problema temporal. Por favor, inténtalo de nuevo.',
    mailBody: 'Por favor, describe a continuación el error que encontraste.',
    reportMailSubject: 'Informe de error',
    sendMail: 'Enviar correo',
    title: '¡Vaya! Ocurrió un error',
    tryAgain: 'Reintentar',
  },
  detail: {
    articles: 'Artículos',
  },
  letUsKnow: {
    redirectTitle: '¡Háznoslo saber!',
    title: '¿La información de esta planta es incorrecta o inexacta? <0>{{ redirectPageName }}</0>',
  },
  careTools: {
    subtitle: 'Todo para cuidar\ntu planta',
    title: 'Herramientas',
    askBotanist: {
      subtitle: 'Consejos de un experto',
      title: 'Pregunta al botánico',
    },
    lightMeter: {
      subtitle: 'Mide cuánta luz hay',
      title: 'Medidor de luz',
    },
    waterCalculator: {
      subtitle: 'Calcula cuánta agua necesitan tus plantas',
      title: 'Calculadora de riego',
    },
  },
  plantTools: {
    askBotanist: 'Botánico',
    diseaseIdentifier: 'Enfermedades',
    lightMeter: 'Medidor de luz',
    mushroomIdentifier: 'Identificar setas',
    plantFinder: 'Buscar mi planta',
    plantIdentifier: 'Identificar plantas',
    toxicityIdentifier: 'Toxicidad',
    treeIdentifier: 'Identificar árboles',
    waterMeter: 'Medidor de agua',
    weedIdentifier: 'Malas hierbas',
  },
  permissions: {
    cameraPermissionDescription:
      'Necesitamos la cámara para hacer una foto de la planta y analizar la imagen hasta dar con su especie',
    cameraPermissionTitle: 'Verdlet quiere acceder a tu cámara',
    locationPermission: 'Necesitamos tu ubicación para mostrarte el tiempo',
    openSettings: 'Abrir ajustes',
  },
  location: {
    unavailable: 'Ubicación no disponible',
  },
  auth: {
    alreadyHaveAccount: '¿Ya tienes una cuenta?',
    confirmationText:
      'Acepto la <0>Política de privacidad</0>, las <1>Condiciones del servicio</1> y la <2>Política de suscripción</2>',
    email: 'Correo electrónico',
    failedToAppleSignIn: 'Error al iniciar sesión con Apple',
    failedToFacebookSignIn: 'Error al iniciar sesión con Facebook',
    failedToGoogleSignIn: 'Error al iniciar sesión con Google',
    forgotPassword: 'He olvidado la contraseña',
    fullName: 'Nombre completo',
    logIn: 'Iniciar sesión',
    login: 'Iniciar sesión',
    orContinueWith: 'o continúa con',
    password: 'Contraseña',
    rePassword: 'Repite la contraseña',
    signUp: 'Registrarse',
    showPassword: 'Mostrar la contraseña',
    signUpMotto: '¡Siempre cerca de tus plantas!',
    deleteAccount: {
      description:
        'Sentimos mucho que te vayas. ¿Estás seguro de que quieres eliminar tu cuenta? Cuando lo confirmes, tus datos se borrarán.',
      logInAgain: 'Para eliminar tu cuenta, primero tienes que volver a iniciar sesión.',
      title: 'Eliminar cuenta',
      reason: {
        alert: {
          message: '¿Estás seguro de que quieres eliminar tu cuenta? Esta acción no se puede revertir.',
          title: 'Eliminar cuenta',
        },
        options: {
          '1': 'No es lo que esperaba',
          '2': 'No es lo bastante precisa',
          '3': 'He encontrado algo mejor',
          '4': 'Le faltan funciones',
          '5': 'Es difícil de usar',
          '6': 'Problemas con pagos o reembolsos',
          '7': 'Otro motivo',
        },
      },
    },
    resetPassword: {
      description:
        'Escribe el correo con el que creaste tu cuenta. Te enviaremos un enlace para restablecer la contraseña.',
      descriptionAfterSubmit:
        'Mira tu correo: te hemos enviado un enlace. Sigue las instrucciones para elegir una nueva contraseña y volver a entrar.',
      sendLink: 'Enviar enlace',
      title: 'Restablecer contraseña',
    },
    socials: {
      apple: 'Continuar con Apple',
      facebook: 'Continuar con Facebook',
      google: 'Continuar con Google',
      mail: 'Continuar con correo',
    },
    validation: {
      agreementRequired: 'Por favor, acepta los términos y condiciones',
      emailAlreadyInUse: '¡El correo electrónico ya está en uso!',
      emailInvalid: 'Por favor, introduce un correo electrónico válido',
      emailRequired: 'El correo electrónico es necesario',
      fullNameRequired: 'Por favor, introduce un nombre completo',
      invalidEmail: 'La dirección de correo electrónico no es válida',
      passwordMismatch: 'Las contraseñas no coinciden',
      passwordRequired: 'Se requiere contraseña',
      userNotFound: 'El correo electrónico no está registrado',
      weakPassword: 'La contraseña es demasiado débil',
      wrongCredentials: 'El correo electrónico o la contraseña son incorrectos',
    },
  },
  settings: {
    deleteAccount: 'Eliminar cuenta',
    faq: 'FAQ',
    feedback: 'Comentarios',
    location: 'Ubicación',
    logout: 'Cerrar sesión',
    notifications: 'Notificaciones',
    privacyPolicy: 'Política de privacidad',
    rateUs: 'Valóranos',
    termsOfUse: 'Condiciones de uso',
    userId: 'ID de usuario',
    userIdCopied: 'ID de usuario copiado.',
    version: 'Versión {{ version }}',
    faqSection: {
      section1: {
        description:
          'Haz la foto con buena luz y con la planta bien encuadrada. Sirven las flores, las hojas o la planta entera. Fotografía una sola especie cada vez, porque si hay varias es fácil que el resultado sea erróneo. Evita las imágenes oscuras, quemadas o borrosas. Si el resultado no te convence, vuelve a intentarlo con estos consejos.',
        title: '¿Cómo identifico una planta?',
      },
      section2: {
        description:
          'Prueba con otra foto, quizá desde otro ángulo.\nAsegúrate de que tu planta se vea bien y sea la única de la imagen.\nBusca un sitio con mejor luz y aléjate hasta que quepa entera.\n¿Sigue sin aparecer? Siempre puedes encontrarla a mano: escribe su nombre en el buscador de plantas.',
        title: 'No consigo identificar una planta',
      },
      section3: {
        description:
          'Nuestra base de datos reúne más de 20\u00a0000\u00a0especies, desde plantas de interior y flores de jardín hasta líquenes y musgos. Verdlet también identifica árboles, arbustos y suculentas, así que llévala contigo en tu próximo paseo. A algunas plantas aún les falta una descripción completa o consejos de cuidado, pero nuestros expertos añaden más continuamente. Si tienes alguna pregunta o sugerencia, o no encuentras una planta que te encanta, puedes ponerte en contacto con nosotros en {{ contactAddress }}.',
        title: '¿Cuántas plantas puede identificar Verdlet?',
      },
      section4: {
        description:
          'En Mi jardín, la pestaña Tareas muestra qué plantas te necesitan hoy o cualquier otro día. Activa Recordatorios automáticos en una tarea y Verdlet te enviará una notificación cuando llegue el momento.',
        title: '¿Cómo veo enseguida qué plantas me necesitan?',
      },
      section5: {
        description:
          'Puedes cambiar el calendario de cuidados en la ficha de la planta o en la página de recordatorios.',
        title: '¿Cómo cambio el calendario de cuidados?',
      },
      section6: {
        description: 'Envíanos tus comentarios y mejoraremos Verdlet teniéndolos en cuenta.',
        title: 'Echo en falta alguna función',
      },
    },
    signUpCard: {
      subtitle: 'Regístrate, o inicia sesión\nsi ya tienes una cuenta',
      title: 'Registrarse',
    },
  },
  clipboard: {
    keepYourPlantsHappy: '¡Haz felices a tus plantas!',
    welcomeVerdlet: 'Te damos la bienvenida a Verdlet',
  },
  identification: {
    switchCamera: 'Cambiar de cámara',
    addPlantModal: {
      cameraSubtitle: 'Identifica árboles, flores y más',
      cameraTitle: 'Hacer una foto',
      gallerySubtitle: 'Sube una foto de tu planta',
      galleryTitle: 'Elegir de la galería',
      title: 'Añadir planta',
    },
    cameraFeatureType: {
      multiple: 'Varias',
      single: 'Identificar',
    },
    disease: {
      askExpert: 'Preguntar al botánico IA',
      exploreDisease: 'Explorar enfermedades',
      noResult: {
        resultCardTitle:
          '¿No encuentras la enfermedad que buscas?\nVe a <0>{{ redirectPageName }}</0> o vuelve a intentarlo',
        subtitle: 'No se ha encontrado nada.\nPrueba con una nueva búsqueda.',
        title: 'Enfermedad no identificada',
      },
      search: {
        headerTitle: 'Problemas comunes',
        placeholder: 'Buscar problemas',
        redirectPageName: 'la cámara',
      },
    },
    noIdentificationResult: {
      defaultButtonTitle: 'Identificar de nuevo',
      defaultSubtitle: 'Utilice los siguientes consejos para una mejor identificación',
      defaultTitle: 'Sin resultados de identificación',
      disease: 'No pudimos encontrar ninguna enfermedad',
      plant: 'No pudimos identificar su planta',
    },
    noResult: {
      redirectPageName: 'Buscar',
      resultCardTitle:
        '¿No encuentras la planta que buscas?\nVe a <0>{{ redirectPageName }}</0> o vuelve a intentarlo',
      subtitle: 'No se ha podido identificar. Prueba con otra foto o busca por nombre.',
      title: 'Sin resultados',
    },
    scanTypes: {
      disease: 'Enfermedad',
      mushroom: 'Seta',
      plant: 'Planta',
      toxicity: 'Toxicidad',
      tree: 'Árbol',
      weed: 'Mala hierba',
    },
    tips: {
      subtitle: 'Deja suficiente espacio para tu planta en la foto',
      title: 'Consejos para identificar',
      'unchecked-1': 'Muy cerca',
      'unchecked-2': 'Muy lejos',
      'unchecked-3': 'Varias especies',
    },
    tutorial: {
      multiple: {
        subtitle: 'Deja suficiente espacio para tu planta en cada foto',
        title: 'Varias fotos',
      },
      mushroom: {
        subtitle: 'Deja suficiente espacio para la seta en la foto',
        title: 'Identificar una seta',
      },
      single: {
        subtitle: 'Encuadra la planta para identificarla y saber más de ella',
        title: 'Centra tu planta',
      },
    },
  },
  process: {
    description: 'Nuestra IA está mirando tu planta',
    step1: 'Analizando la imagen',
    step2: 'Detectando las hojas',
    step3: 'Identificando la planta',
    title: 'Escaneamos por ti',
  },
  potentialResults: {
    dislike: 'No me gusta',
    feedbackQuestion: '¿Te convencen los resultados?',
    feedbackSubtitle: '¡Gracias por tu opinión!',
    like: 'Me gusta',
    subtitle: 'Se muestran las {{ count }} plantas más parecidas',
    title: 'Posibles resultados',
    questionnaire: {
      subtitle: 'Nos ayudará a mejorar',
      title: 'Enviar comentarios',
      options: {
        '1': 'No identificó mi planta.',
        '2': 'Esperaba más detalles.',
        '3': 'La función parece incompleta.',
        '4': 'Esperaba un resultado más rápido.',
        '5': 'La suscripción no merece la pena.',
      },
    },
  },
  plantDetail: {
    careRequirements: 'Cuidados que necesita',
    pestsAndDisease: 'Plagas y enfermedades',
    saveToMyGarden: 'Guardar en mi jardín',
    scientificClassifications: 'Clasificación científica',
    careGuide: {
      optimalCare: 'Cuidado ideal',
      plantCare: 'Cuidado de la planta',
    },
    careSettings: {
      allowLocation: 'Permitir ubicación',
      allowLocationDescription:
        'Para que Verdlet pueda anotar dónde está tu planta, permite la ubicación en los ajustes del teléfono.',
      goToSettings: 'Ir a ajustes',
      plantGroup: 'Grupo de plantas',
      remove: 'Eliminar esta planta',
      removeConfirmMessage: '¿Seguro que quieres eliminar la planta?',
      removeSuccess: 'Planta eliminada',
      retire: 'Retirar planta',
      retireConfirmMessage: '¿Seguro que quieres retirar la planta?',
      retireSuccess: 'Planta retirada',
      schedule: 'Calendario de cuidados',
      settings: 'Ajustes de cuidado',
      warningTitle: 'Aviso',
      location: {
        subtitle: '¿Dónde está tu planta?',
        title: 'Lugar de la planta',
      },
      waterCalculator: {
        subtitle: '¿Cuánta agua necesita?',
        title: 'Cantidad de agua',
      },
    },
    classificationsKeys: {
      class: 'Clase',
      family: 'Familia',
      genus: 'Género',
      order: 'Orden',
      phylum: 'Filo',
    },
    notes: {
      editNote: 'Editar nota',
      placeholder: 'Escribe aquí tu nota',
      uploading: 'Estamos creando tu nota',
      editNoteOptions: {
        deleteMessage: '¿Seguro que quieres eliminar esta nota?',
        deleteSuccess: 'Nota eliminada',
        description: '¿Qué quieres hacer?',
      },
      empty: {
        subtitle: 'La historia de tu planta acaba de empezar.\n¡Añade una nota para seguir cómo crece!',
        title: 'Sin notas',
      },
    },
    pagerTitles: {
      careGuide: 'Cuidados',
      plantInfo: 'Ficha',
      plantNotes: 'Notas',
    },
    quickInfo: {
      title: 'De un vistazo',
      sections: {
        depth: 'Profundidad',
        frost: 'Heladas',
        germination: 'Germinación',
        harvest: 'Cosecha',
        matureHeight: 'Altura adulta',
        season: 'Temporada',
        soilPh: 'pH del suelo',
        spacing: 'Separación',
        sun: 'Sol',
        water: 'Agua',
      },
    },
    saveToGarden: {
      success: 'Planta añadida a {{ groupName }}',
    },
    sections: {
      articles: 'Artículos',
      culture: 'Cultivo',
      faq: 'FAQ',
      overview: 'Descripción',
      requirements: 'Necesidades',
    },
    toxicity: {
      nonToxic: 'No tóxica',
      poisonous: 'Venenosa',
      poisonousToAnimals: 'Tóxica para animales',
      poisonousToHumans: 'Tóxica para personas',
      safe: 'No venenosa',
      safeToAnimals: 'Segura para animales',
      safeToHumans: 'Segura para personas',
      toxic: 'Tóxica',
    },
    disclaimerCard: {
      content:
        'La información sobre toxicidad puede contener errores. No uses Verdlet como única fuente de información y no comas ninguna planta sin consultar antes a un experto.',
      title: 'Atención',
    },
  },
  diseaseDetail: {
    disclaimer:
      'Este diagnóstico se basa en tus fotos y puede ser erróneo. Antes de tratar la planta, comprueba que los síntomas coincidan de verdad con el problema indicado.',
    subtitle: 'Enfermedades',
    sections: {
      overview: 'Descripción',
    },
  },
  mushroomDetail: {
    disclaimer: 'Nunca te fíes de una sola fuente antes de comer o tocar una seta.',
    characteristics: {
      hymeniumattachment: 'Unión del himenio',
      hymeniumtype: 'Tipo de himenio',
      mushroomcapshape: 'Forma del sombrero',
      mushroomecologicaltype: 'Tipo ecológico',
      sporeprintcolor: 'Color de la esporada',
      stipecharacter: 'Rasgos del pie',
      title: 'Características',
    },
    toxicity: {
      edibility: 'Comestibilidad',
      notPoisonous: 'Segura',
      notSafeToEat: 'No comestible',
      poisonous: 'Venenosa',
      safeToEat: 'Comestible',
      toxicity: 'Toxicidad',
    },
  },
  toxicityDetail: {
    disclaimer:
      'Esta identificación y sus datos de seguridad son orientativos y pueden no ser del todo exactos. Nunca comas, toques ni manipules una planta basándote solo en este resultado. Pide siempre a un experto que lo confirme antes de considerarla segura para las personas, las mascotas o el entorno.',
    disclaimerSafe:
      'No podemos garantizar del todo que esta identificación y su nivel de seguridad sean correctos, aunque la foto parezca coincidir a la perfección. Pide a un experto que los confirme antes de manipular la planta, comerla o dejar que alguien entre en contacto con ella.',
  },
  myGarden: {
    allPlants: 'Todas mis plantas',
    maxPlantCount:
      'El grupo ha alcanzado la cantidad máxima de plantas. Crea un nuevo grupo o elimina plantas del grupo.',
    chooseGarden: {
      description: 'Agrupa tus plantas por lugar o por cuidados y te será más fácil atenderlas.',
      title: 'Elige un jardín',
    },
    createGroup: {
      description: 'Crea rincones donde colocar tus plantas y verlas crecer',
      inputPlaceholder: 'Nombre del grupo',
      inputTitle: 'Crear grupo',
      success: 'Se ha creado {{ groupName }}.',
      title: 'Crear un grupo nuevo',
      errors: {
        alreadyExists: '¡Otro jardín ya se llama así!',
        maxGroupError: 'Has llegado al número máximo de jardines. Borra un grupo para continuar.',
      },
    },
    emptyGarden: {
      addFirstPlant: 'Añadir la primera planta',
      description: 'Aquí cuidas de tu familia de plantas, consultas consejos y las ves crecer.',
      title: 'Tu jardín está vacío',
    },
    emptyGroup: {
      addFirstPlant: 'Añadir la primera planta',
      description: 'Añade la primera planta a tu grupo para empezar.',
      title: 'El grupo está vacío',
    },
    groupOptions: {
      addNewPlant: 'Añadir planta al grupo',
      description: '¿Qué quieres hacer con tu jardín?',
      editGroup: 'Cambiar el nombre',
      editGroupName: {
        placeholder: 'Escribe el nombre del grupo',
        success: 'Ahora el grupo se llama {{ newGroupName }}',
        title: 'Cambiar el nombre',
        error: {
          alreadyExists: '¡Otro jardín ya se llama así!',
        },
      },
      removeGroup: {
        success: 'Se ha eliminado el grupo {{ groupName }}',
        title: 'Eliminar grupo',
        alert: {
          message: '¿Seguro que quieres eliminar este grupo?',
          title: 'Aviso',
        },
      },
    },
    groups: {
      addPlant: 'Añadir planta',
      newGroup: 'Grupo nuevo',
      plants: 'plantas',
      title: 'Grupo',
    },
    plantOptions: {
      changeGroup: 'Cambiar de grupo',
      deletePlant: 'Eliminar planta',
      description: '¿Qué quieres hacer con tu planta?',
      editName: {
        placeholder: 'Escribe el nombre de la planta',
        success: 'Ahora la planta se llama {{ newPlantName }}',
        title: 'Cambiar el nombre',
        error: {
          alreadyExists: '¡Otra planta ya se llama así!',
        },
      },
      removeFromGroup: {
        success: 'Se ha quitado la planta',
        title: 'Quitar del grupo',
        alert: {
          message: '¿Seguro que quieres quitar la planta?',
          title: 'Aviso',
        },
      },
    },
    savingToGardenProcessModal: {
      description: 'Estamos guardando {{ plantName }} en su lista',
      title: 'Guardando la planta',
    },
    snapHistory: {
      cancel: 'Cancelar',
      delete: 'Eliminar',
      deleteSuccess: 'Identificación eliminada.',
      deleteWarningMessage: '¿Seguro que quieres eliminar la identificación?',
      deleteWarningTitle: 'Aviso',
      loading: 'Cargando tus fotos...',
      title: 'Tus fotos',
      noSnap: {
        buttonTitle: 'Identificar planta',
        subtitle: 'Haz fotos de las plantas que te rodean y descubre cuáles son.',
        title: 'Aún no hay fotos',
      },
    },
    tabs: {
      garden: 'Mi jardín',
      history: 'Historial',
      tasks: 'Tareas',
    },
    tasks: {
      addFirstPlant: 'Añadir la primera planta',
      addFirstTask: 'Añadir la primera tarea',
      addTask: 'Añadir tarea',
      nextTask: 'Siguiente tarea: {{date}}',
      noPlantDescription: 'Añade tu primera planta y cuídala un poco cada día',
      noPlantTitle: 'No tienes tareas',
      noTaskDescription: 'Así no olvidarás cuidar de tus plantas',
      noTaskForThisDayDescription: 'Añade un recordatorio y sigue con tu rutina de cuidados',
      noTaskForThisDayTitle: 'No tienes tareas este día',
      noTaskForTodayDescription: 'Puedes crear una nueva o mirar las próximas tareas',
      noTaskForTodayTitle: 'Sin tareas para este día',
      noTaskTitle: 'Crea tus primeras tareas',
      tasksCompleted: 'Tareas completadas.',
      todayCompleted: 'Hecho hoy',
      createTask: {
        autoReminders: 'Recordatorios automáticos',
        autoRemindersDescription: 'Avísame cuando toque cuidar mis plantas',
        deleteTask: 'Eliminar tarea',
        remindMeAbout: 'Recuérdame',
        repeat: 'Repetir',
        selectPlant: 'Elegir planta',
        time: 'Hora',
        title: 'Crear tarea',
        reminders: {
          cutting: 'Podar',
          fertilizing: 'Abonar',
          misting: 'Pulverizar',
          rotating: 'Girar',
          watering: 'Regar',
        },
        repeatTime: {
          days: 'Días',
          months: 'Meses',
          weeks: 'Semanas',
        },
      },
      editTask: {
        title: 'Editar tarea',
      },
    },
  },
  plantCare: {
    cutting: 'Podar',
    fertilizing: 'Abonar',
    misting: 'Pulverizar',
    rotating: 'Girar',
    watering: 'Regar',
  },
  vacationMode: {
    perfectForYou: 'Si te vas de vacaciones y tus plantas se quedan en casa, ¡este modo es perfecto para ti!',
    tryItNow: '¡Pruébalo ahora!',
    turnOff: 'Desactivar',
    turnOffVacationMode: 'Desactivar modo de vacaciones',
    turnOffVacationModeDescription:
      'El modo de vacaciones termina {{ endDate }}. ¿Seguro que quieres desactivarlo?',
    vacationMode: 'Modo de vacaciones',
    welcomeTo: 'Te damos la bienvenida al',
    step1: {
      subtitle: 'Elige cuánto tiempo estarás fuera',
      title: 'PASO 1',
    },
    step2: {
      readyInMoment: 'Listo en un momento',
      subtitle: 'Revisa el calendario de cuidados',
      title: 'PASO 2',
      totalDays: 'Días totales: {{ totalDays }}',
    },
    step3: {
      enjoyYourCareFreeVacation: 'Disfruta de tus vacaciones sin preocuparte',
      modeSet: '¡Modo de vacaciones activado!',
      subtitle: 'Comparte el calendario',
      title: 'PASO 3',
    },
  },
  notifications: {
    allow: 'Permitir notificaciones',
    description:
      'Activa las notificaciones para llevar al día los cuidados de tus plantas: el riego, el abono y las demás tareas que las mantienen sanas.',
    title: 'No te pierdas ningún recordatorio',
  },
  askBotanist: {
    aiChatHeaderTitle: 'Botánico IA',
    askBotanist: 'Pregunta al botánico',
    bannerTitle:
      'Consejos expertos para tus plantas al instante—con la fuerza de la IA y la confianza de los botánicos.',
    camera: 'Cámara',
    chatExport: 'Exportar chat',
    noImageUploadCredit:
      'Ya no te quedan imágenes para el chat, así que tu foto no se enviará al botánico IA. Aún puedes hacer tu pregunta por escrito.',
    photos: 'Fotos',
    welcomeMessage:
      '¡Hola! Pregúntame lo que quieras sobre tus plantas. ¿Dudas con el riego, la luz o las plagas? Estoy aquí para que crezcan sanas y felices.',
    attachmentError: {
      description: 'Por favor sube un documento de menos de 10 MB',
      submit: 'Subir de nuevo',
      title: 'Ha ocurrido un error',
    },
    card: {
      headerSubtitle: 'Pregunta al botánico',
      headerTitle: 'Ayuda experta',
      subtitle: 'Consejos de un experto',
      title: 'Chatea sin límites',
    },
    chat: {
      placeholder: 'Escribe algo...',
    },
    exportError: {
      description: 'No se pudo exportar el chat',
      title: 'Ha ocurrido un error',
    },
    inbox: {
      aiBotanist: 'Botánico IA',
      deleteAlert: '¿Estás seguro de que quieres eliminar este chat?',
      title: 'Mis mensajes',
      empty: {
        subtitle: 'Cuando hables con la IA, tus conversaciones aparecerán aquí.',
        title: 'Sin chats',
      },
    },
    newQuestion: {
      title: 'Nueva pregunta',
      titleLength: 'De 3 a 40 caracteres',
      fields: {
        email: {
          label: 'Correo',
          placeholder: 'Tu correo',
        },
        photos: {
          label: 'Fotos',
        },
        plantType: {
          label: 'Tipo de planta',
          text: 'Elegir',
        },
        question: {
          label: 'Pregunta',
          placeholder: 'Tu pregunta',
        },
        title: {
          label: 'Título',
          placeholder: 'Título de la pregunta',
        },
      },
    },
  },
  home: {
    categories: {
      searchPlaceholder: 'Buscar una planta',
    },
    sections: {
      category: 'Explora por categoría',
      gardeningTips: 'Consejos de jardinería',
      harvest: 'Cosecha en casa',
      plantTools: 'Herramientas',
      suggestions: 'Sugerencias',
      trending: 'Tendencias',
    },
  },
  harvestCategories: {
    searchPlaceholder: 'Plantas, flores, árboles',
  },
  harvestDetail: {
    sections: {
      combativePlants: 'Malas vecinas',
      companionPlants: 'Buenas vecinas',
      diseases: 'Enfermedades',
      info: 'Información',
      nutrition: 'Nutrición',
      overview: 'Descripción',
      pests: 'Plagas',
      quickInfo: 'De un vistazo',
      varieties: 'Variedades',
    },
  },
  weeklyQuiz: {
    sectionButtonTitle: '¡Haz el quiz! >',
    sectionDescription: '¿Cuánto sabes de botánica?',
    sectionTitle: 'Quiz semanal',
    unavailableTitle: 'Has completado el quiz. Tendrás que esperar hasta el lunes para el siguiente.',
    wrongSubtitle: 'Quizá la próxima vez...',
    wrongTitle: 'No te preocupes',
    intro: {
      banner: 'Quiz de la semana {{ week }}',
      subtitle: 'Este quiz tiene 3 preguntas.',
      title: 'Te damos la bienvenida',
    },
    result: {
      description1: 'Respondiste {{ correctCount }}/{{ totalCount }} correctamente.',
      description2: 'Seguro que la próxima vez las aciertas todas.',
      subtitle: 'Has completado el quiz de esta semana',
    },
  },
  waterCalculator: {
    great: '¡Genial!',
    letsStart: 'Empecemos',
    search: {
      headerTitle: 'Plantas populares',
    },
    step1: {
      subtitle: 'Responde unas preguntas y sabrás cuánta agua necesita tu planta',
      title: 'Calculadora de riego',
    },
    step2: {
      title: '¿Dónde está tu planta?',
      area: {
        indoor: {
          subtitle: 'Salón, cocina, dormitorio, etc.',
          title: 'Interior',
        },
        outdoor: {
          subtitle: 'Solo en el jardín',
          title: 'Exterior',
        },
      },
    },
    step3: {
      dontKnowButtonTitle: 'No lo sé',
      title: '¿Qué humedad hay alrededor de la planta?',
    },
    step4: {
      dontKnowButtonTitle: 'No lo sé',
      title: '¿Qué temperatura hay alrededor de la planta?',
    },
    step5: {
      dontKnowButtonTitle: 'No lo sé',
      title: '¿Qué diámetro tiene la maceta?',
    },
    step6: {
      subtitle: 'P. D. Depende de la maceta, la tierra, la luz, la estación y el lugar.',
      title: 'Lo que necesita tu planta',
    },
  },
  plantFinder: {
    noMatchingPlantsSubtitle: 'Intenta ajustar los filtros para ver más resultados',
    noMatchingPlantsTitle: 'No hay plantas coincidentes',
    title: 'Buscar mi planta',
    banner: {
      subtitle: '¡Elige las plantas perfectas para ti!',
      title: 'La planta perfecta',
    },
    loading: {
      message: 'Creando tu lista de plantas...',
      title: 'Plantas para ti',
    },
    result: {
      title: 'Plantas para ti ({{ count }})',
    },
    sections: {
      plantType: 'Tipo de planta',
    },
  },
  lightmeter: {
    info: {
      currentLevel: 'Nivel actual',
      helpText:
        'El medidor de luz usa la cámara y sus ajustes de exposición para saber cuánta luz llega a tu planta. Distingue la luz natural de la artificial por su temperatura de color y su espectro. Para las plantas no son iguales, porque viven de partes de la luz que nuestros ojos apenas notan. Por eso una lámpara que a ti te parece intensa puede darles mucho menos que la luz de una ventana. Para que la medida sea fiable, hazla solo de día.',
      label: 'Luz',
      title: 'Para un resultado más preciso, mide la luz entre las 10:00 y las 19:00.',
      state: {
        dark: 'Oscuro',
        fullSun: 'Pleno sol',
        partSun: 'Semisombra',
        shade: 'Sombra',
      },
    },
  },
  onboarding: {
    hardRateText: 'Muéstranos tu apoyo dejándonos una reseña en {{ storeName }}.',
    hardRateTitle: 'Ayúdanos a crecer',
    getStartedLoginModal: {
      haveAccount: 'Ya tengo una cuenta',
      title: '¡Bienvenido a Verdlet! ¿Listo para explorar la jardinería?',
    },
    getStartedV2: {
      description: 'Identifica <0>{{ moreThan }}</0> plantas con un 88\u00a0% de precisión',
      descriptionStep2: '¡y recibe recordatorios a tiempo!',
      highlightKey: 'más de 3000',
      title: 'Bienvenido a Verdlet',
      titleStep2: 'Cuida de tus plantas',
    },
    getStarted: {
      description: 'Identifica <0>{{ moreThan }}</0> plantas con un 88\u00a0% de precisión',
      highlightKey: 'más de 3000',
      title: 'Te damos la bienvenida a Verdlet',
    },
    step1: {
      step1v1: {
        title: '¡Haz una foto para identificar la planta!',
      },
    },
    step2: {
      step2v1: {
        title: 'Recibe guías de cuidado',
      },
    },
    step3: {
      step3v1: {
        title: '¡Recibe recordatorios a tiempo!',
      },
    },
    weed: {
      step1: {
        title: '¡Devuelve la vida a tu césped seco!',
      },
    },
  },
  tutorial: {
    tooltipDescription:
      '¡Toca aquí para identificar tu primera planta! Usa la que hemos preparado o haz tus propias fotos',
    tooltipTapHere: '¡Ahora toca aquí!',
    tooltipTitle: '¡Identifica tu planta!',
    tooltipWhichPlant: '¿Quieres saber qué planta es?',
    step1: {
      description: 'Identifica la planta que hemos preparado para que veas lo rápido y fácil que es Verdlet.',
      title: 'Hemos preparado una planta',
      tryExample: 'Probar con un ejemplo',
      tryReal: 'Identificar mi propia planta',
    },
  },
};
