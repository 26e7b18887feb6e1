-- Scene objects, as game scripts use them.

local GameObject, Objects, Vector3 = Native.Engine.GameObject, Native.Engine.Objects, Native.Engine.Vector3

function test_a_script_builds_and_moves_an_object()
  local box = GameObject('Box')
  box.transform.position = Vector3(0, 1, 0)
  local p = box.transform.position
  p.x = 4
  equal(0, box.transform.position.x)
  box.transform.position = p
  equal(4, box.transform.position.x)
  equal(true, box.transform == box.transform)
  box:SetActive(false)
  equal(false, box.activeSelf)
  equal(true, GameObject.Find('Box') == nil)
end

function test_a_destroyed_object_is_not_nil()
  local box = GameObject('Box')
  Objects.DestroyNow(box)
  equal(false, box == nil)
  equal(true, Objects.IsNone(box))
end

function test_the_clock_is_set()
  Native.Engine.Clock.timeScale = 0.5
  equal(0.5, Native.Engine.Clock.timeScale)
end

function test_a_value_of_lua_itself_is_never_taken_for_an_object_that_is_gone()
  local List = Native.generic(Native.System.Collections.Generic.List, Native.System.Object)
  local list = List()
  for _ = 1, 20 do
    for _ = 1, 200 do List() end
    collectgarbage()
    for _ = 1, 200 do equal(false, (pcall(list.Add, list, newproxy()))) end
  end
end
