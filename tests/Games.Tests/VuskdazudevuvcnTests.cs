/*
 * Works the level bench as its user would, through the methods of ButtonListener, clicks on tiles
 * and injected keys, and then compares the blocks in the scene with the data in CubeInfo. The
 * constructor loads the scene afresh and seeds Chance, so that a test generates the same blocks
 * each time. Long work runs over many frames while isBusy is set, so Generate and Wait step the
 * host until it falls, and Solve watches the blocks meanwhile. Cells, AssertApart and AssertWayOut
 * judge by the positions that show, independently of the grid the bench keeps. Tests that save
 * write to a level number of their own process, and Dispose deletes that file.
 */
using System.IO;
using Engine.Testing;
using Packer;
using vuskdazudevuvcn;

namespace Games.Tests;

/// <summary>The workbench for levels of sliding blocks, as its scene opens it: a floor of 6 x 9 tiles with four exits of three.</summary>
public class VuskdazudevuvcnTests : EngineTest
{
    // Processes run tests side by side, and share the folder of levels.
    static readonly int TestLevel = 1000000 + Environment.ProcessId;

    readonly ButtonListener bench;

    public VuskdazudevuvcnTests() : base(new HostOptions { installFolder = ProjectContent.InstallFolder, developer = true })
    {
        Scenes.Load("slideblocks");
        host.Step(3);
        bench = FindObject<ButtonListener>();
        // Seeded only after the scene has loaded, so that random numbers drawn while loading
        // cannot shift the ones a test gets.
        Chance.Seed(1);
    }

    /// <summary>
    /// Looked up at each use instead of being kept, so a test that loads the scene again reads the
    /// current instance.
    /// </summary>
    static CubeInfo level => CubeInfo.instance;
    static string levelFile => Folders.data + "/RiveraDazo/vuskdazudevuvcn/Data/Level" + TestLevel + ".json";
    static DiKuai Tile(int row, int col) => level.mapDiKuai[row, col];

    public override void Dispose()
    {
        // These are traces.
        errors.RemoveAll(e => e.StartsWith("SetWallColor", StringComparison.Ordinal) || e.StartsWith("jsonData", StringComparison.Ordinal));
        if (File.Exists(levelFile)) File.Delete(levelFile);
        base.Dispose();
    }

    /// <summary>
    /// Demands at least five blocks, since with hardly any on the floor the later checks on order
    /// and overlap would prove little.
    /// </summary>
    void Generate()
    {
        bench.CreatCube();
        Wait();
        Assert.True(bench.cubeObjList.Count >= 5, "only " + bench.cubeObjList.Count + " blocks");
    }

    /// <summary>
    /// Gives up after 6000 frames, so that work that never finishes fails the test instead of
    /// hanging it. The 20 frames afterwards let the last movements settle.
    /// </summary>
    void Wait()
    {
        for (int frame = 0; bench.isBusy; frame++)
        {
            Assert.True(frame < 6000, "still busy");
            host.Step();
        }
        host.Step(20);
    }

