import type { Position } from '@/rules/distance';

import { ROUTING_URL, TILES_URL } from './settings';

/** Bundled with the app, so that the map opens offline. Only the tiles and the route need a network. */
const LEAFLET = {
  styles: fileText('leaflet/dist/leaflet.css'),
  script: fileText('leaflet/dist/leaflet.js').replace(/\n\/\/# sourceMappingURL=.*/, ''),
};

const STYLES = `
* { margin: 0; padding: 0 }
html, body, #map { width: 100%; height: 100% }
.leaflet-container { background: #E9DBB8 }
.leaflet-control-zoom { display: none }
.leaflet-control-attribution { font-size: 7px; opacity: 0.4 }
.route-info {
  display: none; position: absolute; top: 8px; right: 8px; z-index: 999; padding: 6px 10px; border-radius: 8px;
  background: rgba(62,39,35,0.9); color: #E8D48B; font: bold 11px sans-serif
}
.dot { border: 3px solid white; border-radius: 50%; box-sizing: border-box; width: 100%; height: 100% }
`;

/** Written in ES5, because old phones have old web views. */
export const createMapScript = ({ latitude, longitude }: Position, minutes: string): string => `
var site = [${latitude}, ${longitude}];
var map = L.map('map', { zoomControl: false }).setView(site, 14);
L.tileLayer('${TILES_URL}/rastertiles/voyager/{z}/{x}/{y}.png', { attribution: '© OSM' }).addTo(map);
function dot(at, size, color, shadow) {
  var html = '<div class="dot" style="background:' + color + ';box-shadow:' + shadow + '"></div>';
  var icon = L.divIcon({ className: '', html: html, iconSize: [size, size], iconAnchor: [size / 2, size / 2] });
  L.marker(at, { icon: icon }).addTo(map);
}
dot(site, 20, '#F44336', '0 2px 8px rgba(0,0,0,0.4)');
function showRoute(user, route) {
  var line = route.geometry.coordinates.map(function (point) { return [point[1], point[0]]; });
  L.polyline(line, { color: '#4285F4', weight: 4, opacity: 0.8 }).addTo(map);
  map.fitBounds(L.latLngBounds([user, site]).pad(0.15));
  var km = Math.round(route.distance / 1000);
  var info = document.getElementById('info');
  info.textContent = (km > 0 ? km + ' km · ' : '') + Math.round(route.duration / 60) + ' ${minutes}';
  info.style.display = 'block';
}
if (navigator.geolocation) {
  navigator.geolocation.getCurrentPosition(function (position) {
    var user = [position.coords.latitude, position.coords.longitude];
    dot(user, 14, '#4285F4', '0 2px 6px rgba(0,0,0,0.4)');
    fetch('${ROUTING_URL}/route/v1/driving/' + user[1] + ',' + user[0] + ';' + site[1] + ',' + site[0] +
      '?overview=full&geometries=geojson')
      .then(function (answer) { return answer.json(); })
      .then(function (answer) { if (answer.routes && answer.routes[0]) showRoute(user, answer.routes[0]); })
      .catch(function () {});
  }, function () {}, { enableHighAccuracy: false, timeout: 5000, maximumAge: 0 });
}
`;

/**
 * An HTML page with a map of the site, and the route to it when the position of the phone is available. `minutes` is the
 * translated abbreviation, such as "min".
 */
export const createRouteMapPage = (site: Position, minutes: string): string => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1,maximum-scale=1,user-scalable=no">
<style>${LEAFLET.styles}${STYLES}</style>
<script>${LEAFLET.script}</script>
</head>
<body><div id="map"></div><div id="info" class="route-info"></div><script>${createMapScript(site, minutes)}</script></body>
</html>`;
