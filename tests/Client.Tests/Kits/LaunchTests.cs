/*
 * Checks the launch kit's messages, tables, saved values, windows, pools, currency and delays
 * against a game made of small nested classes. Each test gets a new pool object from the
 * constructor, and Part and Window hang templates below it, where the kit looks for prefabs, icons
 * and windows. Tests that show windows first set up a UIRootTwoD with a normalCanvas. Time passes
 * through host.Step, where half a second falls between 28 and 32 steps, so step counts decide
 * whether an animation is caught midway or finished. Expect names a log message that earlier calls
 * should have caused.
 */
using Engine.Testing;
using RiveraDazo.Kits.Launch;

namespace Client.Tests.Kits;

/// <summary>The launch kit, as a game has it.</summary>
public class LaunchTests : EngineTest
{
    class Copy : ILaunchCopy
    {
        public static GameObject pool { get; set; }
        public static Action<string, Action<EngineObject>> loader { get; set; }
        public static string keyPrefix => "Duel";
        /// <summary>
        /// Goes before the file name that is drawn from the row type: RefItem is asked for as
        /// duel/item.txt, RefOther as duel/other.txt.
        /// </summary>
        public static string tables => "duel/";
    }

    enum Kind { None, Sword, Bow }

    class RefItem : RefBase
    {
        public int id, price;
        public string name;
        public Kind kind;
        public bool rare;
        public List<float> sizes;

        public override string GetFirstKeyName() => "Id";

        public override void LoadByLine(Dictionary<string, string> _value, int _line)
        {
            // Has to come first: the getters below take just a column name, so they read the row
            // that the base was given.
            base.LoadByLine(_value, _line);
            (id, price, name, kind, rare) = (GetInt("Id"), GetInt("Price"), GetString("Name"), (Kind)GetEnum("Kind", typeof(Kind)), GetBool("Rare"));
            sizes = (List<float>)GetList("Sizes", typeof(float));
        }
    }

    class RefOther : RefItem;

    class Tables : BaseRefDataMgr<Tables, Copy>
    {
        public static readonly Dictionary<int, RefItem> items = new();
        public static readonly Dictionary<Kind, RefOther> others = new();
        /// <summary>
        /// The coroutines are run in this order, and the dictionary's key type decides how the Id
        /// column is read: as a number for items, as a Kind for others.
        /// </summary>
        protected override IEnumerable<System.Collections.IEnumerator> tables => [Co_LoadGeneric(items), Co_LoadGeneric(others)];
    }

    class Send : BaseSend<Kind, Send>;

    const string Head = "Items\r\nId\tName\tKind\tPrice\tRare\tSizes\r\n";

    static TextAsset Text(string text) => new("item", System.Text.Encoding.UTF8.GetBytes(text));

    public LaunchTests() => Copy.pool = new GameObject("pool");

    /// <summary>An object at a path below the game's pool.</summary>
    static GameObject Part(string path, params Type[] components)
    {
        Transform at = Copy.pool.transform;
        foreach (string step in path.Split('/'))
        {
            Transform next = at.Find(step);
            // Reuses a step that exists, so several templates share UI or Prefab; a repeated path
            // adds its components to the same object again.
            if (next == null)
            {
                next = new GameObject(step).transform;
                next.SetParent(at, false);
            }
            at = next;
        }
        foreach (Type component in components) at.gameObject.AddComponent(component);
        return at.gameObject;
    }

    [Fact]
    public void Who_listens_or_stops_during_a_message_counts_from_the_next()
    {
        var heard = new List<string>();
        void Late(object[] _) => heard.Add("late");
        void Second(object[] _) => heard.Add("second");
        void First(object[] values)
        {
            heard.Add("first" + values[0]);
            // Changes the listeners while message 1 is being sent: Second still hears it and Late
            // does not; both changes show with message 2. Delegates to the same local function are
            // equal, so Second can be removed by naming it again.
            Send.UnregisterMsg(Kind.Bow, Second);
            Send.RegisterMsg(Kind.Bow, Late);
        }
        Send.SendMsg(Kind.Bow, 0);
        Send.RegisterMsg(Kind.Bow, First);
        Send.RegisterMsg(Kind.Bow, First);
        Send.RegisterMsg(Kind.Bow, Second);
        Send.SendMsg(Kind.Bow, 1);
        Assert.Equal(["first1", "second"], heard);
        Send.SendMsg(Kind.Bow, 2);
        Send.SendMsg(Kind.Sword, 3);
        Assert.Equal(["first1", "second", "first2", "late"], heard);
    }

