/*
 * Runs the aquarium demo past one moment at which its eight fish open their jaws, and measures the
 * jaw bones before and after.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class AquariumTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Fact]
    public void Every_fish_opens_its_mouth_when_it_is_told_to()
    {
        Demo.Open<Aquarium>();
        host.StepSeconds(0.9);
        // DeltaAngle gives a signed turn, so a jaw at 322 degrees counts as -38.
        float[] Mouths() => [.. FindObjects<BoneFigure>().Select(fish => Maths.DeltaAngle(0, fish.transform.Find("body/jaw").localEulerAngles.z))];
        Assert.All(Mouths(), turn => Assert.Equal(0, turn, 0.5f));
        host.StepSeconds(0.5);
        Assert.Equal(8, Mouths().Length);
        Assert.All(Mouths(), turn => Assert.Equal(-38, turn, 0.5f));
        Assert.All(FindObjects<SpriteRenderer>(), part => Assert.NotNull(part.sprite));
    }
}
