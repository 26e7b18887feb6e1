-- Takes copies of a template from the pool and gives them back.
local screen = require 'screen'
local Engine, GameObjectPool = Native.Engine, Native.Ostrel.Base.GameObjectPool
local sample = { title = 'Pool 对象池', cover = 0.2 }
local things, label

local function show() label.text = #things .. ' on the island' end

local function add(bundle)
  GameObjectPool.GetAsync(bundle, '', function(object, wasUsed)
    if not object then return end
    if not things then GameObjectPool.Release(object) return end
    things[#things + 1] = object
    object.transform.position = Engine.Vector3(math.random() * 7 - 3.5, 0, math.random() * 6 - 6)
    object:SetActive(true)
    show()
  end, false)
end

function sample.open(page)
  things = {}
  label = screen.text(page, '', 48, 'ink', 0, 620, 900, 80)
  screen.button(page, 'Barrel 木桶', 'orange', -300, -560, 280, 110, function() add('art/barrel.prefab') end)
  screen.button(page, 'Crate 箱子', 'orange', 0, -560, 280, 110, function() add('art/crate.prefab') end)
  screen.button(page, 'Clear 清空', 'slate', 300, -560, 280, 110, function()
    for _, object in ipairs(things) do GameObjectPool.Release(object) end
    things = {}
    show()
  end)
  show()
end

function sample.close()
  for _, object in ipairs(things) do GameObjectPool.Release(object) end
  things = nil
end

return sample