    [Fact]
    public void Tables_are_read_one_after_the_other_and_faults_cost_no_more_than_their_cell_or_row()
    {
        var asked = new List<string>();
        Action<EngineObject> answer = null;
        // Keeps the callback instead of calling it, so the test decides when a table arrives and
        // can see that the second path is not asked for until the first is answered.
        Copy.loader = (path, arrived) =>
        {
            asked.Add(path);
            answer = arrived;
        };
        RunningTask loading = CoDelegator<Copy>.Coroutine(Tables.Instance.Init());
        host.Step(3);
        Assert.Equal(["duel/item.txt"], asked);
        // After the good row come a blank line, a row with an unknown Kind, a bad price, a bad
        // flag and no sizes, a row of one cell, and a repeated key. Bad cells fall back to None, 0
        // and false, the lone cell is skipped, and the first row keeps key 1.
        answer(Text(Head + "1\t Long sword \tsword\t12\tTrue\t0;1.5\r\n\r\n2\tBow\tspoon\t12abc\tyes\r\nalone\r\n1\tSame\r\n"));
        host.Step(3);
        Assert.Equal(["duel/item.txt", "duel/other.txt"], asked);
        answer(Text(Head + "1\tA\tbow\n2\tB\tspoon\n"));
        host.Step(3);
        Assert.True(loading.isDone);

        Assert.Equal([1, 2], Tables.items.Keys);
        RefItem sword = Tables.items[1], bow = Tables.items[2];
        Assert.Equal(("Long sword", Kind.Sword, 12, true), (sword.name, sword.kind, sword.price, sword.rare));
        Assert.Equal([0, 1.5f], sword.sizes);
        Assert.Equal((Kind.None, 0, false, 0), (bow.kind, bow.price, bow.rare, bow.sizes.Count));
        Expect("字段名Kind:填写错误 Kind枚举不存在spoon这个值");
        Expect("第4行第Rare列数据填写错误: yes");
        Expect("这是一个空行,表:item , 行:6");
        Expect("键:1 , 行:7");
        // The key column of the second table holds no member of its enumeration.
        Assert.Equal([Kind.Sword, Kind.Bow], Tables.others.Keys);
        Expect("字段名Kind");
    }

    [Fact]
    public void A_table_without_its_line_of_names_is_empty()
    {
        // The blank second line leaves no column names, so the row after it cannot be read and the
        // result is empty rather than null. A null asset gives the same.
        Assert.Empty(D2TableMgr.LoadTable(Text("Items\r\n\r\n1\tSword"), 2, 3));
        Expect("ParseTable fieldCnt null(fieldLine: 2), name: item");
        Assert.Empty(D2TableMgr.LoadTable(null, 2, 3));
    }

    [Theory]
    [InlineData(" 3 ", typeof(int), 3)]
    [InlineData("", typeof(int), 0)]
    [InlineData("", typeof(string), "")]
    [InlineData("BOW", typeof(Kind), Kind.Bow)]
    [InlineData("9000000000", typeof(long), 9000000000)]
    [InlineData("abc", typeof(int), null)]
    [InlineData("7", typeof(Kind), null)]
    public void Cells_become_values(string text, Type type, object value)
    {
        // Empty cells give 0 or an empty text, names match in any case, and what cannot be read
        // gives null with a log: 7 is no member of Kind, whose values end at 2.
        Assert.Equal(value, RefBase.ParseValue(text, type));
        if (value is null) Expect("ParseValue type:" + type.Name + ", value:" + text);
    }

    [Fact]
    public void What_a_game_keeps_has_its_prefix()
    {
        LocalSave<Copy>.SetInt(Kind.Bow, 5);
        Assert.Equal((5, 5, 0), (LocalSave<Copy>.GetInt("Bow", 0), Preferences.GetInt("DuelBow"), Preferences.GetInt("Bow")));
        // A kept value wins over the default, and the kept 5 reads as false; the default true
        // serves a key that was never set.
        Assert.False(LocalSave<Copy>.GetBool("Bow", true));
        Assert.True(LocalSave<Copy>.GetBool("new", true));
    }

    [Fact]
    public void Parts_are_found_below_the_pool_and_missed_in_the_log()
    {
        LocalAssetMgr<Copy> assets = LocalAssetMgr<Copy>.Instance;
        Assert.Same(Part("Prefab/Ball"), assets.Load_Prefab("Ball"));
        Assert.Null(assets.Load_Prefab("Box"));
        Expect("Failed Load_Prefab from Box");
        Part("Art/Icons/Coin_Gold", typeof(SpriteRenderer));
        Assert.Null(assets.Load_UISprite("Icons", "Coin_Gold"));
        Expect("Load_UISprite: sprite = coin_gold, failed!");
    }

