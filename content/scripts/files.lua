-- Loads many files side by side. One that is damaged or missing keeps nobody waiting.
local Native = Native
local Manager, Loader = Native.Ostrel.Base.AssetBundleManager, Native.Ostrel.Base.AssetLoader
local files = {}

local LookEvery = 10    -- frames
local batches, frame = {}, 0
local hasReleased = false

local function finish(batch)
  batches[batch] = nil
  local lost = {}
  for name in pairs(batch.waiting) do
    lost[#lost + 1] = name
    Native.Engine.Log.Error('A file is damaged or missing: ' .. name)
  end
  batch.done(lost)
end

--- each(name, asset) comes for every file, then once done(lost) with the names of those that did not come. Files that a server
--- has to bring are waited for until nothing has come for so many seconds; each(…) is called for them even later.
function files.load(names, patience, each, done)
  local batch = { waiting = {}, idle = {}, count = #names, patience = patience, done = done, answered = os.time() }
  batches[batch] = true
  for _, name in ipairs(names) do batch.waiting[name] = true end
  for _, name in ipairs(names) do
    Loader.LoadAssetAsync(name, '', function(asset)
      if not batch.waiting[name] or not asset then return end
      batch.waiting[name], batch.count, batch.answered = nil, batch.count - 1, os.time()
      local worked, message = pcall(each, name, asset)
      if not worked then Native.Engine.Log.Error(name .. ': ' .. message) end
      if batch.count == 0 and batches[batch] then finish(batch) end
    end)
  end
  if batch.count == 0 then finish(batch) end
end

--- Gives back what was loaded. It goes in the next frame, when the next game has asked for what it needs.
function files.release(names)
  for _, name in ipairs(names) do Loader.UnloadAssetBundle(name, false) end
  hasReleased = true
end

local function isLost(batch, name)
  local record = Manager.GetLoadState(name)
  local isDownloading = record and (record.m_cWWW ~= nil or record.m_bgId ~= 0)
  if isDownloading and os.time() - batch.answered > batch.patience then return true end
  -- Nothing happens to it any more, and that was so the last time already.
  local wasIdle = batch.idle[name]
  batch.idle[name] = not record or record:MissOperate()
  return wasIdle and batch.idle[name]
end

--- Each frame: gives up what will not come, and lets go of what nobody wants any more.
function files.update()
  if hasReleased then
    Manager.UnloadAllUnusedBundle(100)
    -- A mesh or picture that nobody here wants any more weighs a few bytes for Lua, which would hold on to hundreds.
    collectgarbage()
    hasReleased = false
  end
  frame = frame + 1
  if frame % LookEvery > 0 then return end
  for batch in pairs(batches) do
    local coming = 0
    for name in pairs(batch.waiting) do
      if not isLost(batch, name) then coming = coming + 1 end
    end
    if coming == 0 then return finish(batch) end
  end
end

return files
