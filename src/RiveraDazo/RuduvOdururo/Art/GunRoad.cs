using System.Text;
using static Art.GunRoads;

namespace Art;

/// <summary>One road while it is read. The hero begins at 0 and runs to the right.</summary>
sealed class GunRoad(int level)
{
    const string Folder = "riveradazo/ruduvodururo/", Space = "RuduvOdururoEnter.";

    /// <summary>The control point of a leap, above its start.</summary>
    const double Height = 5;

    /// <summary>He runs so far at least between a landing and the next leap.</summary>
    const double Apart = 2;

    public readonly List<int> bullets = [];
    public int gun = 1;
    public bool isBoss;

    readonly StringBuilder saves = new(), markers = new(), enemies = new(), obstacles = new();
    readonly List<(double from, double to, double y)> roofs = [];
    readonly List<(double x, double y)> ledges = [];
    GunLeap leap;

    /// <summary>Of this leap.</summary>
    int targets;
    double x, y, roofFrom = -9, landed = -9, end;

    public void Read(string line)
    {
        string[] w = line.Split(' ');
        double Value(int i, double otherwise = 0) => w.Length > i ? Number(w[i]) : otherwise;
        switch (w[0])
        {
            case "bullets":
                bullets.AddRange(w[1..].Select(int.Parse));
                Save();
                break;
            case "gun":
                gun = int.Parse(w[1]);
                break;
            case "run":
                Land();
                x += Value(1);
                break;
            case "save":
                Land();
                Save();
                break;
            case "leap" or "flip" or "over" or "spin" or "hua":
                Land();
                if (x - landed < Apart) throw new FormatException($"'{line}' begins {x - landed:0.0} behind the last landing; run {Apart} at least");
                leap = new GunLeap(w[0], x, y, Value(1), (int)Value(2, 2), Value(3), Value(4, Height));
                roofs.Add((roofFrom, x + 0.7, y));
                break;
            case "thug" or "kneel" or "hostage":
                string name = w[0] == "kneel" ? "3_thug" : w[0], type = w[0] == "hostage" ? "Hostage" : "Normal";
                // One number: on the road, so far behind the landing. Two: on a ledge, where the line meets him at a moment so far away.
                if (w.Length == 2) Enemy(name, (leap.End.x + Value(1), leap.End.y), leap.MeetOnRoad(Value(1)), 1, type);
                else
                {
                    (double x, double y) feet = leap.Meet(Value(1), Value(2));
                    ledges.Add(feet);
                    Enemy(name, feet, Value(1), (int)Value(3, 1), type);
                }
                break;
            case "end":
                Land();
                x += Value(1);
                end = x;
                roofs.Add((roofFrom, x + 14, y));
                break;
            default:
                throw new FormatException("'" + w[0] + "' is nothing that a road has");
        }
    }

    void Save() => saves.Append($"      - {{name: save, at: {Figure.Text([x, y, 0])}, children: [{{from: {Folder}run/booth.prefab, at: [0, 0, 1.4]}}]}}\n");

    /// <summary>The leap is complete.</summary>
    void Land()
    {
        if (leap is null) return;
        string Place(string name, (double x, double y) at) => $"{{name: {name}, at: {Figure.Text([at.x - leap.X, at.y - leap.Y, 0])}}}";
        markers.Append($"      - {{name: {leap.Name}2_{leap.Seconds}, layer: L14, at: {Figure.Text([leap.X, leap.Y, 0])}, components: [{{type: BoxCollider, isTrigger: true, size: [0.2, 0.3, 1], center: [0.2, 0.15, 0]}}], " +
            $"children: [{Place("end", leap.End)}, {Place("midl", leap.Control)}{(targets == 0 ? ", {name: blind}" : "")}]}}\n");
        (x, y) = leap.End;
        (roofFrom, landed, leap) = (x - 0.9, x, null);
        targets = 0;
    }

