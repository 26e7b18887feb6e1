using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds each road from "levels.map": markers for the game, and the roofs below them. It flies every leap itself, so that whoever
/// stands there can be seen in time and hit.
/// </summary>
sealed class GunRoads : Generator
{
    const string Folder = "riveradazo/ruduvodururo/", Space = "RuduvOdururoEnter.";

    public override IEnumerable<GeneratedFile> Make()
    {
        var rows = new StringBuilder("type: " + Space + "PointBulletConfig\ninfos:\n");
        var roads = new List<string>();
        foreach ((int i, string[] lines) in LevelMaps(Folder).Index())
        {
            var road = new GunRoad(i + 1);
            foreach (string line in lines) road.Read(line);
            yield return Text("roads/road" + (i + 1) + ".mesh", road.Mesh());
            yield return Text("roads/road" + (i + 1) + ".prefab", road.Template());
            rows.Append($"  - {{id: \"{i + 1}\", bulletNum: [{string.Join(", ", road.bullets)}], gunLv: {road.gun}, isBoss: {(road.isBoss ? 1 : 0)}}}\n");
            roads.Add(Folder + "roads/road" + (i + 1) + ".prefab");
        }
        yield return Text("run/levels.asset", rows.ToString());
        yield return Text("run/roads.prefab", $"name: RoadPool\ncomponents: [{{type: {Space}RoadPool, roadList: [{string.Join(", ", roads)}]}}]\n");
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    public static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);
}
