using System.Globalization;
using Engine;
using vuskPimzoZadiEnter;

namespace Art;

/// <summary>
/// A level of "levels.map". Its first line is a title; then each line begins with what it says:
/// <code>
/// speed 0.5                     metres a second; 'score', 'look' and 'items' (least balls, percent) have numbers too
/// cannon 0 -1
/// mirror                        left and right of the paths below
/// path 6,7 @0,0,4.7,6.8,60,400  points, and arcs: middle, radii, degrees from and to, and the radii at its end
/// balls 1 1 2 3i1               a wave, ball by ball
/// mix 24 3 ice 2 hidden 1       a wave of so many balls in so many colours, laid out here once for all; with hidden ones, which may
///                               have any colour, it has all five, or the cannon would bring some that nobody sees
/// after 20 chance 20 26 ice 2   comes after so many seconds at the latest; drawn anew each time
/// </code>
/// </summary>
sealed class PimzoZumaLevel
{
    public readonly List<List<Vector3>> paths = new();
    public readonly List<string> waves = new();
    public float speed = 0.5f;
    public int score = 6000, look;
    public string items = "";
    public Vector3 cannon;

    const int AllColors = 5;

    readonly Random random;
    int side = 1;

    public PimzoZumaLevel(string[] lines, int number)
    {
        random = new Random(number);
        foreach (string line in lines.Skip(1))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            switch (words[0])
            {
                case "speed": speed = Number(words[1]); break;
                case "score": score = (int)Number(words[1]); break;
                case "look": look = (int)Number(words[1]); break;
                case "items": items = $"minExplodeBalls: {words[1]}, randomCoef: {words[2]}"; break;
                case "cannon": cannon = new Vector3(Number(words[1]), Number(words[2]), 0); break;
                case "mirror": side = -1; break;
                case "path": paths.Add(words.Skip(1).SelectMany(Nodes).Select(node => new Vector3(node.x * side, node.y, 0)).ToList()); break;
                default: waves.Add(Wave(words)); break;
            }
        }
        if (paths.Count is 0 or > 2 || waves.Count == 0) throw new FormatException(lines[0] + " needs one or two paths, and waves");
    }

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>As balls run along it.</summary>
    public List<Vector3> Line(int path) => Paths.Smooth(paths[path]);

    static IEnumerable<Vector3> Nodes(string word)
    {
        float[] n = word.TrimStart('@').Split(',').Select(Number).ToArray();
        if (word[0] != '@')
        {
            yield return new Vector3(n[0], n[1], 0);
            yield break;
        }
        float endX = n.Length > 6 ? n[6] : n[2], endY = n.Length > 7 ? n[7] : n[3];
        int steps = Math.Max(2, (int)MathF.Ceiling(MathF.Abs(n[5] - n[4]) / 18));
        for (int i = 0; i <= steps; i++)
        {
            float share = (float)i / steps;
            (float sin, float cos) = MathF.SinCos((n[4] + (n[5] - n[4]) * share) * MathF.PI / 180);
            // Fuller than an ellipse, since the picture has corners.
            float Full(float side) => MathF.Sign(side) * MathF.Pow(MathF.Abs(side), 0.8f);
            yield return new Vector3(n[0] + (n[2] + (endX - n[2]) * share) * Full(cos), n[1] + (n[3] + (endY - n[3]) * share) * Full(sin), 0);
        }
    }

    string Wave(string[] words)
    {
        string delay = "9999";
        if (words[0] == "after") (delay, words) = (words[1], words[2..]);
        int Of(string key) => Array.IndexOf(words, key) is var at and >= 0 ? int.Parse(words[at + 1], CultureInfo.InvariantCulture) : 0;
        string wave = words[0] switch
        {
            "balls" => $"listBalls: \"{string.Join(' ', words.Skip(1))}\"",
            "mix" => $"listBalls: \"{Mix((int)Number(words[1]), (int)Number(words[2]), Of("ice"), Of("hidden"), Of("black"))}\"",
            "chance" => $"ballFrom: {words[1]}, ballTo: {words[2]}, numIce: {Of("ice")}, numHidden: {Of("hidden")}, numBlack: {Of("black")}",
            _ => throw new FormatException("Nothing in a level is called '" + words[0] + "'"),
        };
        return wave + ", delay: " + delay;
    }

    /// <summary>Short runs, so that most shots find two of their colour.</summary>
    string Mix(int count, int colors, int ice, int hidden, int black)
    {
        if (hidden > 0 && colors < AllColors) throw new FormatException("A wave with hidden balls needs all colours");
        var balls = new List<string>();
        int color = random.Next(colors);
        while (balls.Count < count)
        {
            color = (color + random.Next(1, colors)) % colors;
            for (int run = random.Next(10) < 3 ? 1 : 2; run > 0 && balls.Count < count; run--) balls.Add((color + 1).ToString(CultureInfo.InvariantCulture));
        }
        int[] places = Enumerable.Range(2, Math.Max(0, count - 4)).ToArray();
        random.Shuffle(places);
        foreach ((int i, int place) in places.Take(ice + hidden + black).Index())
            balls[place] = i < ice ? balls[place] + "i" + (1 + i % 2) : i < ice + hidden ? "h" : "b";
        return string.Join(' ', balls);
    }
}
