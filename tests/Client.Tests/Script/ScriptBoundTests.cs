/*
 * Tests the components that pass their events on to Lua, by global functions or by a bound table,
 * and the maps and override slots that scripts reach through them. The Lua helper note makes a
 * function that records its name and the names of its arguments, and book makes a table of such
 * functions. Told returns the records and empties the list. Most tests use Sleeping to set a
 * component's fields before it wakes.
 */
using Engine.Testing;
using Ostrel.Script;

namespace Client.Tests.Script;

/// <summary>Components that forward their events to scripts.</summary>
public sealed class ScriptBoundTests : EngineTest
{
    // Each function notes its own name and what it was given.
    const string Notes = """
        notes, nobody = {}, { name = '-' }
        function note(name) return function(...)
          local all = { name }
          for i = 1, select('#', ...) do all[#all + 1] = (select(i, ...) or nobody).name end
          notes[#notes + 1] = table.concat(all, ' ')
        end end
        function book(name, ...)
          local t = { name = name }
          for _, f in ipairs { ... } do t[f] = note(f) end
          return t
        end
        """;

    readonly ScriptRuntime scripts = LuaEnvironment.LuaEnv;

    /// <summary>
    /// Running the notes again gives each test empty lists.
    /// </summary>
    public ScriptBoundTests() => scripts.Run(Notes);

    /// <summary>
    /// A record such as "OnEnable first door" holds the event, then the name of each argument, with
    /// "-" for nil.
    /// </summary>
    string Told() => (string)scripts.Run("local all = table.concat(notes, ', ') notes = {} return all")[0];
    object Table(string text) => scripts.Run("return " + text)[0];

    /// <summary>
    /// Waking is left to the test, since the flags and names must be set before the component reads
    /// them.
    /// </summary>
    T Sleeping<T>(string name) where T : Component
    {
        var o = new GameObject(name);
        o.SetActive(false);
        return o.AddComponent<T>();
    }

    [Fact]
    public void Global_functions_get_the_component()
    {
        // The component finds these functions by a fixed prefix and the event's name. Shop is the
        // table that AwakeStartLuaSrcName names below.
        scripts.Run("for _, f in ipairs { 'Start', 'OnEnable', 'OnDisable', 'Update' } do _G['Vusk_Perfect_Base_' .. f] = note(f) end  Shop = book('shop', 'Buy')");
        var part = Sleeping<GameLuaBehaviour>("door");
        (part.isLuaHaveLifeCycle, part.isUpdate, part.AwakeStartLuaSrcName) = (true, true, "Shop");
        part.gameObject.SetActive(true);
        host.Step(2);
        // Once found, a frame's function stays.
        scripts.Run("Vusk_Perfect_Base_Update = note('other')");
        host.Step(1);
        part.CallLuaFunction("Buy");
        part.enabled = false;
        // The third Update still goes to the first function, though the global was replaced before
        // it.
        Assert.Equal("OnEnable door, Start door, Update door, Update door, Update door, Buy door, OnDisable door", Told());
        // A function missing from the table brings a warning and no error, both when called by
        // name and at the destruction.
        part.CallLuaFunction("Sell");
        DestroyNow(part);
        Assert.Equal(["luaTable未实现函数:Sell", "luaTable未实现OnDestroy函数"], warnings);
    }

    [Fact]
    public void A_bound_table_gets_its_events_and_one_late_enabling()
    {
        var part = Sleeping<GameLuaBehaviour>("door");
        (part.isStaticType, part.isLuaHaveLifeCycle, part.isLateUpdate) = (false, true, true);
        part.gameObject.SetActive(true);
        host.Step(1);
        // The component was enabled long before, so the table gets its OnEnable at the binding.
        part.BindLuaTable(Table("book('first', 'OnEnable', 'LateUpdate')"));
        host.Step(1);
        part.BindLuaTable(Table("book('second')"));
        host.Step(1);
        // The second table has no LateUpdate of its own: the function found in the first one stays
        // in use and is given the new table.
        Assert.Equal("OnEnable first door, LateUpdate first door, LateUpdate second door", Told());
        // A value that is no table ends the binding, after which events and calls pass without a
        // note or a warning.
        part.BindLuaTable(12);
        host.Step(1);
        part.CallLuaFunction("Buy");
        Assert.Equal(("", null), (Told(), part.GetBindLuaTable()));
        Assert.Empty(warnings);
    }