    class Player : SingletonMonoBehavior<Player>;

    [Fact]
    public void A_second_instance_goes_with_its_object()
    {
        Player first = Player.Instance;
        Assert.Equal("Player", first.name);
        var second = new GameObject("second", typeof(Player));
        host.Step();
        // The engine's == treats a destroyed object as null, so this tells that the newcomer's
        // whole object is gone, not just its component.
        Assert.True(second == null && first != null);
        Assert.Contains("has instance destory Player", warnings);
        DestroyNow(first.gameObject);
        Assert.NotNull(Player.Instance);
    }

    [Fact]
    public void Equal_ones_change_places_when_sorted()
    {
        (int key, char name)[] cards = [(2, 'a'), (2, 'b'), (1, 'c')];
        Assert.Equal('a', ArrayHelper.Max(cards, c => c.key).name);
        // Sorts in place and is not stable: c goes to the front and a to the back, past b, though
        // both have key 2. Max keeps the first of equals.
        ArrayHelper.OrderBy(cards, c => c.key);
        Assert.Equal("cba", string.Concat(cards.Select(c => c.name)));
    }

    class MainWindow : BaseWindowWrapper<MainWindow, Copy>
    {
        public string steps = "";
        protected override void InitCtrl() => steps += "made ";
        protected override void InitMsg() => steps += "listens ";
        protected override void ClearMsg() => steps += "deaf ";
        protected override void OnOpen() => steps += "open ";

        protected override void OnClose()
        {
            base.OnClose();
            steps += "closed ";
        }
    }

    class ShopWindow : BaseWindow<Copy>;

    /// <summary>
    /// Builds the template that the kit finds by Win_ and the type name. Group 2 is shared, so
    /// opening one such window closes another; callers change the returned info before the window
    /// is opened.
    /// </summary>
    static WindowInfo Window<T>() where T : BaseWindow<Copy>
    {
        var info = Part("UI/Win_" + typeof(T).Name, typeof(WindowInfo), typeof(T)).GetComponent<WindowInfo>();
        (info.group, info.animType, info.closeAnimType, info.mask) = (2, OpenAnimType.ScaleAndAlpha, OpenAnimType.Alpha, true);
        return info;
    }

    [Fact]
    public void Of_a_group_one_window_is_open_and_one_that_opens_again_while_it_closes_stays()
    {
        // Switched off before the templates are made, so they stay inactive below it, while an
        // opened window is active below the canvas.
        Copy.pool.SetActive(false);
        Part("UI/WindowMask");
        Window<MainWindow>();
        Window<ShopWindow>();
        var root = new GameObject("interface", typeof(UIRootTwoD<Copy>)).GetComponent<UIRootTwoD<Copy>>();
        root.normalCanvas = new GameObject("normal", typeof(Canvas)).GetComponent<Canvas>();
        WindowMgr<Copy> windows = WindowMgr<Copy>.Instance;
        windows.Clear();

        // Time stands in a pause, windows don't.
        Clock.timeScale = 0;
        windows.OpenWindow<MainWindow>();
        MainWindow main = MainWindow.Instance;
        // Right after the call the window is at scale 0, with its mask before it as sibling 0;
        // OnOpen waits for the end of the animation.
        Assert.Equal(("listens made ", 0, 1), (main.steps, main.transform.localScale.x, main.transform.siblingIndex));
        host.Step(20);
        Assert.Equal(("listens made open ", 1, "Mask"), (main.steps, main.transform.localScale.x, main.transform.parent.GetChild(0).name));

        windows.OpenWindow<ShopWindow>();
        host.Step(5);
        Assert.False(main.hasOpen);
        // Main is still fading out. Opening it again drops the rest of the closing, so "closed "
        // is missing, the messages are registered anew and InitCtrl is not repeated.
        windows.OpenWindow<MainWindow>();
        host.Step(30);
        Assert.Equal("listens made open deaf listens open ", main.steps);
        Assert.Equal(1, main.GetComponent<CanvasGroup>().alpha);
        Assert.True(main.gameObject.activeInHierarchy);
        Assert.False(windows.GetWindow(nameof(ShopWindow)).gameObject.activeSelf);

        windows.Clear();
        host.Step(30);
        Assert.EndsWith("deaf closed ", main.steps);
        DestroyNow(main.gameObject);
        Assert.NotSame(main, MainWindow.Instance);
    }

