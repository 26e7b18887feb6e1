/*
 * Runs game objects whose behaviour is a Lua table, together with the helpers such scripts use:
 * value texts, tables, pools, clip mixing and line drawing. The constructor loads a script with a
 * Hero class and a make function, and VorqGame calls make, through a delegate, for an object with
 * a LuaMono once the game has started. make links table and component, fills in the stored values
 * and binds the events. Scripts report through hear into the heard list, whose order the tests
 * compare.
 */
using CRCommon;
using Engine.Testing;
using RiveraDazo.lib_Fendral;
using RiveraDazo.lib_Fendral.Helper;
using RiveraDazo.lib_Fendral.MonoFunc;
using RiveraDazo.lib_Fendral.Vorrik;

namespace Client.Tests.ScriptGames;

/// <summary>Games whose objects get their behaviour from script classes.</summary>
public sealed class ScriptHostingTests : EngineTest
{
    readonly ScriptRuntime scripts = new();
    readonly List<string> heard = new();

    public ScriptHostingTests()
    {
        // The argument is read from position 1, as Lua counts, and the returned 0 is the number of
        // results handed back to the script.
        scripts.SetGlobal("hear", state => { heard.Add(state.Read<string>(1)); return 0; });
        // make sets mono.luaComp before it fills in data and binds events, so both work on a
        // component that already has its table. The events come as a C# array, hence the loop from
        // 0 to Length - 1 and not from 1.
        scripts.Run("""
            local Native = Native
            Hero = { _DefineList = { { name = 'lives', type = Native.System.Int32 }, { name = 'home', type = Native.Engine.Vector3 }, { name = 'friend', type = Native.Engine.GameObject } } }
            Hero.__index = Hero
            function Hero:OnPointerClick(e) hear('click') end
            function Hero:OnPointerDown(e) hear('down') end
            function Hero:OnJointBreak(force) hear('break ' .. force.obj) end
            function make(object)
              local mono = object:GetComponent(Native.RiveraDazo.lib_Fendral.LuaMono)
              local made = setmetatable({}, Hero)
              mono.luaComp = made
              local data = object:GetComponent(Native.RiveraDazo.lib_Fendral.LuaData)
              if data then data:InitLua(made) end
              local events = object:GetComponents(Native.RiveraDazo.lib_Fendral.MonoFunc.LuaMonoEvent)
              for i = 0, events.Length - 1 do events[i]:Bind(mono) end
              hear('made ' .. object.name)
            end
            """);
    }

