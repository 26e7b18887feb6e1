/*
 * Checks scene helpers of several games: singleton components, an event manager, pools for prefabs
 * and plain objects, a panel of commands and short extension methods. Several tests note calls in
 * one static list, which the constructor clears because it outlives the instance xUnit makes for
 * each test. Host steps between the calls let delayed recycling and destruction take place before
 * the asserts look.
 */
using Engine.Testing;
using RiveraDazo.Kits;
using SwordCutRun;

namespace Games.Tests.Kits;

public class SceneKitTests : EngineTest
{
    static readonly List<string> heard = new();

    public SceneKitTests() => heard.Clear();

    class Sounds : SwordCutRun.SingletonMonoBehavior<Sounds>
    {
        protected override void Init() => heard.Add("init " + name);
    }

    class Score : SwordCutRun.SingletonMonoBehaviorNoDestroy<Score>
    {
        protected override void Init() => heard.Add("init " + name);
    }

    [Fact]
    public void The_first_component_of_a_class_stays()
    {
        Sounds first = new GameObject("a").AddComponent<Sounds>();
        // The later component is removed and its Init never runs, which is why init b is missing
        // from the list. Its object b stays.
        var second = new GameObject("b", typeof(Sounds));
        host.Step();
        Assert.Same(first, Sounds.Instance);
        Assert.True(second != null && second.GetComponent<Sounds>() == null);
        // With the first one gone, Instance is null and is not made anew; the next component, on
        // c, can take the place.
        DestroyNow(first.gameObject);
        Assert.Null(Sounds.Instance);
        new GameObject("c", typeof(Sounds));

        new GameObject("d", typeof(Score));
        Score.ReleaseInstance();
        // A second release finds nothing left and must pass without an error.
        Score.ReleaseInstance();
        Assert.Null(Score.Instance);
        new GameObject("e", typeof(Score));
        Assert.Equal(["init a", "init c", "init d", "init e"], heard);
    }

    [Fact]
    public void Listeners_change_from_the_next_call_on()
    {
        void B() => heard.Add("b");
        void A()
        {
            // B is taken off while the event is being published. The running call still reaches
            // it, so the first publish adds a and b, and the second only a.
            heard.Add("a");
            MainCtxEvtManager.RemoveEvtListener("cut", B);
        }
        MainCtxEvtManager.AddEvtListener("cut", A);
        MainCtxEvtManager.AddEvtListener("cut", B);
        // A listener with a context is kept apart from those without: it hears only the publish
        // that passes one, and that publish reaches neither A nor B.
        MainCtxEvtManager.AddEvtListener("cut", context => heard.Add((string)context));
        Assert.True(MainCtxEvtManager.PubEvt("cut"));
        Assert.True(MainCtxEvtManager.PubEvt("cut"));
        Assert.True(MainCtxEvtManager.PubEvt("cut", "with"));
        Assert.Equal(["a", "b", "a", "with"], heard);
        // B has been off since the first publish, so true doesn't mean that it was found. The
        // answer turns false once A, the last plain listener, is gone too.
        Assert.True(MainCtxEvtManager.RemoveEvtListener("cut", B));
        Assert.True(MainCtxEvtManager.RemoveEvtListener("cut", A));
        Assert.False(MainCtxEvtManager.PubEvt("cut"));
        Assert.False(MainCtxEvtManager.RemoveEvtListener("cut", A));
    }

    class Boat : Component, IslandVaz.PrefabPoolManager.IPoolItem
    {
        public void OnSpawnFromPool() => heard.Add("lent");
        public void OnRecoverToPool() => heard.Add("back");
    }

    static T Pool<T>() where T : PrefabPoolManager<T>
    {
        var template = new GameObject("boat", typeof(Boat));
        var holder = new GameObject("pool");
        // Adding a component to an active object wakes it at once. The holder stays off until the
        // root and the prefab list are set, so the pool finds them when it wakes.
        holder.SetActive(false);
        T pool = holder.AddComponent<T>();
        pool.RootTrans = new GameObject("idle").transform;
        pool.mPrefabArr.Add(new() { assetPath = "boat", assetObj = template });
        holder.SetActive(true);
        return pool;
    }

