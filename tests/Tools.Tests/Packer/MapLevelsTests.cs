/*
 * Lets a small reader fail on a map of two levels and checks how Slip turns its exception into a
 * line and advice.
 */
using Art;

namespace Tools.Tests.Packer;

public class MapLevelsTests
{
    const string Map = "\nbox 1 2\nball 3 4\n\n\nbox 5 fast\nbll 7 8\n";

    /// <summary>Reads as makers do: a word at a time, with the words that they have for what they don't know.</summary>
    static void Read(string[] rows, int needed)
    {
        foreach (string row in rows)
        {
            string[] words = row.Split(' ');
            if (words[0] is not ("box" or "ball")) throw new InvalidOperationException("what is '" + words[0] + "'?");
            for (int i = 1; i <= needed; i++) int.Parse(words[i]);
        }
    }

    /// <summary>
    /// With 3 numbers needed, the very first row runs out of words. That exception names no word,
    /// so the line told is where the level begins.
    /// </summary>
    [Theory]
    [InlineData(2, "game/levels.map:6: 'fast' is not a number; write it like 2 or 2.5")]
    [InlineData(1, "game/levels.map:7: what is 'bll'; did you mean 'ball'?")]
    [InlineData(3, "game/levels.map:2: something is missing in level 1, which begins here; write each row like those of the other levels")]
    public void A_slip_is_told_with_its_line_and_what_to_write(int needed, string expected)
    {
        var levels = new MapLevels("game/levels.map", Map);
        Exception failure = Assert.ThrowsAny<Exception>(() => { foreach (string[] rows in levels) Read(rows, needed); });
        Assert.Equal(expected, levels.Slip(failure));
    }
}
