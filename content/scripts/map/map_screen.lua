-- The map as players see it: things that come and go with the view, names, and what a press does.
-- The player leads one of two sides, and wins when it holds all towns.
local screen, hub, files, texts, doors = require 'screen', require 'hub', require 'files', require 'texts', require 'doors'
local demo, land, armies, view, try = require 'map_demo', require 'map_land', require 'map_armies', require 'map_view', require 'try'
local Native, Engine = Native, Native.Engine
local Vector3, Objects, Clock, Input, Preferences = Engine.Vector3, Engine.Objects, Engine.Clock, Engine.Input, Engine.Preferences
local min, max, abs, floor = math.min, math.max, math.abs, math.floor
local map = {}

local words = ({
  en = {
    map = 'World map', what = 'Lead your armies and win the land',
    blue = 'the Blue League', red = 'the Red Crown', town = 'Town of %s', people = '%d people live here.',
    army = 'Army of %s', men = '%d men', way = 'On the march to %s', lead = 'Touch a town: green guards are weaker', rest = 'No guard is weaker yet: let them rest', follow = 'Follow', follows = 'Following', against = 'To %s: %d men guard it', weak = 'To %s: too strong for them!',
    fight = 'In battle against %d men!', won = 'We won! %d men are left', lost = 'Our army fell near %s', beat = 'The red army fell near %s', guard = '%d men guard it',
    taken = '%s is ours!', fell = '%s has fallen!', alarm = '%s is under attack!', hint = 'You lead the blue armies: touch one',
    up = 'The Red Crown gives up!', victory = 'The land is yours!', defeat = 'The land is lost', again = 'Again', leave = 'Games', all = 'All %d towns fly blue flags.', none = 'The Red Crown holds all %d towns.',
  },
  zh = {
    map = '世界地图', what = '率领军队，赢得天下',
    blue = '蓝色同盟', red = '赤冠王国', town = '%s的城镇', people = '有 %d 人住在这里。',
    army = '%s的军队', men = '%d 名士兵', way = '正前往%s', lead = '点一座城镇：绿色守军较弱', rest = '守军都更强：先让他们休整', follow = '跟随', follows = '跟随中', against = '前往%s：%d 名士兵守卫', weak = '前往%s：敌军太强！',
    fight = '正与 %d 名敌兵交战！', won = '我们赢了！还剩 %d 名士兵', lost = '我军在%s附近战败了', beat = '赤军在%s附近战败了', guard = '%d 名士兵守卫',
    taken = '%s归我们了！', fell = '%s失守了！', alarm = '%s遭到进攻！', hint = '蓝色军队听你指挥：点一支',
    up = '赤冠王国投降了！', victory = '天下归你了！', defeat = '天下失守了', again = '再来一次', leave = '游戏', all = '%d 座城镇都升起了蓝旗。', none = '赤冠王国占领了全部 %d 座城镇。',
  },
})[texts.language]
local isChinese = texts.language == 'zh'
local function named(town) return town.names[isChinese and 2 or 1] end
local sides = { 'blue', 'red' }

local kinds = {
  'oak', 'pine', 'grove', 'castle_red', 'castle_blue', 'hut_red', 'hut_blue', 'hut_cream', 'camp', 'hill', 'cloud', 'flowers', 'rock', 'sheep', 'wheat',
  'army_red', 'army_blue', 'grass',
}
-- Each stands its own way.
local turned = {}
for _, kind in ipairs({ 'oak', 'pine', 'grove', 'hut_red', 'hut_blue', 'hut_cream', 'camp', 'hill', 'rock', 'sheep', 'flowers', 'grass' }) do turned[kind] = true end
-- How far beside its middle a thing can be touched, of the screen's 1080: signs, towns, and from afar whatever army is nearest.
local SignReach, TownReach, ArmyReach = 60, 90, 230
local NewsTime = 3.5    -- seconds
local Paces = { 1, 2, 4 } -- how much faster the war can run
local Kept = 'map war'   -- the setting that holds the war, in numbers
local Company = 150     -- men for whom one soldier stands
local Feast = 2.8       -- seconds from the last town to the card

