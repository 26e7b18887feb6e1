/*
 * Runs whole games built from the closed types and checks their opening, closing, events, pools,
 * texts and levels. Root and OpenFirst put a game together while it is inactive and then switch it
 * on. The start takes several frames, so a test calls host.Step before it asks for managers or
 * expects IsInited. The state of a game is static for each copy, and several tests therefore close
 * a game with DestroyNow and look at what remains.
 */
using System.Runtime.CompilerServices;
using Engine.Testing;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Pool;
using RiveraDazo.Kits.Vorrik.Refer;
using vusk.MiniGameBase;

namespace Client.Tests.Kits;

public sealed class VorrikTests : EngineTest
{
    /// <summary>
    /// Components on an active object would wake as soon as they are added. The root stays inactive
    /// until all three are there and fill has set their fields, so they wake together with complete
    /// data.
    /// </summary>
    static GameObject Root<TGame, TEntry, TMaker>(string name, Action<GameObject> fill = null) where TGame : Component where TEntry : Component where TMaker : Component
    {
        var root = new GameObject(name);
        root.SetActive(false);
        foreach (Type type in new[] { typeof(TGame), typeof(TEntry), typeof(TMaker) }) root.AddComponent(type);
        fill?.Invoke(root);
        root.SetActive(true);
        return root;
    }

    /// <summary>
    /// The ball is the template for the pool. The parts object is copied by the maker as a child of
    /// the root under the listed name, and brings the Progress component with it.
    /// </summary>
    static GameObject OpenFirst()
    {
        var ball = new GameObject("Ball");
        var parts = new GameObject("Parts", typeof(First.Progress));
        return Root<First.VorqGame, First.VorqGameEntry, First.VorqGameEntryGenFromPrefab>("First game", root =>
        {
            root.AddComponent<First.VorqPoolMgr>().poolRefer = new VorqReferSo { list = [ball] };
            root.GetComponent<First.VorqGameEntryGenFromPrefab>().list = [new VorqReferObject { name = "Managers", _realRefer = parts }];
        });
    }

    [Fact]
    public void Two_copies_run_side_by_side_and_open_again()
    {
        // The second round fails if closing the first one left static state behind, for instance a
        // game that still counts as initialized.
        for (int opening = 0; opening < 2; opening++)
        {
            GameObject first = OpenFirst(), second = Root<Second.VorqGame, Second.VorqGameEntry, Second.VorqGameEntryGenFromPrefab>("Second game");
            host.Step(5);
            Assert.True(First.VorqGame.IsInited && Second.VorqGame.IsInited);
            var progress = First.VorqGame.GetMgr<First.Progress>();
            Assert.Equal(1, progress.started);
            Assert.Equal("Managers", progress.transform.parent == first.transform ? progress.name : "elsewhere");
            Assert.True(Second.VorqGame.GetMgrByName("Progress") == null);
            Assert.Equal("1:DelegateMgr", First.VorqGame.GetMgrByName("DelegateMgr").name);
            // The loss has to reach Progress, which is a manager from the copied parts and not a
            // component of the root itself.
            First.VorqGame.Instance.ForceLose();
            Assert.Equal(1, progress.lost);
            DestroyNow(first);
            DestroyNow(second);
            Assert.False(First.VorqGame.IsInited);
        }
    }

    [Fact]
    public void A_new_game_takes_over_before_the_old_one_is_gone()
    {
        GameObject old = OpenFirst();
        host.Step(5);
        GameObject next = OpenFirst();
        int started = 0;
        // The old game has finished its start, but the new one is already the instance. The
        // callback must wait for the new start, hence 0 now and 1 later.
        First.VorqGame.RegisterOnAsyncInited(() => started++);
        Assert.Equal(0, started);
        // Closing the old game must not clear the instance, which belongs to its successor by now.
        DestroyNow(old);
        host.Step(5);
        Assert.Equal(1, started);
        Assert.Equal(next, First.VorqGame.Instance.gameObject);
    }

    [Fact]
    public void Parts_that_are_only_named_come_through_the_loader()
    {
        Action<EngineObject> answer = null;
        // The loader just keeps the callback, so the test decides when loading ends. Another path
        // would leave answer null and make the call below throw.
        LoadMgr.Instance.Create((path, found) => answer = path == "parts/hero" ? found : null);
        GameObject Open() => Root<First.VorqGame, First.VorqGameEntry, First.VorqGameEntryGenFromPrefab>("Game", made =>
            made.GetComponent<First.VorqGameEntryGenFromPrefab>().list = [new VorqReferObject { name = "Hero", notRealRefer = true, assetBundlePath = "parts/hero" }]);
        GameObject closed = Open();
        host.Step(5);
        DestroyNow(closed);
        // This answer comes after its game was closed, so no Hero may be created from it.
        answer(new GameObject("template"));
        Assert.True(GameObject.Find("Hero") == null);
        GameObject root = Open();
        host.Step(5);
        // The start waits for the missing part even after five frames, and goes on when the answer
        // arrives.
        Assert.False(First.VorqGame.IsInited);
        answer(new GameObject("template"));
        host.Step(5);
        // The copy carries the name from the list and not that of the loaded template.
        Assert.True(First.VorqGame.IsInited && root.transform.Find("Hero") != null);
    }

