-- The map as players see it: a camera over the land, things that come and go with it, names, and what a press tells.
local screen, hub, files, texts, doors = require 'screen', require 'hub', require 'files', require 'texts', require 'doors'
local demo, land, armies = require 'map_demo', require 'map_land', require 'map_armies'
local Native, Engine = Native, Native.Engine
local Vector3, Objects, Clock, Input = Engine.Vector3, Engine.Objects, Engine.Clock, Engine.Input
local min, max, abs, floor = math.min, math.max, math.abs, math.floor
local map = {}

local words = ({
  en = {
    map = 'World map', what = 'Towns, woods and armies on the march',
    blue = 'the Blue League', red = 'the Red Crown', town = 'Town of %s', people = '%d people live here.',
    army = 'Army of %s', men = '%d men', way = 'On the march from %s to %s', fight = 'In battle!', follow = 'Follow',
    hint = 'Touch a town or an army',
  },
  zh = {
    map = '世界地图', what = '城镇、森林与行进中的军队',
    blue = '蓝色同盟', red = '赤冠王国', town = '%s的城镇', people = '有 %d 人住在这里。',
    army = '%s的军队', men = '%d 名士兵', way = '正从%s前往%s', fight = '交战中！', follow = '跟随',
    hint = '点一点城镇或军队',
  },
})[texts.language]
local isChinese = texts.language == 'zh'
local function named(town) return town.names[isChinese and 2 or 1] end
local sides = { 'blue', 'red' }

local kinds = {
  'oak', 'pine', 'grove', 'castle_red', 'castle_blue', 'hut_red', 'hut_blue', 'hut_cream', 'camp', 'hill', 'cloud', 'flowers', 'rock', 'sheep', 'wheat',
  'army_red', 'army_blue', 'grass',
}
-- Each stands its own way.
local turned = {}
for _, kind in ipairs({ 'oak', 'pine', 'grove', 'hut_red', 'hut_blue', 'hut_cream', 'camp', 'hill', 'rock', 'sheep', 'flowers', 'grass' }) do turned[kind] = true end
local Nearest, Farthest = 15, 1380
local SignReach = 34    -- of the screen's 1080, from a sign's middle
-- The distance up to which each level of detail goes.
local Levels = { 26, 62, 150, 330, 720 }

local root, canvas, camera, control, places, water, panel, chosen, follows
local hint             -- says what one can do, until it was done
local ways, report
local templates, pools, ready, started
local distance, wanted, level, shadowDistance
local isArriving       -- the first flight down, straight to its town
local pressed          -- where a finger went down, while it may still be a tap
local grip             -- two fingers on the land: their middle, and how far apart they are

-- Things of the land ---------------------------------------------------------------------------------------------------------

local function makeTown(town)
  local frame = screen.frame(places, 0, 0, 10, 10)
  local back = screen.picture(frame, 'pill', 'ink', 0, 0, 200, 38)
  screen.text(back, '', 22, 'white', 0, 1, 190, 36).style = Engine.FontStyle.Bold
  return frame.gameObject
end

local function makeBanner(side)
  local frame = screen.frame(places, 0, 0, 10, 10)
  screen.picture(frame, 'circle', 'white', 0, 0, 40, 40)
  screen.picture(frame, 'circle', side, 0, 0, 34, 34)
  screen.picture(frame, 'sword', 'white', 0, 0, 24, 24)
  return frame.gameObject
end

local stage = {}

function stage.make(kind, row, owner)
  local pool = pools[kind]
  local object = table.remove(pool)
  if not object then
    if kind == 'town' then object = makeTown()
    elseif kind:find('^banner') then object = makeBanner(kind:sub(8))
    else
      object = Objects.Copy(templates[kind])
      object.transform:SetParent(root.transform, false)
    end
  end
  object:SetActive(true)
  if kind == 'town' then
    local label = object:GetComponentInChildren(Engine.Label)
    label.text = named(owner)
    local width = label.preferredWidth + 34
    label.transform.parent.sizeDelta = Engine.Vector2(width, 38)
    label.transform.parent:GetComponent(Engine.Image).color = Engine.Palette.Get(sides[owner.side] .. '-dark')
  elseif turned[kind] then object.transform.localRotation = Engine.Rotation.Euler(0, row * 47 % 360, 0) end
  return object
