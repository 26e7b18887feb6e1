/*
 * Turns each map into a mesh and a prefab through DrawPunchRing, then adds the hall with its
 * crowd, three clips that make the crowd jump, and a prefab that lists the rings in map order.
 * These files refer to one another by path, so a name changed in one place must change wherever it
 * is used.
 */
using System.Text;

namespace Art;

/// <summary>The rings of the brawler, from "levels.map".</summary>
sealed class DrawPunchLevels : Generator
{
    const string Folder = "riveradazo/drawpunch/";

    public override IEnumerable<GeneratedFile> Make()
    {
        // Kept as an array because the rings are gone through twice, for their own files and for
        // the list at the end.
        DrawPunchRing[] rings = [.. LevelMaps(Folder).Select((rows, i) => new DrawPunchRing(i + 1, rows))];
        foreach (DrawPunchRing ring in rings)
        {
            // Fails unless the map has exactly one P, around which the figures are painted.
            yield return File("rings/ring" + ring.number + ".mesh", ring.Mesh());
            yield return File("rings/level" + ring.number + ".prefab", ring.Template());
        }
        yield return File("hall.prefab", Hall());
        // The first clip rises to 0.5 at 0.2, is down at 0.4 and rests until 0.9. The others take
        // longer, so the groups drift out of step.
        for (int i = 0; i < 3; i++)
            yield return File($"cheer{i}.anim", FormattableString.Invariant($"length: {0.9 + i * 0.23}\nloop: true\ntracks:\n  - {{field: at.y, keys: [[0, 0], [{0.2 + i * 0.05}, 0.5], [{0.4 + i * 0.1}, 0], [{0.9 + i * 0.23}, 0]]}}\n"));
        yield return File("levels.prefab", "name: Level\nchildren:\n" + string.Concat(rings.Select(r => $"  - {{from: {Folder}rings/level{r.number}.prefab}}\n")));
    }

    /// <summary>The hall around the ring: rows of people who jump up and down in turn.</summary>
    static string Hall()
    {
        var groups = new[] { new StringBuilder(), new StringBuilder(), new StringBuilder() };
        int count = 0;
        // Deals the rows to the three groups in turn. The width is divided by 2.4 because the
        // scale multiplies it again, and the sorting order falls with z: -120 at 20, -86 at -14.
        void Row(string sprite, float x, float y, float z, float wide, string color) => groups[count++ % groups.Length].Append(FormattableString.Invariant(
            $"      - {{name: row, at: [{x}, {y}, {z}], turn: [28, 0, 0], scale: [2.4, 2.4, 1], components: [{{type: SpriteRenderer, sprite: {Folder}crowd.png${sprite}, drawing: Tiled, size: [{wide / 2.4f}, 1.8], color: \"{color}\", sortingOrder: {-(int)z - 100}}}]}}\n"));
        // The farther, the dimmer: nobody there takes part in the fight.
        string Dim(int i) => "#" + (0xd8 - i * 9).ToString("x2") + (0xc8 - i * 10).ToString("x2") + (0xf4 - i * 6).ToString("x2");

        // Dim bears an i up to 20; at 21 its green would be negative and give eight hex digits
        // instead of two.
        for (int i = 0; i < 10; i++) Row("crowd" + i % 3, i % 2 * 2 - 1, i * 1.6f - 2.4f, 20 + i * 4.6f, 121, Dim(i));
        // Left and right share a sprite but fall into different groups, so they jump at different
        // times.
        for (int i = 0; i < 8; i++)
            foreach (int side in new[] { -1, 1 }) Row("crowd" + (i + 1) % 3, side * (40.5f - i % 2), -3, 15 - i * 4.6f, 51.84f, Dim(0));
        for (int i = 0; i < 7; i++) Row("backs", i % 2 * 2, -3.4f - i * 0.5f, -14 - i * 3.8f, 103.68f, Dim(i));
        var text = new StringBuilder($"name: Hall\nchildren:\n  - {{name: floor, at: [0, -5, 0], components: [{{type: MeshRenderer, mesh: {Folder}hall.mesh, materials: [art/white.mat]}}]}}\n");
        // The clip moves the parent, so each row keeps its own height within the group.
        for (int i = 0; i < groups.Length; i++) text.Append($"  - name: people{i}\n    components: [{{type: ClipPlayer, clip: {Folder}cheer{i}.anim}}]\n    children:\n").Append(groups[i]);
        return text.ToString();
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, text);
}
