using ZizedOzoziru.QoppGame;

namespace Games.Tests;

/// <summary>Ninja knives, played by a hand that misses a little.</summary>
public class ZededEvoruzidTests : ClientTest
{
    const string Game = "zededevoruzid";

    /// <summary>Frames between two throws: nobody is quicker for long.</summary>
    const int Pace = 45;

    /// <summary>A level by somebody who throws at whom he sees, and otherwise at what hides them.</summary>
    void Throw()
    {
        Camera camera = Camera.main;
        var men = GameObject.Find("FixedPoint").GetComponentsInChildren<BattleTargetConfig>().Where(target => target.targetItem.isTarget).ToArray();
        Vector2? cover = null;
        foreach (BattleTargetConfig man in men)
            foreach (string part in new[] { "Head", "Body" })
            {
                Vector3 at = camera.WorldToScreenPoint(man.transform.Find(part).position);
                if (at.z < 0 || at.x is < 40 or > 1040 || at.y is < 300 or > 1700 || !Physics.Raycast(camera.ScreenPointToRay(at), out RayHit hit, 200)) continue;
                if (hit.transform.parent == man.transform || hit.gameObject.name.Contains("Grass_Big"))
                {
                    Hit(at);
                    return;
                }
                if (hit.gameObject.layer == (int)BattleLayer.BattleBarrel) cover = at;
            }
        if (cover is { } thing) Hit(thing);
        else host.Step(10);
    }

    void Hit(Vector2 at) => Tap(at + Chance.insideUnitCircle * 14, held: 6, after: Pace);

    [Theory, MemberData(nameof(Levels), 18)]
    public void Each_level_can_be_won(int level)
    {
        bool? won = Play(Game, level, Throw, record: level == 1 ? "zededevoruzid-win" : null);
        System.IO.File.AppendAllText("/tmp/nj/times", "level " + level + ": " + won + " " + ZededEvoruzidEnter.Instance.seconds + " s of " + LevelStatic.I.GetById(level).limitTime + "\n");
        Assert.True(won);
    }

    [Theory, MemberData(nameof(Levels), 18)]
    public void Neither_idle_hands_nor_one_place_win(int level)
    {
        if (level % 6 == 1) Assert.False(Play(Game, level, _ => null, record: level == 1 ? "zededevoruzid-loss" : null));
        Open(Game, level);
        foreach (Vector2 place in new[] { new Vector2(540, 1000), new Vector2(540, 1080), new Vector2(350, 1060), new Vector2(730, 1060) })
            Assert.False(Play(Game, level, () => Tap(place, held: 3, after: 15)), "Throws at " + place + " win it");
    }
}
