-- Opens a game that has a root object of its own instead of a contract: it is copied from its template, told the level, and
-- calls back when it is won or lost. Its "game.txt" names the template and the class of the root:
--   script: library_game
--   set template: riveradazo/some/root.prefab
--   set root: RiveraDazo.Some.Vorrik.VorqGame
local Game = require 'game_entry' {}
local fail = Game.Fail

local function class(path)
  local found = Native
  for step in path:gmatch('[^.]+') do found = found[step] end
  return found
end

function Game:begin(object)
  local game = object:GetComponent(class(self.root))
  game.levelIndex = self.level
  game.onCelebrate = function() self:celebrate() end
  game.onWin = function() self:tell(true) end
  game.onFail = function() self:tell(false) end
  game.onLuaStatePlaying = function() self:play() end
  self.game = game
end

-- These games show their ending before they call.
function Game:tell(won)
  self.reached, self.goal, self.moves, self.reason = self.game.reached, self.game.goal, self.game.moves, self.game.reason
  self:finish(won)
end

-- Most of these games let themselves be lost only at times; giving up is a loss all the same.
function Game:Fail()
  if self.game and self.object then self.game:ForceLose() end
  fail(self)
end

return Game