    [Fact]
    public void What_is_no_function_is_told_once()
    {
        scripts.Run("Vusk_Perfect_Base_FixedUpdate = 5");
        new GameObject("door").AddComponent<GameLuaBehaviour>().isFixedUpdate = true;
        host.Step(5);
        // Five frames pass, but the wrong value is reported just once.
        Assert.Contains("Vusk_Perfect_Base_FixedUpdate", Assert.Single(warnings));
    }

    [Fact]
    public void Contacts_tell_the_other_collider()
    {
        scripts.Run("Vusk_Perfect_Base_OnTriggerEnter = note('enter')  Vusk_Perfect_Base_New_OnTriggerEnter = note('new')  Vusk_Perfect_Base_OnTriggerExit = note('exit')");
        // The same door carries both kinds of GameLuaBehaviour, each with its own prefix for
        // global functions, so one contact gives two notes.
        var door = new GameObject("door", typeof(BoxCollider), typeof(GameLuaBehaviour), typeof(GameLuaBehaviour_New), typeof(PhysicsTriggerStay), typeof(ActionInfoList));
        door.GetComponent<BoxCollider>().isTrigger = true;
        var stay = door.GetComponent<PhysicsTriggerStay>();
        // Nothing is counted until isOnTriggerStay is set, though the table already has the
        // function.
        stay.BindLuaTable(Table("{ name = 'stay', OnTriggerStay = function() stays = (stays or 0) + 1 end }"));
        string members = "";
        door.GetComponent<ActionInfoList>().RegisterMemberEventHandler((name, member, target, organ, _, other) =>
            members += $"{name} {member.name} {target.name} {organ.componentSet[0].componentType} {other.name}");

        // The organ data sits on the guest while the collider is on its child, the hand, so the
        // search has to go up to the parent.
        var guest = new GameObject("guest", typeof(OrganBaseComponent));
        guest.GetComponent<OrganBaseComponent>().componentSet.Add(new OrganComponentData());
        var hand = new GameObject("hand", typeof(SphereCollider), typeof(Body));
        hand.GetComponent<Body>().useGravity = false;
        hand.transform.SetParent(guest.transform);
        host.Step(5);
        Assert.Equal("enter door hand, new door hand", Told());
        Assert.Equal("OnTriggerEnter door hand Unknown hand", members);
        Assert.Equal(0, scripts.Global<int>("stays"));

        stay.isOnTriggerStay = true;
        host.Step(5);
        // The number of physics steps in five frames is not fixed, hence a range.
        Assert.InRange(scripts.Global<int>("stays"), 2, 6);
        // Moving the hand far away ends the contact, which must be told once.
        hand.transform.position = new Vector3(50, 0, 0);
        host.Step(5);
        Assert.Equal("exit door hand", Told());
    }

    [Fact]
    public void Named_values_become_maps_until_a_name_comes_twice()
    {
        var part = Sleeping<GameLuaBehaviour>("door");
        part.longObj = [new() { name = "level", value = 7 }];
        part.GameObjectObj = [new() { name = "self", value = part.gameObject }];
        part.GameObjectObjAry = [new() { name = "self", value = [part.gameObject, null] }];
        Transform[] parts = [part.transform];
        // The name "a" comes twice, so the map stops there with one entry: "b" is not taken in,
        // and a warning names the double.
        part.TransformObj = [new() { name = "a", value = parts[0] }, new() { name = "a" }, new() { name = "b" }];
        part.gameObject.SetActive(true);
        scripts.globals.Set("door", part);
        // Numbers come back from Lua as doubles, and the array keeps its null entry, so its length
        // is 2.
        Assert.Equal([7d, "door", 2d], scripts.Run("return door.longObjDic.level.value, door.GameObjectObjDic.self.name, #door.GameObjectObjDicAry.self"));
        // A kind of value that was not filled in gets no map at all.
        Assert.Equal((1, null), (part.TransformObjDic.Count, part.AudioClipObjDic));
        Assert.Contains("a", Assert.Single(warnings));
    }

