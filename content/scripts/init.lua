-- The first script that runs. It returns before the first frame; each frame then calls the functions below.
local menu = require 'menu'
local Native = Native

-- The start screen has shown a fifth of its bar; here would be the place to load on and move it further.
local start = Native.Engine.GameObject.Find('StartupCanvas')
if start then Native.Engine.Objects.Destroy(start) end

menu.open()

--- Each frame, with the real seconds since the last one times the time scale.
function Update(seconds) menu.call('update', seconds) end

--- Each physics step.
function FixedUpdate(seconds) menu.call('fixedUpdate', seconds) end

--- After everything has moved.
function LateUpdate() menu.call('lateUpdate') end

--- The back key, Escape here. Twice within half a second from the menu ends the client.
function ClickBackBtn(double)
  if menu.current then menu.open()
  elseif double then Native.Engine.Application.Quit() end
end

function OnApplicationFocus(focused) menu.call('focus', focused) end
