using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The battlefields of "levels.map". A map begins with its name; then a letter is a square metre, the far end first:
/// "#" wall, "=" a bar that one dives below, "~" water, "H" the lesson's bridge. Teams have a base A to D, fighters a to d and
/// turrets 1 to 4; P is the player.
/// </summary>
sealed class PaintMaps : Generator
{
    const string Folder = "riveradazo/zorareve/";

    const string Fighters = "abcd", Bases = "ABCD", Turrets = "1234";

    /// <summary>Walls as one sees them, and bars above who dives.</summary>
    const float WallHeight = 0.9f, BarFrom = 0.6f, BarHeight = 0.35f;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (string[] rows in LevelMaps(Folder))
        {
            string name = rows[0], file = Folder + "maps/" + name.ToLowerInvariant();
            string[] cells = rows[1..];
            yield return new(file + ".mesh", Look(cells));
            yield return new(file + "ground.mesh", Ground(cells));
            yield return new(file + ".prefab", Map(name, cells, file));
        }
    }

    /// <summary>Where the middle of some cells lies; the map's own middle is the origin.</summary>
    static (float x, float z) Middle(string[] rows, float x, float y, float wide = 1, float deep = 1) => (x + wide / 2 - rows[0].Length / 2f, rows.Length / 2f - y - deep / 2);

    static string Look(string[] rows)
    {
        var text = new StringBuilder();
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c is not ('~' or 'H')))
        {
            (float at, float ahead) = Middle(rows, x, y, wide, deep);
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide + 0.5f}, 0.6, {deep + 0.5f}], round: 0.12, at: [{at}, -0.32, {ahead}], color: \"#dfe6f5\"}}\n"));
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide + 0.1f}, 2, {deep + 0.1f}], round: 0.2, at: [{at}, -1.3, {ahead}], color: [\"#5f6fb0\", \"#aebbe6\"]}}\n"));
        }
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == '#'))
        {
            (float at, float ahead) = Middle(rows, x, y, wide, deep);
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide}, {WallHeight}, {deep}], round: 0.14, at: [{at}, {WallHeight / 2}, {ahead}], color: [\"#b9c4e4\", \"#ffffff\"]}}\n"));
        }
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == '='))
        {
            (float at, float ahead) = Middle(rows, x, y, wide, deep);
            text.Append(Invariant($"- {{shape: RoundedBox, size: [{wide + 0.2f}, {BarHeight}, {deep * 0.7f}], round: 0.12, at: [{at}, {BarFrom + BarHeight / 2}, {ahead}], color: [\"#f0803c\", \"#ffc35a\"]}}\n"));
        }
        return text.ToString();
    }

    /// <summary>All of it in one mesh: paint ends where a mesh ends.</summary>
    static string Ground(string[] rows)
    {
        List<string> corners = new(), triangles = new();
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c is not ('~' or 'H')))
        {
            (float at, float ahead) = Middle(rows, x, y, wide, deep);
            (float left, float right, float near, float far) = (at - wide / 2f, at + wide / 2f, ahead - deep / 2f, ahead + deep / 2f);
            int first = corners.Count;
            corners.AddRange([Invariant($"[{left}, 0, {near}]"), Invariant($"[{left}, 0, {far}]"), Invariant($"[{right}, 0, {far}]"), Invariant($"[{right}, 0, {near}]")]);
            triangles.Add(Invariant($"{first}, {first + 1}, {first + 2}, {first}, {first + 2}, {first + 3}"));
        }
        return $"positions: [{string.Join(", ", corners)}]\ntriangles: [{string.Join(", ", triangles)}]\n";
    }

    static string Map(string name, string[] rows, string file)
    {
        var text = new StringBuilder();
        void Line(FormattableString line) => text.Append(Invariant(line)).Append('\n');
        string[] teams = [.. Enumerable.Range(0, 4).Where(team => rows.Any(row => row.Contains(Fighters[team]) || (team == 0 && row.Contains('P')))).Select(team => "$team" + team + ".ZorarEve.TeamController")];
        Line($$"""
            name: {{name}}
            components:
              - {type: MeshRenderer, mesh: {{file}}.mesh, materials: [{{Folder}}look/plain.mat]}
              - {type: NavigationSurface, layers: [L12, L13, L14], radius: 0.35, height: 1.3, step: 0.1}
              - {type: ZorarEve.TeamManager, teamControllers: [{{string.Join(", ", teams)}}]}
            children:
              - {from: {{Folder}}maps/desk.prefab}
              - {name: ground, layer: L13, components: [{type: MeshRenderer, mesh: {{file}}ground.mesh, materials: [{{Folder}}look/ground.mat]}, {type: MeshCollider, mesh: {{file}}ground.mesh, friction: 0}, {type: ZorarEve.PaintTarget, paintTextureSize: Texture512x512}]}
            """);
        Boxes("wall", "L12", '#', 0, 3);
        Boxes("bar", "L12", '=', BarFrom, 3 - BarFrom);
        Boxes("fence", "L15", '~', 0, 3);
        for (int team = 0; team < 4; team++) Team(team);
        if (name == "TutorialMap") Line($"  - {{from: {Folder}lesson/lesson.prefab}}");
        return text.ToString();

        void Boxes(string what, string layer, char kind, float from, float height)
        {
            foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == kind))
            {
                (float at, float ahead) = Middle(rows, x, y, wide, deep);
                Line($"  - {{name: {what}, layer: {layer}, at: [{at}, {from + height / 2}, {ahead}], components: [{{type: BoxCollider, size: [{wide}, {height}, {deep}], friction: 0}}]}}");
            }
        }

        void Team(int team)
        {
            (int x, int y)[] fighters = [.. team == 0 ? Find('P') : [], .. Find(Fighters[team])], turrets = [.. Find(Turrets[team])], bases = [.. Find(Bases[team])];
            if (fighters.Length == 0) return;
            string Names(string what, int count) => string.Join(", ", Enumerable.Range(0, count).Select(i => $"${what}{team}_{i}"));
            Line($"  - id: team{team}\n    name: team{team + 1}\n    components: [{{type: ZorarEve.TeamController, creatCharacterPos: [{Names("fighter", fighters.Length)}], creatTurretPos: [{Names("turret", turrets.Length)}]{(bases.Length > 0 ? $", creatTowerPos: $base{team}_0" : "")}}}]\n    children:");
            Spots("fighter", fighters);
            Spots("turret", turrets);
            Spots("base", bases);

            void Spots(string what, (int x, int y)[] cells)
            {
                foreach ((int i, (int x, int y)) in cells.Index())
                {
                    (float at, float ahead) = Middle(rows, x, y);
                    // They look to the far end, or to the near one.
                    Line($"      - {{id: {what}{team}_{i}, name: {what}, at: [{at}, 0, {ahead}], turn: [0, {(ahead < 0 ? 0 : 180)}, 0]{(rows[y][x] == 'P' ? ", tag: tag3" : "")}}}");
                }
            }
        }

        IEnumerable<(int x, int y)> Find(char kind) => rows.SelectMany((row, y) => row.Select((c, x) => (c, x, y))).Where(cell => cell.c == kind).Select(cell => (cell.x, cell.y));
    }
}
