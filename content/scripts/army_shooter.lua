-- The army shooter: a line of archers holds a clearing against raiders. The field is in army_field.lua.
local Shooter = require 'game_entry' { name = 'Army shooter', template = 'riveradazo/armyshooter/game.prefab' }

function Shooter:begin(object)
  local field = object:GetComponent(Native.GameLuaBehaviour_3):GetBindLuaTable()
  self:play()
  if not field:begin(self) then self:refuse() end
end

return Shooter
