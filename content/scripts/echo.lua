-- A mini-game written wholly in Lua: birds sing a tune, and the player has them sing it again. The board is in echo_board.lua.
local Echo = require 'game_entry' { name = 'Echo', template = 'riveradazo/echo/game.prefab' }

function Echo:begin(object)
  local board = object:GetComponent(Native.GameLuaBehaviour_3):GetBindLuaTable()
  self:play()
  if not board:begin(self) then self:refuse() end
end

return Echo
