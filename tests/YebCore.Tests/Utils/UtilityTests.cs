/*
 * Checks the smaller helpers of YebCore: shortened numbers, repeatable random numbers, mesh
 * measures, the byte buffer, JSON records and timers. Most tests compare with values worked out
 * beforehand or make a round trip, writing and then reading back. RandomUtil and the timers keep
 * static state, so their tests set or clear it themselves, and the timer test moves time on by
 * stepping the host.
 */
using System.IO;
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;
using Copies = ZizedOzoziru.QoppCore;

namespace YebCore.Tests.Utils;

public class UtilityTests : EngineTest
{
    /// <summary>
    /// Shortening begins only above 10000, and a unit is kept well past a thousand of it: 1234567
    /// is still 1234K, and 5e12 is 5000B for want of a larger one. Decimals shrink as the number
    /// grows, from 12.35K to 123.5K to 1234K. Negative numbers and NaN pass through unshortened.
    /// </summary>
    [Theory]
    [InlineData(9999, "9999")]
    [InlineData(10000, "10000")]
    [InlineData(10001, "10.00K")]
    [InlineData(12000, "12.00K")]
    [InlineData(12345, "12.35K")]
    [InlineData(123456, "123.5K")]
    [InlineData(150000, "150K")]
    [InlineData(1234567, "1234K")]
    [InlineData(25e6f, "25.00M")]
    [InlineData(5e12f, "5000B")]
    [InlineData(-20000, "-20000")]
    [InlineData(float.NaN, "NaN")]
    public void Large_numbers_are_shortened(float number, string text) => Assert.Equal(text, KMBTUtil.FloatToKMBT(number));

    [Fact]
    public void Random_numbers_come_again_from_the_same_state()
    {
        // The numbers a new RandomCreator gives; RandomUtil has to give the same from the seeds 5,
        // 13, 29 and 137.
        int[] expected = [80, 648, 620, 732, 681, 634, 40, 247];
        var random = new Copies.RandomCreator();
        // A limit of 0 has no number below it and gives 0.
        Assert.Equal(0, random.GetRandom(0));
        Assert.Equal(expected, Enumerable.Range(0, 8).Select(_ => random.GetRandom(1000)));

        // Only the lower half of a word counts, but it is kept whole until the next number.
        RandomUtil.SetStartSeed(5 + (1UL << 32), 13, 29, 137);
        Assert.Equal(5 + (1UL << 32), RandomUtil.GetZ1());
        Assert.Equal(expected[..3], Enumerable.Range(0, 3).Select(_ => RandomUtil.GetRandom(1000)));
        // Putting the four words back continues the sequence where it stood, so the fourth number,
        // 732, comes next.
        RandomUtil.SetStartSeed(RandomUtil.GetZ1(), RandomUtil.GetZ2(), RandomUtil.GetZ3(), RandomUtil.GetZ4());
        Assert.Equal(expected[3], RandomUtil.GetRandom(1000));
    }

    /// <summary>A box between two corners, its triangles looking outwards.</summary>
    static Mesh Box(Vector3 low, Vector3 high)
    {
        // The bits of a corner's index choose its place: bit 0 for x, bit 1 for y, bit 2 for z.
        // Corner 5 (binary 101) is high x, low y, high z.
        Vector3 At(int i) => new((i & 1) == 0 ? low.x : high.x, (i & 2) == 0 ? low.y : high.y, (i & 4) == 0 ? low.z : high.z);
        // Six sides of four corners, named in order around the side. Each is cut along its first
        // diagonal, so 0, 1, 3, 2 gives the triangles 0, 1, 3 and 0, 3, 2.
        int[] sides = [0, 1, 3, 2, 4, 6, 7, 5, 0, 2, 6, 4, 1, 5, 7, 3, 0, 4, 5, 1, 2, 3, 7, 6];
        return new Mesh
        {
            vertices = [.. Enumerable.Range(0, 8).Select(At)],
            triangles = [.. sides.Chunk(4).SelectMany(s => new[] { s[0], s[1], s[2], s[0], s[2], s[3] })],
        };
    }

