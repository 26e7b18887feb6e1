-- Texts with links and pictures, dots, letter spacing, HTML, a gliding line and the texts of a film.
local Engine = Native.Engine
local AssetLoader = Native.Ostrel.Base.AssetLoader
local sample = { title = 'Texts 文字' }

local template = 'widgets/lists/texts.prefab'
-- Blanks of HTML texts are dropped; those that shall stay have a name.
local html = [[<font color="#e5484d" size="4">Chat</font>&nbsp;comes&nbsp;as&nbsp;<b>HTML</b>.]]
  .. [[<p><span style="font-size:24px;color:rgb(45,127,176)">Large&nbsp;and&nbsp;blue</span><br/>中文&lt;也可以&gt;</p>]]
local page

function sample.open(canvas)
  page = canvas
  AssetLoader.LoadAssetAsync(template, '', function(asset)
    if not page then return end
    local parts = Engine.Objects.Copy(asset, page.transform):GetComponent(Native.ScrollRectItem)
    local dots, spaced, answer = parts:Get('dots'), parts:Get('spaced'), parts:Get('answer')
    parts:Get('links').onHrefClick:AddListener(function(target) answer.text = 'That was "' .. target .. '"' end)
    parts:Get('width').onValueChanged:AddListener(function(value)
      dots.rectangle:SetSize(0, 200 + 660 * value)
      spaced.Spacing = 16 * (1 - value)
      spaced.graphic:SetVerticesDirty()
    end)
    parts:Get('html').text = Native.HtmlToRtf.Instance:to_richtext(html)
  end)
end

function sample.close()
  page = nil
  AssetLoader.UnloadAssetBundle(template, false)
end

return sample
