/*
 * Boots the script host from a bundle of two Lua modules and checks module loading, frame updates,
 * pauses and the back key. Open comes first in each test: it builds the Client object, waits until
 * the scripts have supplied UpdateFunc, then empties the call record. The Lua side notes what
 * reaches it in the globals calls, seconds and fixed, and the tests read these back through Calls
 * and Global.
 */
using Client.Tests.Bundles;
using Ostrel.Base;
using Ostrel.Script;

namespace Client.Tests.Script;

public sealed class ScriptHostTests() : BundleTest(("scripts/init.lua", Init), ("scripts/part.lua", "loads = (loads or 0) + 1 return 'a part'"))
{
    /// <summary>
    /// Requiring part twice lets loads show whether the module ran once or twice. The functions and
    /// the object's timer append words to the same table, so their order within a frame can be
    /// read. No LateUpdate is defined, which leaves LateUpdateFunc null.
    /// </summary>
    const string Init = """
        part = require 'part'
        again = require 'part'
        calls, seconds, fixed = {}, 0, 0
        function Update(s) calls[#calls + 1] = 'update' seconds = seconds + s end
        function FixedUpdate(s) fixed = fixed + s end
        function ClickBackBtn(double) calls[#calls + 1] = double and 'double' or 'single' end
        function OnApplicationFocus(focused) calls[#calls + 1] = tostring(focused) end
        local object = Native.Ostrel.Script.BaseObject()
        object:SetUpdateTimer(function() calls[#calls + 1] = 'object' end)
        """;

    static T Global<T>(string path) => LuaManager.Instance.luaEnv.Global<T>(path);
    /// <summary>
    /// Joins the record and replaces it with an empty table in the same chunk, so a result covers
    /// only what happened since the previous call.
    /// </summary>
    static string Calls() => string.Join(' ', LuaManager.Instance.luaEnv.Run("local all = table.concat(calls, ' ') calls = {} return all"));

    void Open()
    {
        new GameObject("Client", typeof(AssetLoader), typeof(MainLoop), typeof(LuaEnvironment), typeof(LuaManager));
        Assert.Equal(-1, LuaManager.Instance.GetDecryptorPercent());
        Until(() => LuaManager.Instance.UpdateFunc is not null, "the scripts' start");
        Assert.InRange(LuaManager.Instance.GetDecryptorPercent(), 0, 0.2f);
        // Drops what was recorded during the start, whose number of frames varies with loading.
        Calls();
    }

    [Fact]
    public void The_bundle_is_decrypted_and_each_module_is_served_once()
    {
        Open();
        Assert.Equal(("a part", "a part", 1), (Global<string>("part"), Global<string>("again"), Global<int>("loads")));
        // The name of a module that was already served gets null from the loader.
        string name = "part";
        Assert.Null(LuaManager.Instance.ScriptLoader(ref name));
        Assert.Null(LuaManager.Instance.LateUpdateFunc);
        Assert.Contains("stack traceback", GameObjectPool.PrintTraceBack());
    }

    [Fact]
    public void Scripts_run_before_their_objects_with_scaled_real_time()
    {
        Open();
        host.Step(2);
        Assert.Equal("update object update object", Calls());
        float before = Global<float>("seconds"), fixedBefore = Global<float>("fixed");
        Clock.timeScale = 0.5f;
        host.Step(60);
        Assert.Equal(0.5f, Global<float>("seconds") - before, 0.02f);
        Assert.Equal(0.5f, Global<float>("fixed") - fixedBefore, 0.03f);
        Clock.timeScale = 0;
        before = Global<float>("seconds");
        host.Step(10);
        Assert.Equal(before, Global<float>("seconds"));
    }

    [Fact]
    public void A_failing_update_stops_nothing_else()
    {
        Open();
        // The argument is stored before the error is raised, so last proves that the failing
        // function was called with a frame time.
        LuaManager.Instance.luaEnv.Run("function fail(s) last = s error('bad update') end");
        LuaManager.Instance.UpdateFunc = Global<Action<float>>("fail");
        host.Step(30);
        // Splitting at a word that occurs 30 times gives 31 pieces, hence the minus one.
        Assert.Equal(30, Calls().Split("object").Length - 1);
        Assert.InRange(Global<float>("last"), 0, 0.1f);
        Assert.Equal(30, errors.RemoveAll(e => e.Contains("bad update")));
    }

    [Fact]
    public void A_global_that_is_no_function_hides_none_of_the_others()
    {
        Open();
        // The second LuaManager reads the globals after this change. The number leaves
        // ClickBackBtn null, while the focus function is still bound.
        LuaManager.Instance.luaEnv.Run("ClickBackBtn = 5");
        new GameObject("The next host", typeof(LuaManager));
        Until(() => LuaManager.Instance.OnApplicationFocusAction is not null, "the other functions");
        Assert.Null(LuaManager.Instance.ClickBackBtn);
    }

    [Fact]
    public void A_pause_reaches_the_listeners_behind_one_that_fails()
    {
        Open();
        // The failing handler must be registered first; otherwise heard would be set before the
        // error and prove nothing.
        LuaManager.Instance.luaEnv.Run("""
            local loop = Native.Ostrel.Script.MainLoop.Instance
            loop:RegisterApplicationPauseHandler(function() error('bad listener') end)
            loop:RegisterApplicationPauseHandler(function(paused) heard = paused end)
            """);
        Input.Inject(new InputEvent(InputEvent.Kind.Minimized));
        host.Step();
        Expect("bad listener");
        Assert.True(Global<bool>("heard"));
    }

    [Fact]
    public void Back_key_presses_closer_than_half_a_second_are_double()
    {
        Open();
        host.Step(30);
        LuaManager.Instance.luaEnv.Run("function Update() end calls = {}");
        LuaManager.Instance.UpdateFunc = null;
        string told = "";
        LuaManager.Instance.ClickBackBtn = isDouble => told += isDouble ? "d" : "s";
        // At 60 frames a second the gaps are 1, 0.3, 0.3 and 0.52 seconds, giving single, double,
        // double, single. The third press counts against the second, although that one was already
        // part of a double.
        foreach (int framesBefore in (int[])[60, 18, 18, 31])
        {
            host.Step(framesBefore - 1);
            Input.Inject(new InputEvent(InputEvent.Kind.KeyDown, code: (int)Key.Escape));
            host.Step();
            Input.Inject(new InputEvent(InputEvent.Kind.KeyUp, code: (int)Key.Escape));
        }
        Assert.Equal("sdds", told);
    }
}
