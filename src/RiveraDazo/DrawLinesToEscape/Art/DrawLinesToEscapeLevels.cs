/*
 * Turns the level maps into one prefab text each, a table of speeds and one shared sheet of hint
 * pictures. Make parses a map into a DrawLinesToEscapeMap, hands it to Template for the prefab and
 * puts a hint painter aside; the sheet is painted once the loop has gathered them all. As Make is
 * an iterator, a map that throws stops it after the prefabs before it were handed out. Names
 * written into the prefabs must match those given to the pictures here and in
 * DrawLinesToEscapeSprites.
 */
using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the levels from "levels.map". A line names a thing and where it is. An animal hangs from the lowest branch above it, or
/// from above another place, and swings then. "stroke" is a way that wins, for the finger and the hint.
/// </summary>
sealed class DrawLinesToEscapeLevels : Generator
{
    const string Folder = "riveradazo/drawlinestoescape/", Namespace = "DrawLinesToEscape.";

    /// <summary>Metres a second, of the finger that shows the stroke.</summary>
    const float FingerSpeed = 3.2f;
    const int LevelsOfAMood = 7;

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        var hints = new List<Drawn>();
        var table = new StringBuilder("LevelID,MinSpeed,MaxSpeed\r\n");
        for (int i = 0; i < maps.Length; i++)
        {
            int number = i + 1;
            var level = new DrawLinesToEscapeMap(number, maps[i]);
            yield return Text("prefab/levelenter_" + number + ".prefab", Template(level));
            // The name must stay "hint" and the number, because Template refers to it. Each
            // painter keeps its own level, as the variable is new in every round.
            hints.Add(new Drawn("hint" + number, DrawLinesToEscapeHint.Width, DrawLinesToEscapeHint.Height, c => DrawLinesToEscapeHint.Paint(c, level)));
            table.Append(number).Append(",4,8\r\n");
        }
        yield return Text("data/levelcoasterdata.csv", table.ToString());
        (byte[] picture, string description) = Atlas.Paint(hints, 2048);
        yield return new GeneratedFile(Folder + "hints.png", picture, description);
    }

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Template(DrawLinesToEscapeMap level)
    {
        string way = string.Join(", ", level.Stroke.Select(p => Invariant($"[{p.X:0.##}, {p.Y:0.##}, 0]")));
        // Levels 1 to 7 get mood 0, 8 to 14 get mood 1, and from 15 on the last one stays.
        int mood = Math.Min((level.Number - 1) / LevelsOfAMood, DrawLinesToEscapeScene.Moods.Length - 1);
        // The value for "speed" is a time: a stroke of 8 metres at 3.2 metres a second gives 2.5.
        // The empty last line ends the text with a line break, so that the first group starts on
        // its own line, and the line endings do not depend on how the source was saved.
        var text = new StringBuilder($$"""
            from: {{Folder}}level.prefab
            name: LevelEnter
            set:
              $scene.SpriteRenderer: {sprite: {{Folder}}scene{{mood + 1}}.png$scene{{mood + 1}}}
              $guide.{{Namespace}}guid: {posList: [{{way}}], speed: {{Invariant($"{level.Length / FingerSpeed:0.##}")}}}
              $hint.Image: {sprite: {{Folder}}hints.png$hint{{level.Number}}}
            children:

            """.ReplaceLineEndings("\n"));

        foreach ((string group, string kind) in new[] { ("Dogs", "dog"), ("Cats", "cat"), ("Mouse", "mouse") })
            Group(group, level.Animals.Where(a => a.Kind == kind).Select(a => Invariant($"{{id: {a.Id}, from: {Folder}{kind}.prefab, at: [{a.X}, {a.Y}, 0]}}")));
        // A rope refers to its animal by the id that the groups above gave it.
        Group("Ropes", level.Animals.Select(a => Invariant($$"""
            {from: {{Folder}}rope.prefab, at: [{{a.Hook}}, {{a.Top}}, 0], set: {$root.DistanceJoint2D: {connectedBody: ${{a.Id}}.Body2D}, $root.{{Namespace}}Rope: {targetAnimal: ${{a.Id}} } } }
            """).Trim()));
        // More follows the bracket directly, so it is empty or begins with a comma.
        Group("things", level.Things.Select(t => Invariant($"{{from: {Folder}{t.Kind}.prefab, at: [{t.X}, {t.Y}, 0]{t.More}}}")));
        return text.ToString();

        void Group(string name, IEnumerable<string> members)
        {
            text.Append("  - name: ").Append(name).Append('\n');
            string[] all = members.ToArray();
            // A group without members keeps its name but gets no "children" key.
            if (all.Length > 0) text.Append("    children:\n");
            foreach (string member in all) text.Append("      - ").Append(member).Append('\n');
        }
    }
}
