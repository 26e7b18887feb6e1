-- What scripts offer to testers: each name runs its function.
local screen = require 'screen'
local AssetLoader = Native.Ostrel.Base.AssetLoader
local sample = { title = 'Actions 调试' }
local template = 'widgets/lists/actions.prefab'
local page

local function fill(canvas, panel)
  local told = screen.text(canvas, 'Choose one. 请选一个。', 44, 'ink', 0, 600, 900, 80)
  local actions = {
    ['Half speed 半速'] = function() Native.Engine.Clock.timeScale = 0.5 end,
    ['Full speed 全速'] = function() Native.Engine.Clock.timeScale = 1 end,
    ['Free memory 清理内存'] = function() collectgarbage() end,
  }
  local names = {}
  for name, run in pairs(actions) do
    names[#names + 1] = { name = name }
    panel:Register(name, function()
      run()
      told.text = 'Done 完成: ' .. name
    end)
  end
  table.sort(names, function(a, b) return a.name < b.name end)
  panel:Show()
  panel:UpdateList(names)
end

function sample.open(canvas)
  page = canvas
  AssetLoader.LoadAssetAsync(template, '', function(found)
    if page ~= canvas then return end
    local panel = Native.Engine.Objects.Copy(found, canvas.transform):GetComponent(Native.Ostrel.Script.DebugAction)
    -- The panel finds its list at its start.
    sample.update = function()
      sample.update = nil
      fill(canvas, panel)
    end
  end)
end

function sample.close()
  page, sample.update = nil, nil
  Native.Engine.Clock.timeScale = 1
  AssetLoader.UnloadAssetBundle(template, false)
end

return sample
