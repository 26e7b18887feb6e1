/*
 * Drives small subclasses of the kit's base types and checks the order and values of what they
 * report. Their overridden hooks write words into the shared list steps, which tests compare with
 * an expected sequence. Coroutines and timed effects move on when a test calls host.Step, so step
 * counts have to outlast the waits. The type argument Copy or ShortCopy carries the settings, and
 * static data of a generic type is separate for each argument. Expect names a log message that the
 * preceding calls should have caused.
 */
using System.Collections;
using System.IO;
using Engine.Testing;
using RiveraDazo.Kits.Launch;

namespace Client.Tests.Kits;

/// <summary>What games on the launch kit play with: their start and end, states, numbers and tools.</summary>
public sealed class LaunchPlayTests : EngineTest
{
    class Copy : ILaunchCopy
    {
        public static GameObject pool => null;
        public static Action<string, Action<EngineObject>> loader => null;
    }

    static readonly List<string> steps = new();

    class Game : Launch<Game, Copy>
    {
        protected override void ShowLoading() => steps.Add("loading");
        protected override void InitLogic() => steps.Add("start");
        protected override void ClearLogic() => steps.Add("end");

        protected override IEnumerator LoadTables()
        {
            yield return Wait.Seconds(0.1f);
            steps.Add("tables");
        }

        public override void Update()
        {
            // isStart is tested first, so steps already holds an entry when steps[^1] reads the
            // last one. Repeated frames shrink to one word, but a frame after "end" would add
            // another, which shows that isStart is off by then.
            if (isStart && steps[^1] != "frame") steps.Add("frame");
        }
    }

    /// <summary>
    /// xUnit makes a new instance for each test, while the static list outlives them, so the words
    /// of an earlier test are dropped here.
    /// </summary>
    public LaunchPlayTests() => steps.Clear();

    [Fact]
    public void A_game_starts_after_its_tables_and_can_be_opened_again()
    {
        for (int i = 0; i < 2; i++)
        {
            var game = new GameObject("game", typeof(Game)).GetComponent<Game>();
            host.Step(20);
            Assert.Same(game.gameObject, CoDelegator<Copy>.Instance.gameObject);
            // Late would write "late" on a coming step. Clear comes before that step, so the
            // missing word and isDone together show that Clear ends coroutines still running.
            RunningTask left = CoDelegator<Copy>.Coroutine(Late());
            game.Clear();
            host.Step(5);
            DestroyNow(game.gameObject);
            Assert.Equal("loading tables start frame end", string.Join(' ', steps));
            Assert.True(left.isDone);
            steps.Clear();
        }
    }

    static IEnumerator Late()
    {
        yield return null;
        steps.Add("late");
    }

    enum State { None, Main, Battle }

    class States : GameStateMgr<States, State, Copy>
    {
        protected override void Enter(State state) => steps.Add(state.ToString());
    }

    /// <summary>
    /// With closesWindows off, a repeated state is entered again and logged as an error; States,
    /// which keeps the default, ignores it. Hence Main Battle from States and Main Main from here.
    /// </summary>
    class Repeating : GameStateMgr<Repeating, State, Copy>
    {
        protected override bool closesWindows => false;
        protected override void Enter(State state) => steps.Add(state.ToString());
    }

    [Fact]
    public void The_same_state_again_is_nothing_or_an_error()
    {
        States.Instance.SwitchState(State.Main);
        States.Instance.SwitchState(State.Main);
        States.Instance.SwitchState(State.Battle);
        Assert.Equal((State.Main, State.Battle), (States.Instance.preState, States.Instance.curState));
        Repeating.Instance.SwitchState(State.Main);
        Repeating.Instance.SwitchState(State.Main);
        Expect("The Same State, Please Check Code Main");
        Assert.Equal("Main Battle Main Main", string.Join(' ', steps));
    }

    class Grades : GradeMgr<Grades, Copy>
    {
        protected override void TellGrade(int diff, int grade) => steps.Add($"grade {diff} {grade}");
        protected override void TellExp(int diff, int exp, int maxExp) => steps.Add($"exp {diff} {exp} {maxExp}");
        public void Win(int exp) => OnExpAdd([exp]);
    }

    [Fact]
    public void Experience_raises_the_grade_by_one_at_a_time()
    {
        Grades.Instance.Init();
        Grades.Instance.Win(150);
        Grades.Instance.Win(60);
        // Grade 1 costs 200: 150 + 60 = 210 leaves 10 at grade 2, whose cost is 300. The grade is
        // told before the experience, and diff is the amount won, 60, not the change of the
        // counter.
        Assert.Equal(["exp 150 150 200", "grade 1 2", "exp 60 10 300"], steps);
        // 10 + 900 - 300 = 610: one win pays for one grade, and the rest is kept as experience.
        Grades.Instance.Win(900);
        Assert.Equal((3, 610, 3), (Grades.Instance.CurGrade, Grades.Instance.CurExp, Preferences.GetInt("Grade")));
    }