    void Press(Key key)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.KeyDown, code: (int)key));
        host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.KeyUp, code: (int)key));
        host.Step(20);
    }

    /// <summary>Where the cells of a block show now.</summary>
    static IEnumerable<Vector2> Cells(CubeClass block)
    {
        for (int i = 0; i < block.cubeZLength; i++)
            for (int j = 0; j < block.cubeXLength; j++)
                if (block.infoBase.grid[i, j] > 0)
                {
                    // The covered cells belong to the place shujuPos, so the distance moved since
                    // then is added. World x counts rows and z counts columns: a cell at row 2,
                    // column 3 of a block pushed one along z shows at (2, 4).
                    Vector3 moved = block.transform.position - block.shujuPos;
                    yield return new Vector2(block.CoeverAreaList[i, j].row + moved.x, block.CoeverAreaList[i, j].col + moved.z);
                }
    }

    static void AssertApart(List<CubeClass> blocks)
    {
        (CubeClass block, Vector2 at)[] cells = blocks.SelectMany(block => Cells(block).Select(at => (block, at))).ToArray();
        for (int i = 0; i < cells.Length; i++)
            for (int j = 0; j < i; j++)
                if (cells[i].block != cells[j].block && Touch(cells[i].at, cells[j].at)) Assert.Fail(cells[i].block.name + " is in " + cells[j].block.name);
    }

    /// <summary>
    /// Cells are one unit wide, so neighbours lie exactly 1 apart. The limit of 0.99 keeps rounding
    /// errors from making neighbours collide, while half a cell of overlap still counts.
    /// </summary>
    static bool Touch(Vector2 a, Vector2 b) => MathF.Abs(a.x - b.x) < 0.99f && MathF.Abs(a.y - b.y) < 0.99f;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Steps_played_back_lead_every_block_out_past_the_others_and_back_again(int seed)
    {
        Chance.Seed(seed);
        Generate();
        CubeClass[] blocks = bench.cubeObjList.ToArray();
        Vector3[] places = blocks.Select(block => block.transform.position).ToArray();
        // Codes from 100 up describe the floor, not a block, so only 1 to 99 are counted.
        Assert.Equal(blocks.SelectMany(Cells).Count(), level.grid.Cast<int>().Count(code => code is > 0 and < 100));

        Solve();
        // Solving has moved and hidden all the blocks; this must bring each one back, visible and
        // at its old place.
        bench.CubeHuanYuan();
        Wait();
        Assert.All(blocks.Zip(places), pair => Assert.True(pair.First.gameObject.activeSelf && (pair.First.transform.position - pair.Second).magnitude < 0.001f, pair.First.name));
    }

    void Solve()
    {
        bench.startJie();
        // A list of its own, because blocks are struck from it as they leave, and the list of the
        // bench must stay whole.
        var shown = new List<CubeClass>(bench.cubeObjList);
        for (int frame = 0; bench.isBusy; frame++)
        {
            host.Step();
            if (frame % 5 == 0) AssertApart(shown);
            // A block that has left is inactive. Its way out is judged against the blocks still
            // showing at that moment, so the order of leaving is tested too.
            if (!shown.Find(block => !block.gameObject.activeSelf).Exists(out CubeClass gone)) continue;
            shown.Remove(gone);
            AssertWayOut(gone, shown);
        }
        Assert.Empty(shown);
    }

    /// <summary>All its cells go straight through walls of its colour.</summary>
    static void AssertWayOut(CubeClass block, List<CubeClass> others)
    {
        // The axis is 0 for exits at the ends of the rows count (sides 0 and 1) and 1 for those at
        // the ends of the columns (sides 2 and 3). It selects the entry in endWallList and in
        // colorIdList alike.
        int axis = block.endData.endPosType, side = block.endData.endDkList[0].endWallList[axis];
        Vector2 way = side switch { 0 => new(-1, 0), 1 => new(1, 0), 2 => new(0, 1), _ => new(0, -1) };
        foreach (Vector2 cell in Cells(block))
        {
            Vector2 at = cell, last = cell;
            // Walks tile by tile until it leaves the floor of 6 x 9 and remembers the last tile on
            // it. From (3, 1) towards side 0 it visits rows 3, 2, 1 and 0, so tile (0, 1) must
            // carry the block's colour.
            for (; at.x > -0.5f && at.y > -0.5f && at.x < 5.5f && at.y < 8.5f; at += way)
            {
                last = at;
                Assert.DoesNotContain(others, other => Cells(other).Any(b => Touch(at, b)));
            }
            Assert.Equal(block.ColorId, Tile((int)MathF.Round(last.x), (int)MathF.Round(last.y)).colorIdList[axis]);
        }
    }

    [Fact]
    public void A_saved_level_comes_back_and_can_be_worked_on()
    {
        level.levelID = TestLevel;
        bench.XuanZheCZ("0");
        Generate();
        CubeClass keeper = bench.cubeObjList[0], locked = bench.cubeObjList[1];
        level.nowClick = keeper;
        Press(Key.K);
        Press(Key.K);
        level.nowClick = locked;
        Press(Key.U);
        Assert.Equal((1, 3, 1), (level.yaoshiNum, locked.TuoType, locked.SuoNum));
        bench.SaveJson();
        string saved = File.ReadAllText(levelFile);
        // Saving must not change what it saves, so a second save gives the same text.
        bench.SaveJson();
        Assert.Equal(saved, File.ReadAllText(levelFile));
        Assert.StartsWith("{\"XingDongCube\":[1,", saved);

        bench.ReadData();
        Assert.Equal((1, 54, 6, 9), (level.yaoshiNum, bench.nowKongdiNum, bench.maxRow, bench.maxCol));
        // The next number lies above the highest one in use; otherwise a new block would share its
        // number with a loaded one in the grid.
        Assert.Equal(bench.cubeObjList.Max(block => block.index) + 1, level.cubeNum);
        Assert.All(bench.cubeObjList, block => Assert.All(Cells(block), cell => Assert.Equal(block.index, level.grid[(int)cell.x, (int)cell.y])));
        // Reading and saving again gives the same text, which shows that nothing in the file is
        // lost on the way.
        bench.SaveJson();
        Assert.Equal(saved, File.ReadAllText(levelFile));

        // Its steps can be played, and new blocks get exits of the same numbers.
        Solve();
        Generate();
        Assert.Equal(4, bench.endPosDataList.Count);
        // endPosIndex counts from 1, the list from 0.
        Assert.All(bench.cubeObjList, block => Assert.True(block.endData == bench.endPosDataList[block.endPosIndex - 1] && block.ColorId == block.endData.colorId && block.ColorId != 0));
    }

    /// <summary>
    /// No file, text cut off in the middle, and a grid of the wrong size. The data has to be
    /// checked before the old board is cleared, or a failed reading would cost the user the current
    /// work.
    /// </summary>
    [Theory]
    [InlineData(null, "cannot be read")]
    [InlineData("{\"XingDongCube\":[1", "not JSON")]
    [InlineData("{\"grid\":{\"data\":[{\"col\":[0,0]}]}}", "not 9 x 15")]
    public void A_missing_or_damaged_level_leaves_the_bench_as_it_is(string text, string error)
    {
        Generate();
        int[] before = level.grid.Cast<int>().ToArray();
        level.levelID = TestLevel;
        if (text is not null)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(levelFile));
            File.WriteAllText(levelFile, text);
        }
        bench.ReadData();
        Expect(error);
        Assert.Equal(before, level.grid.Cast<int>());
        Assert.All(bench.cubeObjList, block => Assert.True(block != null));
    }

    [Fact]
    public void Walls_stand_where_the_floor_ends_and_neighbouring_exits_are_one()
    {
        // Sides are numbered 0 towards lower rows, 1 towards higher rows, 2 towards higher columns
        // and 3 towards lower columns. The corner (0, 0) therefore shows 0 and 3.
        static int[] Walls(int row, int col) => Enumerable.Range(0, 4).Where(side => Tile(row, col).wallList[side].activeSelf).ToArray();

        Assert.Equal([0, 3], Walls(0, 0));
        Tile(2, 5).ClickDikuai();
        Assert.Equal([1], Walls(1, 5));
        Assert.Equal([3], Walls(2, 6));
        // Switches what a click on a tile does. The tile clicked next gets code 100 and its
        // neighbour no wall, whereas the tile taken out before has 101 and walls around it; both
        // are missing from the 54, which leaves 52.
        bench.ChangeDiKuaiType();
        Tile(3, 2).ClickDikuai();
        Assert.Empty(Walls(3, 3));
        Assert.Equal((52, 100, 101), (bench.nowKongdiNum, level.gridBase[3, 2], level.gridBase[2, 5]));

        // An exit goes with its floor, and does not come back with it.
        bench.ChangeDiKuaiType();
        Tile(1, 0).ClickDikuai();
        Tile(1, 0).ClickDikuai();
        // The exit of three has lost its tile at one end, so a run of two remains. The click on
        // side 3 makes it three again.
        Assert.Equal((false, -1, 2), (Tile(1, 0).idEndPos, Tile(1, 0).endWallList[1], level.VerEndPosListNoColor()[0].Count));
        Tile(1, 0).ClickWall(3);

        // A corner takes one exit an axis; a second click takes it back.
        Tile(5, 8).ClickWall(1);
        Tile(5, 8).ClickWall(2);
        Tile(5, 8).ClickWall(2);
        Assert.Equal([1, -1], Tile(5, 8).endWallList);
        // This tile has floor on all sides, so it cannot hold an exit and the click is only
        // reported.
        Tile(3, 3).ClickWall(0);
        Expect("不是边缘");

        Assert.Equal([3, 3, 1], level.HorEndPosListNoColor().Select(run => run.Count));
        bench.EndPosColor();
        Assert.Equal([3, 3, 3, 3, 1], bench.endPosDataList.Select(exit => exit.endDkList.Count));
        Assert.Equal(5, bench.endPosDataList.Select(exit => exit.colorId).Distinct().Count());
        // Once the exits have their colours, a click no longer takes one back.
        Tile(5, 8).ClickWall(1);
        Assert.Equal(1, Tile(5, 8).endWallList[0]);

        // Ice goes to the whole exit, and away again.
        bench.EndPosColorOver();
        bench.SetIceEndPos();
        bench.ChangeIceNum("4");
        // One click reaches all three tiles of the exit, whichever of them is hit: this one sets
        // the ice, and the one on column 4 clears it.
        Tile(0, 2).ClickWall(0);
        Assert.Equal([4, 4, 4], new[] { 2, 3, 4 }.Select(col => Tile(0, col).iceNumList[0]));
        Tile(0, 4).ClickWall(0);
        Assert.Equal(0, Tile(0, 2).iceNumList[0]);

        // Without ice a click lets in a block that fits.
        bench.SetIceEndPos();
        Tile(0, 2).ClickWall(0);
        Assert.Equal(Tile(0, 2).colorIdList[0], Assert.Single(bench.cubeObjList).ColorId);
    }

    [Fact]
    public void A_pushed_block_notes_its_step_and_a_deleted_one_takes_its_steps_along()
    {
        Generate();
        // Direction 1 is the step of the W key, one unit along z, so a block is needed that has
        // room there.
        CubeClass block = bench.cubeObjList.Find(b => b.CanCubeMoveWASD(1));
        int steps = level.XingDongCube.Count, own = block.lastMoveIndex;
        Vector3 place = block.transform.position;
        level.nowClick = block;
        Press(Key.W);
        Assert.Equal((steps + 1, own + 1, 1), (level.XingDongPos.Count, block.lastMoveIndex, level.XingDongDir[^1]));
        // The noted position is the one before the step, from which the step can be played again.
        Assert.True((level.XingDongPos[^1] - place).magnitude < 0.001f && (block.transform.position - place - Vector3.forward).magnitude < 0.001f);

        int index = block.index;
        int[] others = level.XingDongCube.Where(i => i != index).ToArray();
        Press(Key.Delete);
        Assert.True(block == null);
        // The lists of steps run side by side, so a deleted block has to vanish from each at the
        // same places, while the steps of the others keep their order.
        Assert.Equal(others, level.XingDongCube);
        Assert.Equal(others.Length, level.XingDongPos.Count);
        Assert.DoesNotContain(index, level.grid.Cast<int>());
    }

    [Fact]
    public void A_level_is_not_saved_while_a_block_lies_off_the_floor()
    {
        level.levelID = TestLevel;
        Generate();
        bench.SaveJson();
        string saved = File.ReadAllText(levelFile);
        int[] before = level.grid.Cast<int>().ToArray();
        CubeClass block = level.nowClick = bench.cubeObjList[0];
        int home = block.posRow;

        // Across the others, out at the far side, and back.
        while (block.CanCubeMoveWASD(-2)) Press(Key.D);
        bench.SaveJson();
        Expect("Not saved: block 1 is off the floor");
        Assert.Equal(saved, File.ReadAllText(levelFile));
        while (block.posRow > home) Press(Key.A);
        // Passing over other blocks must not wipe their numbers from the grid.
        Assert.Equal(before, level.grid.Cast<int>());
        bench.SaveJson();
        bench.ReadData();
        Assert.Equal(54, bench.nowKongdiNum);
    }

    [Fact]
    public void A_board_goes_with_the_second_press_only_and_an_answer_with_the_next_change()
    {
        BenchPanel panel = FindObject<BenchPanel>();
        string usual = panel.message.text;
        bench.CreatMap();
        host.Step(2);
        Assert.StartsWith("There is a board already", panel.message.text);
        panel.DeleteBoard();
        // The first press only asks. After 300 frames the question has lapsed, so the next press
        // asks again, and only the third, 20 frames later, deletes the board.
        host.Step(300);
        panel.DeleteBoard();
        host.Step(20);
        Assert.NotEmpty(bench.dikuaiList);
        panel.DeleteBoard();
        host.Step(2);
        Assert.Empty(bench.dikuaiList);
        Assert.Equal(usual, panel.message.text);
    }

    [Fact]
    public void A_second_opening_begins_anew()
    {
        Generate();
        Scenes.Load("slideblocks");
        host.Step(3);
        // The data is reached through a static instance, so steps, numbers or exits left from the
        // first opening would show here.
        Assert.Equal(4, level.VerEndPosListNoColor().Count + level.HorEndPosListNoColor().Count);
        Assert.Equal((0, 1), (level.XingDongCube.Count, level.cubeNum));
    }

    [Fact]
    public void Refused_generations_say_why()
    {
        bench.ChangeKongDiNum("0");
        bench.CreatCube();
        Expect("需要的空地为0");
        // With 40 of 54 tiles to stay free, 14 remain, too few for the blocks that have a weight.
        // Each setting passes the check before it and fails at the next.
        bench.ChangeKongDiNum("40");
        bench.CreatCube();
        Expect("有权重的方块相加需要占地地块大于最低空值地块");
        foreach (createCube type in level.CubeTypeList) type.ChangeNum("0");
        bench.CreatCube();
        Expect("所有方块权重都为0");
        bench.DelMapCube();
        bench.CreatCube();
        Expect("先创建地图");
        // A new board has no exits yet, and this failure is reported twice: by the step that looks
        // for them and by the generation that depends on it.
        bench.CreatMap();
        bench.CreatCube();
        Expect("没有选择重点");
        Expect("终点创建失败,看具体红色log");
    }

    /// <summary>
    /// The star marks the base cell of the turned shape, and baseFk gives its column before its
    /// row: in the second case it stands in the last of three rows, on the right, so (1, 2).
    /// </summary>
    [Theory]
    [InlineData(4, 1, "□ ■|★ ■|□ ■", 0, 1)]
    [InlineData(7, 2, "□ ■|□ ■|■ ★", 1, 2)]
    [InlineData(3, 3, "■ ★|■ □", 1, 0)]
    public void Shapes_turn_clockwise(int type, int turns, string rows, int column, int row)
    {
        var shape = new cubeSetting(type, turns);
        Assert.Equal(rows.Split('|'), cubeSetting.ArrayRotation.ConvertGridToString(shape.grid).Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries));
        Assert.Equal([column, row], shape.baseFk);
    }

    [Fact]
    public void The_path_search_keeps_the_whole_object_on_the_grid()
    {
        GridSystem grid = new GameObject("grid").AddComponent<GridSystem>();
        List<Vector2Int> Find(int x, int y, int size) => AStarPathfinder.FindPath(grid, new(0, 0), new(x, y), size, size);

        // The start is not part of the path and there are no diagonal steps: 2 + 1 = 3 cells.
        // Standing on the goal gives an empty path, an unreachable goal gives null.
        Assert.Equal(3, Find(2, 1, 1).Count);
        Assert.Equal(new Vector2Int(2, 1), Find(2, 1, 1)[^1]);
        Assert.Empty(Find(0, 0, 1));
        // An object of size 2 at column 8 would need column 9, which lies outside the grid.
        Assert.Null(Find(8, 3, 2));
        Assert.Null(Find(-1, 3, 1));
        for (int y = 0; y < 8; y++) grid.grid[4, y].isWalkable = false;
        // The wall at x = 4 leaves only y = 8 open, so the way is 8 up, 8 across and 8 down. An
        // object of size 2 does not fit through that gap of one cell.
        Assert.Equal(24, Find(8, 0, 1).Count);
        Assert.Null(Find(7, 0, 2));
    }
}