end

function stage.drop(kind, object)
  object:SetActive(false)
  table.insert(pools[kind], object)
end

-- The way that lies before an army, on the ground.
local function drawWay(army)
  local line = ways[army.number]
  if not line then
    line = Engine.GameObject('Way'):AddComponent(Native.RouteLine)
    line.transform:SetParent(root.transform, false)
    ways[army.number], army.drawn, army.isMarked = line, nil, nil
  end
  if army.drawn ~= army.way then
    army.drawn = army.way
    line.points:Clear()
    for i = 1, army.last do line.points:Add(Vector3(army.way[i].x, 0.4, army.way[i].z)) end
    line:Build()
  end
  line:Follow(demo.tables.positions[3 * army.row - 2], demo.tables.positions[3 * army.row], army.at - 1)
  -- Many march on one road: the chosen way lies over the others, and all lie below names and signs.
  local isChosen = army == chosen
  if army.isMarked == isChosen then return end
  army.isMarked = isChosen
  local color = Engine.Palette.Get(isChosen and 'yellow' or sides[army.side])
  color.a = isChosen and 1 or 0.55
  line:Paint(color, isChosen and 0.008 or 0.0045, isChosen and -1 or -2)
end

-- Armies look the way they go, and run or fight.
local function turn()
  for _, army in ipairs(demo.armies) do
    local object = demo.objects[army.row]
    drawWay(army)
    if army.isTurned and object then
      army.isTurned = false
      object.transform.localRotation = Engine.Rotation.Euler(0, armies.facing(army), 0)
      local soldiers = object:GetComponentsInChildren(Native.GPUAnimationBaker.Engine.GpuAnimatorBehaviour)
      for i = 0, soldiers.Length - 1 do soldiers[i]:SetAnimatorState(army.foe and 3 or 2) end
    end
  end
end

-- The camera -----------------------------------------------------------------------------------------------------------------

-- Flat from near, where the land has a horizon; steep from afar, like a map.
local function pitch() return 36 + 32 * min(max(math.log(distance / Nearest) / math.log(40), 0), 1) end

--- Where the view through a point of the screen meets the ground.
local function ground(at)
  local ray = camera:ScreenPointToRay(Vector3(at.x, at.y, 0))
  return ray:GetPoint(-ray.origin.y / min(ray.direction.y, -0.05))
end

local function clamp(value, low, high) return low > high and (low + high) / 2 or min(max(value, low), high) end

-- From near nobody gets below the clouds.
local function northEnd(x) return min(land.depth - 0.37 * distance, land.border(x) - 70 + max(distance - 130, 0) * 1.5) end

-- Puts the camera so that it looks at a place, and fits its control to the distance: the land keeps to the finger.
local function look(x, z)
  local angle = math.rad(pitch())
  local back, side, ahead = math.cos(angle) * distance, 0.24 * distance, 0.37 * distance
  local west, east, south = side, land.width - side, ahead
  x = clamp(x, west, east)
  local north = northEnd(x)
  z = clamp(z, south, north)
  camera.transform:SetPose(Vector3(x, math.sin(angle) * distance, z - back), Engine.Rotation.Euler(pitch(), 0, 0))
  camera.nearClipPlane = distance * 0.1
  control.MIN_X, control.MAX_X = min(west, x), max(east, x)
  control.MIN_Z, control.MAX_Z = min(south, z) - back, max(north, z) - back
  if west > east then control.MIN_X, control.MAX_X = x, x end
  if south > north then control.MIN_Z, control.MAX_Z = z - back, z - back end
  control.rayPlaneZ = distance
  control.m_dragSpeed, control.m_addSpeed = Vector3(1, 0, 1 / math.sin(angle) ^ 2), Vector3(60, 0, 60)
  level = 6
  for i = 5, 1, -1 do if distance <= Levels[i] then level = i end end
  Engine.Quality.shadowDistance = distance * 1.5
  water:SetFloat('_Size', max(distance / 75, 0.7))
end

local function focus()
  local place = camera.transform.position
  return place.x, place.z + math.cos(math.rad(pitch())) * distance
end

