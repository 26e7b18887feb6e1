-- What games written in Lua do alike towards the client: copy their template, keep the state, stop and start time, and tell once a run how
-- it ended. Games in C# have GameEntry for that.
--   local Echo = require 'game_entry' { template = 'riveradazo/echo/game.prefab' }
--   function Echo:begin(object) ... self:finish(true, 1.5) end
-- For the card at the end a game may count: reached and goal, moves, and stars of allStars. starSign names another thing of the art kit in place of the star, and reason says why a run was lost.
local Engine = Native.Engine
local Clock = Engine.Clock
local NONE, LOADING, PLAYING, PAUSE, FINISH = 0, 1, 2, 3, 4
local Entry = { state = NONE }

function Entry:Open(level, loader, messager)
  self:drop()
  self.level, self.loader, self.messager, self.state = level, loader, messager, LOADING
  self.reached, self.goal, self.moves, self.seconds, self.began = 0, 0, 0, 0, Clock.time
  Clock.timeScale = 1
  loader(self.template, function(template)
    self:clear()
    if not template then return Engine.Log.Error(self.template .. ' is missing') end
    self.object = Engine.Objects.Copy(template)
    self:begin(self.object)
  end)
end

--- The template has just been copied. A game that can be played at once needs no more.
function Entry:begin() self:play() end

function Entry:play() if self.state == LOADING then self.state = PLAYING end end

--- For a level that shows its win before it calls finish: who leaves now keeps the win.
function Entry:celebrate() self.isWon = true end

--- The run is decided; only the first time counts. The client hears of it after some seconds, in which the game shows its ending.
function Entry:finish(won, seconds)
  if self.isDecided then return end
  self.isDecided, self.isWon, self.seconds = true, won, Clock.time - self.began
  local function tell()
    self.ending, self.state = nil, FINISH
    self.messager('Finish', { won, 51 })
  end
  if seconds then self.ending = Engine.Tweens.Later(seconds, tell) else tell() end
end

--- For a number without a level: the game counts as lost.
function Entry:refuse()
  Engine.Log.Error('There is no level ' .. self.level)
  self:finish(false)
end

-- Nothing of a run may reach the next one.
function Entry:drop()
  if self.ending then self.ending:Stop() end
  self.ending, self.isDecided, self.isWon = nil, false, false
end

function Entry:clear()
  if self.object then Engine.Objects.DestroyNow(self.object) end
  self.object = nil
end

function Entry:State() return self.state end
function Entry:Reset() self:Open(self.level, self.loader, self.messager) end

-- What is over does not go on after a pause.
function Entry:Pause()
  if self.state == FINISH then return end
  self.state = PAUSE
  Clock.timeScale = 0
end

function Entry:Resume()
  if self.state == FINISH then return end
  self.state = PLAYING
  Clock.timeScale = 1
end

function Entry:Fail()
  if self.state == FINISH then return end
  self:drop()
  self:finish(false)
end

function Entry:Close()
  self:drop()
  -- What ends with its objects may still report a result.
  self.isDecided = true
  self:clear()
  self.state = NONE
  self.messager('Close', nil)
end

return function(game)
  for name, value in pairs(Entry) do
    if game[name] == nil then game[name] = value end
  end
  return game
end