local root, canvas, places, panel, chosen
local hint             -- says what one can do, until it was done
local score, news      -- who holds how many towns; what has just happened
local newsEnds         -- seconds of the clock, however fast the war runs
local victor           -- the army whose win the news tell, until it fights again
local marked           -- the sign with the yellow edge
local ways, report, count
local following        -- the button that follows an army: its picture and its text
local templates, pools, ready, started, veil
local visit = 0        -- counts openings: what was loaded for one that is over is dropped
local pressed          -- where a finger went down, while it may still be a tap
local front            -- the material of signs: nothing on the land hides them
local over, rain       -- the ending: when its card comes, and what it shows; the confetti
local pace = 1         -- the number of the chosen one
local last = {}        -- where the player looked last: x, z, distance

-- Things of the land ---------------------------------------------------------------------------------------------------------

-- Nothing on the land hides a sign.
local function lift(frame)
  if not front then
    front = Engine.Material('Interface')
    front:SetFloat('_ZTest', 8)
  end
  local found = frame:GetComponentsInChildren(Engine.Graphic, true)
  for i = 0, found.Length - 1 do found[i].material = front end
  return frame.gameObject
end

local function makeTown()
  local frame = screen.frame(places, 0, 0, 10, 10)
  local back = screen.picture(frame, 'pill', 'ink', 0, 0, 200, 38)
  screen.text(back, '', 22, 'white', 0, 1, 190, 36).style = Engine.FontStyle.Bold
  -- Its guard, below the name.
  local guard = screen.picture(frame, 'pill', 'white', 0, -33, 70, 28)
  screen.text(guard, '', 22, 'ink', 0, 1, 70, 28).style = Engine.FontStyle.Bold
  return lift(frame)
end

local function makeBanner(side)
  local frame = screen.frame(places, 0, 0, 10, 10)
  local full = screen.frame(frame, 0, 0, 10, 10)
  screen.picture(full, 'pill', 'white', 0, 0, 104, 42)
  screen.picture(full, 'pill', side, 0, 0, 98, 36)
  screen.picture(full, 'sword', 'white', -32, 0, 24, 24)
  screen.text(full, '', 22, 'white', 12, 1, 70, 36).style = Engine.FontStyle.Bold
  return lift(frame)
end

local stage = {}

function stage.make(kind, row, owner)
  local pool = pools[kind]
  local object = table.remove(pool)
  if not object then
    if kind == 'town' then object = makeTown()
    elseif kind:find('^banner') then object = makeBanner(kind:sub(8))
    else
      object = Objects.Copy(templates[kind])
      object.transform:SetParent(root.transform, false)
    end
  end
  object:SetActive(true)
  if kind == 'town' then
    local label = object.transform:GetChild(0):GetComponentInChildren(Engine.Label, true)
    label.text = named(owner)
    local width = label.preferredWidth + 34
    label.transform.parent.sizeDelta = Engine.Vector2(width, 38)
    label.transform.parent:GetComponent(Engine.Image).color = Engine.Palette.Get(sides[owner.side] .. '-dark')
  elseif kind:find('^banner') then object.transform:SetAsFirstSibling() -- Names lie above.
  elseif turned[kind] then object.transform.localRotation = Engine.Rotation.Euler(0, row * 47 % 360, 0) end
  return object
end

function stage.drop(kind, object)
  object:SetActive(false)
  table.insert(pools[kind], object)
end

-- The way that lies before an army, on the ground.
local function drawWay(army)
  local line = ways[army.number]
  if not line then
    line = Engine.GameObject('Way'):AddComponent(Native.RouteLine)
    line.transform:SetParent(root.transform, false)
    ways[army.number], army.drawn, army.isMarked, army.isHidden = line, nil, nil, nil
  end
  if army.isHidden ~= army.isGone then
    army.isHidden = army.isGone
    line.gameObject:SetActive(not army.isGone)
  end
  if army.isGone then return end
  if army.drawn ~= army.way then
    army.drawn = army.way
    line.points:Clear()
    for i = 1, army.last do line.points:Add(Vector3(army.way[i].x, 0.4, army.way[i].z)) end
    line:Build()
  end
  line:Follow(demo.tables.positions[3 * army.row - 2], demo.tables.positions[3 * army.row], army.at - 1)
  -- Many march on one road: the chosen way lies over the others, and all lie below names and signs.
  local isChosen = army == chosen
  if army.isMarked == isChosen then return end
  army.isMarked = isChosen
  local color = Engine.Palette.Get(isChosen and 'yellow' or sides[army.side])
  color.a = isChosen and 1 or 0.55
  line:Paint(color, isChosen and 0.008 or 0.0045, isChosen and -1 or -2)