    [Fact]
    public void Events_reach_their_target_and_end_with_their_subscriber()
    {
        OpenFirst();
        host.Step(5);
        var calls = new List<string>();
        First.Progress one = First.VorqGame.GetMgr<First.Progress>();
        First.VorqPoolMgr two = First.VorqGame.GetMgr<First.VorqPoolMgr>();
        var target = new GameObject("Target");
        // Unsubscribes in the middle of a fire. The bus must still call those who come after it in
        // the same round.
        void Leave()
        {
            calls.Add("leaves");
            First.VorqGame.UnSubAll(one);
        }
        // Event names are trimmed, so this is the same event as "tick".
        First.VorqGame.SubAcion(one, Leave, " tick ");
        First.VorqGame.SubAcion(two, () => calls.Add("two"), "tick");
        First.VorqGame.SubAcion(two, () => calls.Add("target"), "tick", target);
        First.VorqGame.FireAction("tick");
        First.VorqGame.FireAction("tick");
        First.VorqGame.FireAction("tick", target);
        // The first fire gives "leaves" and "two", the second just "two" because the first
        // subscriber is gone, and the one aimed at the target reaches none but its own handler.
        Assert.Equal(["leaves", "two", "two", "target"], calls);

        var bus = First.VorqGame.GetMgr<First.DelegateMgr>();
        int sum = 0;
        bus.Sub<int>(one, value => sum += value, "x");
        // A second typed handler of the same subscriber for the same event is not added: the sum
        // is 3 and not 303.
        bus.Sub<int>(one, value => sum += 100 * value, "x");
        bus.Fire(3, " x ");
        int rings = 0;
        void Ring() => rings++;
        // Plain actions do add up. Three subscriptions less one leave two, so one fire counts 2.
        for (int i = 0; i < 3; i++) bus.SubAcion(one, Ring, "ring");
        bus.UnSubAction(one, Ring, "ring");
        // The name of the typed event above.
        bus.SubAcion(one, Ring, "Int32_x");
        bus.UnSubAction(one, Ring, "Int32_x");
        bus.FireAction("ring");
        // Destroying the subscriber ends its subscriptions, so the two fires below must leave both
        // totals as they are.
        DestroyNow(one.gameObject);
        bus.Fire(3, "x");
        bus.FireAction("ring");
        Assert.Equal((3, 2), (sum, rings));
    }

    sealed class Listener : VorqMono<First.Copy>;

    /// <summary>
    /// Kept out of line so that its locals do not live on in the caller's frame, where they could
    /// keep the object alive through the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference PlayOnce()
    {
        GameObject root = OpenFirst();
        host.Step(5);
        var held = new object();
        // The handler captures held, so any list that still has the handler after closing would
        // keep the object in memory.
        First.VorqGame.SubAcion(root.AddComponent<Listener>(), () => held.GetHashCode(), "tick");
        DestroyNow(root);
        return new WeakReference(held);
    }

    [Fact]
    public void What_took_events_of_a_closed_game_leaves_memory()
    {
        WeakReference held = PlayOnce();
        GC.Collect();
        Assert.False(held.IsAlive);
    }

    [Fact]
    public void Copies_of_templates_come_back_to_their_pool()
    {
        OpenFirst();
        host.Step(5);
        GameObject[] balls = Enumerable.Range(0, 3).Select(_ => First.VorqGame.PoolObject("Ball")).ToArray();
        Assert.Equal(3, balls.Distinct().Count());
        First.VorqGame.ReturnObject(balls[0]);
        Assert.True(First.VorqGame.PoolObject("Ball") == balls[0]);
        // With false the ball does not go back to the pool but is gone after the next step.
        First.VorqGame.ReturnObject(balls[1], false);
        var stranger = new GameObject("Stranger");
        First.VorqGame.ReturnObjectWithOutDestroy(stranger);
        host.Step(1);
        // A destroyed object compares equal to null although the array still refers to it. The
        // stranger, which came from no pool, must survive its return.
        Assert.True(balls[1] == null && stranger != null && First.VorqGame.PoolObject("Ball") != null);
        First.VorqGame.PoolObject("Nothing");
        Expect("no pool : Nothing");
    }

