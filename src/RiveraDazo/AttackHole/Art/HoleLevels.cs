using System.Text;
using AttackHole;
using Engine;

namespace Art;

/// <summary>
/// Writes the levels. Each has a way of its own that the hole should take: heaps lie along it, small things first, and a trail
/// leads from one to the next. No heap alone is enough, and nothing beats the giant straight ahead.
/// </summary>
sealed class HoleLevels : Generator
{
    const string Folder = "riveradazo/attackhole/";

    /// <summary>Ground and air, three levels each: sand, meadow, ice, clay, dusk and sea.</summary>
    static readonly string[] looks =
    [
        "tile: '#f3e3bf', second: '#ecd7a8', edge: '#cfb27b', air: '#bfe3f5'", "tile: '#b9e3a6', second: '#a9d993', edge: '#7fb96b', air: '#cdeffa'",
        "tile: '#c9dcf2', second: '#b8cfea', edge: '#8dabd0', air: '#e6f0fb'", "tile: '#f6c9b3', second: '#efb89e', edge: '#cf8d70', air: '#ffe6cf'",
        "tile: '#c8c1ec', second: '#b7aee2', edge: '#8f84c8', air: '#e9dcf8'", "tile: '#a8dfd4', second: '#95d3c7', edge: '#66ab9e', air: '#d8f4e8'",
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (LevelData.Levels level in LevelData.datalist)
            yield return new GeneratedFile(Folder + "prefab/levelcomponents/level" + level.nLevelID + ".prefab", Write(level, new HoleYard(level)));
    }

    static string Write(LevelData.Levels level, HoleYard yard)
    {
        var text = new StringBuilder($"name: Level{level.nLevelID}\ncomponents: [{{type: AttackHole.LevelManager}}, {{type: AttackHole.Look, {looks[(level.nLevelID - 1) / 3 % looks.Length]}}}]\nchildren:\n  - name: Weapons\n    components: [{{type: AttackHole.Weapons}}]\n    children:\n");
        foreach (int kind in yard.kinds) text.Append($"      - {{name: {WeaponKind.All[kind].name}, tag: tag{kind + 1}}}\n");
        text.Append("  - name: Props\n    components:\n      - type: AttackHole.Heaps\n        things: [");
        text.AppendJoin(", ", WeaponKind.All.Select(kind => Folder + "props/" + kind.name.ToLowerInvariant() + ".prefab"));
        text.Append($"]\n        gray: {Folder}gray.mat\n        heaps:\n");
        foreach (IGrouping<int, HoleYard.Thing> heap in yard.things.GroupBy(thing => thing.kind).OrderBy(heap => heap.Key))
            text.Append($"          - {{kind: {heap.Key}, places: [").AppendJoin(", ", heap.Select(thing => FormattableString.Invariant($"[{thing.at.x:0.###}, {thing.at.y:0.###}, {thing.turn}]"))).Append("]}\n");
        text.Append($"    children:\n      - {{name: Road, components: [{{type: MeshRenderer, materials: [{Folder}road.mat], shadowCasting: Off}}, {{type: AttackHole.Road, dashes: [")
            .AppendJoin(", ", yard.dashes.Select(dash => FormattableString.Invariant($"[{dash.x:0.###}, {dash.y:0.###}, {dash.z:0}]"))).Append("]}]}\n");
        return text.ToString();
    }
}