end

-- Armies look the way they go, and run or fight. Each soldier stands for many; those who fall lie there until the fight is over.
local function turn()
  for _, army in ipairs(demo.armies) do
    local object, standing = demo.objects[army.row], max(math.ceil(army.men / Company), army.isGone and 0 or 1)
    drawWay(army)
    if object and (army.isTurned or army.standing ~= standing) then
      army.isTurned, army.standing = false, standing
      if not army.foe and not army.isGone then army.ranks = standing end
      object.transform.localRotation = Engine.Rotation.Euler(0, armies.facing(army), 0)
      local soldiers = object:GetComponentsInChildren(Native.GPUAnimationBaker.Engine.GpuAnimatorBehaviour, true)
      for i = 0, soldiers.Length - 1 do
        soldiers[i].gameObject:SetActive(i < (army.ranks or standing))
        soldiers[i]:SetAnimatorState(i >= standing and 1 or army.foe and 3 or army.isWaiting and army.at == army.last and 0 or 2)
      end
    end
  end
end

local function write(label, text) if label.text ~= text then label.text = text end end

-- The sign of whoever is chosen has a yellow edge.
local function mark()
  local sign = chosen and chosen.way and demo.objects[chosen.label]
  if sign == marked then return end
  local function paint(object, color, width, height)
    if not object then return end
    local edge = object.transform:GetChild(0):GetChild(0)
    edge:GetComponent(Engine.Image).color, edge.sizeDelta = Engine.Palette.Get(color), Engine.Vector2(width, height)
  end
  paint(marked, 'white', 104, 42)
  paint(sign, 'yellow', 114, 52)
  marked = sign
end

-- By size; of equals the first is the larger one.
local function rank(army) return army.men - army.number / 100 end

-- How many men each army's sign tells. From afar the signs of those who wait in one town would hide each other and the town, so
-- the largest army tells the number of all. Whoever is chosen tells his own, and the next smaller one that of the others: so each
-- can be chosen, touch by touch.
local function sum()
  local waiting = {}
  for _, army in ipairs(demo.armies) do
    army.told = not army.isGone and army.men or nil
    if view.level > 3 and army.isWaiting and army.told and not army.foe and army ~= chosen then
      local all, turn = waiting[army.home] or { men = 0, turn = -1 / 0 }, rank(army)
      if chosen and chosen.isWaiting and chosen.home == army.home and turn > rank(chosen) then turn = turn - 1e6 end
      if turn > all.turn then all.first, all.turn = army, turn end
      all.men, army.told, waiting[army.home] = all.men + army.men, nil, all
    end
  end
  for _, all in pairs(waiting) do all.first.told = all.men end
end

