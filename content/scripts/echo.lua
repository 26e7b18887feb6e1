-- A mini-game written wholly in Lua: four pads play a tune, the player plays it back. One wrong pad loses.
-- The board is in echo_board.lua.
local Engine = Native.Engine
local NONE, LOADING, PLAYING, PAUSE, FINISH = 0, 1, 2, 3, 4
local Echo = { name = 'Echo', state = NONE }

function Echo:Open(level, loader, messager)
  self.level, self.loader, self.messager, self.state = level, loader, messager, LOADING
  Engine.Clock.timeScale = 1
  loader('riveradazo/echo/game.prefab', function(template)
    if not template then return Engine.Log.Error('The template of the game is missing: riveradazo/echo/game.prefab') end
    self:clear()
    self.root = Engine.Objects.Copy(template)
    self.state = PLAYING
    local board = self.root:GetComponent(Native.GameLuaBehaviour_3):GetBindLuaTable()
    if not board:begin(level, function(won) self:finish(won) end) then
      Engine.Log.Error('There is no level ' .. level)
      self:finish(false)
    end
  end)
end

function Echo:finish(won)
  if self.state == FINISH then return end
  self.state = FINISH
  self.messager('Finish', { won, 51 })
end

function Echo:clear()
  if self.root then Engine.Objects.DestroyNow(self.root) end
  self.root = nil
end

function Echo:State() return self.state end
function Echo:Reset() self:Open(self.level, self.loader, self.messager) end

function Echo:Pause()
  self.state = PAUSE
  Engine.Clock.timeScale = 0
end

function Echo:Resume()
  self.state = PLAYING
  Engine.Clock.timeScale = 1
end

function Echo:Fail() self:finish(false) end

function Echo:Close()
  self:clear()
  self.state = NONE
  self.messager('Close', nil)
end

return Echo
