/*
 * Lets the guards demo run for 1800 frames and counts how often each of its three ways is switched
 * on.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class GuardsTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Fact]
    public void Guards_go_their_rounds_and_ring_the_bell_again_and_again()
    {
        var demo = Demo.Open<Guards>();
        bool[] rings = new bool[3];
        int[] rung = new int[rings.Length];
        for (int frame = 0; frame < 60 * 30; frame++)
        {
            host.Step();
            for (int i = 0; i < rings.Length; i++)
            {
                bool now = demo.ways[i].isActiveAndEnabled;
                // Only the change from off to on counts, so a way that stays on for many frames is
                // one ring.
                if (now && !rings[i]) rung[i]++;
                rings[i] = now;
            }
        }
        Assert.All(rung, times => Assert.InRange(times, 2, 10));
        Assert.All(demo.ways, way => Assert.InRange(way.GetVariable<int>("times"), 1, 3));
    }
}
