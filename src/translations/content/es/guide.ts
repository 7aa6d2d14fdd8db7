import type { GuideTexts } from '../language';

export const texts: GuideTexts = {
  name: 'El viejo viajero',
  words: {
    nearby: 'cerca',
    route: 'ruta',
    legend: 'leyenda',
    mission: 'misión',
    progress: 'progreso',
    secret: 'secreto',
    more: 'más',
    go: 'vamos',
  },
  greetings: {
    morning: [
      '🌅 Buenos días, caminante…\n\nSale el sol sobre Bulgaria.\nY con él, nuevas historias que esperan a que alguien las descubra.',
      '☀️ ¡Buenos días!\n\nEn algún lugar de este país, ahora mismo, unos viejos muros guardan secretos.\n¿Vamos a buscarlos?',
      '🌄 Nueva mañana, nuevo camino…\n\nBulgaria no duerme: espera a gente como tú.',
    ],
    afternoon: [
      '🌍 Buenas tardes, caminante…\n\nBulgaria no es solo un lugar.\nEs una historia que espera a que la descubras.',
      '⛰️ ¡Buenas tardes!\n\nEs la hora perfecta para pasear por los siglos.\nAquí cada sendero esconde una leyenda.',
      '🏛️ ¡Buenas tardes!\n\nEl tiempo pasa, pero las piedras recuerdan.\n¿Quieres oír lo que cuentan?',
    ],
    evening: [
      '🌅 Buenas noches, caminante…\n\nCae la tarde, pero la historia no duerme.\nAl contrario: las mejores historias se cuentan de noche.',
      '🌙 ¡Buenas noches!\n\nCuando se pone el sol, las fortalezas cobran vida.\nY las leyendas… se vuelven más reales.',
      '✨ Pasear al anochecer entre piedras antiguas tiene magia.\n\nLas sombras bailan en los muros y el viento susurra viejos nombres.',
    ],
    night: [
      '🌙 Buenas noches, caminante de la noche…\n\nLa luna alumbra los viejos senderos.\nLa noche guarda secretos que el día no enseña.',
      '🔮 Qué silencio…\n\nEn noches así las samodivas bailan en los prados.\nY los espíritus de los héroes velan por esta tierra.',
      '🌌 La noche es de las leyendas…\n\nEn algún lugar de la oscuridad hay fortalezas que han visto miles de noches como esta.',
    ],
  },
  closings: {
    excited: ['⚔️ ¡Adelante, caminante!', '🔥 ¡Veamos qué nos espera!'],
    calm: ['🌄 Cada paso es un descubrimiento.', '📜 La historia nos espera.'],
    mystical: ['🔮 Algunos lugares guardan secretos…', '🌙 ¿Oyes susurrar a los siglos?'],
    proud: ['🏅 ¡Qué orgullo, caminante!', '⭐ ¡Te estás convirtiendo en leyenda!'],
  },
  greeting: {
    self: 'Soy **el viejo viajero** —\ne iré contigo entre leyendas, cumbres y lugares olvidados.',
    choices:
      '**Hoy eliges tú:**\n⚔️ Seguir las huellas de la historia\n🌲 Escaparte a la naturaleza\n🧭 Desbloquear una ruta nueva\n🏆 Avanzar en tu propia leyenda',
    commands:
      '🧭 **Dime cómo quieres viajar:**\n👉 **“cerca”** — los sitios más próximos\n👉 **“ruta”** — un plan perfecto para el día\n👉 **“leyenda”** — te cuento una historia\n👉 **“misión”** — te propongo un reto',
    arriving: '📍 **¡Has llegado: {name}!**\n¿Desbloqueamos la historia de este lugar?',
    approaching: '👀 Veo que estás muy cerca: **{name}**…\nEste lugar esconde algo interesante.',
    city: '📍 Veo que estás en **{city}**…\nEste lugar tiene algo que enseñarte.',
    dailyDone: '🏆 **¡Reto diario completado!** ¡Recoge tu bonificación!',
    dailyOneLeft: '🎯 ¡**1 sitio más** para la bonificación diaria! ¡Ya casi está!',
    visited: '📍 {count}/{total} sitios visitados',
    secret:
      '🧿 …pero te diré una cosa:\n\n_Cerca hay un lugar por el que casi todos pasan de largo.\nY es justo ahí donde empiezan las historias de verdad._\n\nDi **“secreto”** si quieres encontrarlo.',
    legend: '🧿 _Cerca hay algo que casi nadie conoce.\n¿Te lo cuento?_\n\nDi **“leyenda”** para escucharlo.',
  },
  mission: {
    claimed: '✅ ¡Misión diaria completada! Mañana te espera otra.',
    done: '🏆 **¡MISIÓN CUMPLIDA!**\n¡Recoge tu bonificación de **+50 XP**!',
    title: '🎯 **MISIÓN DE HOY:**',
    inCity: 'Visita {count} sitio cerca de **{city}**|Visita {count} sitios cerca de **{city}**',
    today: 'Visita {count} sitio hoy|Visita {count} sitios hoy',
    prize: '🏆 Recompensa: **+50 XP**',
  },
  progress: {
    level: '⭐ **Nivel {level}: {title}**',
    topLevel: '🏆 ¡Nivel máximo!',
    visited: '📍 **Sitios visitados:** {visited}/{total} ({percent} %)',
    today: '🎯 **Hoy:** {count}/{target} visitas',
    bonusClaimed: '✅ ¡Bonificación diaria recogida!',
    bonusReady: '💰 ¡Tu bonificación diaria te espera!',
    nextLevel: '🚀 ¡Faltan **{xp} XP** para el nivel **{level}**!',
    milestone:
      '🏅 ¡Falta **{count}** sitio para llegar a **{milestone}**!|🏅 ¡Faltan **{count}** sitios para llegar a **{milestone}**!',
  },
  daily: {
    claimed: '✅ **¡Reto diario completado!**\nYa has recogido los 50 XP. ¡Mañana te espera un nuevo reto!',
    done: '🏆 **¡Reto completado!**\n¡Toca “Recoger la bonificación” para recibir **+50 XP**!',
    title: '🎯 **Reto diario**',
    target: 'Visita **{count}** sitios hoy.',
    left: 'Falta: **{count}** sitio|Faltan: **{count}** sitios',
    prize: 'Recompensa: **+50 XP** 💰',
  },
  story: {
    legend: '✨ LEYENDA',
    folkTale: '📖 CUENTO POPULAR',
    belief: '🔮 CREENCIA POPULAR',
    creature: '🐉 CRIATURA MÍTICA',
    more: '👉 Di **“más”** para otra leyenda',
    lost: 'Cada lugar de Bulgaria esconde una historia. Sigue viajando y las encontrarás.',
    go: '👉 Di **“vamos”** y te indico el camino',
  },
  chips: {
    approach: '📍 {name} ({metres} m)',
    myth: '✨ Cuéntame una leyenda',
    daily: '🎯 Hoy: {visits}/{target}',
    claim: '🏆 ¡Recoger la bonificación!',
    progress: '📊 Mi progreso',
    story: '📜 Cuéntame una historia',
    planner: '🧭 Planear una excursión',
  },
  asks: {
    about: 'Háblame de este lugar: {name}',
    nearby: '¿Qué hay cerca?',
    route: 'Ruta para hoy',
  },
  suggestion: {
    headline: '📍 Veo que estás cerca de **{city}**…',
    moods: {
      Пловдив: 'La ciudad de las colinas: 8.000 años de historia bajo tus pies.',
      Варна: 'La capital del mar, donde la historia se encuentra con las olas.',
      Бургас: 'La costa del mar Negro guarda huellas de milenios.',
      'Велико Търново': 'La antigua capital, cuyos muros aún recuerdan a los zares.',
    },
    anywhere: 'Este lugar tiene algo que enseñarte.',
    intro: '**Esto es lo que te espera hoy:**',
    commands:
      '🧭 **Dime cómo quieres viajar:**\n👉 **“ruta”** — te preparo un plan perfecto\n👉 **“leyenda”** — te cuento una historia\n👉 **“misión”** — te propongo un reto',
  },
  card: {
    unknown: 'Eso no lo sé.',
    offline: '📡 Sin red no puedo mirarlo. Pregúntame otra vez en cuanto haya.',
    nextBest: 'No tengo la respuesta exacta, pero esto es lo que sé:',
    fitting: '🧭 Esto te puede venir bien por aquí:',
    minutes: '{count} min',
    hours: '{count} h',
    changes:
      '_Los horarios y los precios cambian de vez en cuando, y muchos museos cierran los lunes. Compruébalos antes de salir._',
    position: '📍 Estás en **{latitude}, {longitude}**.\nLo más cercano: {name}, {distance}.',
    limit:
      '⏳ ¡Cuántas preguntas en una hora! Mientras tomo aliento, respondo solo con lo que sé de memoria.',
    visit: '⏱️ Resérvale unos {time}',
    drive: '🚗 En coche: unos {time}',
    walk: '🚶 A pie: unos {time}, más en la montaña',
    stranger:
      '“{name}” no está en mi lista. Búscalo en el mapa del móvil: allí verás el horario y el camino.',
  },
  venues: {
    map: 'Mira el mapa del móvil: sabe qué está abierto ahora.',
    eat: '🍽️ Aquí puedes comer cerca:',
    sleep: '🛏️ Aquí puedes pasar la noche cerca:',
    none: 'Ahora mismo no tenemos socios cerca de ti, ¡pero pronto los habrá!',
  },
  help: '🧭 Puedo ayudarte con:\n\n👉 **“cerca”** — los sitios más próximos\n👉 **“ruta”** — un plan para el día\n👉 **“leyenda”** — te cuento una historia\n👉 **“progreso”** — hasta dónde has llegado',
  hero: {
    unknown: 'Lo siento, no tengo información sobre este héroe.',
    achievements: '⚔️ Esto es lo que debes saber de mí:',
    quote: '📝 Recuerda mis palabras:',
    battles: '⚔️ Sobre batallas y victorias:',
    hello: '¡Hola, caminante! Soy {name}.',
    ask: '💡 Puedes preguntarme por:\n• Mi vida y mis obras\n• Hechos importantes de la historia\n• Mis frases y consejos',
  },
  wishes: {
    danger: {
      words:
        'ayuda$ ayuda_por ayudame$ necesito_ayuda necesitamos_ayuda socorro auxilio urgencia emergencia nos_hemos_perdido nos_perdimos me_he_perdido me_perdi_ estamos_perdid estoy_perdid perdidos_en_ no_encuentro_el_cam no_encontramos_el_cam mi_hijo_se_ha_ mi_hija_se_ha_ se_ha_perdido se_perdio_ ha_desaparecido desaparecid mordido mordio picado_una picado_un_ picadura serpiente vibora un_oso_ garrapata me_he_roto se_ha_roto_el_brazo se_ha_roto_la_pier se_ha_roto_un_ se_rompio_el_brazo se_rompio_la_pier pierna_rota brazo_roto tobillo esguince torcido me_he_caido se_ha_caido se_cayo_ me_cai_ herid sangr inconsciente desmay no_respira no_puedo_respirar no_puedo_andar no_puedo_caminar se_ahoga ahogando atragant alergi envenen infarto ictus dolor_en_ duele_ me_duele le_duele fiebre vomit enferm mareado mareada me_encuentro_mal me_siento_mal se_encuentra_mal medico_ doctor ambulancia hospital policia bomberos incendio hay_fuego accidente rescate atrapad atascad avalancha inundacion me_atac me_sigue amenaz agredi insolacion golpe_de_calor hipotermia congel deshidrat quemadura quemado se_hace_de_noche mareo no_me_encuentro_bien no_me_siento_bien no_puede_levant no_puede_andar no_puede_caminar no_puede_respirar temblando tiembla palid un_lobo jabali perros_salvajes perros_sueltos me_estan_siguiendo me_persig suicid quiero_morir no_podemos_bajar no_puedo_bajar me_he_cortado me_corte_ se_ha_cortado humo_ mi_pierna mi_brazo rodilla_ mi_cabeza mi_espalda estomago resbale_ se_resbalo me_molesta acoso acosando no_veo_el_sendero no_veo_el_camino mucha_niebla en_la_niebla no_se_mueve no_responde no_reacciona no_despierta avispa abeja hinchad embarazada contracciones convulsion diabetic asma_ inhalador agotad no_siento_ caido_por cayo_por ha_caido_ se_ha_roto se_rompio me_rompi quema_ se_quema no_habla garrapatas palpitacion sudando calambre en_llamas',
      answer:
        '🆘 En una emergencia, llama al **112**. Es gratis y un solo número atiende a médicos, policía, bomberos y rescate de montaña.\n\nDi qué ha pasado, cuántos sois y dónde estáis. No cuelgues hasta que te lo digan.',
    },
    storm: {
      words: 'tormenta rayos_ truenos_ tronando relampag',
      answer:
        '⛈️ Con tormenta, baja de la cumbre y de la cresta. Aléjate de los árboles aislados, del agua y del metal, y no te refugies bajo un saliente de roca. Si estás en apuros, llama al **112**.',
    },
    safe: {
      words: 'peligro segur osos_ serpientes_ resbaladiz animales_salvajes hay_osos',
      answer:
        'Desde aquí no puedo saber si hoy es seguro. Pregunta allí mismo, no te salgas del sendero ni pases la barandilla, y no entres donde esté cerrado. En un apuro, llama al **112**.',
    },
    lost: {
      words:
        'robad robo_ robaron me_han_rob ladron carterista he_perdido perdi_ perdido_el_ perdido_la_ perdido_mi_ cartera pasaporte monedero dni_ documentacion documentos embajada consulado olvidado olvide_ me_he_dejado objetos_perdidos no_encuentro no_encontramos timad estafa timo_',
      answer:
        'Si te han robado o has perdido los documentos, ve a la comisaría más cercana o llama al **112**. Sin pasaporte, acude también a tu embajada. Si te has dejado algo en un sitio, pregunta en su taquilla.',
    },
    inside: {
      words:
        'frio_dentro frio_en_la_cueva temperatura_dentro temperatura_en_la grados_dentro fresco_ coge_la_chaqueta chaqueta 12_grados',
      answer:
        'En monasterios e iglesias, cúbrete los hombros y las rodillas. Para fortalezas y cuevas, ponte calzado firme, y a las cuevas lleva una chaqueta: dentro hace fresco hasta en agosto.',
    },
    season: {
      words: 'mejor_momento mejor_epoca mejor_hora cuando_es_mejor cuando_conviene menos_gente mucha_gente',
      answer:
        '🌄 Lo más tranquilo es a primera hora de la mañana y entre semana. Para la alta montaña, los buenos meses van de finales de junio a septiembre; sal temprano, porque las tormentas llegan por la tarde.',
    },
    weather: {
      words:
        'que_tiempo tiempo_hara tiempo_hace_ el_tiempo_para el_tiempo_manana pronostico prevision va_a_llover llovera va_a_nevar nevara cuantos_grados temperatura_ hara_frio hara_calor hay_nieve hara_sol viento',
      answer:
        'No tengo pronóstico y prefiero no adivinar. Consúltalo por la mañana y sal temprano: en la montaña las tormentas suelen llegar por la tarde.',
    },
    toilet: {
      words: 'bano_ banos_ aseo servicios_ lavabo wc_ vater panal cambiador hacer_pis',
      answer:
        '🚻 No tengo los baños en mi lista. Pregunta en la taquilla o en el bar más cercano; en la carretera los hay en las gasolineras.',
    },
    pharmacy: {
      words:
        'farmacia medicament medicina_ pastilla aspirina ibuprofeno paracetamol tirita venda_ analgesic crema_solar dentista',
      answer:
        '💊 No tengo las farmacias en mi lista. Busca “farmacia” en el mapa del móvil: también dice cuál está abierta ahora. Si es urgente, llama al **112**.',
    },
    fuel: {
      words:
        'gasolin gasoil diesel_ repostar cargar_el_coche cargador_electr coche_electrico electrolinera pinchazo rueda_pinchada rueda_ taller mecanico coche_no_arranca se_ha_averiado averia_ grua_',
      answer:
        '⛽ No tengo las gasolineras ni los talleres en mi lista. Búscalos en el mapa del móvil y reposta antes de subir a la montaña. Si el coche se ha parado en un sitio peligroso, llama al **112**.',
    },
    parking: {
      words: 'aparca parking parquear estaciona dejar_el_coche autocaravana',
      answer:
        '🅿️ No tengo los aparcamientos en mi lista. Mira el mapa del móvil o pregunta en la taquilla. En el centro de las ciudades grandes se paga por aparcar.',
    },
    suits: {
      words:
        'silla_de_ruedas carrito cochecito minusval discapac accesib es_dificil es_duro es_facil muy_empinad muchas_escaleras muchos_escalones mayores_ personas_mayores con_bebe con_un_bebe puede_subir_mi puede_ir_mi mi_abuela mi_abuelo anos_puede de_6_anos de_5_anos de_4_anos de_7_anos de_3_anos anos_de_edad muletas ascensor para_un_nino es_apto es_apta es_adecuad dificil_ duro_ dura_para cansado_para',
      answer:
        '♿ Sobre rampas, ascensor y cochecitos, pregunta en la taquilla antes de subir. Esto es lo que sé del lugar:',
    },
    rules: {
      words:
        'foto selfi flash_ dron_ perro mascota fumar equipaje maleta consigna taquillas_para se_puede_entrar_con esta_permitido',
      answer: 'Eso no lo sé, y lo deciden allí mismo: pregunta en la taquilla antes de entrar.',
    },
    exchange: {
      words:
        'cambiar_dinero cambio_dinero cambiar_lev cambiar_euro cambiar_dolar casa_de_cambio cambio_de_moneda cambiar_moneda',
      answer:
        '💶 El dinero extranjero se cambia en un banco o en una casa de cambio: mira el tipo y la comisión antes de entregarlo. Con levas ya no se paga, pero el Banco Nacional de Bulgaria las cambia por euros sin comisión y sin plazo.',
    },
    cash: {
      words: 'cajero banco_ bancos_ sacar_dinero',
      answer:
        '🏧 No tengo los cajeros en mi lista. Mira el mapa del móvil. En todas las ciudades hay, pero en los pueblos y los refugios de montaña muchas veces no.',
    },
    lift: {
      words: 'telesilla teleferico telecabina gondola remonte funicular',
      answer:
        '🚡 No sigo el horario del telesilla. Antes de subir, pregunta en la estación de abajo cuándo baja el último: con viento fuerte para antes.',
    },
    vignette: {
      words: 'vineta vinyeta vignette peaje autopista',
      answer:
        '🛣️ Fuera de las ciudades los coches necesitan una viñeta electrónica. Cómprala antes de salir: en línea, en el sistema nacional de peaje, o en una gasolinera. Comprueba la matrícula antes de pagar.',
    },
    transport: {
      words:
        'autobus bus_ buses tren_ trenes taxi estacion_de_ metro_ tranvia avion vuelo_ aeropuerto ferry trafico atasco alquilar_un_coche alquiler_de_coche autostop transporte_publico furgoneta colectivo',
      answer:
        '🚌 No sigo los horarios, las tarifas ni el tráfico. Consúltalos en la estación o en la web de la compañía, y para un taxi pregunta en el hotel más cercano.',
    },
    events: {
      words:
        'concierto evento festival fiesta_ fiestas_ discoteca vida_nocturna salir_de_noche cine_ que_hay_esta_noche espectaculo',
      answer:
        '🎭 No sigo los conciertos ni las fiestas. Pregunta en la oficina de turismo: allí saben qué hay esta noche.',
    },
    beach: {
      words: 'playa nadar banarme banarnos banarse piscina parque_acuatico aguas_termales balneario',
      answer:
        '🏖️ No tengo las playas ni las piscinas en mi lista. Mira el mapa del móvil y báñate donde haya socorrista.',
    },
    power: {
      words: 'wifi wi_fi_ enchufe cargar_el_movil cargar_el_telef cargador bateria_ sin_bateria',
      answer:
        '🔌 No sé dónde hay wifi ni un enchufe: pregunta en el bar más cercano. Las visitas se guardan también sin conexión.',
    },
    trouble: {
      words: 'app_no_ aplicacion_no_ no_carga se_cuelga se_bloquea_la se_cierra_sola',
      answer:
        '🔧 Cierra la aplicación y ábrela de nuevo. Si no ayuda, mira la conexión y si hay una actualización. Las visitas registradas se quedan.',
    },
    settings: {
      words:
        'idioma ajustes configuracion notificacion quitar_el_sonido apagar_el_sonido silenciar en_espanol_la_ poner_en_ingles',
      answer: '⚙️ El idioma, las notificaciones y la voz se cambian en Ajustes.',
    },
    checkIn: {
      words:
        'registrar_la_vis registro_la_vis registrar_una_vis registrar_mi_ registro_una_vis no_cuenta_la_ no_me_cuenta no_me_ha_contado no_se_registra no_me_registra cuenta_la_visita marcar_la_vis marco_la_vis marcar_como check_in_ checkin',
      answer:
        '📍 La visita cuenta a menos de 200 metros del sitio. Abre su página y pulsa el botón de visita. Si no funciona, mira que el GPS esté activado, sal a un lugar abierto e inténtalo otra vez.',
    },
    medal: {
      words: 'medalla',
      answer:
        '🏅 Las medallas son de las rutas: bronce por un tercio de los sitios más o menos, plata por dos tercios, oro por todos.',
    },
    gift: {
      words:
        'enviar_punt regalar_punt mandar_punt pasar_punt dar_punt enviar_mis_punt regalar_mis_punt puntos_a_un_',
      answer: '🎁 Los puntos se regalan en la Tienda, con Enviar puntos.',
    },
    unlock: {
      words: 'desbloque conseguir_un_heroe nuevo_heroe nuevos_heroes',
      answer: '⚔️ Un héroe se desbloquea al visitar los lugares unidos a él. Están en su página.',
    },
    collection: {
      words: 'sello artefacto coleccion mis_cartas conseguir_cartas mas_cartas cromos',
      answer:
        '📖 Los sellos, las cartas y los artefactos llegan con las visitas. Tus sellos están en el pasaporte del viajero, en tu perfil.',
    },
    account: {
      words:
        'mi_cuenta cuenta_de_usu borrar_la_cuenta borrar_mi_ contrasena cerrar_sesion iniciar_sesion mi_perfil cambiar_mi_nombre cambiar_el_nombre',
      answer:
        '👤 Tu nombre y tu foto se cambian en el perfil. Cerrar sesión y borrar la cuenta está al final de Ajustes.',
    },
    offline: {
      words:
        'internet sin_conexion sin_red sin_cobertura cobertura offline datos_moviles no_hay_senal sin_senal sin_internet descargar_el_mapa',
      answer:
        'Las visitas se guardan también sin red: el móvil las conserva y las envía en cuanto se conecta. Los mapas y los caminos necesitan conexión, así que míralos antes de salir hacia la montaña.',
    },
    euro: {
      words:
        'moneda_ moneda$ efectivo pagar_con pagar_en_ tarjeta aceptan propina leva_ levas_ se_usa_el_euro',
      answer:
        'Bulgaria usa el euro desde el 1 de enero de 2026. En los museos pequeños, los monasterios y los refugios de montaña, lleva también algo de efectivo.',
    },
    dress: {
      words:
        'ropa_ vestir visto_para me_pongo zapat calzado botas_ falda pantalon_corto pantalones_cortos panuelo hombros zapatillas',
      answer:
        'En monasterios e iglesias, cúbrete los hombros y las rodillas. Para fortalezas y cuevas, ponte calzado firme, y a las cuevas lleva una chaqueta: dentro hace fresco hasta en agosto.',
    },
    badge: { words: 'insignia' },
    mission: { words: 'mision desafio reto_' },
    progress: {
      words:
        'progreso estadistic he_visitado he_estado llevo_visitad llevo_vist visitado_ya_ he_visto en_total',
    },
    level: {
      words:
        'nivel_ mis_puntos puntos_tengo puntos_llevo me_quedan me_falta me_faltan cuantos_quedan clasificacion ranking',
    },
    points: {
      words: 'puntos xp_',
      answer:
        'XP son tus puntos. Los traen las visitas, las misiones, las preguntas y las insignias. Con ellos pasas de Turista a Leyenda. Lo que más da es completar todos los sitios de una ciudad.',
    },
    water: {
      words:
        'agua_del_grifo agua_potable beber_agua beber_el_agua beber_del_grifo llenar_la_botella fuente_para_ beber_de_ agua_para_beber se_puede_beber',
      answer:
        '💧 El agua del grifo en las ciudades suele ser potable. En una fuente, mira el cartel. Para la montaña, lleva agua de la ciudad.',
    },
    eat: {
      words:
        'pescado_ marisco comer_ comemos comida_ hambre hambrient restaurante cenar cena_ cenamos almorzar almuerzo desayun cafe_ cafeteria tomar_algo bar_ bares_ cerveza pizz beber_ sed_ helado picar_algo tapas taberna merendar merienda vegetarian vegan vino_ vinos bodega degust probar_ tipico',
    },
    sleep: {
      words:
        'hotel dormir dormimos alojamiento alojar hostal hostel pension_ pasar_la_noche hospedar habitacion camping acampar tienda_de_campana apartamento albergue pernoctar',
    },
    nearest: { words: 'mas_cercan mas_cerca' },
    fullDay: { words: 'dia_entero dia_completo todo_el_dia' },
    route: {
      words:
        'ruta$ ruta_para ruta_por una_ruta ruta_de_un_ itinerario plan_para plan_de_ un_plan 2_horas 3_horas 4_horas dos_horas tres_horas cuatro_horas unas_horas un_par_de_horas medio_dia un_dia_ 2h_ 3h_',
    },
    price: {
      words:
        'cuanto_cuesta cuanto_vale cuanto_es_ cuanto_sale cuesta_ cuestan_ precio entrada_ entradas billete_ tarifa descuento hay_que_pagar tengo_que_pagar se_paga pagar_entrada estudiante jubilad pensionista y_para_ninos y_los_ninos y_para_los es_gratis es_gratuit la_entrada_es_ caro_ visita_guiada audioguia pagan_ pagamos_ paga_',
    },
    shop: {
      words:
        'recuerdos souvenir comprar_ compro_ tienda_ tiendas_ supermercado mercado_ regalo_ regalos_ tarjeta_sim iman_',
      answer:
        '🛍️ No tengo las tiendas en mi lista. Muchos museos venden recuerdos en la taquilla; para lo demás, mira el mapa del móvil.',
    },
    built: {
      words:
        'construy construi construid construct edific fundo_ fundad fundador levanto_ levantad creo_ cread arquitecto hizo_ que_ano que_siglo de_cuando antiguo_ antigua_ antiguedad viejo_ vieja_ diseno',
    },
    fate: {
      words:
        'que_paso que_ocurrio que_sucedio paso_aqui murieron murio_aqui batalla guerra_ cayo_ caida_ conquist asedi sitiad destru abandon quemad se_quemo incendiad ruinas incendio asedio sitio_de',
    },
    hours: {
      words:
        'abre_ abren abiert abrir cierra cierran cerrad horario hasta_que_hora a_que_hora hora_abre ultima_entrada lunes martes miercoles jueves viernes sabado domingo festivos fin_de_semana',
    },
    phone: { words: 'telefono numero_de_ llamar_al_museo contactar' },
    long: { words: 'cuanto_se_tarda cuanto_tarda cuanto_dura cuanto_tiempo tarda_ dura_ cuantas_horas' },
    life: { words: 'escribio murio muerte nacio nacid ahorcad enterrad casad' },
    way: {
      words:
        'a_cuanto_esta como_llego como_llegar como_se_llega como_se_va_ como_voy como_ir_ como_vamos lejos distancia kilometr km_ camino_a_ carretera_a_ donde_esta_ donde_queda donde_se_encuentra direccion indicaciones a_pie_a_ a_pie_hasta andando_a_ andando_hasta hasta_melnik tiempo_hasta tiempo_se_tarda_a_ en_coche_a_ en_coche_hasta como_vuelvo como_volver cuantos_km cuanto_hay_hasta tiempo_a_pie tiempo_en_coche se_tarda_en_llegar',
    },
    go: { words: 'vamos$ llevame guiame' },
    legend: {
      words:
        'leyenda cuento_ cuentos fantasma miedo misterio secreto mito_ mitos mitolog historia$ historias cuentame_una_historia una_historia folclore',
    },
    more: { words: 'mas_ mas$' },
    others: { words: 'otro_ otra_ otros_ otras_ siguiente que_mas_ algo_mas' },
    kids: {
      words:
        'nino_ ninos_ nina_ ninas_ hijos_ hijo_ hija_ crios familia bebe_ bebes peque infantil nietos parque_infantil',
    },
    rain: {
      words:
        'llueve lloviendo lluvia bajo_techo a_cubierto refugiar_ resguardar mucho_calor mucho_frio llover si_llueve',
    },
    free: { words: 'gratis gratuit sin_pagar' },
    where: { words: 'donde_estoy donde_estamos que_ciudad_es_ que_pueblo_es_' },
    able: {
      words:
        'que_puedes que_sabes_hacer que_haces como_funciona_la_ap_ como_funciona_esto como_se_juega como_se_usa para_que_sirve que_es_esta_app que_te_puedo en_que_me_ayudas me_puedes_ayudar puedes_ayudarme',
    },
    thanks: {
      words: 'gracias genial$ vale$ perfecto$ muy_bien$ ok$ estupendo$ entendido$',
      answer: 'De nada. ¡Buen viaje!',
    },
    sorry: {
      words:
        'tonto tonta_ inutil estupid idiota imbecil no_me_ayudas no_ayudas no_entiendes no_sirves mala_respuesta no_es_verdad mentira callate',
      answer: 'Perdona, no te entendí bien. Prueba con otras palabras.',
    },
    who: {
      words:
        'quien_eres eres_un_ eres_una eres_real eres_human robot como_te_llamas tu_nombre inteligencia_art cuantos_anos_tienes',
      answer:
        'Soy el **Viejo viajero**, el guía de esta aplicación. No soy una persona, pero conozco el camino.',
    },
    bye: {
      words: 'adios hasta_luego hasta_pronto buenas_noches chao',
      answer: '¡Buen viaje y hasta pronto!',
    },
    hello: {
      words: 'hola buenos_dias buenas_tardes buenas$ que_tal como_estas',
      answer: '¡Hola, caminante! Mientras haya camino, todo va bien. ¿Adónde vamos?',
    },
    near: { words: 'cerca_ cercan por_aqui alrededor a_mano en_la_zona por_la_zona andando a_pie' },
    worth: {
      words:
        'vale_la_pena merece_la_pena merece_la_vis es_bonito es_interesante es_aburrido que_hay_dentro que_se_ve_dentro',
    },
    see: {
      words:
        'que_ver que_hacer que_visitar que_se_puede que_puedo_ver que_podemos que_hay recomien recomendacion sugier suger idea_ ideas_ merece vale_la_pena a_donde_ir_ adonde_ir_ donde_ir_ donde_vamos visitar_ ver_ ensename muestrame lugares_inter sitios_inter algo_interesante aburrid pasear mas_bonito mas_bonita lo_mejor mejores_ atracciones',
    },
    facts: {
      words:
        'altura alto_ alta_ mide_ profund pinto_ vivio vivia pintad represent escalones cuantas_personas largo_ tamano monje',
    },
    about: {
      words:
        'cuentame cuenta_ hablame dime informacion info_ sobre_ historia que_es_ famos interesante importante explica',
    },
    small: {
      words:
        'quien_ quienes_ que_ cual_ cuales_ cuando_ donde_ adonde_ por_ porque_ como_ cuanto_ cuanta_ cuantos_ cuantas_ y_ o_ pero_ si_ no_ ni_ el_ la_ los_ las_ un_ una_ unos_ unas_ de_ del_ al_ a_ en_ con_ para_ desde_ hasta_ entre_ sin_ es_ son_ esta_ estan_ este_ esto_ estos_ estas_ ese_ eso_ esa_ era_ fue_ ser_ estar_ hay_ habia_ tiene_ tienen_ tengo_ tenemos_ tener_ puedo_ puede_ podemos_ se_ me_ te_ nos_ le_ les_ lo_ mi_ mis_ tu_ su_ sus_ yo_ nosotros ustedes vosotros hoy_ manana_ ahora_ noche_ tarde_ luego aqui_ alli_ ahi_ alla_ algo_ algun_ alguna_ alguno alguien muy_ mucho_ muchos poco_ bien_ buen_ bueno_ buena_ bonito bonita barat tipic quiero queremos quisiera busco buscamos necesito necesitamos gusta favor sitio lugar ciudad pueblo_ region zona_ dia_ dias_ hora_ horas_ ano_ anos_ exactamente llama_ dentro_ entrar_ ir_ vamos_ voy_ hacer_ saber_ sabes_ adultos adulto subir bajar facil dificil verdad bulgaria hace_ incluido incluye',
    },
  },
  sorts: {
    unesco: 'unesco patrimonio',
    cave: 'cueva gruta',
    monastery: 'monasterio convento',
    church: 'iglesia catedral capilla basilica',
    fortress: 'fortaleza castillo ciudadela',
    museum: 'museo',
    house: 'casa_ casas_',
    monument: 'monumento memorial_ estatua',
    tomb: 'tumba',
    waterfall: 'cascada catarata',
    lake: 'lago_ lagos laguna',
    peak: 'pico_ picos cima_ cumbre',
    gorge: 'garganta desfiladero canon_',
    roman: 'romano romana romanos romanas',
    thracian: 'tracio tracia',
    rocks: 'rocas_ roca_ piramides',
  },
  pointers: {
    there: 'alli_ ahi_ alla_',
    first: 'primero primera primer_',
    second: 'segundo_ segunda_',
    third: 'tercero tercera tercer_',
    last: 'ultimo_ ultima_',
  },
  people:
    'hijo_ hija_ hijos_ nino_ nina_ ninos_ mujer_ marido esposa esposo novia novio amigo amiga madre_ padre_ hermano hermana abuel bebe_ grupo_',
  past: {
    asks: 'por_que_se por_que_fue por_que_cayo por_que_la_ por_que_el_ por_que_lo_ cuando_fue cuando_se cuando_cayo cuando_hubo quien_fue quien_ataco quien_quemo quien_lo_ quien_la_ que_ano que_siglo cuantas_personas durante_la hubo_ ha_habido',
    us: 'me_ mi_ mis_ nos_ yo_ estoy_ estamos_',
    harm: 'se_cayo_ se_ha_caido herid sangr envenen atac incendio accidente inundacion avalancha desaparecid quemad',
  },
  hours: {
    one: 'una_hora 1_hora 1h_ 1_h_',
    two: 'dos_horas 2_horas 2h_ 2_h_ par_de_horas',
    three: 'tres_horas 3_horas 3h_ unas_horas',
    four: 'cuatro_horas 4_horas 4h_ medio_dia',
  },
  many: 'museos casas_ iglesias monasterios cuevas castillos fortalezas todos_los todas_las',
  nicknames: {
    52: 'Kaliakra',
    64: 'san Juan de Rila',
    66: 'lagos de Rila; Siete Lagos',
    161: 'Vitosha',
    172: 'Nevski; la catedral de las cúpulas doradas',
    200: 'el platillo volante; el ovni',
  },
  deeds: {
    asparuh: 'fundó Bulgaria; creó Bulgaria; fundador del estado',
    krum: 'las primeras leyes; una copa hecha de un cráneo',
    simeon: 'el siglo de oro de las letras',
    samuil: 'los soldados cegados',
    'asen-petar': 'el Segundo Reino Búlgaro',
    kaloyan: 'la batalla de Adrianópolis; venció a los cruzados',
    'ivan-asen': 'la batalla de Klokotnitsa',
    kliment: 'inventó el alfabeto cirílico; el alfabeto búlgaro',
    paisiy: 'Historia eslavobúlgara',
    neofit: 'la primera gramática búlgara',
    rakovski: 'El caminante del bosque; la Primera Legión Búlgara',
    levski: 'el Apóstol de la Libertad; los comités secretos',
    botev: 'Hadzhi Dimitar',
    vazov: 'Bajo el yugo; Epopeya de los olvidados',
    kableshkov: 'La carta sangrienta',
    benkovski: 'La Banda Volante',
    rayna: 'cosió la bandera; la bandera de la insurrección',
    konstantinov: 'Bai Ganyo',
    'zahari-stoyanov': 'Apuntes sobre las insurrecciones búlgaras',
  },
  heroWishes: {
    life: 'vida_ biografia quien_eres cuentame naciste nacio infancia padres_ familia madre_ padre_ esposa casado hijos_',
    achievements: 'logro hiciste hazana hecho_ hechos interesante importante orgullo',
    quote: 'cita_ citas dijiste palabras frase sabiduria consejo',
    time: 'cuando_ siglo ano_ epoca periodo cuantos_anos',
    battle: 'batalla guerra lucha luchaste enemig victoria espada arma_ ejercito miedo',
  },
};
