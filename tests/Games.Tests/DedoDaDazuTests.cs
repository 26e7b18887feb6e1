/*
 * Plays the drawing game by simulated touch and checks its rules and levels. Open or Play sets a
 * level up, after which the static shortcuts reach its managers; host steps the frames, hand gives
 * the touches, and told collects what the game reports. Stroke turns a list of boxes into one
 * press, some moves and a lift. Board works on the tables of a level instead of its scene, and
 * searches the ways through it by simple rules to see which of them reach the giant's number.
 */
using DedoDaDazu;

namespace Games.Tests;

/// <summary>The hero who grows along one stroke.</summary>
public class DedoDaDazuTests : ClientTest
{
    const string Game = "dedodadazu";
    const int LastLevel = 36;

    /// <summary>From here on, going to the best next box leads nowhere.</summary>
    const int FirstTrap = 5;

    /// <summary>From here on, a way to win waits with a × and takes a loss.</summary>
    const int FirstSacrifice = 8;

    static DrawManager draw => DrawManager.Instance;
    static UIManager ui => UIManager.Instance;
    /// <summary>
    /// Looks among inactive objects too, so the manager is also found while its object is switched
    /// off.
    /// </summary>
    static HintManager hints => DedoDaDazuEnter.Instance.root.GetComponentInChildren<HintManager>(true);

    /// <summary>The solution of the open level.</summary>
    static List<DrawBox> Solution()
    {
        // GetPath runs before path is read, and the way ends at the first null, so whatever stands
        // behind it is left out.
        hints.GetPath();
        return [.. hints.path.TakeWhile(box => box != null)];
    }

    /// <summary>
    /// Gives null when the level has no box at this place.
    /// </summary>
    static DrawBox Box(int row, int column) => hints.generateDrawBoxManager.allDrawBoxs.Find(box => (box.line, box.column) == (row, column));

    static Vector2 OnScreen(Component there) => GameManager.Instance.mainCamera.WorldToScreenPoint(there.transform.position);

    /// <param name="miss">Pixels by which the hand may be off.</param>
    void Stroke(IEnumerable<DrawBox> way, int miss = 0)
    {
        // The fixed seed repeats the same misses in each run, so a failure can be reproduced.
        var random = new Random(5);
        bool isDown = false;
        foreach (DrawBox box in way)
        {
            // Next leaves out its upper bound, hence miss + 1: with 30 the hand is off by −30 to
            // 30 pixels on both axes, with 0 it hits the middle.
            Vector2 at = OnScreen(box) + new Vector2(random.Next(-miss, miss + 1), random.Next(-miss, miss + 1));
            if (isDown) hand.Move(at);
            else hand.Press(at);
            isDown = true;
            // Gives the game frames in which the hand rests on this box before it goes on to the
            // next.
            host.Step(3);
        }
        hand.Lift(after: 2);
    }

    /// <summary>Draws once, when the level lets him.</summary>
    Action Player(Func<IEnumerable<DrawBox>> way) => () =>
    {
        // Nobody touches a level in its first moment, and recorded input must not hang on a single frame.
        host.Step(20);
        // The way is asked for only now, so the solution comes from the level that is open at this
        // moment.
        if (draw.isCanDraw) Stroke(way(), miss: 30);
    };

    [Fact]
    public void Every_level_is_won_by_a_hand_that_misses_a_little()
    {
        // Play answers true for a win, false for a loss and null when neither comes, as the three
        // checks show.
        for (int level = 1; level <= LastLevel; level++) Assert.True(Play(Game, level, Player(Solution), level == 1 ? Game + "-win" : null, seconds: 25), "Level " + level + " is not won");
        Assert.False(Play(Game, 1, Player(() => Solution().Take(2)), Game + "-loss"));
        Assert.Null(Play(Game, 1, _ => null, seconds: 20));
    }

