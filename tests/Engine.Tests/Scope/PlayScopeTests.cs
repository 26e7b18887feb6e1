/*
 * Checks that a game run inside a PlayScope cannot leave changes behind in the process that hosts
 * it. Each test opens a scope with Begin, does the game's work in Run, closes it with End and then
 * looks at settings, objects and tasks from outside. The host must be stepped between these, since
 * destruction and tasks take effect in later frames. SettingsGame.fired is a static list of late
 * work that ran, so an empty list means that nothing outlived its game.
 */
using System.Collections;
using System.Reflection;
using System.Threading.Tasks;
using Engine.Testing;
using Gallery;

namespace Engine.Tests;

public class PlayScopeTests : EngineTest
{
    readonly PlayScope game = new("balls");

    /// <summary>
    /// The list is static and xUnit builds a new instance for each test, so clearing it here keeps
    /// one test's entries out of the next.
    /// </summary>
    public PlayScopeTests() => SettingsGame.fired.Clear();

    [Fact]
    public void A_closed_game_leaves_the_process_as_it_was_and_opens_again()
    {
        var light = new GameObject("Directional Light");
        string[] before = SettingsGame.Settings();
        for (int opening = 0; opening < 2; opening++)
        {
            game.Begin();
            SettingsGame root = null;
            game.Run(() =>
            {
                root = new GameObject("Root").AddComponent<SettingsGame>();
                root.light = light;
            });
            host.Step();
            Assert.NotEqual(before, SettingsGame.Settings());
            Assert.False(light.activeSelf);

            game.Run(() =>
            {
                Destroy(root.gameObject);
                game.End();
            });
            host.Step();
            Assert.Equal(before, SettingsGame.Settings());
            Assert.True(light.activeSelf);
            // Three more seconds give delayed work its chance to fire, which would show in the
            // settings or in the list.
            host.StepSeconds(3);
            Assert.Equal(before, SettingsGame.Settings());
            Assert.Empty(SettingsGame.fired);
        }
    }

    class Survivor : Component
    {
        public int turns;
        /// <summary>
        /// The task begins in Awake, and this is what lets it outlive End. The one that the test
        /// starts on the same component afterwards is stopped.
        /// </summary>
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
            survivor.StartTask(SettingsGame.Later("a later task"));
        });
        game.End();
        host.StepSeconds(3);
        Assert.True(survivor.turns > 100);
        Assert.Empty(SettingsGame.fired);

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
        // The value stays at 2 because the other game is still open. The last End restores 1, the
        // value before the first Begin, and not the 2 that stood when the second game opened.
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
            // The game creates this object itself, yet the HostService mark on its component
            // protects it from the game just as the camera is protected.
            service = new GameObject("Service", typeof(Service));
            DestroyNow(service);
            var own = new GameObject("own");
            // A game may remove a component that it added to a foreign object, so this pair raises
            // no message.
            camera.AddComponent<Survivor>();
            DestroyNow(camera.GetComponent<Survivor>());
            DestroyNow(own);
            Assert.True(own == null);
        });
        host.Step(2);
        Expect("may not destroy 'Main Camera'");
        Expect("may not load the scene 'main' alone");
        Expect("may not destroy 'Service'");
        // The game's wish to quit arrives at its own scope's event and leaves the application's
        // flag untouched.
        Assert.True(camera != null && service != null && quit && !Application.quitAsked);
    }
}
