/*
 * Checks the paint rules with exact numbers, mostly by calling BeAttack directly and not by
 * playing. Begin opens a level, waits out the opening pause and switches off the bots and the
 * player's particles. The tests then spray, hit or move things themselves, let frames pass and
 * compare colours, counters and owners. Rival picks the opposing teams, Hit makes an attack of a
 * given strength, and Flood wears down a base. Only the last test runs without a battle, since it
 * checks plain geometry.
 */
using Xunit;
using ZorarEve;

namespace Games.Tests;

/// <summary>Paint on the ground, on bases, turrets and fighters, in a battle that runs.</summary>
public class ZorarEveRuleTests : ClientTest
{
    static GameManager manager => GameManager.Instance;
    static CharacterFireController player => manager.player;
    /// <summary>
    /// Counts the teams in their list order with the player's left out, so 0 and 1 are two
    /// different rivals. Level 4 has both.
    /// </summary>
    static TeamController Rival(int i) => TeamManager.Instance.teamControllers.Where(team => !team.playerTeam).ElementAt(i);
    static OneAttack Hit(int paint) => new() { ATK = paint };

    /// <summary>
    /// Lands as many counted hits of 10 paint as asked. Each round hits twice, and the second must
    /// change nothing; if it counted, the exact numbers in the tests would be off. The 20 frames
    /// let the shaking end before the next round, so 11 hits take 220 frames.
    /// </summary>
    void Flood(TowerController tower, int team, int hits)
    {
        for (int i = 0; i < hits; i++)
        {
            tower.BeAttack(team, Hit(10));
            // It feels nothing while it shakes.
            tower.BeAttack(team, Hit(10));
            host.Step(20);
        }
    }

    /// <summary>
    /// The wait comes first because the game is paused until the camera has arrived. Bots and
    /// particles go off afterwards, so that neither adds paint to the numbers a test counts.
    /// </summary>
    void Begin(int level)
    {
        Open("zorareve", level);
        Until("the end of the camera's flight", () => !manager.IsPauseGame(), frames: 600);
        // What stands still interferes with nothing.
        foreach (AIController bot in FindObjects<AIController>()) bot.gameObject.SetActive(false);
        player._particleSystem.gameObject.SetActive(false);
    }

    [Fact]
    public void Ground_shows_whose_paint_came_last_and_grey_once_a_team_is_out()
    {
        Begin(2);
        Vector3 place = player.transform.position + Vector3.forward * 3;
        // Looks straight down from just above the ground and reads the colour there. Black means
        // that nobody has painted the spot.
        Color At(Vector3 point) => PaintTarget.RayColor(new Ray(point + Vector3.up * 0.2f, Vector3.down));
        void Spray(int team, Vector3 point)
        {
            // Teams count from 1 and paint channels from 0, hence the subtraction. The frame that
            // follows lets the paint arrive before a colour is read.
            PaintTarget.PaintRay(new Ray(point + Vector3.up, Vector3.down), new Brush { splatChannel = team - 1, splatScale = 1.5f });
            host.Step();
        }

        Assert.Equal(Color.black, At(place));
        // With teams 1 and 2, taking the index from 3 gives the other one.
        int mine = player.characterTeamIndex, other = 3 - mine;
        Spray(mine, place);
        Assert.Equal(manager.GetTeamColor(mine), At(place));
        // A mark stays local: 1.2 units from its middle the ground is still bare.
        Assert.Equal(Color.black, At(place + Vector3.forward * 1.2f));
        Spray(other, place);
        Assert.Equal(manager.GetTeamColor(other), At(place));
        PaintTarget.ChangeAllPaintTargetColorToGray(other);
        Assert.Equal(new Color(0.7f, 0.7f, 0.7f), At(place));
    }

    [Fact]
    public void Only_one_rival_alone_floods_a_base()
    {
        Begin(4);
        TowerController tower = Rival(0).towerController;
        int mine = player.characterTeamIndex, other = Rival(1).teamColorIndex, lost = 0;
        tower.OnBePreempted += team => lost = team;
        // A team's first hit on a base sets the counter to 100, and each further one takes 10. Six
        // hits thus leave 100 - 5 * 10 = 50.
        Flood(tower, mine, 6);
        Assert.Equal(50, tower.currentTeamColorNumber);
        // A hit by another team starts the count again at 100 for that team, so the 50 gained
        // before are gone.
        Flood(tower, other, 1);
        Assert.Equal(100, tower.currentTeamColorNumber);
        // The first of these ten hits starts over once more and nine take 10 each, which leaves
        // 10. The event has not come yet, so lost is still 0.
        Flood(tower, mine, 10);
        Assert.Equal((10f, 0), (tower.currentTeamColorNumber, lost));
        int owner = tower.teamIndex;
        // The eleventh hit in a row brings the counter to 0. The event names the team that lost
        // the base, the base goes to the attacker, and two of three teams remain.
        Flood(tower, mine, 1);
        Assert.Equal((owner, mine), (lost, tower.teamIndex));
        Assert.Equal(2, TeamManager.Instance.teamNumber);
        Assert.False(tower.IsCanLook(other));
    }

