/*
 * Turns each level map into two text files, one naming its pieces of road in order, the other its
 * groups of items with their distance from the start of the level. While these are yielded, two
 * prefabs grow alongside, with a child for each level that points to its text. The prefabs are
 * complete only after the last level, so they come at the end.
 */
using System.Text;

namespace Art;

/// <summary>
/// Writes the levels of "levels.map". A line there is a piece of road by its number, and groups on it with their distance from the
/// piece's beginning: "1 4@3". Rails have their coins without a word.
/// </summary>
sealed class LadderLevels : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        StringBuilder roads = Holder("Level"), items = Holder("Item");
        foreach ((int i, string[] rows) in LevelMaps(LadderRoads.Folder).Index())
        {
            var names = new List<string>();
            var things = new List<string>();
            // The length of all pieces before this row, which turns distances within a piece into
            // distances within the level.
            float run = 0;
            foreach (string row in rows)
            {
                string[] words = row.Split(' ', StringSplitOptions.RemoveEmptyEntries);
                if (!int.TryParse(words[0], out int number) || number < 1 || number >= LadderPiece.All.Length) throw new FormatException("'" + words[0] + "' is no piece of road; write a number from 1 to 24");
                // The closing underscore keeps number 1 from also finding pieces 10 to 19, on
                // which Single would throw.
                LadderPiece piece = LadderPiece.All.Single(p => p.name.StartsWith("Road_" + number + "_"));
                names.Add(piece.name);
                if (piece.gaps is not null) things.Add(FormattableString.Invariant($"{LadderItems.OnRails(piece)} {run:0.##}"));
                foreach (string word in words.Skip(1))
                {
                    string[] parts = word.Split('@');
                    if (parts.Length != 2 || !int.TryParse(parts[0], out int group) || !float.TryParse(parts[1], out float at)) throw new FormatException("'" + word + "' is no group of items; write it like 4@3");
                    // With 40 behind it, "4@3" becomes "ItemGroup_004 43".
                    things.Add(FormattableString.Invariant($"ItemGroup_{group:000} {run + at:0.##}"));
                }
                run += piece.Measure();
            }
            yield return Write(roads, "road", i + 1, string.Join(' ', names));
            yield return Write(items, "items", i + 1, string.Join('\n', things));
        }
        yield return LadderRoads.File("levelroads.prefab", roads);
        yield return LadderRoads.File("levelitems.prefab", items);
    }

    static StringBuilder Holder(string name) => new($"name: {name}\nchildren:\n  - name: StackRoller\n    children:\n");

    /// <summary>
    /// Does two things: adds the level's child to the holder and returns the text file to which
    /// that child points. Both use the same path, so change them together.
    /// </summary>
    static GeneratedFile Write(StringBuilder holder, string kind, int level, string text)
    {
        string file = "levels/" + kind + level + ".txt";
        holder.Append($"      - {{name: Level_{level}, components: [{{type: StackLadderEnter.DataProxy, textAsset: {LadderRoads.Folder}{file}}}]}}\n");
        return new GeneratedFile(LadderRoads.Folder + file, text);
    }
}
