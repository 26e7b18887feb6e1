/*
 * Plays the snowman game from the outside and checks who wins, how enemies and snowballs behave,
 * and how its level table is read. The two level theories give Play a function from frame number
 * to fingers and look only at the result. The other tests call Open, advance the host by hand and
 * read the game's singletons and components. They share host, hand and errors with ClientTest, so
 * Open comes before the first use of an Instance.
 */
using BokraXueRen;

namespace Games.Tests;

/// <summary>The snowman who bowls with his enemies.</summary>
public class BokraXueRenTests : ClientTest
{
    const string Game = "bokraxueren";

    [Theory, MemberData(nameof(Levels), 16)]
    public void Who_shoots_and_kicks_wins(int level)
    {
        // Nobody needs to win the late ones at once.
        const int tries = 8;
        // Level 1 must be won by the one default bowler and is recorded. A later level passes with
        // the first winning seed from 1 to 8, and == true makes a game without a result count as
        // not won.
        Assert.True(level == 1 ? Play(Game, level, new SnowBowler().Touch, "bokraxueren-win") : Enumerable.Range(1, tries).Any(seed => Play(Game, level, new SnowBowler(seed).Touch) == true));
    }

    static readonly Vector2 right = new(400, 150), jump = new(680, 150), shoot = new(930, 150);

    [Theory, MemberData(nameof(Levels), 16)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        if (level == 1) Assert.False(Play(Game, level, _ => null, "bokraxueren-loss"));
        // NotEqual(true) accepts a loss as well as no result after 90 seconds, since only a win
        // would be wrong here.
        Assert.NotEqual(true, Play(Game, level, _ => null, seconds: 90));
        Assert.NotEqual(true, Play(Game, level, _ => new Fingers(shoot), seconds: 90));
        Assert.NotEqual(true, Play(Game, level, _ => new Fingers(right, shoot), seconds: 90));
        // Shoot stays down while jump is pressed for ten frames out of fifty: down in 0 to 9, up
        // in 10 to 49, down again from 50.
        Assert.NotEqual(true, Play(Game, level, frame => new Fingers(shoot, frame % 50 < 10 ? jump : null), seconds: 90));
    }

    [Fact]
    public void A_row_without_a_cell_moves_up_and_what_it_lacks_counts_as_one()
    {
        Open(Game);
        XueRenData data = XueRenData.Instance;
        // The empty third cell is dropped, so 5 slides from index 3 to index 2 and three values
        // remain.
        data.m_curCfgData = XueRenData.GetDataArray<float>(XueRenData.ParseCSVOneRow("heading\r\n3,100,,5\r\n", 1), ',');
        Assert.Equal([3, 100, 5], data.m_curCfgData);
        // Index 3 now lies behind the last value and therefore reads as 1.
        Assert.Equal(1, data.GetCfgData(3));
        Assert.Single(errors);
        errors.Clear();
        // Four line ends give only three rows, which is what splitting at \r\n alone yields. Empty
        // cells are kept here, unlike in GetDataArray.
        Assert.Equal([["a1", ""], [""], ["", ""]], XueRenData.ParseCSV("a1,\r\n\n\r\n,\n", 0));
    }

    [Fact]
    public void An_enemy_lent_again_forgets_the_leap_in_which_he_died()
    {
        Open(Game);
        BokraXueRenGame level = BokraXueRenGame.Instance;
        GameObject imp = level.m_enemys.Select(e => e.obj).First(e => e.name.StartsWith("a1", StringComparison.Ordinal) && e.transform.position.y < -4);
        // Somewhere below a ledge that it reaches.
        for (int i = 0; i < 300 && !imp.GetComponent<EnemyMove>().isLeaping; i++)
        {
            imp.GetComponent<EnemyMove>().MoveUp();
            host.Step();
        }
        Assert.True(imp.GetComponent<EnemyMove>().isLeaping && imp.GetComponent<Collider2D>().isTrigger);
        // The reset comes in the middle of the leap, when both the flag and the trigger are set
        // and could be carried into the next run.
        BokraXueRenEnter.Instance.Reset();
        host.Step(60);
        Assert.All(level.m_enemys, e => Assert.False(e.obj.GetComponent<EnemyMove>().isLeaping || e.obj.GetComponent<Collider2D>().isTrigger));
        Assert.Equal(2, level.m_enemys.Count(e => e.obj.transform.position.y == -4.48f));
    }

