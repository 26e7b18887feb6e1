using RiveraDazo.TinyFish;
using RiveraDazo.TinyFish.Manager;

namespace Games.Tests;

/// <summary>Who eats the small ones and keeps away from the large ones wins; who does not is eaten.</summary>
public class TinyFishTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 10)]
    public void A_player_with_a_shaky_hand_wins(int level) =>
        Assert.True(Play("tinyfish", level, new FishEater().Touch, record: level is 1 or 4 or 10 ? "tinyfish" + (level > 1 ? level : "") + "-win" : null), "he has " + TinyFishEnter.Instance.reached + " of " + TinyFishEnter.Instance.goal);

    static readonly Vector2 middle = new(540, 960);

    /// <summary>Idle hands, a finger that pulls to one side for ever, and taps on one place.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(8)]
    public void Neither_idle_hands_nor_one_repeated_move_win(int level)
    {
        Assert.NotEqual(true, Play("tinyfish", level, _ => null, record: level == 5 ? "tinyfish-loss" : null));
        Assert.NotEqual(true, Play("tinyfish", level, frame => frame < 3 ? null : middle + new Vector2(Math.Min(frame, 200), 0)));
        Assert.NotEqual(true, Play("tinyfish", level, () => Tap(middle + new Vector2(300, -200), after: 30)));
    }

    /// <summary>Also when fast and shy ones are worth half as much again, there is always somebody left who can be eaten.</summary>
    [Theory, MemberData(nameof(Levels), 10)]
    public void The_goal_can_be_reached_whatever_the_luck(int level)
    {
        Open("tinyfish", level);
        CsvFishScene scene = DataManager.Instance.GetFishSceneById(level.ToString());
        int growth = FishControll.Instance.mainFishEntity.currentValue, eaten = 0, gained = 0;
        foreach (CsvFish fish in new[] { scene.upFish, scene.middleFish, scene.downFish }.SelectMany(lane => lane.Chunk(2)).SelectMany(pair => Enumerable.Repeat(DataManager.Instance.GetFishById(pair[0].ToString()), pair[1])).OrderBy(fish => fish.initValue))
        {
            if ((int)(fish.initValue * 1.5f) > growth) break;
            eaten += fish.lifeTime + 1;
            gained += fish.initValue * (fish.lifeTime + 1);
            growth += fish.initValue * (fish.lifeTime + 1);
        }
        Assert.True(scene.targetType switch { 1 => gained, 2 => eaten, _ => eaten } >= TinyFishEnter.Instance.goal, eaten + " fish, " + gained + " of growth");
    }
}
