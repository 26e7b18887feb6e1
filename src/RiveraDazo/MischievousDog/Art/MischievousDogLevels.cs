/*
 * Turns the lines of each map into the text of a level prefab, and writes a root prefab that lists
 * the levels and their number. Level reads a map from top to bottom while its local functions
 * share three collections: Add appends to the children, Land and Rest record surfaces in tops, and
 * settings of the level gather in fields. The text is put together only after the last line, when
 * the fields and the dogs are complete.
 */
using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the levels from "levels.map". Each line names a thing, where its middle lies, and its length if it is a beam, or
/// its turn in degrees. It falls on what stands there already, so heights follow from the order of lines. A tip is the angle of a
/// shot that wins: a ghost shows it after a miss.
/// </summary>
sealed class MischievousDogLevels : Generator
{
    const string Folder = "riveradazo/mischievousdog/", Namespace = "MischievousDog.";
    const float Thickness = 0.4f, PostWidth = 0.5f, Touching = 0.02f;

    /// <summary>How far the band stretches from its pouch, as in the templates of the birds and the level.</summary>
    const float Reach = 2.4f;
    static readonly (float x, float y) pouch = (-3.6f, -0.75f);

    /// <summary>Where land ends, below the water.</summary>
    const float Depth = -14;

    /// <summary>Width and height of what has but one size.</summary>
    static readonly Dictionary<string, (float width, float height)> sizes = new()
    {
        ["dog"] = (1.1f, 2.16f), ["crate"] = (1.3f, 1.3f), ["stone"] = (1.3f, 1.3f), ["barrel"] = (1.3f, 1.3f), ["bomb"] = (1.15f, 1.15f),
        ["spring"] = (1.5f, 0.75f), ["blower"] = (1.7f, 0.8f), ["needles"] = (1.2f, 0.66f),
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        for (int i = 0; i < maps.Length; i++) yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, maps[i]));
        yield return Text("prefab/levelcomponents/alllevelroot.prefab", $"""
            from: {Folder}root.prefab
            name: MischievousDog
            set: {"{"}$root.{Namespace}LevelController: {"{"}TotleLevelNum: {maps.Length}, levelPrefabs: [{string.Join(", ", maps.Select((_, i) => Folder + "level" + (i + 1) + ".prefab"))}]{"}}"}

            """);
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Level(int number, string[] lines)
    {
        var children = new StringBuilder();
        var tops = new List<(float left, float right, float top)>();
        var fields = new List<string>();
        int dogs = 0;

        // The invariant culture keeps a decimal point in the numbers, as a comma would split the
        // list. What is passed as more has to begin with its own comma.
        void Add(string template, float x, float y, string more = "") =>
            children.Append(CultureInfo.InvariantCulture, $"  - {{from: {Folder}{template}.prefab, at: [{x:0.###}, {y:0.###}, 0]{more}}}\n");

        /// <returns>Where its foot stands.</returns>
        float Rest(float x, float width, float height)
        {
            (float left, float right) = (x - width / 2, x + width / 2);
            // The highest top that overlaps by more than Touching wins, so crates of width 1.3 at
            // 0 and 1.3 stand side by side and not on each other. What is to stand below an isle
            // must come before it in the map.
            float bottom = tops.Where(t => t.left < right - Touching && t.right > left + Touching).Select(t => t.top).DefaultIfEmpty(float.NaN).Max();
            if (float.IsNaN(bottom)) throw new InvalidOperationException($"level {number} of the slingshot: nothing lies below {x}");
            tops.Add((left, right, bottom + height));
            return bottom;
        }

        void Land(float left, float right, float top, float bottom)
        {
            // Land is placed where the map says and doesn't fall. "land -5 5 -2" takes Depth as
            // its bottom, which gives the template "land", size 10 by 12 and the middle (0, -8); a
            // bottom above Depth makes it an isle.
            tops.Add((left, right, top));
            string size = FormattableString.Invariant($"[{right - left:0.###}, {top - bottom:0.###}]");
            Add(bottom > Depth ? "isle" : "land", (left + right) / 2, (top + bottom) / 2, $", set: {{$root.SpriteRenderer: {{size: {size}}}, $root.BoxCollider2D: {{size: {size}}}}}");
            // Rows begin 1.5 below the top and end above the bottom or -8, whichever is higher.
            // The remainder shifts each row by 0 to 0.9, so that the pebbles don't form columns.
            for (float y = top - 1.5f; y > Math.Max(bottom, -8) + 0.3f; y -= 1.3f)
                for (float x = left + 1 + Math.Abs((int)(y * 10)) % 7 * 0.15f; x < right - 0.7f; x += 2.4f) Add("pebbles", x, y);
            // Something grows on it, at other places each time.
            for (float x = left + 0.5f + number * 3 % 5 * 0.12f; x < right - 0.3f; x += 1.7f) Add((int)(x * 7 + number + 70) % 3 == 0 ? "flower" : "tuft", x, top);
        }

        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A word that is left out gives the fallback, which makes trailing values optional.
            float Value(int i, float otherwise = 0) => i < words.Length ? float.Parse(words[i], CultureInfo.InvariantCulture) : otherwise;
            // The words after "#" are free text and would fail to parse, so they are never read as
            // a number.
            float x = words[0] == "#" ? 0 : Value(1);
            switch (words[0])
            {
                case "#": break;
                // The count comes first in the map: "birds 3 1" asks for three of bullet1.
                case "birds": fields.Add($"bulletType: bullet{words[2]}, bulletCount: {words[1]}"); break;
                case "wide": fields.Add(FormattableString.Invariant($"camLimitX: {x}")); break;
                case "tip":
                    (float sin, float cos) = MathF.SinCos(x * MathF.PI / 180);
                    // The band is pulled away from the target, so the place lies opposite to the
                    // shot: an angle of 0 gives (-6, -0.75), and 90 gives (-3.6, -3.15).
                    string place = FormattableString.Invariant($"[{pouch.x - cos * Reach:0.###}, {pouch.y - sin * Reach:0.###}, 0]");
                    fields.Add($"isOpenTip: true, tipPos: [{string.Join(", ", Enumerable.Repeat(place, 5))}]");
                    break;
                case "land": Land(x, Value(2), Value(3), Value(4, Depth)); break;
                case "plank" or "post":
                    (float width, float height) = words[0] == "plank" ? (Value(2), Thickness) : (PostWidth, Value(2));
                    string size = FormattableString.Invariant($"[{width}, {height}]");
                    // Rest returns the foot and the template is placed by its middle, hence half
                    // the height on top.
                    Add(words[0], x, Rest(x, width, height) + height / 2, $", set: {{$root.SpriteRenderer: {{size: {size}}}, $root.BoxCollider2D: {{size: {size}}}}}");
                    break;
                default:
                    if (!sizes.TryGetValue(words[0], out (float width, float height) own)) throw new InvalidOperationException($"level {number} of the slingshot: what is '{words[0]}'?");
                    // Dogs are numbered in the order of their lines, and a turn is ignored for
                    // them. For other things the turn doesn't change the width and height that
                    // Rest reckons with.
                    string more = words[0] == "dog" ? $", id: dog{++dogs}" : words.Length > 2 ? FormattableString.Invariant($", turn: [0, 0, {Value(2)}]") : "";
                    Add(words[0], x, Rest(x, own.width, own.height) + own.height / 2, more);
                    break;
            }
        }
        // Has to follow the loop, since the ids dog1 up to the last one are known only then.
        fields.Add($"dogs: [{string.Join(", ", Enumerable.Range(1, dogs).Select(i => "$dog" + i + "." + Namespace + "Dog"))}]");
        return $"from: {Folder}level.prefab\nname: Level {number}\nset: {{$root.{Namespace}MischievousDogBehaviour: {{{string.Join(", ", fields)}}}}}\nchildren:\n{children}";
    }
}
