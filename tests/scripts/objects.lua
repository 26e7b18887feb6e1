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
