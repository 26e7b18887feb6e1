using System.Text;
using AttackHole;
using Engine;

namespace Art;

/// <summary>Writes the levels.</summary>
sealed class HoleLevels : Generator
{
    const string Folder = "riveradazo/attackhole/";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (LevelData.Levels level in LevelData.datalist)
        {
            var heaps = new List<(int kind, Vector3[] places)>();
            var places = new List<Vector3>();
            for (int i = 0; i < 90; i++) places.Add(new Vector3(i % 6 * 0.04f - 0.1f, 0.2f + i / 6 * 0.05f, 0));
            heaps.Add((0, places.ToArray()));
            yield return new GeneratedFile(Folder + "prefab/levelcomponents/level" + level.nLevelID + ".prefab", Encoding.UTF8.GetBytes(Write(level, heaps)));
        }
    }

    static string Write(LevelData.Levels level, List<(int kind, Vector3[] places)> heaps)
    {
        var text = new StringBuilder($"name: Level{level.nLevelID}\ncomponents: [{{type: AttackHole.LevelManager}}]\nchildren:\n  - name: Weapons\n    components: [{{type: AttackHole.Weapons}}]\n    children:\n");
        for (int kind = 0; kind < level.nWeaponCount; kind++) text.Append($"      - {{name: {WeaponKind.All[kind].name}, tag: tag{kind + 1}}}\n");
        text.Append("  - name: Props\n    components:\n      - type: AttackHole.Heaps\n        things: [");
        text.AppendJoin(", ", WeaponKind.All.Select(kind => Folder + "props/" + kind.name.ToLowerInvariant() + ".prefab"));
        text.Append("]\n        heaps:\n");
        foreach ((int kind, Vector3[] places) in heaps)
            text.Append($"          - {{kind: {kind}, places: [").AppendJoin(", ", places.Select(p => FormattableString.Invariant($"[{p.x:0.###}, {p.y:0.###}, {p.z:0}]"))).Append("]}\n");
        return text.ToString();
    }
}
