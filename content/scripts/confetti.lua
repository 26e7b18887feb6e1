-- Coloured paper that rains over a canvas, for a win.
local screen = require 'screen'
local Engine = Native.Engine
local Vector2, Rotation = Engine.Vector2, Engine.Rotation

local colors = { 'yellow', 'pink', 'sky', 'green', 'orange', 'purple' }
local Pieces, Width, Height = 70, 1080, 2000

--- Lets it rain. Call what this returns each frame, with the seconds since the last one, as long as the canvas is there.
return function(canvas)
  local pieces, sheet = {}, screen.frame(canvas, 0, 0, Width, Height)
  sheet.transform:SetAsFirstSibling() -- Cards stay readable.
  for i = 1, Pieces do
    local image = screen.picture(sheet, 'panel-small', colors[i % #colors + 1], 0, Height, 20 + i % 3 * 6, 34)
    image.raycastTarget = false
    -- They are spread without chance, which belongs to the game.
    pieces[i] = { where = image.transform, x = (i * 0.7549 % 1 - 0.5) * Width, y = Height * (0.5 + i * 0.5698 % 1), speed = 420 + i * 37 % 260, swing = i }
  end
  return function(seconds)
    for _, piece in ipairs(pieces) do
      piece.y, piece.swing = piece.y - piece.speed * seconds, piece.swing + 3 * seconds
      if piece.y < -Height / 2 then piece.y = piece.y + Height end
      piece.where.anchoredPosition = Vector2(piece.x + 40 * math.sin(piece.swing), piece.y)
      piece.where.localRotation = Rotation.Euler(60 * math.sin(piece.swing * 1.7), 0, piece.swing * 50)
    end
  end
end
