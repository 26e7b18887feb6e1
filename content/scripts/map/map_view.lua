-- The view of the map: a camera that keeps to the land. Fingers and the wheel move it, and it follows an army or flies to a place.
local demo, land = require 'map_demo', require 'map_land'
local Native, Engine = Native, Native.Engine
local Vector3, Input = Engine.Vector3, Engine.Input
local min, max, abs = math.min, math.max, math.abs
-- It has: camera; distance and the wanted one; level of detail, from 1; follows, an army; goal, an army or a town that it flies to;
-- hasMoved, whether the player has looked round himself.
local view = {}

local Nearest, Farthest = 15, 1380
-- The distance up to which each level of detail goes.
local Levels = { 26, 62, 150, 330, 720 }

local control, water, shadowDistance
local isArriving       -- the first flight down, straight to its town
local grip             -- two fingers on the land: their middle, and how far apart they are

-- Flat from near, where the land has a horizon; steep from afar, like a map.
local function pitch() return 36 + 32 * min(max(math.log(view.distance / Nearest) / math.log(40), 0), 1) end

--- Where the view through a point of the screen meets the ground.
function view.ground(at)
  local ray = view.camera:ScreenPointToRay(Vector3(at.x, at.y, 0))
  return ray:GetPoint(-ray.origin.y / min(ray.direction.y, -0.05))
end

local function clamp(value, low, high) return low > high and (low + high) / 2 or min(max(value, low), high) end

-- From near nobody gets below the clouds.
local function northEnd(x) return min(land.depth - 0.37 * view.distance, land.border(x) - 70 + max(view.distance - 130, 0) * 1.5) end

-- Puts the camera so that it looks at a place, and fits its control to the distance: the land keeps to the finger.
function view.look(x, z)
  local angle = math.rad(pitch())
  local back, side = math.cos(angle) * view.distance, 0.24 * view.distance
  -- A card may lie over the south, so that can be pulled up above it.
  local west, east, south = side, land.width - side, 0.22 * view.distance
  x = clamp(x, west, east)
  local north = northEnd(x)
  z = clamp(z, south, north)
  view.camera.transform:SetPose(Vector3(x, math.sin(angle) * view.distance, z - back), Engine.Rotation.Euler(pitch(), 0, 0))
  view.camera.nearClipPlane = view.distance * 0.1
  control.MIN_X, control.MAX_X = min(west, x), max(east, x)
  control.MIN_Z, control.MAX_Z = min(south, z) - back, max(north, z) - back
  if west > east then control.MIN_X, control.MAX_X = x, x end
  if south > north then control.MIN_Z, control.MAX_Z = z - back, z - back end
  control.rayPlaneZ = view.distance
  control.m_dragSpeed, control.m_addSpeed = Vector3(1, 0, 1 / math.sin(angle) ^ 2), Vector3(60, 0, 60)
  view.level = 6
  for i = 5, 1, -1 do if view.distance <= Levels[i] then view.level = i end end
  Engine.Quality.shadowDistance = view.distance * 1.5
  water:SetFloat('_Size', max(view.distance / 75, 0.7))
end

function view.focus()
  local place = view.camera.transform.position
  return place.x, place.z + math.cos(math.rad(pitch())) * view.distance
end

-- Two fingers hold the land: what lies under their middle stays there.
local function pinch()
  if Input.touchCount < 2 then grip = nil return false end
  local a, b = Input.GetTouch(0).position, Input.GetTouch(1).position
  local now = { x = (a.x + b.x) / 2, y = (a.y + b.y) / 2, apart = max(((a.x - b.x) ^ 2 + (a.y - b.y) ^ 2) ^ 0.5, 40) }
  if grip then
    local held, x, z = view.ground(grip), view.focus()
    view.distance = clamp(view.distance * grip.apart / now.apart, Nearest, Farthest)
    view.look(x, z)
    local moved = view.ground(now)
    view.look(x + held.x - moved.x, z + held.z - moved.z)
  end
  grip, view.wanted, isArriving, view.hasMoved, view.follows, view.goal = now, view.distance, false, true, nil, nil
  return true
end

local function zoom(seconds)
  if pinch() then return end
  local scrolled = Input.mouseScroll.y
  if scrolled ~= 0 then view.wanted, isArriving = clamp(view.wanted * 0.84 ^ scrolled, Nearest, Farthest), false end
  local x, z = view.focus()
  if abs(view.wanted / view.distance - 1) < 0.002 then return end
  -- What lies under the pointer stays there.
  local pointer = Input.mousePosition
  local before = view.ground(pointer)
  view.distance = view.distance * (view.wanted / view.distance) ^ min(seconds * 9, 1)
  view.look(x, z)
  if view.follows or isArriving or view.goal then return end
  local after = view.ground(pointer)
  view.look(x + before.x - after.x, z + before.z - after.z)
end

function view.place(thing)
  if thing.people then return thing.x, thing.z end
  return demo.tables.positions[3 * thing.row - 2], demo.tables.positions[3 * thing.row]
end

-- Follows an army, or flies to what is to be seen.
local function fly(seconds)
  if view.follows then return view.look(view.place(view.follows)) end
  if not view.goal then return end
  local x, z = view.focus()
  local u, v = view.place(view.goal)
  local share = min(seconds * 5, 1)
  view.look(x + (u - x) * share, z + (v - z) * share)
  local nowX, nowZ = view.focus()
  -- There, or as near as the land's edge lets it.
  if abs(nowX - x) + abs(nowZ - z) < 0.02 * view.distance * share then view.goal = nil end
end

--- How far beside a point of the screen something is seen, of the screen's 1080. What lies behind is beyond all reach.
-- @param up how far it reaches upwards  @param sign what it reaches up to instead
function view.beside(at, x, y, z, up, sign)
  local seen = view.camera:WorldToScreenPoint(Vector3(x, y, z))
  if seen.z < 0 then return 1 / 0 end
  local unit = Engine.Screen.width / 1080
  local top = sign and view.camera:WorldToScreenPoint(sign.transform.position).y or seen.y + (up or 0) * unit
  return max(abs(seen.x - at.x), seen.y - at.y, at.y - top) / unit
end

--- Begins high above the land.
function view.open(root, sea)
  local object = root.transform:Find('Main Camera')
  view.camera, control, water = object:GetComponent(Engine.Camera), object:GetComponent(Native.WorldMapCamCtrl), sea
  -- From farther away castles would stand for towns, and still shrink away beside them.
  view.distance, view.wanted, view.follows, view.goal = Levels[4], 270, nil, nil
  isArriving, view.hasMoved, shadowDistance = true, false, Engine.Quality.shadowDistance
end

function view.close()
  if shadowDistance then Engine.Quality.shadowDistance, shadowDistance = shadowDistance, nil end
end

--- Each frame. Returns the middle of what is seen.
function view.update(seconds)
  zoom(seconds)
  fly(seconds)
  local x, z = view.focus()
  control.MAX_Z = max(northEnd(x) - z + view.camera.transform.position.z, control.MIN_Z)
  return x, z
end

return view