    void Enemy(string name, (double x, double y) feet, double t, int hp, string type)
    {
        leap.Check(t, feet.x, feet.y);
        targets++;
        int look = (level * 2 + targets) % 9;
        enemies.Append($"      - {{name: {name}, at: {Figure.Text([feet.x, feet.y, 0])}, components: [{{type: {Space}EnemyChoose, textureIndex: {look}, _hp: {hp}, enemyType: {type}}}]}}\n");
    }

    /// <summary>Walls, and their light edges, for each kind of town.</summary>
    static readonly string[][] paints =
    [
        ["#e8a878", "#c77a58", "#ffe3c0", "#7fb4c8"], ["#8fc7a8", "#5b9c86", "#f2fbe8", "#4f8fa0"], ["#5a57a0", "#3d3a78", "#a9a4ea", "#ffd97a"], ["#d98a90", "#a55c74", "#ffd9b8", "#7a4a78"], ["#a9bfe0", "#7f98c2", "#ffffff", "#5f7fb0"],
    ];

    static int Town(int level) => level switch { < 16 => 0, < 32 => 1, < 48 => 2, < 111 => 3, _ => 4 };

    public string Mesh()
    {
        var text = new StringBuilder();
        string[] paint = paints[Town(level)];
        void Box(double x, double y, double z, double wide, double high, double deep, string color) =>
            text.Append($"- {{shape: Cube, at: {Figure.Text([x, y, z])}, size: {Figure.Text([wide, high, deep])}, color: \"{color}\"}}\n");
        foreach ((int i, (double from, double to, double top)) in roofs.Index())
        {
            double wide = to - from, middle = (from + to) / 2;
            Box(middle, top - 7.1, 0.5, wide - 0.3, 13.8, 3, i % 2 == 0 ? paint[0] : paint[1]);
            Box(middle, top - 0.12, 0.5, wide, 0.24, 3.4, paint[2]);
            Box(middle, top - 0.5, 0.5, wide - 0.1, 0.18, 3.2, paint[2]);
            for (double w = from + 0.9; w < to - 0.7; w += 1.5)
                for (int floor = 0; floor < 4; floor++) Box(w, top - 1.7 - floor * 1.9, -1.02, 0.8, 1.1, 0.06, paint[3]);
            // Something stands on every roof, behind the way.
            double thing = from + wide * (0.3 + 0.13 * (i % 4));
            if (wide > 6 && i % 2 == 0)
            {
                Box(thing, top + 0.5, 1.6, 1.3, 1, 0.7, paint[1]);
                Box(thing, top + 1.04, 1.6, 1.4, 0.1, 0.8, paint[2]);
            }
            else if (wide > 6)
            {
                Box(thing, top + 1.1, 1.7, 0.09, 2.2, 0.09, paint[1]);
                Box(thing, top + 1.9, 1.7, 0.9, 0.07, 0.07, paint[1]);
            }
        }
        foreach ((double x, double top) in ledges)
        {
            Box(x, top - 0.09, 0.3, 1.5, 0.18, 1.7, paint[2]);
            Box(x, top - 8, 1.25, 0.9, 16, 0.7, paint[1]);
            for (int floor = 0; floor < 5; floor++) Box(x, top - 1 - floor * 1.6, 0.88, 0.4, 0.7, 0.06, paint[3]);
        }
        return text.ToString();
    }

    public string Template() => $$"""
        name: road{{level}}
        components: [{type: {{Space}}RoadItem, p_Num: {{bullets.Count}}, End: $end.Transform, relivePos: $saves.Transform, enemyPos: $enemies.Transform, obsPos: $obstacles.Transform}]
        children:
          - {name: roofs, components: [{type: MeshRenderer, mesh: {{Folder}}roads/road{{level}}.mesh, materials: [{{Folder}}run/roof.mat]}]}
          - {id: end, name: End, at: {{Figure.Text([end, y, 0])}}}
        {{Group("saves", saves)}}{{Group("markers", markers)}}{{Group("enemies", enemies)}}{{Group("obstacles", obstacles)}}
        """;

    static string Group(string name, StringBuilder children) => $"  - id: {name}\n    name: {name}\n" + (children.Length == 0 ? "" : "    children:\n" + children);
}
