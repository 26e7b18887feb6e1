using Ostrel.Script;
using RiveraDazo.TinyFish;
using RiveraDazo.TinyFish.Manager;

namespace Games.Tests;

/// <summary>Who eats the small ones and keeps away from the large ones wins; who does not is eaten.</summary>
public class TinyFishTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 10)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("tinyfish", level, new FishEater().Touch, record: level == 1 ? "tinyfish-win" : null), "he has " + TinyFishEnter.Instance.reached + " of " + TinyFishEnter.Instance.goal);

    static readonly Vector2 middle = new(540, 960);

    /// <summary>Idle hands, a single touch, a finger that pulls to one side for ever, and taps on one place.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(8)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        // Nobody hunts him before his first move.
        Assert.Null(Play("tinyfish", level, _ => null));
        Assert.NotEqual(true, Play("tinyfish", level, frame => frame is > 10 and < 14 ? middle : null, record: level == 3 ? "tinyfish-loss" : null));
        Assert.NotEqual(true, Play("tinyfish", level, frame => frame < 3 ? null : middle + new Vector2(Math.Min(frame, 200), 0)));
        Assert.NotEqual(true, Play("tinyfish", level, () => Tap(middle + new Vector2(300, -200), after: 30)));
    }

    /// <summary>Also when fast and shy ones are worth half as much again, there is always somebody left who can be eaten.</summary>
    [Theory, MemberData(nameof(Levels), 10)]
    public void The_goal_can_be_reached_whatever_the_luck(int level)
    {
        Open("tinyfish", level);
        CsvFishScene scene = DataManager.Instance.GetFishSceneById(level.ToString());
        int growth = FishControll.Instance.mainFishEntity.currentValue, eaten = 0;
        foreach (CsvFish fish in new[] { scene.upFish, scene.middleFish, scene.downFish }.SelectMany(lane => lane.Chunk(2)).SelectMany(pair => Enumerable.Repeat(DataManager.Instance.GetFishById(pair[0].ToString()), pair[1])).OrderBy(fish => fish.initValue))
        {
            if ((int)(fish.initValue * 1.5f) > growth) break;
            eaten += fish.lifeTime + 1;
            growth += fish.initValue * (fish.lifeTime + 1);
        }
        Assert.True(scene.targetType switch { 1 => growth, _ => eaten } >= TinyFishEnter.Instance.goal, eaten + " fish, " + growth + " of growth");
    }

    static MainFish player => FindObjects<MainFish>().First();

    /// <summary>The sea with nobody in it but the player and one fish that lies before his mouth.</summary>
    FishArmature Meet(int value)
    {
        Open("tinyfish");
        host.StepSeconds(1.5f);
        List<FishArmature> others = FishControll.Instance.fishArmatures;
        foreach (FishArmature fish in others)
        {
            fish.transform.position = new Vector3(0, 90 + others.IndexOf(fish) * 9, 0);
            fish.Stop();
        }
        // Nobody hunts him before his first move.
        Tap(middle, after: 5);
        others[0].fishEntity.initValue = value;
        others[0].transform.position = player.transform.position + new Vector3(0.4f, 0, 0);
        return others[0];
    }

    [Theory]
    [InlineData(3, "")]
    [InlineData(4, "False 51")]
    public void Who_is_worth_more_eats_the_other(int value, string result)
    {
        Meet(value);
        FishEntity own = player.fishEntity;
        int size = own.scall;
        host.StepSeconds(2);
        Assert.Equal((result, value == 3 ? 6 : 3, value == 3), (string.Join(" ", told), own.currentValue, own.scall > size));
    }

    [Fact]
    public void Nothing_rings_for_his_last_meal_once_he_is_eaten()
    {
        Open("tinyfish");
        FishGradeView number = player.fishGard;
        bool Rings() => SoundManager.Instance.soundAudioSourceList.Any(one => one.Path == "ding");
        number.PlayAddGradEffect(4);
        host.StepSeconds(0.5f);
        number.gameObject.SetActive(false);
        host.StepSeconds(1);
        Assert.False(Rings());
        number.gameObject.SetActive(true);
        number.PlayAddGradEffect(5);
        host.StepSeconds(1);
        Assert.True(Rings());
    }

    [Fact]
    public void A_quick_player_escapes_from_an_open_mouth()
    {
        FishArmature enemy = Meet(4);
        host.Step(6);
        player.transform.position += new Vector3(5, 0, 0);
        host.StepSeconds(2);
        Assert.Empty(told);
        Assert.Equal("stand", enemy.armatureComponent.current);
    }

    /// <summary>Also when he has grown, and the camera has moved back.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(600)]
    public void He_swims_to_where_the_finger_was(int food)
    {
        Meet(1).fishEntity.initValue = food;
        FishControll.Instance.mainFishEntity.currentValue += food;
        host.StepSeconds(3);
        var finger = new Vector2(800, 1400);
        Vector2 place = Camera.main.ScreenToWorldPoint(new Vector3(finger.x, finger.y, -Camera.main.transform.position.z));
        Tap(finger, held: 2);
        host.StepSeconds(4);
        Assert.InRange(Vector2.Distance(place, player.transform.position), 0, 0.05f);
    }

    /// <summary>Nobody lifts the finger for a stick that is out of sight.</summary>
    [Fact]
    public void A_drag_that_the_ending_cuts_off_steers_no_new_attempt()
    {
        Open("tinyfish");
        host.Step(5);
        hand.Press(middle, after: 15);
        hand.Move(middle + new Vector2(0, 40), after: 15);
        Assert.NotEqual(0, player.transform.position.y);
        TinyFishEnter.Instance.Win();
        hand.Lift();
        host.Step(3);
        MiniGames.Reset(MiniGames.current);
        host.StepSeconds(1);
        Assert.Equal(Vector3.zero, player.transform.position);
    }

    [Fact]
    public void Begun_anew_while_it_loads_it_goes_on_loading()
    {
        var game = new TinyFishEnter();
        game.Open(1, (_, _) => { }, null);
        game.Reset();
        Assert.Equal(vusk.GAME_STATE.LOADING, game.State());
    }

    /// <summary>What the last attempt still had in hand, its ending too, takes nothing from the next one.</summary>
    [Fact]
    public void A_new_attempt_keeps_its_fish()
    {
        Meet(4);
        Until("the loss", () => told.Count > 0, frames: 200);
        MiniGames.Reset(MiniGames.current);
        host.Step(10);
        MiniGames.Reset(MiniGames.current);
        host.StepSeconds(4);
        Assert.Equal(12, FishControll.Instance.fishArmatures.Count);
        Assert.Equal(player.fishEntity.scall * 0.01f, player.transform.localScale.x);
        Assert.True(player.fishGard.gameObject.activeInHierarchy);
    }
}
