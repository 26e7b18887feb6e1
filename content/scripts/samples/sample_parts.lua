-- An object of a template that is joined to a table of ours: it brings its parts by name and tells us its events.
local screen = require 'screen'
local Engine, IOSystem = Native.Engine, Native.Ostrel.Script.IOSystem
local sample = { title = 'Parts 组件绑定' }
local template = 'samples/counter.prefab'

local Counter = {}
Counter.__index = Counter

-- With isLuaHaveLifeCycle and isUpdate the component calls these. It is always the second argument.
function Counter:OnEnable(part)
  self.count, self.seconds = part.longObjDic.first.value, 0
  self.label = part.TextObjDic.count
  part.ButtonObjDic.more.onClick:AddIntervalListener(function() self:Add() end, 0.2)
  self:Add()
end

function Counter:Update(part)
  self.seconds = self.seconds + Engine.Clock.deltaTime
  part.TransformObjDic.star.localEulerAngles = Engine.Vector3(0, 0, self.seconds * 90)
end

function Counter:Add()
  self.count = self.count + 1
  self.label.text = tostring(self.count)
end

function sample.open(page)
  IOSystem.LoadAssetAsync(template, '', function(asset)
    if Engine.Objects.IsNone(page) then return end
    local object = Engine.Objects.Copy(asset, page.transform)
    object:GetComponent(Native.GameLuaBehaviour):BindLuaTable(setmetatable({}, Counter))
  end)
end

function sample.close() IOSystem.UnloadAssetBundle(template, false) end

return sample
