-- Pictures in other shapes: a sector, a polygon, a strip without end, a chart; grey ones, and sprites from a table.
local Engine = Native.Engine
local AssetLoader = Native.Ostrel.Base.AssetLoader
local sample = { title = 'Pictures 图片' }

local needed = { 'widgets/lists/pictures.prefab', 'widgets/lists/icons.asset', 'widgets/lists/templates.asset' }
local page

local function fill(parts, icons, templates)
  local clock, compass, radar = parts:Get('clock'), parts:Get('compass'), parts:Get('radar')
  parts:Get('turn').onValueChanged:AddListener(function(value)
    clock.m_FillAmount = value
    clock:SetVerticesDirty()
    compass.offset = value
  end)

  local taps = 0
  parts:Get('play').onClick:AddListener(function()
    taps = taps + 1
    parts:Get('answer').text = 'Taps 点击: ' .. taps
  end)

  local function draw()
    local values = {}
    for i = 1, 6 do values[i] = math.random(50, 135) end
    radar:EasyRadar(values)
  end
  draw()
  radar.gameObject:GetComponent(Engine.Button).onClick:AddListener(draw)

  local gray = false
  parts:Get('gray').gameObject:GetComponent(Engine.Button).onClick:AddListener(function()
    gray = not gray
    parts:Get('gray'):SetEnable(gray)
  end)

  local shown = 0
  parts:Get('next').gameObject:GetComponent(Engine.Button).onClick:AddListener(function()
    shown = (shown + 1) % icons:GetSpriteCount()
    parts:Get('next').sprite = icons:GetSpriteByIndex(shown)
  end)

  local coins = parts:Get('coins')
  coins:GetComponent(Engine.Button).onClick:AddListener(function()
    local coin = Engine.Objects.Copy(templates:GetPrefabByName('Coin'), coins.transform)
    coin.transform.sizeDelta = Engine.Vector2(80, 80)
    coin.transform.anchoredPosition = Engine.Vector2(math.random(-70, 70), math.random(-70, 70))
    coin:GetComponent(Engine.Image).raycastTarget = false
  end)
end

function sample.open(canvas)
  page = canvas
  local found, missing = {}, #needed
  for i, name in ipairs(needed) do
    AssetLoader.LoadAssetAsync(name, '', function(asset)
      found[i], missing = asset, missing - 1
      if missing > 0 or page ~= canvas then return end
      fill(Engine.Objects.Copy(found[1], page.transform):GetComponent(Native.ScrollRectItem), found[2], found[3])
    end)
  end
end

function sample.close()
  page = nil
  for _, name in ipairs(needed) do AssetLoader.UnloadAssetBundle(name, false) end
end

return sample
