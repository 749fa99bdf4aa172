/*
 * Supplies the texts about ports of call, looked up by port code. The table comes from
 * `lookupTable` and so has no prototype, which means that a code from outside finds either an
 * entry written here or nothing, even if it is a word such as "constructor". `getPortDescription`
 * relies on this: it turns a missing entry, and likewise a null or undefined code, into an empty
 * string, so its callers need no check of their own. Code that reads `PORTS` directly has to deal
 * with a missing port itself.
 */
import { lookupTable } from './lookupTable';

/**
 * An entry does not contain its own code, which is only the key in the table, so code that passes
 * a port on must pass the key along if it is needed later. Longer descriptions hold two paragraphs
 * in one string, divided by two line breaks, as in the entry for BRRIO. Whoever shows a
 * description has to keep or split at these breaks, or the paragraphs run together.
 */
export interface Port {
  /**
   * Not unique, so it cannot serve as a key or identify a port. IDBAL, IDBOA and IDSUA are all
   * called "Bali" but have different descriptions, "Sydney" is both AUSYD in Australia and CASYD
   * in Canada, and "Cartagena" is both COCTG in Colombia and ESCAR in Spain. Compare ports by
   * their codes.
   */
  name: string;
  /** Plain text; a blank line separates paragraphs. */
  description: string;
}