    [Fact]
    public void A_window_that_was_open_when_its_host_ended_is_unknown_to_the_next()
    {
        Window<ShopWindow>().mask = false;
        var root = new GameObject("interface", typeof(UIRootTwoD<Copy>)).GetComponent<UIRootTwoD<Copy>>();
        root.normalCanvas = new GameObject("normal", typeof(Canvas)).GetComponent<Canvas>();
        WindowMgr<Copy>.Instance.OpenWindow<ShopWindow>();
        host.Dispose();
        using var next = new HeadlessHost();
        // Passes if it does not throw: the manager must not reach for the window of the host that
        // has ended.
        WindowMgr<Copy>.Instance.CloseGroupWindow(2);
    }

    class BriefWindow : BaseWindow<Copy>
    {
        /// <summary>
        /// Closes during its own opening, when a mask ordered for it could otherwise be left
        /// behind.
        /// </summary>
        protected override void OnOpen() => CloseWindow();
    }

    [Fact]
    public void A_window_that_closes_itself_leaves_no_mask_and_a_closing_can_be_ended()
    {
        Copy.pool.SetActive(false);
        Part("UI/WindowMask");
        Window<BriefWindow>().animType = OpenAnimType.None;
        Window<ShopWindow>();
        var root = new GameObject("interface", typeof(UIRootTwoD<Copy>)).GetComponent<UIRootTwoD<Copy>>();
        root.normalCanvas = new GameObject("normal", typeof(Canvas)).GetComponent<Canvas>();
        WindowMgr<Copy> windows = WindowMgr<Copy>.Instance;
        windows.Clear();

        windows.OpenWindow<BriefWindow>();
        host.Step(60);
        Assert.DoesNotContain(root.normalCanvas.GetComponentsInChildren<Transform>(), part => part.name == "Mask");

        windows.OpenWindow<ShopWindow>();
        host.Step(60);
        windows.CloseWindow<ShopWindow>();
        windows.EndClosings();
        // With the tweens stopped and no further step, the window can only be inactive if
        // EndClosings finished the closing itself.
        Tweens.StopAll();
        Assert.False(windows.GetWindow(nameof(ShopWindow)).gameObject.activeSelf);
    }

    class OldCopy : ILaunchCopy
    {
        public static GameObject pool => Copy.pool;
        public static Action<string, Action<EngineObject>> loader => null;
        public static bool hasOldWindows => true;
        public static bool closesWindows => false;
    }

    class OldWindow : BaseWindowWrapper<OldWindow, OldCopy>
    {
        public string steps = "";
        protected override void InitCtrl() => steps += "made ";
        protected override void OnPreOpen() => steps += "prepares ";
        protected override void InitBtn() => steps += "rests ";
        protected override void ClearMsg() => steps += "deaf ";
        protected override void OnOpen() => steps += "open ";
    }

    [Fact]
    public void Old_windows_take_half_a_second_and_carry_their_mask_and_a_way_out()
    {
        Copy.pool.SetActive(false);
        Part("UI/WindowMask");
        Part("UI/WindowClose", typeof(Button));
        var info = Part("UI/Win_OldWindow", typeof(WindowInfo), typeof(OldWindow)).GetComponent<WindowInfo>();
        (info.animType, info.mask, info.closeOnEmpty) = (OpenAnimType.Scale, true, true);
        var root = new GameObject("interface", typeof(UIRootTwoD<OldCopy>)).GetComponent<UIRootTwoD<OldCopy>>();
        root.normalCanvas = new GameObject("normal", typeof(Canvas)).GetComponent<Canvas>();

        WindowMgr<OldCopy>.Instance.OpenWindow<OldWindow>();
        OldWindow window = OldWindow.Instance;
        // Here mask and close button are children of the window itself, whereas the mask of the
        // other kind is its sibling.
        Assert.Equal(["Mask", "EmptyClose"], Enumerable.Range(0, 2).Select(i => window.transform.GetChild(i).name));
        host.Step(28);
        // OnOpen comes before the animation is over, and InitBtn follows when it ends: 28 steps
        // are still short of half a second, 32 are past it.
        Assert.Equal("made prepares open ", window.steps);
        host.Step(4);
        Assert.Equal("made prepares open rests ", window.steps);
        window.transform.GetChild(1).GetComponent<Button>().onClick.Invoke();
        host.Step(32);
        Assert.Equal(("made prepares open rests deaf ", false), (window.steps, window.gameObject.activeSelf));

        WindowMgr<OldCopy>.Instance.OpenWindow<OldWindow>();
        // Cleared before the animation ends, so "rests " is missing; "made " is missing as well
        // because the window is kept and used again.
        WindowMgr<OldCopy>.Instance.Clear();
        Assert.Equal("made prepares open rests deaf prepares open deaf ", window.steps);
    }

