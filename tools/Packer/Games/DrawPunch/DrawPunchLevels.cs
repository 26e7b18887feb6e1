/*
 * Writes a mesh and a prefab for each ring, then the hall with its crowd, the clips that move the
 * crowd, and a prefab that gathers the rings. These files find each other by path, so a name
 * changed in one place must change in the text that refers to it. Hall needs one clip for each of
 * its groups.
 */
using System.Text;

namespace Packer.Kit;

/// <summary>The rings of the brawler, from "levels.map".</summary>
sealed class DrawPunchLevels : Generator
{
    const string Folder = "riveradazo/drawpunch/";

    public override IEnumerable<GeneratedFile> Make()
    {
        DrawPunchRing[] rings = [.. LevelMaps(Folder).Select((rows, i) => new DrawPunchRing(i + 1, rows))];
        foreach (DrawPunchRing ring in rings)
        {
            yield return File("rings/ring" + ring.number + ".mesh", ring.Mesh());
            yield return File("rings/level" + ring.number + ".prefab", ring.Template());
        }
        yield return File("hall.prefab", Hall());
        // The last key stands at the full length, so people stay down until the loop starts again.
        // For i = 1 they are up at 0.25, down at 0.5 and wait until 1.13; the unequal lengths
        // bring the groups out of step.
        for (int i = 0; i < 3; i++)
            yield return File($"cheer{i}.anim", FormattableString.Invariant($"length: {0.9 + i * 0.23}\nloop: true\ntracks:\n  - {{field: at.y, keys: [[0, 0], [{0.2 + i * 0.05}, 0.5], [{0.4 + i * 0.1}, 0], [{0.9 + i * 0.23}, 0]]}}\n"));
        yield return File("levels.prefab", "name: Level\nchildren:\n" + string.Concat(rings.Select(r => $"  - {{from: {Folder}rings/level{r.number}.prefab}}\n")));
    }

    /// <summary>The hall around the ring: rows of people who jump up and down in turn.</summary>
    static string Hall()
    {
        var groups = new[] { new StringBuilder(), new StringBuilder(), new StringBuilder() };
        int count = 0;
        // Rows go to the groups in turn, so one row and the next follow different clips. A farther
        // row gets a lower sortingOrder, -119 at z 19, and is drawn behind the nearer ones.
        void Row(string sprite, float x, float y, float z, float wide) => groups[count++ % groups.Length].Append(FormattableString.Invariant(
            $"      - {{name: row, at: [{x}, {y}, {z}], turn: [28, 0, 0], components: [{{type: SpriteRenderer, sprite: {Folder}crowd.png${sprite}, drawing: Tiled, size: [{wide}, 3.6], sortingOrder: {-(int)z - 100}}}]}}\n"));

        for (int i = 0; i < 14; i++) Row("crowd" + i % 3, i % 2 * 2 - 1, i * 1.1f - 2.6f, 19 + i * 3.1f, 110);
        for (int i = 0; i < 12; i++)
            foreach (int side in new[] { -1, 1 }) Row("crowd" + (i + 1) % 3, side * (36 - i % 2), -3, 16 - i * 3.1f, 43.2f);
        for (int i = 0; i < 6; i++) Row("backs", i % 2 * 2, -3.4f - i * 0.4f, -19.5f - i * 3, 100);
        var text = new StringBuilder($"name: Hall\nchildren:\n  - {{name: floor, at: [0, -5, 0], components: [{{type: MeshRenderer, mesh: {Folder}hall.mesh, materials: [art/white.mat]}}]}}\n");
        for (int i = 0; i < groups.Length; i++) text.Append($"  - name: people{i}\n    components: [{{type: ClipPlayer, clip: {Folder}cheer{i}.anim}}]\n    children:\n").Append(groups[i]);
        return text.ToString();
    }

    static GeneratedFile File(string name, string text) => new(Folder + name, Encoding.UTF8.GetBytes(text));
}