    [Fact]
    public void Closed_shapes_are_weighed()
    {
        Mesh corner = Box(Vector3.zero, Vector3.one);
        // Doubling all three axes makes the volume 2 * 2 * 2 = 8, yet the center stays at a half,
        // because it is given in the mesh's own unscaled space.
        float volume = MeshUtil.CalculateSumVolume(corner, Vector3.one * 2, out Vector3 center);
        Assert.Equal(8, MathF.Abs(volume), 4);
        Assert.True((center - Vector3.one / 2).magnitude < 0.001f);
        // Stretched to 2 by 1 by 1, the box has an area of 2 * (2 + 2 + 1) = 10.
        Assert.Equal(10, MeshUtil.CalculateSumArea(corner, new Vector3(2, 1, 1)), 4);

        // Reversing the whole list also reverses the corners within each triangle, which turns the
        // sides inwards and flips the sign of the volume.
        corner.triangles = [.. corner.triangles.Reverse()];
        Assert.Equal(-volume, MeshUtil.CalculateSumVolume(corner, Vector3.one * 2, out _), 4);
    }

    [Fact]
    public void Bytes_are_read_as_they_were_written()
    {
        var written = new ByteBuffer();
        written.WriteShort(1);
        written.WriteInt(1);
        written.WriteFloat(1);
        written.WriteString("hi");
        written.WriteBytes([9]);
        written.WriteDouble(-2.5);
        byte[] bytes = written.ToBytes();
        // Integers and lengths are written with the low byte first, float and double with the high
        // byte first. A string carries a length of two bytes, a byte array one of four.
        Assert.Equal("010001000000" + "3F800000" + "02006869" + "0100000009" + "C004000000000000", Convert.ToHexString(bytes));
        // One more than the 65535 that a length of two bytes can hold.
        Assert.Throws<ArgumentException>(() => written.WriteString(new string('x', 65536)));

        var read = new ByteBuffer(bytes);
        // Values carry no type marks, so they must be read in the order of writing; the tuple is
        // evaluated from left to right.
        Assert.Equal((1, 1, 1f, "hi", 9, -2.5), (read.ReadShort(), read.ReadInt(), read.ReadFloat(), read.ReadString(), read.ReadBytes()[0], read.ReadDouble()));
        Assert.Throws<EndOfStreamException>(() => read.ReadByte());
        // These bytes announce a length of 2147483647 with nothing behind it.
        Assert.Throws<EndOfStreamException>(() => new ByteBuffer([255, 255, 255, 127]).ReadBytes());
    }

    [Fact]
    public void Lists_and_maps_travel_as_records()
    {
        Assert.Equal("""{"target":[3,4]}""", RecordJson.Write(new Serialization<int>([3, 4])));
        string text = RecordJson.Write(new Serialization<string, int>(new() { ["a"] = 1, ["b"] = 2 }));
        Assert.Equal("""{"keys":["a","b"],"values":[1,2]}""", text);
        // The text now has three values for two keys; the surplus one is dropped and the pairs
        // before it stay intact.
        Assert.Equal(2, RecordJson.Read<Serialization<string, int>>(text.Replace("2]", "2,3]")).ToDictionary()["b"]);
    }

    [Fact]
    public void Timers_are_known_by_their_call_back()
    {
        var calls = new List<object>();
        void Call(object param) => calls.Add(param);
        void Twice(object param)
        {
            calls.Add("twice");
            throw new InvalidOperationException("broken timer");
        }
        // Adding the same callback again replaces its timer: "old" never comes, and the interval
        // is now 1 second instead of 5. A count of 0 repeats without end. Each mention of Call
        // makes a new delegate, so they are matched by equality, not by reference.
        Timers.Add(5, 0, Call, "old");
        Timers.Add(1, 0, Call, "new");
        Timers.Add(0.25f, 2, Twice);
        // Timers run on unscaled time, so a stopped clock does not hold them.
        Clock.timeScale = 0;
        host.Step(125);
        Assert.Equal(["twice", "twice", "new", "new"], calls);
        // A callback that throws is logged, keeps its remaining call and does not hold up the
        // others. Both errors have to be announced as expected.
        Expect("broken timer");
        Expect("broken timer");
        Assert.Equal((true, false), (Timers.Exists(Call), Timers.Exists(Twice)));
        // While the lock is set, Remove has no effect.
        Copies.TimerUtils.RemoveLock = true;
        Copies.TimerUtils.Remove(Call);
        Assert.True(Timers.Exists(Call));
        Copies.TimerUtils.RemoveLock = false;
        Copies.TimerUtils.Remove(Call);
        Copies.TimerUtils.AddUpdate(_ => calls.Add("frame"));
        calls.Clear();
        host.Step(3);
        Assert.Equal(["frame", "frame", "frame"], calls);
    }
}