    [Fact]
    public void A_turret_changes_sides_when_it_is_empty_and_is_filled_again()
    {
        Begin(4);
        TurretController turret = Rival(0).turrets.Values.First();
        int mine = player.characterTeamIndex;
        Assert.False(turret.IsCanLook(mine));
        // No frames pass between these hits, and still each one counts, unlike on a base. The
        // numbers fit 3 units a hit: 33 hits bring 100 down to 1.
        for (int i = 0; i < 33; i++) turret.BeAttack(mine, Hit(10));
        Assert.Equal((1, Rival(0).teamColorIndex), (turret.colorNumber, turret.teamIndex));
        // The last unit goes, and the count stops at 0 instead of falling below. The turret
        // changes sides in the same call, with its heading lowered.
        turret.BeAttack(mine, Hit(10));
        Assert.Equal((0, mine, true), (turret.colorNumber, turret.teamIndex, turret.lowerHeading));
        // Paint from the new owner now fills it: one hit gives 3, and within 40 frames it can
        // attack again.
        turret.BeAttack(mine, Hit(10));
        host.Step(40);
        Assert.Equal((3, true), (turret.colorNumber, turret.canAttack));
    }

    [Fact]
    public void Who_is_painted_comes_back_after_three_seconds_unless_his_base_has_fallen()
    {
        Begin(2);
        Vector3 start = player.initialPosition;
        player.transform.position += Vector3.forward * 2;
        host.Step(2);
        // Noted after the walk, to show later that the jump back to the start does not count as
        // distance walked.
        float walked = player.hadMoveDistance;
        // Paint of one's own team does no harm, however much it is; the same amount from the other
        // team kills.
        player.BeAttack(player.characterTeamIndex, Hit(1000));
        Assert.False(player.isDie);
        player.BeAttack(3 - player.characterTeamIndex, Hit(1000));
        Assert.True(player.isDie);
        Until("his return", () => !player.isDie, frames: 60 * 4 + 10);
        Assert.Equal((start.x, player.maxHp), (player.transform.position.x, player.hp));
        host.Step(5);
        Assert.Equal(walked, player.hadMoveDistance, 0.1f);

        player.BeAttack(3 - player.characterTeamIndex, Hit(1000));
        // Eleven counted hits take the player's base. From then on he must stay down, and the
        // battle is told as lost.
        Flood(player.teamController.towerController, 3 - player.characterTeamIndex, 11);
        Until("the loss", () => told.Count > 0, frames: 60 * 3);
        Assert.Equal("False 51", told[0]);
        Assert.True(player.isDie);
    }

    [Fact]
    public void A_lost_battle_stays_lost_when_the_last_rival_falls_too()
    {
        Begin(4);
        (TeamController winner, TeamController last) = (Rival(0), Rival(1));
        // Ten hits leave this base one short of falling, so that a single hit can finish it after
        // the player's base is gone.
        Flood(last.towerController, winner.teamColorIndex, 10);
        Flood(player.teamController.towerController, winner.teamColorIndex, 11);
        // Now only the winner's team is left. The result that is told first must still be the
        // player's loss.
        last.towerController.BeAttack(winner.teamColorIndex, Hit(10));
        Assert.Equal(1, TeamManager.Instance.teamNumber);
        Until("the result", () => told.Count > 0, frames: 60 * 3);
        Assert.Equal("False 51", told[0]);
    }

    [Fact]
    public void The_lessons_signs_and_the_player_stay_in_the_picture()
    {
        Begin(1);
        Bounds field = TeamManager.Instance.GetComponent<Renderer>().bounds;
        Camera view = manager.gameCamera;
        LessonSign sign = FindObject<LessonSign>();
        foreach (Vector3 corner in new[] { field.min, field.max, new(field.min.x, 0, field.max.z) })
        {
            // Goes to four fifths of the way to a corner, on the ground, and then gives the camera
            // 150 frames to follow.
            player.transform.position = new Vector3(corner.x * 0.8f, 0, corner.z * 0.8f);
            host.Step(150);
            // Viewport points run from 0 to 1 across the picture. The narrower limits for the
            // height keep the lowest tenth and the top 15 percent free.
            foreach (Vector3 shown in new[] { player.transform.position, sign.plate.bounds.min, sign.plate.bounds.max }.Select(view.WorldToViewportPoint))
                Assert.True(shown.x is > 0 and < 1 && shown.y is > 0.1f and < 0.85f, "Not in the picture: " + shown);
        }
    }

    [Theory]
    [InlineData(-1, 1, 1, 1, true)]
    [InlineData(-1, 1, 1, -3, false)]
    [InlineData(0, 1, 0, 3, false)]
    public void Two_stretches_cross_or_not(float cx, float cy, float dx, float dy, bool meets)
    {
        (bool found, Vector2 at) = HintWoundedPointUI.TryGetIntersectPoint(new Vector3(0, 0, 0), new Vector3(0, 2, 0), new Vector3(cx, cy, 0), new Vector3(dx, dy, 0));
        // The first stretch runs from (0, 0) to (0, 2). The level one crosses it at (0, 1). The
        // slanting one would pass x = 0 at y = -1, below its end. The third lies on the same line
        // and overlaps it, yet counts as no crossing, and the point is then the default.
        Assert.Equal(meets, found);
        Assert.Equal(meets ? new Vector2(0, 1) : default, at);
    }
}
