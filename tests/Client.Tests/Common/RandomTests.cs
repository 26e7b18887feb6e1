/*
 * Pins the exact output of a seeded generator and the ranges of the helpers that draw from it. One
 * test checks the state words and first output for seed 0, then replays a hundred draws from a
 * saved state. The other checks bounds over many rounds and the number of draws each helper takes,
 * since one draw more or fewer would shift all later results of the same generator.
 */
using Ostrel.Common;
using Random = Ostrel.Common.Random;

namespace Client.Tests.Common;

public class RandomTests
{
    [Fact]
    public void Draws_are_the_same_everywhere()
    {
        var core = new RandomCore(0);
        // Each word is the one before times 1812433253 plus 1, modulo 2^32, so seed 0 gives 0, 1,
        // 1812433254 and so on.
        Assert.Equal((0u, 1u, 1812433254u, 1900727103u), (core.x, core.y, core.z, core.w));
        Assert.Equal(1900725526u, core.Get());
        Assert.Equal(1u, core.GetSeed());
        // Only the low 23 bits count, divided by 0x7FFFFF: 0x400000 gives just over a half, and
        // 0xFF800000 has none of them set.
        Assert.Equal((1f, 0.50000006f, 0f), (RandomCore.GetFloatFromInt(0x7FFFFF), RandomCore.GetFloatFromInt(0x400000), RandomCore.GetFloatFromInt(0xFF800000)));
        RandomCore.State before = core.state;
        uint[] first = Enumerable.Range(0, 100).Select(_ => core.Get()).ToArray();
        core.state = before;
        Assert.Equal(first, Enumerable.Range(0, 100).Select(_ => core.Get()));
    }

    [Fact]
    public void Ranges_keep_their_bounds_and_their_number_of_draws()
    {
        var core = new RandomCore(7);
        for (int i = 0; i < 2000; i++)
        {
            // The first bound is included and the second is not, in either direction: (10, 3)
            // yields 4 to 10.
            Assert.InRange(Random.RangedRandom(core, 10, 3), 4, 10);
            Assert.InRange(Random.RangedRandom(core, 3, 10), 3, 9);
            Vector3 cubes = Random.RandomPointBetweenCubes(core, Vector3.one, Vector3.one * 2), weights = Random.RandomBarycentricCoord(core);
            Assert.True(Enumerable.Range(0, 3).All(a => MathF.Abs(cubes[a]) is >= 1 and <= 2 && weights[a] is >= -1e-6f and <= 1));
            Rotation turn = Random.RandomQuaternion(core);
            Assert.True(turn.w >= 0 && MathF.Abs(Rotation.Dot(turn, turn) - 1) < 1e-5f);
        }
        // The span of 2^32 - 1 does not fit an int; the call only has to return without throwing.
        Random.RangedRandom(core, int.MinValue, int.MaxValue);
        foreach ((Action<RandomCore> draw, int count) in new (Action<RandomCore>, int)[]
        {
            (c => Random.RangedRandom(c, 5, 5), 0), (c => Random.RandomUnitVector(c), 2), (c => Random.RandomQuaternion(c), 4), (c => Random.RandomPointBetweenEllipsoid(c, Vector3.one, 0), 3),
            (c => Random.RandomPointInsideUnitCircle(c), 2), (c => Random.RandomQuaternionUniformDistribution(c), 3),
        })
        {
            RandomCore a = new(9), b = new(9);
            draw(a);
            // The twin generator skips the expected number of draws, so equal next values prove
            // the count.
            for (int i = 0; i < count; i++) b.Get();
            Assert.Equal(b.Get(), a.Get());
        }
    }
}