    [Fact]
    public void Pools_lend_empty_collections_and_take_back_only_their_own()
    {
        List<int> list = Pooled<First.Copy>.ToListPooled([1, 2, 3]);
        VorqListPool<First.Copy, int>.Free(list);
        // Freeing twice is refused; otherwise two later borrowers could get the same list.
        Assert.Equal("list", Assert.Throws<ArgumentException>(() => VorqListPool<First.Copy, int>.Free(list)).ParamName);
        Assert.Same(list, VorqListPool<First.Copy, int>.New());
        Assert.Empty(list);
        // Each copy has its own pool, so a list freed in First never turns up in Second.
        Assert.NotSame(list, VorqListPool<Second.Copy, int>.New());
        int[] array = Pooled<First.Copy>.ToArrayPooled([7, 8]);
        ArrayPool<First.Copy, int>.Free(array);
        // The freed array held 7 and 8; a borrowed one has to arrive with zeros.
        Assert.Equal([0, 0], ArrayPool<First.Copy, int>.New(2));
        // Assert.Throws wants the exact type, so an ArgumentNullException would fail here.
        Assert.Throws<ArgumentException>(() => ArrayPool<First.Copy, int>.Free(null));
    }

    [Fact]
    public void Labels_follow_the_language_and_levels_their_number()
    {
        GameObject root = OpenFirst();
        var texts = root.AddComponent<First.VorqLocalizeMgr>();
        // The first line is skipped and the second holds the titles. A caret stands for a comma
        // inside a text and quotes are kept. The row "bad" is short of a column and is left out,
        // and the repeated "hi" does not replace the first.
        texts.LanguageCsv = new TextAsset("texts", System.Text.Encoding.UTF8.GetBytes("nothing,here\r\nkey,en,zh\r\nhi,\"Hello^ you\",你好\r\nbad,row\r\nhi,again,again\r\n"));
        Label label = new GameObject("Label", typeof(Label), typeof(First.VorqLocalizer)).GetComponent<Label>();
        label.GetComponent<First.VorqLocalizer>().key = "hi";
        First.VorqGame.Instance.Language = "zh";
        host.Step(5);
        Assert.Equal("你好", label.text);
        // Labels that are already shown have to change along with the language.
        texts.ChangeLanguage("en");
        Assert.Equal("\"Hello, you\"", label.text);
        texts.InitFromLua();
        texts.RewriteFromLua("hi", "Hey {0}");
        Assert.Equal("Hey Ann", texts.GetTranslateFormat("hi", ["Ann"]));
        Assert.Equal("Error", texts.GetTranslate("bad"));
        Expect("get not exist key :bad");

        var levels = root.AddComponent<First.VorqLevelMgr>();
        levels.levelParts[2] = new GameObject("Two").AddComponent<First.VorqLevel>();
        levels.LoadLevel(2);
        // GenLevel works in steps and needs StartTask to run. The level it makes is active and
        // sits under the game's root.
        levels.StartTask(levels.GenLevel(2));
        Assert.True(levels.curLevel.gameObject.activeInHierarchy && levels.curLevel.transform.parent == root.transform);
        levels.LoadLevel(9);
        Expect("not such level : 9");
    }

    [Fact]
    public void A_script_may_load_the_texts_before_the_game_starts()
    {
        var texts = OpenFirst().AddComponent<First.VorqLocalizeMgr>();
        texts.LanguageCsv = new TextAsset("texts", "\nkey,en\nhi,Hello\n"u8.ToArray());
        // Called before any step of the host, so the texts are read ahead of the game's own start,
        // which must cope with a table that is already filled.
        texts.InitFromLua();
        host.Step(5);
        Assert.Equal("Hello", texts.GetTranslate("hi"));
    }

    [Fact]
    public void An_empty_table_of_texts_does_not_keep_the_other_managers_from_starting()
    {
        GameObject root = OpenFirst();
        root.AddComponent<First.VorqLocalizeMgr>().LanguageCsv = new TextAsset("texts", []);
        host.Step(1);
        int started = 0;
        First.VorqGame.RegisterOnAsyncInited(() => started++);
        host.Step(5);
        // A manager that failed on the empty table during the start would leave this at 0.
        Assert.Equal(1, started);
    }

    [Fact]
    public void Dictionaries_survive_copies()
    {
        var holder = new GameObject("Holder").AddComponent<DictionaryHolder>();
        holder.sizes["a"] = 1;
        holder.sizes["b"] = 2;
        // Compares entries and not references, so the copy needs the same pairs but not the same
        // dictionary.
        Assert.Equal(new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 }, Copy(holder).sizes);
    }
}
