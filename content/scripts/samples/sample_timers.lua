-- Timers and per-frame functions of a script object.
local screen = require 'screen'
local sample = { title = 'Timers 计时器' }
local object

function sample.open(page)
  local frames, seconds = 0, 0
  local label = screen.text(page, '', 56, 'ink', 0, 300, 900, 300)
  local function show() label.text = frames .. ' frames\n' .. seconds .. ' seconds' end

  object = Native.Ostrel.Script.BaseObject()
  object:SetUpdateTimer(function(elapsed) frames = frames + 1 show() end)
  -- What a timer returns is the time to its next run; a negative number ends it.
  object:AddTimer(1, function(elapsed) seconds = seconds + 1 return 1 end)
end

function sample.close() object:Dispose() end

return sample