    class Big : BigNumber<Big, Copy>
    {
        public Big() { }
        public Big(string name, double number) : base(name, number) { }
        /// <summary>
        /// Sets the pair directly, past the constructor that takes a name and a plain number, so
        /// tests can state pairs such as 999999 with unit 1.
        /// </summary>
        public Big(double number, int units) => (Number, Units) = (number, units);
    }

    class ShortCopy : ILaunchCopy
    {
        public static GameObject pool => null;
        public static Action<string, Action<EngineObject>> loader => null;
        public static bool shortensNumbers => true;
    }

    class Short : BigNumber<Short, ShortCopy>
    {
        public Short() { }
        public Short(string name, double number) : base(name, number) { }
    }

    static (double, int) Parts(Big big) => (Math.Round(big.Number, 3), big.Units);

    [Fact]
    public void Big_numbers_count_in_thousands()
    {
        Assert.Equal((2500, 1), Parts(new Big(null, 2.5e6)));
        Assert.Equal((1000.999, 2), Parts(new Big(999999, 1).Add(new Big(1, 2))));
        Assert.Equal((1000.999, 2), Parts(new Big(1, 2) + new Big(999999, 1)));
        // Taking away more than there is gives zero within one unit, but leaves the number as it
        // was when the other has the larger unit.
        Assert.Equal((0, 0), Parts(new Big(1, 1).Minus(new Big(2, 1))));
        Assert.Equal((3, 0), Parts(new Big(3, 0).Minus(new Big(5, 1))));
        Expect("BigNumber Minus Error!!!!!!");
        // 4 of unit 2 is 4,000,000, whose root is 2000; 9 of unit 4 is 9e12, with root 3e6, or 3
        // of unit 2.
        Assert.Equal((2000, 0), Parts(new Big(4, 2).Sqrt()));
        Assert.Equal((3, 2), Parts(new Big(9, 4).Sqrt()));
        Assert.Equal(2000, new Big(4, 2) / new Big(2, 1));

        Big small = new(999, 1), great = new(1, 2);
        Assert.True(great > small && small < great && great >= new Big(1000, 1));
        Assert.False(great > new Big(1000, 1) || great.IsBiggerAndNotEquals(new Big(1000, 1)));
        Assert.False(new Big(1, 1) > new Big(1000, 0) || new Big(1000, 0) > new Big(1, 1));
    }

    [Fact]
    public void Big_numbers_have_their_unit_and_a_kept_one_comes_back()
    {
        Dictionary<int, RefUnits<Copy>> units = RefUnits<Copy>.cacheMap;
        D2TableMgr.LoadByTable(units, D2TableMgr.LoadTableByText("units", "-\nUnitsID\tPart\n0\tK\n1\tM\n2\tB", 2, 3));
        Assert.Equal(("2,500K", "2500K", "2,500K"), (new Big(null, 2.5e6).ToString(), new Big(null, 2.5e6).ToRoundString(), new Big(null, 2.5e6).To3LengthString()));
        // Decimals are chosen by the value before rounding: 999.96 still gets one and becomes
        // 1000.0, 1234.4 gets none.
        Assert.Equal(("1000.0", "1234", "10.00"), (new Big(999.96, 0).ToRoundString(), new Big(1234.4, 0).ToRoundString(), new Big(9.999, 0).Get3LengthNum()));
        // A named number is kept when it changes, so the later 7 is merely a default that the kept
        // value overrides.
        new Big("GOLD", 0).Add(new Big(null, 2.5e6));
        Assert.Equal((2500, 1), Parts(new Big("GOLD", 7)));

        D2TableMgr.LoadByTable(RefUnits<ShortCopy>.cacheMap, D2TableMgr.LoadTableByText("units", "-\nUnitsID\tPart\n0\tK\n1\tM\n2\tB", 2, 3));
        Assert.Equal(["0", "999", "1.2K", "56.7K", "123K", "2.5M"], new[] { 0, 999, 1234, 56700, 123456, 2.5e6 }.Select(n => new Short(null, n).ToRoundString()));
    }

    class Tools : ToolMgr<Tools, Copy>;