    [Fact]
    public void Snow_leaves_a_ball_that_bowls_and_ends_at_its_tenth_wall()
    {
        Open(Game);
        BokraXueRenGame level = BokraXueRenGame.Instance;
        for (int i = 0; i < 600 && FindObjects<SnowMove>().Length == 0; i++) hand.Touch(Step(new Fingers(shoot)));
        SnowMove ball = Assert.Single(FindObjects<SnowMove>());
        Assert.False(ball.isRolling);
        hand.Touch(null);
        hand.Touch(right);
        for (int i = 0; i < 200 && !ball.isRolling; i++) host.Step();
        Assert.True(ball.isRolling);
        hand.Touch(null);
        // Counted before the wait, so that the rolling ball has to remove at least one more enemy
        // within 300 frames.
        int left = level.m_enemys.Count;
        Until("the other imp's end", () => level.m_enemys.Count < left, frames: 300);
        // Whom a ball defeats leaves none.
        Assert.Single(FindObjects<SnowMove>());
        Until("the ball's end", () => FindObjects<SnowMove>().Length == 0, frames: 900);
    }

    /// <summary>
    /// The argument is evaluated before the call around it, so in hand.Touch(Step(x)) the frame
    /// runs first and the touch follows.
    /// </summary>
    Fingers Step(Fingers at)
    {
        host.Step();
        return at;
    }

    [Fact]
    public void Armour_that_no_ball_can_reach_gives_way_to_snow()
    {
        Open(Game, 5);
        host.Step(5);
        // Sorted from the lowest upwards, so the expected 19 belongs to the lower knight and the 0
        // to the upper one.
        DamageReceiver[] knights = [.. BokraXueRenGame.Instance.m_enemys.Select(e => e.obj).Where(o => o.name.StartsWith("a3", StringComparison.Ordinal)).OrderBy(o => o.transform.position.y).Select(o => o.GetComponent<DamageReceiver>())];
        var snow = new GameObject("snow").AddComponent<DamageDealer>();
        // No frame passes between the eleven hits, so a pause after each hit must not swallow the
        // rest.
        snow.ignoreInvincibility = true;
        foreach (DamageReceiver knight in knights)
            for (int i = 0; i < 11; i++) knight.TakeDamage(snow);
        // The other one stands below imps.
        Assert.Equal([19, 0], knights.Select(k => Math.Max(0, k.currentHealth)));
        Destroy(snow.gameObject);
    }

    [Fact]
    public void A_sign_points_to_the_next_imp_while_none_is_in_sight()
    {
        Open(Game, 8);
        host.Step(5);
        GameObject sign = FindObject<ImpPointer>().sign;
        Assert.False(sign.activeSelf);
        // Only the list loses these enemies; what is left in it lies at x 5 or beyond, to the
        // right of the sign.
        BokraXueRenGame.Instance.m_enemys.RemoveAll(e => e.obj.transform.position.x < 5);
        host.Step();
        Assert.True(sign.activeSelf && sign.transform.position.x is > 2 and < 3.6f);
    }

    [Fact]
    public void Layers_meet_again_after_the_game()
    {
        int a = LayerMask.NameToLayer("L12"), b = LayerMask.NameToLayer("L15");
        Assert.True(Physics2D.LayersTouch(a, b));
        Open(Game);
        Assert.False(Physics2D.LayersTouch(a, b));
        BokraXueRenEnter game = BokraXueRenEnter.Instance;
        game.Open(1, game.loader, game.messager);
        game.Close();
        Assert.True(Physics2D.LayersTouch(a, b));
    }
}
