/*
 * Checks the Gandry toolkit, with its managers, screen shapes, delays, pools and tables, and then
 * the separate unit pool of Pellmark. Most toolkit types take an IGandryCopy type as parameter,
 * whose static members give the level, the end of the game and switches for the behaviour. Copy
 * keeps the defaults of those switches and Other changes them, so a test can compare the two.
 * Copy's state is static, which is why the constructor resets it for each test.
 */
using Engine.Testing;
using RiveraDazo.Kits.Gandry;

namespace Client.Tests.Kits;

/// <summary>The small toolkit and the unit pool, as a game has them.</summary>
public class GandryTests : EngineTest
{
    class Copy : IGandryCopy
    {
        public static GameObject level { get; set; }
        public static bool isGameOver { get; set; }
    }

    /// <summary>Never makes a manager, and the newest counts.</summary>
    class Other : IGandryCopy
    {
        public static GameObject level => null;
        public static bool isGameOver => false;
        public static bool makesManagers => false;
        public static bool newestWins => true;
        public static bool readsTruthValues => true;
        public static bool tellsWrongNames => false;
        public static (float, float) shapes => (1.6f, 1.6f);
    }

    class GameManager : GandryMonoSingleton<GameManager, Copy>;
    class OtherManager : GandryMonoSingleton<OtherManager, Other>;
    class Kit : GandryToolKit<Kit, Copy>;
    class Pool : GandryObjectPool<string>;
    class Pools : ObjectPoolManager<Pools, Pool, string, Copy>;
    class Handler : DelayEventHandler<Copy>;

    public GandryTests() => (Copy.level, Copy.isGameOver) = (null, false);

    [Fact]
    public void Managers_come_and_go_with_the_level()
    {
        // Without a level there is nothing to put the manager under, so asking for it throws.
        Assert.Throws<InvalidOperationException>(() => GameManager.Instance);
        Copy.level = new GameObject("level");
        GameManager first = GameManager.Instance;
        Assert.Equal((typeof(GameManager).FullName, Copy.level.transform), (first.name, first.transform.parent));
        Assert.Same(first, GameManager.Instance);
        Assert.Null(Kit.Instance.GetCurrentLevel<Camera>());
        Expect("关卡预制体上没有组件-->Engine.Camera");
        // The manager hangs below the level and goes with it, so the next access must make another
        // under the new level.
        DestroyNow(Copy.level);
        Copy.level = new GameObject("next");
        Assert.NotSame(first, GameManager.Instance);

        Assert.Null(OtherManager.Instance);
        new GameObject("old").AddComponent<OtherManager>();
        var newest = new GameObject("new").AddComponent<OtherManager>();
        Assert.Same(newest, OtherManager.Instance);
    }

    /// <summary>
    /// Other has its first border at 1.6, with 1.6 itself still in shape 0. So 1.5 and 1.6 give 0
    /// there but 1 in the usual copy, and the wider screens agree.
    /// </summary>
    [Theory]
    [InlineData(1.5f, 1, 0)]
    [InlineData(4 / 3f, 0, 0)]
    [InlineData(16 / 9f, 1, 1)]
    [InlineData(1.6f, 1, 0)]
    [InlineData(2340 / 1080f, 3, 3)]
    [InlineData(2.5f, 4, 4)]
    public void Screens_have_five_shapes(float ratio, int usual, int other) =>
        Assert.Equal((usual, other), (GandryToolKit<Kit, Copy>.Shape(ratio), GandryToolKit<Kit, Other>.Shape(ratio)));

    [Fact]
    public void A_later_delay_takes_the_place_of_the_first_and_the_game_s_end_silences_it()
    {
        var called = new List<string>();
        var one = new GameObject("one");
        Delays<Handler, Copy>.Delay(one, 1, () => called.Add("first"), true);
        // Replaces the delay that waits on the same object, so "first" is never heard. NewDelay
        // runs beside it and replaces nothing.
        Delays<Handler, Copy>.Delay(one, 2, () => called.Add("second"), true);
        Delays<Handler, Copy>.NewDelay(one.GetComponent<Handler>(), 1, () => called.Add("task"), true);
        // Long enough for one second but not for two; the ten steps after it bring "second".
        host.Step(115);
        Assert.Equal(["task"], called);
        host.Step(10);
        Assert.Equal(["task", "second"], called);
        Delays<Handler, Copy>.Delay(one, 1, () => called.Add("late"), true);
        // The delay is already running, so the end of the game has to be looked at when it falls
        // due.
        Copy.isGameOver = true;
        host.Step(70);
        Assert.Equal(2, called.Count);
    }

