using System.Text;
using static Art.GunRoads;

namespace Art;

/// <summary>One road while it is read. The hero begins at 0 and runs to the right.</summary>
sealed class GunRoad(int level)
{
    internal const string Folder = "riveradazo/ruduvodururo/", Space = "RuduvOdururoEnter.";

    /// <summary>The control point of a leap, above its start.</summary>
    const double Height = 5;

    /// <summary>He runs so far at least between a landing and the next leap.</summary>
    const double Apart = 2;

    public readonly List<int> bullets = [];
    public int gun = 1;
    public bool isBoss;

    readonly StringBuilder saves = new(), markers = new(), enemies = new(), obstacles = new(), props = new();
    readonly GunTown town = new(level);

    /// <summary>Of a boss road: the markers that open one after the other.</summary>
    readonly List<string> doors = [];
    GunLeap leap;

    /// <summary>How many the line can meet in this leap.</summary>
    int targets;

    /// <summary>What was placed last; others may stand beside it.</summary>
    (double x, double y) last;
    bool lastHasLedge;
    double x, y, roofFrom = -9, landed = -9, end;
    int looks;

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
            case "leap" or "flip" or "over" or "spin":
                Land();
                if (x - landed < Apart) throw new FormatException($"'{line}' begins {x - landed:0.0} behind the last landing; run {Apart} at least");
                leap = new GunLeap(w[0], x, y, Value(1), (int)Value(2, 2), Value(3), Value(4, Height));
                town.Roof(roofFrom, x + 0.7, y);
                break;
            case "thug" or "kneel" or "hostage":
                Aimed(w, 0);
                Enemy(w[0], last, w.Length == 2 ? 1 : (int)Value(3, 1));
                break;
            case "hang":
                Aimed(w, 0);
                lastHasLedge = false;
                town.Rope(last.x, last.y + 1.9);
                Enemy(w[0], last, (int)Value(3, 1));
                break;
            case "barrel" or "keg":
                Aimed(w, -0.45);
                Thing(w[0] == "barrel" ? "drum" : "xiaoyoutong", last);
                break;
            // Beside what was placed last, on the same ground.
            case "near" or "friend":
                double aside = Value(1);
                last = (last.x + aside, last.y);
                if (lastHasLedge) town.Ledge(last.x, last.y, last.x - aside);
                Enemy(w[0] == "near" ? "thug" : "hostage", last, (int)Value(2, 1));
                break;
            // Its lock is met by the line; it falls on whoever stands below.
            case "weight":
                last = leap.Meet(Value(1), Value(2), 0);
                targets++;
                Thing("zhongwu", last);
                town.Crane(last.x, last.y + 0.35);
                last = (last.x, last.y - Value(3, 3.4));
                town.Ledge(last.x, last.y);
                lastHasLedge = true;
                Enemy("thug", last, 1);
                break;
            // Its switch is met by the line; the arrow flies along the road, over the ledge.
            case "arrow":
                last = leap.Meet(Value(1), Value(2), 0);
                targets++;
                Thing("jiantou", last);
                last = (last.x, last.y - 0.95);
                town.Ledge(last.x, last.y);
                lastHasLedge = true;
                break;
            // The line leaves it for whoever stands aside of it, so far to the right and up.
            case "mirror":
                (double x, double y) glass = leap.Meet(Value(1), Value(2), 0);
                (double x, double y) aim = (Value(3), Value(4));
                targets++;
                props.Append($"      - {{from: {Folder}run/obstacles/mirror.prefab, at: {Figure.Text([glass.x, glass.y, 0])}, turn: [0, 0, {Figure.Text(leap.Mirror(Value(1), aim))}]}}\n");
                town.Crane(glass.x, glass.y);
                last = (glass.x + aim.x, glass.y + aim.y - GunLeap.Middle);
                town.Ledge(last.x, last.y);
                lastHasLedge = true;
                Enemy("thug", last, 1);
                break;
            case "balloon":
                Thing("qiqiu", (last.x + Value(1), last.y + Value(2)));
                break;
            case "boss":
                BossYard(w[1], int.Parse(w[2]));
                break;
            case "end" or "shop":
                Land();
                x += Value(1);
                end = x;
                town.Roof(roofFrom, x + 14, y);
                // He never gets past its door.
                if (w[0] == "shop") Thing("End_gun", (x - 0.5, y));
                break;
            default:
                throw new FormatException("'" + w[0] + "' is nothing that a road has");
        }
    }

    void Save() => saves.Append($"      - {{name: save, at: {Figure.Text([x, y, 0])}, children: [{{from: {Folder}run/booth.prefab, at: [0, 0, 1.4]}}]}}\n");

    /// <summary>Finds the place of what the line meets. One number puts it on the road, so far behind the landing; two put it on a ledge, where the line is at a moment, so far away.</summary>
    /// <param name="raised">Its middle, beside that of a man.</param>
    void Aimed(string[] w, double raised)
    {
        double t;
        lastHasLedge = w.Length > 2;
        if (lastHasLedge)
        {
            t = Number(w[1]);
            last = leap.Meet(t, Number(w[2]), GunLeap.Middle + raised);
            town.Ledge(last.x, last.y);
        }
        else
        {
            double behind = Number(w[1]);
            last = (leap.End.x + behind, leap.End.y);
            t = leap.MeetOnRoad(behind, GunLeap.Middle + raised);
        }
        leap.Check(t, last.x, last.y);
        targets++;
    }

    void Enemy(string who, (double x, double y) feet, int hp)
    {
        string type = who == "hostage" ? "Hostage" : who.StartsWith("Boss", StringComparison.Ordinal) ? "Boss" : "Normal";
        string name = who switch { "kneel" => "3_kneel", "hang" => "5_hang", _ => who };
        enemies.Append($"      - {{name: {name}, at: {Figure.Text([feet.x, feet.y, 0])}, components: [{{type: {Space}EnemyChoose, textureIndex: {(level * 2 + looks++) % 9}, _hp: {hp}, enemyType: {type}}}]}}\n");
    }

    void Thing(string type, (double x, double y) at) =>
        obstacles.Append($"      - {{name: {type}, at: {Figure.Text([at.x, at.y, 0])}, components: [{{type: {Space}ObsChoose, obsType: {type}}}]}}\n");

    /// <summary>The leap is complete.</summary>
    void Land()
    {
        if (leap is null) return;
        Marker(leap, $"{leap.Name}2_{leap.Seconds}", targets == 0);
        (x, y) = leap.End;
        (roofFrom, landed, leap) = (x - 0.9, x, null);
        targets = 0;
    }

    void Marker(GunLeap leap, string name, bool isBlind, string more = "")
    {
        string Place(string what, (double x, double y) at) => $"{{name: {what}, at: {Figure.Text([at.x - leap.X, at.y - leap.Y, 0])}}}";
        markers.Append($"      - {{{more}name: {name}, layer: L14, at: {Figure.Text([leap.X, leap.Y, 0])}, components: [{{type: BoxCollider, isTrigger: true, size: [0.2, 0.3, 1], center: [{(leap.Length < 0 ? -0.2 : 0.2)}, 0.15, 0]}}], " +
            $"children: [{Place("end", leap.End)}, {Place("midl", leap.Control)}{(isBlind ? ", {name: blind}" : "")}]}}\n");
    }

    /// <summary>A duel: the hero leaps towards a boss, turns round, leaps back and comes again, until one of them falls. Nobody gets to the end.</summary>
    void BossYard(string who, int hp)
    {
        isBoss = true;
        const double near = 7, wide = 9, room = 1.2;
        var there = new GunLeap("flip", near, 0, wide, 2, 0, Height);
        // He lands, turns and runs a little before he leaps again, so that he meets no marker in the air.
        var back = new GunLeap("spin", near + wide - room, 0, -wide, 2, 0, 6);
        doors.AddRange(["$door2.BoxCollider", "$door1.BoxCollider"]);
        Marker(there, "flip2_2", false, "id: door2, tag: TurnTo, ");
        Marker(back, "spin1_2", true, "id: door1, tag: TurnTo, ");
        (double x, double y) place = (near + wide + 2.1, 0);
        there.Check(there.MeetOnRoad(2.1, GunLeap.Middle * 1.4, 0.4), place.x, place.y, 0.4);
        town.Roof(-9, near + 0.7, 0);
        town.Roof(near + wide - room - 1, near + wide + 9, 0);
        Enemy(who, place, hp);
        end = near + wide + 30;
    }

    public string Mesh() => town.Mesh();

    public string Template() => $$"""
        name: road{{level}}
        components: [{type: {{Space}}RoadItem, p_Num: {{bullets.Count}}, End: $end.Transform, relivePos: $saves.Transform, enemyPos: $enemies.Transform, obsPos: $obstacles.Transform, jumpTriggerList: [{{string.Join(", ", doors)}}]}]
        children:
          - {name: roofs, components: [{type: MeshRenderer, mesh: {{Folder}}roads/road{{level}}.mesh, materials: [{{Folder}}run/roof.mat]}]}
          - {name: ground, layer: Ignore Raycast, children: [{{town.Ground()}}]}
          - {id: end, name: End, at: {{Figure.Text([end, y, 0])}}}
        {{Group("saves", saves)}}{{Group("markers", markers)}}{{Group("enemies", enemies)}}{{Group("obstacles", obstacles)}}{{Group("props", props)}}
        """;

    static string Group(string name, StringBuilder children) => $"  - id: {name}\n    name: {name}\n" + (children.Length == 0 ? "" : "    children:\n" + children);
}
