using System.Globalization;

namespace Art;

/// <summary>
/// A level as "levels.map" tells it, a thing a line, in metres from the middle of the screen:
/// "ground LEFT RIGHT TOP", "shelf X Y WIDTH DEGREES", "stone X Y SIZE", "bear X", "honey X", and the blocks as
/// "FORM HUE WIDTH HEIGHT", then the place in the toy box and the place that makes the way.
/// </summary>
public sealed class ToyLevel
{
    public readonly List<(float left, float right, float top)> grounds = new();
    public readonly List<(float x, float y, float width, float degrees)> shelves = new();
    public readonly List<(float x, float y, float size)> stones = new();
    public readonly List<ToyBlock> blocks = new();
    public float bear = -2.2f, honey = 2.25f;

    public ToyLevel(string[] lines)
    {
        foreach (string line in lines.Where(line => line[0] != '#'))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float Number(int at) => float.Parse(words[at], CultureInfo.InvariantCulture);
            switch (words[0])
            {
                case "ground": grounds.Add((Number(1), Number(2), Number(3))); break;
                case "shelf": shelves.Add((Number(1), Number(2), Number(3), Number(4))); break;
                case "stone": stones.Add((Number(1), Number(2), Number(3))); break;
                case "bear": bear = Number(1); break;
                case "honey": honey = Number(1); break;
                default: blocks.Add(ToyBlock.Read(words)); break;
            }
        }
    }

    /// <summary>How high the ground is there.</summary>
    public float TopAt(float x) => grounds.Where(ground => x >= ground.left && x <= ground.right).Max(ground => ground.top);
}