    public override void Dispose()
    {
        scripts.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// The object is switched off before components are added, so they do not wake until the caller
    /// has finished setting it up and activates it. The types must include LuaMono, because its
    /// luaName is set here.
    /// </summary>
    GameObject Object(string name, params Type[] more)
    {
        var made = new GameObject(name);
        made.SetActive(false);
        foreach (Type type in more) made.AddComponent(type);
        made.GetComponent<LuaMono>().luaName = "Hero";
        return made;
    }

    [Fact]
    public void Script_objects_come_when_the_game_has_started_and_get_their_values_and_events()
    {
        var root = new GameObject("root");
        // The root stays off until the delegate is in place, since the game needs it to build
        // script objects.
        root.SetActive(false);
        root.AddComponent<VorqGame>().createLuaComponentDel = scripts.globals.Get<Action<object>>("make");
        root.AddComponent<VorqGameEntry>();
        GameObject hero = Object("hero", typeof(LuaMono), typeof(LuaData), typeof(LuaMonoEvent_PointerClick), typeof(LuaMonoEvent_Joint));
        // Only the click flag is set. The later pointer-down call must therefore not reach the
        // script, although Hero has a method for it.
        hero.GetComponent<LuaMonoEvent_PointerClick>().hasOnPointerClick = true;
        LuaData data = hero.GetComponent<LuaData>();
        data.SerializedObjValues = [new() { key = "friend", value = root }];
        // Hero's _DefineList names lives, home and friend but not secret, so secret is dropped and
        // reads as 0 below.
        data.SerializedValues = [new() { key = "lives", jsonStr = "3" }, new() { key = "home", jsonStr = "(1.5, 2, -3)" }, new() { key = "secret", jsonStr = "1" }];
        hero.SetActive(true);
        // The hero is active already, but nothing is made before the game itself runs.
        Assert.Empty(heard);
        root.SetActive(true);
        host.Step(5);
        GameObject late = Object("late", typeof(LuaMono));
        late.transform.SetParent(hero.transform);
        late.SetActive(true);
        Assert.Equal(["made hero", "made late"], heard);

        ScriptTable script = LuaMonoExt.GetLuaComp(hero);
        Assert.Equal((3, new Vector3(1.5f, 2, -3), root, 0), (script.Get<int>("lives"), script.Get<Vector3>("home"), script.Get<GameObject>("friend"), script.Get<int>("secret")));
        // The search for one component in the children passes over the hero's own and finds late,
        // whereas the search for several counts the hero too and gives 2.
        Assert.Equal(LuaMonoExt.GetLuaComp(late), hero.GetComponent<LuaMono>().GetLuaCompInChildren("Hero"));
        Assert.Equal(2, LuaMonoExt.GetLuaCompsInChildren(hero, "Hero").Count);

        heard.Clear();
        var events = hero.GetComponent<LuaMonoEvent_PointerClick>();
        events.OnPointerDown(null);
        events.OnPointerClick(null);
        // The number reaches Lua wrapped in an object, which is why the script reads force.obj.
        hero.GetComponent<LuaMonoEvent_Joint>().OnJointBreak(7.5f);
        Assert.Equal(["click", "break 7.5"], heard);
    }

    [Fact]
    public void An_object_whose_script_fails_keeps_no_other_waiting_for_its_own()
    {
        // Both objects are activated before there is a game, the failing one first, so its error
        // comes while hero is still waiting.
        foreach (string name in new[] { "ill", "hero" }) Object(name, typeof(LuaMono)).SetActive(true);
        var root = new GameObject("root");
        root.SetActive(false);
        scripts.Run("function tryMake(object) if object.name == 'ill' then error 'no hero' end make(object) end");
        root.AddComponent<VorqGame>().createLuaComponentDel = scripts.Global<Action<object>>("tryMake");
        root.AddComponent<VorqGameEntry>();
        root.SetActive(true);
        host.Step(5);
        Expect("no hero");
        Assert.Equal(["made hero"], heard);
    }

    /// <summary>
    /// Each text is turned into a value and back, so the third column shows the form that gets
    /// written: TRUE returns as True, a list is wrapped in obj, Color32 uses whole numbers up to
    /// 255 and Color three decimals.
    /// </summary>
    [Theory]
    [InlineData("TRUE", typeof(bool), "True")]
    [InlineData("RGBA(255, 128, 0, 255)", typeof(Color32), "RGBA(255, 128, 0, 255)")]
    [InlineData("RGBA(1.000, 0.500, 0.000, 1.000)", typeof(Color), "RGBA(1.000, 0.500, 0.000, 1.000)")]
    [InlineData("{\"obj\":[\"a\",\"b\"]}", typeof(List<string>), "{\"obj\":[\"a\",\"b\"]}")]
    [InlineData("a # b", typeof(string), "a # b")]
    public void Values_are_kept_as_texts(string text, Type type, string written) => Assert.Equal(written, LuaData.ValueToJson(LuaData.JsonToValue(text, type)));

    [Fact]
    public void Texts_that_fit_no_form_are_refused()
    {
        // A known type with a malformed text throws as well as logs, whereas an unknown type only
        // logs and gives null.
        Assert.ThrowsAny<Exception>(() => LuaData.JsonToValue("(1, 2)", typeof(Vector3)));
        Expect("(1, 2)");
        Assert.Null(LuaData.JsonToValue("1", typeof(DateTime)));
        Expect("msut register System.DateTime in wrapTypeDict");
    }

    [Fact]
    public void Rows_of_a_table_reach_scripts_by_their_types()
    {
        var config = new GameObject("config").AddComponent<ConfigMgr>();
        // The first line is free text, the second holds the column names and the third their
        // types; data follows. One data line is too short and must not spoil the others.
        var table = config.ConvertCSVtoDataTable("free\r\nid,speed,open,names,odd\r\nint,float,bool,string[],long\r\n1,2.5,TRUE,a;b,9\r\n1,2\r\n7,0,false,c,9\r\n");
        ScriptTable lua = scripts.NewTable();
        // Row 2 is the one with id 7. Its odd column has the type long, which is reported and
        // skipped while the other columns still arrive.
        config.SetLuaValue(table, 2, lua);
        Expect("not supported type : long");
        Assert.Equal((7, 0f, false, "c"), (lua.Get<int>("id"), lua.Get<float>("speed"), lua.Get<bool>("open"), lua.Get<string>("names")));
    }

    [Fact]
    public void Pools_hand_out_the_oldest_and_end_with_their_holder()
    {
        var pools = new PoolManager();
        GameObject model = new("model"), first = new("first"), second = new("second");
        pools.PushPool("birds", first);
        pools.PushPool("birds", second);
        // A pushed object is switched off and hung two levels below the object named Pool.
        Assert.Equal((false, "Pool"), (first.activeSelf, second.transform.parent.parent.name));
        Assert.Equal([first, second], new[] { pools.GetPool("birds", model), pools.GetPool("birds", model) });
        // Both birds are out by now, so the pool has to clone the model.
        GameObject fresh = pools.GetPool("birds", model);
        Assert.Equal("model(Clone)", fresh.name);
        pools.PushPool("birds", fresh);
        pools.CleanPool();
        // Destruction takes effect at the end of a frame. After it a destroyed object compares
        // equal to null, although the variable still holds a reference.
        host.Step();
        Assert.True(fresh == null && GameObject.Find("Pool") == null);

        // The scene of a game goes without a word to the pools.
        pools.PushPool("birds", first);
        DestroyNow(GameObject.Find("Pool"));
        // The pool manager still remembers its destroyed holder here and has to build a new one
        // rather than hang second on it.
        pools.PushPool("birds", second);
        Assert.Equal("Pool", second.transform.root.name);
    }

    [Fact]
    public void Scripts_steer_a_mixture_through_plain_values()
    {
        // The curve holds x at one value for the whole clip, so the figure's position shows
        // directly how the clips are weighted, whatever the time.
        Clip Move(string name, float x)
        {
            var clip = new Clip { name = name, length = 1, loop = true };
            clip.tracks.Add(new ClipTrack { field = "at.x", curve = Curve.Linear(0, x, 1, x) });
            return clip;
        }
        var mixer = new GameObject("figure").AddComponent<ClipMixer>();
        MixerState state = mixer.Play(new LinearTransition { places = [new() { clip = Move("walk", 0), at = 0 }, new() { clip = Move("run", 10), at = 2 }] });
        var holder = mixer.gameObject.AddComponent<SyncParameterMono>();
        var sync = new MixerStateSync(state);
        holder.sync = sync;
        // The state is read into the plain values first, so that the two set next are changes on
        // top of it. The component holding sync carries them over during the steps.
        sync.SyncFrom();
        (sync.Speed, sync.paraFloat1) = (2, 0.5f);
        host.Step(2);
        // The parameter 0.5 is a quarter of the way from place 0 to place 2, so x is a quarter of
        // the way from 0 to 10.
        Assert.Equal(2.5f, mixer.transform.localPosition.x, 0.01f);
        sync.SyncFrom();
        Assert.Equal((true, true, 1f), (sync.IsActive, sync.IsPlaying, sync.Duration));

        // Nobody has given the clips their places yet.
        mixer.Play(new LinearTransition { places = [new() { clip = Move("walk", 0) }, new() { clip = Move("run", 10) }], fade = 0 });
        host.Step();
        // Both clips sit at the same place, so the gap between them gives no share to work with;
        // the later clip, run, takes the full weight.
        Assert.Equal(10, mixer.transform.localPosition.x);
        state = mixer.Play(new ClipTransition { clip = Move("wait", 3), fade = 0 });

        // A single clip takes over within its time.
        MixerState stand = mixer.Play(new ClipTransition { clip = Move("stand", 20), fade = 0.1f });
        // After three steps the fade is still under way, with x between wait's 3 and stand's 20.
        // Ten more complete it, and the old state stops playing.
        host.Step(3);
        Assert.InRange(mixer.transform.localPosition.x, 3, 19);
        host.Step(10);
        Assert.Equal((20f, true, false), (mixer.transform.localPosition.x, stand.isPlaying, state.isPlaying));
    }

    [Fact]
    public void Shapes_go_to_the_camera_that_is_about_to_look()
    {
        var camera = new GameObject("camera").AddComponent<Camera>();
        var other = new GameObject("other").AddComponent<Camera>();
        void Look(Camera c)
        {
            using Sketch.Session session = Sketch.Begin(c);
            if (c == camera) Sketch.Line(new Vector3(-1, 0, 5), new Vector3(1, 0, 5), 0.1f, Color.red);
        }
        Camera.preCull += Look;
        host.Step(2);
        // preCull is static, so a handler left on it would outlive this test.
        Camera.preCull -= Look;
        Assert.Equal([1, 0], new[] { camera, other }.Select(c => Drawing.views.First(v => v.camera == c).items.Count));
        Assert.Throws<InvalidOperationException>(() => Sketch.Line(Vector3.zero, Vector3.up, 1, Color.red));
    }
}
