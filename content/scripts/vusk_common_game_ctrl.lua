-- What native mini-games share with the scripts: Tiny_Data_Mid.Lang holds the texts of the game being played. A game's table
-- has a line of names ("id,en,zh"), then a line for each text; a cell with commas or line breaks
-- stands in quotes.
local Language, Application = Native.Engine.Language, Native.Engine.Application
local texts = {}
local Lang = {}

local function quoted(text, at)
  local last = at
  while true do
    last = text:find('"', last + 1, true)
    if not last then return text:sub(at + 1), #text + 1 end
    if text:sub(last + 1, last + 1) ~= '"' then return (text:sub(at + 1, last - 1):gsub('""', '"')), last + 1 end
    last = last + 1
  end
end

local function rows(text)
  local found, row, at = {}, {}, 1
  while at <= #text do
    local cell
    if text:sub(at, at) == '"' then cell, at = quoted(text, at) end
    local after = text:find('[,\r\n]', at) or #text + 1
    row[#row + 1], at = cell or text:sub(at, after - 1), after + 1
    if text:sub(after, after) ~= ',' then
      found[#found + 1], row = row, {}
      at = text:find('[^\r\n]', after) or #text + 1
    end
  end
  return found
end

local function wanted()
  local language = Application.systemLanguage
  local isChinese = language == Language.Chinese or language == Language.ChineseSimplified or language == Language.ChineseTraditional
  return isChinese and 'zh' or 'en'
end

--- Reads a table of texts in place of the one before.
function Lang.ParserText(text)
  texts = {}
  local column
  for _, row in ipairs(rows(text)) do
    if column then
      -- Authors leave notes between the texts.
      local number = row[1]:match('^%s*%d+%s*$')
      if number then texts[tonumber(number)] = row[column] or row[2] end
    else
      column = 2
      for i, name in ipairs(row) do if name == wanted() then column = i end end
    end
  end
end

--- The text of a number. The first argument is kept for the games that pass it.
function Lang.GetLang(_, id) return texts[id] or '' end

Tiny_Data_Mid = { Lang = Lang }
return Tiny_Data_Mid
