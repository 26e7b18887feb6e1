using RiveraDazo.ZadeDud;
using RiveraDazo.ZadeDud.Vorrik;

namespace Games.Tests;

/// <summary>Who looks ahead grows large enough for the boss; who does not is eaten.</summary>
public class FishSeaTests : ClientTest
{
    static readonly Vector2 finger = new(540, 560);

    static BubbleGameMgr referee => (BubbleGameMgr)VorqGame.GetMgr<ZadeDudGameMgr>();
    static BaseFish player => referee.player;

    /// <summary>A level that runs, with a finger that has closed its lesson.</summary>
    void Swim(int level)
    {
        Open("fishsea", level);
        Until("the run", () => VorqGame.Running);
        Tap(finger, held: 2);
    }

    [Theory, MemberData(nameof(Levels), 10)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("fishsea", level, new SeaSwimmer().Touch, record: level == 1 ? "fishsea-win" : null), "he has " + VorqGame.Instance.reached + " of " + VorqGame.Instance.goal);

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(9)]
    public void Neither_idle_hands_nor_blind_steering_win(int level)
    {
        Assert.False(Play("fishsea", level, frame => frame is > 20 and < 24 ? finger : null, record: level == 1 ? "fishsea-loss" : null));
        Assert.False(Play("fishsea", level, frame => finger + new Vector2(0, frame < 24 ? 0 : 200 * MathF.Sin(frame / 40f))));
        Assert.False(Play("fishsea", level, frame => finger + new Vector2(0, frame < 24 ? 0 : 260)));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_boss_eats_a_player_who_is_not_stronger(int more, bool isWon)
    {
        Swim(3);
        player.SetFightNum(referee.boss.GetCurrentFight() + more);
        player.transform.position = referee.boss.transform.position + new Vector3(-14, 3, 0);
        for (int i = 0; i < 1200 && told.Count == 0; i++) host.Step();
        Assert.Equal([isWon ? "True 51" : "False 51"], told);
    }

    [Fact]
    public void A_large_gain_skips_stages_and_lets_him_swim_on()
    {
        Swim(2);
        player.AddFightNum(200);
        Assert.Equal((1004, 4), (player._data.ID, player.level));
        host.StepSeconds(1);
        float before = player.transform.position.x;
        host.StepSeconds(1);
        Assert.InRange(player.transform.position.x - before, 2.9f, 3.1f);
    }

    /// <summary>"+10" comes first or second, and one of them is met during a meal.</summary>
    [Fact]
    public void Numbers_count_in_the_order_in_which_they_are_swallowed()
    {
        Swim(5);
        player.SetFightNum(20);
        BubbleAddItem[] items = VorqGame.GetMgr<FishLevelMgr>().curLevel.GetComponentsInChildren<BubbleAddItem>();
        BubbleAddItem times = items.First(i => i.type == AddItemType.Multiply), plus = items.First(i => i.type == AddItemType.Add);
        BaseFish snack = referee.enemyFishList.First(fish => fish.GetCurrentFight() == 8);
        player.ProgressEat(snack);
        host.Step(10);
        times.transform.position = player.transform.position;
        player.HandleItemMsg(new Message { Body = new ItemStartMsgPackage(2, ItemType.Add, AddItemType.Multiply, times.transform.position, times) });
        host.StepSeconds(0.5f);
        Assert.Equal(20, player.GetCurrentFight());
        host.StepSeconds(1.4f);
        Assert.Equal(56, player.GetCurrentFight());
        player.HandleItemMsg(new Message { Body = new ItemStartMsgPackage(plus.Count, ItemType.Add, AddItemType.Add, player.transform.position, plus) });
        host.StepSeconds(0.6f);
        Assert.Equal(56 + plus.Count, player.GetCurrentFight());
    }

    [Fact]
    public void A_finger_that_goes_down_too_low_steers_only_after_it_was_lifted()
    {
        Swim(2);
        host.Step(2);
        hand.Press(new Vector2(540, 100));
        host.Step(2);
        hand.Move(new Vector2(540, 900));
        host.Step(3);
        Assert.Equal(0, referee.JoyStick.Vertical);
        hand.Lift();
        host.Step(2);
        hand.Press(finger);
        host.Step(2);
        hand.Move(finger + new Vector2(0, 200));
        host.Step(3);
        Assert.InRange(player.verticalSpeed, 1, 4);
    }
}
