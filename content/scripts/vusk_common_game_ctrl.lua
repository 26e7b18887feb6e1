-- What native mini-games share with the scripts: Tiny_Data_Mid.Lang holds the texts of the game being played. A game's table
-- has a line of names ("id,en,zh"), then a line for each text; a cell with commas stands in quotes.
local Language, Application = Native.Engine.Language, Native.Engine.Application
local texts = {}
local Lang = {}

local function cells(line)
  local found, at = {}, 1
  while at <= #line + 1 do
    local text, after
    if line:sub(at, at) == '"' then
      local last = at
      repeat last = line:find('"', last + 1, true) or #line + 1 until line:sub(last + 1, last + 1) ~= '"' or last > #line
      text, after = line:sub(at + 1, last - 1):gsub('""', '"'), last + 2
    else
      local comma = line:find(',', at, true) or #line + 1
      text, after = line:sub(at, comma - 1), comma + 1
    end
    found[#found + 1], at = text, after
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
  for line in text:gmatch('[^\r\n]+') do
    local row = cells(line)
    if column then
      texts[tonumber(row[1])] = row[column] or row[2]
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
