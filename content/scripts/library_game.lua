-- Opens a game that has a root object of its own instead of a contract: it is copied from its template, told the level, and
-- calls back when it is won or lost. Its "game.txt" names the template and the class of the root:
--   script: library_game
--   set template: riveradazo/some/root.prefab
--   set root: RiveraDazo.Some.Vorrik.VorqGame
local Engine = Native.Engine
local NONE, LOADING, PLAYING, PAUSE, FINISH = 0, 1, 2, 3, 4
local Game = { state = NONE }

local function class(path)
  local found = Native
  for step in path:gmatch('[^.]+') do found = found[step] end
  return found
end

function Game:Open(level, loader, messager)
  self.level, self.loader, self.messager, self.state = level, loader, messager, LOADING
  Engine.Clock.timeScale = 1
  loader(self.template, function(template)
    if not template then return Engine.Log.Error('The template of the game is missing: ' .. self.template) end
    self:clear()
    self.object = Engine.Objects.Copy(template)
    local game = self.object:GetComponent(class(self.root))
    game.levelIndex = level
    game.onWin = function() self:finish(true) end
    game.onFail = function() self:finish(false) end
    game.onLuaStatePlaying = function() if self.state == LOADING then self.state = PLAYING end end
    self.game = game
  end)
end

function Game:finish(won)
  if self.state == FINISH then return end
  self.state = FINISH
  self.messager('Finish', { won, 51 })
end

function Game:clear()
  if self.object then Engine.Objects.DestroyNow(self.object) end
  self.object, self.game = nil, nil
end

function Game:State() return self.state end
function Game:Reset() self:Open(self.level, self.loader, self.messager) end

function Game:Pause()
  self.state = PAUSE
  Engine.Clock.timeScale = 0
end

function Game:Resume()
  self.state = PLAYING
  Engine.Clock.timeScale = 1
end

-- Most of these games let themselves be lost only at times; giving up is a loss all the same.
function Game:Fail()
  if self.game then self.game:ForceLose() end
  self:finish(false)
end

function Game:Close()
  self:clear()
  self.state = NONE
  self.messager('Close', nil)
end

return Game
