/**
 * All of these tables together. What is not here, the props package has; of these props one look and one angle are enough:
 * Road: bus delivery-truck ambulance fire-engine tractor motor-scooter motorcycle kick-scooter skateboard oncoming-automobile oncoming-bus
 *   construction children-crossing stop-sign no-entry warning fuel-pump postbox police-car-light fountain ladder wood brick
 * Sky: airplane rocket flying-saucer parachute kite rainbow cloud cloud-with-rain sun-behind-cloud crescent-moon comet tornado snowflake
 *   high-voltage
 * Water: sailboat speedboat canoe ship anchor ring-buoy fishing-pole hook fish tropical-fish blowfish shark octopus crab turtle water-wave
 *   spiral-shell
 * Farm: rooster baby-chick hatching-chick goose turkey cow ox goat horse donkey honeybee nest-with-eggs ear-of-corn sheaf-of-rice carrot potato
 *   leafy-green seedling axe pick bucket
 * Other animals: rabbit monkey frog snail snake hedgehog penguin parrot peacock owl wolf tiger elephant crocodile butterfly lady-beetle spider
 * Station and hotel: ticket admission-tickets metro high-speed-train locomotive railway-track luggage bellhop-bell passport-control
 * Palace: folding-hand-fan crown gem-stone prayer-beads abacus amphora teapot red-paper-lantern dragon dragon-face moon-cake peach
 * Wedding and table: bouquet rose red-envelope firecracker confetti-ball party-popper wrapped-gift clinking-glasses bottle-with-popping-cork
 *   dumpling steaming-bowl fork-and-knife-with-plate
 * Stage: microphone guitar violin trumpet saxophone drum long-drum accordion musical-keyboard musical-notes mirror-ball clapper-board
 *   performing-arts
 * Spook: ghost jack-o-lantern spider-web skull crystal-ball magic-wand eye hole fire collision dashing-away droplet sweat-droplets
 * Police: magnifying-glass-tilted-left identification-card card-file-box key old-key locked unlocked chains camera megaphone loudspeaker
 *   balance-scale
 * Sport: soccer-ball basketball volleyball badminton ping-pong boxing-glove goal-net bullseye trophy sports-medal 1st-place-medal stopwatch
 *   running-shoe skis sled
 * To wear and to wave: top-hat womans-hat graduation-cap billed-cap rescue-workers-helmet military-helmet sunglasses goggles diving-mask umbrella
 *   water-pistol bow-and-arrow shield boomerang yo-yo feather
 */
export { BEASTS } from './tale-beasts';
export { BIRDS } from './tale-birds';
export { CABIN } from './tale-cabin';
export { COSTUMES } from './tale-costumes';
export { COURT } from './tale-court';
export { CRITTERS } from './tale-critters';
export { EFFECTS } from './tale-effects';
export { FEAST } from './tale-feast';
export { FIELDS } from './tale-fields';
export { FLIGHT } from './tale-flight';
export { GUARD } from './tale-guard';
export { HALLS } from './tale-halls';
export { HOTEL } from './tale-hotel';
export { MAGIC } from './tale-magic';
export { MONSTERS } from './tale-monsters';
export { PENGUINS } from './tale-penguins';
export { POLICE } from './tale-police';
export { RIVER } from './tale-river';
export { RUNNER } from './tale-runner';
export { SHOW } from './tale-show';
export { SPOOK } from './tale-spook';
export { SPORT } from './tale-sport';
export { STREET } from './tale-street';
export { TOY_ARMS } from './tale-toys';
export { TREASURES } from './tale-treasures';
export { VEHICLES } from './tale-vehicles';
export { WEAR } from './tale-wear';
export { WEDDING } from './tale-wedding';
