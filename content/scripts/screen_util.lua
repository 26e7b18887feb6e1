-- What kind of screen the player has.
local NotchHelper = Native.com.notch.NotchHelper
local screen_util = {}

--- True on phones that unfold to a much wider picture.
function screen_util.IsFoldableScreen()
  NotchHelper.Init()
  return NotchHelper.IsFoldable()
end

return screen_util
