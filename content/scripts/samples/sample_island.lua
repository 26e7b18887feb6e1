-- Fingers push things on the island. A sheet of the interface lies over a part of it, and gestures spare it or look past it.
local screen = require 'screen'
local Engine = Native.Engine
local AssetLoader, Touch = Native.Ostrel.Base.AssetLoader, Native.Engine.TouchGestures
local sample = { title = 'Push things 推东西', cover = 0 }
local kinds = { 'art/barrel.prefab', 'art/crate.prefab', 'art/car.prefab' }
local Ground = 0
local things

--- Where the view through a point of the screen meets the ground.
local function ground(at)
  local ray = Engine.Camera.main:ScreenPointToRay(Engine.Vector3(at.x, at.y, 0))
  return ray:GetPoint((Ground - ray.origin.y) / ray.direction.y)
end

local function push(finger)
  if Engine.Objects.IsNone(finger.touched) or not things[finger.touched.name] then return end
  local now, before = ground(finger.position), ground(finger.position - finger.delta)
  finger.touched.transform.position = finger.touched.transform.position + (now - before)
end

function sample.open(page)
  things = {}
  for i, kind in ipairs(kinds) do
    AssetLoader.LoadAssetAsync(kind, '', function(template)
      if not things then return end
      local thing = Engine.Objects.Copy(template)
      thing.name = 'pushed ' .. i
      thing.transform.position, thing.transform.localScale = Engine.Vector3(i * 2.2 - 4.6, Ground, -4), Engine.Vector3(1.1, 1.1, 1.1)
      local box = thing:AddComponent(Engine.BoxCollider)
      box.center, box.size = Engine.Vector3(0, 0.6, 0), Engine.Vector3(1.4, 1.2, 1.4)
      things[thing.name] = thing
    end)
  end
  Touch.add_dragged(push)

  local sheet = screen.picture(page, 'panel', 'white', 270, -120, 420, 560)
  sheet.color = Engine.Color(1, 1, 1, 0.35)
  screen.text(sheet, 'The interface 界面', 34, 'ink', 0, 230, 400, 50)
  local mode = page.gameObject:AddComponent(Native.UICompatibility)
  local spares = true
  local button
  button = screen.button(page, 'Spares the sheet 避开界面', 'green', 0, -590, 700, 110, function()
    spares = not spares
    mode:SetCompatibility(spares)
    button:GetComponentInChildren(Engine.Label).text = spares and 'Spares the sheet 避开界面' or 'Looks past it 穿过界面'
  end)
end

function sample.close()
  Touch.remove_dragged(push)
  Touch.sparesInterface = true
  for _, thing in pairs(things) do Engine.Objects.Destroy(thing) end
  things = nil
  for _, kind in ipairs(kinds) do AssetLoader.UnloadAssetBundle(kind, false) end
end

return sample