    [Fact]
    public void A_window_without_a_template_is_missed_once_and_refused_each_time()
    {
        WindowMgr<Copy>.Instance.Clear();
        WindowMgr<Copy>.Instance.OpenWindow<ShopWindow>();
        WindowMgr<Copy>.Instance.CloseWindow<ShopWindow>();
        // Two calls miss the template once but are each refused; CloseWindow too logs "open window
        // fail".
        Expect("Failed UIPrb_Local from ShopWindow");
        Expect("无法获得窗口ShopWindow资源！");
        Expect("open window fail window is null ShopWindow");
        Expect("open window fail window is null ShopWindow");
    }

    class Pool : ObjectPool<Pool, Copy>;
    class Crowd : GameObjectPool<Crowd>;

    [Fact]
    public void Pools_lend_what_came_back_unless_it_was_destroyed()
    {
        Part("Prefab/Toys/Bow");
        Pool pool = Pool.Instance;
        pool.Init();
        GameObject a = pool.Get("Toys", Kind.Bow, true), b = pool.Get("Toys", Kind.Bow, true);
        pool.Recycle(a, true);
        pool.Recycle(b, true);
        // Destroyed while it lies in the pool, so Get has to pass over it and lend b.
        DestroyNow(a);
        Assert.Same(b, pool.Get("Toys", Kind.Bow, true));
        Assert.Equal(("Bow(Clone)", true), (b.name, b.activeSelf));
        pool.Clear();
        Assert.True(b == null);

        Crowd crowd = Crowd.Instance;
        crowd.Init();
        GameObject template = new("man"), first = crowd.CreateObject("man", template, Vector3.zero, Rotation.identity);
        GameObject second = crowd.CreateObject("man", template, Vector3.zero, Rotation.identity);
        first.SetActive(false);
        crowd.CollectObject(second);
        DestroyNow(first);
        Assert.Same(second, crowd.CreateObject("man", template, Vector3.one, Rotation.identity));
        Assert.Equal(Vector3.one, second.transform.position);
        crowd.Clear();
        crowd.Clear();
        Assert.True(second == null);
    }

    class Effects : ParticleMgr<Effects, Pool, Copy>;

    [Fact]
    public void An_effect_goes_back_to_the_pool_when_it_has_ended()
    {
        var template = Part("Prefab/Particles/Sword", typeof(ParticleSystem)).GetComponent<ParticleSystem>();
        (template.duration, template.loop, template.lifetime) = (0.5f, false, new Vector2(0.1f, 0.5f));
        Pool.Instance.Init();
        GameObject effect = Effects.Instance.CreateParticle(Kind.Sword, Vector3.one);
        // The effect is over after its duration plus the longest lifetime, 0.5 + 0.5 = 1 second:
        // 50 steps fall short of it, 65 go past.
        host.Step(50);
        Assert.Equal((true, Vector3.one), (effect.activeSelf, effect.transform.position));
        host.Step(15);
        Assert.False(effect.activeSelf);
        Assert.Same(effect, Effects.Instance.CreateParticle(Kind.Sword, Vector3.zero));
        Pool.Instance.Clear();
    }

    class Gold : CurrencyMgr<Gold, Copy>
    {
        public readonly List<(int, int)> told = new();
        protected override void TellGold(int diff, int gold) => told.Add((diff, gold));
    }

    [Fact]
    public void Gold_is_kept_and_told()
    {
        Preferences.SetInt("DuelGold", 80);
        Gold.Instance.Init();
        Gold.Instance.Gold = 50;
        // 50 - 80 = -30; Init reads the 80 without telling it, so there is one entry.
        Assert.Equal([(-30, 50)], Gold.Instance.told);
        Assert.Equal(50, Preferences.GetInt("DuelGold"));
    }

    [Fact]
    public void A_delay_calls_once_and_is_used_again()
    {
        var called = new List<string>();
        TimeDelayCtrl<Copy> delays = TimeDelayCtrl<Copy>.Instance;
        TimeDelayProxy now = delays.AddDelay(0, () => called.Add("now")), later = delays.AddDelay(1, () => called.Add("later"));
        host.Step(3);
        // The proxy of a delay that has fired is handed out again, so one kept after its call may
        // stand for another delay.
        Assert.Same(now, delays.AddDelay(0.1f, () => called.Add("again")));
        delays.StopDelay(later);
        host.Step(90);
        Assert.Equal(["now", "again"], called);
    }
}