    [Fact]
    public void From_level_5_on_the_best_next_box_and_a_straight_line_lead_nowhere()
    {
        // Opened once for the managers; after that the loop only sets the level id and reads the
        // tables again.
        Open(Game);
        CSVManager tables = CSVManager.Instance;
        for (int level = 1; level <= LastLevel; level++)
        {
            DedoDaDazuEnter.Instance.levelId = level;
            tables.ReadConfig();
            var board = new Board(tables);
            int giant = tables.levelConfigs.EnemyATK;
            Assert.True(board.Solution(tables.levelHint) >= giant, "The hint of level " + level + " loses");
            // Levels 1 to 4 have only their hint checked, 5 to 7 also greed and the straight line,
            // and from 8 on the other two rules as well.
            if (level < FirstTrap) continue;
            Assert.True(board.Greedy() < giant, "Greed wins level " + level);
            Assert.True(board.Straight() < giant, "A straight line wins level " + level);
            if (level < FirstSacrifice) continue;
            Assert.True(board.Careful() < giant, "Level " + level + " is won without a loss on the way");
            Assert.True(board.Hasty() < giant, "Level " + level + " is won by taking each × at once");
        }
        // The loop leaves the shared id at 36.
        DedoDaDazuEnter.Instance.levelId = 1;
    }

    /// <summary>The numbers of a level, without its scene.</summary>
    sealed class Board
    {
        static readonly (int row, int column)[] sides = [(0, 1), (1, 0), (0, -1), (-1, 0)];

        /// <summary>
        /// Holds the components of the prefabs, so signs and numbers are those set there. A place
        /// that is missing here is a wall for the searches.
        /// </summary>
        readonly Dictionary<(int row, int column), PropBase> boxes = new();
        readonly (int row, int column) start;

        public Board(CSVManager tables)
        {
            for (int i = 0; i < tables.drawArea.Count; i++)
                for (int j = 0; j < tables.drawArea[i].Count; j++)
                {
                    PropName prop = tables.drawArea[i][j];
                    if (prop is PropName.Null or PropName.Stone) continue;
                    // Weapon prefabs carry a suffix: Weapon_3 is looked up as "Weapon_3_Infantry",
                    // other props by their bare name.
                    string template = prop is >= PropName.Weapon_1 and <= PropName.Weapon_10 ? prop + "_Infantry" : prop.ToString();
                    boxes[(i, j)] = DedoDaDazuEnter.allPrefabs.GetPrefab(template).GetComponent<PropBase>();
                    if (GenerateDrawBoxManager.IsUnit(prop)) start = (i, j);
                }
        }

        /// <summary>
        /// Reads the hint as a grid of step numbers, where a negative one is off the way, and
        /// returns the number he ends with. A step on a stone in the middle of the way is not among
        /// the boxes, so its neighbours then fail the check for a distance of 1.
        /// </summary>
        public int Solution(List<List<int>> steps)
        {
            var way = boxes.Keys.Where(at => steps[at.row][at.column] >= 0).OrderBy(at => steps[at.row][at.column]).ToList();
            Assert.Equal(start, way[0]);
            for (int i = 1; i < way.Count; i++) Assert.Equal(1, Math.Abs(way[i].row - way[i - 1].row) + Math.Abs(way[i].column - way[i - 1].column));
            // Starts with his own number and lets the boxes change it in turn: 1, then + 2, then ×
            // 3 gives 3 and then 9.
            return way.Skip(1).Aggregate(boxes[start].atk, (number, at) => boxes[at].PropTrigger(number));
        }

        /// <summary>He always takes the best next box, whichever he chooses of equal ones.</summary>
        public int Greedy() => Largest(next => next.Where(one => one.number == next.Max(n => n.number)));

        /// <summary>He never takes a − or a ÷.</summary>
        public int Careful() => Largest(next => next.Where(one => !(one.sign is DrawOperator.Subtract or DrawOperator.Division)));

        /// <summary>He takes a × as soon as he stands beside it.</summary>
        public int Hasty() => Largest(next => next.Where(one => one.sign == DrawOperator.Multiplication || !next.Exists(n => n.sign == DrawOperator.Multiplication)));

        /// <summary>The largest number on all ways of one who goes on by such a rule.</summary>
        int Largest(Func<List<Step>, IEnumerable<Step>> rule) => Largest(rule, start, boxes[start].atk, [start]);

