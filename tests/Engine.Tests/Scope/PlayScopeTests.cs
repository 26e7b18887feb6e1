using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Threading.Tasks;
using Engine.Testing;

namespace Engine.Tests;

public class PlayScopeTests : EngineTest
{
    static readonly List<string> fired = new();

    readonly PlayScope game = new("balls");

    public PlayScopeTests() => fired.Clear();

    /// <summary>Another value of any kind a setting may have: numbers, switches, records and tables of these.</summary>
    static object Other(object value)
    {
        switch (value)
        {
            case null or EngineObject: return value;
            case bool b: return !b;
            case string s: return s + "x";
            case System.Globalization.CultureInfo: return System.Globalization.CultureInfo.GetCultureInfo("en-US");
            case Enum e: return Enum.GetValues(e.GetType()).Cast<object>().FirstOrDefault(other => !other.Equals(e), e);
            case Array { Length: > 0 } a:
                a = (Array)a.Clone();
                a.SetValue(Other(a.GetValue(0)), 0);
                return a;
            case IConvertible: return Convert.ChangeType(Convert.ToDouble(value) + 1, value.GetType());
        }
        FieldInfo field = value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).FirstOrDefault();
        if (field is null || !value.GetType().IsValueType) return value;
        field.SetValue(value, Other(field.GetValue(value)));
        return value;
    }

    static string Text(object value) => value is Array a ? string.Join(",", a.Cast<object>().Select(Text)) : Convert.ToString(value);

    static string[] Settings() => PlayScope.settings.Select(s => s.name + " " + Text(s.get())).ToArray();

    static void ChangeSettings()
    {
        foreach (PlayScope.Kept setting in PlayScope.settings) setting.set(Other(setting.get()));
    }

    class Root : Component
    {
        public GameObject light;

        public override void Start()
        {
            ChangeSettings();
            light.SetActive(false);
            StartTask(Later("a task of the root"));
        }

        public override void Update()
        {
            Tasks.Run(Later("a free task"));
            Tweens.Later(1, () => fired.Add("a tween"));
            CallLater(nameof(Ring), 1);
            Dispatcher.Post(() => fired.Add("a posted action"));
            Await();
        }

        static async void Await()
        {
            await Task.Yield();
            fired.Add("an awaiting method");
        }

        void Ring() => fired.Add("a delayed call");

        public static IEnumerator Later(string what)
        {
            yield return Wait.Seconds(2);
            fired.Add(what);
        }

        public override void OnDestroy()
        {
            Clock.timeScale = 9;
            Log.enabled = false;
            Input.multiTouchEnabled = false;
            Application.verticalSync = 3;
            Screen.SetResolution(10, 10);
            System.Globalization.CultureInfo.CurrentCulture = System.Globalization.CultureInfo.GetCultureInfo("en-US");
            light.SetActive(false);
        }
    }

    [Fact]
    public void A_closed_game_leaves_the_process_as_it_was_and_opens_again()
    {
        var light = new GameObject("Directional Light");
        string[] before = Settings();
        for (int opening = 0; opening < 2; opening++)
        {
            game.Begin();
            Root root = null;
            game.Run(() =>
            {
                root = new GameObject("Root").AddComponent<Root>();
                root.light = light;
            });
            host.Step();
            Assert.NotEqual(before, Settings());
            Assert.False(light.activeSelf);

            game.Run(() =>
            {
                Destroy(root.gameObject);
                game.End();
            });
            host.Step();
            Assert.Equal(before, Settings());
            Assert.True(light.activeSelf);
            host.StepSeconds(3);
            Assert.Equal(before, Settings());
            Assert.Empty(fired);
        }
    }

    class Survivor : Component
    {
        public int turns;
        public override void Awake() => StartTask(Turn());
        IEnumerator Turn()
        {
            for (; ; turns++) yield return null;
        }
    }

    [Fact]
    public void What_a_surviving_object_began_when_it_woke_goes_on()
    {
        Survivor survivor = null;
        game.Begin();
        game.Run(() =>
        {
            survivor = new GameObject("Left").AddComponent<Survivor>();
            survivor.StartTask(Root.Later("a later task"));
        });
        game.End();
        host.StepSeconds(3);
        Assert.True(survivor.turns > 100);
        Assert.Empty(fired);

        // Another game does not find it; the client and its own game do.
        var other = new PlayScope("cards");
        other.Begin();
        other.Run(() => Assert.True(GameObject.Find("Left") == null));
        game.Run(() => Assert.True(GameObject.Find("Left") != null));
        Assert.True(GameObject.Find("Left") != null);
    }

    [Fact]
    public void With_two_games_open_settings_go_back_when_the_last_one_ends()
    {
        var other = new PlayScope("cards");
        game.Begin();
        game.Run(() => Clock.timeScale = 2);
        other.Begin();
        game.Begin(); // a second opening takes no new snapshot
        game.End();
        Assert.Equal(2, Clock.timeScale);
        game.Run(() => Clock.timeScale = 5);
        Assert.Equal(2, Clock.timeScale);
        other.End();
        Assert.Equal(1, Clock.timeScale);
    }

    [HostService]
    class Service : Component;

    [Fact]
    public void A_game_may_not_end_what_is_the_clients()
    {
        var camera = new GameObject("Main Camera");
        GameObject service = null;
        bool quit = false;
        game.quitAsked += () => quit = true;
        game.Begin();
        game.Run(() =>
        {
            Destroy(camera);
            Scenes.Load("main");
            Application.Quit();
            service = new GameObject("Service", typeof(Service));
            DestroyNow(service);
            var own = new GameObject("own");
            camera.AddComponent<Survivor>();
            DestroyNow(camera.GetComponent<Survivor>());
            DestroyNow(own);
            Assert.True(own == null);
        });
        host.Step(2);
        Expect("may not destroy 'Main Camera'");
        Expect("may not load the scene 'main' alone");
        Expect("may not destroy 'Service'");
        Assert.True(camera != null && service != null && quit && !Application.quitAsked);
    }
}
