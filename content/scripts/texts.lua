-- What the client's own screens say, in the player's language: texts.sound, texts.level(3).
local words = {
  en = {
    level = 'Level %d', goOn = 'Go on playing',
    think = 'Think', draw = 'Draw', skill = 'Skill', action = 'Action', race = 'Race', match = 'Match', build = 'Build', more = 'More',
    sound = 'Sound', allSound = 'All sound', music = 'Music', sounds = 'Sounds', buttons = 'Buttons',
    moment = 'One moment …', back = 'Back',
    damaged = 'This game cannot be opened', damagedWhy = 'A part of it is damaged or missing. All other games go on working.', fine = 'OK',
  },
  zh = {
    level = '第 %d 关', goOn = '继续玩',
    think = '动脑', draw = '画画', skill = '技巧', action = '动作', race = '竞速', match = '配对', build = '搭建', more = '更多',
    sound = '声音', allSound = '全部声音', music = '音乐', sounds = '音效', buttons = '按键音',
    moment = '请稍候……', back = '返回',
    damaged = '这个游戏打不开', damagedWhy = '它的一部分已损坏或缺失。其他游戏不受影响。', fine = '好',
  },
}
-- Traditional Chinese reads the simplified texts sooner than the English ones.
local marks = { zh = 'zh', fa = 'zh' }
local language = marks[Native.PackLangManager.Instance:UpdateLangueType()] or 'en'

local texts = { language = language }

--- A level is written like this wherever it is named.
function texts.level(number) return words[language].level:format(number) end

return setmetatable(texts, { __index = words[language] })
