using RuduvOdururoEnter;

namespace Games.Tests;

public class GunRunTests : ClientTest
{
    const string Name = "ruduvodururo";
    static readonly Vector2 go = new(540, 260), fire = new(540, 900);

    /// <summary>From home onto the road.</summary>
    void SetOff()
    {
        Until("home", () => MainLayer._instance != null && MainLayer._instance.gameObject.activeInHierarchy, frameSeconds: 1 / 60.0);
        // The lessons of the board are over.
        AppData.Instance.completeGuids = [.. Enum.GetValues<RuduvOdururoEnter.Constants.GuideId>()];
        host.Step(5);
        Tap(go);
        Until("the road", () => Player._instance.gameStart, frameSeconds: 1 / 60.0);
    }

    bool? Run(int level, Action move, string record = null, int seconds = 60)
    {
        bool hasBegun = false;
        return Play(Name, level, () =>
        {
            if (hasBegun) move();
            else SetOff();
            hasBegun = true;
        }, record, seconds: seconds);
    }

    [Theory, MemberData(nameof(Levels), 2)]
    public void Who_fires_in_time_wins(int level)
    {
        var runner = new GunRunner(() => Tap(fire), frames => host.Step(frames));
        Assert.True(Run(level, runner.Move), $"road {level} at {Player._instance.transform.position}, {Player._instance.killNum} fell");
    }

    [Theory, MemberData(nameof(Levels), 2)]
    public void Idle_hands_do_not_win(int level) => Assert.NotEqual(true, Run(level, () => host.Step(10), seconds: 40));
}