    [Fact]
    public void Keys_lead_to_the_first_object_also_on_copies()
    {
        var template = Sleeping<GameLuaBehaviour_New>("room");
        var lamp = new GameObject("lamp");
        template.data.AddRange([new() { key = "door", gameObject = template.gameObject }, new() { key = "lamp", gameObject = lamp }, new() { key = "door", gameObject = lamp }]);
        GameLuaBehaviour_New copy = Copy(template);
        copy.gameObject.SetActive(true);
        // The template's reference to its own object leads to the copy's object in the copy, while
        // the lamp, which lies outside, stays the same one.
        Assert.Same(copy.gameObject, copy.Get("door"));
        Assert.Same(lamp, copy.Get<GameObject>("lamp"));
        // The lamp is stored as a GameObject, so asking for its Transform gives null, as does an
        // unknown key. Three entries with one double leave two keys.
        Assert.Equal((null, null, 2), (copy.Get<Transform>("lamp"), copy.Get("window"), copy.objDic.Count));
        var sorted = new[] { "ab", "a", "B" }.Select(k => new GameLuaObjectData { key = k }).Order(new GameLuaObjectDataComparer());
        // Keys are compared by character code: the capital B comes before a, and a comes before
        // the longer ab.
        Assert.Equal(["B", "a", "ab"], sorted.Select(d => d.key));
    }

    [Fact]
    public void Copies_of_living_components_work_like_the_first()
    {
        scripts.Run("Vusk_Perfect_Base_New_Update = note('update')");
        var row = Sleeping<GameLuaBehaviour>("row");
        row.GameObjectObj = [new() { name = "self", value = row.gameObject }];
        row.gameObject.AddComponent<GameLuaBehaviour_New>();
        row.gameObject.SetActive(true);
        GameLuaBehaviour copy = Copy(row);
        // The map must be built anew for the copy; one taken over from the living component would
        // still lead to the first object.
        Assert.Same(copy.gameObject, copy.GameObjectObjDic["self"]);
        host.Step(1);
        // The global Update function exists, but isUpdate was not set, so neither component calls
        // it.
        Assert.Equal("", Told());

        // Kept: a template can say that it needs no maps.
        var bare = Sleeping<GameLuaBehaviour>("bare");
        bare.isInit = true;
        bare.gameObject.SetActive(true);
        Assert.Null(Copy(bare).objDic);
    }

    [Fact]
    public void A_table_bound_before_the_component_woke_is_told_of_the_enabling_alone()
    {
        // The sleeping parent keeps the door from waking, although the door itself is active.
        var parent = new GameObject("parent");
        parent.SetActive(false);
        var o = new GameObject("door");
        o.transform.SetParent(parent.transform);
        var part = o.AddComponent<GameLuaBehaviour_New>();
        part.isStaticType = false;
        part.BindLuaTable(Table("book('early', 'OnEnable', 'Update')"));
        // The table is told at once, before there is a component to hand over, hence the "-".
        Assert.Equal("OnEnable early -", Told());
        part.isUpdate = true;
        parent.SetActive(true);
        host.Step(1);
        // Waking does not repeat the OnEnable, and from now on the component is passed along.
        Assert.Equal("Update early door", Told());
    }

    /// <summary>Scripts in the field use these numbers.</summary>
    [Fact]
    public void Override_slots_have_their_fixed_names()
    {
        // Overloads of one method are told apart by the number in the slot's name, so each
        // replacement must catch its own overload and leave the others alone.
        scripts.Run("""
            Native.GameLuaBehaviour_New.__Makeup1_Get = function(self, key) return self.gameObject end
            Native.Ostrel.Script.AnimEventListener.__Makeup1_RemoveEvent = function(self, clip, time) removed = time end
            Native.Injectionlong._c__Makeup0_ctor = function(self) self.value = 3 end
            """);
        var part = new GameObject("door").AddComponent<GameLuaBehaviour_New>();
        Assert.Same(part.gameObject, part.Get("anything"));
        // The generic Get is not replaced and finds no such key.
        Assert.Null(part.Get<GameObject>("anything"));
        var listener = part.gameObject.AddComponent<AnimEventListener>();
        listener.RemoveEvent("run");
        // The call with the clip alone does not reach slot 1, so the variable is still unset and
        // reads as 0.
        Assert.Equal(0, scripts.Global<float>("removed"));
        listener.RemoveEvent("run", 2);
        Assert.Equal((2, 3), (scripts.Global<float>("removed"), new Injectionlong().value));
    }
}