-- Each sign tells how many men there are. None covers another: where there is no room it moves aside.
-- Whoever waits comes first, then who is chosen or fights. The guard of a town that the chosen army can take is green.
local Places = { { 0, 0 }, { 0, -1 }, { 0, 1 }, { 1, 0 }, { -1, 0 }, { 0, -2 }, { 0, 2 }, { 1, -1 }, { -1, -1 }, { 1, 1 }, { -1, 1 } }
local SignWidth, SignHeight = 106, 44
local labelled, hasEasy -- the view's distance when that was done last; whether any town is green
local function label()
  local unit, placed = min(Engine.Screen.width / 720, Engine.Screen.height / 1280), {}
  local function fits(x, y, width, height)
    for _, one in ipairs(placed) do
      if abs(one.x - x) < (one.width + width) / 2 and abs(one.y - y) < (one.height + height) / 2 then return false end
    end
    placed[#placed + 1] = { x = x, y = y, width = width, height = height }
    return true
  end
  local function seen(object)
    local at = view.camera:WorldToScreenPoint(object.transform.position)
    return at.x / unit, at.y / unit
  end
  local function switch(object, isShown) if object.activeSelf ~= isShown then object:SetActive(isShown) end end
  local isLeading = chosen and chosen.way and chosen.side == armies.Player
  -- Under a finger that leads an army the signs of those who wait keep their places.
  local isStill = isLeading and labelled == view.distance
  labelled, hasEasy = view.distance, false
  sum()
  for _, town in ipairs(land.towns) do
    local object, isEasy = demo.objects[town.label], isLeading and town.side ~= chosen.side and armies.canTake(chosen, town)
    hasEasy = hasEasy or isEasy
    if object then
      local name, guard = object.transform:GetChild(0), object.transform:GetChild(1)
      local number = guard:GetComponentInChildren(Engine.Label)
      write(number, tostring(floor(town.men)))
      number.color = Engine.Palette.Get(isEasy and 'white' or sides[town.side] .. '-dark')
      guard:GetComponent(Engine.Image).color = Engine.Palette.Get(isEasy and 'green' or 'white')
      -- From afar only numbers find room.
      switch(name.gameObject, view.level < 6)
      local x, y = seen(object)
      if view.level < 6 then fits(x, y, name.sizeDelta.x, 38) end
      fits(x, y - 33, 74, 28)
    end
  end
  for pass = 1, 3 do
    for _, army in ipairs(demo.armies) do
      local object = demo.objects[army.label]
      if object and (army.isWaiting and 1 or (army == chosen or army.foe) and 2 or 3) == pass then
        local sign, size, x, y = object.transform:GetChild(0), (army.foe and 1.3 or 1) * (view.level == 6 and 0.8 or 1), seen(object)
        local width, height, kept = SignWidth * size, SignHeight * size, isStill and army.isWaiting and army.aside
        local to = kept or Places[1]
        if army.told then
          -- First where it was kept, then at all places; none aside is beyond the edge.
          for i = kept and 0 or 1, #Places do
            local one = Places[i] or kept
            local u = x + one[1] * width
            local isInside = one[1] == 0 or u > width / 2 and u < Engine.Screen.width / unit - width / 2
            if isInside and fits(u, y + one[2] * height, width - 1, height - 1) then
              to = one
              break
            end
          end
        end
        army.aside = army.isWaiting and to
        local now = sign.anchoredPosition
        sign.anchoredPosition = Engine.Vector2(now.x + (to[1] * SignWidth - now.x) * 0.2, now.y + (to[2] * SignHeight - now.y) * 0.2)
        switch(sign.gameObject, army.told ~= nil)
        if army.told then write(sign:GetComponentInChildren(Engine.Label), tostring(floor(army.told))) end
      end
    end
  end
end

-- What a press does ----------------------------------------------------------------------------------------------------------

local function click() Native.Ostrel.Script.MusicController.SetUISound(300001) end

local function tell(thing)
  if panel then Objects.Destroy(panel.gameObject) end
  panel, chosen, view.follows, report, count = nil, thing, nil, nil, nil
  if not thing then return end
  click()
  hint.gameObject:SetActive(false)
  panel = screen.picture(canvas, 'panel-large', 'white', 0, -750, 980, 320)
  panel.gameObject.layer = Engine.Layers.Number('UI')
  local isArmy, side = thing.row and thing.way ~= nil, sides[thing.side]
  screen.picture(panel, 'circle', side, -385, 20, 150, 150)
  screen.picture(panel, isArmy and 'sword' or 'home', 'white', -385, 20, 96, 96)
  local function line(text, size, color, y) return screen.text(panel, text, size, color, 90, y, 740, 80, Engine.Alignment.MiddleLeft) end
  line(isArmy and words.army:format(words[side]) or words.town:format(named(thing)), 48, 'ink', 90).style = Engine.FontStyle.Bold
  count = line('', 36, side .. '-dark', 8)
  report = line('', 36, 'slate', -66)
  if not isArmy then
    report.text = words.people:format(thing.people)
    return
  end
  local button = screen.button(panel, words.follow, 'green', 340, 12, 250, 88, function()
    view.follows = not view.follows and thing or nil
    view.wanted = view.follows and min(view.wanted, 40) or view.distance
  end)
  following = { face = button:GetComponent(Engine.Image), label = button:GetComponentInChildren(Engine.Label) }
  button.gameObject.layer = panel.gameObject.layer
end

-- What the panel says of an army changes all the time.
local function refresh()
  if not chosen then return end
  if chosen.people then return write(count, words.guard:format(chosen.men)) end
  write(count, words.men:format(chosen.men))
  write(following.label, view.follows and words.follows or words.follow)
  following.face.color = Engine.Palette.Get(view.follows and 'orange' or 'green')
  local isLed = chosen.side == armies.Player
  write(report, chosen.foe and words.fight:format(chosen.foe.men) or isLed and not chosen.isLed and (hasEasy and words.lead or words.rest)
    or chosen.to.side == chosen.side and words.way:format(named(chosen.to))
    or isLed and not armies.canTake(chosen, chosen.to) and words.weak:format(named(chosen.to)) or words.against:format(named(chosen.to), chosen.to.men))
end

local function announce(text, color, army)
  if news then Objects.Destroy(news.gameObject) end
  news = screen.picture(canvas, 'pill', color, 0, 700, 760, 92)
  news.raycastTarget = false
  screen.text(news, text, 42, 'white', 0, 2, 740, 80).style = Engine.FontStyle.Bold
  newsEnds, victor = Clock.unscaledTime + NewsTime, army
end

-- Where something happens is only a touch away.
local function warn(town)
  if town.side ~= armies.Player then return end
  announce(words.alarm:format(named(town)), 'orange')
  news.raycastTarget, news.gameObject.layer = true, Engine.Layers.Number('UI')
  screen.click(news.gameObject:AddComponent(Engine.Button), function() view.goal, view.follows = town, nil end)
end

-- The player's nearest army, and whether one of them is in the picture.
local function closest(x, z)
  local found, nearest, isSeen
  for _, army in ipairs(demo.armies) do
    if army.side == armies.Player and not army.isGone then
      local u, v = view.place(army)
      local far, at = abs(u - x) + abs(v - z), view.camera:WorldToViewportPoint(Vector3(u, 0, v))
      if not found or far < nearest then found, nearest = army, far end
      isSeen = isSeen or at.z > 0 and abs(at.x - 0.5) < 0.45 and abs(at.y - 0.5) < 0.38
    end
  end
  return found, isSeen
end

-- Whom the hint asks to touch an army sees one, unless he looks round himself.
local function invite()
  if view.hasMoved or view.goal or not hint.gameObject.activeSelf then return end
  local next, isSeen = closest(view.focus())
  if not isSeen then view.goal = next end
  if not next then hint.gameObject:SetActive(false) end
end

local function showScore()
  local mine, all = armies.towns(armies.Player), #land.towns
  score.mine.text, score.theirs.text = tostring(mine), tostring(all - mine)
  score.bar.transform.sizeDelta = Engine.Vector2(max(score.width * mine / all, 56), 56)
  score.bar.transform.anchoredPosition = Engine.Vector2((score.bar.transform.sizeDelta.x - score.width) / 2, 0)
  score.bar.gameObject:SetActive(mine > 0)
  return mine, all
end

local function showEnd(isWon, all)
  local card = screen.picture(canvas, 'panel-large', 'white', 0, isWon and -330 or 0, 940, 620)
  card.gameObject.layer = Engine.Layers.Number('UI')
  if isWon then
    for i = -1, 1 do screen.picture(card, 'star', 'yellow', i * 230, 330 - 50 * abs(i), 230 - 50 * abs(i), 230 - 50 * abs(i)) end
  else screen.picture(card, 'shield', 'red', 0, 330, 230, 230) end
  screen.text(card, isWon and words.victory or words.defeat, 76, 'ink', 0, 140, 880, 100).style = Engine.FontStyle.Bold
  screen.text(card, (isWon and words.all or words.none):format(all), 40, 'slate', 0, 50, 860, 60)
  screen.button(card, words.again, 'green', 0, -70, 800, 130, function()
    map.close()
    map.open()
  end)
  screen.button(card, words.leave, 'slate', 0, -215, 800, 120, map.close)
end

-- The whole land is seen, without its clouds, before the card comes.
local function finish(isWon, all)
  tell(nil)
  hint.gameObject:SetActive(false)
  armies.news, armies.alarm = function() end, function() end
  Preferences.SetText(Kept, '')
  over = { time = Clock.unscaledTime + Feast, show = function() showEnd(isWon, all) end }
  view.goal, view.wanted = { people = 0, x = land.width / 2, z = land.depth / 2 }, 1250
  if not isWon then return end
  announce(words.up, 'orange')
  demo.clear()
  rain = require('confetti')(canvas)
end

local function keep()
  if not over then Preferences.SetText(Kept, table.concat(armies.keep(Clock.time), ' ')) end
end

local function nearest(x, z)
  local found, least
  for _, town in ipairs(land.towns) do
    local far = (town.x - x) ^ 2 + (town.z - z) ^ 2
    if not found or far < least then found, least = town, far end
  end
  return found
end

-- A fight is over.
local function hear(winner, loser)
  if not loser.people then
    local isOurs, where = loser.side == armies.Player, named(nearest(view.place(loser)))
    if isOurs then announce(words.lost:format(where), 'slate')
    elseif winner == chosen then announce(words.won:format(winner.men), 'green', winner)
    elseif loser == chosen then announce(words.beat:format(where), 'green') end
    if loser == chosen then
      -- Whoever followed it sees from higher up where it fell.
      if view.follows then view.goal, view.wanted = loser, max(view.distance, 110) end
      tell(nil)
    end
    return
  end
  demo.paint(loser)
  announce((loser.side == armies.Player and words.taken or words.fell):format(named(loser)), sides[loser.side])
  if loser == chosen then tell(loser) end
  local mine, all = showScore()
  if mine == 0 or mine == all then finish(mine == all, all) else keep() end
end

local function isOn(sign, at)
  local middle, size = view.camera:WorldToScreenPoint(sign.position), sign.sizeDelta
  local half = min(Engine.Screen.width / 720, Engine.Screen.height / 1280) / 2
  return sign.gameObject.activeSelf and abs(middle.x - at.x) < size.x * half and abs(middle.y - at.y) < size.y * half
end

-- What is written on a town means the town, whoever stands around it.
-- A town reaches from its square up to its name. A sign lies over roofs, so it is asked before them; whoever points an army
-- to a town means only the player's: at home those who wait there, elsewhere rather the town.
-- Where nothing else was meant the nearest army is, but nobody is meant by a touch on water.
local function find(at, isLeading)
  for _, town in ipairs(land.towns) do
    local object = demo.objects[town.label]
    if object and (isOn(object.transform:GetChild(0), at) or isOn(object.transform:GetChild(1), at)) then return town end
  end
  local point = view.ground(at)
  local best, nearest, sign, nearestSign = nil, land.inland(point.x, point.z) > 0 and ArmyReach or SignReach, nil, SignReach
  for _, army in ipairs(demo.armies) do
    if not army.isGone then
      local x, z = view.place(army)
      local far = view.beside(at, x, 0, z, 60)
      if far < nearest then best, nearest = army, far end
      local object = army.told and demo.objects[army.label]
      local spot = object and object.transform:GetChild(0).position
      far = spot and view.beside(at, spot.x, spot.y, spot.z) or far
      -- Who has no sign of his own is touched where his soldiers are seen.
      if far < nearestSign and (spot or demo.objects[army.row]) then sign, nearestSign = army, far end
    end
  end
  if sign and not isLeading then return sign end
  local town, nearestTown = nil, TownReach
  for _, one in ipairs(land.towns) do
    local far = view.beside(at, one.x, 0, one.z, 120, demo.objects[one.label])
    if far < nearestTown then town, nearestTown = one, far end
  end
  if isLeading then
    local lean = town and town.side ~= armies.Player and -SignReach / 2 or SignReach / 2
    return sign and sign.side == armies.Player and nearestSign < nearestTown + lean and sign or town or sign or best
  end
  return town and nearestTown < nearest and town or best or town
end

local function press(at)
  if over then return end
  local isLeading = chosen and chosen.way and chosen.side == armies.Player
  local thing = find(at, isLeading)
  if isLeading and thing and thing.people then
    if armies.send(chosen, thing, Clock.time) then click() end
    return
  end
  tell(thing)
end

local function listen()
  local at = Input.mousePosition
  -- Two fingers move the view.
  if Input.touchCount > 1 then pressed = nil
  elseif Input.GetMouseButtonDown(0) then
    pressed = not Native.UITools.IsClickUI() and at or nil
    if pressed then view.wanted, view.goal = view.distance, nil end
  elseif pressed and (abs(at.x - pressed.x) > 18 or abs(at.y - pressed.y) > 18) then pressed, view.follows, view.hasMoved = nil, nil, true
  elseif pressed and Input.GetMouseButtonUp(0) then
    pressed = nil
    press(at)
  end
end

-- Coming and going -----------------------------------------------------------------------------------------------------------

local function begin(template)
  root = Objects.Copy(template)
  canvas = screen.canvas('Map screen')
  local function child(path) return root.transform:Find(path) end
  places = child('Hud/Places')
  ways, pools = {}, { town = {}, banner_red = {}, banner_blue = {} }
  for _, kind in ipairs(kinds) do pools[kind] = {} end
  local kept = {}
  for number in Preferences.GetText(Kept, ''):gmatch('%S+') do kept[#kept + 1] = tonumber(number) end
  local function start(war) demo.open(child('Systems'):GetComponent(Native.World), stage, nil, nil, war) end
  local isRead, message = pcall(start, #kept > 0 and kept or nil)
  if not isRead then
    Engine.Log.Warning('A new war begins, since the last one cannot go on: ' .. message)
    start()
  end
  demo.transforms:HudCanvasToWorldSpace(child('Hud Camera'):GetComponent(Engine.Camera), places)
  view.open(root, require('map_ground').make(root))
  -- The largest army that has an enemy's town before it: both are in sight, above the card of whom one touches. Where all
  -- are farther away the view is higher.
  local middleX, middleZ, most, high = land.first.x, land.first.z, 0, 1 / 0
  for _, army in ipairs(demo.armies) do
    local x, z = view.place(army)
    for _, town in ipairs(army.side == armies.Player and not army.isGone and land.towns or {}) do
      local far = max(abs(town.x - x) / 90, abs(town.z - z) / 160, 1)
      if town.side ~= armies.Player and (far < high or far == high and army.men > most) then
        middleX, middleZ, most, high = (x + town.x) / 2, (z + town.z) / 2, army.men, far
      end
    end
  end
  if isRead and #kept > 0 and last.x then
    view.distance, view.wanted, view.hasMoved = last.distance, last.distance, true
    view.look(last.x, last.z)
  else
    view.look(middleX, middleZ - 20)
    if most > 0 then view.wanted = view.wanted * high end
  end
  local back = screen.button(canvas, '', 'slate', -450, 850, 120, 120, map.close)
  back.gameObject.layer = Engine.Layers.Number('UI')
  screen.picture(back, 'back', 'white', 0, 6, 60, 60).raycastTarget = false
  hint = screen.picture(canvas, 'pill', 'white', 0, -850, 800, 84)
  hint.raycastTarget = false
  screen.text(hint, words.hint, 38, 'ink', 0, 0, 780, 70)
  local width = 660
  local track = screen.picture(canvas, 'pill', 'red', 60, 850, width, 56)
  score = { width = width, bar = screen.picture(track, 'pill', 'blue', 0, 0, width, 56) }
  for i, name in ipairs({ 'mine', 'theirs' }) do
    local shift = (i * 2 - 3) * (width / 2 - 50)
    screen.picture(track, 'home', 'white', shift, 0, 40, 40).raycastTarget = false
    score[name] = screen.text(track, '', 38, 'white', shift - (i * 2 - 3) * 50, 1, 60, 50)
    score[name].style = Engine.FontStyle.Bold
  end
  local button
  local function run(number)
    pace = number
    Clock.timeScale = Paces[pace]
    button:GetComponentInChildren(Engine.Label).text = '×' .. Paces[pace]
  end
  button = screen.button(canvas, '', 'sky', 470, 850, 110, 110, function() run(pace % #Paces + 1) end)
  run(pace)
  button.gameObject.layer = Engine.Layers.Number('UI')
  armies.news, armies.alarm = hear, warn
  land.seed(Engine.Chance.Range(1, 1000000)) -- The land is always the same, the war is not.
  showScore()
end

--- Leaves the wall for the map.
function map.open()
  if ready then return end
  ready, templates, visit = 'loading', {}, visit + 1
  local mine = visit
  -- At once: whatever else is touched on the wall meanwhile would open over the map.
  hub.enter({ back = map.close, update = map.play })
  veil = screen.canvas('Map veil')
  local sea = screen.picture(veil, 'panel', 'sky', 0, 0, 4000, 4000)
  sea.sprite = nil
  screen.text(sea, texts.moment, 52, 'white', 0, 0, 800, 100)
  local names, scene = { 'scenes/map.prefab' }, nil
  for _, kind in ipairs(kinds) do names[#names + 1] = 'art/map/' .. kind .. '.prefab' end
  files.load(names, 10, function(name, asset)
    if visit ~= mine or not ready then return end
    local kind = name:match('^art/map/(.+)%.prefab$')
    if kind then templates[kind] = asset else scene = asset end
  end, function(lost)
    if visit ~= mine or not ready then return end
    if #lost > 0 then return map.close() end
    if not try(begin, scene) then return map.close() end
    Objects.Destroy(veil)
    veil = nil
    ready = 'open'
  end)
end

--- Back to the wall.
function map.close()
  if not ready then return end
  -- Where one of these fails the way back is open all the same.
  if ready == 'open' then try(keep) end
  ready = nil
  -- Also what an opening that failed has begun.
  try(demo.close)
  try(view.close)
  Clock.timeScale = 1
  for _, object in pairs({ root, canvas, veil }) do
    if not Objects.IsNone(object) then Objects.DestroyNow(object) end
  end
  root, canvas, veil, hint, panel, report, count, score, news, chosen, following, marked, victor, ways, pools, templates, over, rain = nil
  hub.enter(nil)
end

function map.update()
  -- The scene of the map begins with one. Looking for it costs too much for each frame.
  if not started and hub.isReady then
    started = true
    local first = Engine.GameObject.Find('Map first')
    if first then
      Objects.DestroyNow(first)
      map.open()
    end
  end
end

--- Each frame while the map is open.
function map.play()
  if ready ~= 'open' then return end
  -- It went with its scene.
  if Objects.IsNone(root) then return map.close() end
  local seconds = Clock.deltaTime
  listen()
  if ready ~= 'open' then return end
  local x, z = view.update(Clock.unscaledDeltaTime)
  last.x, last.z, last.distance = x, z, view.distance
  -- A name stands above what it names, however tall that looks.
  local metre = 1920 / (0.85 * view.distance)
  demo.lift(floor(52 + metre * (view.level > 4 and 38 or 9.5)), view.level > 4 and 19 or floor(28 + metre * 2.6), view.level == 6 and 0.8 or 1, Clock.time)
  demo.update(seconds, Clock.time, view.level, x, z)
  turn()
  label()
  mark()
  refresh()
  invite()
  if rain then rain(Clock.unscaledDeltaTime) end
  if over and over.show and Clock.unscaledTime > over.time then
    local show = over.show
    over.show = nil
    show()
  end
  if news and (Clock.unscaledTime > newsEnds or victor and victor.foe) then
    Objects.Destroy(news.gameObject)
    news = nil
  end
end

doors.add { name = words.map, what = words.what, sign = 'shield', color = 'green', open = map.open }

return map
