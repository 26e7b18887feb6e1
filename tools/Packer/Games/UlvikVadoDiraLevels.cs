/*
 * Turns each text map into the template of one level. Make numbers the maps from 1 and hands each
 * to Template, which goes through the cells once: it writes earth, things and plants at once, but
 * only collects the parts of the worm. These come last, as children of one Worm node that refers
 * to them by id. Decorate adds sprites that are only looks.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text;

namespace Packer.Kit;

/// <summary>
/// The worm's levels as maps: # earth, x spikes, o gear, f food, b crate, e exit, and the worm by numbers, its head 0. They
/// become templates when content is packed.
/// </summary>
public sealed class UlvikVadoDiraLevels : Generator
{
    const string Folder = "riveradazo/ulvikvadodira/", Space = "RiveraDazo.UlvikVadoDira.";

    static readonly Dictionary<char, string> pieces = new() { ['#'] = "wall", ['x'] = "dici", ['o'] = "chilun", ['f'] = "food", ['b'] = "box", ['e'] = "port" };

    /// <summary>From the first.</summary>
    public static readonly string[] maps =
    [
        """
        .......
        ......e
        10..###
        #######
        """,
        """
        .........
        .......e.
        .........
        .....#...
        .........
        ##012##..
        #######..
        """,
        """
        .........
        .....e...
        .........
        .........
        .10.#....
        #####....
        ######f..
        #########
        """,
        """
        .........
        .........
        ..e..#01.
        .....###.
        .#..####f
        ##.######
        """,
        """
        .........
        ........e
        ......###
        .........
        .b210.###
        #########
        #########
        """,
        """
        .........
        .....e...
        ...###...
        ........b
        .......##
        012.#.###
        #########
        #########
        """,
        """
        .........
        ........e
        .........
        ##f......
        ...x.....
        ...b.....
        ..012..o#
        #########
        """,
        """
        .........
        .......e.
        ......###
        ..b..x..f
        #.012b...
        #.####...
        #####....
        ########.
        """,
    ];

    /// <summary>
    /// A map's place in the array is its level number, which also decides the skin and the plants;
    /// moving a map changes all of these.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() =>
        maps.Select((map, i) => new GeneratedFile(Folder + "levels/level" + (i + 1) + ".prefab", Encoding.UTF8.GetBytes(Template(map, i + 1))));

    static string Template(string map, int number)
    {
        string[] rows = map.ReplaceLineEndings("\n").Split('\n');
        var text = new StringBuilder();
        // Sorted by digit, so the head comes first wherever it lies in the map. In level 1, "10"
        // puts part 0 at x 1 and part 1 at x 0.
        var worm = new SortedDictionary<char, (int x, int y)>();
        string hint = number == 1 ? ", copyDataSo: " + Folder + "hint.asset" : "";
        text.Append($"name: Level{number}\ncomponents: [{{type: {Space}VadoDiraVorqLevel, levelPrefix: level, levelIndex: {number}{hint}}}]\nchildren:\n");
        for (int row = 0; row < rows.Length; row++)
            for (int x = 0; x < rows[row].Length; x++)
            {
                char piece = rows[row][x];
                // Rows are read from the top, but y grows upwards: the exit of level 1, in the
                // second of four rows, gets y 2.
                int y = rows.Length - 1 - row;
                if (char.IsDigit(piece)) worm[piece] = (x, y);
                // Dots and the digits of the worm end here.
                if (!pieces.TryGetValue(piece, out string name)) continue;
                // Earth with no earth above it becomes lawn, also in the top row. The look at the
                // rows above and below needs all rows of a map to be equally long.
                bool hasGrass = piece == '#' && (row == 0 || rows[row - 1][x] != '#');
                text.Append($"  - {{from: {Folder}{(hasGrass ? "lawn" : name)}.prefab, at: [{x}, {y}, 0]}}\n");
                if (piece != '#') continue;
                if (row == rows.Length - 1 || rows[row + 1][x] != '#') Decorate(text, "roots", x, y - 0.78f, -5);
                // Plants need an empty cell above, so none grows into a thing or the worm. In
                // level 1 the earth at x 2, y 0 gives 15, remainder 0, and as 2 + 0 is even it
                // gets a tuft at 0.75.
                if (hasGrass && row > 0 && rows[row - 1][x] == '.' && (x * 7 + y * 5 + number) % 5 is 0 or 3) Decorate(text, (x + y) % 2 == 0 ? "tuft" : "flower", x, y + ((x + y) % 2 == 0 ? 0.75f : 0.95f), -6);
            }
        text.Append($"  - name: Worm\n    components: [{{type: {Space}Worm, wormPartPrefab: {Folder}part.prefab, skinIndex: {number % 2}, partList: [");
        // Each reference, such as $p0, must match an id written below.
        text.AppendJoin(", ", worm.Keys.Select(key => $"$p{key}.{Space}WormPart"));
        text.Append("]}]\n    children:\n");
        foreach ((char key, (int x, int y)) in worm) text.Append($"      - {{id: p{key}, from: {Folder}part.prefab, at: [{x}, {y}, 0]}}\n");
        return text.ToString();
    }

    /// <summary>
    /// The heights have fractions, and a decimal comma would split the list of coordinates, hence
    /// the invariant format. The $ after the file name is written out, as in sprites.png$roots.
    /// </summary>
    static void Decorate(StringBuilder text, string sprite, int x, float y, int order) =>
        text.Append(System.FormattableString.Invariant($"  - {{name: {sprite}, at: [{x}, {y}, 0], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png${sprite}, sortingOrder: {order}}}]}}\n"));
}