        /// <summary>
        /// Tries each way the rule allows, depth first. It ends because a box once taken is not
        /// entered again, and gone is copied for each branch so that one way does not block
        /// another.
        /// </summary>
        int Largest(Func<List<Step>, IEnumerable<Step>> rule, (int row, int column) at, int number, HashSet<(int, int)> gone)
        {
            var next = sides.Select(side => (row: at.row + side.row, column: at.column + side.column)).Where(to => boxes.ContainsKey(to) && !gone.Contains(to))
                .Select(to => new Step(to, boxes[to].drawOperator, boxes[to].PropTrigger(number))).ToList();
            // Stopping here counts as well: his present number joins the results, which also gives
            // Max something when no step is left.
            return rule(next).Select(one => Largest(rule, one.to, one.number, [.. gone, one.to])).Append(number).Max();
        }

        /// <summary>
        /// Here number is what he has after taking the box.
        /// </summary>
        readonly record struct Step((int row, int column) to, DrawOperator sign, int number);

        /// <summary>
        /// Walks from the start in each of the four directions up to the first gap and keeps the
        /// highest number on the way. From 1 over + 5 and − 9 he has 6 and then −3, so this side
        /// counts 6.
        /// </summary>
        public int Straight() => sides.Max(side =>
        {
            int number = boxes[start].atk, most = number;
            for (var at = (row: start.row + side.row, column: start.column + side.column); boxes.TryGetValue(at, out PropBase prop); at = (at.row + side.row, at.column + side.column))
                most = Math.Max(most, number = prop.PropTrigger(number));
            return most;
        });
    }

    [Fact]
    public void A_stroke_steps_from_side_to_side_and_can_be_taken_back()
    {
        Open(Game, 3);
        host.Step(10);
        Label total = DedoDaDazuEnter.Instance.root.GetComponentInChildren<RunningTotal>().number;
        // A press on a box where he does not stand begins no stroke.
        hand.Press(OnScreen(Box(1, 1)), after: 2);
        Assert.Empty(draw.currentSelectDrawBoxs);
        hand.Lift(after: 2);

        hand.Press(OnScreen(Box(0, 0)));
        void Expect(DrawBox to, params DrawBox[] stroke)
        {
            hand.Move(OnScreen(to), after: 3);
            Assert.Equal(stroke, draw.currentSelectDrawBoxs);
        }
        host.Step(2);
        // The hand jumps over a box, and the game has to put the one between into the stroke.
        Expect(Box(0, 2), Box(0, 0), Box(0, 1), Box(0, 2));
        Assert.Equal("-2", total.text);
        // Going back to the box before takes the last one off again.
        Expect(Box(0, 1), Box(0, 0), Box(0, 1));
        Expect(Box(1, 1), Box(0, 0), Box(0, 1), Box(1, 1));
        Expect(Box(0, 1), Box(0, 0), Box(0, 1));
        Expect(Box(0, 0), Box(0, 0));
        Assert.Equal("1", total.text);
        // A stroke that has shrunk to the start alone sends nobody off: it is cleared, and he may
        // draw again.
        hand.Lift(after: 2);
        Assert.Empty(draw.currentSelectDrawBoxs);
        Assert.True(draw.isCanDraw && !draw.playerMoveing);
        Assert.Empty(Box(0, 0).GetComponentsInChildren<LineRenderer>());
    }

    [Fact]
    public void Another_try_calls_march_and_duel_off()
    {
        Open(Game);
        host.Step(10);
        // The same restart is tried in the middle of the march and in the middle of the duel.
        foreach (Func<bool> moment in (Func<bool>[])[() => draw.playerMoveing, () => BattleManager.Instance.battleing])
        {
            Stroke(Solution().Take(2));
            Until("the moment", moment);
            host.Step(5);
            ui.restartBtn.onClick.Invoke();
            // Long enough for a march or duel that still ran on to report its end; nothing may be
            // told.
            host.Step(300);
            Assert.Empty(told);
            Assert.Equal((1, 8), (GameManager.Instance.player.ATK, BattleManager.Instance.currentEnemy.ATK));
        }
        Stroke(Solution().Take(2));
        Until("the end of the way", () => !draw.playerMoveing);
        // Restarts just as the march is over, when what follows it could still reach the new try
        // and hide its board.
        ui.restartBtn.onClick.Invoke();
        host.Step(1);
        hand.Press(OnScreen(GameManager.Instance.player), after: 30);
        Assert.True(hints.generateDrawBoxManager.gameObject.activeSelf, "A new stroke is taken for the old one");
        hand.Lift(after: 2);

        Stroke(Solution());
        Until("the win", () => told.Count > 0);
        Assert.Equal(["True 51"], told);
        Assert.True(GameManager.Instance.mainCamera.orthographicSize < 5);
    }

