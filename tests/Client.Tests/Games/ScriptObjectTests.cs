/*
 * Checks how components pass life cycle events, named values and child components to script
 * objects. The constructor gives the shared MiniLuaManager a fresh runtime and a loader for the
 * module "door", whose functions append to the global list heard. Heard returns that list as one
 * string and empties it, so each call covers the events since the one before.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class ScriptObjectTests : EngineTest
{
    readonly ScriptRuntime scripts = new();

    public ScriptObjectTests()
    {
        MiniLuaManager.Instance.Create(scripts);
        // Answers for "door" and gives null for other names. Running the module is also what
        // creates heard, so Heard fails in a test that has neither loaded it nor made the list
        // itself.
        scripts.AddLoader(name => name != "door" ? null : """
            heard = {}
            local Door = {}
            function Door:New() return setmetatable({}, { __index = self }) end
            for _, name in ipairs { 'Awake', 'OnEnable', 'Update', 'FixedUpdate', 'LateUpdate', 'OnDisable', 'OnDestroy' } do
              Door[name] = function(self, component) heard[#heard + 1] = name .. ' ' .. component.name end
            end
            function Door:OnTriggerEnter(other) heard[#heard + 1] = 'hit ' .. other.name end
            return Door
            """u8.ToArray());
    }

    public override void Dispose()
    {
        // The engine test closes first, so a component that still calls its script object on the
        // way out finds the runtime alive.
        base.Dispose();
        scripts.Dispose();
    }

    string Heard() => (string)scripts.Run("local all = table.concat(heard, ', ')  heard = {}  return all")[0];

    /// <summary>
    /// The holder is inactive, so Awake waits for SetActive(true) and the caller can first fill the
    /// fields that the component reads on waking.
    /// </summary>
    static T Add<T>(string name) where T : Component
    {
        var holder = new GameObject(name);
        holder.SetActive(false);
        return holder.AddComponent<T>();
    }

    [Fact]
    public void A_component_makes_its_script_object_and_forwards_its_events()
    {
        var door = Add<GameLuaBehaviour_3>("Door");
        door.AwakeStartLuaSrcName = "door";
        door.isLuaHaveLifeCycle = door.isUpdate = door.isFixedUpdate = door.isLateUpdate = true;
        door.gameObject.SetActive(true);
        Assert.Equal("Awake Door, OnEnable Door", Heard());
        host.StepSeconds(0.021f);
        // How often each event came is left open: Distinct folds repeats. Update sorts first as
        // the one that begins with U and the others follow by name, so this does not check the
        // order in which they ran.
        Assert.Equal(["Update Door", "FixedUpdate Door", "LateUpdate Door"], Heard().Split(", ").Distinct().OrderByDescending(s => s[0] == 'U').ThenBy(s => s));

        door.OnTriggerEnter(new GameObject("Ball").AddComponent<SphereCollider>());
        door.gameObject.SetActive(false);
        // The module has no Start. It is added to the bound object itself after binding, so
        // CallLuaFunction must look the name up at the time of the call.
        scripts.Run("function add(door) function door:Start() heard[#heard + 1] = 'late start' end end");
        scripts.Global<System.Action<ScriptTable>>("add")(door.GetBindLuaTable());
        door.CallLuaFunction("Start");
        // Open exists nowhere: the call must end in one warning and add nothing to heard.
        door.CallLuaFunction("Open");
        // The object is inactive already, so destroying it brings OnDestroy without a second
        // OnDisable.
        DestroyNow(door.gameObject);
        Assert.Equal("hit Ball, OnDisable Door, late start, OnDestroy Door", Heard());
        Assert.Equal(["luaTable未实现函数:Open"], warnings);
    }

    [Fact]
    public void Named_values_reach_the_scripts_in_every_copy()
    {
        var lamp = new GameObject("Lamp");
        var first = Add<GameLuaBehaviour_3>("First");
        // The first of two entries with one key wins, as Get must return the lamp. The entry
        // without a key must not disturb the others.
        first.data = [new() { key = "lamp", gameObject = lamp }, new() { key = "lamp", gameObject = first }, new() { gameObject = lamp }];
        // 1L << 40 does not fit in 32 bits, but a double holds it exactly, and as a double it
        // comes back from the scripts.
        first.longObj = [new(), new() { name = "big", value = 1L << 40 }];
        first.stringObj = [new() { name = "word", value = "hello" }];
        first.doubleObj = [new() { name = "half", value = 0.5 }];
        // The first copy is taken from a component that never woke, the second from one that did,
        // so the values must survive copying in both states.
        GameLuaBehaviour_3 copy = Copy(first);
        copy.gameObject.SetActive(true);
        GameLuaBehaviour_3 second = Copy(copy);
        foreach (GameLuaBehaviour_3 one in new[] { copy, second })
        {
            scripts.globals.Set("data", one.luaData);
            Assert.Equal([(double)(1L << 40), "hello", 0.5, "Lamp"], scripts.Run("return data.big, data.word, data.half, data.lamp.name"));
            Assert.Same(lamp, one.Get("lamp"));
            // The key is known, but the lamp has no such component; on the next line the key
            // itself is unknown. Both give null.
            Assert.Null(one.Get<SphereCollider>("lamp"));
            Assert.Null(one.Get("door"));
        }
    }

    [Fact]
    public void A_name_that_is_there_twice_is_told()
    {
        var door = Add<GameLuaBehaviour_3>("Door");
        // Unlike a repeated key in data, a repeated name here leaves no value at all: neither 1
        // nor 2 can be read afterwards.
        door.longObj = [new() { name = "a", value = 1 }, new() { name = "a", value = 2 }];
        door.gameObject.SetActive(true);
        Assert.Contains("a", warnings[0]);
        Assert.Null(door.luaData.Get<object>("a"));
    }

    [Fact]
    public void The_first_table_that_is_bound_hears_that_the_object_is_enabled()
    {
        var door = new GameObject("Door").AddComponent<GameLuaBehaviour_3>();
        door.isLuaHaveLifeCycle = true;
        // The object was enabled before it had a table, so binding has to deliver the missed
        // OnEnable. Two tables are bound and one event is heard.
        foreach (object made in scripts.Run("Door = require 'door'  return Door:New(), Door:New()")) door.BindLuaTable(made);
        Assert.Equal("OnEnable Door", Heard());
    }

    [Fact]
    public void A_container_calls_its_object_and_lets_go_of_it_at_the_end()
    {
        // OnDestroy raises an error on purpose: the container must let go of its object even so.
        // The list is made here because this test does not load "door".
        scripts.Run("""
            heard = {}
            function bind(container)
              local o = {}
              for _, name in ipairs { 'OnEnable', 'OnDisable', 'Update', 'FixedUpdate', 'LateUpdate' } do
                o[name] = function() heard[#heard + 1] = name end
              end
              function o.OnDestroy() error('broken') end
              container:BindLuaGameObject(o)
            end
            """);
        var holder = new GameObject("Holder");
        var child = new GameObject("Child");
        child.transform.SetParent(holder.transform);
        LuaContainer container = GameObjectComs.AddOrGetLuaContainer(holder);
        Assert.Same(container, GameObjectComs.AddOrGetLuaContainer(holder));
        // The name is that of a child. RegisterCom finds the collider that AddCom put there, and
        // gives null for a child that does not exist.
        Assert.Same(GameObjectComs.AddCom(holder, typeof(SphereCollider), "Child"), GameObjectComs.RegisterCom(holder, typeof(SphereCollider), "Child"));
        Assert.Null(GameObjectComs.RegisterCom(holder, typeof(SphereCollider), "Other"));

        scripts.Global<System.Action<LuaContainer>>("bind")(container);
        host.Step();
        DestroyNow(holder);
        // Whether a fixed step falls into the one frame is left open, so FixedUpdate is cut out.
        // OnEnable is missing because the container was enabled before the binding.
        Assert.Equal("Update, LateUpdate, OnDisable", Heard().Replace("FixedUpdate, ", ""));
        Assert.Null(container.luaGameObject);
    }
}
