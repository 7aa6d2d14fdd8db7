import type { GuideTexts } from '../language';

export const texts: GuideTexts = {
  name: 'The Old Traveler',
  words: {
    nearby: 'nearby',
    route: 'route',
    legend: 'legend',
    mission: 'mission',
    progress: 'progress',
    secret: 'secret',
    more: 'more',
    go: 'go',
  },
  greetings: {
    morning: [
      '🌅 Good morning, traveler…\n\nThe sun is rising over Bulgaria.\nAnd with it, new stories are waiting to be found.',
      '☀️ Good morning!\n\nSomewhere in this country, right now, old walls are keeping secrets.\nShall we go and find them?',
      '🌄 A new morning, a new road…\n\nBulgaria is wide awake, waiting for travelers like you.',
    ],
    afternoon: [
      "🌍 Good afternoon, traveler…\n\nBulgaria is not just a place.\nIt's a story waiting to be discovered.",
      '⛰️ Good afternoon!\n\nThis is the perfect hour for a stroll through the centuries.\nEvery path here hides a legend.',
      '🏛️ Good afternoon!\n\nTime flows on, but the stones remember.\nWould you like to hear what they say?',
    ],
    evening: [
      "🌅 Good evening, traveler…\n\nNight is falling, but history isn't asleep.\nQuite the opposite: the best stories are told in the evening.",
      '🌙 Good evening!\n\nWhen the sun goes down, the fortresses come to life.\nAnd the legends… grow more real.',
      '✨ An evening walk among old stones is pure magic.\n\nShadows dance on the walls and the wind whispers ancient names.',
    ],
    night: [
      '🌙 Good evening, night traveler…\n\nThe moon lights up the old paths.\nThe night keeps secrets that the day never shows.',
      '🔮 It is quiet…\n\nOn nights like this the samodivi dance in the meadows.\nAnd the spirits of the heroes watch over the land.',
      '🌌 The night belongs to legends…\n\nSomewhere in the dark stand fortresses that have seen thousands of nights like this one.',
    ],
  },
  closings: {
    excited: ['⚔️ Onward, traveler!', '🔥 Let us see what awaits us!'],
    calm: ['🌄 Every step is a discovery.', '📜 History is waiting for us.'],
    mystical: ['🔮 Some places keep their secrets…', '🌙 Can you hear the centuries whisper?'],
    proud: ["🏅 I'm proud of you, traveler!", '⭐ You are becoming a true legend!'],
  },
  greeting: {
    self: "I am **the Old Traveler** —\nand I'll walk with you through legends, peaks and forgotten places.",
    choices:
      '**Today the choice is yours:**\n⚔️ Follow the trail of history\n🌲 Escape into nature\n🧭 Unlock a new route\n🏆 Write the next page of your own legend',
    commands:
      '🧭 **Tell me how you want to travel:**\n👉 **"nearby"** — the closest sites\n👉 **"route"** — a perfect plan for the day\n👉 **"legend"** — I\'ll tell you a story\n👉 **"mission"** — I\'ll give you a challenge',
    arriving: '📍 **You are at {name}!**\nShall we unlock the story of this place?',
    approaching: "👀 I see you are close to **{name}**…\nThere's something interesting about this place.",
    city: '📍 I see you are in **{city}**…\nThis place has something to show you.',
    dailyDone: '🏆 **The daily challenge is complete!** Claim your bonus!',
    dailyOneLeft: "🎯 **1 more site** until the daily bonus! You're so close!",
    visited: '📍 {count}/{total} sites visited',
    secret:
      '🧿 …but let me tell you something:\n\n_There is a place nearby that most people walk past.\nAnd that is exactly where the real stories begin._\n\nSay **"secret"** if you want to find it.',
    legend:
      '🧿 _There is something nearby that most people don\'t know about.\nShall I tell you?_\n\nSay **"legend"** to hear it.',
  },
  mission: {
    claimed: '✅ The daily mission is complete! A new one awaits you tomorrow.',
    done: '🏆 **MISSION ACCOMPLISHED!**\nClaim your bonus of **+50 XP**!',
    title: "🎯 **TODAY'S MISSION:**",
    inCity: 'Visit {count} site around **{city}**|Visit {count} sites around **{city}**',
    today: 'Visit {count} site today|Visit {count} sites today',
    prize: '🏆 Reward: **+50 XP**',
  },
  progress: {
    level: '⭐ **Level {level}: {title}**',
    topLevel: '🏆 Top level!',
    visited: '📍 **Sites visited:** {visited}/{total} ({percent}%)',
    today: '🎯 **Today:** {count}/{target} visits',
    bonusClaimed: '✅ Daily bonus claimed!',
    bonusReady: '💰 Your daily bonus is ready to claim!',
    nextLevel: '🚀 **{xp} XP** to go until level **{level}**!',
    milestone:
      '🏅 **{count}** more site until you reach **{milestone}**!|🏅 **{count}** more sites until you reach **{milestone}**!',
  },
  daily: {
    claimed:
      '✅ **Daily challenge complete!**\nYou have claimed the 50 XP bonus. A new challenge awaits you tomorrow!',
    done: '🏆 **The challenge is complete!**\nTap "Claim the bonus" to get **+50 XP**!',
    title: '🎯 **Daily challenge**',
    target: 'Visit **{count}** sites today.',
    left: 'Still to go: **{count}** site|Still to go: **{count}** sites',
    prize: 'Reward: **+50 XP** 💰',
  },
  story: {
    legend: '✨ LEGEND',
    folkTale: '📖 FOLK TALE',
    belief: '🔮 FOLK BELIEF',
    creature: '🐉 MYTHICAL CREATURE',
    more: '👉 Say **"more"** for another legend',
    lost: "Every place in Bulgaria hides a story. Keep traveling and you'll find them.",
    go: '👉 Say **"go"** and I\'ll point the way',
  },
  chips: {
    approach: '📍 {name} ({metres} m)',
    myth: '✨ Tell me a legend',
    daily: '🎯 Today: {visits}/{target}',
    claim: '🏆 Claim the bonus!',
    progress: '📊 My progress',
    story: '📜 Tell me a story',
    planner: '🧭 Plan a trip',
  },
  asks: {
    about: 'Tell me about {name}',
    nearby: "What's nearby?",
    route: 'Route for today',
  },
  suggestion: {
    headline: '📍 I see you are close to **{city}**…',
    moods: {
      Пловдив: 'The city of the hills: 8,000 years of history under your feet.',
      Варна: 'The sea capital, where history meets the waves.',
      Бургас: 'The Black Sea coast keeps traces of millennia.',
      'Велико Търново': 'The old capital, whose walls still remember the tsars.',
    },
    anywhere: 'This place has something to show you.',
    intro: '**Here is what awaits you today:**',
    commands:
      '🧭 **Tell me how you want to travel:**\n👉 **"route"** — I\'ll make you a perfect plan\n👉 **"legend"** — I\'ll tell you a story\n👉 **"mission"** — I\'ll give you a challenge',
  },
  card: {
    unknown: "I don't know that.",
    offline: "📡 I can't look that up without a network. Ask again as soon as there is one.",
    nextBest: 'I have no exact answer, but this is what I know:',
    fitting: '🧭 Here is what suits you nearby:',
    minutes: '{count} min',
    hours: '{count} h',
    changes:
      '_Hours and prices change now and then, and many museums close on Mondays. Check before you set out._',
    position: '📍 You are at **{latitude}, {longitude}**.\nClosest to you: {name}, {distance}.',
    limit:
      '⏳ That was a lot of questions for one hour! While I catch my breath, I answer only with what I know by heart.',
    visit: '⏱️ Allow about {time}',
    drive: '🚗 By car: about {time}',
    walk: '🚶 On foot: about {time}, more in the mountains',
    stranger: '"{name}" isn\'t on my list. Look for it on your phone\'s map: it shows the hours and the way.',
  },
  venues: {
    map: 'Look at the map on your phone: it knows what is open now.',
    eat: '🍽️ Here is where you can eat nearby:',
    sleep: '🛏️ Here is where you can spend the night nearby:',
    none: 'We have no partners near you at the moment, but we will add some soon!',
  },
  help: '🧭 I can help you with:\n\n👉 **"nearby"** — the closest sites\n👉 **"route"** — a plan for the day\n👉 **"legend"** — I\'ll tell you a story\n👉 **"progress"** — how far you have come',
  hero: {
    unknown: "I'm sorry, I have no information about this hero.",
    achievements: '⚔️ Here is what you should know about me:',
    quote: '📝 Remember my words:',
    battles: '⚔️ About battles and victories:',
    hello: 'Hello, traveler! I am {name}.',
    ask: '💡 You can ask me about:\n• My life and deeds\n• Important facts from history\n• My quotes and wisdom',
  },
  wishes: {
    danger: {
      words:
        'need_help_ need_help$ please_help_ help_us_ were_lost we_are_lost im_lost i_am_lost got_lost get_lost lost_our_way lost_my_way lost_the_path lost_the_trail lost_in_the lost_on_the lost$ child_is_missing is_missing went_missing cant_find_the_path cant_find_the_trail cant_find_the_way emergency accident crashed car_crash hospital doctor police theres_a_fire there_is_a_fire on_fire forest_fire wildfire firefight fire_brigade fire_department rescue hurt injur bleeding bleed broke_her broke_his broke_my_leg broke_my_arm broke_my_ank broke_my_wr_ broke_a_leg broken_leg broken_arm broken_ankle broken_bone broken_wrist sprain twisted i_fell he_fell she_fell son_fell daughter_fell fell_down fell_off fell_and unconscious faint passed_out not_breathing cant_breathe choking drowning allergic heart_attack having_a_stroke chest_pain stung_by_ got_stung snake_bit bitten bit_me_ bit_my_ a_snake viper saw_a_bear a_bear_ tick_bite poisoned has_a_fever high_fever vomit throwing_up_ is_sick feel_sick im_sick i_am_sick feeling_ill is_ill burned_my_ burnt_my_ heatstroke heat_stroke sunstroke hypotherm im_freezing we_are_stuck were_stuck im_stuck i_am_stuck trapped avalanche flood attacked_me_ being_attacked following_me_ threaten assault cant_walk cant_move in_danger getting_dark too_dark dizzy dont_feel_well not_feeling_well feel_unwell feel_ill feeling_sick feels_sick shivering trembling pale_ bear_ wild_boar being_followed is_following followed_by chasing_ suicid kill_myself want_to_die dog_attack dogs_attack stray_dogs cant_get_up cant_get_down cant_stand_up cant_go_on collapsed overdose rockfall landslide cut_my_ cut_his_ cut_her_ has_fallen have_fallen wife_fell husband_fell friend_fell kid_fell child_fell slipped broke_his_ broke_her_ see_a_wolf saw_a_wolf ankle_ my_leg_ my_arm_ my_knee_ my_chest_ my_stomach my_back_ wrist_ is_broken_and theres_smoke smoke_coming smoke_from see_smoke smell_smoke bothering_me harass stalk headache altitude_sick cant_see_the_path cant_see_the_trail cant_see_the_way thick_fog in_the_fog fog_came not_moving not_responding wont_wake isnt_breathing stopped_breathing fell_into fell_from fell_in_ fallen_and hit_by_a hit_his_head hit_her_head hit_my_head swollen swelling bee_sting wasp rash_ pregnant contractions in_labor seizure diabetic asthma inhaler exhausted drown overheated numb_ blood_everywhere lots_of_blood lot_of_blood bitten_by cant_feel stung my_head_hurts head_injur head_hurts my_head_is hit_head follows_us follows_me wont_stop_crying cant_talk disappeared i_broke palpitation sweating cramps_ lost_consciousness missing_child convulsi',
      answer:
        "🆘 In an emergency, call **112**. It's free, and one number reaches doctors, police, firefighters and mountain rescue.\n\nSay what has happened, how many you are and where you are. Stay on the line until they tell you to hang up.",
    },
    storm: {
      words: 'storm_ storms_ thunder lightning',
      answer:
        "⛈️ In a thunderstorm, get down from the summit and the ridge. Keep away from lone trees, water and metal, and don't shelter under an overhanging rock. If you are in trouble, call **112**.",
    },
    safe: {
      words:
        'dangerous danger_ safe_ safety bears_ snakes_ any_wolves slippery steep wild_animals any_bears any_snakes',
      answer:
        "I can't judge from here whether it is safe today. Ask on the spot, stay on the path and behind the railing, and keep out of places that are closed. In trouble, call **112**.",
    },
    lost: {
      words:
        'lost_ stole robbed robbery theft thief thieves pickpocket mugged passport wallet purse_ id_card embassy consulate left_my_ forgot_my_ left_behind snatch nicked cant_find cannot_find scam ripped_off rip_off overcharg cheated missing_ my_keys',
      answer:
        'For stolen things and lost papers, go to the nearest police station or call **112**. Without a passport, turn to your embassy too. If you left something at a site, ask at its ticket desk.',
    },
    inside: {
      words:
        'cold_inside cold_in_the cold_in_there warm_inside temperature_inside temperature_in_the chilly cool_inside degrees_all 12_degrees 10_degrees bring_a_jacket take_a_jacket grab_a_jacket',
      answer:
        "For monasteries and churches, cover your shoulders and knees. For fortresses and caves, wear sturdy shoes, and bring a jacket for the caves: it's chilly inside even in August.",
    },
    season: {
      words:
        'best_time when_to_visit when_to_go when_is_it_best when_should_i when_should_we what_season which_season when_is_it_less less_crowded fewer_people avoid_crowds avoid_the_crowds best_month too_crowded',
      answer:
        '🌄 It is quietest early in the morning and on weekdays. For the high mountains the good months run from late June to September; set out early, because storms come in the afternoon.',
    },
    weather: {
      words:
        'weather forecast will_it_rain will_it_snow going_to_rain going_to_snow gonna_rain gonna_snow rain_tomorrow rain_today snow_tomorrow temperature_ how_hot how_cold is_it_cold is_it_hot snowing sunny storm_ storms windy wind_',
      answer:
        'I have no forecast, and I would rather not guess. Check it in the morning and set out early: in the mountains, storms mostly come in the afternoon.',
    },
    toilet: {
      words: 'toilet restroom rest_room bathroom loo_ wc_ washroom pee_ diaper nappy nappies changing_table',
      answer:
        "🚻 I don't have toilets on my list. Ask at the ticket desk or in the nearest café; on the road, gas stations have them.",
    },
    pharmacy: {
      words:
        'pharmac drugstore chemist medicine painkiller ibuprofen paracetamol aspirin band_aid bandage plasters sunscreen dentist toothache',
      answer:
        '💊 I don\'t have pharmacies on my list. Search for "pharmacy" on your phone\'s map: it also shows which one is open now. If it is urgent, call **112**.',
    },
    fuel: {
      words:
        'petrol gas_station gas_stations fuel diesel refuel charge_the_car charging_station ev_charger ev_charging electric_car charge_my_car flat_tire flat_tyre puncture car_broke car_has_broken car_repair mechanic car_wont_start roadside tow_truck ev_charg',
      answer:
        "⛽ I don't have gas stations and garages on my list. Find them on your phone's map and fill up before you head for the mountains. If the car has stopped in a dangerous place, call **112**.",
    },
    parking: {
      words:
        'park_the park_my_ park_our park_here can_i_park can_we_park to_park$ to_park_the where_to_park leave_the_car leave_my_car leave_our_car parking car_park camper_van motorhome rv_',
      answer:
        "🅿️ I don't have parking lots on my list. Look at your phone's map or ask at the ticket desk. In the centers of the big cities you pay for parking.",
    },
    suits: {
      words:
        'wheelchair stroller pram_ prams buggy pushchair accessib accesib acessib disabled disability ok_for_ okay_for_ good_for_a_ good_for_kids fine_for_ manage_it manage_the can_my_gran can_my_mom can_my_mum can_my_kid can_my_son can_my_daughter can_a_child with_a_toddler with_a_baby with_my_baby with_small_kids with_little_kids year_old yr_old old_people elderly bad_knees bad_knee crutches is_it_hard is_it_difficult how_hard how_difficult is_it_steep many_steps many_stairs too_steep too_hard elevator it_suitable this_suitable is_it_ok is_this_ok is_it_okay hard_to_climb difficult_ strenuous scary_for too_scary kids_manage for_a_6 for_a_5 for_a_7 for_a_4 for_a_3 for_an_8 can_old pushchairs',
      answer:
        '♿ About ramps, elevators and strollers, ask at the ticket desk before you start up. This is what I know of the place:',
    },
    rules: {
      words:
        'photo take_pic take_a_pic take_some_pic selfie camera_allowed drone dog_ dogs pets pet_ smoke_ smoking luggage lockers cloakroom bring_my_ bring_a_ allowed_',
      answer: "I don't know that, and it's decided on the spot: ask at the ticket desk before you go in.",
    },
    exchange: {
      words:
        'exchange_ change_money currency_exchange change_leva change_lev change_my_lev change_euro change_dollar change_pound swap_lev old_leva old_lev leftover_lev convert',
      answer:
        '💶 You can exchange foreign money at a bank or an exchange office: see the rate and the fee before you hand it over. Leva are no longer legal tender, but the Bulgarian National Bank exchanges them for euros, free of charge and with no deadline.',
    },
    cash: {
      words: 'atm_ atms cash_machine cashpoint bank_ banks_ withdraw',
      answer:
        "🏧 I don't have cash machines on my list. Look at your phone's map. Every town has one, but villages and mountain huts often do not.",
    },
    lift: {
      words:
        'chairlift chair_lift gondola cable_car cablecar ski_lift last_lift lift_run lift_work lift_up lift_down the_lift funicular',
      answer:
        "🚡 I don't follow the lift's timetable. Before you ride up, ask at the lower station when the last one comes down: in strong wind it stops earlier.",
    },
    vignette: {
      words: 'vignette toll_ tolls motorway_fee highway_fee road_tax e_vignette highway_sticker car_sticker',
      answer:
        '🛣️ Outside the towns, cars need an electronic vignette. Buy it before you drive: online from the national toll system or at a gas station. Check the plate number before you pay.',
    },
    transport: {
      words:
        'bus_ buses train_ trains taxi cab_ uber airport flight plane_ tram_ metro_ subway ferry traffic rent_a_car car_rental hire_a_car hitchhik timetable public_transport coach_ coaches minibus public_transit bus$ taxis lyft bolt_ rental_car',
      answer:
        "🚌 I don't follow timetables, fares or traffic. Check at the station or on the carrier's website, and for a taxi ask at the nearest hotel.",
    },
    events: {
      words:
        'concert event_ events festival nightlife nightclub clubs_ party_ cinema movie whats_on_ happening_tonight live_music light_show sound_and_light',
      answer:
        "🎭 I don't follow concerts and festivals. Ask at the tourist office in town: they know what is on tonight.",
    },
    beach: {
      words: 'beach swim pool_ pools water_park spa_ hot_spring',
      answer:
        "🏖️ I don't have beaches and pools on my list. Look at your phone's map, and swim where there is a lifeguard.",
    },
    power: {
      words:
        'wifi wi_fi_ charge_my_phone charge_phone charge_our phone_charger power_outlet outlet_ battery phone_is_dying phone_is_at phone_at_ phone_died phone_is_dead percent_',
      answer:
        "🔌 I don't know where there is Wi-Fi or a socket: ask in the nearest café. Visits are recorded without a network too.",
    },
    trouble: {
      words:
        'app_is_not_ app_isnt_ app_doesnt_ app_not_work app_crash crashes_ crashing keeps_crash wont_load not_loading doesnt_load bug_ app_is_slow frozen_ app_froze',
      answer:
        '🔧 Close the app and open it again. If that does not help, check the connection and look for an update. Visits already recorded stay.',
    },
    settings: {
      words:
        'language app_in_english to_english into_english settings notification turn_off_the_sound turn_off_sound turn_off_the_voice mute_ dark_mode',
      answer: '⚙️ You change the language, the notifications and the voice in Settings.',
    },
    checkIn: {
      words:
        'check_in_ checkin checked_in_ visit_count visit_didnt visit_doesnt visit_not visit_isnt visit_wasnt didnt_count not_count doesnt_count count_my_visit register_my_visit log_my_visit record_my_ gps_',
      answer:
        "📍 A visit counts within 200 meters of the site. Open its page and tap the visit button. If it doesn't work, see that GPS is on, step into the open and try again.",
    },
    medal: {
      words: 'medal',
      answer:
        '🏅 Medals belong to the routes: bronze for about a third of the sites, silver for two thirds, gold for all of them.',
    },
    gift: {
      words:
        'send_points give_points gift_points transfer_points share_points send_my_points points_to_a_ points_to_my_',
      answer: '🎁 You can give points away in the Shop, under Send Points.',
    },
    unlock: {
      words: 'unlock reveal_a_ new_hero get_a_hero get_heroes',
      answer: "⚔️ You unlock a hero by visiting the places tied to him. They're listed on his page.",
    },
    collection: {
      words: 'stamp artifact artefact collection my_cards get_cards more_cards new_card',
      answer:
        "📖 Stamps, cards and artifacts come with your visits. Your stamps are in the traveler's passport, in your profile.",
    },
    account: {
      words:
        'account log_out logout log_in_ login sign_out sign_in_ my_profile change_my_name username delete_my_ my_password reset_password forgot_password change_password',
      answer:
        '👤 Your name and picture are changed in your profile. Signing out and deleting the account are at the very bottom of Settings.',
    },
    offline: {
      words:
        'offline internet signal_ no_network without_network reception_ mobile_data no_internet no_signal no_service without_internet without_data work_offline airplane_mode download_the_map download_map',
      answer:
        'Visits are recorded without a network too: the phone keeps them and sends them as soon as it is connected. Maps and roads need a connection, so look at them before you set out for the mountains.',
    },
    euro: {
      words:
        'currency cash_ card_payment pay_by_ pay_with pay_in_ pay_cash credit_card accept_card accept_euro take_card take_euro is_euro euros_ok_ euro_ok_ use_euro leva_ tip_ tipping the_euro',
      answer:
        'Bulgaria has used the euro since 1 January 2026. In small museums, monasteries and mountain huts, carry some cash as well.',
    },
    dress: {
      words:
        'wear_ wearing dress clothes clothing shoes boots jacket shorts cover_my_ headscarf pack_for pack_ gear_ equipment crampons sneakers',
      answer:
        "For monasteries and churches, cover your shoulders and knees. For fortresses and caves, wear sturdy shoes, and bring a jacket for the caves: it's chilly inside even in August.",
    },
    badge: { words: 'badge' },
    mission: { words: 'mission challenge quest_' },
    progress: {
      words:
        'progress stats statistic have_i_been have_i_visited have_i_seen have_i_done i_visited ive_visited ive_been ive_seen how_many_sites_are_there$ how_many_places_are_there$ in_total',
    },
    level: {
      words:
        'level_ levels my_points many_points points_do_i_ points_have_i_ xp_do_i_ left_to_see left_to_visit still_to_see many_left many_more remaining leaderboard ranking my_rank',
    },
    points: {
      words:
        'prizes rewards_ points xp_ how_does_the_game how_does_this_game how_do_i_win how_to_win how_do_i_earn',
      answer:
        'XP are your points. Visits, missions, questions and badges all bring some. They take you from Tourist all the way to Legend. You earn the most when you complete all the sites of one town.',
    },
    water: {
      words:
        'tap_water drinking_water water_safe drink_the_water fountain fill_my_bottle refill_water drink_from drinkable drink_water where_is_water water_to_drink',
      answer:
        '💧 Tap water in the towns is usually fine to drink. At a fountain, look for the sign. For the mountains, bring water from town.',
    },
    eat: {
      words:
        'eat_ fish_ tasty eating food hungry starving restaurant lunch dinner breakfast brunch coffee cafe bar_ bars_ pub_ pubs_ beer pizza bakery drink_ drinks thirsty ice_cream snack vegetarian vegan supper tavern bite_to_ wine_ seafood wine wines winery taste_ tasting',
    },
    sleep: {
      words:
        'hotel hostel sleep stay_the_night stay_overnight overnight place_to_stay where_to_stay can_we_stay can_i_stay stay_tonight stay_for_the accommodation guesthouse guest_house camping campsite camp_ airbnb bed_for room_for rooms_for lodging spend_the_night a_hut nearest_hut any_huts sleep_in rooms_ beds_ camp_there',
    },
    nearest: { words: 'nearest closest_' },
    fullDay: { words: 'full_day whole_day all_day entire_day' },
    route: {
      words:
        'route itinerary plan_for plan_my_ plan_a_ plan_the plan_us_ 2_hours 3_hours 4_hours two_hours three_hours four_hours few_hours couple_of_hours half_a_day one_day day_trip 2h_ 3h_ 2_hrs 3_hrs',
    },
    price: {
      words:
        'how_much to_enter price ticket cost_ costs fee_ fees entrance admission entry_ discount concession free_for is_it_free is_entry_free is_this_free do_i_pay do_we_pay do_you_pay have_to_pay need_to_pay student senior and_for_kids and_for_children and_for_a_child and_kids what_about_kids what_about_children family_ticket expensive guided_tour audio_guide audioguide kids_pay children_pay',
    },
    shop: {
      words: 'souvenir buy_ shop_ shops_ shopping supermarket grocer market_ markets sim_card',
      answer:
        "🛍️ I don't have shops on my list. Many museums sell souvenirs at the ticket desk; for anything else, look at your phone's map.",
    },
    built: {
      words:
        'built build_ builder constructed founded found_ founder created made_ erected architect old_ how_old what_year which_year what_century which_century date_from dates_from when_is_it_from how_long_has_it_been history_of_the_build design',
    },
    fate: {
      words:
        'what_happened happened died_here killed_here battle war_ wars_ fall_ fell_ fallen_ conquer captured siege besieged destroy ruined ruins abandon burned burnt_down burn_down ottoman collapse fire_ fires burn_ sacked looted killed',
    },
    hours: {
      words:
        'open_ opened_ opens opening closes closed closing it_close this_close they_close close_today close_at_ close_on_ what_time until_when how_late hours_ last_entry monday tuesday wednesday thursday friday saturday sunday weekend holidays',
    },
    phone: { words: 'phone telephone call_them contact_them' },
    long: {
      words: 'how_long take_long long_does long_is_ much_time many_hours time_do_i_need time_do_we_need',
    },
    life: { words: 'wrote die_ died_ death born hanged killed buried married executed' },
    way: {
      words:
        'how_far how_do_i_get how_do_we_get how_can_i_get how_can_we_get how_to_get get_to_ get_there far_ distance_to_ distance_from what_distance directions way_to_ road_to_ km_ kilomet miles where_is_ wheres_ where_are located navigate drive_to_ directions distance_between walk_to_ walk_from on_foot_to on_foot_from drive_from long_to_get long_to_walk long_to_drive long_is_the_drive long_is_the_walk long_is_the_way time_to_get_to minutes_to_ hours_to_ get_back_to how_do_you_get how_would_i_get how_long_on_foot',
    },
    go: { words: 'go$ take_me_there lead_me_' },
    legend: {
      words:
        'legend tale_ tales_ ghost scary spooky secret myth_ myths_ mytholog folklore story_ stories fairy',
    },
    more: { words: 'more_ more$' },
    others: { words: 'another other_ others_ else_ next_one next$ next_place next_site' },
    kids: {
      words:
        'kid_ kids_ child children family toddler baby_ babies year_old playground grandson granddaughter grandkids',
    },
    rain: {
      words:
        'rain_ raining rainy wet_ indoor inside_activit too_hot too_cold shelter rains_ it_rains pouring',
    },
    free: { words: 'free_ without_paying' },
    where: { words: 'where_am_i_ where_are_we_ my_location what_town_is_ what_city_is_' },
    able: {
      words:
        'what_can_you what_do_you_do_ how_does_this_work how_does_this_app how_does_the_app how_do_i_play how_do_you_play what_is_this_app whats_this_app how_do_i_use what_can_i_ask can_you_help can_you_do_',
    },
    thanks: {
      words: 'thank thx cheers great$ awesome$ cool$ perfect$ nice$ ok$ okay$ got_it_ wonderful$',
      answer: "You're welcome. Have a good trip!",
    },
    sorry: {
      words:
        'stupid useless dumb_ idiot you_suck not_helpful not_helping no_help wrong_answer thats_wrong bad_answer shut_up_ nonsense dont_understand',
      answer: "Sorry, I didn't understand you well. Try other words.",
    },
    who: {
      words: 'who_are_you are_you_a_ are_you_real are_you_human robot your_name chatbot ai_ how_old_are_you',
      answer: 'I am **the Old Traveler**, the guide in this app. Not a person, but I know the way.',
    },
    bye: { words: 'bye_ goodbye see_you good_night', answer: 'Safe travels, and see you soon!' },
    hello: {
      words: 'hello hi_ hey_ good_morning good_afternoon good_evening how_are_you whats_up_ whats_up$',
      answer: "Hello, traveler! I'm well as long as there is a road. Where to?",
    },
    near: {
      words:
        'nearby near_ around_here around_ walking_distance close_to_me_ close_to_us_ close_to_here close_by_ in_the_area in_this_area',
    },
    worth: {
      words:
        'worth_it worth_the worth_a_ worth_visit worth_seeing worth_going worth_stopping worth_my is_it_worth is_this_worth skip_it skip_this any_good is_it_good is_it_nice is_it_interesting is_it_boring whats_inside what_is_inside what_will_i_see what_will_we_see',
    },
    see: {
      words:
        'what_to_see what_to_do_ to_see_ see_in_ to_do_ things_to_ recommend suggest idea_ ideas whats_here whats_there what_is_there what_is_here can_i_see can_we_see can_you_see sightseeing sights attractions visit_ see_ show_me_ bored explore best_ most_beautiful must_see where_should where_to_go_ interesting_places something_interesting',
    },
    facts: {
      words:
        'tall_ high_ height deep_ big_ written painted lived live_ paint_ carved shows_ depict how_many_steps how_many_people long_is wide_ size_ monk monks_',
    },
    about: {
      words:
        'tell info about history whats_this what_is_this famous interesting important explain describe special',
    },
    small: {
      words:
        'who_ whos what_ whats when_ where_ why_ how_ which_ whose a_ an_ the_ is_ are_ was_ were_ be_ been_ am_ im_ do_ does_ did_ has_ have_ had_ can_ could_ would_ will_ should_ may_ i_ me_ my_ we_ us_ our_ you_ your_ he_ she_ it_ its_ his_ her_ they_ them_ their_ this_ that_ thats these_ those_ there_ theres_ here_ in_ on_ at_ to_ of_ for_ from_ with_ by_ up_ into_ inside_ and_ or_ but_ if_ so_ not_ no_ yes_ any_ anything some_ something someone somewhere place_ places site_ sites city_ town_ area_ country today tonight tomorrow now_ morning evening afternoon please want need like_ love_ know_ think get_ go_ going got_ make_ take_ very_ really much_ many_ good_ nice_ little_ bit_ just_ also_ too_ then_ about_ one_ ones_ time_ day_ days_ exactly actually name_ named called mean_ adult adults_ hike_ hiking walk_ real_ easy_ hard_ people_ try_ give_ find_ look_ looking enough summer winter bulgaria cover use_ still there travel trip_ tips_ included include back_ english actually_',
    },
  },
  sorts: {
    unesco: 'unesco world_heritage',
    cave: 'cave_ caves cavern',
    monastery: 'monaster convent abbey',
    church: 'church cathedral chapel basilica rotunda',
    fortress: 'fortress castle citadel fort_ forts',
    museum: 'museum',
    house: 'house_ houses',
    monument: 'monument memorial_ statue',
    tomb: 'tomb_ tombs',
    waterfall: 'waterfall',
    lake: 'lake_ lakes',
    peak: 'peak_ peaks summit mountain_top',
    gorge: 'gorge canyon',
    roman: 'roman_ romans ancient_',
    thracian: 'thracian',
    rocks: 'rocks_ rock_ pyramids',
  },
  pointers: {
    there: 'there_',
    first: 'first_ the_1st',
    second: 'second_ the_2nd',
    third: 'third_ the_3rd',
    last: 'last_one the_last',
  },
  people:
    'child kid_ kids_ son_ daughter wife_ husband girlfriend boyfriend friend friends mom_ mum_ dad_ mother father brother sister grandma grandpa parents_ group_ baby_',
  past: {
    asks: 'why_did why_was why_is_the why_were when_did when_was when_were who_was who_were who_did who_killed who_burn who_attack what_year which_year what_century how_many_people how_did_the how_did_it did_it_ever was_it_ever was_there_ever in_history during_the was_the_ were_the_ has_the_ did_the_',
    us: 'i_ im_ me_ my_ we_ us_ our_ he_ she_ his_ her_',
    harm: 'fall_ fell_ fell_down fallen has_fallen burn poison attack flood earthquake avalanche injur wound bleed sick plague on_fire a_fire fire_ collapsed missing trapped bear_ killed fainted fainting',
  },
  hours: {
    one: 'one_hour 1_hour an_hour 1h_ 1_hr',
    two: 'two_hours 2_hours 2h_ 2_hrs couple_of_hours 2_h_',
    three: 'three_hours 3_hours 3h_ 3_hrs few_hours 3_h_',
    four: 'four_hours 4_hours 4h_ 4_hrs half_a_day half_day',
  },
  many: 'museums houses churches monasteries caves fortresses castles all_the_',
  nicknames: {
    52: 'Kaliakra',
    64: 'Saint John of Rila',
    66: 'Rila Lakes; Seven Lakes',
    161: 'Vitosha',
    172: 'Nevsky; the cathedral with the golden domes',
    200: 'the flying saucer; the UFO',
  },
  deeds: {
    asparuh: 'founded Bulgaria; created Bulgaria; founder of the state',
    krum: 'the first laws; a cup made of a skull',
    simeon: 'the golden age of letters',
    samuil: 'the blinded soldiers',
    'asen-petar': 'the Second Bulgarian Kingdom',
    kaloyan: 'the Battle of Adrianople; beat the crusaders',
    'ivan-asen': 'the Battle of Klokotnitsa',
    kliment: 'invented the Cyrillic alphabet; the Bulgarian alphabet',
    paisiy: 'Slavonic-Bulgarian History',
    neofit: 'the first Bulgarian grammar',
    rakovski: 'Forest Traveler; the First Bulgarian Legion',
    levski: 'the Apostle of Freedom; the secret committees',
    botev: 'Hadzhi Dimitar',
    vazov: 'Under the Yoke; Epic of the Forgotten',
    kableshkov: 'The Bloody Letter',
    benkovski: 'The Flying Band',
    rayna: 'sewed the flag; the flag of the uprising',
    konstantinov: 'Bai Ganyo',
    'zahari-stoyanov': 'Notes on the Bulgarian Uprisings',
  },
  heroWishes: {
    life: 'life_ your_life who_are_you tell_me_about born childhood parents family mother father wife married children',
    achievements:
      'achieve accomplish did_you_do what_did_you deeds facts_ interesting important proud famous_for',
    quote: 'quote_ quotes your_words did_you_say wisdom advice message_for',
    time: 'when_ what_year century era_ epoch how_old time_did_you',
    battle:
      'battle war_ wars fight fought enemy enemies victory victories win_ won_ sword weapon army afraid',
  },
};