/** Ports of call by their five-character codes. Some share a name. */
export const PORTS = {
  ports: lookupTable<Port>({
    AGANU: {
      name: 'Antigua',
      description:
        'Antigua’s coast is a long run of coves, reefs and pale beaches, and islanders like to say that there is one for every day of the year. St. John’s, the capital, rises from the harbor to the twin white towers of its cathedral, and its market sells black pineapple, a small and very sweet local kind. On the south coast lies English Harbour, a deep and sheltered bay where the Royal Navy repaired its ships in the eighteenth century. Horatio Nelson served here as a young captain, and the dockyard that carries his name is now a World Heritage site. From the old lookout at Shirley Heights you see the harbor below and, on a clear day, the neighboring islands.',
    },
    ALDRZ: {
      name: 'Durrës',
      description:
        'Durrës has been a gateway between the Adriatic and the Balkans since Greek colonists founded it as Epidamnos more than 2,600 years ago. The Romans called it Dyrrachium and made it the start of the Via Egnatia, the road that led across the mountains to Thessaloniki and Constantinople. In the middle of the town lies their amphitheater, one of the largest in the Balkans, with a small Byzantine chapel and its mosaics tucked into the ruins. Old sea walls, a Venetian tower and a long waterfront promenade are within an easy walk. Tirana, Albania’s lively capital, and the hilltop castle town of Krujë lie inland.',
    },
    ALSAR: {
      name: 'Sarandë',
      description:
        'Sarandë curves around a bay on the Albanian Riviera, facing the Greek island of Corfu across a narrow strait. Its name comes from a monastery of the Forty Saints whose ruins stand on the hill above. The town is the way to Butrint, an ancient city on a wooded peninsula between a lagoon and the sea: Greeks, Romans, Byzantines and Venetians all built there, and their theater, baptistery and towers now stand among trees and still water. Inland rises the Blue Eye, a spring of such depth and color that it looks like a great eye. The road north follows a mountainous coast of small coves and villages.',
    },
    ANSXM: {
      name: 'St. Maarten',
      description:
        'St. Maarten shares its small island with French Saint-Martin, and no border post stands between the two. Philipsburg, the Dutch capital, lies on a strip of sand between Great Bay and a salt pond: Front Street is lined with shops and old wooden houses, and behind them a boardwalk follows the beach. Salt once brought the Dutch here, and forts on the headlands recall how hard the island was fought over. On the French side, Marigot has a waterfront market and cafés below the ruins of Fort Louis. Green hills, calm lagoons and beaches on every side make it easy to see both countries in one day.',
    },
    ANWIL: {
      name: 'Willemstad',
      description:
        'Willemstad greets its visitors with a row of tall gabled houses in yellow, blue, pink and green along Sint Anna Bay. They look like Amsterdam in a Caribbean light, and together with the old quarters around them they are a World Heritage site. The Queen Emma Bridge, a floating bridge that has linked the two sides of town since 1888, swings aside to let ships pass. Punda holds one of the oldest synagogues in continuous use in the Americas, with sand on its floor. Curaçao itself is dry and rugged, with cactus in the hills, quiet coves on the west coast and the liqueur made from the peel of a bitter local orange.',
    },
    ARBUE: {
      name: 'Buenos Aires',
      description:
        'Buenos Aires stretches along the Río de la Plata, a river so wide that the far bank is out of sight. The Plaza de Mayo has been its stage since Spanish times: here stand the pink presidential palace, the cathedral and the old town hall. Broad avenues and ornate façades recall the years around 1900, when immigrants arrived from all over Europe, and the Teatro Colón is counted among the great opera houses of the world. Every quarter has a character of its own. San Telmo has cobbled streets and antique shops, La Boca its brightly painted houses, and Recoleta a cemetery like a small marble city, where Eva Perón is buried. Tango was born in these streets, and it is still danced in halls, cafés and squares.',
    },
    ARUSH: {
      name: 'Ushuaia',
      description:
        'Ushuaia lies on the Beagle Channel, between the last peaks of the Andes and the sea, and calls itself the city at the end of the world. It began as a mission and a prison colony; the old prison is now a museum of the town, the convicts and the ships that sailed here. The Yámana people had lived along these shores for thousands of years before, traveling by canoe with a fire burning aboard. West of town, Tierra del Fuego National Park has quiet lakes, peat bogs and forests of southern beech. Out on the channel, islets are crowded with sea lions and cormorants, and a red and white lighthouse marks the way.',
    },
    ASPPG: {
      name: 'Pago Pago',
      description:
        'Pago Pago lies deep inside one of the finest natural harbors of the South Pacific, the flooded crater of an old volcano that almost cuts the island of Tutuila in two. Steep green ridges rise straight from the water; the one called Rainmaker Mountain earns its name. This is the capital of American Samoa, where villages still live by fa‘a Samoa, the Samoan way, with chiefs, extended families and evening prayers. Brightly painted buses follow the shore past small churches and open meeting houses. Part of the island’s rainforest, coast and coral reef is a national park, the only one of the United States south of the equator.',
    },
    AUADL: {
      name: 'Adelaide',
      description:
        'Adelaide was planned in 1836 by Colonel William Light as a city for free settlers, with broad streets, squares and a belt of parkland that still rings the center. North Terrace gathers the state’s museum, art gallery and library behind rows of trees, and the Central Market has fed the city since the nineteenth century. The beach at Glenelg is a tram ride away. Beyond the suburbs rise the Adelaide Hills with their stone villages, among them Hahndorf, founded by German settlers. Some of Australia’s best-known wine regions, the Barossa Valley and McLaren Vale, lie within a day’s outing.',
    },
    AUALH: {
      name: 'Albany',
      description:
        'Albany was the first European settlement in Western Australia, founded at the end of 1826 on the shore of King George Sound. The Menang Noongar people had long known the place as Kinjarling. Its deep harbor is remembered as the last piece of Australia that many soldiers saw in 1914, when the convoys of the First World War gathered here, and a center on the hill above town tells their story. The old whaling station, closed in 1978, is now a museum, and whales pass the coast in winter and spring. In Torndirrup National Park the Southern Ocean has cut a granite bridge and a deep gap into the cliffs.',
    },
    AUBNE: {
      name: 'Brisbane',
      description:
        'Brisbane winds along a broad river under a warm subtropical sky. It began in 1825 as a remote penal settlement, and the old windmill and the commissariat store still recall those days. Ferries glide past the cliffs at Kangaroo Point and the steel arches of the Story Bridge to the South Bank, where gardens, galleries and a lagoon for swimming line the water. The city’s botanic gardens lie in a bend of the river, and Mount Coot-tha offers the widest view. At Lone Pine, a sanctuary opened in 1927, you can see koalas and kangaroos among the gum trees. Offshore, sandy islands shelter Moreton Bay.',
    },
    AUBUS: {
      name: 'Busselton',
      description:
        'Busselton is known above all for its jetty, which runs 1.8 kilometers out into Geographe Bay and is the longest timber-piled jetty in the southern hemisphere. Its first section opened in 1865, and for a century it served ships that loaded timber. Today a small train travels to the far end, where an underwater observatory lets visitors step down among corals and fish without getting wet. The bay is calm and shallow, with a long white beach. Inland and along the coast lies the Margaret River region with its vineyards, tall karri forests, limestone caves and surf beaches between two capes with lighthouses.',
    },
    AUBWT: {
      name: 'Burnie',
      description:
        'Burnie faces Bass Strait from Tasmania’s green north-west coast. Timber, mining and paper made the town, and its makers now work in wood, glass and handmade paper instead. Little penguins come ashore near the center at dusk to reach their burrows, and platypuses live in the creeks just outside town. The farmland around is deep red volcanic soil, good for potatoes, cheese and poppies. To the west, an old volcanic plug known as the Nut rises above the historic village of Stanley. To the south lie the button-grass plains, lakes and mountains of Cradle Mountain, one of the finest walking areas in Australia.',
    },
    AUCNS: {
      name: 'Cairns',
      description:
        'Cairns lies between two World Heritage areas: the Great Barrier Reef offshore and the Wet Tropics rainforest on the ranges behind. Gold and sugar made the town, and the reef made it famous. Boats leave for coral gardens and low sandy cays, and the waterfront esplanade has a swimming lagoon beside the tidal flats, where pelicans and wading birds feed. A railway, built with great hardship in the 1880s, climbs past waterfalls and gorges to the mountain village of Kuranda; a cableway returns just above the treetops. Some of these forests are among the oldest on earth, and home to the cassowary.',
    },
    AUDRW: {
      name: 'Darwin',
      description:
        'Darwin is the capital of Australia’s tropical north, closer to Indonesia than to Sydney. Named after Charles Darwin by officers of his former ship, the Beagle, it has been rebuilt more than once: after the air raids of 1942 and after Cyclone Tracy, which struck on Christmas Eve 1974. Museums tell both stories. The city lives outdoors, with a harbor larger than Sydney’s, botanic gardens and sunsets over the Timor Sea that draw people to the beach. The Larrakia are the traditional owners of this country. Inland lie the waterfalls of Litchfield and, further east, the wetlands and rock art of Kakadu.',
    },
    AUGLT: {
      name: 'Gladstone',
      description:
        'Gladstone stands on a deep natural harbor in central Queensland, sheltered by Curtis and Facing islands. It is a working port, and large ships carry coal, alumina and other goods from its wharves. Behind the docks lies a friendly town with a waterside park, a marina and lookouts over the channel. The Tondoon Botanic Gardens grow plants of the region along quiet paths and a lake. Gladstone is also a gateway to the southern Great Barrier Reef: Heron Island, a coral cay where turtles nest, lies offshore, and south of the town the coast leads to Agnes Water and the Town of 1770, where James Cook came ashore.',
    },
    AUHBA: {
      name: 'Hobart',
      description:
        'Hobart lies between the broad River Derwent and the dark slopes of kunanyi / Mount Wellington, often dusted with snow in winter. Founded in 1804, it is Australia’s second-oldest capital, and its sandstone warehouses at Salamanca Place, once full of grain, wool and whale oil, now hold galleries and cafés; a market fills the square on Saturdays. Fishing boats and polar research ships tie up a few steps away. Battery Point keeps the narrow lanes and cottages of the sailors and shipwrights. Upriver, the museum known as Mona shows old and new art in galleries cut deep into the rock.',
    },
    AUHTI: {
      name: 'Hamilton Island',
      description:
        'Hamilton Island lies in the middle of the Whitsundays, seventy-four islands off the coast of Queensland that were once the tops of mountains. Much of it is still bushland, with paths that climb to lookouts over the turquoise passage. There are few cars; people get around in golf buggies, on foot or by boat. Around the marina stand shops, a bakery and a small hilltop chapel. Catseye Beach faces a shallow coral lagoon. The bright silica sand of Whitehaven Beach, on nearby Whitsunday Island, and the outer Great Barrier Reef with its heart-shaped patch of coral are the best-known excursions.',
    },
    AUMEL: {
      name: 'Melbourne',
      description:
        'Melbourne grew rich almost overnight when gold was found in Victoria in 1851, and its grand boulevards, arcades and domed exhibition building date from those years. Trams rattle through a grid of streets with a second city hidden behind it: narrow lanes full of coffee bars, small shops and street art. The Yarra River leads past parks and the botanic gardens, and the cricket ground is close to a place of worship. Markets, theaters and kitchens from all over the world reflect the many people who settled here. Outside the city lie the Yarra Valley’s vineyards, the penguins of Phillip Island and the Great Ocean Road.',
    },
    AUMLB: {
      name: 'Mooloolaba',
      description:
        'Mooloolaba is a relaxed beach town on Queensland’s Sunshine Coast. Its main beach faces north and is sheltered by the headland at Point Cartwright, so the water is often calm, and an esplanade of cafés and Norfolk pines runs behind it. Prawn trawlers bring their catch to the wharf on the Mooloolah River. Inland, the Glass House Mountains rise abruptly from the plain: old volcanic cores that are sacred to the Jinibara and Kabi Kabi peoples and were named by James Cook in 1770. The cool green hinterland beyond has rainforest walks, craft villages and wide views back to the ocean.',
    },
    AUNLK: {
      name: 'Norfolk Island',
      description:
        'Norfolk Island stands alone in the South Pacific, ringed by cliffs and covered with the tall, even pines that carry its name. It was twice a penal settlement, and the Georgian buildings and ruined prison at Kingston are part of Australia’s World Heritage convict sites. In 1856 new settlers came from Pitcairn Island: the descendants of the Bounty mutineers and their Tahitian families. Their names, songs and language live on, and islanders still greet each other in Norf’k. There is no harbor, so ships anchor offshore and small boats do the rest. Emily Bay, a lagoon behind a coral reef, is the place for a quiet swim.',
    },
    AUPAU: {
      name: 'Port Arthur',
      description:
        'Port Arthur lies at the end of the Tasman Peninsula, in a landscape of lawns, old trees and still water that hides a hard past. From 1830 to 1877 it was one of Australia’s best-known penal settlements. More than thirty buildings and ruins remain, among them the great penitentiary, a roofless church and the separate prison, where men were held in silence. Only a narrow strip of land, Eaglehawk Neck, joined the peninsula to the rest of Tasmania, and it was guarded by a line of dogs. The site is part of the World Heritage list of convict places. Along the coast rise some of the highest sea cliffs in the country.',
    },
    AUPEA: {
      name: 'Kangaroo Island',
      description:
        'Kangaroo Island lies off the coast of South Australia, cut off from the mainland for thousands of years, so that its wildlife was left largely in peace. Matthew Flinders named it in 1802 after a welcome meal. Ships land their guests at Penneshaw, a small town above a sandy bay. Australian sea lions rest on the sand at Seal Bay, and fur seals shelter under the natural arch of Admirals Arch, near the weathered boulders known as the Remarkable Rocks. The island also keeps a pure strain of Ligurian bees, protected here since the 1880s, and makes honey, sheep’s cheese and eucalyptus oil.',
    },
    AUPER: {
      name: 'Perth',
      description:
        'Perth is one of the most remote large cities in the world, a bright place between the Swan River and the Indian Ocean. Its port, Fremantle, lies at the river’s mouth and has kept its Victorian and Edwardian streets, a lively market and a limestone convict prison that is now a World Heritage site. Upstream, Kings Park looks over the city from a bluff, with native gardens that flower in spring. Black swans, after which the river was named, still live along its banks. The ocean beaches are long and white, and a ferry leads to Rottnest Island, home of the quokka, a small and friendly-looking wallaby.',
    },
    AUPLN: {
      name: 'Port Lincoln',
      description:
        'Port Lincoln lies on the calm water of Boston Bay, at the tip of South Australia’s Eyre Peninsula. Matthew Flinders charted the bay in 1802 and named it after his home county in England. The town lives from the sea: its fishing fleet is among the largest in Australia, and tuna, kingfish, oysters and mussels are farmed in the cold, clean water. A foreshore with lawns and pines runs along the bay, and a lookout on Winters Hill shows the islands. South of the town lies Lincoln National Park with quiet coves and bush, and beyond it the wild cliffs and dunes of the Southern Ocean coast.',
    },
    AUPTI: {
      name: 'Port Douglas',
      description:
        'Port Douglas began in 1877 as a port for the goldfields and then fell asleep, which saved its timber pubs, its little church by the water and its palm-lined streets. Four Mile Beach curves away to the south in one long sweep. The town lies where two World Heritage areas meet: boats leave for the reefs and cays of the Great Barrier Reef, and the road north leads to the Daintree, one of the oldest rainforests on earth. At Mossman Gorge a clear river runs between granite boulders, and the Kuku Yalanji people, whose country this is, lead walks and explain the plants of the forest.',
    },
    AUQDN: {
      name: 'Eden',
      description:
        'Eden lies on Twofold Bay, one of the deepest natural harbors in the southern hemisphere, halfway between Sydney and Melbourne. Its story is bound to whales. In the nineteenth and early twentieth centuries a pod of orcas herded baleen whales towards the boats of the local whalers, who left them the tongues and lips as their share. The skeleton of their leader, Old Tom, hangs in the Killer Whale Museum. Today the whales are only watched, as humpbacks pass along the coast in spring. Around the town lie quiet beaches, red cliffs and forests, with the ruins of Boydtown, a settler’s dream of a great city.',
    },
    AUSYD: {
      name: 'Sydney',
      description:
        'Few arrivals equal Sydney’s. The ship passes between the sandstone Heads and sails up a harbor of coves and wooded points, until the white shells of the Opera House and the great steel arch of the bridge come into view. The city began here in 1788, when the First Fleet landed at Sydney Cove in the country of the Gadigal people. The Rocks keeps its lanes and old warehouses, and the Royal Botanic Garden follows the water’s edge. Green and yellow ferries run to Manly, with its ocean beach, and to the zoo on its hillside. On the Pacific side lies Bondi, where a path leads along the cliffs from beach to beach. The Blue Mountains rise to the west, with deep valleys and a blue haze of eucalyptus.',
    },
    AUTMI: {
      name: 'Moreton Island',
      description:
        'Moreton Island lies across the bay from Brisbane and is made almost wholly of sand, with dunes, heath, lakes and long empty beaches. Mount Tempest, in its center, is counted among the highest coastal sand dunes in the world. Nearly all of the island is national park, and for the Quandamooka people it is Mulgumpin, a place of sandhills. At Tangalooma, once a whaling station, bottlenose dolphins come close to the beach at dusk. Just offshore a row of old vessels was sunk to shelter small boats; the rusting Tangalooma Wrecks are now covered with coral and full of fish. Whales pass the lighthouse at the northern cape in winter and spring.',
    },
    AUWCS: {
      name: 'Whitsunday Passage',
      description:
        'The Whitsunday Passage runs between the coast of Queensland and a scatter of green, steep islands. James Cook sailed through it in 1770 and named it after the day of the church calendar on which he believed he had found it. The islands are the tops of a drowned mountain range, covered with hoop pines and fringed with coral. The Ngaro people have traveled these waters by canoe for thousands of years, and their paintings survive in rock shelters above quiet inlets. From the deck you may see sailing boats, turtles, sea eagles and, from June to September, humpback whales that come to the warm water to calve.',
    },
    AUWSI: {
      name: 'Willis Island',
      description:
        'Willis Island is a tiny speck of sand and grass in the Coral Sea, far out beyond the Great Barrier Reef and about 450 kilometers from Cairns. It is only some 500 meters long and a few meters high. Since 1921 it has had a weather station, which warned the coast of Queensland of coming cyclones, and its small crew are often the only people for hundreds of kilometers around. Seabirds are the true residents: boobies, terns, noddies and frigatebirds nest on the ground and in the low bushes, and turtles come ashore to lay their eggs. Ships pass at a distance, so that the island keeps its peace.',
    },
    AUWSY: {
      name: 'Airlie Beach',
      description:
        'Airlie Beach is the mainland gateway to the Whitsunday Islands, set on a green hillside above a bay full of sailing boats. Its main street has cafés and small shops, and a lagoon in the waterfront park offers safe swimming all year. Paths lead through the forest of Conway National Park to lookouts over the islands. Most visitors come for the water: boats sail to Whitehaven Beach, whose sand is almost pure silica and stays cool under the sun, and to Hill Inlet, where the tide mixes white sand and turquoise water into ever new patterns. Further out lie the coral walls and lagoons of the Great Barrier Reef.',
    },
    AUYK1: {
      name: 'Yorkeys Knob',
      description:
        'Yorkeys Knob is a small seaside suburb just north of Cairns, named after a Yorkshireman who fished for sea cucumbers here in the nineteenth century. A wooded headland looks over a quiet beach and a marina, where ships’ tenders land. It is a practical start for the two great sights of tropical Queensland. Boats set out for the coral gardens and sand cays of the Great Barrier Reef, and inland the rainforest of the Wet Tropics covers the ranges. A historic railway and a cableway climb to the village of Kuranda, past waterfalls and the deep Barron Gorge. Palm Cove and other calm beaches lie a little further up the coast.',
    },
    AWORJ: {
      name: 'Oranjestad',
      description:
        'Oranjestad, the capital of Aruba, is a cheerful mix of Dutch gables and Caribbean colors. Fort Zoutman, built in 1798, is the oldest building on the island, and a small streetcar runs through the main shopping street. Aruba lies south of the usual path of hurricanes, and steady trade winds bend its divi-divi trees towards the south-west. The sheltered coast has broad white beaches and clear shallow water. The other side is rugged: waves break against limestone cliffs, and in Arikok National Park giant cacti, dry hills and caves with drawings of the Caquetío people recall the island before the Europeans.',
    },
    BBBGI: {
      name: 'Bridgetown',
      description:
        'Bridgetown grew up around a small river, the Careenage, where sailing ships were once laid on their sides for repair. The town and the old British garrison south of it are a World Heritage site, with a racecourse on the former parade ground. Neo-Gothic parliament buildings stand beside the water, and the synagogue’s site goes back to 1654. Barbados is the most easterly island of the Caribbean: calm, clear water washes its west coast, while Atlantic rollers meet the cliffs and boulders of Bathsheba in the east. Inland lie sugar fields, plantation houses and Harrison’s Cave. Rum has been made here for more than 300 years, and cricket is a passion.',
    },
    BEZEE: {
      name: 'Zeebrugge',
      description:
        'Zeebrugge is Belgium’s window on the North Sea, a port built around 1900 to give the inland city of Bruges its harbor back. A long breakwater reaches out into the sea, and beside the port lies a wide sandy beach. On St George’s Day 1918 the Royal Navy raided the harbor, and memorials recall the action. Most guests travel on. Bruges, only a short ride away, was one of the richest trading cities of the Middle Ages and has kept its belfry, canals, gabled houses and a marble Madonna by Michelangelo. Ghent has a castle in its center and the van Eyck brothers’ great altarpiece. A tram follows the coast from resort to resort, and fresh shrimps, waffles and chocolate belong to any day in Flanders.',
    },
    BMBDA: {
      name: 'Bermuda',
      description:
        'Bermuda lies alone in the North Atlantic, more than a thousand kilometers from the nearest mainland: a hook of small islands joined by bridges, with pastel houses and white stepped roofs that collect the rain. English settlers came by accident, when the Sea Venture was wrecked on the reefs in 1609. St. George’s, founded three years later, is the oldest English town in the New World that has always been lived in, and a World Heritage site. Hamilton, the capital, lines its harbor with shops. The Royal Naval Dockyard at the western end was Britain’s great Atlantic base. Along the south shore the sand has a tint of pink.',
    },
    BQKRA: {
      name: 'Kralendijk',
      description:
        'Kralendijk, the capital of Bonaire, is a small waterfront town of ochre and yellow houses, with a pier, a little fort and a market built like a Greek temple. The name means coral dike, and coral is what brings people here. The waters around the whole island have been protected since 1979, and in many places divers and snorkelers simply walk in from the shore. In the south, sea water dries in broad pans that glow pink, beside shining white hills of salt. Tiny stone huts recall the enslaved people who worked there. Flamingos breed in the salt ponds, and donkeys wander through the cactus country.',
    },
    BRADC: {
      name: 'Alter do Chão',
      description:
        'Alter do Chão is a small village on the Tapajós, a clear blue-green river that joins the Amazon at Santarém. When the water is low, from about August, broad white sandbanks appear, and the best known of them, the Ilha do Amor, lies just off the village square. Forest comes down to the shore, and a hill behind the village gives a wide view of lake and river. In the rainy months the water rises by many meters and boats glide between the treetops. The area is the home of the Borari people, whose music, dance and cooking live on in the Sairé, a festival that mixes their traditions with those of the church.',
    },
    BRBDV: {
      name: 'Boca da Valeria',
      description:
        'Boca da Valeria is a hamlet at the place where a small river flows into the Amazon. A few dozen families live here in wooden houses on stilts, between the forest and the water, and make their living from fishing and small gardens. There is a school, a church and a path up the hill, but no road: people travel by canoe, and the river rises and falls by many meters in the course of the year. When a ship anchors, the whole village comes to greet the guests, and children show the animals and flowers of the forest. It is a rare chance to see everyday life on the great river.',
    },
    BRBEL: {
      name: 'Belém',
      description:
        'Belém stands at the southern edge of the Amazon delta, founded by the Portuguese in 1616 to guard the river’s mouth. From its old fort the city spread into streets lined with mango trees, and the rubber boom of the late nineteenth century gave it a pink opera house and fine mansions. The heart of the town is Ver-o-Peso, a market by the docks with an iron hall, where fishing boats unload and stalls sell açaí, Brazil nuts, herbs and remedies of the forest. Each October the Círio de Nazaré, one of the largest processions of the Catholic world, fills the streets. Across the water lies Marajó, a river island larger than some countries.',
    },
    BRFOR: {
      name: 'Fortaleza',
      description:
        'Fortaleza, the capital of Ceará, owes its name to a Dutch fort that the Portuguese took over in the seventeenth century. Long urban beaches with promenades, markets and fishing boats run along the Atlantic, and steady winds cool the tropical air. The fishermen of this coast still sail jangadas, light rafts with a single triangular sail. The ornate José de Alencar theater, with its cast-iron frame from Scotland, opened in 1910. Lace, hammocks and cashew nuts are good things to take home. Beyond the city lie high dunes, red cliffs and freshwater lagoons, and in the evening the north-east’s own music, forró, gets people dancing.',
    },
    BRIOS: {
      name: 'Ilhéus',
      description:
        'Ilhéus became rich on cocoa. Around 1900 its plantations in the forests of southern Bahia made fortunes, and cocoa money paid for a cathedral with tall spires, a theater and proud town houses. The writer Jorge Amado grew up here and set his best-loved novel, Gabriela, Clove and Cinnamon, in the town; his family’s house and the Vesúvio bar that he made famous still stand near the square. Plantations in the hills show how the pods are opened, fermented and dried. Around the town lie remains of the Atlantic forest with sloths and golden-headed lion tamarins, and wide beaches lined with coconut palms.',
    },
    BRMAO: {
      name: 'Manaus',
      description:
        'Manaus lies in the middle of the rainforest, some 1,500 kilometers from the sea, and yet ocean ships tie up at its floating dock, which rises and falls with the river. In the rubber boom of the late nineteenth century it was one of the richest cities in the world. Its opera house of 1896 has a dome tiled in the colors of the Brazilian flag and materials shipped from Europe. Just below the city two rivers meet: the dark Rio Negro and the sandy-brown Solimões run side by side for several kilometers before they mix and continue as the Amazon. Boats lead into creeks and flooded forest, where pink river dolphins, sloths and giant water lilies can be seen.',
    },
    BRMCP: {
      name: 'Macapá',
      description:
        'Macapá lies on the northern arm of the Amazon delta, and the equator runs right through it. A monument marks the line, and at the equinox the sun shines through its opening exactly along it. The São José fortress, a great star of stone built by the Portuguese in the eighteenth century to guard the river, stands beside a breezy waterfront. No road connects the city with the rest of Brazil, so that people and goods come by water or by air. Markets sell fish, açaí and forest fruit, and in the Curiaú community, founded by people who had escaped slavery, the drums and dances of the Marabaixo are kept alive.',
    },
    BRPIN: {
      name: 'Parintins',
      description:
        'Parintins is a town on Tupinambarana, an island in the middle of the Amazon, and it is divided in two: half is red, half is blue. Every June the two sides meet in the Boi-Bumbá festival. In an arena shaped for the purpose, the red ox Garantido and the blue ox Caprichoso compete with songs, drums, huge moving figures and feathered costumes that tell legends of the forest and its peoples. Each side sings for its own ox and stays silent for the other. During the rest of the year the town lives quietly from the river, and houses, boats and even telephone boxes show which ox their owners love.',
    },
    BRRIO: {
      name: 'Rio de Janeiro',
      description:
        'Rio de Janeiro lies between granite peaks, rainforest and the sea, in a setting that is itself a World Heritage site. Portuguese sailors entered Guanabara Bay in January 1502 and took it for the mouth of a river: the river of January. From the top of Corcovado the statue of Christ, completed in 1931, spreads its arms over the city, and a cableway climbs the smooth cone of Sugarloaf in two steps.\n\nBelow lie Copacabana and Ipanema with their patterned pavements, and in the hills of Santa Teresa a yellow tram runs past old villas. Samba was born in the city’s poorer quarters and reaches its height at Carnival. Tijuca, a forest replanted in the nineteenth century, brings waterfalls, monkeys and cool shade into the middle of the town.',
    },
    BRSNT: {
      name: 'Santarém',
      description:
        'Santarém stands where the clear Tapajós flows into the muddy Amazon, and from its waterfront you can see the two rivers run side by side before they mix. The region has been lived in for thousands of years: its early people made fine pottery with figures of animals, some of which is shown in the town’s museum. Riverboats with rows of hammocks tie up along the quay, and the markets are full of fish, manioc flour and fruit of the forest. In the 1920s and 1930s Henry Ford tried to grow rubber nearby; the remains of his towns lie upriver. White river beaches and flooded forest are within easy reach.',
    },
    BRSSA: {
      name: 'Salvador',
      description:
        'Salvador was the first capital of Brazil, founded in 1549 above the Bay of All Saints. It is built on two levels, and a tall public elevator joins the harbor with the upper town. Pelourinho, the old center, is a World Heritage site: steep cobbled streets, painted houses and churches whose inside walls shine with gold leaf. More Africans were brought here in the time of slavery than to almost any other place, and their heritage shapes the city’s life. You hear it in the drums, see it in the capoeira circles, honor it in the Candomblé houses and taste it in acarajé, bean fritters that women in white lace sell at street corners.',
    },
    BRSSZ: {
      name: 'Santos',
      description:
        'Santos is Brazil’s great coffee port. In the nineteenth century a railway was laid up the steep wall of the Serra do Mar to São Paulo, and sacks of coffee came down it to the world. The old coffee exchange, a palace of 1922 with a stained-glass ceiling, is now a museum where you can also taste. Historic trams run through the center, and a funicular climbs Monte Serrat for a view of the harbor. Along the ocean the city keeps a beachfront garden more than five kilometers long. Pelé played for its football club and has a museum of his own. Guarujá’s beaches lie across the water, and São Paulo beyond the mountains.',
    },
    BSCRV: {
      name: 'Corvel Cay',
      description:
        'Corvel Cay is a private island in the Bahamas, low and green, with a long beach of soft white sand and a lagoon that is calm and shallow far out from the shore. The day is yours to spend. You can swim, snorkel over the patches of coral, paddle a kayak along the beach or follow a short trail through sea grape and palms to the quiet side of the island, where herons stand in the shallows. Lunch is grilled in the shade, and a hammock between two palms is never far. Much of the cay is left to the birds, iguanas and turtles that were here first; please keep to the paths, wear a sunscreen that does no harm to the reef and take only pictures home with you.',
    },
    BSNAS: {
      name: 'Nassau',
      description:
        'Nassau, the capital of the Bahamas, lies on New Providence and is sheltered by Paradise Island. In the early eighteenth century it was the base of pirates such as Blackbeard, until a royal governor arrived and offered them pardon or the rope. Pink government buildings stand around Parliament Square, and the Queen’s Staircase, cut into the limestone by enslaved people, climbs to Fort Fincastle. At New Year and on Boxing Day the streets belong to Junkanoo, a parade with cowbells, goatskin drums and costumes of colored paper. Conch, fresh from the shell, is the national dish, and clear water and beaches are never far.',
    },
    CABCO: {
      name: 'Baie-Comeau',
      description:
        'Baie-Comeau lies on the north shore of the St. Lawrence, where the river is so wide that it is already called a gulf. It was founded in 1937 for a paper mill that supplied newsprint to a Chicago newspaper, and the forests and dams of the hinterland still shape its work. The Manicouagan River behind it drives some of the largest power stations in Québec. At the Jardin des glaciers visitors learn how ice carved this coast, and the whole area around the town is a World Biosphere Reserve. Whales feed offshore in summer, among them fins, minkes and sometimes the blue whale, and the beaches are wide and quiet.',
    },
    CACBK: {
      name: 'Corner Brook',
      description:
        'Corner Brook lies at the head of the Humber Arm, a long inlet between green mountains in western Newfoundland. James Cook surveyed this coast in the 1760s, before his great voyages, and a monument above the town remembers him and gives the best view over the bay. A large paper mill has shaped the town since the 1920s. Paths follow the Corner Brook Stream from the center into the woods, and salmon run in the Humber River. To the north lies Gros Morne National Park, a World Heritage site, where fjords lie between sheer cliffs and the Tablelands show bare orange rock from the mantle of the earth.',
    },
    CACHA: {
      name: 'Charlottetown',
      description:
        'Charlottetown calls itself the birthplace of Confederation, for it was here that delegates met in 1864 and began the talks that led to the founding of Canada. Province House, where they sat, stands in the middle of a small and leafy town of red brick and painted wood. Prince Edward Island has gentle farmland, red soil, red cliffs and long beaches, and its potatoes, mussels, oysters and lobster are known far beyond its shores. In Cavendish, on the north coast, the green-gabled farmhouse that inspired Lucy Maud Montgomery to write about the orphan Anne draws readers from all over the world.',
    },
    CAGPE: {
      name: 'Gaspé',
      description:
        'Gaspé lies at the end of a long peninsula where the Appalachian mountains run into the sea. Jacques Cartier raised a cross here in July 1534 and claimed the land for the king of France; a group of cast-iron stelae and a museum recall his meeting with the St. Lawrence Iroquoians. The Mi’kmaq have lived on this coast far longer. Forillon National Park, at the tip, has steep cliffs with seabirds, seals on the rocks, and the tallest lighthouse in Canada nearby at Cap-des-Rosiers. Down the coast stands Percé Rock, a huge block of limestone with an arch in it, beside Bonaventure Island and its great colony of gannets.',
    },
    CAHAL: {
      name: 'Halifax',
      description:
        'Halifax grew around one of the largest and deepest natural harbors in the world. The British founded it in 1749 as a fortress, and the star-shaped Citadel still looks down on the town; a cannon is fired from it every day at noon. The waterfront boardwalk leads past museums, ferries and schooners to Pier 21, where about a million immigrants first set foot in Canada. The city has known the sea’s hard side as well. Ships from Halifax recovered many of the Titanic’s dead in 1912, and 121 of them rest at Fairview Lawn Cemetery. In 1917 an ammunition ship blew up in the harbor and destroyed much of the north end. Along the coast, the lighthouse of Peggy’s Cove stands on bare granite.',
    },
    CAMTR: {
      name: 'Montréal',
      description:
        'Montréal began in 1642 as a mission on an island in the St. Lawrence, and it became one of the largest French-speaking cities in the world. In the old town, cobbled streets lead from the port to the Place d’Armes and the Notre-Dame Basilica, whose deep blue vault is sprinkled with golden stars. Mount Royal, the wooded hill that gave the city its name, has a park laid out by Frederick Law Olmsted and a wide view from its terrace. Below the modern center, a network of passages links shops, stations and theaters in winter. Bagels from a wood oven, smoked meat and a love of festivals belong to everyday life.',
    },
    CAQUE: {
      name: 'Québec City',
      description:
        'Québec City stands on a cliff above the St. Lawrence, where the river narrows; an Algonquin word for such a place gave it its name. Samuel de Champlain founded it in 1608, and it is the only city north of Mexico that has kept its walls. The old town is a World Heritage site. In the lower town, narrow streets and stone houses surround the Place Royale. A funicular and steep stairs climb to the Dufferin Terrace and the green roofs of the Château Frontenac. On the Plains of Abraham, now a park, French and British troops decided the fate of the colony in 1759. Outside the city, the Montmorency Falls drop 83 meters, and the Île d’Orléans keeps its farms and old parish churches.',
    },
    CARBL: {
      name: 'Red Bay',
      description:
        'Red Bay is a small fishing village on the coast of Labrador, named after its red granite cliffs. In the sixteenth century it was a center of the whaling world: each summer Basque whalers crossed the Atlantic, hunted right and bowhead whales in the Strait of Belle Isle and boiled the blubber into oil, which lit the lamps of Europe. Divers have found several of their ships on the cold sea floor, among them one believed to be the San Juan, lost in 1565. The remains of the ovens, workshops and graves are a World Heritage site, and a boat of the whalers is on show. Icebergs and whales still pass by in early summer.',
    },
    CASAF: {
      name: 'Saguenay',
      description:
        'The Saguenay flows into the St. Lawrence through a fjord about a hundred kilometers long, with dark cliffs that rise to 350 meters and more. Ships sail up it to La Baie, a town on a wide bay that is part of the city of Saguenay. On the way a white statue of the Virgin looks down from Cap Trinité; a salesman set it up in 1881 in thanks for his rescue from the ice. Below a thin layer of fresh water lies cold sea water, and a marine park protects the belugas at the fjord’s mouth. Ashore there are blueberries, cheese, trails along the cliffs and the warm welcome for which the region is known.',
    },
    CASJB: {
      name: 'Saint John',
      description:
        'Saint John is Canada’s oldest incorporated city, founded in 1785 by Loyalists who had left the American colonies. Its brick and stone center was rebuilt after a great fire in 1877, and the City Market’s roof looks like the hull of a ship turned upside down. The town lies on the Bay of Fundy, which has the highest tides in the world. Twice a day they push the Saint John River back up its own gorge: at the Reversing Falls the rapids run one way, grow still and then run the other. Along the coast the sea caves of St. Martins can be walked at low water, and the Hopewell Rocks stand like giant flowerpots.',
    },
    CASJF: {
      name: 'St. John’s',
      description:
        'St. John’s, the capital of Newfoundland, lies behind a narrow gap in the cliffs, in one of the best-sheltered harbors of the Atlantic. Fishermen from Europe came for the cod from about 1500. Rows of wooden houses in bright colors climb the steep streets, and George Street is known for its pubs and music. On Signal Hill, above the harbor’s mouth, Guglielmo Marconi received the first wireless signal from across the ocean in December 1901. Cape Spear, a few kilometers away, is the most easterly point of North America. Whales feed along the coast in summer, and in late spring icebergs drift past.',
    },
    CASYD: {
      name: 'Sydney',
      description:
        'Sydney, on Cape Breton Island in Nova Scotia, was founded in 1785 and grew with coal and steel. A huge fiddle stands on the waterfront, for Gaelic music came here with the Scottish settlers and never left. It is the starting point for two great sights. The Fortress of Louisbourg, once France’s stronghold on this coast, has been partly rebuilt as it was in the 1740s, with soldiers, bakers and fishermen in its streets. At Baddeck, on the Bras d’Or Lake, a museum honors Alexander Graham Bell, who spent his summers there. Beyond, the Cabot Trail winds along the high coast, past moose country and small harbors.',
    },
    CAVAN: {
      name: 'Vancouver',
      description:
        'Vancouver lies between the Pacific and the snow-capped Coast Mountains, and ships reach it under the green span of the Lions Gate Bridge. Beside the harbor stands Stanley Park, a peninsula of tall cedars with a seawall path around it and totem poles near its eastern point. Gastown, the oldest quarter, has brick warehouses and a steam clock; Chinatown has a quiet classical garden. A small ferry crosses to the market on Granville Island. The city is built on the lands of the Musqueam, Squamish and Tsleil-Waututh peoples, whose art can be seen all over town. Across the inlet, forest trails and mountain views begin.',
    },
    CAVIC: {
      name: 'Victoria',
      description:
        'Victoria, the capital of British Columbia, lies at the southern tip of Vancouver Island in one of the mildest corners of Canada, where flowers bloom when the rest of the country is under snow. It began in 1843 as a trading post of the Hudson’s Bay Company. Around the Inner Harbour stand the domed Parliament Buildings, lit at night by thousands of lamps, the ivy-covered Empress Hotel and a museum of the region’s nature and First Nations. Afternoon tea is a tradition. North of the city, the Butchart Gardens fill an old limestone quarry with roses, dahlias and fountains, and orcas swim in the straits around the island.',
    },
    CKRAR: {
      name: 'Rarotonga',
      description:
        'Rarotonga is the largest of the Cook Islands: a green, jagged mountain in the middle of the South Pacific, ringed by a lagoon and a reef. One road follows the coast, and an older one of coral stones, laid out by Polynesians about a thousand years ago, runs a little inland. Tradition says that canoes set out from the passage at Ngatangiia to settle New Zealand, and Cook Islanders and Māori still count each other as relatives. In Avarua, the small capital, a market sells fruit, flowers and black pearls. On Sundays the white coral churches are full, and the unaccompanied singing is worth the visit alone.',
    },
    CLCQQ: {
      name: 'Coquimbo',
      description:
        'Coquimbo fills a hilly peninsula above a broad bay on the edge of Chile’s dry north. Its English quarter has wooden houses from the days of the copper trade, and a tall concrete cross looks down on the harbor, where pelicans and sea lions wait for the fishing boats. La Serena, Chile’s second-oldest city, founded in 1544, lies along the same beach, with white stone churches and leafy squares. Inland runs the Elqui Valley, green between bare mountains. It grows the grapes for pisco, was the home of the poet Gabriela Mistral, who won the Nobel Prize, and has some of the clearest night skies on earth, with great observatories on the hills.',
    },
    CLIRC: {
      name: 'Robinson Crusoe Island',
      description:
        'Robinson Crusoe Island lies almost 700 kilometers off the coast of Chile in the Juan Fernández group. Here, in 1704, the Scottish sailor Alexander Selkirk quarreled with his captain and was left ashore. He lived alone for more than four years, with goats, cats and a Bible for company, and his story is thought to have inspired Daniel Defoe’s novel. A steep path climbs from the village of San Juan Bautista to the saddle from which he watched for sails. The island’s volcanic peaks are covered with ferns and trees that grow nowhere else, and a fiery red hummingbird lives only here. People make their living from lobster.',
    },
    CLPCH: {
      name: 'Puerto Chacabuco',
      description:
        'Puerto Chacabuco is a small port at the end of the Aysén fjord, surrounded by the forests and snowy peaks of Chilean Patagonia. It became the harbor of the region when the older one at Puerto Aysén filled with silt. Rain and mild air make this a green land: waterfalls run down the slopes, and giant rhubarb, fuchsias and moss grow beneath southern beeches. The road inland follows the Simpson River past the Bride’s Veil, a slender waterfall, to Coyhaique, where the country opens into cattle ranges under wide skies. Out in the channels to the south-west, the San Rafael Glacier reaches a lagoon of floating ice.',
    },
    CLPMC: {
      name: 'Puerto Montt',
      description:
        'Puerto Montt lies on the Reloncaví Sound, where Chile’s central valley sinks into the sea and the maze of Patagonian channels begins. Settlers from Germany founded it in 1853, and shingled houses, cake shops and a wooden cathedral recall them. In the harbor quarter of Angelmó, stalls sell woolen goods and curanto, a hearty stew of shellfish, meat and potatoes. Inland spreads Lake Llanquihue, with the perfect white cone of the Osorno volcano behind it and the town of Puerto Varas on its shore. The green water of the Petrohué river rushes over black lava nearby. South lies Chiloé, an island of wooden churches and houses on stilts.',
    },
    CNSHA: {
      name: 'Shanghai',
      description:
        'Shanghai grew from a market town on the Huangpu into one of the greatest cities on earth. After 1842 it was opened to foreign trade, and banks, clubs and trading houses lined up along the Bund, where their stone façades still face the river. On the other bank rise the towers of Pudong, built since the 1990s on what were fields and warehouses. Behind the waterfront there is much to discover on foot: the shops of Nanjing Road, the plane trees and brick lanes of the former French Concession, and the old town with the Yu Garden, laid out in the sixteenth century with ponds, rocks and a zigzag bridge. Steamed soup dumplings are the city’s favorite bite.',
    },
    CNSHG: {
      name: 'Shanghai',
      description:
        'Ships for Shanghai also berth at Wusongkou, where the Huangpu meets the wide mouth of the Yangtze. The old fortress of Wusong once guarded this entrance, and today it is one of the busiest waterways in the world. The city center lies about an hour away, and the drive leads from port and river parks to the heart of a metropolis. The Shanghai Museum on People’s Square shows bronzes, porcelain and paintings from five thousand years of Chinese art, and acrobats keep an old craft alive on the city’s stages. Quieter outings lead to water towns such as Zhujiajiao, with arched stone bridges, teahouses and narrow canals, or to the gardens of Suzhou.',
    },
    COCTG: {
      name: 'Cartagena',
      description:
        'Cartagena was the treasure port of Spain’s American empire. Founded in 1533, it stored gold, silver and emeralds for the fleets to Seville, and after raids by pirates and by Francis Drake it was ringed with walls. Within them lies a town of flower-hung balconies, shady squares and churches in ochre, blue and rose; together with the fortress of San Felipe, a mass of ramps and tunnels on a hill outside, it is a World Heritage site.\n\nThe city was also a great slave market, where the Jesuit Peter Claver cared for the people brought from Africa. Their heritage lives in its music, its dances and the fruit sellers from Palenque. Gabriel García Márquez worked here as a young reporter and set two of his novels in its streets.',
    },
    CRLIO: {
      name: 'Puerto Limón',
      description:
        'Puerto Limón is Costa Rica’s port on the Caribbean. It grew with the railway that was built to carry coffee from the highlands, and with the bananas that were planted beside the tracks. Many of the workers came from Jamaica, and their English Creole, their rice and beans in coconut milk and their calypso give this coast a character of its own. Sloths live in the trees of Vargas Park, right by the sea wall. Columbus anchored off the small island of Uvita in 1502. North of the town, quiet canals run through the rainforest, and to the south lies Cahuita, a national park with a coral reef, monkeys and a white beach.',
    },
    CRPTC: {
      name: 'Puerto Caldera',
      description:
        'Puerto Caldera lies on the Gulf of Nicoya, on the Pacific side of Costa Rica. The harbor itself is small, but it is close to much of what the country is known for: about a quarter of its land is protected, and it holds an astonishing share of all the world’s species. South of the port runs the Tárcoles River, where large crocodiles rest on the banks, and behind it Carara National Park, one of the best places to see scarlet macaws. In the cool highlands coffee grows on volcanic slopes. The town of Sarchí is famous for its ox carts, painted with bright patterns and now an emblem of the nation. Pura vida, people say: all is well.',
    },
    DEHAM: {
      name: 'Hamburg',
      description:
        'Hamburg lies about a hundred kilometers up the Elbe, and yet it has been one of Europe’s great seaports since the Middle Ages. It is still proud to call itself a free and Hanseatic city. The Speicherstadt, a district of red-brick warehouses on oak piles, once held coffee, tea and carpets and is now a World Heritage site; beside it the Elbphilharmonie rises like a glass wave on an old cocoa store. St. Michael’s church tower has guided sailors home for centuries. In the middle of town lies the Alster, a lake with sailing boats and white steamers. Johannes Brahms was born here, and the Beatles played in the clubs of St. Pauli before the world knew them.',
    },
    DEKEL: {
      name: 'Kiel',
      description:
        'Kiel lies at the end of a deep inlet of the Baltic Sea, so that large ships come right into the middle of the town. It was a naval port for a long time, and in November 1918 a mutiny of its sailors set off the revolution that ended the German Empire. Much was destroyed in the Second World War, and the rebuilt city is open, green and close to the water. At Holtenau the locks of the Kiel Canal lead to the North Sea; it is one of the busiest artificial waterways in the world. Every June, hundreds of sailing boats gather for Kiel Week. In Laboe a tall memorial tower looks over the bay, and the Hanseatic city of Lübeck is not far away.',
    },
    DEWAR: {
      name: 'Warnemünde',
      description:
        'Warnemünde is a seaside town where the river Warnow meets the Baltic. Fishing boats and excursion steamers line the Alter Strom, an old channel with captains’ houses, cafés and stalls that sell smoked fish. A lighthouse of 1898 stands at its end, and behind it begins a beach of fine white sand, broad and long, dotted with hooded wicker beach chairs; the first of them was made in nearby Rostock in 1882. Rostock itself was a member of the Hanseatic League, with brick churches, gabled houses and one of the oldest universities of northern Europe. Berlin can be reached by train across the lakes and fields of Mecklenburg.',
    },
    DKCPH: {
      name: 'Copenhagen',
      description:
        'Copenhagen was a fishing village until a bishop built a castle there in 1167 to protect its trade; its name means merchants’ harbor. The canal of Nyhavn, with its painted houses and old ships, was home to Hans Christian Andersen for many years, and his Little Mermaid has sat on her stone by the water since 1913. Kings have left palaces, a round tower to observe the stars, and the guards who march through the city to Amalienborg.\n\nEveryday life moves by bicycle, and people swim in the clean harbor. Tivoli, opened in 1843 beside what is now the main station, is one of the oldest amusement parks in the world. Open rye-bread sandwiches and pastries make a good lunch. Kronborg, the castle of Shakespeare’s Hamlet, guards the strait to the north.',
    },
    DMRSU: {
      name: 'Roseau',
      description:
        'Roseau is the small capital of Dominica, a town of wooden balconies and stone ground floors between the Caribbean and steep green mountains. Dominica calls itself the nature island. It has few beaches but a wealth of rivers, waterfalls and volcanoes, and much of its interior is rainforest. In Morne Trois Pitons National Park, a World Heritage site, hot springs, a lake that boils and the twin falls of Trafalgar lie among ferns and tall trees. Sperm whales live in the deep water offshore all year. The Kalinago, the people who were here before Columbus, have their own territory on the east coast, where they build canoes and weave fine baskets.',
    },
    DOABC: {
      name: 'Amber Cove',
      description:
        'Amber Cove lies on the north coast of the Dominican Republic, in a bay near the town of Puerto Plata. The coast is called after its amber, clear golden resin from ancient trees, in which insects and even small lizards have been caught for millions of years. Puerto Plata has streets of gingerbread houses in pastel colors, a Spanish fortress of the sixteenth century by the sea and a cableway up the mountain of Isabel de Torres, where a statue of Christ stands in a garden among the clouds. Along the Damajagua River, waterfalls have carved smooth chutes and pools. Merengue, larimar, cocoa, coffee and cigars all belong to this country.',
    },
    ECMEC: {
      name: 'Manta',
      description:
        'Manta is a busy port on the Pacific coast of Ecuador, and the tuna boats that unload here make it one of the world’s centers for that fish. On the beaches wooden boats are still built by hand. People of the Manteño culture sailed from this shore on balsa rafts long before the Spanish came, and their carved stone seats are shown in the region’s museums. Inland lies Montecristi, home of the hat that the world calls Panama: it is woven from the fibres of a palm-like plant, and the finest take months to make. The dry coastal forest, the cloud forest on the hills and beaches with whales offshore make rewarding trips.',
    },
    EETLL: {
      name: 'Tallinn',
      description:
        'Tallinn has kept one of the best-preserved medieval towns in northern Europe. Merchants of the Hanseatic League built its gabled houses, guild halls and the Gothic town hall, which is more than six hundred years old, and a pharmacy on the square has been in business since at least 1422. Stout towers with red pointed roofs stand along the town wall, and from the upper town on Toompea hill, beside the onion domes of the Alexander Nevsky Cathedral, you look over roofs and the sea. Singing is close to Estonia’s heart: mass song festivals carried the country to independence in 1991. Marzipan, woolens and juniper wood are local specialities.',
    },
    ESACE: {
      name: 'Lanzarote',
      description:
        'Lanzarote is an island shaped by fire. Between 1730 and 1736 eruptions buried a quarter of it under lava and ash, and in Timanfaya National Park the ground is still hot enough just below the surface to set dry brush alight. Farmers learned to use the black grit, which holds the night’s dew, and dug a hollow with a low stone wall for each vine of La Geria. The artist César Manrique, who was born in Arrecife, made the island’s beauty his work: he turned lava caves into a concert hall and a house, and he persuaded his neighbors to keep their villages low and white. Arrecife itself has a lagoon with fishing boats and two small forts.',
    },
    ESAGP: {
      name: 'Málaga',
      description:
        'Málaga was founded by the Phoenicians almost three thousand years ago, and it has gathered layers ever since. At the foot of the hill lies a Roman theater; above it climbs the Alcazaba, a Moorish palace fortress with gardens and fountains, and from the castle of Gibralfaro at the top you look down into the bullring and over the port. The cathedral is missing its second tower, and people call it the lady with one arm. Pablo Picasso was born on the Plaza de la Merced in 1881, and a museum in a former palace shows his work. Fresh sardines are grilled on the beach, and Granada with the Alhambra lies behind the mountains.',
    },
    ESALC: {
      name: 'Alicante',
      description:
        'Alicante lies in the light of Spain’s Costa Blanca, below the castle of Santa Bárbara on its bare rock. From its walls you see the harbor, the palms and a long curve of coast. The Explanada, the promenade by the water, is paved with millions of small marble pieces in red, white and black waves. In the old quarter of Santa Cruz, steep lanes run between white houses and pots of flowers. Rice dishes are the pride of the local kitchens, and turrón, a nougat of almonds and honey, comes from the hills of Jijona. Elche, nearby, has a palm grove planted by the Moors that is a World Heritage site. At midsummer, giant figures are burned in the streets.',
    },
    ESBCN: {
      name: 'Barcelona',
      description:
        'Barcelona was a Roman colony, a medieval sea power and, around 1900, the stage of a new architecture. Antoni Gaudí gave it houses that seem to breathe, a park of bright mosaics and the Sagrada Família, a church begun in 1882 that he worked on for more than forty years. The Gothic Quarter hides Roman walls, small squares and the cathedral, where white geese live in the cloister. From there the Rambla leads past the Boqueria market to the column of Columbus by the harbor. The young Picasso learned to paint here, and his museum fills several palaces in the old town. Beaches begin close to the center, and from the hill of Montjuïc, site of the 1992 Olympic Games, the whole city lies at your feet.',
    },
    ESCAD: {
      name: 'Cádiz',
      description:
        'Cádiz is often called the oldest city of western Europe: the Phoenicians founded it about three thousand years ago on a spit of land almost wholly surrounded by the Atlantic. Its great time came in the eighteenth century, when it held the trade with the Americas. Merchants built tall watchtowers on their houses to look out for their ships, and more than a hundred still stand. From one of them, the Torre Tavira, a camera obscura shows the white city in motion. Spain’s first constitution was proclaimed here in 1812. Carnival songs full of wit, fried fish in paper cones and the evening sun on the beach of La Caleta are the city at its best. Seville and the sherry cellars of Jerez lie inland.',
    },
    ESCAR: {
      name: 'Cartagena',
      description:
        'Cartagena, in the south-east of Spain, has one of the finest natural harbors of the Mediterranean. The Carthaginians founded it around 227 BC, and Hannibal set out from here on his march to Italy. The Romans took it, mined silver in its hills and built a large theater, which was forgotten under houses until it was discovered in 1988; today a museum leads visitors down through the centuries to its stage. Castles stand on the hills around the bay, and the naval port keeps one of the first submarines, built by Isaac Peral in 1888. Along the main street, ornate houses of about 1900 show what the mines earned. Lead, silver and the sea made this town.',
    },
    ESCEU: {
      name: 'Ceuta',
      description:
        'Ceuta is a Spanish city on the coast of Africa, at the point where the Mediterranean narrows to the Strait of Gibraltar. Monte Hacho, which rises above it, is one of the places that the ancients may have meant by the Pillars of Hercules. Phoenicians, Romans, Byzantines and Arabs held the town; the Portuguese took it in 1415, and it has belonged to Spain since the seventeenth century. The Royal Walls still have their moat, through which boats pass from one sea to the other. A seaside park by César Manrique has salt-water pools below palms. Christians, Muslims, Jews and Hindus live side by side here, and their feasts fill the calendar.',
    },
    ESGOM: {
      name: 'La Gomera',
      description:
        'La Gomera is a small, round island of the Canaries, cut by deep ravines that run from its misty summit to the sea. To talk across them, its people invented a language of whistles, Silbo Gomero, which carries for kilometers and is still taught in every school. Columbus put in at San Sebastián in 1492 to take on water and supplies before he sailed into the unknown, and the town remembers him with a tower, a well and a house. In the heights lies Garajonay, a World Heritage site: a forest of laurel, moss and fern like those that covered southern Europe millions of years ago. Terraces of palms and vines fill the valleys below.',
    },
    ESHUV: {
      name: 'Huelva',
      description:
        'Huelva lies between two rivers near Spain’s south-western border, close to the place where Columbus found his crew. In the monastery of La Rábida he won the monks over to his plan, and on 3 August 1492 he sailed from the small port of Palos de la Frontera; copies of his three ships lie at the quay below. Mines inland have been worked since before Roman times, and at Riotinto the earth and the river are red. British engineers brought the railway, a pier and Spain’s first football club. To the east spread the marshes and dunes of Doñana, a refuge for the Iberian lynx, flamingos and millions of migrating birds. Ham from the hills of Jabugo is famous.',
    },
    ESLCG: {
      name: 'A Coruña',
      description:
        'A Coruña stands on a peninsula in Galicia, in the green and rainy north-west of Spain, with a harbor on one side and ocean beaches on the other. At its tip the Tower of Hercules has guided ships since the first or second century; it is the oldest Roman lighthouse that is still in use, and a World Heritage site. Along the port run tall houses with glazed white galleries, which catch the light and keep out the wind, and gave the town the name of the crystal city. The Spanish Armada sailed from here in 1588, and María Pita led the defense against Drake’s revenge a year later. Pilgrims go on to Santiago de Compostela, less than an hour inland.',
    },
    ESMAH: {
      name: 'Mahón',
      description:
        'Mahón, or Maó, lies at the end of a long inlet on Menorca, one of the largest natural harbors in the world. The British held the island for most of the eighteenth century and left sash windows, gin and the habit of painting doors in dark green. The old town stands on a cliff above the quays, with a market in a former cloister and a church whose organ has more than three thousand pipes. Mayonnaise is said to have its name from here. Menorca is a quiet island of stone walls, white villages and clear coves, and a biosphere reserve. Towers, tables and tombs of huge stones, built thousands of years ago, stand in its fields.',
    },
    ESPMI: {
      name: 'Palma de Mallorca',
      description:
        'Palma’s great cathedral, La Seu, rises straight above the sea wall in golden stone. It was begun after King James I of Aragon had taken Mallorca from the Moors in 1229; inside, one of the largest Gothic rose windows in the world throws colored light on the floor, and Antoni Gaudí had a hand in the choir. Behind it lie shady lanes with noble courtyards, Arab baths and cafés that serve ensaïmada, a light coil of pastry. Bellver, a round castle on a wooded hill, looks over the bay. The Tramuntana mountains begin not far away, with terraced olive groves, stone villages and the monastery of Valldemossa, where Chopin spent a winter.',
    },
    ESSPC: {
      name: 'Santa Cruz de La Palma',
      description:
        'Santa Cruz is the capital of La Palma, the green and steep north-western island of the Canaries. In the sixteenth century it was one of the busiest ports of the Spanish empire, and the sea front is still lined with old houses whose wooden balconies are full of flowers. French pirates burned the town in 1553, and it was rebuilt more finely than before. Behind it the island rises to more than 2,400 meters, around a huge hollow of pines and streams, the Caldera de Taburiente. On the rim stand the domes of an observatory, for the night sky here is protected and very dark. In 2021 a new volcano rose in the south-west and changed the coast.',
    },
    ESTCI: {
      name: 'Santa Cruz de Tenerife',
      description:
        'Santa Cruz is the lively port and capital of Tenerife, with palm-shaded squares, a market full of island fruit and a white concert hall that curls over the waterfront like a wave. In 1797 the town beat off an attack by Horatio Nelson, who lost his right arm here. Its Carnival is one of the largest in the world. In the hills lies La Laguna, the old capital, whose straight streets and quiet courtyards are a World Heritage site and were a model for cities in the Americas.\n\nThe island is crowned by Teide, at 3,715 meters the highest mountain of Spain. Its summit stands in a vast bowl of lava, ash and strange rocks, above the clouds for much of the year. On the north coast, bananas and vines grow on green terraces.',
    },
    ESVGO: {
      name: 'Vigo',
      description:
        'Vigo lies on one of the rías of Galicia, long inlets where the rivers meet the Atlantic. It is one of Europe’s great fishing ports, and in the old quarter women open oysters for their customers in the street. Rafts for growing mussels float all over the bay. In 1702 an English and Dutch fleet attacked the Spanish treasure ships at Rande, further in, and tales of sunken silver have never died out; Jules Verne let his Captain Nemo collect it. From the castle hill of O Castro you see the harbor and the Cíes Islands, a national park with white beaches that shelters the ría. Pilgrims continue north to Santiago de Compostela.',
    },
    ESVLC: {
      name: 'Valencia',
      description:
        'Valencia was founded by the Romans in 138 BC and became rich on silk in the fifteenth century. The Silk Exchange, whose columns twist up like palms, is a World Heritage site, and opposite it stands a market hall of iron, glass and tiles that is among the largest in Europe. A chapel of the cathedral keeps a cup venerated as the Holy Grail.\n\nAfter a flood in 1957 the river was led around the city, and its old bed is now a green park several kilometers long. At its end lies the white City of Arts and Sciences by Santiago Calatrava, who was born here. Paella comes from the rice fields around the Albufera lagoon just south of town, and in March the Fallas fill the streets with giant figures that go up in flames.',
    },
    FIHEL: {
      name: 'Helsinki',
      description:
        'Helsinki is a city of islands, granite and light. Founded by the king of Sweden in 1550, it became the capital under Russian rule in 1812, and the German architect Carl Ludwig Engel gave it the white cathedral and the calm, classical Senate Square. At the market by the harbor there is salmon soup, and strawberries and peas in summer. Ferries leave from here for Suomenlinna, a World Heritage sea fortress spread over several islands. Finnish design is at home in the streets around the Esplanade. A church blasted out of solid rock, the organ-like monument to Jean Sibelius and, of course, a sauna by the sea show what matters here: nature, music and warmth.',
    },
    FJDRV: {
      name: 'Dravuni',
      description:
        'Dravuni is a small island in the Kadavu group of Fiji, inside the Great Astrolabe Reef, one of the longest barrier reefs in the world. Fewer than two hundred people live here, in a village of simple houses among palms and breadfruit trees. A white beach runs along the sheltered side, with clear water and coral close to the shore. A path climbs through grass and bush to the island’s hill, from where you look along the beach and over neighboring islets to the reef. On days when a ship comes, villagers sell fresh coconuts, fruit and crafts beneath the trees, and you may hear the school children sing. There are no cars and no hurry.',
    },
    FJLAU: {
      name: 'Lautoka',
      description:
        'Lautoka, on the dry western side of Viti Levu, is called the Sugar City. Cane fields spread around it, narrow-gauge trains bring in the harvest, and the large mill by the harbor opened in 1903. Many families here descend from Indian laborers who were brought to the fields, and the town has temples, mosques, churches, spices and saris side by side, with a long row of royal palms along the main street. In the market there are piles of taro, chilies and yaqona, the root for Fiji’s ceremonial drink. Inland rise the Sabeto mountains with hot springs and a valley of orchids, and offshore lie the palm-fringed Mamanuca and Yasawa islands.',
    },
    FJNAN: {
      name: 'Nadi',
      description:
        'Nadi lies on the sunny west coast of Viti Levu and is Fiji’s gate to the world. Tenders land at Port Denarau, a marina from which boats sail to the Mamanuca Islands with their white beaches and reefs. The town itself is small and busy. At the end of its main street stands the Sri Siva Subramaniya temple, built in the style of southern India and painted in every color, a sign of the many Fijians of Indian descent. Inland, the Garden of the Sleeping Giant grows thousands of orchids at the foot of the hills, and there are mud pools and hot springs nearby. The greeting bula, which means life, will meet you everywhere.',
    },
    FJSUV: {
      name: 'Suva',
      description:
        'Suva, the capital of Fiji, fills a hilly peninsula on the rainy and green side of Viti Levu. It has been the seat of government since 1882, and buildings of the colonial time stand beside modern towers and old rain trees. In Thurston Gardens lies the Fiji Museum, with a great double-hulled canoe, war clubs and a part of the rudder of the Bounty. Students from a dozen island nations come to the University of the South Pacific, and the city feels like the crossroads of the region. The municipal market is the largest of the islands, piled high with root crops, fish and flowers. Rainforest with pools and waterfalls begins at Colo-i-Suva, a short drive away.',
    },
    FJSVU: {
      name: 'Savusavu',
      description:
        'Savusavu is a sleepy little town on Vanua Levu, Fiji’s second-largest island. Its main street runs along a sheltered bay that is popular with ocean sailors, and steam rises from the shore where hot springs bubble up; people use them to cook their taro. In the nineteenth century traders in sandalwood, sea cucumbers and copra came here, and coconut palms still cover the hills behind the coast. The water of the bay also grows black pearls in unusual shades of bronze and blue. Reefs with soft corals lie a short way offshore, and inland there are waterfalls, rainforest walks and villages where guests are welcomed with a bowl of kava.',
    },
    FKPSY: {
      name: 'Stanley',
      description:
        'Stanley is the capital of the Falkland Islands, one of the smallest and most remote capitals in the world. Its tidy houses with colored tin roofs face a long harbor, where the hulks of sailing ships that never made it around Cape Horn lie rusting. Beside the most southerly Anglican cathedral stands an arch made from the jaws of two blue whales. A memorial recalls the war of 1982. The islands are treeless and windy, with white quartzite beaches and more sheep than people by far. Their greatest treasure is their wildlife: king, gentoo, rockhopper and Magellanic penguins, albatrosses, sea lions and dolphins that ride the waves by the shore.',
    },
    FORVK: {
      name: 'Runavík',
      description:
        'Runavík lies along the shore of Skálafjørður, the longest fjord of the Faroe Islands, on Eysturoy. It is a young town that grew with fishing and trade in the sheltered water, and it is a good start for some of the archipelago’s finest places. The road north leads to Eiði and the sea stacks Risin and Kellingin, a giant and his wife who, the story says, were turned to stone when they tried to drag the islands to Iceland. In Gjógv, boats lie in a natural gorge. Grass grows on the roofs, sheep graze down to the cliffs, and the weather changes every hour. Beneath the sea, a road tunnel with a roundabout links the island with Tórshavn.',
    },
    FOTHO: {
      name: 'Tórshavn',
      description:
        'Tórshavn, Thor’s harbor, is the capital of the Faroe Islands, eighteen green and steep islands between Scotland and Iceland. Norse settlers held their assembly on the rocky point of Tinganes more than a thousand years ago, and the government still sits there, in red timber houses with grass roofs between crooked lanes. Faroese is a language of its own, close to Old Norse, and people still dance in a ring to ballads with hundreds of verses. On the same island lies Kirkjubøur, with the walls of an unfinished cathedral and a farmhouse that one family has lived in for many generations. Puffins nest on the cliffs, and no place is more than five kilometers from the sea.',
    },
    FRAJA: {
      name: 'Ajaccio',
      description:
        'Ajaccio lies on a wide bay on the west coast of Corsica, and it is the town where Napoléon Bonaparte was born on 15 August 1769. His family’s house is a museum, and statues show him as consul, as emperor and with his brothers. His uncle, Cardinal Fesch, left the town a remarkable collection of Italian paintings. The harbor has a fish market, ochre houses with shutters and a citadel, and at the end of the coast road the Sanguinaires islands glow red at sunset. Inland, Corsica is a mountain in the sea: forests of tall pines, granite peaks, stone villages and the scent of the maquis, with chestnuts, sheep’s cheese and cured ham to taste.',
    },
    FRCER: {
      name: 'Cherbourg',
      description:
        'Cherbourg lies at the tip of Normandy’s Cotentin peninsula. Its artificial harbor, shut off by a breakwater almost four kilometers long, took from the reign of Louis XVI to that of Napoléon III to build. Great liners called here on their way to America, among them the Titanic on the evening of 10 April 1912; the fine Art Deco terminal is now a museum of the sea, with a nuclear submarine that you can walk through. In June 1944 the Allies needed the port badly, and the fort on the Roule hill tells how they won it. The landing beaches, Sainte-Mère-Église and the American cemetery at Omaha Beach lie within reach, as do wild cliffs and apple orchards.',
    },
    FRCLY: {
      name: 'Calvi',
      description:
        'Calvi lies in the north-west of Corsica, on a bay between a Genoese citadel and a long beach backed by pines. Behind them rise mountains that keep their snow into spring. The town was loyal to Genoa for centuries, and it likes to claim that Christopher Columbus was born within its walls. In 1794 the British besieged it, and here Horatio Nelson lost the sight of his right eye. From the ramparts you look over yachts, ochre houses and a sea in every shade of blue. The Balagne, the hilly land behind the coast, has old olive groves and villages of craftspeople perched on ridges, and a small train rattles along the shore to L’Île-Rousse.',
    },
    FRITO: {
      name: 'Saint-Tropez',
      description:
        'Saint-Tropez was a fishing village when the painter Paul Signac sailed into its harbor in 1892 and stayed. Other artists followed him for the light, and their bright pictures hang in a former chapel by the port. In the 1950s a film with Brigitte Bardot made the place famous overnight. Yachts now moor where tartanes once unloaded, but behind the quay there are still narrow lanes, a bell tower in ochre and rust, and plane trees under which people play pétanque. A citadel of the seventeenth century stands on the hill with a museum of the town’s sailors. Each May, processions with muskets and uniforms honor the saint who gave the town its name.',
    },
    FRLEH: {
      name: 'Le Havre',
      description:
        'Le Havre was founded by King François I in 1517 at the mouth of the Seine. The Second World War left its center in ruins, and Auguste Perret rebuilt it in concrete with wide streets and much light; the result is a World Heritage site. Colored glass fills the tall tower of his church of St. Joseph. Claude Monet grew up here, and his picture of the harbor at dawn, Impression, Sunrise, gave a whole movement its name. The art museum by the sea has one of France’s finest collections of such paintings. Across the estuary lies Honfleur with its old basin and slate-hung houses, and to the north stand the white arches of Étretat. Paris and Giverny are a longer trip.',
    },
    FRMRS: {
      name: 'Marseille',
      description:
        'Marseille was founded by Greek sailors about 2,600 years ago and is the oldest city of France. Its heart is the Vieux-Port, a long basin full of boats, where fishermen sell their catch in the morning and two forts guard the entrance. High above stands Notre-Dame de la Garde, with a golden statue and models of ships hung up in thanks for safe returns. The steep lanes of the Panier are the oldest quarter, and beside them a modern museum in a lace of concrete looks at the cultures of the Mediterranean. Bouillabaisse began here as a fishermen’s stew. Off the coast lies the Château d’If, the prison of the Count of Monte Cristo, and to the east begin the white cliffs of the Calanques.',
    },
    FRSET: {
      name: 'Sète',
      description:
        'Sète lies on a narrow strip of land between the Mediterranean and the lagoon of Thau, at the foot of a single hill, Mont Saint-Clair. It was founded in 1666 as the sea port of the Canal du Midi, which joins the Atlantic to the Mediterranean and is now a World Heritage site. Canals lined with tall façades and fishing boats run through the town. In summer, crews in white fight water jousts on them, as they have done since the port’s first day: each tries to push the other off a raised platform with a lance. The poet Paul Valéry and the singer Georges Brassens were born and are buried here. Oysters from the lagoon and tielle, a spicy octopus pie, are the local treats.',
    },
    FRTLN: {
      name: 'Toulon',
      description:
        'Toulon lies on one of the best roadsteads of the Mediterranean, below the pale wall of Mont Faron, and it has been France’s great naval port since the time of Louis XIV. Sailors, markets and tall houses with shutters fill the old town, where the daily market on the Cours Lafayette smells of melons, olives and lavender. A young officer named Napoléon Bonaparte made his name here in 1793, when he drove out the British. A cableway climbs Mont Faron to a memorial of the landings of August 1944 and a wide view of the coast. Fishing villages, vineyards and the island of Porquerolles, with its beaches and pines, are easy to reach.',
    },
    GBBEL: {
      name: 'Belfast',
      description:
        'Belfast grew up where the River Lagan meets the sea, and in the nineteenth century linen, ropes and ships made it one of the great industrial cities of the world. The Titanic was built here between 1909 and 1912. On the slipways where she was launched stands a museum in the shape of four great bows, and the yellow cranes called Samson and Goliath still mark the skyline. The domed City Hall, the Victorian St George’s Market and ornate pubs recall the city’s wealth, and murals in the west of the town tell of the years of conflict that the agreement of 1998 brought to an end. The Antrim coast road leads north to the Giant’s Causeway, some forty thousand columns of basalt that step down into the sea.',
    },
    GBCPO: {
      name: 'Greenock',
      description:
        'Greenock lies on the south bank of the Clyde, where the river widens into a firth with hills and sea lochs beyond. Ships built on this river once sailed on every ocean, and millions of emigrants left Scotland from its quays. James Watt, who made the steam engine fit for industry, was born in the town in 1736, and the customs house on the waterfront is one of the finest in the country. Glasgow is a short journey upriver: a city of Victorian splendor, the designs of Charles Rennie Mackintosh and free museums. In the other direction the road leads to Loch Lomond, to whisky distilleries and to the first mountains of the Highlands.',
    },
    GBIVG: {
      name: 'Invergordon',
      description:
        'Invergordon lies on the Cromarty Firth in the north of Scotland, a deep and sheltered water where the Royal Navy once kept its ships and oil platforms now come to rest. Murals on the house walls tell the town’s story. It is a fine gateway to the Highlands. To the south lie Inverness and Loch Ness, long, dark and deep, with the ruins of Urquhart Castle on its shore. Nearby is Culloden, the moor where the Jacobite rising ended in 1746. Dunrobin Castle looks like a French château above the sea, Cawdor’s tower is linked with Macbeth, and copper stills have made whisky in these glens for generations. Bottlenose dolphins live in the firths all year round.',
    },
    GBKWL: {
      name: 'Kirkwall',
      description:
        'Kirkwall is the small capital of Orkney, an archipelago of low green islands north of the Scottish mainland. Norsemen ruled here for centuries, and in 1137 they began St Magnus Cathedral, whose red and yellow sandstone still towers over the streets. Twenty minutes away lies the heart of Neolithic Orkney, a World Heritage site more than five thousand years old: the stone houses of Skara Brae with their beds and dressers, the Ring of Brodgar, the Stones of Stenness and the tomb of Maeshowe, where Vikings left runes on the walls. In Scapa Flow the German fleet was scuttled in 1919, and Italian prisoners of war turned two huts into a beautiful chapel.',
    },
    GBLER: {
      name: 'Lerwick',
      description:
        'Lerwick is the main town of Shetland, about as far from Bergen in Norway as from Aberdeen, and the islands belonged to Norway and Denmark until 1469. Dutch herring fishermen were the first to trade on this shore, and stone houses called lodberries stand with their feet in the sea, so that goods could be landed straight from the boats. On the last Tuesday of January, at Up Helly Aa, a Viking galley is burned by torchlight. At Jarlshof in the south, people lived in one place from the Bronze Age to the seventeenth century. Puffins breed on the cliffs of Sumburgh Head, ponies graze on the moors, and the fine wool becomes lace and patterned knitwear.',
    },
    GBLRO: {
      name: 'Liverpool',
      description:
        'Liverpool’s waterfront is its calling card: the Liver Building with its two great copper birds, the Cunard Building and the old port offices stand side by side as the Three Graces. In the nineteenth century this was one of the world’s greatest ports, and some nine million emigrants left from here for a new life overseas. The brick warehouses of the Albert Dock now hold museums, one of which tells the story of the slave trade that helped to build the city. Liverpool has two cathedrals at either end of Hope Street. Its sound went around the world with the Beatles, who played almost three hundred times in the Cavern Club, and its football songs are just as loud.',
    },
    GBNCL: {
      name: 'Newcastle upon Tyne',
      description:
        'Newcastle stands on steep banks above the Tyne, and seven bridges link it with Gateshead in the center, among them the great green arch of 1928 and a tilting footbridge that opens like an eyelid. Ships berth near the river’s mouth at North Shields. The Romans had a bridge and a fort here, close to the eastern end of Hadrian’s Wall, and parts of the wall and its forts can be visited in the hills to the west. The Norman keep gave the town its name, and coal, glass and ships gave it work. Grey Street curves down to the quay in elegant stone. Along the coast stand castles such as Alnwick and Bamburgh, and Durham has its mighty cathedral.',
    },
    GBPLY: {
      name: 'Plymouth',
      description:
        'Plymouth lies between two rivers on a bay that has sent out some of England’s most famous voyages. On the grassy Hoe, the story goes, Francis Drake finished his game of bowls in 1588 before he sailed against the Spanish Armada. From steps by the old harbor, the Barbican, the Pilgrims left in the Mayflower in September 1620, and James Cook began his journeys here. Narrow streets with Elizabethan houses and a gin distillery survive around the fish quay, though much of the city was rebuilt after the bombing of 1941. The red and white Smeaton’s Tower once stood on the Eddystone reef. Dartmoor, with its granite tors and wild ponies, begins just behind the town.',
    },
    GBPRT: {
      name: 'Portree',
      description:
        'Portree is the main village of Skye, largest of the Inner Hebrides. Its pastel-colored houses line a small harbor below wooded hills, and its Gaelic name is often said to recall a visit by King James V. Here, in 1746, Bonnie Prince Charlie said farewell to Flora Macdonald, who had brought him to safety dressed as her maid. To the north the Trotternish ridge has slipped and broken into strange forms: the Old Man of Storr, a needle of rock above the sea, and the green maze of the Quiraing. Dunvegan Castle has been the seat of the chiefs of MacLeod for eight hundred years. The Cuillin, black and jagged, close the view to the south.',
    },
    GBPTL: {
      name: 'Isle of Portland',
      description:
        'The Isle of Portland is a wedge of limestone tied to the coast of Dorset by a bank of shingle, Chesil Beach, which runs for 29 kilometers and grades its pebbles from the size of peas to that of potatoes. Portland stone went into St Paul’s Cathedral and much of London, and old quarries are now full of butterflies and sculptures. The harbor, shut in by long breakwaters, was a great naval base and later held the sailing races of the 2012 Olympic Games. This is part of the Jurassic Coast, a World Heritage site of cliffs and fossils. Weymouth has a Georgian seafront, and Corfe Castle, Stonehenge and Thomas Hardy’s Dorchester lie inland.',
    },
    GBSOU: {
      name: 'Southampton',
      description:
        'Southampton lies at the head of a deep estuary behind the Isle of Wight and has a second high water that follows closely on the first, which has always suited large ships. Henry V sailed from here to Agincourt, the Mayflower first set out from here, and the Titanic left on 10 April 1912; many of her crew were local people, and the SeaCity Museum tells their stories. Long stretches of the medieval town wall still stand, with the great Bargate in the middle of the shopping streets. The New Forest, where ponies roam freely between heath and oaks, begins west of the city. Winchester’s cathedral, Salisbury, Stonehenge and London are within reach.',
    },
    GBSPT: {
      name: 'St. Peter Port',
      description:
        'St. Peter Port is the capital of Guernsey, one of the Channel Islands. Granite houses and steep steps rise from the harbor, and Castle Cornet has guarded its mouth for eight hundred years; a gun is fired there at noon. The islands are British in loyalty and Norman in origin, with their own laws, banknotes and street names in French. Victor Hugo lived here in exile from 1855 to 1870. In Hauteville House, which he furnished like a dream, he finished Les Misérables at a standing desk with a view of France. The Germans occupied the island from 1940 to 1945 and left bunkers and an underground hospital. Cliff paths, small bays and creamy milk are what visitors remember.',
    },
    GBSQ1: {
      name: 'South Queensferry',
      description:
        'South Queensferry is a small town on the Firth of Forth, just outside Edinburgh. Its name recalls Queen Margaret, who set up a ferry for pilgrims in the eleventh century. Today three great bridges of three centuries stand side by side here, and the red cantilevers of the railway bridge, opened in 1890, are a World Heritage site.\n\nEdinburgh is a short ride away. Its castle sits on the plug of an old volcano, and from there the Royal Mile runs down through the medieval Old Town to the palace of Holyroodhouse. Across the gardens lies the New Town, a masterpiece of Georgian planning. From Arthur’s Seat you see both, and the firth with its ships. Robert Louis Stevenson, Walter Scott and a faithful little dog called Bobby all have their monuments.',
    },
    GBSVZ: {
      name: 'Stornoway',
      description:
        'Stornoway is the harbor town of Lewis in the Outer Hebrides, the long chain of islands that faces the open Atlantic. Gaelic is spoken in its streets, and the castle on the far side of the harbor stands among the only large woods of the island. Harris Tweed may carry its name only when it is woven by hand in the islanders’ own homes. On a ridge at Callanish, stones of pale gneiss have stood in a circle with long rows for about five thousand years. At Arnol a blackhouse with thatch and a peat fire shows how families once lived beside their cattle. In the south, beaches of white sand and green water look almost tropical, until you touch the sea.',
    },
    GDSTG: {
      name: 'St. George’s',
      description:
        'St. George’s climbs the hills around a horseshoe harbor, the flooded crater of an old volcano, and many call it the prettiest town in the Caribbean. Red-tiled roofs, stone churches and a short tunnel of 1894 link the inner Carenage with the market. Fort George, begun by the French, guards the entrance. Grenada is the isle of spice: nutmeg, mace, cinnamon, cloves and cocoa grow in its valleys, and the nutmeg even appears on the flag. Grand Anse, three kilometers of pale sand, lies just south of the town. Inland there are waterfalls, a crater lake and rainforest with mona monkeys, and off the coast a park of sculptures stands on the sea floor.',
    },
    GIGIB: {
      name: 'Gibraltar',
      description:
        'Gibraltar is a block of limestone 426 meters high at the door of the Mediterranean, with Spain behind it and Africa in sight across the strait. The Moors landed here in 711, and its name comes from their leader Tariq. Britain took it in 1704 and has held it ever since, through a siege of almost four years that filled the Rock with tunnels.\n\nA cableway climbs to the top, where Barbary macaques, the only wild monkeys in Europe, look out for unguarded snacks. Below are St. Michael’s Cave with its great hall of dripstones, Moorish walls and, in the sea caves of Gorham, a World Heritage site with traces of Neanderthals. Red letter boxes and pubs line Main Street, and the airport’s runway crosses the road to Spain.',
    },
    GLJJU: {
      name: 'Qaqortoq',
      description:
        'Qaqortoq is the largest town of southern Greenland, a hillside of red, yellow, green and blue wooden houses above a fjord where icebergs drift in early summer. The Norwegian trader Anders Olsen founded it in 1775. On the square stands the oldest fountain in Greenland, and artists have carved faces, whales and patterns into the rocks and boulders all over town. The south is green enough for sheep and small gardens, and Norse farmers lived here from about the year 985. At Hvalsey, up the fjord, stand the walls of their church, where a wedding was held in September 1408. It is the last written news of them, and no one knows for sure what became of their people.',
    },
    GPPTP: {
      name: 'Pointe-à-Pitre',
      description:
        'Pointe-à-Pitre is the busy port of Guadeloupe, a part of France in the Caribbean. The island is shaped like a butterfly, and the town lies where the two wings meet. Around the harbor market, women in madras scarves sell spices, rum punch and flowers. The poet Saint-John Perse was born here, and on the waterfront a memorial wrapped in silver lace tells the history of slavery. Grande-Terre, to the east, is flat, with cane fields and white beaches. Basse-Terre, to the west, is wild and mountainous: a national park of rainforest, tree ferns and high waterfalls surrounds the steaming volcano of La Soufrière, and Jacques Cousteau praised the reefs around the Pigeon islets.',
    },
    GRAR1: {
      name: 'Areopoli',
      description:
        'Areopoli lies in the Mani, the middle finger of the Peloponnese, a dry and stony land between the Taygetus mountains and the sea. Its people were never quite ruled by anyone. They lived in clans, fought long feuds and built tall stone towers to defend themselves, and many of these still stand in the villages. On 17 March 1821 the Maniots raised the banner of revolt here, and the town was later named after Ares, the god of war. Cobbled lanes lead past small churches and tavernas to the square. A few kilometers south, at Diros, boats glide through a cave by the sea on a still, dark river between white dripstones.',
    },
    GRARG: {
      name: 'Argostoli',
      description:
        'Argostoli is the capital of Kefalonia, the largest of the Ionian Islands. An earthquake in 1953 destroyed almost the whole town, and it was rebuilt low and open around a palm-lined square. A stone bridge built in the early nineteenth century crosses the lagoon, and loggerhead turtles swim up to the fishing boats in the harbor. At the end of the bay sea water disappears into holes in the rock and comes up again on the other side of the island. There, at Melissani, light falls through a broken roof on a blue underground lake. The island has a mountain with its own kind of fir, a white wine called Robola and the beach of Myrtos below steep cliffs.',
    },
    GRCCO: {
      name: 'Corinth Canal',
      description:
        'The Corinth Canal cuts straight through the narrow neck of land that joins the Peloponnese to the rest of Greece. It is just over six kilometers long and little more than twenty meters wide at the water, and its limestone walls rise almost eighty meters on either side, so that a ship passing through seems to touch them. The idea is very old: in the seventh century BC boats were dragged across on a paved track, and the emperor Nero himself broke the ground with a golden pick in AD 67. Work began in earnest only in 1882, and the first ships passed in 1893. It saves small vessels the long way around the capes, from the Gulf of Corinth to the Saronic Gulf.',
    },
    GRCFU: {
      name: 'Corfu',
      description:
        'Corfu’s old town lies between two fortresses, and both the town and its walls are a World Heritage site. Venice ruled here for four centuries, and its tall houses, with washing strung across narrow lanes, look more Italian than Greek. The French left the arcades of the Liston, and the British a palace and a cricket ground. In the church of St. Spyridon the island’s patron rests in a silver casket, and four times a year he is carried through the streets. Corfu is green with cypresses and millions of olive trees. On the coast lie the monastery of Paleokastritsa and the tiny islet of Pontikonisi, and above the sea the Achilleion, built for Empress Elisabeth of Austria.',
    },
    GRHYD: {
      name: 'Hydra',
      description:
        'Hydra’s harbor opens like an amphitheater of gray stone mansions and white houses, and the first thing that you notice is the silence: there are no cars on the island. Donkeys carry the luggage, and everyone else walks. Its captains grew rich by running blockades in the days of Napoléon, and in 1821 they gave their ships and fortunes to the Greek struggle for independence; cannon still line the waterfront. From the 1950s painters and writers came for the light, among them Leonard Cohen, who bought a house here. Steps climb between bougainvillea to quiet squares and on to hilltop monasteries, and flat rocks beside the harbor are the place to jump into the sea.',
    },
    GRITA: {
      name: 'Itea',
      description:
        'Itea is a small port on the Gulf of Corinth, with cafés along a calm waterfront and a sea of olive trees behind it. Most visitors come for Delphi, which lies above it on the slopes of Mount Parnassus. The ancient Greeks took it for the center of the world: Zeus, they said, let two eagles fly from its ends, and here they met. Kings and cities asked the oracle of Apollo for advice and sent splendid gifts. The sacred way still climbs past the treasury of the Athenians and the temple to the theater and the stadium, with a wide view over the valley. The museum keeps the bronze charioteer, who has held his reins since about 475 BC. It is a World Heritage site.',
    },
    GRJMK: {
      name: 'Mykonos',
      description:
        'Mykonos is a dry and windy island of the Cyclades, and its town is a maze of whitewashed lanes, said to have been built so to confuse pirates and the wind. Blue doors, red church domes and pots of geraniums give it color. Five windmills stand in a row above the sea, and in Little Venice the balconies of old captains’ houses hang over the waves. Paraportiani, four small churches grown into one, looks as if it had been modeled from snow. A pelican called Petros became the town’s mascot in the 1950s and has had successors ever since. A short boat trip away lies Delos, the birthplace of Apollo in myth, with marble lions, mosaics and a whole ancient town to wander through.',
    },
    GRJTR: {
      name: 'Santorini',
      description:
        'Santorini is the rim of a huge volcano that blew up about 3,600 years ago. Ships sail into the flooded crater, below cliffs in bands of black, red and gray, with white villages along the top like a line of snow. A cableway, a mule track of some six hundred steps or a winding road leads up to Fira. At the northern end lies Oia, where people gather to see the sun go down behind blue domes. The eruption buried a Bronze Age town at Akrotiri under ash, and its streets and houses of several floors can be visited below a great roof. In the middle of the bay the dark island of Nea Kameni still steams. Vines here are woven into low baskets against the wind and give a dry white wine, Assyrtiko.',
    },
    GRNAF: {
      name: 'Nafplion',
      description:
        'Nafplion was the first capital of modern Greece, from 1829 to 1834, and is one of its most graceful towns. Venetian houses with balconies and bougainvillea line the lanes around a marble-paved square. Three fortresses watch over it: Acronafplia, the mighty Palamidi, which is reached by some nine hundred steps, and the little Bourtzi on an islet in the bay. The first governor, Ioannis Kapodistrias, was shot at a church door in 1831. All around lie the great places of antiquity: Mycenae with its Lion Gate and the golden memory of Agamemnon, Tiryns with its giant walls, and Epidaurus, whose theater carries a whisper to the last of its rows.',
    },
    GRPIR: {
      name: 'Piraeus',
      description:
        'Piraeus has been the port of Athens since the fifth century BC, when Themistocles fortified its three harbors. Ferries leave from it for islands all over the Aegean, and around the small bay of Mikrolimano people sit down to eat fish by the water.\n\nAthens is close, and above it stands the Acropolis. The Parthenon was built in honor of the goddess Athena between 447 and 432 BC, and its lines are so finely curved that they look perfectly straight. Below lie the theater where the first tragedies were played, the Agora, where Socrates asked his questions, and the winding lanes of the Plaka. The Acropolis Museum and the National Archaeological Museum hold the treasures. At noon in summer, shade and water are as precious as marble.',
    },
    GRRHO: {
      name: 'Rhodes',
      description:
        'Rhodes has one of the largest medieval towns in Europe that people still live in, and it is a World Heritage site. The Knights of St. John ruled the island from 1309 until the Ottomans took it in 1522. They left four kilometers of walls, the cobbled Street of the Knights, where each nation had its inn, and the Palace of the Grand Master. Mosques, hammams and a synagogue tell of those who came after. At the mouth of Mandraki harbor, where two deer stand on columns, the Colossus is said to have stood, a bronze giant and wonder of the ancient world that fell in an earthquake. To the south, Lindos climbs from its white lanes to an acropolis high above the sea.',
    },
    GTPRQ: {
      name: 'Puerto Quetzal',
      description:
        'Puerto Quetzal is Guatemala’s largest port on the Pacific, on a coast of black volcanic sand. From here the road climbs through sugar cane and coffee to Antigua, the old colonial capital, which lies among three volcanoes; one of them, Fuego, often sends up a plume of smoke. Earthquakes in 1773 made the government move away, and Antigua kept its cobbled streets, painted houses and ruined churches, and is now a World Heritage site. Maya women weave on looms tied around their waists, in patterns that tell which village they come from. Further up lies Lake Atitlán, ringed by volcanoes. The quetzal, a green bird with a very long tail, gave its name to the port and to the money.',
    },
    GTTUR: {
      name: 'Grand Turk',
      description:
        'Grand Turk is a small and sunny island, eleven kilometers long, at the south-eastern end of the Turks and Caicos. For two centuries salt was raked here from shallow ponds and shipped to North America to cure fish, and the old ponds, now full of herons and flamingos, still lie in the middle of Cockburn Town. Donkeys and horses, whose forebears pulled the salt carts, wander along its lanes between low walls and Bermudian houses. John Glenn came ashore here in 1962, after he had become the first American to orbit the earth. Just off the western beaches the sea floor drops suddenly into the deep, and in winter humpback whales pass on the way to their breeding grounds.',
    },
    HKHKG: {
      name: 'Hong Kong',
      description:
        'Hong Kong means fragrant harbor, and the harbor is still its heart. Green and white Star Ferries have crossed between the island and Kowloon since the nineteenth century, past one of the most famous skylines in the world. A tramway of 1888 climbs steeply to the Peak, from where towers, ships and islands lie at your feet.\n\nThe territory was under British rule from 1842 to 1997 and is now a special region of China. Double-decker trams rattle past noodle shops, banks and markets, and in the Man Mo temple great coils of incense hang from the ceiling. Yet most of the land is green: there are hills, beaches and fishing villages on stilts, and on Lantau a giant bronze Buddha sits above a monastery. Dim sum, small dishes in bamboo baskets, should not be missed.',
    },
    HNRTB: {
      name: 'Roatán',
      description:
        'Roatán is a long and narrow green island off the coast of Honduras. It lies on the Mesoamerican Reef, the second-largest barrier reef in the world, and in many places the coral begins a few strokes from the beach. English pirates used its bays, and the British held it for a long time, so that many islanders speak English as well as Spanish. At Punta Gorda live the Garifuna, descendants of Africans and island Caribs who were exiled here from St. Vincent in 1797; their drums, dances and cassava bread are a treasure of the country. West Bay has white sand and clear shallow water, and in the forested hills live parrots, iguanas and hummingbirds.',
    },
    HRDBV: {
      name: 'Dubrovnik',
      description:
        'Dubrovnik is a city of pale stone on a rock in the Adriatic, closed in by walls that are almost two kilometers long and can be walked all the way around. As the Republic of Ragusa it lived for centuries from trade and clever diplomacy between Venice and the Ottomans, and it put the word liberty on its flag. The marble-paved Stradun runs through the middle, from a great round fountain to the clock tower. In a Franciscan monastery there is a pharmacy founded in 1317. An earthquake in 1667 and shells in the war of 1991 hit it hard, but each time the roofs were closed again. A cableway goes up Mount Srđ, and boats cross to the woods and peacocks of Lokrum.',
    },
    HRSPU: {
      name: 'Split',
      description:
        'Split began as a house. The Roman emperor Diocletian, who was born nearby, built a vast palace here around AD 300 to spend his old age in. Centuries later people fled from barbarian raids into its walls, and they never left. Today shops, cafés and homes fill its halls and cellars, the emperor’s tomb is the cathedral, and a sphinx of black granite from Egypt watches over the columned court. It is a World Heritage site in which some three thousand people live. The palm-lined Riva runs along the harbor, and the wooded Marjan hill gives shade and wide views. The old island town of Trogir, the ruins of Salona and the waterfalls of the Krka are good excursions.',
    },
    IDBAL: {
      name: 'Bali',
      description:
        'Bali is an island of thousands of temples. Its people have their own form of Hinduism, and every day they set out small offerings of flowers, rice and incense in front of houses, shops and even motorbikes. The landscape is shaped by water: for a thousand years farmers have shared it through a system of canals, temples and tunnels called subak, and the rice terraces that it feeds are a World Heritage site. In Ubud, among these fields, painters, carvers and dancers have lived for generations. The high cone of Gunung Agung is the seat of the gods, and the mother temple of Besakih lies on its slope. Gamelan music, bright and metallic, sounds from open halls at dusk.',
    },
    IDBOA: {
      name: 'Bali',
      description:
        'Benoa lies in the sheltered south of Bali, on a bay fringed with mangroves near the island’s capital, Denpasar. It is a practical start for the southern peninsula, where the land ends in limestone cliffs. On one of them, seventy meters above the surf, stands the temple of Uluwatu; at sunset a chorus of men chants there for the Kecak, a fire dance that tells of Rama and Sita, while monkeys look on from the walls. On the west coast the temple of Tanah Lot sits on a rock that becomes an island at high tide. Sanur has a long calm beach with outrigger boats. Silver from Celuk, batik and wood carvings from the villages along the road to Ubud make fine souvenirs.',
    },
    IDDPS: {
      name: 'Denpasar',
      description:
        'Denpasar is the capital of Bali and its largest town, and behind the traffic lies a proud royal past. In September 1906 the king and his court, dressed in white, walked into the gunfire of Dutch troops rather than surrender; a monument on Puputan Square remembers them. Beside it the Bali Museum, built like a palace and a temple in one, explains the island’s masks, textiles, daggers and calendars. The Jagatnatha temple honors the highest god with an empty throne of white coral. The Badung market sells fruit, spices, flowers and everything else for a ceremony. From here roads lead to beaches in the south, villages of craftspeople and the rice terraces of the hills.',
    },
    IDKOI: {
      name: 'Komodo',
      description:
        'Komodo is a dry and rugged island between Sumbawa and Flores, and the home of the largest lizard on earth. Komodo dragons can grow to three meters, hunt deer and wild pigs, and find their prey with a forked tongue that tastes the air. A few thousand of them live on Komodo, Rinca and some small islands around, and nowhere else in the wild. Rangers with long forked sticks lead visitors along the paths of the national park, which was founded in 1980 and is a World Heritage site. Strong currents between two seas feed some of the richest reefs of Indonesia, with manta rays, turtles and coral of every color. One of the beaches is pink with crushed red coral.',
    },
    IDLEM: {
      name: 'Lombok',
      description:
        'Lembar is a quiet harbor on the west coast of Lombok, Bali’s neighbor to the east. The strait between the two is deep, and Alfred Russel Wallace noticed in the 1850s that the animals of Asia end here and those of Australia begin; the line carries his name. Most people of Lombok are Sasak and Muslim, and the island has countless mosques, but also old Hindu temples and royal water gardens. In villages such as Sukarara women weave cloth with gold and silver threads, and at Banyumulek potters work without a wheel. Above it all rises Rinjani, a volcano of 3,726 meters with a blue crater lake. The south coast has wide bays with white sand and good surf.',
    },
    IDPRO: {
      name: 'Probolinggo',
      description:
        'Probolinggo is an old port town on the north coast of East Java, known for its mangoes and for the winds that blow from the mountains in the dry season. It is the gateway to one of Indonesia’s most famous sights. The road climbs through fields of onions and cabbages to the rim of the Tengger crater, a huge bowl filled with gray sand, in which Mount Bromo smokes beside the ribbed cone of Batok. Behind them stands Semeru, the highest mountain of Java. The Tengger people, who have kept their Hindu faith since the days of the Majapahit kingdom, climb to the crater once a year at Kasada and throw in rice, fruit and flowers for the gods.',
    },
    IDSRG: {
      name: 'Semarang',
      description:
        'Semarang lies on the north coast of Java, and its old town recalls the Dutch trading company: a domed church of 1753, canals and tall warehouses. The temple of Sam Poo Kong honors the Chinese admiral Zheng He, who is said to have landed here in the fifteenth century, and a large building nearby is known as the house of a thousand doors.\n\nInland, between volcanoes and rice fields, stands Borobudur, the largest Buddhist monument in the world. It was built around the year 800, lay hidden under ash and forest for centuries, and is now a World Heritage site. Pilgrims walk upwards past more than two thousand stone reliefs to the open terraces at the top, where Buddhas sit in bell-shaped domes and look out over the plain.',
    },
    IDSUA: {
      name: 'Bali',
      description:
        'The east of Bali is its quieter side. From the bay of Padang Bai, where ferries leave for the islands, a winding road leads past fishing boats with painted eyes, salt makers and steep green hills. At Klungkung, the old royal seat, the ceiling of the court of justice is covered with pictures that show sinners what awaits them. The water palace of Tirta Gangga has pools, fountains and stepping stones among giant carp. In Tenganan, a walled village of people who were here before the Hindu kings, women weave a double ikat cloth that takes years to finish. Goa Lawah is a temple around a cave full of bats, and over everything towers the volcano of Gunung Agung.',
    },
    IDSUB: {
      name: 'Surabaya',
      description:
        'Surabaya is Java’s great eastern port and Indonesia’s second city. Its emblem shows a shark and a crocodile in battle, which is how many explain its name. In November 1945 its people fought the returning colonial power for weeks, and the tall white Heroes Monument keeps the memory of the city of heroes. The old quarters lie close together: Dutch trading houses by the Red Bridge, a Chinatown with red temples, and the Arab quarter with its bazaar around the Ampel mosque, where one of the nine saints of Java is buried. A bridge of more than five kilometers leads to the island of Madura. In the distance rise the volcanoes, among them Bromo with its smoking crater.',
    },
    IDTPP: {
      name: 'Jakarta',
      description:
        'Tanjung Priok is the port of Jakarta, Indonesia’s huge and restless capital. The Dutch called the town Batavia and ruled their spice trade from it; around Fatahillah Square stand the old town hall, now a museum, and cafés in colonial houses. In the harbor of Sunda Kelapa, men still load wooden schooners by hand, as they have done for centuries. The National Monument rises above Merdeka Square with a golden flame, and close to it the Istiqlal mosque, the largest of South-East Asia, faces the neo-Gothic spires of the Catholic cathedral. The National Museum shows gold, stone gods and textiles from some of the country’s more than seventeen thousand islands.',
    },
    IDUPG: {
      name: 'Makassar',
      description:
        'Makassar, at the south-western corner of Sulawesi, was a trading port for the spices of the Moluccas long before the Dutch took it in the seventeenth century. Their Fort Rotterdam, with thick walls and red roofs, has the outline of a turtle crawling towards the sea. Sailors of this coast went as far as northern Australia to gather sea cucumbers, and two-masted pinisi schooners still unload at the harbor of Paotere; the art of building them is honored by UNESCO. People stroll along Losari beach at sunset and eat grilled bananas. Inland, a forest of limestone towers rises from the rice fields, with butterflies, waterfalls and caves where people painted pigs and hands more than forty thousand years ago.',
    },
    IECOB: {
      name: 'Cobh',
      description:
        'Cobh rises in rows of brightly painted houses from one of the largest natural harbors in the world, with the spire of St Colman’s Cathedral above them and its 49 bells. For a century, as Queenstown, it was Ireland’s door to the New World: some two and a half million people left from here, and a statue on the quay shows Annie Moore with her brothers, the first immigrant to pass through Ellis Island. It was the last port of call of the Titanic on 11 April 1912. On Spike Island, a star-shaped fort served as a prison. Cork, with its English Market, is a short train ride away, and at Blarney Castle those who lean back to kiss a certain stone are promised a gift for fine words.',
    },
    IEDUB: {
      name: 'Dublin',
      description:
        'Dublin began as a Viking settlement by a dark pool, from which it has its name. The Liffey divides the city, and the slender white Ha’penny Bridge has led across it since 1816. In the old library of Trinity College lies the Book of Kells, a gospel book painted by monks about the year 800. Georgian squares with brightly colored doors, two medieval cathedrals and a castle tell of English rule; the General Post Office recalls the rising of 1916 that helped to end it.\n\nThree winners of the Nobel Prize in Literature were born here, and James Joyce set the whole of Ulysses in its streets on a single day in June. Stories and songs flow in the pubs, beside a dark beer brewed here since 1759. Outside lie Howth’s cliffs and Newgrange, a tomb older than the pyramids.',
    },
    IEKBS: {
      name: 'Killybegs',
      description:
        'Killybegs is Ireland’s largest fishing port, at the head of a deep inlet in the south-west of Donegal. Blue and white trawlers fill its harbor, and mackerel and herring are landed here in great numbers. The town is also known for carpets knotted by hand, which have been laid in palaces and parliaments around the world. The road west leads to Slieve League, where some of the highest sea cliffs in Europe drop about six hundred meters to the Atlantic in shades of rust and green. Further on, at Glencolmcille, a village of thatched cottages shows how people lived in past centuries. Irish is spoken in these valleys, tweed is woven by hand, and the fiddle is played fast.',
    },
    ILASH: {
      name: 'Ashdod',
      description:
        'Ashdod is one of Israel’s two main ports on the Mediterranean, a modern city planned in the 1950s near the site of an ancient Philistine town. For most travelers it is the way to Jerusalem, which lies about an hour inland in the hills of Judea.\n\nWithin the walls of the Old City are some of the holiest places of three faiths. Jews pray at the Western Wall, the last support of the Temple; Christians follow the Via Dolorosa to the Church of the Holy Sepulchre; and above them shine the golden Dome of the Rock and the Al-Aqsa mosque. Markets with spices, bread and brass fill the lanes between. Bethlehem, the fortress of Masada above the Dead Sea and the lively beach city of Tel Aviv with old Jaffa can also be reached.',
    },
    ILHFA: {
      name: 'Haifa',
      description:
        'Haifa climbs the slopes of Mount Carmel from its harbor on the Mediterranean. In the middle of the hillside shines the golden dome of the Shrine of the Báb, surrounded by nineteen terraces of clipped lawns and flowers; the gardens are the spiritual center of the Bahá’í and a World Heritage site. Below them lies the German Colony, where Templers from Württemberg built stone houses with red roofs in 1868. Jews and Arabs live side by side in the city. Haifa is a good start for the north of the country: the Crusader halls of Acre, Nazareth with its great basilica, the Sea of Galilee, and Caesarea, where King Herod built a harbor, a theater and an aqueduct beside the beach.',
    },
    ISAEY: {
      name: 'Akureyri',
      description:
        'Akureyri lies at the end of Eyjafjörður, a fjord of sixty kilometers in the north of Iceland, less than a hundred kilometers from the Arctic Circle. It calls itself the capital of the north. The town has a church with stepped towers, a botanical garden in which plants from all over the world grow surprisingly well, and red traffic lights in the shape of hearts. Humpback whales often feed in the fjord. To the east, Goðafoss drops in a wide curve; a chieftain is said to have thrown his statues of the old gods into it in the year 1000, when the country became Christian. Beyond lies Lake Mývatn, with steaming vents, boiling mud, strange lava towers and many kinds of ducks.',
    },
    ISDJU: {
      name: 'Djúpivogur',
      description:
        'Djúpivogur is a fishing village of a few hundred people in the east of Iceland, on a headland below the pyramid of Búlandstindur. Merchants have traded here since 1589, and the red timber house Langabúð, from about 1790, stands by the harbor. The village has joined the movement of slow towns and takes its time. Along a bay, the artist Sigurður Guðmundsson has set up 34 large eggs of granite, one for each bird that nests in the area. Reindeer come down to the coast in winter, and seals rest on the rocks. To the south-west lies Jökulsárlón, where pieces of the great Vatnajökull ice cap float as blue and white icebergs in a lagoon and out to a black beach.',
    },
    ISISA: {
      name: 'Ísafjörður',
      description:
        'Ísafjörður stands on a spit of gravel in the Westfjords, the oldest and most remote part of Iceland, with flat-topped mountains on every side. It was already a trading place in the sixteenth century, and four timber houses of the eighteenth, among the oldest in the country, now hold a museum of the sea and a restaurant that serves the day’s fish. In nearby Bolungarvík an old fishing station has been rebuilt. Across the water lies Hornstrandir, a reserve without roads or people, where Arctic foxes have lost their fear. On the island of Vigur there are puffins, eider ducks and Iceland’s only windmill. Further away, the waterfall Dynjandi spreads like a bridal veil down a mountainside.',
    },
    ISREK: {
      name: 'Reykjavík',
      description:
        'Reykjavík means smoky bay: the first settler, Ingólfur Arnarson, is said to have named it in 874 after the steam of its hot springs. The same heat warms the houses and the open-air pools where people meet to talk. Above the colored tin roofs rises Hallgrímskirkja, a church like a column of basalt, and by the harbor stands Harpa, a concert hall of glass.\n\nThe Golden Circle begins not far away. At Þingvellir, a World Heritage site, Iceland’s parliament met in the open from 930, in a rift between the plates of America and Europe. Strokkur shoots hot water into the air every few minutes, and Gullfoss thunders down two steps into a gorge. Black beaches, glaciers and lava fields cover the south, and the pale blue water of a lagoon steams among the rocks.',
    },
    ITCAG: {
      name: 'Cagliari',
      description:
        'Cagliari, the capital of Sardinia, climbs from its port to a white limestone hill. The upper quarter, Castello, is closed in by medieval walls and two tall towers that were built by the Pisans around 1300. From the terrace of the Bastione di Saint Remy you look over roofs, lagoons and the sea. Phoenicians and Romans were here before, and an amphitheater is cut into the rock. In the lagoons behind the town, pink flamingos feed and even nest, and the beach of Poetto runs along the bay for many kilometers. Inland stand the nuraghi, round towers of great stones that are found only on this island; the village around the one at Barumini is a World Heritage site.',
    },
    ITCVV: {
      name: 'Civitavecchia',
      description:
        'Civitavecchia was laid out as the port of Rome by the emperor Trajan around AD 108. A fortress that Michelangelo helped to complete still stands by the harbor. It is the way to the Eternal City, a little over an hour away.\n\nRome is three cities in one. The ancient one has the Colosseum, the Forum and the Pantheon, whose dome of concrete has stood for nineteen centuries. The city of the popes has St. Peter’s, the Vatican Museums and the ceiling of the Sistine Chapel. The third is the Rome of squares and fountains, where you throw a coin into the Trevi, sit on warm steps and eat an ice cream. Those who prefer a quieter day find Etruscan tombs with painted walls at Tarquinia, and small hill towns around the lake of Bracciano.',
    },
    ITLIV: {
      name: 'Livorno',
      description:
        'Livorno was planned as an ideal port city by the Medici in the sixteenth century. A law of 1591 invited merchants of every nation and faith to settle, and Jews, Armenians, Greeks, Dutch and English made it rich. Canals from those days still run through the quarter called Little Venice, between two fortresses, and the local fish stew, cacciucco, is as mixed as the town once was.\n\nFrom here the treasures of Tuscany are close. Pisa’s Leaning Tower stands on a green lawn beside the cathedral and the baptistery. In Florence, Brunelleschi’s red dome rises above the town of Dante, Botticelli and Michelangelo’s David. Lucca has walls that you can walk or cycle on, and between vineyards and cypresses lie the hill towns of the Chianti.',
    },
    ITMSN: {
      name: 'Messina',
      description:
        'Messina faces the mainland of Italy across a strait only three kilometers wide at its narrowest. Homer’s sailors feared the monsters Scylla and Charybdis here, and the currents are still strong. An earthquake destroyed almost the whole city in December 1908; it was rebuilt with wide streets and low houses. Beside the Norman cathedral stands a bell tower with one of the largest astronomical clocks in the world. At noon a golden lion roars, a cock crows and a whole procession of figures moves. At the harbor’s mouth a golden Madonna blesses all who arrive. Taormina with its Greek theater and the lava slopes of Etna are the favorite trips from here.',
    },
    ITNAP: {
      name: 'Naples',
      description:
        'Naples lies on one of the most beautiful bays in the world, with Vesuvius behind it. Greeks founded it as a new city, Neapolis, and its old center still follows their streets; it is a World Heritage site full of churches, workshops and shrines. Pizza was born here, and it is best eaten folded, on the street.\n\nIn AD 79 the volcano buried Pompeii and Herculaneum. Their houses, bakeries and painted dining rooms can be walked through as if the people had just left, and the archaeological museum in Naples keeps the finest mosaics and bronzes. Boats cross to Capri with its Blue Grotto and to Ischia with its hot springs, and along the Amalfi Coast a narrow road winds between cliffs, lemon terraces and villages that seem to hang above the sea.',
    },
    ITPMO: {
      name: 'Palermo',
      description:
        'Palermo, the capital of Sicily, has been Phoenician, Roman, Arab, Norman and Spanish, and every one of them left something. In the twelfth century the Norman kings let Arab and Byzantine craftsmen work together, and the Palatine Chapel glows with gold mosaics below a carved wooden ceiling; with the cathedrals of Monreale and Cefalù it is a World Heritage site. In the markets of Ballarò and Vucciria, vendors sing out the price of swordfish and blood oranges, and there are rice balls, chickpea fritters and sweet cannoli to eat on the way. The Teatro Massimo is one of the largest opera houses in Europe. Monte Pellegrino closes the bay, and at its foot lies the beach of Mondello.',
    },
    ITTAO: {
      name: 'Taormina',
      description:
        'Taormina lies on a terrace high above the Ionian Sea, with Mount Etna, the highest active volcano in Europe, across the bay. Its theater was begun by the Greeks and rebuilt by the Romans, and the broken wall of the stage frames one of the most famous views in Italy. Goethe praised it in 1787, and painters, writers and film stars followed. The Corso Umberto runs between two old gates, past ceramics, balconies and a square like a balcony itself. A cableway leads down to a tiny island, Isola Bella, joined to the beach by a strip of pebbles. Almond milk and granita with a soft brioche are the local breakfast. On Etna, craters, forests and vineyards grow out of black lava.',
    },
    ITVCE: {
      name: 'Venice',
      description:
        'Venice stands on wooden piles in a lagoon, on more than a hundred small islands, and boats take the place of cars. For centuries it was the richest trading power of the Mediterranean, a republic ruled by a doge. Its heart is St. Mark’s Square, with the golden mosaics of the basilica, the tall brick bell tower and the pink and white Doge’s Palace, from which prisoners crossed the Bridge of Sighs.\n\nThe Grand Canal winds through the city between palaces whose steps go down into the water. Titian, Tintoretto and Tiepolo filled the churches with pictures, and Vivaldi taught music to orphans here. The best plan is to get lost in the lanes. On Murano glass is blown as it was seven hundred years ago, and Burano has lace and houses in every color. City and lagoon are a World Heritage site.',
    },
    JMFMH: {
      name: 'Falmouth',
      description:
        'Falmouth was laid out in 1769 and became one of the busiest ports in the Caribbean, with piped water, people say, before New York had it. Sugar from nearly a hundred plantations went out through it, and enslaved Africans were brought in. When slavery was outlawed by the British parliament, William Knibb, the minister of the Baptist church, had fought for that day with all his strength. The town has kept one of the largest groups of Georgian buildings in the region, with shutters, columns and iron balconies. In the lagoon nearby, tiny creatures light up the water when it is stirred at night. Bamboo rafts drift down the Martha Brae, and the beaches of Montego Bay are close.',
    },
    JMMBJ: {
      name: 'Montego Bay',
      description:
        'Montego Bay lies on Jamaica’s sunny north-west coast and is known to everyone as MoBay. Columbus called the bay a gulf of good weather. At Doctor’s Cave, a beach that a local doctor gave to a bathing club in 1906, the water is so clear that it was thought to heal. On Sam Sharpe Square a monument honors the preacher who led the great rising of enslaved people at Christmas 1831, which hastened the end of slavery. Rose Hall, a plantation house on a hill, is famous for the legend of its white witch. Jerk pork and chicken are smoked over pimento wood, and reggae is never far away: Bob Marley’s birthplace, Nine Mile, lies in the green hills inland.',
    },
    JMOCJ: {
      name: 'Ocho Rios',
      description:
        'Ocho Rios lies on Jamaica’s north coast between rainforest and sea. The name means eight rivers in Spanish, but it is probably a mishearing of Las Chorreras, the waterfalls, and there are plenty of these. The best known is Dunn’s River Falls: it comes down 180 meters of smooth limestone steps right to the beach, and people climb up through the cool water hand in hand. The road through Fern Gully runs in an old river bed below a roof of ferns. To the east lies Oracabessa, where Ian Fleming wrote all his James Bond novels, and Noël Coward’s house stands on a hill above. Coffee from the Blue Mountains and a rhythm from every open window complete the day.',
    },
    JOAQJ: {
      name: 'Aqaba',
      description:
        'Aqaba is Jordan’s only port, at the northern tip of the Red Sea, where four countries almost meet. Coral reefs begin a few steps from the beach, and the mountains behind the town turn red in the evening. In 1917 Arab fighters came out of the desert with T. E. Lawrence and took it by surprise from the land side.\n\nMost visitors travel on to Petra, the rose-red city of the Nabataeans, who grew rich on incense and spices some two thousand years ago. A path leads through a narrow gorge, more than a kilometer long, until the columns of the Treasury appear in the sunlight. Both Petra and Wadi Rum are World Heritage sites; the second is a desert of red sand and towering rocks, where Bedouin serve sweet tea in their black tents.',
    },
    JPAXT: {
      name: 'Akita',
      description:
        'Akita lies on the Sea of Japan, in a region of heavy snow, good rice and fine sake. In the old castle grounds, now Senshu Park, lotuses fill the moat in summer. Every August, at the Kanto festival, men balance bamboo poles with dozens of lit paper lanterns on their hands, hips and foreheads, like great ears of rice in the dark; a museum lets visitors try. Inland lies Kakunodate, a samurai town with black fences and weeping cherry trees, and Lake Tazawa, the deepest in Japan. On the Oga peninsula, men in straw and demon masks visit the houses on New Year’s Eve to frighten lazy children. The Akita dog, large and faithful, comes from these mountains.',
    },
    JPHKD: {
      name: 'Hakodate',
      description:
        'Hakodate lies at the southern end of Hokkaido, on a narrow strip of land between two bays. It was among the first Japanese ports to open to the world in the 1850s, and the slopes of Motomachi have a Russian church with onion domes, consulates and wooden houses that mix both styles. From Mount Hakodate, reached by a cableway, the lights of the city at night look like a glittering fan. The morning market sells crabs, sea urchins and squid, which visitors can catch for themselves from a tank. Goryokaku, a fort in the shape of a star, saw the last stand of the shogun’s men in 1869 and turns pink with cherry blossom in May.',
    },
    JPHKT: {
      name: 'Fukuoka',
      description:
        'Hakata is the old port of Fukuoka, the largest city on the island of Kyushu and Japan’s historic gate to Korea and China. In the thirteenth century Mongol fleets attacked here and were scattered by typhoons, which the Japanese called kamikaze, the wind of the gods. Merchants, temples and the castle town of the samurai grew on either side of a river. The Kushida shrine sets the rhythm of the year: on a July morning, teams of men race through the streets with heavy floats on their shoulders. In the evening, small food stalls open along the water and serve ramen in a creamy broth. At Dazaifu, a shrine among plum trees honors the patron of scholars.',
    },
    JPHSM: {
      name: 'Hososhima',
      description:
        'Hososhima is the port of Hyuga, a town on the east coast of Kyushu, and has sheltered ships since the days when cedar and charcoal went out from here. Just beside it the sea has shaped a wild coast: at Cape Hyuga, columns of rock rise some seventy meters from the water, and at Umagase a narrow channel has been cut between them. A little further on, cracks in the rock form the sign of a cross, and people go there to make a wish. The beaches to the south are among the best in Japan for surfing. Inland lies Takachiho, a deep gorge with a waterfall that can be reached by rowing boat, where legend says that the sun goddess hid in a cave and left the world in the dark.',
    },
    JPISG: {
      name: 'Ishigaki',
      description:
        'Ishigaki is the main island of the Yaeyama group, in the far south-west of Japan, closer to Taiwan than to Okinawa’s capital. It has a warm sea, sugar cane, pineapples and a language of its own. In Kabira Bay, whose water shifts between emerald and turquoise, black pearls are grown, and boats with glass bottoms show the coral. Manta rays gather along the reef. Okinawa’s highest mountain, Omoto, rises in the middle of the island. From the harbor, ferries cross to Taketomi, a village of red-tiled roofs, coral walls and sandy lanes, where water buffalo pull carts to the sound of a three-stringed lute, and to the jungle and mangroves of Iriomote.',
    },
    JPKMI: {
      name: 'Miyazaki',
      description:
        'Miyazaki lies on the south-east coast of Kyushu, in one of the sunniest corners of Japan, with rows of tall palms along its roads. Myths place the beginnings of the imperial family here. On the small island of Aoshima, a red shrine stands in a grove of subtropical plants, and flat ribs of rock called the Devil’s Washboard run out into the sea around it. The Udo shrine is built into a cave in a cliff above the waves; visitors throw clay balls at a hollow in a rock, and a hit brings luck. Further south lies Obi, a castle town with samurai walls and streams full of carp. Mangoes, grilled local chicken and beef are the pride of the region.',
    },
    JPKUH: {
      name: 'Kushiro',
      description:
        'Kushiro lies on the cool Pacific coast of eastern Hokkaido, and summer fogs often wrap its harbor and the Nusamai Bridge. It is one of Japan’s great fishing ports. At the Washo market, people buy a bowl of rice and have it topped with whatever fish they choose from the stalls. Behind the town spreads Japan’s largest wetland, a plain of reeds and winding rivers, where the red-crowned crane was saved from extinction. The tall white birds with their black necks dance in pairs, in winter above all. Further inland lie the lakes of Akan, with steaming ground, green balls of algae called marimo and a village of the Ainu, the first people of this island, who keep their songs and wood carving alive.',
    },
    JPNAH: {
      name: 'Naha',
      description:
        'Naha is the capital of Okinawa, which was a kingdom of its own, Ryukyu, until 1879. Its kings traded with China, Japan and South-East Asia from the castle of Shuri, on a hill above the town. It has been destroyed several times, most recently by a fire in 2019, and is being built again; with other castles of the island it is a World Heritage site. Kokusai Street runs through the center, and behind it the covered Makishi market sells pork, purple sweet potatoes and fish in bright colors. Pairs of lion-dogs guard the roofs. In 1945 Okinawa saw one of the hardest battles of the war, and the peace park in the south bears the names of all who died, on either side. In the sea there are coral and white sand.',
    },
    JPNGS: {
      name: 'Nagasaki',
      description:
        'Nagasaki lies at the end of a long inlet between green hills. When Japan closed itself to the world, it left one door ajar here: for more than two hundred years Dutch merchants were allowed to trade on Dejima, a small fan-shaped island that has been restored. Chinese traders brought temples, and Christians built Oura, the oldest church in the country.\n\nOn 9 August 1945 an atomic bomb destroyed a large part of the city. The museum, the peace park and the quiet memorial hall with its water and light are places to remember. From Glover Garden, with its Western villas above the harbor, you see how beautiful the city has become again. Champon noodles and a sponge cake called castella tell of its many guests. At night, the lights climb up the hills.',
    },
    JPOSA: {
      name: 'Osaka',
      description:
        'Osaka has been Japan’s city of merchants for centuries, and it is said that its people ruin themselves with food. In the streets of Dotonbori, below giant moving crabs and neon runners, cooks turn octopus balls and savory pancakes on hot iron plates. The great castle was begun in 1583 by Toyotomi Hideyoshi, who united the country, and its tower stands above moats and mighty walls. Puppets half as large as life move audiences to tears in the bunraku theater, which began here.\n\nKyoto, the imperial capital for a thousand years, is less than an hour away, with its golden pavilion, stone gardens and the thousand red gates of Fushimi Inari. In Nara, tame deer bow for biscuits in the park of the Great Buddha.',
    },
    JPOTR: {
      name: 'Otaru',
      description:
        'Otaru lies on the Sea of Japan in Hokkaido and was the port through which the island was settled. Herring and trade made it rich around 1900. A canal runs along the old stone warehouses, lit by gas lamps in the evening, and banks in Western style line what was once called the Wall Street of the north. Today the town is known for hand-blown glass, for music boxes, of which thousands play in an old hall, and for sushi that is among the best in the country. A steam clock whistles the hours at the corner. From Mount Tengu there is a wide view over the bay. Sapporo, with its beer, its broad avenues and its famous snow festival, is close by, and so are whisky stills in Yoichi.',
    },
    JPSMZ: {
      name: 'Shimizu',
      description:
        'Shimizu is a port on Suruga Bay, the deepest in Japan, and from its harbor you see Mount Fuji on a clear day, rising without a break from the shore to 3,776 meters. The old pine grove of Miho no Matsubara, on a sandy point across the water, belongs to the mountain’s World Heritage site and was painted by Hiroshige; a legend tells of a heavenly maiden who hung her robe of feathers on one of its trees. A cableway leads to the Toshogu shrine on Mount Kuno, richly carved and lacquered, where the shogun Tokugawa Ieyasu was first buried in 1616. Green tea grows in neat rows on the hills around, and the bay gives tuna and tiny pink shrimps.',
    },
    JPYOK: {
      name: 'Yokohama',
      description:
        'Yokohama was a fishing village until the American Commodore Perry came with his black ships and Japan opened its ports. From 1859 traders from all over the world settled here, and the city had the country’s first gas lamps, its first railway and its first beer. The red-brick warehouses by the water, the villas on the Bluff and a large and colorful Chinatown recall those days. The sailing ship Nippon Maru lies below the towers of Minato Mirai.\n\nTokyo begins almost next door. There you can walk from the incense and lanterns of the Senso-ji temple to the calm forest of the Meiji shrine, and on to the great crossing of Shibuya. In Kamakura, a bronze Buddha has sat in the open air since a wave carried off his hall more than five hundred years ago.',
    },
    KHSIH: {
      name: 'Sihanoukville',
      description:
        'Sihanoukville is Cambodia’s only deep-water port, on the Gulf of Thailand. It was built in the 1950s, when the young kingdom needed a way to the sea of its own, and it is named after King Norodom Sihanouk. Beaches lie on all sides of its peninsula, and boats cross to islands such as Koh Rong with white sand and forest. Ream National Park protects mangroves, a river and quiet bays where fishing eagles and monkeys live. Kampot, a riverside town with French shophouses, is known for its pepper, one of the finest in the world. In the cool heights of Bokor stands an old hill station in the mist. The temples of Angkor, in the north of the country, are a journey of their own.',
    },
    KIFIS: {
      name: 'Fanning Island',
      description:
        'Fanning Island, which its people call Tabuaeran, is a coral atoll in the middle of the Pacific, just north of the equator. It is a ring of low land, green with coconut palms, around a shallow lagoon that shines in every shade of blue. It belongs to Kiribati, one of the most scattered nations on earth. The American captain Edmund Fanning came upon it in 1798. From 1902 the long telegraph cable between Canada and Australia touched land here, and in 1914 a German cruiser cut it. Families live in open houses thatched with palm leaves and make their living from fish, seaweed and copra. When a ship calls, they greet it with songs, dances and baskets of shells.',
    },
    KNBAS: {
      name: 'Basseterre',
      description:
        'Basseterre is the capital of St. Kitts, a green island with a volcano in its middle and sugar in its past. The Circus, with a Victorian clock in the middle, is modeled on Piccadilly Circus, and Independence Square, where enslaved people were once sold, is now a quiet garden. St. Kitts was the first English colony in the Caribbean, from 1624, and shared for a time with the French. Brimstone Hill, a huge fortress built by enslaved Africans on a rock above the coast, is a World Heritage site. A narrow-gauge train that once carried cane now takes visitors past old mills and villages. Green monkeys live in the hills, and the smaller island of Nevis lies across a strait.',
    },
    KRCHA: {
      name: 'Jeju',
      description:
        'Jeju is a volcanic island south of the Korean mainland, with Hallasan, the country’s highest mountain, in its center. Its craters and lava tubes are a World Heritage site. At Seongsan, a great bowl of rock rises from the sea, and people climb it to watch the sun come up; the caves of Manjanggul run for kilometers under the ground. Everywhere stand the stone grandfathers, with round eyes and hats, who keep watch over the villages. The haenyeo, women who dive for shellfish on a single breath, many of them well over sixty, are famous in all of Korea. Tangerines ripen behind walls of black lava, and yellow rape flowers cover the fields in spring.',
    },
    KRICH: {
      name: 'Incheon',
      description:
        'Incheon opened to foreign trade in 1883 and soon had a Chinatown, Japanese banks and Korea’s first railway. Near the old harbor, red lanterns hang over restaurants that claim to have invented jajangmyeon, noodles in a dark bean sauce. On 15 September 1950 General MacArthur landed his troops here across the mud flats, in spite of tides of up to nine meters, and turned the Korean War.\n\nSeoul is about an hour away. Gyeongbokgung, the main palace of the Joseon kings, was begun in 1395, and guards in bright robes still change at its gate. Around it lie the tiled roofs of Bukchon, markets where you can eat everything from dumplings to pancakes, and a stream that runs through the center of a very modern city. The border with North Korea is surprisingly near.',
    },
    KRPUS: {
      name: 'Busan',
      description:
        'Busan is South Korea’s second city and its greatest port, squeezed between green mountains and the sea. During the Korean War it was the last refuge of the government and of hundreds of thousands of people, and on the steep slope of Gamcheon their small houses are now painted in all colors. At the Jagalchi market, women in rubber boots sell live fish, crabs and octopus. Haedong Yonggungsa, founded in 1376, is one of the few temples built right on the shore, with waves breaking below its dragons and pagodas. Haeundae has a wide city beach and hot springs. Inland lies Gyeongju, for almost a thousand years the capital of the Silla kingdom, with grass-covered royal tombs and a serene stone Buddha.',
    },
    KYGCM: {
      name: 'Grand Cayman',
      description:
        'Grand Cayman is a flat green island ringed by reefs, south of Cuba. Columbus passed by in 1503 and named the group after its many turtles, and sea turtles stayed the islanders’ bread for centuries. They were also great sailors and builders of schooners. George Town, the capital, is small enough to see on foot, though hundreds of banks are registered there. On the west coast runs Seven Mile Beach, a long ribbon of soft white sand. In the shallow water of the North Sound, stingrays have gathered at a sandbar ever since fishermen cleaned their catch there, and glide around the legs of their guests. Blue iguanas, found only on this island, have been saved by a breeding program.',
    },
    LCSEB: {
      name: 'Soufrière',
      description:
        'Soufrière was the first town of St. Lucia, founded by the French in 1746, and its wooden houses with fretwork balconies lie in one of the most striking bays in the Caribbean. The Pitons rise beside it straight from the sea: two green cones of volcanic rock, about 770 and 740 meters high, and a World Heritage site. Just behind the town, sulfur springs bubble and steam in an old crater, and people bathe in the warm gray mud. The Diamond waterfall runs over rocks that minerals have colored yellow, green and purple, in a garden where Louis XVI had baths built for his soldiers. Cocoa grows on the estates around, and reefs close to the shore are full of fish.',
    },
    LKCMB: {
      name: 'Colombo',
      description:
        'Colombo was a trading place long before the Portuguese, Dutch and British came to Sri Lanka one after the other for its cinnamon. In the Fort district stand their banks and warehouses, a lighthouse that is also a clock tower, and a Dutch hospital that now holds restaurants. The lanes of Pettah, next to it, are one great bazaar with a red and white striped mosque. Families stroll on Galle Face Green by the ocean at sunset and fly kites. The Gangaramaya temple keeps gifts from all over the Buddhist world. A train runs along the beach to the south, where Galle lies within its old walls. Inland are Kandy with the temple of the tooth, elephants and hills covered in tea.',
    },
    MACAS: {
      name: 'Casablanca',
      description:
        'Casablanca is Morocco’s largest city and its busiest port. On the shore, partly above the waves, stands the Hassan II Mosque, finished in 1993. Its minaret is some two hundred meters high, thousands of craftsmen carved its cedar, plaster and marble, and a part of the roof can be opened to the sky. The center is a museum of Art Deco and Moorish details from the 1920s and 1930s, and the Habous quarter has arcades with olives, slippers and almond pastries. The film that made the city’s name known was shot entirely in Hollywood. Rabat, the capital, with its Hassan Tower and blue and white kasbah, lies an hour up the coast, and Marrakesh below the Atlas.',
    },
    MCMCM: {
      name: 'Monte Carlo',
      description:
        'Monaco is smaller than many city parks, and Monte Carlo is its most famous quarter. In the 1860s the prince opened a casino on a bare hill above the sea, and with the railway came Europe’s crowned heads and gamblers. The building by Charles Garnier, with an opera house in the same style, still rules the square between palms and fountains. Across the harbor rises the Rock with the old town, the cathedral where Princess Grace is buried and the palace, whose guard changes every day just before noon. The Grimaldi family has held it since 1297. The Oceanographic Museum stands on a cliff with its feet in the sea, and once a year racing cars roar through these streets.',
    },
    MEKOT: {
      name: 'Kotor',
      description:
        'Kotor lies at the innermost end of a winding bay that looks like a Norwegian fjord under a southern sun. Its walls climb from the water up a bare mountain to a fortress 260 meters above the town, and more than 1,300 steps lead there. Inside are marble squares, palaces of old seafaring families and the cathedral of St. Tryphon, consecrated in 1166. Venice ruled here for almost four centuries, and its winged lion guards the gate. Cats are at home in every lane and even have a museum. The region is a World Heritage site. Behind it a road of many hairpin bends leads up to Cetinje, the old royal capital of Montenegro, and to the peak of Lovćen.',
    },
    MQFDF: {
      name: 'Fort-de-France',
      description:
        'Fort-de-France is the capital of Martinique, a part of France where people drink rum from fresh cane juice and speak Creole. A fortress guards the bay, and by the Savane, a large green square, stands the Schœlcher library, built of colored iron for the Paris world fair of 1889 and shipped here piece by piece. The covered market smells of vanilla, cinnamon and ripe fruit. Until 1902 the capital was Saint-Pierre in the north. On 8 May of that year a glowing cloud from Mount Pelée destroyed it within minutes, and only two or three of its almost thirty thousand people lived; the ruins can be visited. Joséphine, who became empress of the French, was born across the bay.',
    },
    MTMLA: {
      name: 'Valletta',
      description:
        'Valletta was built by gentlemen for gentlemen, as people liked to say. After the Knights of St. John had beaten off the Ottomans in the great siege of 1565, they laid out a new capital on a bare ridge between two harbors, with straight streets that catch the breeze. All of it is a World Heritage site. St. John’s Co-Cathedral is plain outside and covered with gold within, and it holds Caravaggio’s largest picture.\n\nFrom the Upper Barrakka Gardens, where a gun is fired at noon, you look over the Grand Harbour and its forts. Painted boats with eyes on the bow cross to the old towns on the other side. In the center of Malta lies silent Mdina, and the island’s temples of great stones were built more than a thousand years before the pyramids of Giza.',
    },
    MTXLD: {
      name: 'Xlendi',
      description:
        'Xlendi is a small bay on the south-west coast of Gozo, Malta’s greener and quieter sister island. Steep cliffs close it in on both sides, a watchtower of 1650 stands above its entrance, and steps lead to a cave where, people say, the nuns used to bathe unseen. Fish restaurants line the water. In the middle of Gozo rises the Citadel of Victoria, a walled town on a hill, where the whole population once had to spend the night for fear of pirates. The temples of Ġgantija are more than five thousand years old and a World Heritage site; later islanders believed that a giantess had built them. Salt is still won from pans cut into the rock of the north shore.',
    },
    MXCOM: {
      name: 'Costa Maya',
      description:
        'Costa Maya lies on the Caribbean coast of Mexico, in the south of the Yucatán Peninsula, where the jungle meets a long and almost empty shore. Next to the port is Mahahual, once a fishing hamlet, with a sandy promenade, hammocks and seafood. Just off the beach runs the Mesoamerican Reef, the second-largest barrier reef in the world. The land behind belonged to the Maya: in the forest stand the pyramids of Chacchoben, with traces of red paint, and the great masks of the sun god at Kohunlich, shaded by palms. Further on lies Bacalar, a lagoon called after its seven shades of blue. Habanero chilies, achiote and slowly roasted pork give the local cooking its fire.',
    },
    MXCSL: {
      name: 'Cabo San Lucas',
      description:
        'Cabo San Lucas lies at the tip of Baja California, a peninsula of desert more than a thousand kilometers long. Here the land ends in a row of granite cliffs and a natural arch, where the calm Sea of Cortez meets the Pacific; sea lions rest on the rocks, and at low water a sandy beach opens between the two seas. Pirates once waited in the bay for Spanish galleons from Manila. From December to April gray and humpback whales come to the warm water to have their young. Marlin have drawn anglers here for generations. Not far away, San José del Cabo has a mission church, shady squares and galleries, and Todos Santos is a quiet oasis town among palms.',
    },
    MXESE: {
      name: 'Ensenada',
      description:
        'Ensenada lies on the wide Bay of All Saints, about a hundred kilometers south of the border with the United States. The fish market by the harbor is a good place for the town’s own dish, the fish taco, with cabbage, cream and lime. A white palace of the 1930s, once a casino visited by film stars, is now a cultural center among gardens. At La Bufadora, on a rocky point south of the bay, the swell is pressed into a sea cave and shoots up as a great spout. Inland lies the Valle de Guadalupe, where Russian settlers planted vines in the early twentieth century and where much of Mexico’s wine is made today. Gray whales pass the coast in winter.',
    },
    MXHTO: {
      name: 'Huatulco',
      description:
        'Huatulco is a chain of nine bays on the Pacific coast of Oaxaca, with golden beaches between wooded headlands. Large parts of the forest, the sea and its small coral reefs are a national park, and care for nature has guided the resort since it was planned in the 1980s. A legend tells of a wooden cross that a bearded stranger planted on the shore long before the Spaniards; the pirate Thomas Cavendish could neither burn nor pull it out. In the hills behind, coffee grows in the shade, and waterfalls fall into cool pools. Zapotec weavers color their wool with insects, plants and a purple from sea snails, and there are seven kinds of mole sauce to try, one of them with chocolate.',
    },
    MXMZT: {
      name: 'Mazatlán',
      description:
        'Mazatlán means place of the deer, and it lies just below the Tropic of Cancer on Mexico’s Pacific coast. German merchants, silver from the mountains and a busy port made it rich in the nineteenth century, and the old town around the Plaza Machado has kept its balconies, its iron and its opera house. The Malecón follows the sea for many kilometers, and at one spot divers leap from a rock into the breaking waves. On a steep hill by the harbor stands El Faro, one of the highest lighthouses in the world. Shrimps are the town’s treasure, banda music with brass and drums is its sound, and its carnival has been held since 1898. In the Sierra Madre lie old mining villages.',
    },
    MXPCP: {
      name: 'Puerto Chiapas',
      description:
        'Puerto Chiapas is Mexico’s most southerly port, close to the border with Guatemala. Behind the flat and steamy coast, the slopes of the Tacaná volcano rise to more than four thousand meters. Near Tapachula lies Izapa, a city of the centuries before and after the birth of Christ, whose carved stones show the tree of life and scenes from the Maya creation story; some think that their calendar was worked out here. In the villages around Tuxtla Chico, cocoa is ground on warm stones as it has been for three thousand years. Higher up, German families planted coffee in the 1890s, and their old wooden houses stand in the mist. Mangroves with crocodiles and birds line the shore.',
    },
    MXPVR: {
      name: 'Puerto Vallarta',
      description:
        'Puerto Vallarta lies on the Bay of Banderas, one of the largest in Mexico, where the Sierra Madre comes down to the Pacific. Until the middle of the twentieth century it could hardly be reached by land. Then, in 1963, John Huston came to film The Night of the Iguana, and the love of Richard Burton and Elizabeth Taylor put the town into every newspaper. The old center has kept its cobbled hills, white walls and red roofs around the church of Our Lady of Guadalupe, whose tower wears a crown. Sculptures line the Malecón by the sea. Humpback whales fill the bay from December to March, turtles nest on the beaches, and the Huichol people sell pictures made of beads and yarn.',
    },
    MXZLO: {
      name: 'Manzanillo',
      description:
        'Manzanillo is Mexico’s busiest port on the Pacific, and it likes to be called the world capital of sailfish; a great blue sculpture of one stands on the waterfront square. Hernán Cortés had ships built in its bay in the sixteenth century, and galleons from the Philippines passed by on the way to Acapulco. Two crescents of sand, dark and golden, are divided by a green headland with white Moorish towers, which the film 10 made famous. Turtles are raised and set free at a center in Cuyutlán, where a high green wave breaks in spring. Inland lies Colima, a friendly colonial town below two volcanoes, one white with snow and the other often smoking, with clay dogs from ancient tombs in its museum.',
    },
    MYLGK: {
      name: 'Langkawi',
      description:
        'Langkawi is the largest of a group of about a hundred islands in the Andaman Sea, off the north-west coast of Malaysia. It is a land of rice fields, rainforest and very old rocks, and UNESCO has made it a geopark. A steep cableway climbs to the peak of Machinchang, where a curved footbridge hangs high above the forest. Boats glide through mangroves past limestone caves, and brown eagles, which gave the island its name, circle over the water. Legends are told everywhere. The best known is that of Mahsuri, a young woman unjustly put to death, who cursed the island for seven generations; her white tomb is a place of pilgrimage. The curse, all agree, is over.',
    },
    MYPEN: {
      name: 'Penang',
      description:
        'Penang was the first British trading post in the Straits of Malacca, founded by Francis Light in 1786, and George Town, its capital, is a World Heritage site. Chinese, Indians, Malays, Armenians and Siamese came to trade, and within a few streets you can walk from a mosque to a Hindu temple, a church and the richly carved clan house of the Khoo family. Shophouses with tiled fronts are still full of goldsmiths, incense makers and barbers, and iron figures and paintings on the walls tell small stories. Out on the water, families live in wooden villages on stilts. A funicular of 1923 leads up to the cool of Penang Hill. Many say that the best street food of Asia is cooked here.',
    },
    MYPKG: {
      name: 'Kuala Lumpur',
      description:
        'Port Klang, at the mouth of a muddy river, is Malaysia’s largest harbor and the way to Kuala Lumpur. The capital began in 1857 as a camp of Chinese tin miners at the place where two rivers meet; its name means muddy confluence.\n\nToday the twin Petronas Towers, 452 meters high and joined by a bridge, are its landmark. Below them survive the copper domes of the old government building, a railway station like a Moorish palace, the red lanterns of Chinatown and the oldest Hindu temple of the city. At the Batu Caves, just outside, a golden statue of the god Murugan stands beside 272 steps in all colors of the rainbow, which lead to shrines in a vast limestone hall. Satay and a glass of pulled tea round off the day.',
    },
    NCIDP: {
      name: 'Isle of Pines',
      description:
        'The Isle of Pines lies at the southern end of New Caledonia, and James Cook named it in 1774 after the tall, slender trees along its shores. They are araucarias, relatives of the monkey puzzle, and they give the bays of white sand a look found nowhere else. The Kanak people call the island Kunié. Their outriggers with triangular sails still cross the Bay of Upi, past mushroom-shaped rocks. In the Bay of Oro a shallow arm of the sea forms a natural pool so clear that fish seem to float in the air. In the forest stand the walls of a prison, to which France sent some three thousand people after the Paris Commune of 1871. Life on the island follows the yam and its seasons.',
    },
    NCILP: {
      name: 'Île des Pins',
      description:
        'Kuto is the landing place of the Île des Pins, on a narrow neck of sand between two bays. On one side lies the beach of Kuto, with sand as fine and white as flour and water that hardly moves; on the other, Kanumera, where a sacred rock covered with plants stands just off the shore and coral grows around its foot. Please do not climb it. At Vao, the main village, there is a church of the 1860s, and by the water wooden figures surround a statue that recalls the first Catholic mass on the island. The path to the top of Nga, its highest hill, takes about an hour and shows the whole island inside its ring of reefs. Snails and lobster are the local feast.',
    },
    NCLIF: {
      name: 'Lifou',
      description:
        'Lifou is the largest of the Loyalty Islands, a raised coral plateau east of New Caledonia with cliffs, forests and no rivers at all. Its people, the Drehu, live in clans under three great chiefs, and visitors show respect with a small gift and a greeting. At Easo, where ships anchor, a path leads up to the white chapel of Notre-Dame de Lourdes above the bay, and snorkelers find coral gardens close to the shore of Jinek. The cliffs of Jokin drop straight into deep blue water. Vanilla grows in the shade of the forest; each flower has to be opened and pollinated by hand, and the pods are dried in the sun for months. Round huts with thatched roofs stand beside the churches.',
    },
    NCMEE: {
      name: 'Maré',
      description:
        'Maré is the most southerly of the Loyalty Islands, a plateau of old coral edged with cliffs and wild bays. Ships anchor off Tadine, the main village, where the people sell coconuts, vegetables and woven bags in the market and welcome their guests with dances. The beach of Yejele has bright sand and a lagoon sheltered by coral, and close to the road lies a natural aquarium, a sunken pool of sea water in which fish and sometimes turtles swim. The island’s name in the local language is Nengone. Its sons and daughters are proud of their music, a gentle style with guitars and many voices called kaneka. A memorial in Tadine remembers the passengers of a ship that vanished at sea in 1953.',
    },
    NCNOU: {
      name: 'Nouméa',
      description:
        'Nouméa, the capital of New Caledonia, spreads over a hilly peninsula with bays on every side. France took the islands in 1853, at first as a prison colony, and the city mixes French bakeries and beach promenades with Kanak culture and the colors of the whole Pacific. On the Place des Cocotiers, flame trees bloom red in December. The Tjibaou Centre by Renzo Piano, with ten tall shells of wood that recall the huts of a chief, is the place to learn about the first people of the land. Around the main island lies one of the largest lagoons in the world, a World Heritage site with turtles and dugongs. A white iron lighthouse, made in Paris in 1862, stands on the islet of Amédée.',
    },
    NICIO: {
      name: 'Corinto',
      description:
        'Corinto is Nicaragua’s main port on the Pacific, on an island linked to the land by bridges, with a shady square and fishermen along the beach. The country is a land of poets and volcanoes, and both are close. Rubén Darío, who gave Spanish verse a new music, grew up in León. The town’s cathedral, the largest in Central America, is painted a brilliant white; you can walk barefoot on its roof between the domes and look at a chain of smoking cones. The building is a World Heritage site. At San Jacinto, mud boils at the foot of a volcano, and on the black slope of Cerro Negro some people slide down on boards. In Chinandega sugar cane becomes a fine old rum.',
    },
    NLAMS: {
      name: 'Amsterdam',
      description:
        'Amsterdam was built on wooden piles in a marsh around a dam in the Amstel. In its golden age, the seventeenth century, merchants ringed the town with canals, and their narrow houses with ornate gables and hoisting beams still look into the water; the canal belt is a World Heritage site. Some of them lean, but they have stood that way for a long time.\n\nIn the Rijksmuseum hang Rembrandt’s Night Watch and Vermeer’s quiet rooms, and a museum nearby is full of Van Gogh. On the Prinsengracht, behind a bookcase, Anne Frank and her family hid for two years and she wrote her diary. People go everywhere by bicycle, and houseboats grow flowers on their decks. Outside the city there are windmills at Zaanse Schans, tulips in spring and old harbors on what was once the Zuiderzee.',
    },
    NLIJN: {
      name: 'IJmuiden',
      description:
        'IJmuiden lies where the North Sea Canal begins, the waterway that has linked Amsterdam with the open sea since 1876. Its sea lock, opened in 2022, is the largest in the world, and the slow passage of a great ship between the dunes is a sight of its own. The town is also a fishing port with a lively hall for auctions, smokehouses and restaurants. Wide beaches stretch to the north and south, and the dunes of the national park behind them shelter deer and wild horses. In Haarlem, a short way inland, Frans Hals painted his laughing guards, and Mozart played the great organ of St. Bavo’s as a boy of ten. Amsterdam can be reached along the canal in less than an hour.',
    },
    NLRTM: {
      name: 'Rotterdam',
      description:
        'Rotterdam is the largest port in Europe, and its quays reach for some forty kilometers along the Maas to the sea. Bombs destroyed the old center in May 1940, and the city decided to build something new. Cube-shaped houses stand on their corners above a street, a market hall arches over the stalls with a painted ceiling as large as two football pitches, and the white Erasmus Bridge swings across the river. The great humanist was born here around 1466. From the quays of the south bank, emigrants once left for New York. Nineteen windmills line the canals of Kinderdijk, a World Heritage site, and Delft, with its blue pottery and the tomb of Vermeer, is close by.',
    },
    NOAES: {
      name: 'Ålesund',
      description:
        'Ålesund lies on several islands on Norway’s west coast, at the edge of the open sea. On a January night in 1904 a fire swept through the wooden town, and thousands lost their homes. It was rebuilt in only three years, in stone, in the style of the time: towers, dragons and flowers in the manner of Art Nouveau decorate the façades along the sound. From the hill of Aksla, reached by 418 steps, you see the town spread out between water and mountains. Cod and its dried form, klippfisk, made it rich. Seabirds nest on the island of Runde, a Viking chief named Rollo is said to have set out from here for Normandy, and the Geiranger fjord with its waterfalls lies inland.',
    },
    NOEDF: {
      name: 'Eidfjord',
      description:
        'Eidfjord is a village at the innermost end of the Hardanger fjord, where mountains rise more than a thousand meters straight from the green water. In the valley behind it, Vøringsfossen falls 182 meters into a dark canyon, and a bridge now leads across the gorge above it. The road continues to the Hardangervidda, the largest mountain plateau in Europe, where herds of wild reindeer roam; a nature center in Øvre Eidfjord explains their world. On a terrace above the village lie hundreds of graves from the Viking Age. Farther down the fjord, fruit trees bloom in white and pink below the snow in May, and their apples become an excellent cider.',
    },
    NOFLA: {
      name: 'Flåm',
      description:
        'Flåm is a tiny village at the end of the Aurlandsfjord, a branch of the Sognefjord, Norway’s longest and deepest. From here one of the steepest ordinary railways in the world climbs 864 meters in twenty kilometers to Myrdal on the mountain plateau. It took twenty years to build, winds through twenty tunnels and stops beside the thundering Kjosfossen. Next door lies the Nærøyfjord, in places only 250 meters wide, with waterfalls like white threads and farms that clung to ledges; it is a World Heritage site. At Stegastein a platform of wood reaches out from a mountainside 650 meters above the water. Undredal makes brown goat’s cheese and has a tiny stave church.',
    },
    NOHEL: {
      name: 'Hellesylt',
      description:
        'Hellesylt lies at the mouth of the Geiranger fjord, and its waterfall rushes right through the middle of the village beneath an old stone bridge. From here ships sail on into a World Heritage landscape: cliffs of more than a thousand meters, abandoned farms high on ledges, and the Seven Sisters, seven falls side by side, with the Suitor opposite, who has courted them in vain. A winding road follows the fjord’s wild neighbor valleys to the Sunnmøre Alps, where travelers such as Kaiser Wilhelm II and Henrik Ibsen stayed in the wooden inns of Øye and the village itself. In a gallery in the village, carved reliefs tell the story of Peer Gynt, the hero who ran from himself.',
    },
    NOHFT: {
      name: 'Hammerfest',
      description:
        'Hammerfest lies at more than 70 degrees north and calls itself the northernmost town in the world. It was founded in 1789 for trade with Russia in fish and furs, and in 1891 it was among the first towns of northern Europe with electric street lamps, a comfort in a place where the sun stays below the horizon for two months each winter. From the middle of May, on the other hand, it does not set until the end of July. A column marks the northern end of a chain of measuring points that reached the Black Sea and showed the true shape of the earth; it is a World Heritage site. In 1944 the town was burned to the ground, and a museum tells how its people came back. Reindeer stroll through the streets.',
    },
    NOHVG: {
      name: 'Honningsvåg',
      description:
        'Honningsvåg lies on the bare island of Magerøya, in the far north of Norway, and ships have long stopped here on the way to the end of Europe. The road to the North Cape crosses a tundra where reindeer of the Sami graze in summer. At its end a plateau breaks off 307 meters above the Barents Sea, and an iron globe marks the spot at 71 degrees north. From the middle of May to the end of July the sun does not set here at all. Off the village of Gjesvær, puffins, gannets and white-tailed eagles gather by the thousand around a group of rocky islets. After the war only the white church was left standing in Honningsvåg, and people lived in it until they had built their homes again.',
    },
    NOKRI: {
      name: 'Kristiansand',
      description:
        'Kristiansand is the main town of Norway’s sunny south coast. King Christian IV of Denmark and Norway founded it in 1641 and had its streets drawn up as a grid, which is still called Kvadraturen. In the part known as Posebyen stand long rows of low white wooden houses that escaped the great fires. A round fortress guards the harbor, and beside it people swim from a sandy beach in the middle of town. On the fish quay, boats sell shrimps and crabs. A former grain silo has become a museum of Nordic art. Behind the town lies a large park of lakes and pines, and along the coast there are white villages such as Lillesand, which can be reached on narrow waterways between the islands.',
    },
    NOLLK: {
      name: 'Leknes',
      description:
        'Leknes lies in the heart of Lofoten, a chain of islands north of the Arctic Circle where sharp granite peaks rise straight out of the sea. Cod come to these waters to spawn every winter, and for a thousand years they have been hung in pairs on wooden racks to dry in the cold wind. In villages such as Nusfjord and Reine, red cabins on stilts, once homes for visiting fishermen, stand around still harbors. At Borg archaeologists found the largest house known from the Viking Age, 83 meters long; it has been rebuilt, with a fire on the hearth and a ship on the lake. The beaches of Haukland and Uttakleiv have white sand and water of a most surprising blue.',
    },
    NOLYR: {
      name: 'Longyearbyen',
      description:
        'Longyearbyen lies at 78 degrees north on Spitsbergen, the largest island of Svalbard, halfway between Norway and the North Pole. It is named after the American John Munro Longyear, who opened a coal mine here in 1906, and the wooden towers of the old cableway still stand on the slopes. Outside the town you may meet polar bears, so nobody leaves it without a guide who can protect the group. More than half of the archipelago is covered by ice. Walruses, reindeer with short legs and Arctic foxes live along its shores, and millions of seabirds breed on the cliffs. Deep inside a mountain, a vault keeps seeds of the world’s crops safe in the frozen ground.',
    },
    NOOSL: {
      name: 'Oslo',
      description:
        'Oslo lies at the end of a fjord of a hundred kilometers, with forests on three sides and islands before its door. Akershus, a castle begun around 1300, watches over the harbor, and next to it the white roof of the opera house rises out of the water so that you can walk up it. Edvard Munch left his pictures to the city, and they fill a tower by the shore.\n\nIn the Vigeland Park more than two hundred figures of bronze and granite show human life from birth to old age, with an angry little boy as everybody’s favorite. On the Bygdøy peninsula are the ships of great explorers: the Fram, which went further north and south than any wooden ship before, and Thor Heyerdahl’s raft Kon-Tiki. Above the city, a ski jump marks the skyline, and the metro runs right into the woods.',
    },
    NOSVG: {
      name: 'Stavanger',
      description:
        'Stavanger grew up around a small harbor, where ships now tie up next to the market. On one side lies Gamle Stavanger, with more than 170 white wooden houses from the eighteenth and nineteenth centuries, roses by the doors and a museum about the sardines that once fed the town. Since 1969 its wealth has come from oil, and a museum shaped like a drilling platform explains how. The cathedral was begun around 1125 and is the best preserved of Norway’s Middle Ages. Boats sail into the Lysefjord, where Preikestolen, a flat square of rock, hangs 604 meters above the water. To the south stretch the beaches of Jæren, and three giant swords stand in the rock to recall a battle of Viking kings.',
    },
    NOTOS: {
      name: 'Tromsø',
      description:
        'Tromsø lies on an island in the Arctic, more than three hundred kilometers north of the polar circle. Whalers, trappers and explorers set out from here, and a statue of Roald Amundsen looks over the harbor from which he left on his last flight. The white triangles of the Arctic Cathedral shine on the other side of the sound; behind it a cableway climbs to a terrace at 420 meters, with the city, the bridge and the mountains below. In summer it is light all night. From September to April the northern lights dance above the roofs, and a university studies them. Sami culture, polar expeditions and seals all have museums of their own, and wooden houses line the main street.',
    },
    NOTRD: {
      name: 'Trondheim',
      description:
        'Trondheim was Norway’s first capital, founded by the Viking king Olav Tryggvason in 997. Another Olav, who brought Christianity and fell in battle in 1030, became the country’s saint. Over his grave rose Nidaros Cathedral, the largest medieval building in Scandinavia, with rows of carved kings and saints on its west front; pilgrims still walk for weeks to reach it. Norway’s kings receive their blessing here. Along the river Nid, old warehouses in red, ochre and green stand on stilts, and the red gate of the Old Town Bridge leads to the wooden lanes of Bakklandet. A lift for bicycles helps riders up the hill to the white fortress. In the fjord lies Munkholmen, an island that was in turn a monastery, a prison and a place to swim.',
    },
    NUALO: {
      name: 'Alofi',
      description:
        'Alofi is the capital of Niue, one of the smallest states in the world: a single block of raised coral in the middle of the South Pacific, with cliffs instead of beaches. There are no rivers to cloud the sea, and the water is among the clearest anywhere. Paths lead down through clefts in the rock to caves, arches and pools, such as Talava, Matapa and the stalactites of Avaiki, where the first canoe is said to have landed. Spinner dolphins live along the coast, and humpback whales come close to the shore from July to October. Captain Cook was turned away three times in 1774 and called the place Savage Island, which its friendly people have never quite forgiven.',
    },
    NZAKA: {
      name: 'Akaroa',
      description:
        'Akaroa lies on a long harbor in the middle of an old volcano on Banks Peninsula. In 1840 some sixty French settlers arrived to found a colony, only to learn that New Zealand had just become British. They stayed all the same, and their village still has streets called rues, old roses and wooden cottages with French names. Hector’s dolphins, among the smallest and rarest in the world, live in the harbor; they have a round back fin like a mouse’s ear. The lighthouse that once stood at the heads was moved to the town. From the road along the crater’s rim you see green ridges and blue bays on all sides. Christchurch lies on the plain beyond, with gardens and a quiet river.',
    },
    NZAKL: {
      name: 'Auckland',
      description:
        'Auckland lies on a narrow neck of land between two seas, among some fifty small volcanoes. Its Māori name, Tāmaki Makaurau, is often explained as the place desired by many, and terraces and storage pits of old fortified villages can still be seen on the green cones. On Maungawhau and Maungakiekie you look down on the whole isthmus.\n\nThe harbor is full of sails, and the Sky Tower, 328 meters high, stands above it. The museum on the hill has a great war canoe, carved for a hundred paddlers, and daily songs and dances. Ferries cross to the villas of Devonport and to Waiheke, an island of vineyards and bays. Rangitoto, the youngest volcano, rose from the sea about six hundred years ago. On the west coast the sand is black, and gannets nest above the surf.',
    },
    NZMFN: {
      name: 'Milford Sound',
      description:
        'Milford Sound, or Piopiotahi, is a fjord in the far south-west of New Zealand, carved by glaciers and filled by the sea. Mitre Peak rises almost 1,700 meters straight from the water. This is one of the wettest places on earth, and after rain hundreds of waterfalls pour down the walls, some so light that the wind blows them away before they land; two never run dry. The rain leaves a layer of fresh water, dark with tannin, on top of the salt, so that black coral grows here at unusually shallow depths. Fur seals lie on the rocks, dolphins ride the bow wave, and crested penguins nest in the forest. It is part of Te Wāhipounamu, a World Heritage site named after its greenstone.',
    },
    NZNPE: {
      name: 'Napier',
      description:
        'On the morning of 3 February 1931 an earthquake destroyed Napier, and fire took what was left. The land rose by up to two meters and turned a lagoon into dry ground. In only two years the town was rebuilt in the latest fashion, and so it has one of the finest groups of Art Deco buildings in the world: sunbursts, zigzags and Māori patterns in pastel colors. Every February people put on hats and pearls and drive old cars through the streets to celebrate. A long avenue of Norfolk pines follows the shingle beach, with gardens and fountains. Hawke’s Bay has sun, orchards and the country’s oldest winery, founded by French missionaries in 1851. At Cape Kidnappers thousands of gannets nest on the cliff tops.',
    },
    NZPC3: {
      name: 'Port Chalmers',
      description:
        'Port Chalmers, a village of stone churches and artists’ studios, is the port of Dunedin, the city that Scottish settlers founded in 1848 and named after the Gaelic word for Edinburgh. Gold found inland made it for a time the richest town in New Zealand. Its railway station is decorated like a gingerbread house, with a floor of porcelain tiles, and there is a castle, a statue of Robert Burns and one of the steepest streets in the world. The Otago Peninsula is a place of rare neighbors. At its tip the northern royal albatross, with wings three meters across, breeds close to a town as nowhere else, and yellow-eyed penguins and sea lions come ashore on its beaches. Captain Scott left from Port Chalmers for Antarctica.',
    },
    NZPIC: {
      name: 'Picton',
      description:
        'Picton lies at the head of Queen Charlotte Sound, in a maze of drowned valleys at the top of New Zealand’s South Island. Wooded ridges run down to quiet coves, and many houses can be reached only by boat; even the post comes by water. Captain Cook loved Ship Cove, further out, and rested there five times. On the waterfront stands the Edwin Fox, built in 1853, one of the oldest merchant ships still in existence, which carried convicts, tea and settlers. Dolphins, seals and blue penguins live in the sound, and a famous walking track follows its crests. Over the hills begins Marlborough, where rows of vines cover the plain and Sauvignon Blanc tastes of passion fruit and cut grass.',
    },
    NZTRG: {
      name: 'Tauranga',
      description:
        'Tauranga lies on a large sheltered harbor in the Bay of Plenty, as James Cook called this fertile coast in 1769. Ships pass close beneath Mauao, a cone of 232 meters that stands alone at the end of a long white beach. Māori tell that it was once a nameless hill that longed to die in the sea, and was caught there by the first light of day; the path around its foot takes less than an hour. Kiwi fruit grow behind high hedges all around. An hour inland lies Rotorua, where the earth steams: Pōhutu shoots up as high as thirty meters, mud boils and lakes shine in unlikely colors. There, Māori carvers and weavers pass on their art. At Matamata, green hills hide round doors from a film.',
    },
    NZWAI: {
      name: 'Bay of Islands',
      description:
        'The Bay of Islands, with 144 islands in warm blue water, is the place where New Zealand began. At Waitangi, on 6 February 1840, Māori chiefs and the British Crown signed the treaty on which the country rests. The house of the British Resident still stands on the lawn, with a richly carved meeting house beside it and a war canoe of 35 meters that needs at least seventy-six paddlers. Across the bay lies Russell, once a wild port of whalers known as the hellhole of the Pacific, and today a village of white verandas with the country’s oldest church. Dolphins are often seen, boats sail out to a hole in a rock at Cape Brett, and giant kauri trees stand in the forests inland.',
    },
    NZWLG: {
      name: 'Wellington',
      description:
        'Wellington lies around a deep harbor at the southern end of New Zealand’s North Island. Steep green hills are covered with wooden houses, the wind from the strait is never far, and everyone knows everyone. A red cable car climbs from the main street to the botanic garden. Te Papa, the national museum by the water, lets you feel an earthquake, meet a colossal squid and enter a meeting house of many colors. Parliament sits in a round building called the Beehive, and one of the largest wooden office buildings in the world is opposite it. In the valley of Zealandia a fence protects rare birds in the middle of the city. Good coffee is taken seriously here, and so are film monsters, which are made in the suburb of Miramar.',
    },
    OMMCT: {
      name: 'Muscat',
      description:
        'Muscat lies between bare dark mountains and the Gulf of Oman. Two forts that the Portuguese finished in the 1580s guard the old harbor, and between them stands the sultan’s palace in blue and gold. Ships berth at Muttrah, where merchants’ houses with carved balconies line the bay, and the lanes of the souk behind them smell of frankincense. This resin, from trees in the south of Oman, was once worth its weight in gold. The Sultan Qaboos Grand Mosque has a prayer carpet that took hundreds of women four years to make. Wooden dhows are still built down the coast at Sur. Inland lie the fort of Nizwa, date gardens watered by channels more than a thousand years old, and green pools in deep rocky valleys.',
    },
    PACAN: {
      name: 'Panama Canal',
      description:
        'The Panama Canal carries ships across the mountains between two oceans, and sailing through it takes most of a day. On one side locks lift the ship 26 meters to Gatún Lake, guided by small locomotives; on the other side locks lower it again. No pumps are needed, for everything works with the weight of fresh water.\n\nFrance began the work in 1881 under Ferdinand de Lesseps, who had built the Suez Canal, but gave up after some twenty thousand people had died, most of them of yellow fever and malaria. The United States started again in 1904 and first defeated the mosquitoes. The Culebra Cut, dug through the backbone of the continent, was the hardest part. On 15 August 1914 the canal opened. Since the last day of 1999 it has belonged to Panama, which added larger locks in 2016.',
    },
    PAGL1: {
      name: 'Gatún Lake',
      description:
        'Gatún Lake was made when the Chagres River was dammed for the Panama Canal, and when it was finished in 1913 it was the largest artificial lake in the world. The route of the canal runs across it for more than thirty kilometers. Villages and a railway sank beneath it, and hilltops turned into green islands. On one of them, Barro Colorado, scientists have studied the tropical forest since 1923, and few places on earth are better known down to the last ant. From the deck or a small boat you may see howler and capuchin monkeys, sloths, toucans, crocodiles and, with luck, a harpy eagle. The lake stores the water for the locks, and every ship that passes uses a good part of it.',
    },
    PAPAC: {
      name: 'Panama City',
      description:
        'Panama City lies at the Pacific end of the canal, and it is an old and a very new place at once. The first town was founded by the Spaniards in 1519, and gold from Peru passed through it until the pirate Henry Morgan sacked it in 1671; its cathedral tower still stands among the ruins. The people moved to a rocky point nearby, the Casco Viejo, with balconies, churches and a golden altar that, the story says, a priest saved by painting it black. Both are a World Heritage site. Beyond the bay rises a wall of glass towers. A causeway built with rock from the canal joins three islands, where a colorful museum by Frank Gehry tells of the land that divided two oceans and joined two continents.',
    },
    PECAL: {
      name: 'Callao',
      description:
        'Callao has been the port of Lima since the days of the Spanish viceroys. In the great fortress of Real Felipe, begun after the earthquake and wave of 1746, Spain’s last troops in South America gave up in 1826. At La Punta, old villas look out on a pebble beach.\n\nLima itself was founded by Francisco Pizarro in 1535 and was the richest city of the continent; its old center is a World Heritage site. Wooden balconies hang over the streets around the Plaza Mayor, and thousands of bones lie in neat patterns in the catacombs of San Francisco. A mild mist covers the city for half the year. The Larco Museum shows golden crowns and clay portraits much older than the Incas. On the cliffs of Miraflores, above the surf, people eat ceviche, raw fish in lime juice, and drink pisco sour.',
    },
    PEGSM: {
      name: 'General San Martín',
      description:
        'This small port lies on the Paracas peninsula, where Peru’s coastal desert meets the cold and rich Humboldt Current. It bears the name of José de San Martín, who landed in the bay in September 1820 to free the country from Spain; a flight of flamingos is said to have given him the idea for its red and white flag. On the Ballestas Islands sea lions roar, and pelicans, boobies and Humboldt penguins share the rocks. A huge candlestick is scratched into the sand above the sea, and nobody knows who made it. The people who lived here two thousand years ago wrapped their dead in the finest cloths of ancient America. Inland lie the oasis of Huacachina and, in the plains of Nazca, lines that only make sense from the air.',
    },
    PETRU: {
      name: 'Trujillo',
      description:
        'Trujillo lies in a green valley on Peru’s dry north coast, close to the port of Salaverry. It was named after Pizarro’s home town in Spain, and around its wide square stand houses in blue, yellow and red with white iron grilles. All around are the works of much older peoples. The Moche built the temples of the Sun and the Moon from millions of mud bricks, with painted gods that still show their colors after some fifteen hundred years. The Chimú, who followed them, ruled from Chan Chan, the largest city of adobe in the world and a World Heritage site, with walls full of fishes, birds and waves. At Huanchaco, fishermen ride the surf home on narrow boats of reeds, just as their forebears did on ancient pots.',
    },
    PFAAH: {
      name: 'Hiva Oa',
      description:
        'Hiva Oa is one of the Marquesas, high and rugged islands that lie far from all others in the Pacific. No reef protects them, and the swell breaks against black cliffs below green peaks. The painter Paul Gauguin came to Atuona in 1901 to look for a simpler life and died here two years later; he lies in the cemetery above the bay, under a frangipani tree, and the singer Jacques Brel, who flew medicine between the islands, is buried close by. In the valley of Puamau stand the largest old stone tikis of French Polynesia, one of them more than two and a half meters high. Carvers still work rosewood and bone, and tattooing, which the world learned from Polynesia, is a living art.',
    },
    PFBOB: {
      name: 'Bora Bora',
      description:
        'Bora Bora rises like a green tooth from a lagoon of a hundred blues. The island is the rest of an old volcano, and its peak, Otemanu, is 727 meters high; a ring of flat islets with palms and white sand surrounds it, with only one gap for ships. The Polynesians called it Pora Pora, the first-born. American troops came in 1942, built an airstrip and left behind heavy guns that still point out to sea, and stories that made the place a dream. A road of 32 kilometers leads right around the island through sleepy villages. In the lagoon, rays and small blacktip sharks swim in water so clear that boats seem to hang in the air. At Matira, the beach is open to all.',
    },
    PFFAV: {
      name: 'Fakarava',
      description:
        'Fakarava is an atoll in the Tuamotus, a ring of coral some sixty kilometers long around a huge lagoon, and hardly anywhere higher than a few meters. Together with its neighbors it is a biosphere reserve of UNESCO. Not many people live here, most of them in Rotoava, where a church of coral stone, a few shops and a road lined with palms are the center of the world. Black pearls grow in the lagoon. Through two passes the ocean streams in and out with the tide. In the southern one, at Tetamanu, hundreds of gray reef sharks drift in the current, peaceful and impressive, and in early summer thousands of groupers gather there at full moon to spawn. An old lighthouse looks like a stepped pyramid.',
    },
    PFMOZ: {
      name: 'Moorea',
      description:
        'Moorea lies just across a channel from Tahiti, and its jagged peaks are said to have inspired the idea of an island paradise in many a film and story. Two deep bays cut into its north coast. Ships often anchor in Ōpūnohu, where James Cook stayed in 1777, though the other bay bears his name. From the Belvedere, a lookout in the old crater, you see both, with the shark’s tooth of Mount Rotui between them. Pineapples grow in the valley, and stone platforms of old temples and archery fields lie under chestnut trees. In the lagoon you can stand among stingrays. Dolphins live here all year, and humpback whales rest behind the reef from August to October.',
    },
    PFNHV: {
      name: 'Nuku Hiva',
      description:
        'Nuku Hiva is the largest of the Marquesas, and ships enter its broad main bay, Taiohae, between two sentinels of rock. The island is wild and mostly empty: horses run free, waterfalls drop hundreds of meters into narrow valleys, and basalt spires stand above the bay of Hatiheu, which Robert Louis Stevenson admired. In 1842 a young sailor named Herman Melville left his whaling ship here and lived for some weeks with the people of Taipivai; his book about it made him famous long before Moby-Dick. In the forest lie great stone platforms with tikis and banyan trees, where tribes once met for feasts. The cathedral of Taiohae is built of stones from all six inhabited islands, and its carvings are by local masters.',
    },
    PFPPT: {
      name: 'Papeete',
      description:
        'Papeete, on the island of Tahiti, is the small and lively capital of French Polynesia. Its name means water from a basket. In the market hall, women with flowers in their hair sell tuna, vanilla, mangoes and hats of plaited palm, and in the evening, food trucks open by the harbor under colored lights. Tahiti is two old volcanoes joined by a narrow neck of land, green and folded, with waterfalls in the valleys and black sand below.\n\nAt Point Venus, James Cook watched the planet Venus cross the sun in June 1769. The restored temple of Arahurahu shows how the old gods were honored. The sailors of the Bounty found it hard to leave, and Gauguin painted the island in colors that nobody believed. Black pearls and the scent of the tiaré flower are the things to take home.',
    },
    PFRFP: {
      name: 'Raiatea',
      description:
        'Raiatea is the sacred island of Polynesia, the place that its seafarers called Havai‘i. On its south-east coast lies Taputapuātea, a wide pavement of coral and basalt beside the lagoon. People from islands thousands of kilometers apart met here to honor the god ‘Oro, and canoes set out for Hawai‘i and New Zealand with a stone from its walls. It is a World Heritage site. Uturoa is a quiet town with a harbor full of sailing boats. On the plateau of Temehani grows a small white flower, the tiare apetahi, which is found nowhere else on earth and opens at dawn with a faint crack. Boats can follow the Faaroa, the only navigable river of the islands, into a tunnel of hibiscus.',
    },
    PFRGI: {
      name: 'Rangiroa',
      description:
        'Rangiroa means vast sky, and no name could fit better. It is one of the largest atolls in the world: a necklace of more than two hundred palm-covered islets around a lagoon so wide that you cannot see across it, and so large that the whole of Tahiti would fit inside. Twice a day the ocean rushes in and out through the pass of Tiputa, and a group of bottlenose dolphins leaps in the waves. Divers drift with the current past sharks, manta rays and clouds of fish. Across the water lie the Blue Lagoon, a lagoon within the lagoon, and sands that shine pink. The atoll even has a vineyard, planted on coral soil, and farms where black pearls grow in their oysters.',
    },
    PGCF2: {
      name: 'Conflict Islands',
      description:
        'The Conflict Islands are a ring of twenty-one small green islands around a blue lagoon, off the eastern tip of Papua New Guinea. There was no fight here: they were named after a British survey ship of the nineteenth century, HMS Conflict. Nobody lives on them but a handful of staff, who look after the reefs and the turtles. Green and hawksbill turtles come ashore at night to lay their eggs, and rangers from the nearby islands guard the nests and raise the young until they are strong enough for the sea. White sand runs around each of the islands, and the coral gardens just off the beach belong to one of the richest seas on earth, with hundreds of kinds of coral and more than a thousand of fish.',
    },
    PGGUR: {
      name: 'Alotau',
      description:
        'Alotau lies on the green shore of Milne Bay, at the eastern end of Papua New Guinea. In late August 1942 Japanese troops landed here and met Australian soldiers in mud and rain; it was their first clear defeat on land in the Pacific war, and memorials tell of it. Today the town is one of the friendliest in the country, with a busy market of betel nut, sweet potatoes, shell necklaces and string bags called bilum. Villages welcome guests with drums, feathers and grass skirts, and at the canoe festival in November, crews race long war canoes with carved prows. The mountains behind the bay are covered with rainforest, where birds of paradise dance, and the reefs are a wonderland of tiny creatures.',
    },
    PGKI1: {
      name: 'Kiriwina',
      description:
        'Kiriwina is the largest of the Trobriand Islands, flat coral land planted with gardens of yams. The yam is wealth here. After the harvest it is shown in tall heaps, carried home in song and stored in decorated houses that stand higher than those of the people. Land and rank pass through the mothers. The anthropologist Bronisław Malinowski lived on the island during the First World War and described the Kula, a ring of exchange in which red shell necklaces travel one way around the islands and white armshells the other, to bind distant friends. British missionaries brought cricket, and the islanders made it their own, with dances, war paint and any number of players. Carvers sell bowls and walking sticks of dark ebony.',
    },
    PGKVE: {
      name: 'Kavieng',
      description:
        'Kavieng lies at the northern tip of New Ireland, a long and narrow island in the Bismarck Sea. Its shady waterfront road was laid out by a German governor, Franz Boluminski, who also began a highway down the coast that was paved with coral. The town sits among small islands with white beaches, a short boat ride away, where people fish from outrigger canoes. New Ireland is famous among lovers of art for its malagan carvings: masks and figures full of snakes, birds and fish, made for feasts in honor of the dead and left to decay when their work was done. Some men still know how to call sharks to their canoes with a rattle of coconut shells. Wrecks and reefs lie in clear water all around.',
    },
    PGRAB: {
      name: 'Rabaul',
      description:
        'Rabaul was once called the pearl of the Pacific, a garden town around one of the finest harbors in the world. But the harbor is the crater of a volcano, and Tavurvur and Vulcan stand on its rim. In September 1994 both erupted at once and buried most of the town in ash; nearly everyone had been warned and got away. You can walk over the gray fields to hot springs by the sea, and climb to the observatory for a view of it all. In the Second World War it was a great Japanese base, with hundreds of kilometers of tunnels and a bunker for Admiral Yamamoto. The Tolai people still use shell money, and the Baining dance through fire at night in huge masks of bark cloth.',
    },
    PRSJU: {
      name: 'San Juan',
      description:
        'San Juan was founded by the Spaniards in 1521 and guarded the way to their American empire. Two mighty fortresses, El Morro on its headland and San Cristóbal on the land side, are linked by walls some thirteen meters high; they are a World Heritage site, and on the lawns in front of them families fly kites in the trade wind.\n\nOld San Juan is a hilly town of blue cobblestones, which came as ballast in the ships, and of houses in yellow, pink and turquoise with wooden balconies. Ponce de León, the island’s first governor, lies in the cathedral. Salsa, fried plantains and strong coffee keep the nights long, and two different bars claim to have invented the piña colada. El Yunque, a rainforest full of tiny singing frogs, is less than an hour away.',
    },
    PTFNC: {
      name: 'Funchal',
      description:
        'Funchal fills a natural bowl between the sea and the mountains of Madeira. The sailors of Henry the Navigator came upon the wooded island in 1419 and named the place after the fennel that grew there. Sugar, and then wine, made it rich; the wine improved on long journeys through the tropics, and it can be tasted in cellars where barrels rest in warm lofts. In the market, flower sellers in striped skirts stand next to black scabbardfish from the deep. A cableway floats up to the gardens of Monte, and men in straw hats steer wicker sledges back down the steep streets. Along the levadas, narrow water channels, you can walk for hours through laurel forest, a World Heritage site.',
    },
    PTHOR: {
      name: 'Horta',
      description:
        'Horta, on the Azorean island of Faial, is where the Atlantic takes a rest. Every yacht that stops here leaves a picture on the harbor wall, for it brings bad luck to sail without one. For many years Peter’s café on the waterfront has taken care of the sailors’ letters and lifted their spirits. Transatlantic telegraph cables once met in the town, and flying boats landed in the bay. Faial is called the blue island after its hedges of hydrangeas. At the western end, the Capelinhos volcano rose from the sea in 1957, buried houses and half a lighthouse and left a landscape like the moon. Across the channel stands the perfect cone of Pico, Portugal’s highest mountain, with vineyards between walls of black lava.',
    },
    PTLIS: {
      name: 'Lisbon',
      description:
        'Lisbon rises over seven hills from the wide mouth of the Tagus. In the fifteenth and sixteenth centuries its ships opened the sea routes to India and Brazil, and the Tower of Belém and the monastery of the Jerónimos, carved with ropes, shells and corals, recall that age; they are a World Heritage site. On the morning of All Saints’ Day in 1755, earthquake, wave and fire destroyed the city, and the lower town was rebuilt on a straight grid.\n\nThe old Moorish quarter of Alfama survived. Yellow trams squeeze through its lanes up to the castle of São Jorge, washing hangs above blue tiles, and in small taverns people sing fado, songs full of longing. A warm custard tart with cinnamon tastes best in Belém. In the hills of Sintra, palaces stand in misty forests.',
    },
    PTOPO: {
      name: 'Porto',
      description:
        'Porto climbs steeply from the Douro in layers of tiled façades, granite towers and red roofs, and its old quarter by the river is a World Heritage site. Ships berth at Leixões, a short way up the coast. The double-decked iron bridge of Dom Luís I was opened in 1886, and on the far bank lie the cellars where port wine grows old in wood. It comes from terraced valleys upstream, and flat-bottomed boats with square sails once carried the barrels down the river. Blue tiles tell the history of Portugal in the hall of São Bento station, and the Clérigos tower gives the widest view. The city gave the country its name. Its people are called tripeiros, tripe eaters, and are proud of it.',
    },
    PTPDE: {
      name: 'Ponta Delgada',
      description:
        'Ponta Delgada is the main town of São Miguel, the largest of the Azores, nine green islands in the middle of the Atlantic. Its squares and churches are built of white walls and black basalt, and three arches by the harbor are its landmark. Oranges once went from here to England, and today pineapples ripen in glasshouses. The island is full of craters. At Sete Cidades two lakes lie side by side, one blue and one green, wept, it is said, by a shepherd and a princess who had to part. In Furnas the earth boils: stews are cooked for hours in pots buried in the hot ground, and people bathe in warm yellow water among camellias. Tea is grown on the north coast, and sperm whales live offshore.',
    },
    PTPRM: {
      name: 'Portimão',
      description:
        'Portimão lies on the Arade river in the Algarve, in the sunny south of Portugal. Sardines made the town, and its old canning factory is now a museum that brings the clatter of the machines back to life; on the quay, the fish are still grilled over charcoal. Praia da Rocha, the beach at the river’s mouth, runs below cliffs of golden sandstone, which the sea has carved into arches, pillars and caves. The grotto of Benagil, with a round window in its roof, can be visited by boat. Lagos, from whose harbor the first caravels sailed down the coast of Africa, is close by. Further west, at Cape St. Vincent, the land comes to an end in high cliffs. In the hills stand Silves with its red Moorish castle and groves of cork oak.',
    },
    RULED: {
      name: 'St. Petersburg',
      description:
        'Peter the Great founded St. Petersburg in 1703 in the marshes of the Neva, as his window on Europe, and made it Russia’s capital. Architects from Italy and France gave it canals, wide squares and palaces in yellow, green and blue; the whole center is a World Heritage site. In June the nights never grow quite dark, and the great bridges open for ships.\n\nThe Hermitage, in the Winter Palace of the tsars, is one of the largest museums in the world. Golden spires shine over the fortress where the city began, and the Church of the Saviour on Spilled Blood is covered with mosaics. Pushkin, Dostoevsky and Tchaikovsky lived and died here. From 1941 to 1944 the people endured a siege of almost nine hundred days. Outside the city lie the fountains of Peterhof and the blue palace of Tsarskoye Selo.',
    },
    SESTO: {
      name: 'Stockholm',
      description:
        'Stockholm is spread over fourteen islands where Lake Mälaren flows into the Baltic. Ships approach it through an archipelago of some thirty thousand islands and skerries, with red cottages, flagpoles and bathing jetties. The old town, Gamla Stan, grew from the thirteenth century on, with ochre houses, crooked lanes and the royal palace. In the City Hall, below golden mosaics, the guests of the Nobel banquet dance in December.\n\nOn the green island of Djurgården stands the Vasa, a warship that sank on its first voyage in 1628 and was raised almost whole after 333 years. Beside it are Skansen, the first open-air museum in the world, and one devoted to ABBA. The stations of the metro are painted like caves. For fika, the daily coffee break, there should always be a cinnamon bun.',
    },
    SGSIN: {
      name: 'Singapore',
      description:
        'Singapore is an island, a city and a state in one. Stamford Raffles set up a British trading post here in 1819, and its harbor is still one of the busiest in the world. Chinese, Malays, Indians and many others live together, and four languages are official. Within an hour you can walk past red lanterns and clan houses in Chinatown, garlands and spices in Little India, and the golden dome of the Sultan Mosque.\n\nGardens are everywhere. The Botanic Gardens, founded in 1859, are a World Heritage site with a thousand kinds of orchids, and by the bay, giant trees of steel light up at night beside two cooled glass houses. A white statue, half lion and half fish, spouts water at the river’s mouth. People here greet each other by asking whether they have eaten, and the food halls show why.',
    },
    SIKOP: {
      name: 'Koper',
      description:
        'Koper lies on Slovenia’s short coast at the head of the Adriatic, and it was an island until the shallow water around it was filled in. Venice ruled here for five hundred years. On Tito Square stand the Praetorian Palace with its battlements, a loggia where people drink coffee, and a cathedral whose tower can be climbed for a view of sea and vineyards. Street names are in Slovene and Italian. Down the coast lies Piran, a small town on a pointed cape, and salt is still harvested by hand in the pans of Sečovlje. Inland are the great caves of Škocjan and Postojna, the stud farm of Lipica, where the white horses come from, and the capital, Ljubljana, with its dragons and riverside cafés.',
    },
    THBKK: {
      name: 'Bangkok',
      description:
        'Large ships for Bangkok berth at Laem Chabang, on the Gulf of Thailand, about two hours from the capital. Bangkok was founded in 1782 in a bend of the Chao Phraya, and its people call it Krung Thep, the city of angels; the full name is the longest of any city in the world. In the Grand Palace, among golden spires and guardian giants, sits the Emerald Buddha. In Wat Pho another Buddha lies on his side, forty-six meters long, with soles of mother-of-pearl.\n\nOn the far bank the tower of Wat Arun is covered with pieces of Chinese porcelain. Long-tail boats race through the canals past wooden houses and small shrines, and cooks conjure whole meals from a cart at the roadside. Close to the port, Pattaya has a long beach and a huge temple carved from teak.',
    },
    THHKT: {
      name: 'Phuket',
      description:
        'Phuket is Thailand’s largest island, in the Andaman Sea. Before the beaches, it was tin that drew people here, and the Chinese miners and merchants left the old town with its arcades, painted shophouses and shrines. For nine days each autumn they give up meat, and in the processions some walk over glowing coals. On a hill in the south sits a Buddha of white marble, forty-five meters high, that can be seen from half the island. Across the bay of Phang Nga, hundreds of limestone rocks rise from green water; one of them became famous in a James Bond film, and at Ko Panyi a village with a mosque and a floating football pitch stands on stilts. On the west coast, beach follows beach, with fine sunsets.',
    },
    THUSM: {
      name: 'Ko Samui',
      description:
        'Ko Samui lies in the Gulf of Thailand and was for a long time an island of fishermen and coconut farmers; until the early 1970s it had no road around it. Millions of palms still cover it, and trained monkeys were the traditional pickers of their nuts. In the north a golden Buddha twelve meters high sits on a small island by the shore, and at Wat Plai Laem a goddess with eighteen arms stands in a pond. Inland there are waterfalls, cool hills and a secret garden of stone figures that an old fruit farmer began in his seventies. Two rocks on the south coast, called Grandfather and Grandmother, make visitors smile. The forty-two green islands of Ang Thong, a marine park with a hidden salt lake, lie to the west.',
    },
    TOMB1: {
      name: 'Port Maurelle',
      description:
        'Port Maurelle is a quiet bay on the island of Kapa, in the Vava‘u group of northern Tonga. It is named after the Spanish navigator Francisco Mourelle, who came to these islands in 1781, short of water, and found both a spring and a kind welcome. Green hills close in a small beach, and the water is calm enough to see the coral from the boat. Around it spread dozens of wooded islands with cliffs, coves and white sand. At the northern tip of Kapa is Swallows’ Cave, which boats can enter when the sea is still; in the afternoon the light makes the water glow blue, while the birds dart about in the dome. From July to October humpback whales come to Vava‘u to have their calves.',
    },
    TOTBU: {
      name: 'Nuku‘alofa',
      description:
        'Nuku‘alofa, the abode of love, is the capital of Tonga, the only kingdom in Polynesia and the only country of the region that was never fully colonized. The white wooden palace with its red roof, built in 1867, looks over lawns to the sea, and the royal tombs stand in a large green space in the middle of town. Men and women wear woven mats around the waist as a sign of respect, and on Sunday everything rests but the church choirs, which sing in thunderous harmony. On the island of Tongatapu stands the Ha‘amonga, a gate of three great stones raised about the year 1200. At Mapu‘a ‘a Vaea the waves burst through blowholes along kilometers of coast. James Cook called these the Friendly Islands.',
    },
    TOVAV: {
      name: 'Vava‘u',
      description:
        'Vava‘u is a group of more than fifty green islands in the north of Tonga, tilted so that their northern shores are cliffs and their southern ones melt into sandbanks and reefs. Ships reach Neiafu, the small main town, through a long winding channel to the Port of Refuge, one of the best-sheltered harbors of the South Pacific. A flat-topped hill, Mount Talau, gives a view over the whole maze; a story tells that a spirit stole its peak. From July to October humpback whales rest and sing in these warm waters with their calves. Boats visit caves, one of which can be entered only by diving under a ledge. Vanilla grows in the gardens, women beat bark into patterned cloth, and pigs wander where they like.',
    },
    TPDIL: {
      name: 'Dili',
      description:
        'Dili is the capital of Timor-Leste, one of the youngest nations in the world, which became independent in 2002. The town stretches along a bay below dry, steep mountains. The Portuguese ruled here for centuries and left white arcades, the language and the Catholic faith; a museum in the old courthouse tells with great honesty how the people resisted the occupation that followed. At the eastern end of the bay a statue of Christ, twenty-seven meters high, stands on a globe above the sea, and almost six hundred steps lead up to it past quiet beaches. A story says that the island itself was once a crocodile. Women weave tais, cloth in bright stripes, and coffee from the highlands is the country’s pride. Across the strait lies Ataúro, with coral reefs of astonishing variety.',
    },
    TTPOS: {
      name: 'Port of Spain',
      description:
        'Port of Spain is the capital of Trinidad and Tobago, a place where Africa, India, Europe and China meet in one kitchen and one rhythm. The steel pan was invented here, from oil drums, in the 1930s and 1940s, and calypso and limbo are at home too. For two days before Lent the whole city dances through the streets in feathers and beads. Around the Queen’s Park Savannah, a wide green field, stand seven grand and eccentric houses known as the Magnificent Seven. Street sellers fold doubles, soft bread with chickpeas, at any hour. In the Caroni Swamp, flocks of scarlet ibis fly in at dusk and turn the mangroves red. Hummingbirds live in the green hills, and at La Brea there is a lake of natural asphalt.',
    },
    TTSCA: {
      name: 'Scarborough',
      description:
        'Scarborough climbs a hillside on Tobago, the smaller and quieter of two sister islands. The Dutch, the British and the French all wanted it, and it changed hands more than thirty times. Fort King George, above the town, has cannon, a lighthouse, old trees and a small museum with a view along the windward coast. In the market there are dasheen, cocoa and hot pepper sauce, and curried crab with dumplings is the island’s own dish. Tobago’s forest reserve on the main ridge has been protected by law since 1776, longer than any other in the western world; parrots, motmots and hummingbirds live there. On the other side lie Pigeon Point, with its thatched jetty, and the Buccoo Reef, which can be seen from boats with glass bottoms.',
    },
    TWKEL: {
      name: 'Keelung',
      description:
        'Keelung lies in the north of Taiwan between steep green hills, and it rains here so often that it is called the rainy port. When the sun goes down, yellow lanterns are lit along the temple street, and the night market offers crab soup, oyster omelettes and fine ice with peanuts. A tall white statue of Guanyin, the goddess of mercy, looks over the harbor.\n\nTaipei is less than an hour away. The tower called Taipei 101 was once the highest in the world; the National Palace Museum holds treasures of the Chinese emperors, and crowds gather around a cabbage carved from jade. At Longshan, a temple of 1738, the air is full of incense. Closer to the port lie Jiufen, a gold miners’ village of stairs, teahouses and red lanterns, and the cape of Yehliu, where the sea has carved the sandstone into mushrooms and the head of a queen.',
    },
    USADQ: {
      name: 'Kodiak',
      description:
        'Kodiak lies on Alaska’s Emerald Isle, green in summer, cut by fjords and home to the largest brown bears on earth. About 3,500 Kodiak bears live here, and a wildlife refuge covers most of the island; they gather along the rivers when the salmon run. The Alutiiq people have lived on these shores for thousands of years, and a museum in the town keeps their masks and kayaks. Russian fur hunters came in 1784 and made Kodiak the first capital of Russian America; the blue onion domes of the Orthodox church and a storehouse of 1808 recall them. In 1912 a volcano on the mainland buried the town in ash, and in 1964 a wave swept through the harbor, where one of the country’s great fishing fleets now lies.',
    },
    USANC: {
      name: 'Anchorage',
      description:
        'Anchorage began in 1915 as a camp of tents for the builders of the Alaska Railroad, and it is now home to two out of five Alaskans. Glaciers and mountains surround it, moose walk through the gardens, and float planes take off from Lake Hood, one of the busiest bases of its kind. Captain Cook came up the inlet in 1778 in search of a way through the continent and had to turn again; the name Turnagain Arm remembers it, and white beluga whales now hunt there. In 1964 the strongest earthquake ever measured in North America shook the city. At the Alaska Native Heritage Center, dancers and storytellers of many peoples share their cultures. On clear days Denali shows itself far in the north.',
    },
    USAST: {
      name: 'Astoria',
      description:
        'Astoria lies where the Columbia River meets the Pacific, and it is the oldest American town west of the Rocky Mountains. John Jacob Astor’s fur traders founded it in 1811, only a few years after the explorers Lewis and Clark had spent a wet winter in a log fort nearby, which has been rebuilt. Finnish and Scandinavian fishermen followed, and the salmon canneries stood on piles in the river. Victorian houses climb the hills to the Astoria Column, whose outside is covered with pictures of the town’s history; from the top, people let small wooden gliders sail. The bar at the river’s mouth has wrecked some two thousand vessels, and a fine museum tells of pilots and lifeboats. Sea lions bark under the docks.',
    },
    USAV2: {
      name: 'Catalina Island',
      description:
        'Catalina Island lies thirty-five kilometers off the coast of southern California. In its one small town, Avalon, there are few cars, and people get around on foot or in golf carts. William Wrigley, who made his fortune with chewing gum, bought most of the island in 1919. He built the round white Casino, which never saw any gambling: it has a ballroom in which big bands played and a cinema with murals of the deep sea. Tiles from the island’s own clay decorate fountains, benches and steps. Bison wander over the hills; the first were brought for a film in the 1920s and were simply left behind. A small native fox lives here too. In the kelp forests off the shore shine bright orange garibaldi fish.',
    },
    USBAR: {
      name: 'Bar Harbor',
      description:
        'Bar Harbor lies on Mount Desert Island on the coast of Maine, at the edge of Acadia National Park. Samuel de Champlain named the island in 1604 for its bare granite summits. In the late nineteenth century wealthy families built summer cottages here that were really palaces; a great fire in 1947 destroyed many of them. John D. Rockefeller Jr. gave the park its gentle carriage roads and stone bridges, on which no car is allowed. From the top of Cadillac Mountain, for part of the year, you can be the first in the country to see the sun rise. At low tide a bar of gravel, which gave the town its name, leads across to a small wooded island. Lobster is served at simple tables by the water, and wild blueberries fill the pies.',
    },
    USBOS: {
      name: 'Boston',
      description:
        'Boston was founded by Puritans in 1630 and became the cradle of the American Revolution. A red line in the pavement, the Freedom Trail, leads for four kilometers past the places where it began: the meeting house from which men went to throw the tea into the harbor in 1773, the home of Paul Revere, and the church where two lanterns warned of the British. At its end lies the frigate Constitution, launched in 1797 and still in service.\n\nGas lamps burn on Beacon Hill, swan boats glide across the pond of the Public Garden, and the North End smells of garlic and coffee. Harvard, the oldest university of the country, stands across the Charles River. Bowls of clam chowder and a baseball park of 1912 with a tall green wall are sacred to everyone. Salem and Lexington lie close by.',
    },
    USCHS: {
      name: 'Charleston',
      description:
        'Charleston lies between two rivers on the coast of South Carolina. Founded in 1670, it became one of the richest towns of the colonies through rice and indigo, and through the work of enslaved people: a great share of all Africans brought to North America came ashore here, and a museum on a former wharf tells their story. On the Battery, houses with deep porches look out to Fort Sumter, where the first shots of the Civil War fell in April 1861. Church towers still rise above all other buildings. Rainbow Row shines in pastel colors, and gardens hide behind iron gates. Women weave baskets of sweetgrass as their Gullah forebears did, and shrimps with creamy maize grits are on every table. Plantations with oaks and moss lie along the Ashley River.',
    },
    USDUT: {
      name: 'Dutch Harbor',
      description:
        'Dutch Harbor lies in Unalaska, in the middle of the Aleutian Islands, a chain of treeless green volcanoes between the Bering Sea and the Pacific. The Unangan have lived on this stormy coast for some nine thousand years and hunted whales and seals in swift skin kayaks. The Russians came for sea otter fur, and the Church of the Holy Ascension, finished in 1896, is one of the oldest cathedrals they left in Alaska. In June 1942 Japanese planes bombed the harbor, and bunkers still look out over the bay. More fish is landed here than almost anywhere else in the country, and the crab boats are known from television. Bald eagles sit on every roof, and in summer the hills are full of orchids and lupins.',
    },
    USEYW: {
      name: 'Key West',
      description:
        'Key West is the end of the road: from Miami the Overseas Highway runs over forty-two bridges to this small island, closer to Cuba than to the nearest shopping mall. Salvaging wrecks on the reef once made it the richest town in Florida per head. Wooden houses with shutters and gingerbread trim stand under palms, and roosters walk where they please. In one of them Ernest Hemingway lived in the 1930s; dozens of cats, many with six toes, still own the place. President Truman had his winter White House a few streets away. A painted buoy marks the southernmost point, key lime pie is the island’s sweet, and every evening people gather on Mallory Square, with jugglers and musicians, to applaud the sunset.',
    },
    USFLL: {
      name: 'Fort Lauderdale',
      description:
        'Fort Lauderdale is called the Venice of America, for more than two hundred kilometers of waterways wind through it, lined with palms, villas and yachts. Yellow water taxis are the nicest way to get around. The town takes its name from a fort built in the war against the Seminole people in 1838. The first family to settle ran a trading post by the New River; the house of Frank and Ivy Stranahan, from 1901, still stands. Las Olas Boulevard leads past galleries and cafés to a wide beach with a wavy white wall. The Bonnet House, an artist’s home in a grove between lagoon and ocean, is known for its orchids and its old tropical garden. Inland begin the Everglades, a slow river of grass fifty miles wide, where alligators lie in the sun.',
    },
    USGB1: {
      name: 'Glacier Bay',
      description:
        'Glacier Bay was a valley full of ice when George Vancouver sailed past in 1794. Since then the glaciers have drawn back by about a hundred kilometers, faster than any others on record, and left a fjord in which life is starting anew. A cruise up the bay is a journey back in time, from spruce forests at the entrance to young alders and moss, and finally to bare rock and ice. At Margerie Glacier a wall of blue ice stands more than seventy meters above the water; now and then a piece breaks off with a crack that the Tlingit call white thunder. This is their homeland. Humpback whales, sea otters, mountain goats and bears live along its shores. It is a national park and a World Heritage site, and rangers come aboard to explain it.',
    },
    USHNL: {
      name: 'Honolulu',
      description:
        'Honolulu means sheltered harbor, and its bay on the island of Oʻahu made it the capital of the Hawaiian kingdom. In the ʻIolani Palace, which had electric light before the White House, the last queen, Liliʻuokalani, was held prisoner in 1895 after her overthrow; her song Aloha ʻOe is known all over the world. At Waikīkī, where chiefs once rode the waves on wooden boards, a bronze Duke Kahanamoku spreads his arms in greeting.\n\nBehind the beach rises the crater of Diamond Head, with a path to the rim. Pearl Harbor, attacked on 7 December 1941, is a place of silence: a white memorial spans the sunken Arizona. On the north shore winter waves can grow higher than houses. Music, flower garlands and the word aloha belong to daily life.',
    },
    USHNS: {
      name: 'Haines',
      description:
        'Haines lies near the upper end of the Lynn Canal, one of North America’s deepest fjords, between forests and the jagged Cathedral Peaks. For the Chilkat Tlingit it was the start of a trading route to the interior, and they are famous for their robes of mountain goat wool with patterns of eyes and animals. Around the parade ground stand the white officers’ houses of Fort Seward, the first permanent army post in Alaska; in one of its halls, artists carve totem poles. Each autumn thousands of bald eagles gather along the Chilkat River, where warm springs keep the water open and late salmon are easy to catch. Bears fish in the Chilkoot. The town also has a museum that is devoted to hammers alone.',
    },
    USHOM: {
      name: 'Homer',
      description:
        'Homer calls itself the end of the road and the halibut capital of the world. The road in question runs right out into Kachemak Bay, on a narrow spit of gravel seven kilometers long, with fishing boats, wooden shops on stilts and a pub in an old cabin with a lighthouse tower. Across the water glaciers hang between the mountains of Kachemak Bay State Park, and boats go to Halibut Cove, a hamlet of artists on boardwalks, and to Seldovia with its Russian church. Brown bears dig for clams and fish for salmon on the far side of Cook Inlet, and small planes take visitors to watch. Sea otters float on their backs, eagles are everywhere, and fireweed turns the hills above the town pink in summer.',
    },
    USIS1: {
      name: 'Icy Strait Point',
      description:
        'Icy Strait Point lies beside Hoonah, the largest Tlingit village in Alaska, on Chichagof Island. The ancestors of the Huna people lived in Glacier Bay until the ice advanced and drove them out in the eighteenth century; they found new homes across the strait. A salmon cannery of 1912, red on its piles above the beach, is now a museum with the old machines in place, and the whole port belongs to the native corporation. In a clan house, dancers in button blankets tell of Raven and Eagle. Humpback whales feed off the point all summer, often close to the shore. The island has more brown bears than people, and paths lead through a forest of mossy spruce and hemlock where it is wise to make a little noise.',
    },
    USJNU: {
      name: 'Juneau',
      description:
        'Juneau is the capital of Alaska, though no road leads to it: mountains and an ice field of 3,900 square kilometers lie behind, the sea in front. In 1880 the Tlingit chief Kowee showed two prospectors, Joe Juneau and Richard Harris, where to find gold, and mines later ran deep under the slopes. Wooden stairs serve as streets, and saloons recall the miners. A tramway climbs through the rainforest to Mount Roberts.\n\nTwenty kilometers from the center, the Mendenhall Glacier ends in a lake, next to a waterfall and a stream where red salmon spawn and black bears come to dine. Humpback whales return each summer to the waters north of the town and sometimes hunt together, blowing rings of bubbles around the herring. Patsy Ann, a deaf dog who greeted every ship in the 1930s, still sits on the quay in bronze.',
    },
    USKON: {
      name: 'Kona',
      description:
        'Kona lies on the dry and sunny side of Hawaiʻi, the largest and youngest of the islands. Kailua, its main village, was the last home of King Kamehameha, who united the kingdom; his temple by the bay has been restored. Across the road stand Huliheʻe Palace and the first Christian church of the islands, built of lava and coral in the 1830s. On the slopes above, in morning sun and afternoon clouds, grows coffee that is known everywhere. Further south lies Puʻuhonua o Hōnaunau, where those who had broken a sacred law could find mercy behind a great wall. At Kealakekua, where James Cook died in 1779, spinner dolphins rest in the bay. Manta rays come to the lights at night, and Kīlauea smokes on the other side of the mountains.',
    },
    USKTN: {
      name: 'Ketchikan',
      description:
        'Ketchikan is the first town of Alaska on the way north, and people here measure the rain in meters. It clings to the shore below steep forests, and many of its streets are wooden stairs and boardwalks. Canneries made it the salmon capital of the world, and every summer the fish still leap up the creek in the middle of town. Along this stream, on stilts, stand the colorful houses of Creek Street, where Dolly Arthur and other ladies once received the fishermen and lumberjacks. Nowhere are there more totem poles: at Totem Bight and Saxman they stand in clearings by the sea, and the oldest are kept in a quiet museum. In Misty Fjords, float planes and boats slip between granite walls almost a thousand meters high.',
    },
    USLAH: {
      name: 'Lahaina',
      description:
        'Lahaina, on the west coast of Maui, was the royal seat of the Hawaiian kingdom in the early nineteenth century and a noisy port of whaling ships and missionaries. In August 2023 a fire driven by a storm destroyed most of the historic town and took many lives, and its people are building it up again. The great banyan tree by the harbor, planted in 1873, was burned but put out new leaves. Visitors are asked to come with respect. Between December and April thousands of humpback whales fill the channel off the coast, and their leaps can be seen from land. To the north lie the beaches of Kāʻanapali and Kapalua, inland the green ʻĪao Valley with its needle of rock, and high above the clouds the crater of Haleakalā.',
    },
    USLAX: {
      name: 'Los Angeles',
      description:
        'Los Angeles began in 1781 with forty-four settlers from Mexico and a very long name that meant the town of Our Lady the Queen of the Angels. Its port at San Pedro, with the battleship Iowa on the waterfront, was dug out of mud flats and is now the busiest of the country. Sunshine and space brought the film makers around 1910, and on Hollywood Boulevard stars are set in the pavement and hand prints in the cement, below the white letters on the hill.\n\nThe city is many places in one. At Santa Monica a Ferris wheel turns above the Pacific, in Venice skaters and street musicians share the path, and the Getty Center looks down on it all from its terraces of pale stone. Tacos, Korean barbecue and noodles from everywhere taste best from a small place with a long line. In downtown asphalt pits, mammoths were found.',
    },
    USNIJ: {
      name: 'Nawiliwili',
      description:
        'Nawiliwili is the harbor of Kauaʻi, the oldest and greenest of the large Hawaiian islands. It lies beside Kalapakī, a sheltered beach at the foot of the Hāʻupu ridge, not far from the small town of Līhuʻe. Rain has been at work here for five million years. In the middle of the island stands Waiʻaleʻale, one of the wettest places on earth, and from its slopes rivers run past ferns and taro fields to the sea. Waimea Canyon is more than a kilometer deep, glowing red and green, and on the north-west coast the cliffs of Nā Pali rise like the folds of a curtain. An old story says that the menehune, a shy people of craftsmen, built the wall of the fishpond near the harbor in one night. Roosters are everywhere.',
    },
    USNPO: {
      name: 'Newport',
      description:
        'Newport lies at the mouth of Narragansett Bay in Rhode Island. It was founded in 1639 by people who sought freedom of belief, and the oldest synagogue in the country, from 1763, still stands among streets of colonial houses. In the Gilded Age around 1900 the richest families of New York spent their summers here, in what they called cottages. The Breakers, built for Cornelius Vanderbilt, has seventy rooms, a hall like an Italian palazzo and taps for hot and cold sea water. The Cliff Walk runs for more than five kilometers between the lawns of these houses and the ocean. For over fifty years the America’s Cup was sailed off the coast. In 1965 Bob Dylan plugged in his guitar at the folk festival, and nothing was the same again.',
    },
    USNYC: {
      name: 'New York',
      description:
        'New York greets those who come by sea as it greeted millions before them. The ship sails under the Verrazzano-Narrows Bridge and past the Statue of Liberty, a gift from France, while the towers of Manhattan grow out of the water. At Ellis Island some twelve million immigrants waited for their first day in America.\n\nThe Dutch bought the island in 1626 and built a wall, after which Wall Street is named. Today you can cross the Brooklyn Bridge on foot, ride up the Empire State Building of 1931, get lost among pictures in the Metropolitan Museum and row a boat in Central Park. Two square pools mark where the Twin Towers stood. Broadway sings every evening, Harlem swings, and each quarter cooks as its people did at home. It never gets quiet, and that is why everyone comes.',
    },
    USPEF: {
      name: 'Port Everglades',
      description:
        'Port Everglades is the harbor of Fort Lauderdale and one of the busiest cruise ports in the world. It was a lake called Mabel until 1928, when a channel was opened to the ocean; President Coolidge was asked to set off the explosives from Washington, pressed the button, and nothing happened. Manatees like the warm water around the power station in winter. Beaches begin just outside the gates, and in the state park between the port and the shore, turtles nest and mangroves shelter herons. Miami, with the pastel hotels of its Art Deco district and the Cuban coffee of Little Havana, is less than an hour to the south. To the west lie the Everglades, where flat boats with great propellers slide over the grass.',
    },
    USPWM: {
      name: 'Portland',
      description:
        'Portland stands on a peninsula in Casco Bay on the coast of Maine. It has burned to the ground more than once; after the great fire of 1866 it was rebuilt in brick, and the warehouses of the Old Port now hold galleries, bakeries and restaurants between cobbled streets and working wharves, where lobster traps are still piled up. The poet Longfellow grew up in a house on the main street. Portland Head Light, first lit in 1791 on the order of George Washington, is one of the most beautiful lighthouses in the country, white above dark rocks. An observatory tower of 1807 once told merchants with flags which ships were coming in. Ferries and the mail boat visit the islands of the bay, and Freeport has shops that never close.',
    },
    USSAN: {
      name: 'San Diego',
      description:
        'San Diego lies on a wide bay just north of Mexico, and its mild weather hardly changes all year. Juan Rodríguez Cabrillo landed here in 1542, the first European on this coast, and in 1769 a Franciscan founded the first of California’s missions. The waterfront has old and new ships side by side, among them the Star of India of 1863, which still sets sail, and the aircraft carrier Midway. In Balboa Park, Spanish-style palaces built for a world’s fair in 1915 hold museums, next to one of the best zoos in the world. The Hotel del Coronado, a white wooden castle with red turrets, stands on the beach across the bay. At La Jolla seals doze on the sand, and fish tacos are eaten everywhere.',
    },
    USSBA: {
      name: 'Santa Barbara',
      description:
        'Santa Barbara lies between the Pacific and a wall of mountains, and it looks as if it had been brought over from Andalusia. After an earthquake in 1925 its people decided to rebuild in one style, with white walls, red tiles and arcades. The clock tower of the courthouse gives the best view over the roofs. The mission, founded in 1786 and still in the hands of the Franciscans, is called the queen of the California missions. Before them the Chumash lived here and crossed to the Channel Islands in boats of planks sewn together. Stearns Wharf, built in 1872, reaches out into the bay with seafood stalls and pelicans. Behind the coast lie the vineyards of the Santa Ynez Valley and a Danish village with windmills.',
    },
    USSEA: {
      name: 'Seattle',
      description:
        'Seattle lies between Puget Sound and Lake Washington, with snow-capped Mount Rainier on the horizon on days when the clouds lift. It is named after Siʼahl, a chief of the Duwamish and Suquamish. A fire in 1889 burned the center; the new streets were built one floor higher, and the old shopfronts can still be visited underground. At Pike Place Market, open since 1907, fishmongers throw salmon through the air. The Space Needle, 184 meters high, was drawn for the world’s fair of 1962 like a flying saucer on a tripod, and beside it lies a garden of colored glass. Jimi Hendrix was born here, and a whole generation wore flannel shirts for the city’s bands. Ferries, salmon ladders and strong coffee are part of every day.',
    },
    USSFO: {
      name: 'San Francisco',
      description:
        'San Francisco covers more than forty hills at the end of a peninsula, and ships come in under the Golden Gate Bridge, which has shone in orange above the fog since 1937. Gold turned the village into a city within months of 1848; the hulls of ships left by their crews still lie below the financial district. The earthquake and fire of April 1906 destroyed most of it, but the people built it up again at once.\n\nCable cars have climbed the steepest streets since 1873. They pass Chinatown, the oldest in North America, painted Victorian houses and the bends of Lombard Street. Sea lions bark at Pier 39, and out in the bay lies Alcatraz, the prison that no one is sure anybody escaped from. Beat poets and flower children once made this their home. Sourdough bread and crab belong together here, and across the bridge stand redwoods older than the city.',
    },
    USSIT: {
      name: 'Sitka',
      description:
        'Sitka faces the open Pacific on Baranof Island, with dozens of small wooded islands before it and the cone of an extinct volcano, Mount Edgecumbe, on the horizon. The Tlingit fought the Russians here in 1802 and 1804, and the battlefield is now a park where totem poles stand along a path through the rainforest. Under the name of New Archangel it was the capital of Russian America, and on Castle Hill, on 18 October 1867, the flag was lowered and Alaska became American. St. Michael’s Cathedral, with its green onion dome, was rebuilt after a fire and has kept its icons. Injured eagles are nursed at a raptor center, orphaned bears live in old tanks of a pulp mill, and sea otters play in the kelp.',
    },
    USSWD: {
      name: 'Seward',
      description:
        'Seward lies at the head of Resurrection Bay, which a Russian trader named when he found shelter there on an Easter Sunday. The town is called after William Seward, the secretary of state who bought Alaska in 1867 for two cents an acre and was laughed at for it. Here the Alaska Railroad begins, one of the great scenic lines of the world, and the famous Iditarod dog trail had its start. Kenai Fjords National Park is just outside: boats pass puffins, sea lions and orcas on the way to glaciers that break off into the sea, and a path leads right up to Exit Glacier, past signs that mark where the ice stood in earlier years. On the Fourth of July people race up Mount Marathon and slide back down.',
    },
    UYMVD: {
      name: 'Montevideo',
      description:
        'Montevideo, the relaxed capital of Uruguay, lies on the Río de la Plata, and its people stroll along the Rambla, a promenade of more than twenty kilometers, with a flask of hot water under one arm and a gourd of mate in the hand. The old town on its point was founded in the 1720s as a Spanish fortress. A single gate of the walls is left on the Plaza Independencia, below the strange tower of the Palacio Salvo. In the iron hall of the port market, meat sizzles on great grills. The tango La Cumparsita was first played here, and candombe, the drumming of the descendants of African slaves, rolls through the streets on Sundays. In 1930 the city held and won the first football World Cup.',
    },
    UYPDP: {
      name: 'Punta del Este',
      description:
        'Punta del Este is a narrow point of land where the Río de la Plata ends and the Atlantic begins. On one side lies the calm Playa Mansa, on the other the wild Playa Brava, where five giant concrete fingers have reached out of the sand since 1982. In the harbor, sea lions wait for scraps from the fishermen, and many more live on the Isla de Lobos, one of the largest colonies in South America. The lighthouse of 1860 stands among low houses and hydrangeas. West of the town the painter Carlos Páez Vilaró spent decades building Casapueblo, a white house without a straight line, where a poem to the sun is read every evening. José Ignacio, further up the coast, is a quiet village with a lighthouse of its own.',
    },
    VGRAD: {
      name: 'Road Town',
      description:
        'Road Town is the small capital of the British Virgin Islands, on the south coast of Tortola. On Main Street stand wooden West Indian houses, an old prison and a post office with arcades, and a garden keeps the plants of the islands. A ridge of green hills runs along Tortola; from its highest point, Sage Mountain, with a rest of old forest, you see most of the sixty islands of the group. Pirates hid here, and Norman Island is said to have been the model for Treasure Island. Today the channel named after Francis Drake is one of the finest places in the world to sail. At The Baths on Virgin Gorda, granite boulders as large as houses form pools and grottoes by the beach. Cane Garden Bay has white sand and old rum.',
    },
    VICZB: {
      name: 'Cruz Bay',
      description:
        'Cruz Bay is the friendly little harbor town of St. John, the smallest and quietest of the main U.S. Virgin Islands. Nearly two thirds of the island are a national park, for which Laurance Rockefeller gave the land in 1956. Paths lead through dry forest to hidden coves, to pictures that the Taíno scratched into the rock beside a pool, and to the windmill and boiling house of the Annaberg plantation, where sugar was made by enslaved people. In 1733 they rose up and held the island for about six months, in one of the earliest great revolts in the Americas. Trunk Bay, with its bright sand, has a trail under water, with signs for snorkelers among the coral. Wild donkeys and goats have the right of way.',
    },
    VISTT: {
      name: 'St. Thomas',
      description:
        'Charlotte Amalie, the capital of St. Thomas, lies around a deep harbor with green hills on three sides. Denmark took the island in 1666 and named the town after its queen; in 1917 the United States bought it with its neighbors for twenty-five million dollars in gold. People still drive on the left. Long stone warehouses, once full of sugar, rum and perhaps the goods of pirates, are now arcades of shops. Red Fort Christian is the oldest building, and flights of stairs called step streets climb to a watchtower. The synagogue of 1833 has sand on its floor. The painter Camille Pissarro was born a few doors away. Over the ridge lies Magens Bay, a heart of calm water with more than a kilometer of white sand.',
    },
    VISTX: {
      name: 'St. Croix',
      description:
        'St. Croix is the largest of the U.S. Virgin Islands and was once covered with sugar cane; ruined windmills still stand on its hills. Columbus sent men ashore at Salt River in November 1493, and the people who lived there drove them off. The French, the Knights of Malta and from 1733 the Danes held the island. Two towns remain from their days. Christiansted has a yellow fort, arcades and a boardwalk, and the young Alexander Hamilton worked there as a clerk. In Frederiksted, where ships tie up, the enslaved people demanded and won their freedom on 3 July 1848. Seahorses live under its pier. Off the north-east coast lies Buck Island, with an underwater trail through a reef of elkhorn coral. At night a bay glows when it is stirred.',
    },
    VNDAD: {
      name: 'Da Nang',
      description:
        'Da Nang lies in the middle of Vietnam, between a long beach and the Marble Mountains, five hills full of caves, shrines and stone carvers. A dragon of steel carries a road across the river and breathes fire on weekend evenings. In its museum stand gods and dancers of the Cham, a Hindu people who ruled this coast for a thousand years; their ruined brick towers at My Son lie in a green valley inland.\n\nHalf an hour to the south is Hoi An, a trading port that fell asleep when its river silted up. Its yellow houses, Chinese halls and covered Japanese bridge are lit by silk lanterns at night. To the north, over a pass high above the sea, lies Hue with the citadel and tombs of the last emperors. All three places are World Heritage sites.',
    },
    VNNHA: {
      name: 'Nha Trang',
      description:
        'Nha Trang lies on one of Vietnam’s finest bays, with a curved beach of six kilometers, palms and mountains behind it. At the river’s mouth stand the Po Nagar towers, which the Cham people built of brick between the eighth and the thirteenth century for the goddess of the land; they still burn incense to her. A large white Buddha sits on a hill above the Long Son pagoda. Alexandre Yersin, the Swiss-born doctor who discovered the plague bacillus, spent half his life here among the fishermen, and a small museum shows his instruments. Boats visit the islands in the bay with their corals. In the market there are dried squid, dragon fruit and coffee, and people bathe in warm mud outside the town.',
    },
    VNPHU: {
      name: 'Phu My',
      description:
        'Phu My lies on a river about two hours from Ho Chi Minh City, which many of its people still call Saigon. Millions of motorbikes flow through the metropolis like a river. The French left a cathedral of red brick, a post office with a vaulted hall, an opera house and boulevards with tall trees. In the Reunification Palace time stopped on 30 April 1975, when a tank broke through its gate and the war was over; the War Remnants Museum shows what it meant.\n\nIn the pagoda of the Jade Emperor the air is thick with incense, and in Ben Thanh market you can buy lacquer, silk and bowls of noodle soup with fresh herbs. At Cu Chi, visitors crawl through tunnels in which soldiers lived for years. Vung Tau, closer to the port, is a seaside town with a statue of Christ on a hill.',
    },
    VUCPB: {
      name: 'Champagne Bay',
      description:
        'Champagne Bay lies on the north-east coast of Espiritu Santo, the largest island of Vanuatu. It is a perfect half-moon of white powdery sand below a green wall of palms and forest. At low tide you see where the name comes from: gas from the volcanic rock rises through the shallow water in fine bubbles. The villagers of Hog Harbour look after the bay, and when a ship comes, they put up stalls in the shade with coconuts, grilled fish, woven baskets and shells, and children sing. The island has other wonders close by. Fresh water wells up through limestone to form deep blue pools in the jungle, where you can swim from a rope swing, and wild cattle gave the nearest settlements their good beef.',
    },
    VULU1: {
      name: 'Luganville',
      description:
        'Luganville, on the south coast of Espiritu Santo, is the second town of Vanuatu: one very wide street with trading stores and a market by the river. The Americans laid it out in 1942, when some hundred thousand troops were stationed here at a time. The experiences of one of them, James Michener, became Tales of the South Pacific, and later a musical. When the war was over they offered their trucks, bulldozers and crates of cola to the colonial governments at a low price, and when nobody paid, they drove everything into the sea. At Million Dollar Point it still lies there, overgrown with coral. Nearby rests the President Coolidge, a liner that struck mines in October 1942 and is one of the largest wrecks that divers can reach.',
    },
    VUMYI: {
      name: 'Mystery Island',
      description:
        'Mystery Island, or Inyeug, is a tiny island off Aneityum, the most southerly inhabited one of Vanuatu. Nobody lives on it, because the people of Aneityum believe that spirits walk there at night. By day it is all theirs: when a ship arrives, they come over in boats, play string band music, braid hair and sell carvings and coconuts. You can walk right around the island in less than an hour, on white sand and under palms and pandanus trees. A grass airstrip, made in the Second World War, runs through the middle. The lagoon is a marine reserve in which turtles graze. Queen Elizabeth II came ashore here in 1974, and some say that she gave the island its English name. Across the water, whalers’ pots and a ruined mission church recall the past.',
    },
    VUSON: {
      name: 'Espiritu Santo',
      description:
        'Espiritu Santo, which everyone calls Santo, is the largest island of Vanuatu. The Portuguese navigator Pedro Fernandes de Queirós landed in its great northern bay in 1606, believed that he had found the southern continent, and named it after the Holy Spirit. Steep mountains and thick forest cover the west. Down the eastern side runs a road past coconut plantations, cattle and villages with woven walls. Women of the Banks Islands, who have settled here, stand up to their waists in water and make music with their hands, slapping and scooping it in deep and bright tones. At Riri and Matevulu, clear blue holes lie in the forest and can be reached by canoe. Cocoa and kava are the crops, and every village has its own word for welcome.',
    },
    VUVLI: {
      name: 'Port Vila',
      description:
        'Port Vila, the capital of Vanuatu, lies around a bay on the island of Efate. Until 1980 Britain and France ruled the islands together, with two languages, two police forces and two kinds of prison, and people called it the pandemonium. The French left their bread, and the English their cricket. More than a hundred languages are spoken in the country, and Bislama, a cheerful pidgin, joins them all. In the market hall, women in bright wide dresses sell flowers, taro and laplap, a pudding baked in banana leaves. The national museum explains slit drums, pigs’ tusks and the art of drawing endless figures in the sand. At Mele the Cascades tumble into turquoise pools, and glass-bottomed boats cross a lagoon of coral.',
    },
    WSAPW: {
      name: 'Apia',
      description:
        'Apia, the capital of Samoa, lines a harbor on the green north coast of Upolu. In 1889 warships of three great powers lay here, ready to fight over the islands, when a cyclone wrecked nearly all of them. That same year Robert Louis Stevenson arrived. The Samoans called him Tusitala, the teller of tales, and when he died in 1894 they cut a path overnight to carry him to the top of Mount Vaea; his house, Vailima, is a museum. Life follows faʻa Samoa, the Samoan way: families gather in open houses with round roofs, every village has its chiefs, and in the evening a conch shell calls to prayer. At To Sua, a ladder leads down into a deep pool of sea water in the garden-like coast. Breadfruit and pork are baked on hot stones.',
    },
    YUKOT: {
      name: 'Bay of Kotor',
      description:
        'The Bay of Kotor winds almost thirty kilometers into the mountains of Montenegro, through a chain of basins joined by narrow straits. At the tightest of them, Verige, chains were once stretched across the water to stop pirates. Beyond it lie Perast and its two islets. One, with cypresses, carries an old abbey. The other was made by people: after fishermen had found a picture of the Virgin on a rock in 1452, they sank stones and old boats there until there was room for a church, and every year on 22 July the men of Perast still row out and add more. Baroque palaces and a tall bell tower recall the captains who taught Peter the Great’s officers to sail. In spring the heights are white with snow while roses bloom by the shore.',
    },
  }),
};

/** A port's description, or an empty string for a port that the table lacks. */
export const getPortDescription = (portCode: string | null | undefined): string =>
  PORTS.ports[portCode ?? '']?.description ?? '';
