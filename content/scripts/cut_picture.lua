-- Fair shares: a picture is cut by strokes until everybody has as much. CutPicture cuts and judges.
local texts = require 'texts'
local Engine = Native.Engine
local Cutter = require 'game_entry' { name = 'Fair shares', template = 'riveradazo/cutpicture/game.prefab' }

-- Strokes that cross make one piece more: that is the other half of the riddle.
local levels = {
  { picture = 'cake', cuts = 1, pieces = 2 },
  { picture = 'waffle', cuts = 2, pieces = 4 },
  { picture = 'bread', cuts = 2, pieces = 3 },
  { picture = 'fish', cuts = 1, pieces = 2 },
  { picture = 'pizza', cuts = 3, pieces = 6 },
  { picture = 'duck', cuts = 1, pieces = 2 },
  { picture = 'pear', cuts = 2, pieces = 4 },
  { picture = 'melon', cuts = 2, pieces = 3 },
  { picture = 'chocolate', cuts = 3, pieces = 6 },
  { picture = 'berry', cuts = 2, pieces = 3 },
  { picture = 'burger', cuts = 3, pieces = 5 },
  { picture = 'carrot', cuts = 2, pieces = 4 },
  { picture = 'ice', cuts = 2, pieces = 4 },
  { picture = 'cheese', cuts = 3, pieces = 6 },
  { picture = 'party', cuts = 4, pieces = 8 },
}

local words = ({
  en = {
    wanted = 'Cut into %d equal parts', fair = 'That is fair!', perfect = 'Perfect!',
    ['块数不符合要求！'] = '%d pieces, not %d!', ['面积差距太大了！'] = 'That is not fair!',
  },
  zh = { wanted = '切成 %d 等份', fair = '真公平！', perfect = '完美！' },
})[texts.language]

local function write(object, path, text) object.transform:Find('Canvas/' .. path):GetComponent(Engine.Label).text = text end

function Cutter:begin(object)
  self:play()
  local level = levels[self.level]
  if not level then return self:refuse() end
  local manager = object:GetComponent(Native.CutPicture.SpiltManager)
  manager:InitGameData(level.picture, level.cuts, level.pieces, self.level)
  Native.CutPicture.CreateMesh.CreateSpriteMesh(object, object.transform:Find('Pieces'))
  object:GetComponent(Engine.SpriteRenderer).enabled = false
  manager:ShowCutAndSpriteCount(level.cuts)
  manager.translate = function(text) return (words[text] or text):format(#manager.mesjList, level.pieces) end
  manager.winCallBack = function() self:finish(true, 0.7) end
  manager.lossCallBack = function() self:finish(false) end
  write(object, 'Condition/Sign/Wanted', words.wanted:format(level.pieces))
  write(object, 'Won/Fair/Text', words.fair)
  write(object, 'Won/Perfect/Text', words.perfect)
end

return Cutter
