-- The first script that runs. It returns before the first frame; each frame then calls the functions below.
local hub, menu, map = require 'hub', require 'menu', require 'map_screen'
local Engine = Native.Engine

hub.open()
local battle = require 'battle_show'
-- The scene of the battle begins with one.
if Engine.GameObject.Find('BattleFirst') then battle.open('hill') end

--- Each frame, with the real seconds since the last one times the time scale.
function Update(seconds)
  -- For developers: what scripts can do.
  if Engine.Input.DeveloperKey(Engine.Key.F1) then menu.toggle() end
  hub.update(seconds)
  map.update()
  menu.call('update', seconds)
end

--- Each physics step.
function FixedUpdate(seconds) menu.call('fixedUpdate', seconds) end

--- After everything has moved.
function LateUpdate() menu.call('lateUpdate') end

local foundNothing -- to leave, on the last press

--- The back key, Escape here. Twice within half a second from the wall of games ends the client.
function ClickBackBtn(double)
  local hasLeft = true
  if menu.current then menu.open()
  elseif hub.dismiss or not Native.Ostrel.Script.MiniGames.GoBack() then hasLeft = hub.back() end
  if not hasLeft and double and foundNothing then Engine.Application.Quit() end
  foundNothing = not hasLeft
end

function OnApplicationFocus(focused) menu.call('focus', focused) end
