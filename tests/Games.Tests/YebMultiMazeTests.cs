/*
 * Feeds balls straight into the triggers of doors and bucket to check the counting, and turns
 * whole mazes with a simulated finger to check wins and losses. Open waits until the factory has
 * balls, because the tests read its live list. Pass and the bucket's trigger stand in for physics,
 * so the door tests need no rolling, while Turn leaves the balls to roll by themselves. Two
 * further tests look at the pools that lend objects out.
 */
using vusk;
using YebMultiMaze;

namespace Games.Tests;

/// <summary>What doors do to balls, how a level is lost, and mazes that a hand wins which is some degrees off.</summary>
public class YebMultiMazeTests : ClientTest
{
    static List<BallTrigger> balls => BallFac.Instance.ballList;

    void Open(int level)
    {
        Open("yebmultimaze", level);
        Until("the balls", () => balls.Count > 0, 60);
    }

    static FunctionDoor Door(EnumDoorType type) => FindObjects<FunctionDoor>().First(d => d.doorType == type);
    /// <summary>
    /// Works on a copy of the sequence, because a door adds balls to the live list or takes them
    /// away while the loop runs.
    /// </summary>
    static void Pass(FunctionDoor door, IEnumerable<BallTrigger> passing) { foreach (BallTrigger ball in passing.ToArray()) door.OnTriggerEnter(ball.sphereCollider); }

    [Fact]
    public void A_door_multiplies_a_ball_once_lets_one_of_three_pass_or_takes_its_number()
    {
        Open(10);
        FunctionDoor five = FindObjects<FunctionDoor>().First(d => d.functionNum == 5), third = Door(EnumDoorType.kDivision), ten = Door(EnumDoorType.kReduce);
        // Two of the 6 balls become five each, which adds 2 * 4 and makes 14.
        Pass(five, balls.Take(2));
        Assert.Equal(6 + 2 * 4, balls.Count);
        // Balls that already carry this door's mark, the new copies among them, must not multiply
        // again.
        Pass(five, balls.Where(b => b.IsContainDoor(five.transform)));
        Assert.Equal(14, balls.Count);

        Pass(third, balls);
        // Whole division: of 14 balls 4 stay, and a second pass takes none of them.
        Assert.Equal(14 / 3, balls.Count);
        Pass(third, balls);
        Assert.Equal(4, balls.Count);

        Pass(five, balls);
        // Counted afresh, since some of the four may carry the first door's mark and so do not
        // multiply.
        int before = balls.Count;
        Pass(ten, balls.Take(3));
        // The door takes three balls, and its label shows the 7 it can still take.
        Assert.Equal((before - 3, "-7"), (balls.Count, ten.numTxt.text));
        Assert.Equal(balls.Count, BallFac.Instance.totalBallNum);
    }

