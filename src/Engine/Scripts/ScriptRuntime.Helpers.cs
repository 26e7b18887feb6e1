namespace Engine;

public sealed partial class ScriptRuntime
{
    // Lua raises errors and runs metamethods here, where no native frame can be jumped over. LoadHelpers takes the results
    // in this order.
    const string Helpers = """
        local hasRoom = ...
        local ffi, bit = require 'ffi', require 'bit'
        local error, type, setmetatable, rawset, loadstring = error, type, setmetatable, rawset, loadstring
        local failure = {}

        -- Most scripts run a few times and rest. Each piece of compiled code makes all threads wait for a moment, so only what truly
        -- repeats gets some: by default that were loops of 56 rounds.
        jit.opt.start('hotloop=500', 'hotexit=100')

        -- Compiled code must lie near the library. Where no room is left, it throws all away and compiles the same again, without
        -- end, and scripts run a thousand times slower than without the compiler. So a first loop shows whether there is room.
        -- Hearing of the compiler's work instead (jit.attach) ends the process now and then: the library looks for a script
        -- below the function that it gave up, and when native code called that one, there is none.
        for _ = 1, 1000 do end
        if not require 'jit.util'.traceinfo(1) then jit.off() end

        -- Compiled code is not checked by the library, and damaged one ends the process: scripts load texts only.
        local load, loadfile = load, loadfile
        local function loadText(chunk, name, _, ...)
          if type(chunk) == 'function' and not hasRoom() then return nil, 'stack overflow: loading calls itself without end' end
          return load(chunk, name, 't', ...)
        end
        _G.load, _G.loadstring = loadText, loadText
        function _G.loadfile(path, _, ...) return loadfile(path, 't', ...) end
        function _G.dofile(path) return assert(loadfile(path, 't'))() end
        -- For "require".
        package.loaders[2] = function(name)
          local path, tried = package.searchpath(name, package.path)
          return path and assert(loadfile(path, 't')) or tried
        end

        -- A coroutine that runs inside another one takes room from the thread, and the library does not look whether any is left.
        -- Each knows how deep it runs. One count for all would never come back down when an error hits between a call and its end.
        local create, resume, running, depths = coroutine.create, coroutine.resume, coroutine.running, setmetatable({}, { __mode = 'k' })
        function coroutine.resume(run, ...)
          if type(run) ~= 'thread' then return resume(run) end
          local depth = (depths[running()] or 0) + 1
          if depth > 1000 then return false, 'stack overflow: coroutines run each other without end' end
          depths[run] = depth
          return resume(run, ...)
        end
        local function results(ok, ...)
          if ok then return ... end
          error((...), 2)
        end
        function coroutine.wrap(run)
          local made, resume = create(run), coroutine.resume
          return function(...) return results(resume(made, ...)) end
        end

        -- It takes even more for each function that is asked while another one is: a thousand were the end.
        local gsub = string.gsub
        function string.gsub(text, pattern, with, most)
          if type(with) ~= 'string' and not hasRoom() then error('stack overflow: replacing calls itself without end', 2) end
          return gsub(text, pattern, with, most)
        end

        local function handler(e)
          if type(e) ~= 'string' then
            local ok, text = pcall(tostring, e)
            e = ok and type(text) == 'string' and text or 'an error of type ' .. type(e)
          end
          -- In brackets it is no tail call, which would leave out the function that failed.
          return (debug.traceback(e, 2))
        end

        -- A finaliser runs in the midst of anything, also of native code. What it does not catch itself ends the process there.
        local newproxy, gc = newproxy, ffi.gc
        local function finish(run, value)
          local ok, e = xpcall(run, handler, value)
          if not ok then Native.Engine.Log.Error(e) end
        end
        local function guarded(run)
          return type(run) == 'function' and function(value) pcall(finish, run, value) end or run
        end
        local guard = { __newindex = function(meta, name, value) rawset(meta, name, name == '__gc' and guarded(value) or value) end }
        function _G.newproxy(like)
          local proxy = newproxy(like)
          if like == true then setmetatable(getmetatable(proxy), guard) end
          return proxy
        end
        function ffi.gc(value, run) return gc(value, guarded(run)) end

        local function find(t, path)
          for name in path:gmatch('[^.]+') do
            if type(t) ~= 'table' then return nil end
            t = t[name]
          end
          return t
        end

        local function keys(t)
          local all = {}
          for key in pairs(t) do all[#all + 1] = key end
          return all
        end

        -- A native function that fails returns the mark and a message. Each gets code of its own: code shared by many
        -- functions makes the compiler's traces slow.
        local function check(...)
          local first, message = ...
          if first == failure then error(message, 2) end
          return ...
        end
        local inputs = { [0] = '', 'a', 'a, b', 'a, b, c', 'a, b, c, d', 'a, b, c, d, e' }
        local function wrap(native, arguments)
          local code = 'local native, failure, error, check = ... return function(...) return check(native(...)) end'
          if inputs[arguments] then
            code = ([[
              local native, failure, error = ...
              return function(INPUTS)
                local result, message = native(INPUTS)
                if result == failure then error(message, 2) end
                return result
              end]]):gsub('INPUTS', inputs[arguments])
          end
          return loadstring(code, '=native')(native, failure, error, check)
        end

        -- Members are looked up natively once, then found in these tables. Each type has code of its own, too.
        local typeCode = [[
          local meta, resolve, error, type = ...
          local values, getters, setters = {}, {}, {}
          local getItem, setItem
          meta.__metatable = false
          function meta.__index(object, key)
            local value = values[key]
            if value ~= nil then return value end
            local get = getters[key]
            if get then return get(object) end
            if getItem and type(key) == 'number' then return getItem(object, key) end
            local kind, found = resolve(key, false)
            if kind == 'value' then
              values[key] = found
              return found
            elseif kind == 'get' then
              getters[key] = found
              return found(object)
            elseif kind == 'missing' then
              error(found, 2)
            end
            if type(key) == 'number' then getItem = found end
            return found(object, key)
          end
          function meta.__newindex(object, key, value)
            local set = setters[key]
            if set then return set(object, value) end
            if setItem and type(key) == 'number' then return setItem(object, key, value) end
            local kind, found = resolve(key, true)
            if kind == 'set' then
              setters[key] = found
              return found(object, value)
            elseif kind == 'missing' then
              error(found, 2)
            end
            if type(key) == 'number' then setItem = found end
            return found(object, key, value)
          end
          return meta
        ]]
        local function newType(meta, resolve)
          return loadstring(typeCode, '=native')(meta, resolve, error, type)
        end

        local newSpace
        function newSpace(path, lookup)
          return setmetatable({}, { __index = function(space, name)
            local found, missing = lookup(path, name)
            if missing then error(missing, 2) end
            if found == nil then found = newSpace(path .. name .. '.', lookup) end
            rawset(space, name, found)
            return found
          end })
        end

        local int64, uint64 = ffi.typeof('int64_t'), ffi.typeof('uint64_t')
        local function newLong(high, low, unsigned)
          local value = bit.bor(bit.lshift(int64(high), 32), int64(low))
          return unsigned and ffi.cast(uint64, value) or value
        end
        local function readLong(value)
          local unsigned = ffi.istype(uint64, value)
          if not unsigned and not ffi.istype(int64, value) then return nil end
          value = ffi.cast(int64, value)
          return tonumber(bit.arshift(value, 32)), tonumber(bit.band(value, 0xffffffffLL)), unsigned
        end

        return handler, failure, function(t, k) return t[k] end, function(t, k, v) t[k] = v end, find, keys,
          wrap, newType, newSpace, newLong, readLong, function(count) return (select('#', unpack({}, 1, count))) end
        """;
}