    [Fact]
    public void Pools_lend_what_came_back_first()
    {
        Copy.level = new GameObject("level");
        Pools pools = Pools.Instance;
        pools.AddOnePool("ball", new GameObject("ball"));
        GameObject a = pools.Spawn("ball"), b = pools.Spawn("ball");
        // b goes back before a and is lent before it: the pool is a queue, not a stack.
        pools.DeSpawn("ball", b);
        pools.DeSpawn("ball", a);
        Assert.False(a.activeSelf);
        Assert.Equal((b, a), (pools.Spawn("ball"), pools.Spawn("ball")));
        // An unknown pool is both reported and thrown.
        Assert.Throws<KeyNotFoundException>(() => pools.Spawn("nothing"));
        Expect("不存在这个对象池");
    }

    class Row
    {
        /// <summary>
        /// Starts at 7 so that a cell which sets nothing can be told from one that sets 0.
        /// </summary>
        public int Number { get; set; } = 7;
        public float Share { get; set; }
        public string Word { get; set; }
        public bool IsNear { get; set; }
        public Alignment Place { get; set; }
        public int[] Array { get; set; }
        public List<int> List { get; set; }
    }

    [Fact]
    public void Tables_fill_properties_and_tell_what_is_wrong()
    {
        // The names stand in the third line, below two that give no row, and the empty line
        // further down gives none either. Number has two columns, and the later one wins: 3, not
        // 1.
        List<Row> rows = GandryTable<Copy>.ParseCsv<Row>("any\n,\nNumber,Word,Share,Number,Place,Array,List\r\n1, a ,0.5, 3 ,middlecenter,12;x;7,12; x;7\r\n\n,b,0,many,nowhere,,,\n");
        Assert.Equal((2, 3, " a ", 0.5f, Alignment.MiddleCenter), (rows.Count, rows[0].Number, rows[0].Word, rows[0].Share, rows[0].Place));
        // The unreadable x leaves a 0 at its place in an array but is left out of a list.
        Assert.Equal([12, 0, 7], rows[0].Array);
        Assert.Equal([12, 7], rows[0].List);
        // Neither the empty cell nor "many" changes the starting value.
        Assert.Equal(7, rows[1].Number);
        // Copy does not read truth values and warns about the type, while Other sets the property.
        GandryTable<Copy>.SetPropertyValue(rows[0], "IsNear", "True");
        Assert.False(rows[0].IsNear);
        GandryTable<Other>.SetPropertyValue(rows[0], "IsNear", "True");
        Assert.True(rows[0].IsNear);
        // Other is silent about a wrong enum name, so the warnings have Place just once, from the
        // table. A missing property is told by Other too.
        GandryTable<Other>.SetPropertyValue(rows[0], "Place", "nowhere");
        GandryTable<Other>.SetPropertyValue(rows[0], "Nothing", "1");
        Assert.Equal(
        [
            "Invalid int value for property Number: many", "Invalid enum value for property Place: nowhere",
            "Unsupported property type for IsNear: System.Boolean", "Property Nothing not found in Row",
        ], warnings);
    }

    class Bullet : Pellmark.Pool.Pooled_BehaviorUnit
    {
        /// <summary>
        /// Records the calls in order: "12uu" means both set-up steps once, then two updates.
        /// </summary>
        public string steps = "";
        protected override void OnInitFirst() => steps += "1";
        protected override void OnInitSecond() => steps += "2";
        protected override void OnUpdate() => steps += "u";
    }

    [Fact]
    public void Units_are_set_up_once_and_lent_again()
    {
        var pool = Pellmark.Comp.Singletons.Get<Pellmark.Pool.Pool_Comp>("Pool_bullet");
        Bullet first = pool.takeUnit<Bullet>(), second = pool.takeUnit<Bullet>();
        Assert.Equal(("Bullet_0", "Bullet_1", "12", "work"), (first.name, second.name, first.steps, first.transform.parent.name));
        host.Step(2);
        Assert.Equal("12uu", first.steps);
        first.restore();
        // The second return must do nothing. Were the unit in the pool twice, the last request
        // below would get it again instead of a new one.
        first.restore();
        Assert.False(first.gameObject.activeInHierarchy);
        Assert.Same(first, pool.takeUnit<Bullet>());
        second.restore();
        // Destroyed while it waits in the pool, so it has to be passed over. A new unit is made,
        // and the numbers go on at 2.
        DestroyNow(second.gameObject);
        Assert.Equal("Bullet_2", pool.takeUnit<Bullet>().name);

        // A destroyed singleton is replaced on the next request, and Clear also removes the object
        // from the scene.
        DestroyNow(pool.gameObject);
        Assert.NotSame(pool, Pellmark.Comp.Singletons.Get<Pellmark.Pool.Pool_Comp>("Pool_bullet"));
        Pellmark.Comp.Singletons.Clear();
        Assert.Null(GameObject.Find("Pool_bullet"));
    }
}
