using SwordCutRun;

namespace Games.Tests;

public class SwordCutRunTests : ClientTest
{
    const int All = 20;

    /// <summary>A game that is closed leaves nothing for the next test.</summary>
    public override void Dispose()
    {
        Leave();
        base.Dispose();
    }

    /// <summary>Where the finger is for a lean in degrees to the right, from where it went down.</summary>
    static Vector2 Finger(float lean) => new(540 + lean / 0.5f, 500);

    [Theory, MemberData(nameof(Levels), All)]
    public void Who_leans_with_the_fruit_wins(int level)
    {
        var player = new Swordsman(new Random(level + int.Parse(Environment.GetEnvironmentVariable("SEED") ?? "0")));
        string length = "", log = "";
        bool? won = Play("swordcutrun", level, frame =>
        {
            if (length != GameMgr.Instance.levelView.lengthTxt.text) log += $" {GameMgr.Instance.ranSeconds:0.0}:{GameMgr.Instance.levelView.lengthTxt.text}";
            length = GameMgr.Instance.levelView.lengthTxt.text;
            return player.Touch(frame);
        }, Environment.GetEnvironmentVariable("REC") is not null ? $"zz{level}-win" : level == 1 ? "swordcutrun-win" : null);
        System.IO.File.AppendAllText("/tmp/assess", $"level {level}: {won} {length} after {GameMgr.Instance.ranSeconds} {log}\n");
        Assert.True(won);
    }

    [Theory, MemberData(nameof(Levels), All)]
    public void Assess(int level)
    {
        string text = $"level {level} lazy:";
        for (int lean = -90; lean <= 90; lean += 15)
        {
            bool? won = Play("swordcutrun", level, frame => frame < 10 ? null : Finger(frame < 12 ? 0 : lean));
            text += $" {lean}:{(won == true ? "WON" : "-")}{GameMgr.Instance.ranSeconds:0}";
        }
        text += "\n    swinging:";
        foreach (int wide in new[] { 30, 60, 90 })
        foreach (float seconds in new[] { 0.4f, 0.7f, 1, 1.5f, 2.2f, 3.5f })
        {
            bool? won = Play("swordcutrun", level, frame => frame < 10 ? null : Finger(wide * MathF.Sin((frame - 10) / 60f / seconds * MathF.Tau)));
            text += $" {wide}/{seconds}:{(won == true ? "WON" : "-")}{GameMgr.Instance.ranSeconds:0}";
        }
        System.IO.File.AppendAllText("/tmp/assess", text + "\n");
    }
}