-- Two fingers hold the land: what lies under their middle stays there.
local function pinch()
  if Input.touchCount < 2 then grip = nil return false end
  local a, b = Input.GetTouch(0).position, Input.GetTouch(1).position
  local now = { x = (a.x + b.x) / 2, y = (a.y + b.y) / 2, apart = max(((a.x - b.x) ^ 2 + (a.y - b.y) ^ 2) ^ 0.5, 40) }
  if grip then
    local held, x, z = ground(grip), focus()
    distance = clamp(distance * grip.apart / now.apart, Nearest, Farthest)
    look(x, z)
    local moved = ground(now)
    look(x + held.x - moved.x, z + held.z - moved.z)
  end
  grip, wanted, isArriving, pressed, follows = now, distance, false, nil, nil
  return true
end

local function zoom(seconds)
  if pinch() then return end
  local scrolled = Input.mouseScroll.y
  if scrolled ~= 0 then wanted, isArriving = clamp(wanted * 0.84 ^ scrolled, Nearest, Farthest), false end
  local x, z = focus()
  if abs(wanted / distance - 1) < 0.002 then return end
  -- What lies under the pointer stays there.
  local pointer = Input.mousePosition
  local before = ground(pointer)
  distance = distance * (wanted / distance) ^ min(seconds * 9, 1)
  look(x, z)
  if follows or isArriving then return end
  local after = ground(pointer)
  look(x + before.x - after.x, z + before.z - after.z)
end

-- What a press tells ---------------------------------------------------------------------------------------------------------

local function tell(thing)
  if panel then Objects.Destroy(panel.gameObject) end
  panel, chosen, follows, report = nil, thing, nil, nil
  if not thing then return end
  hint.gameObject:SetActive(false)
  panel = screen.picture(canvas, 'panel-large', 'white', 0, -750, 980, 320)
  panel.gameObject.layer = Engine.Layers.Number('UI')
  local isArmy, side = thing.row and thing.way ~= nil, sides[thing.side]
  screen.picture(panel, 'circle', side, -385, 20, 150, 150)
  screen.picture(panel, isArmy and 'sword' or 'home', 'white', -385, 20, 96, 96)
  local function line(text, size, color, y) return screen.text(panel, text, size, color, 90, y, 740, 80, Engine.Alignment.MiddleLeft) end
  line(isArmy and words.army:format(words[side]) or words.town:format(named(thing)), 48, 'ink', 90).style = Engine.FontStyle.Bold
  if not isArmy then
    line(words[side], 36, side .. '-dark', 8)
    line(words.people:format(thing.people), 36, 'slate', -56)
    return
  end
  line(words.men:format(thing.men), 36, side .. '-dark', 8)
  report = line('', 33, 'slate', -66)
  local button = screen.button(panel, words.follow, 'green', 350, 12, 220, 88, function()
    follows = thing
    wanted = min(wanted, 40)
  end)
  button.gameObject.layer = panel.gameObject.layer
end

-- A sign lies over roofs and names, so it is asked before them.
local function signAt(at)
  local best, nearest = nil, SignReach * Engine.Screen.width / 1080
  for _, army in ipairs(demo.armies) do
    local sign = demo.objects[army.label]
    if sign then
      local seen = camera:WorldToScreenPoint(sign.transform.position)
      local far = max(abs(seen.x - at.x), abs(seen.y - at.y))
      if far < nearest then best, nearest = army, far end
    end
  end
  return best
end

local function press(at)
  local army = signAt(at)
  if army then return tell(army) end
  local best, nearest = nil, 80
  local function try(thing, x, z, up)
    local seen = camera:WorldToScreenPoint(Vector3(x, 0, z))
    if seen.z < 0 then return end
    -- Both the thing and the name above it count.
    local far = max(abs(seen.x - at.x), max(seen.y - at.y, at.y - seen.y - up, 0))
    if far < nearest then best, nearest = thing, far end
  end
  for _, army in ipairs(demo.armies) do try(army, demo.tables.positions[3 * army.row - 2], demo.tables.positions[3 * army.row], 30) end
  nearest = min(nearest, 60)
  for _, town in ipairs(land.towns) do try(town, town.x, town.z, 80) end
  tell(best)
end

local function listen()
  local at = Input.mousePosition
  if Input.GetMouseButtonDown(0) then
    pressed = not Native.UITools.IsClickUI() and at or nil
    if pressed then wanted = distance end
  elseif pressed and (abs(at.x - pressed.x) > 18 or abs(at.y - pressed.y) > 18) then pressed, follows = nil, nil
  elseif pressed and Input.GetMouseButtonUp(0) then
    pressed = nil
    press(at)
  end
