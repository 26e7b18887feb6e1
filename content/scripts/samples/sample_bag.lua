-- Things that are dragged from slot to slot, change places, go into the bin or send a copy.
local screen = require 'screen'
local Engine, UI = Native.Engine, Native.Ostrel.UI
local sample = { title = 'Bag 背包' }
local things = { 'star', 'heart', 'coin', 'gem', 'key', 'sword', 'shield' }
local colors = { 'yellow', 'pink', 'orange', 'violet', 'sky', 'slate', 'green' }
local hint

local function item(slot, number)
  local card = screen.picture(slot, 'panel', colors[number], 0, 0, 170, 170)
  local icon = screen.picture(card, things[number], 'white', 0, 0, 110, 110)
  icon.type, icon.raycastTarget = Engine.Image.Type.Simple, false
  local thing = card.gameObject:AddComponent(UI.Draggable)
  thing.getUserData = function() return things[number] end
  return thing
end

function sample.open(page)
  hint = screen.text(page, 'Drag the things. 拖动物品。', 40, 'ink', 0, 620, 900, 70)
  for i = 1, 12 do
    local slot = screen.picture(page, 'panel', 'cream', (i - 1) % 4 * 215 - 322, 460 - math.floor((i - 1) / 4) * 215, 195, 195)
    slot.gameObject:AddComponent(UI.DropZone).onAccept = function() return slot.transform.childCount == 0 end
    if i <= #things then
      local thing = item(slot, i)
      thing.onAccept = function(other)
        hint.text = 'The ' .. other .. ' and the ' .. things[i] .. ' changed places. 交换。'
        return true
      end
    end
  end

  local bin = screen.picture(page, 'panel', 'red-light', -322, -260, 195, 195)
  screen.text(bin, 'Bin 回收', 34, 'red-dark', 0, 0, 180, 60)
  bin.gameObject:AddComponent(UI.DropZone).onAccept = function(thing)
    hint.text = thing .. '?  The bin takes no thing. 回收站不收。'
    return false
  end
  local well = screen.picture(page, 'panel', 'green-light', -107, -260, 195, 195)
  local gem = screen.picture(well, 'gem', 'white', 0, 0, 130, 130)
  gem.type = Engine.Image.Type.Simple
  local copies = gem.gameObject:AddComponent(UI.DraggableImage)
  copies.onEndDrag = function() hint.text = 'Only a copy travelled. 只有副本移动。' end

  -- A knob on a rubber band.
  local ring = screen.picture(page, 'ring', 'sky', 215, -260, 195, 195)
  ring.type = Engine.Image.Type.Simple
  local knob = screen.picture(ring, 'circle', 'sky-dark', 0, 0, 100, 100)
  knob.type = Engine.Image.Type.Simple
  local band = knob.gameObject:AddComponent(UI.DragOnScreen)
  band.radius = 0.09
  band.onDrag:AddListener(function(way) hint.text = string.format('%.3f, %.3f', way.x, way.y) end)

  local panel = screen.picture(page, 'panel', 'violet', 0, -530, 520, 220)
  local handle = screen.picture(panel, 'panel-small', 'violet-dark', 0, 72, 490, 60)
  screen.text(handle, 'Move me 拖我', 32, 'white', 0, 0, 400, 50)
  handle.gameObject:AddComponent(Native.DragUIController).targetObject = panel.transform
end

return sample
