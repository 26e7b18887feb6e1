using vuskDaroRavuve.Scripts;

namespace Games.Tests;

/// <summary>Farm race: all stalks must be cut before the time is up.</summary>
public class DaroRavuveTests : ClientTest
{
    [Theory, MemberData(nameof(Levels), 2)]
    public void Every_level_can_be_won(int level)
    {
        var farmer = new FarmHand();
        int fever = 0;
        int left = 0; 
        bool? won = Play("daroravuve", level, frame => {
            var s = LevelManager.Instance.currentStep;
            if (s != null && s.isGameStart) { if (fever == 0 && s.player.isSpeedUp) fever = frame; left = s.allCropCount - s.allHarvestCount; if (frame % 60 == 0) System.IO.File.AppendAllText("/tmp/farmbot.txt", $"{level} {frame/60}s left {left} energy {s.player.energy:0} fever {fever/60f:0.0} at {s.transform.InverseTransformPoint(s.player.transform.position)} crops {(left < 8 ? string.Join(" ", s.crops.Select(c => s.transform.InverseTransformPoint(c.position) + "" + c.GetComponent<Crop>().myCollider.enabled)) : "")}\n"); }
            return farmer.Touch(frame); }, seconds: 60);
        System.IO.File.AppendAllText("/tmp/farmbot.txt", $"level {level} won {won}\n");
        Assert.True(won);
    }
}