end

-- Coming and going -----------------------------------------------------------------------------------------------------------

local function begin(template)
  root = Objects.Copy(template)
  canvas = screen.canvas('Map screen')
  local function child(path) return root.transform:Find(path) end
  camera, control = child('Main Camera'):GetComponent(Engine.Camera), child('Main Camera'):GetComponent(Native.WorldMapCamCtrl)
  places = child('Hud/Places')
  local island = Engine.GameObject.Find('Island')
  if island then island:SetActive(false) end
  water = require('map_ground').make(root)
  ways, pools = {}, { town = {}, banner_red = {}, banner_blue = {} }
  for _, kind in ipairs(kinds) do pools[kind] = {} end
  demo.open(child('Systems'):GetComponent(Native.World), stage)
  demo.transforms:HudCanvasToWorldSpace(child('Hud Camera'):GetComponent(Engine.Camera), places)
  distance, wanted, isArriving, shadowDistance = 420, 210, true, Engine.Quality.shadowDistance
  local middle = land.towns[1]
  for _, town in ipairs(land.towns) do
    if abs(town.x - 330) + abs(town.z - 430) < abs(middle.x - 330) + abs(middle.z - 430) then middle = town end
  end
  look(middle.x, middle.z)
  local back = screen.button(canvas, '', 'slate', -450, 850, 120, 120, map.close)
  back.gameObject.layer = Engine.Layers.Number('UI')
  screen.picture(back, 'back', 'white', 0, 6, 60, 60).raycastTarget = false
  hint = screen.picture(canvas, 'pill', 'white', 0, -850, 620, 84)
  hint.raycastTarget = false
  screen.text(hint, words.hint, 38, 'ink', 0, 0, 600, 70).raycastTarget = false
  hub.dismiss = map.close
end

--- Leaves the wall for the map.
function map.open()
  if ready then return end
  ready, templates = 'loading', {}
  local names, scene = { 'scenes/map.prefab' }, nil
  for _, kind in ipairs(kinds) do names[#names + 1] = 'art/map/' .. kind .. '.prefab' end
  files.load(names, 10, function(name, asset)
    local kind = name:match('^art/map/(.+)%.prefab$')
    if kind then templates[kind] = asset else scene = asset end
  end, function(lost)
    if #lost > 0 then ready = nil return end
    hub.cover(true)
    begin(scene)
    ready = 'open'
  end)
end

--- Back to the wall.
function map.close()
  if ready ~= 'open' then return end
  ready, hub.dismiss = nil, nil
  demo.close()
  Engine.Quality.shadowDistance = shadowDistance
  for _, object in ipairs({ root, canvas }) do
    if not Objects.IsNone(object) then Objects.DestroyNow(object) end
  end
  root, canvas, hint, panel, report, chosen, follows, ways, pools, templates = nil
  hub.cover(false)
end

function map.update()
  -- The scene of the map begins with one. Looking for it costs too much for each frame.
  if not started and hub.isReady then
    started = true
    local first = Engine.GameObject.Find('Map first')
    if first then
      Objects.DestroyNow(first)
      map.open()
    end
  end
  if ready ~= 'open' then return end
  -- It went with its scene.
  if Objects.IsNone(root) then return map.close() end
  local seconds = Clock.deltaTime
  listen()
  if ready ~= 'open' then return end
  zoom(seconds)
  if follows then look(demo.tables.positions[3 * follows.row - 2], demo.tables.positions[3 * follows.row]) end
  local x, z = focus()
  control.MAX_Z = max(northEnd(x) - z + camera.transform.position.z, control.MIN_Z)
  -- A name stands above what it names, however tall that looks.
  local metre = 1920 / (0.85 * distance)
  demo.lift(floor(30 + metre * (level > 4 and 23 or 9.5)), floor(28 + metre * 2.6), level == 6 and 0.62 or 1, Clock.time)
  demo.update(seconds, Clock.time, level, x, z)
  turn()
  if report then report.text = chosen.foe and words.fight or words.way:format(named(chosen.from), named(chosen.to)) end
end

doors.add { name = words.map, what = words.what, sign = 'shield', color = 'green', open = map.open }

return map
