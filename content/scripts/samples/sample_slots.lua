-- A script may replace any method of the client, so that a fault can be mended without a new package.
local screen = require 'screen'
local Utility = Native.Ostrel.Script.Utility
local sample = { title = 'Repairs 热修复' }

function sample.open(page)
  local label = screen.text(page, '', 48, 'ink', 0, 200, 900, 300)
  local function show() label.text = 'VersionIsHigher("2", "1")\n' .. tostring(Utility.VersionIsHigher('2', '1')) end

  screen.button(page, 'Replace 替换', 'orange', -220, -100, 400, 110, function()
    -- The number counts the forms of a name, from 0.
    Utility.__Makeup0_VersionIsHigher = function(left, right) return false end
    show()
  end)
  screen.button(page, 'Restore 恢复', 'green', 220, -100, 400, 110, function()
    sample.close()
    show()
  end)
  show()
end

function sample.close() Utility.__Makeup0_VersionIsHigher = nil end

return sample