    [Fact]
    public void The_bucket_knows_how_many_can_still_come()
    {
        Open(6);
        // The most that can arrive is worked out from the balls outside, the doors before them and
        // whether the chain can still be broken.
        FillTrigger bucket = FindObject<FillTrigger>();
        // Five balls, twice two and once five behind the chain.
        Assert.Equal(5 * 2 * 2 * 5, bucket.Most());
        // Two that are in pass no door any more, and three times four are too few for the chain.
        foreach (BallTrigger ball in balls.Take(2).ToArray()) bucket.OnTriggerEnter(ball.sphereCollider);
        // 2 are in and 3 * 2 * 2 = 12 can follow, which makes 14; the factor of five behind the
        // chain drops out.
        Assert.Equal(2 + 3 * 2 * 2, bucket.Most());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_level_is_lost_when_a_door_takes_the_last_ball_that_was_on_its_way(int inBucket)
    {
        Open(7);
        foreach (BallTrigger ball in balls.Take(inBucket)) FindObject<FillTrigger>().OnTriggerEnter(ball.sphereCollider);
        // All balls outside the bucket go through the door, so none is left that could still
        // arrive.
        Pass(Door(EnumDoorType.kReduce), balls.Skip(inBucket));
        Assert.Equal(GAME_STATE.PLAYING, YebMultiMazeEnter.Instance.State());
        // The loss is not told at once: the game still plays right after the last ball is gone and
        // has finished 125 frames later.
        host.Step(125);
        Assert.Equal(GAME_STATE.FINISH, YebMultiMazeEnter.Instance.State());
        Assert.Equal(inBucket, YebMultiMazeEnter.Instance.reached);
    }

    /// <summary>
    /// Writes down each call of the pool in order, so a missing, doubled or swapped one shows in
    /// the text.
    /// </summary>
    class Lent : Component
    {
        public string told = "";
        public void OnSpawned() => told += "out ";
        public void OnDespawned() => told += "in ";
    }

    [Fact]
    public void Balls_go_with_their_template_and_copies_hear_when_they_are_lent()
    {
        Open(1);
        // A copy of the list, because the live one changes when the level is left.
        BallTrigger[] first = [.. balls];
        Leave();
        host.Step(2);
        Open(1);
        // The new opening brought its template anew, so the pool has made others.
        Assert.All(first, ball => Assert.True(ball == null));
        Assert.NotEmpty(balls);

        var template = new GameObject("lent");
        new GameObject("below").transform.SetParent(template.transform);
        // Placed on the child, so the calls have to reach below the object that is lent.
        template.transform.GetChild(0).gameObject.AddComponent<Lent>();
        PoolManager pools = PoolManager.Instance;
        GameObject copy = pools.SpawnObject(template);
        Assert.True(pools.ReleaseObject(copy));
        // A second release is refused and must not add another "in ".
        Assert.False(pools.ReleaseObject(copy));
        // The copy is inactive by now, so the search has to include inactive objects.
        Assert.Equal(("out in ", false), (copy.GetComponentInChildren<Lent>(true).told, copy.activeSelf));
    }

    [Fact]
    public void A_pool_lends_in_turn_and_warns_of_what_is_not_out()
    {
        var told = new List<string>();
        Log.received += (message, _, _) => told.Add(message);
        int made = 0;
        var pool = new ObjectPool<string>(() => "ball" + made++, 2);
        // Two items are made in advance and lent from the second on; the third request finds both
        // out and has "ball2" made.
        Assert.Equal(["ball1", "ball0", "ball2"], [pool.GetItem(), pool.GetItem(), pool.GetItem()]);
        pool.ReleaseItem("ball0");
        pool.ReleaseItem("ball0");
        Assert.Single(told, "This object pool does not contain the item provided: ball0");
        // Read from left to right: three items exist and two are out, before GetItem lends the
        // returned "ball0" again.
        Assert.Equal((3, 2, "ball0"), (pool.Count, pool.CountUsedItems, pool.GetItem()));
    }

    /// <summary>Each of these mazes has a wrong way, too.</summary>
    [Theory]
    [InlineData(3, true, -85, -95, 95)]
    [InlineData(5, true, -180, -300)]
    [InlineData(5, false, 180, -300)]
    [InlineData(6, true, -84, 174, 94)]
    [InlineData(6, false, -84, 174, -94)]
    [InlineData(8, true, -30, 60, -60, 60)]
    [InlineData(8, false, -85, 170, -170, 170)]
    [InlineData(9, true, 185, -370)]
    [InlineData(9, false, -200)]
    public void A_maze_is_won_or_lost_by_turning_it(int level, bool wins, params int[] turns)
    {
        Open(level);
        host.Step(30);
        foreach (int degrees in turns)
        {
            Turn(degrees);
            // Gives the balls 170 frames to roll before the next turn.
            host.Step(170);
        }
        Until("the end", () => YebMultiMazeEnter.Instance.State() == GAME_STATE.FINISH, 400);
        Assert.Equal(wins, YebMultiMazeEnter.Instance.reached >= YebMultiMazeEnter.Instance.goal);
        // The card covers the lower third of the screen.
        float Face() => GameMgr.Instance.levelCamera.WorldToViewportPoint(FindObject<BucketFace>().face.transform.position).y;
        Assert.InRange(Face(), 0.35f, 1);
        YebMultiMazeEnter.Instance.Reset();
        host.Step(5);
        Assert.InRange(Face(), 0, 0.2f);
    }

    /// <summary>The finger goes around the maze, two degrees a frame.</summary>
    void Turn(int degrees)
    {
        Vector3 middle = GameMgr.Instance.levelCamera.WorldToScreenPoint(MazeRotateCtrl.Instance.transform.position);
        // A circle of 350 pixels around the maze, with angle 0 to its right and positive angles
        // counterclockwise.
        Vector2 At(float angle) => new Vector2(middle.x, middle.y) + new Vector2(MathF.Cos(angle * MathF.PI / 180), MathF.Sin(angle * MathF.PI / 180)) * 350;
        hand.Press(At(0), after: 1);
        for (int passed = 0; passed != degrees;)
        {
            // The last step is cut to end exactly on the angle: -85 takes 42 steps to -84 and one
            // more of a single degree.
            passed = degrees > 0 ? Math.Min(passed + 2, degrees) : Math.Max(passed - 2, degrees);
            hand.Move(At(passed), after: 1);
        }
        hand.Lift(At(degrees), after: 1);
    }
}
