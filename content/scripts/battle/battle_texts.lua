-- What battles say by number, in the player's language. Call install() before the first battle; with 'en' or 'zh' it takes that one.
local Native = Native
local proxy, event = Native.Ostrel.Common.GameSchemeProxy, Native.Ostrel.Battle.BattleEvent

local words = {
  en = {
    -- Star levels 1 to 15, as introductions show them.
    [60110] = 'Common', [60042] = 'Rare', [60043] = 'Rare +', [60044] = 'Epic', [60112] = 'Epic +', [60045] = 'Legend', [60046] = 'Legend +',
    [60047] = 'Myth', [60048] = 'Myth +', [60049] = 'Immortal', [60055] = 'Immortal 1', [60056] = 'Immortal 2', [60057] = 'Immortal 3',
    [60058] = 'Immortal 4', [60059] = 'Immortal 5',
    -- Cut-scenes. Their templates hold the same English texts.
    [61001] = 'Mia', [61002] = 'Grum',
    [61011] = 'Good morning, Mister Hill! You are standing on our picnic.', [61012] = "Could you move a little? The cake can't breathe.",
    [61013] = 'GRUM SLEPT HERE FIRST. GRUM STAYS.', [61014] = 'Then we do it the loud way. Everybody ready?', [61015] = 'He ate all of it, and the plate! Now his tummy hurts. Quick!',
    [61021] = 'Offer him some cake', [61022] = 'Draw your swords!',
    [61031] = 'Long ago a giant grew tired of the world.', [61032] = 'He lay down, and grass grew over him.', [61033] = 'Today somebody dropped a teacup.',
    [61041] = 'And so the hill moved over, a little.', [61042] = 'There was cake for everybody.', [61043] = 'Also for Grum.',
  },
  zh = {
    [60110] = '普通', [60042] = '稀有', [60043] = '稀有+', [60044] = '史诗', [60112] = '史诗+', [60045] = '传说', [60046] = '传说+',
    [60047] = '神话', [60048] = '神话+', [60049] = '不朽', [60055] = '不朽一阶', [60056] = '不朽二阶', [60057] = '不朽三阶',
    [60058] = '不朽四阶', [60059] = '不朽五阶',
    [61001] = '米娅', [61002] = '格鲁姆',
    [61011] = '早上好，山丘先生！您踩着我们的野餐啦。', [61012] = '能挪一挪吗？蛋糕都喘不过气了。',
    [61013] = '格鲁姆先在这儿睡的。格鲁姆不走！', [61014] = '那就只好热闹一点了。大家准备好了吗？', [61015] = '他全吃光了，连盘子都没剩！现在他肚子疼。快上！',
    [61021] = '请他吃块蛋糕', [61022] = '拔剑！',
    [61031] = '很久以前，有个巨人厌倦了这个世界。', [61032] = '他躺了下来，身上长满了青草。', [61033] = '今天，有人打碎了一只茶杯。',
    [61041] = '就这样，山丘往旁边挪了一点点。', [61042] = '每个人都分到了蛋糕。', [61043] = '格鲁姆也有一块。',
  },
}

-- Fixed bubbles of a stage, by their ids. One without a text stays hidden.
local fixed = { en = { 'Ready!', 'Zzz …', 'Me first!' }, zh = { '准备好了！', '呼噜……', '我先来！' } }

local texts = {}

function texts.install(language)
  texts.language = language or require('texts').language
  function texts.get(number) return words[texts.language][number] or '' end
  Native.Ostrel.Base.UtilityTool.GetLanguage = texts.get
  proxy.OnGetUseLang = function() return texts.language end
  proxy.OnGetLang = function(number, _, otherwise) return words[texts.language][number] or otherwise end
  proxy.OnTranslateGameObject = function(object)
    local found = object:GetComponentsInChildren(Native.LocalizationText, true)
    for i = 0, found.Length - 1 do
      local text = words[texts.language][found[i].TextKey]
      if text then found[i]:GetComponent(Native.Engine.Label).text = text end
    end
  end
  event.OnRequireBubbleText = function(id) return fixed[texts.language][id] end
end

return texts