    [Fact]
    public void Tools_write_times_and_amounts()
    {
        Tools tools = Tools.Instance;
        Assert.Equal(["--:--", "00:00", "10:05", "01:05"], [tools.GetTimeDesc(0, false), tools.GetTimeDesc(0, true), tools.GetTimeDesc(605, true), tools.GetTimeDesc(65.9f, true)]);
        Assert.Equal(["999", "1.5k", "2.0m"], [tools.AcCoin(999), tools.AcCoin(1500), tools.AcCoin(2000000)]);
        // 0.55 of the way from 10 to 20 is 15.5 and is cut to 15, yet 0.7f, slightly under 0.7,
        // must still give 7.
        Assert.Equal(("FF8000FF", 15), (tools.ColorToHex(new Color(1, 0.5f, 0, 1)), tools.Lerp(10, 20, 0.55f)));
        Assert.Equal((7, 90), (tools.Lerp(0, 10, 0.7f), tools.Lerp(0, 100, 0.9f)));
        Assert.Equal("FF8000FF", tools.ColorToHex(tools.HexToColor("FF8000FF")));
        Assert.Equal([Vector3.right], tools.Bezier(Vector3.zero, Vector3.up, Vector3.right, 1));
    }

    [Fact]
    public void Chances_follow_their_weights()
    {
        Tools tools = Tools.Instance;
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Equal((1, 'b'), (tools.Probability([0, 3, 0]), tools.RandomWithWeight(['a', 'b', 'c'], [0, 3, 0]))));
        // Both ends of the range are included, and with 200 draws a missing value is very
        // unlikely.
        Assert.Equal([3, 4, 5], Enumerable.Range(0, 200).Select(_ => tools.RandomRange([3, 5])).Distinct().Order());
        Assert.Equal((0, 7), (tools.RandomRange([]), tools.RandomRange([7])));
        Expect("getrandom list is null");
    }

    [Fact]
    public void A_flash_ends_with_the_thing_in_sight()
    {
        var lamp = new GameObject("lamp");
        Tools.Instance.FlashGo(lamp, 1);
        var seen = new List<bool>();
        for (int i = 0; i < 30; i++)
        {
            // Notes a change of visibility, not every step. The first entry is false because the
            // lamp is off before any step.
            if (seen.Count == 0 || seen[^1] != lamp.activeSelf) seen.Add(lamp.activeSelf);
            host.Step();
        }
        Assert.Equal([false, true, false, true], seen);
    }

    [Fact]
    public void The_screen_is_asked_for_what_it_shows()
    {
        var camera = new GameObject("camera", typeof(Camera)).GetComponent<Camera>();
        camera.gameObject.tag = "MainCamera";
        camera.orthographic = true;
        camera.transform.position = new Vector3(0, 0, -10);
        new GameObject("box", typeof(BoxCollider));
        new GameObject("card", typeof(BoxCollider2D));
        host.Step(2);
        var middle = new Vector3(Screen.width / 2f, Screen.height / 2f, 0);
        // The camera looks along z from -10 through the origin, and a box of size 1 has its near
        // face at -0.5.
        Assert.Equal(new Vector3(0, 0, -0.5f), Tools.Instance.RayToPoint(middle, 100, "L0", camera));
        Assert.Equal(Vector3.zero, Tools.Instance.Ray2DToPoint(middle, 100, "L0"));
        Assert.Null(Tools.Instance.RayToPoint(middle, 100, "L9", camera));
        Assert.Equal("box", Tools.Instance.Ray(middle, 100, "L0").hit.gameObject.name);
        Assert.False(Tools.Instance.Ray(middle, 100, "L9").isHit);
        Assert.InRange(Vector2.Distance(Vector2.right, Tools.Instance.GetCirclePoint(Vector2.zero, 1, 4, 90)[0]), 0, 0.001f);

        var root = new GameObject("interface", typeof(UIRootTwoD<Copy>)).GetComponent<UIRootTwoD<Copy>>();
        root.normalCanvas = new GameObject("normal", typeof(Canvas)).GetComponent<Canvas>();
        Assert.Equal(Vector3.zero, TransformHelper<Copy>.WorldToScreen(Vector3.zero));
    }

    [Fact]
    public void Levels_and_pictures_of_an_editor_come_back()
    {
        LocalAssetMgr<Copy> assets = LocalAssetMgr<Copy>.Instance;
        string folder = assets.EditorFilePath = Directory.CreateTempSubdirectory("kit-").FullName + "/Editor";
        try
        {
            assets.CreateOrOpenFile("one", "first");
            assets.CreatPng("sky", Picture.white);
            assets.LoadFile(folder, "one", steps.Add);
            assets.LoadPng(folder, "sky.png", p => steps.Add(p.width == Picture.white.width ? "picture" : "too small"));
            Assert.Equal(["first", "picture"], steps);
            File.WriteAllText(folder + "/empty.dp", "");
            assets.LoadFile(folder, "empty", steps.Add);
            Expect("line is null");
            assets.LoadFile(folder, "none", steps.Add);
            Expect("none.dp");
            // one.dp and empty.dp make two, since the failed load of "none" creates no file;
            // sky.png is the one picture.
            Assert.Equal((2, 1), (assets.GetAllDP(folder, SearchOption.AllDirectories).Length, assets.GetAllPng(folder, SearchOption.AllDirectories).Length));
        }
        finally { Directory.Delete(Path.GetDirectoryName(folder), true); }
    }
}