    [Fact]
    public void Copies_are_lent_again_the_longest_idle_first()
    {
        var pool = Pool<IslandVaz.PrefabPoolManager>();
        GameObject a = pool.Get("boat"), b = pool.Get("boat"), c = pool.Get("boat");
        pool.Recycle(c);
        pool.Recycle(a);
        // Even a delay of 0 leaves b active until a later step, while the calls without a delay
        // put c and a away at once.
        pool.Recycle(b, 0);
        Assert.True(b.activeSelf && !a.activeSelf && a.transform.parent == pool.RootTrans);
        host.Step(3);
        // The idle order is c, a, b. The destroyed c is passed over, so the next two calls give a
        // and then b.
        DestroyNow(c);
        Assert.Same(a, pool.Get("boat"));
        Assert.Same(b, pool.Get("boat"));
        Assert.Null(pool.Get("car"));
        // Newly made copies don't report being lent: the first three calls to Get add nothing,
        // only the two that reuse a copy do.
        Assert.Equal(["back", "back", "back", "lent", "lent"], heard);
    }

    [Fact]
    public void Objects_without_a_pool_end_when_that_game_wants_it()
    {
        GameObject patient = new("patient"), hasty = new("hasty");
        // Neither object came from a pool, so recycling destroys it. This pool waits the 0.5
        // seconds it is given; the TransRun pool has let its object go by the next step.
        Pool<IslandVaz.PrefabPoolManager>().Recycle(patient, 0.5f);
        Pool<TransRun.PrefabPoolManager>().Recycle(hasty, 0.5f);
        host.Step();
        Assert.True(patient != null && hasty == null);
        host.StepSeconds(0.6f);
        Assert.True(patient == null);
    }

    [Fact]
    public void Idle_objects_are_shared_by_class()
    {
        List<int> list = TransRun.ListPoolStatic<int>.Get();
        list.Add(1);
        TransRun.ListPoolStatic<int>.Recycle(list);
        // The same list comes back already emptied, so a caller must not go on using a list after
        // recycling it.
        Assert.Same(list, TransRun.ListPoolStatic<int>.Get());
        Assert.Empty(list);
        int made = 0;
        var pool = new TransRun.ObjectPool<object>(() => made++, 4);
        for (int i = 0; i < 5; i++) pool.Alloc();
        // Null is not taken in, so Count stays at 0.
        pool.Recycle(null);
        Assert.Equal((5, 0), (made, pool.Count));
    }

    [Fact]
    public void A_test_panel_has_a_button_for_each_command()
    {
        var buttons = new GameObject("Btns", typeof(Rectangle));
        var item = new GameObject("Item", typeof(Button));
        item.transform.SetParent(buttons.transform);
        new GameObject("Caption", typeof(Label)).transform.SetParent(item.transform);
        var panel = new GameObject("Panel").AddComponent<BrickTower.LevelEnter>();
        panel.itemList = panel.gameObject.AddComponent<ScrollRectItem>();
        // Names and monos belong together by position: Btns goes with the parent, Item with the
        // button and levelName with the title.
        panel.itemList.names = ["Btns", "Item", "levelName"];
        var title = new GameObject("Title").AddComponent<Label>();
        panel.itemList.monos = [buttons.transform, item, title];
        // Runs twice because a second Init must not add to the buttons of the first: two commands
        // still show two buttons.
        for (int i = 0; i < 2; i++) panel.Init(12, new() { ["Open"] = () => heard.Add("open"), ["Close"] = () => heard.Add("close") });
        Assert.Equal("12", title.text);
        Assert.Equal(["Open", "Close"], buttons.GetComponentsInChildren<Label>().Select(l => l.text));
        foreach (Button button in buttons.GetComponentsInChildren<Button>()) button.onClick.Invoke();
        Assert.Equal(["open", "close"], heard);
    }

    [Fact]
    public void Short_ways_to_a_scene()
    {
        var ball = new GameObject("ball");
        // The first call adds the collider; the second, by way of the transform, finds that one.
        Assert.Same(ball.AddCompIfNull<SphereCollider>(), ball.transform.AddCompIfNull<SphereCollider>());
        var data = (System.Text.Json.Nodes.JsonObject)System.Text.Json.Nodes.JsonNode.Parse("""{"a": 12, "b": true, "c": "x"}""");
        Assert.Equal((12, true, "x", 0, null), (data.GetJsonValue<int>("a"), data.GetJsonValue<bool>("b"), data.GetJsonValue<string>("c"), data.GetJsonValue<int>("d"), data.GetJsonValue<string>("d")));
        List<int> cards = [.. Enumerable.Range(0, 20)];
        cards.Shuffle();
        // Sorting shows that no card was lost or doubled; the shuffled order itself is not
        // checked.
        Assert.Equal(Enumerable.Range(0, 20), cards.Order());
    }
}