    [Fact]
    public void The_hint_comes_after_a_while_and_is_remembered()
    {
        Open(Game, 2);
        Assert.False(ui.hintBtn.interactable);
        // 1260 frames, which are 21 seconds at 60 a second.
        host.Step(60 * 21);
        Assert.Equal((HintBtnState.Readying, true), (ui.hintBtnState, ui.hintBtn.interactable));
        ui.hintBtn.onClick.Invoke();
        host.Step(60);
        // A line joins two neighbouring boxes, so there is one fewer than boxes.
        Assert.Equal(Solution().Count - 1, hints.lineRenderers.Count);
        hand.Press(OnScreen(GameManager.Instance.player), after: 2);
        Assert.Empty(hints.lineRenderers);
        hand.Lift();

        // Opened again, the same level has its hint Ready after two frames, where the first time
        // it took the wait and was Readying.
        Open(Game, 2);
        host.Step(2);
        Assert.Equal((HintBtnState.Ready, true), (ui.hintBtnState, ui.hintBtn.interactable));
    }

    /// <summary>
    /// Division cuts toward zero, so −7 / 2 is −3, and division by 0 gives 0 instead of throwing.
    /// Without a sign the number stays as it was.
    /// </summary>
    [Theory]
    [InlineData(DrawOperator.Add, 2, 7, 9)]
    [InlineData(DrawOperator.Subtract, 8, 5, -3)]
    [InlineData(DrawOperator.Multiplication, 3, 7, 21)]
    [InlineData(DrawOperator.Division, 2, -7, -3)]
    [InlineData(DrawOperator.Division, 0, 7, 0)]
    [InlineData(DrawOperator.None, 2, 7, 7)]
    public void Props_change_numbers(DrawOperator sign, int number, int before, int after) =>
        Assert.Equal(after, new GameObject("prop") { }.AddComponent<Silent>().With(sign, number).PropTrigger(before));

    /// <summary>Has no text to show.</summary>
    class Silent : PropBase
    {
        public override void Start() { }

        public PropBase With(DrawOperator sign, int number)
        {
            (drawOperator, atk) = (sign, number);
            return this;
        }
    }

    [Fact]
    public void Sizes_places_and_models_follow_the_numbers()
    {
        Assert.Equal([1, 1, 1.4f, 2.14f], new[] { -5, 0, 10, 20 }.Select(number => MathF.Round(DedoDaDazu.Player.SizeFor(number, 20, 2), 3)));
        // For 3, 4 and 5 boxes at a distance of 1 the first lies (count − 1) / 2 from the middle,
        // so four begin at 1.5.
        Assert.Equal([1, 1.5f, 2], new[] { 3, 4, 5 }.Select(count => GenerateDrawBoxManager.First(count, 1)));
        // With 6 as the second value, 16 and 17 lie on two sides of a border, and 65 falls back to
        // 0.
        Assert.Equal([1, 2, 3, 4, 0], new[] { (40, 5), (16, 6), (17, 6), (33, 6), (65, 6) }.Select(level => DedoDaDazuEnter.MapOf(level.Item1, level.Item2)));
        Assert.Equal(1625f / 1334, CameraUnit.Factor(1080, 2340));
        Assert.Equal([PropName.Enemy_5, PropName.Enemy_1, PropName.Player_2], [DrawManager.BattleModel(PropName.Enemy_4, PropName.Player_4), DrawManager.BattleModel(PropName.Enemy_1, PropName.Player_4), DrawManager.BattleModel(PropName.Enemy_3, PropName.Player_1)]);
    }
}
