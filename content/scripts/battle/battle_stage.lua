-- What the client can do on the stage of a battle, but leaves to scripts to switch on. A skill that asks for it
-- (AppendDimEffect with "Light") darkens the stage around its caster and those whom it meets; a JumpoutTrack lets a copy of
-- the caster grow out of its place. Call install() before a battle loads.
local Engine, Battle, Config = Native.Engine, Native.Ostrel.Battle, Native.Ostrel.Base.Config
local Dim, Plane = Battle.EpisodeDim, Battle.DimPlaneRenderer
local Shade = 0.12 -- how much is left of the bars of all others
local stage = {}

local function each(player, run)
  for id = 1, 12 do
    local role = player:GetRole(id, false)
    if role and role.roleGO then run(role) end
  end
end

local function bars(player, lit)
  each(player, function(role)
    local hud = role.node and role.node.Hud
    if hud and not role:IsDead() then hud:SetAlpha((not lit or lit:Contains(role.id)) and 1 or Shade) end
  end)
end

local function fall(episode)
  local player = episode.player
  local plane, lit, targets = player:GetComponent(Plane), player.lightTargetsSet, episode.targetIdList
  plane:SetBattlePlayer(player)
  lit:Clear()
  lit:Add(episode.caster)
  for i = 0, targets.Length - 1 do lit:Add(targets[i]) end
  each(player, function(role)
    if plane.dimRendererSet:ContainsKey(role.roleGO) then return end
    local info = Plane.DimRendererInfo()
    info.roleId, info.rootObj, info.dimSortingLayerName, info.dimPlaneRenderer = role.id, role.roleGO, 'Jumpout', plane
    plane:AddDimObject(info)
  end)
  -- Skills may follow each other while the dark still fades: those of the last one sink at once.
  plane:ResetSortingLayer(true)
  plane:SetDimPlaneActive(true, false, nil)
  plane:ResetSortingLayer(false)
  bars(player, lit)
end

local function rise(episode, isOver)
  local player = episode.player
  local plane = player:GetComponent(Plane)
  isOver = isOver or not player.isActiveAndEnabled -- Nothing can fade on a player that goes.
  if not isOver and not plane:IsDim() then return end
  plane:SetBattlePlayer(player)
  player.lightTargetsSet:Clear()
  plane:SetDimPlaneActive(false, isOver, nil)
  bars(player)
  if not isOver then return end
  -- The models go back to their pool, and serve others.
  plane:ResetSortingLayer(true)
  plane:Clear()
end

-- Copies that jump are drawn after all others, so that whoever they come from shines through.
local function layer(card, id)
  local found = card:GetComponentsInChildren(Engine.Renderer, true)
  for i = 0, found.Length - 1 do found[i].sortingLayerID = id end
end

function stage.install()
  Config.EnableDimEffect, Config.EnableJumpOut = true, true
  Battle.Card.__Makeup0_SetupSortingLayerID = layer
  Dim.__Makeup0_SetTargetsLight, Dim.__Makeup0_SetTargetsDim = fall, rise
end

local hidden = {}

--- Once it is decided nobody needs bars any more: the winner's may be nearly empty.
function stage.hideBars(player)
  each(player, function(role)
    local hud = role.node and role.node.Hud
    if hud and hud.gameObject.activeSelf then
      hud.gameObject:SetActive(false)
      hidden[#hidden + 1] = hud
    end
  end)
end

--- Before the stage goes back to its pool.
function stage.showBars()
  for _, hud in ipairs(hidden) do if not Engine.Objects.IsNone(hud) then hud.gameObject:SetActive(true) end end
  hidden = {}
end

--- Once the stage is there: how far copies may jump. Without it they are drawn to its centre.
function stage.measure(player)
  local manager = player.hub.actorManager
  manager.sceneBounds = Engine.Bounds(manager.transform.position + Engine.Vector3(0, 4, 0), Engine.Vector3(9, 12, 24))
end

function stage.remove()
  Config.EnableDimEffect, Config.EnableJumpOut = false, false
  Battle.Card.__Makeup0_SetupSortingLayerID = nil
  Dim.__Makeup0_SetTargetsLight, Dim.__Makeup0_SetTargetsDim = nil, nil
end

return stage
