/*
 * Checks when singletons are set up, found again and ended, both as components and as plain
 * objects. The nested classes write "init" and "dispose" to one static list, so the tests can
 * compare the exact order of events across several instances. Touching Instance is what starts a
 * life, and Dispose ends it so that the next touch starts another.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class SingletonTests : EngineTest
{
    static readonly List<string> calls = new();

    class Panels : MonoSingleton<Panels>
    {
        public override void OnSingletonInit() => calls.Add("init");
        public override void OnDispose() => calls.Add("dispose");
    }

    [HostService]
    class Shared : MonoSingleton<Shared>
    {
        public int updates;
        public override void Update() => updates++;
    }

    class Early : MonoSingleton<Early>
    {
        /// <summary>
        /// Asks for Instance while Instance may still be adding this very component. The set-up
        /// must find this one, or it would be made or initialised twice.
        /// </summary>
        public override void Awake() => Instance.StartUp();
        public override void OnSingletonInit() => calls.Add("init");
    }

    class Plain : Singleton<Plain>
    {
        public override void OnSingletonInit() => calls.Add("init");
        public override void OnDispose() => calls.Add("dispose");
    }

    /// <summary>
    /// xUnit makes a new test object for each test, so the static list starts empty each time.
    /// </summary>
    public SingletonTests() => calls.Clear();

    [Fact]
    public void A_component_lives_from_its_first_use_until_it_is_disposed_of()
    {
        // A component that is already in the scene is taken over instead of a new one being made,
        // and the second use must not initialise it again.
        var placed = new GameObject("placed").AddComponent<Panels>();
        Assert.Same(placed, Panels.Instance);
        Assert.Same(placed, Panels.Instance);

        Panels.Dispose();
        // A frame passes so that the disposed component is gone before the next use. The new one
        // then sits on an object named after its type.
        host.Step();
        Panels second = Panels.Instance;
        Assert.True(second != null && second != placed && second.gameObject.name == "Panels");
        Assert.Equal(["init", "dispose", "init"], calls);
    }

    [Fact]
    public void One_that_asks_for_itself_while_it_is_made_is_set_up_once()
    {
        Assert.NotNull(Early.Instance);
        Assert.Equal(["init"], calls);
    }

    [Fact]
    public void A_second_component_goes_without_ending_the_first()
    {
        Panels first = Panels.Instance;
        // The end of a surplus component must not count as the end of the singleton: no "dispose"
        // is written.
        DestroyNow(new GameObject("other").AddComponent<Panels>());
        Assert.Same(first, Panels.Instance);
        Assert.Equal(["init"], calls);
    }

    [Fact]
    public void Nothing_is_made_while_the_client_quits()
    {
        Panels first = Panels.Instance;
        first.OnApplicationQuit();
        Assert.Null(Panels.Instance);
        Assert.True(Panels.IsApplicationQuit);
        Assert.Equal(["init", "dispose"], calls);
    }

    [Fact]
    public void A_service_that_a_game_made_outlives_the_game()
    {
        var game = new PlayScope("first");
        game.Begin();
        // The service is made inside the game's scope, where other objects would end with it;
        // HostService is what keeps this one.
        game.Run(() => Shared.Instance.StartUp());
        game.End();
        host.Step(3);
        // No frame ran before End, so these updates all come from the three frames after it.
        Assert.True(Shared.Instance.updates > 1);
        var other = new PlayScope("other");
        other.Begin();
        other.Run(() => Assert.NotNull(GameObject.Find("Shared")));
        other.End();
    }

    [Fact]
    public void A_plain_one_is_made_anew_after_its_end()
    {
        Plain first = Plain.Instance;
        Assert.Same(first, Plain.Instance);
        Plain.Dispose();
        // A second Dispose with nothing left must do nothing; the list shows one "dispose".
        Plain.Dispose();
        Assert.NotSame(first, Plain.Instance);
        Assert.Equal(["init", "dispose", "init"], calls);
        // The instance is static, so it is ended here and not left to a later test.
        Plain.Dispose();
    }
}
