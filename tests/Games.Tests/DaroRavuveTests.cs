using vuskDaroRavuve.Scripts;

namespace Games.Tests;

/// <summary>Farm race: all stalks must be cut before the time is up.</summary>
public class DaroRavuveTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 12)]
    public void Every_level_can_be_won(int level) => Go(level, false);
    [Theory, MemberData(nameof(Levels), 12)]
    public void Xithout_fever(int level) => Go(level, true);

    void Go(int level, bool cold) {
        var farmer = new FarmHand();
        StepCtrl at = null; int began = 0, fever = 0, left = 0; bool over = false;
        void Say(string s) => System.IO.File.AppendAllText("/tmp/farmbot.txt", (cold ? "COLD " : "") + s + "\n");
        bool? won = Play("daroravuve", level, frame => {
            var s = LevelManager.Instance.currentStep;
            if (s != at && s != null && s.isGameStart) { (at, began, fever, over) = (s, frame, 0, false); }
            if (at != null && at == s && !over) {
                if (cold) { s.player.maxEnergy = 1e9f; s.player.velocityFactor = 1; s.player.scissorScaleFactor = 1; }
                if (fever == 0 && s.player.isSpeedUp) fever = frame - began;
                left = s.allCropCount - s.allHarvestCount;
                if (left == 0 || s.isWon) { over = true; Say($"level {level} field of {s.allCropCount}: {(frame - began) / 60f:0.0} s, fever at {fever / 60f:0.0}"); }
                else if ((frame - began) % 1200 == 1199) Say($"   {(frame - began) / 60} s left {left} at {s.transform.InverseTransformPoint(s.player.transform.position)} {(left < 12 ? string.Join(" ", s.crops.Select(c => s.transform.InverseTransformPoint(c.position))) : "")}");
            }
            return farmer.Touch(frame); }, seconds: 100);
        if (won != true) Say($"level {level} won {won}\n");
        Assert.True(won);
    }
}
