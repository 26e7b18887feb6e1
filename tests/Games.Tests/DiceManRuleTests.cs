/*
 * Checks the arithmetic of the dice game without opening a level: which face is on top, how many
 * men come out of it, how a throw flies and which kind of screen a ratio of sides means. Each test
 * feeds plain values to static methods and compares the results.
 */
using DiceMan;
using Engine.Testing;

namespace Games.Tests;

public class DiceManRuleTests : EngineTest
{
    /// <summary>
    /// The faces are not those of a common die: 5 lies opposite 3 and 4 opposite 2, so opposite
    /// sides need not add up to seven.
    /// </summary>
    [Fact]
    public void A_die_counts_what_lies_on_top_even_when_it_leans()
    {
        (Vector3 way, int number)[] faces = [(Vector3.up, 6), (Vector3.down, 1), (Vector3.left, 5), (Vector3.right, 3), (Vector3.forward, 4), (Vector3.back, 2)];
        foreach ((Vector3 way, int number) in faces)
        {
            // The right factor acts first: it turns the face upwards, and the left one then tilts
            // the die. Lying has to take that tilt away again.
            Rotation leaning = Rotation.Euler(20, 0, -15) * Rotation.FromToRotation(way, Vector3.up);
            Assert.Equal(number, DiceFaces.Top(leaning));
            Assert.Equal(0, Vector3.Distance(Vector3.up, DiceFaces.Lying(leaning) * way), 1e-3);
        }
    }

    /// <summary>
    /// 3 + 4 = 7 and 5 * 3 = 15, while 5 / 2 drops the remainder and gives 2. Both 2 / 4 = 0 and 1
    /// - 4 = -3 are raised to 1, and Null ignores the count.
    /// </summary>
    [Theory]
    [InlineData(6, CountAreaType.Null, 4, 6)]
    [InlineData(3, CountAreaType.Jia, 4, 7)]
    [InlineData(5, CountAreaType.Cheng, 3, 15)]
    [InlineData(5, CountAreaType.Chu, 2, 2)]
    [InlineData(2, CountAreaType.Chu, 4, 1)]
    [InlineData(1, CountAreaType.Jian, 4, 1)]
    public void Areas_change_the_count_and_one_man_always_comes(int face, CountAreaType type, int count, int men) => Assert.Equal(men, DiceFaces.Count(face, type, count));

    [Fact]
    public void A_throw_flies_through_its_mark()
    {
        Physics.gravity = new Vector3(0, -29.43f, 0);
        Vector3 from = new(1, 7, -15), mark = new(-6, 6, 12);
        Vector3 velocity = Projectile.VelocityByA(from, mark, -0.035f);
        // Gravity pulls only along y, so the speed along x stays the same and the way of -7 gives
        // the flight time.
        float seconds = (mark.x - from.x) / velocity.x;
        Assert.Equal(0, Vector3.Distance(mark, from + velocity * seconds + Physics.gravity * (seconds * seconds / 2)), 1e-3);

        var line = new Vector3[80];
        // The length asked for is the one over the ground, without height; the 80 points include
        // both ends.
        Projectile.Positions(from, velocity, seconds * new Vector3(velocity.x, 0, velocity.z).magnitude, line.Length, Physics.gravity.y, line);
        Assert.Equal(from, line[0]);
        Assert.Equal(0, Vector3.Distance(mark, line[^1]), 1e-3);
    }

    /// <summary>
    /// Only height divided by width counts: 1920 / 1080 is about 1.78, and 2048 / 1536 about 1.33.
    /// The kind can be Normal without a name, as for a screen lying on its side.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, DeviceInfo.DeviceType.Normal, "iPhone6/7/8")]
    [InlineData(720, 1080, DeviceInfo.DeviceType._720_1080, null)]
    [InlineData(1080, 2340, DeviceInfo.DeviceType.iPhoneX, "iPhoneX")]
    [InlineData(1080, 2500, DeviceInfo.DeviceType.SuperNarrow, "SuperNarrow")]
    [InlineData(1536, 2048, DeviceInfo.DeviceType.iPad, "iPad")]
    [InlineData(1920, 1080, DeviceInfo.DeviceType.Normal, null)]
    public void Screens_have_a_kind(int width, int height, DeviceInfo.DeviceType kind, string name) => Assert.Equal((kind, name), DeviceInfo.Of(height / (float)width));
}
