using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// Writes the levels of the pursuit games from the "levels.map" in their folders, which hold up to five maps side by side.
/// o is a point, E an exit, P a police, T the thief, G a grandma, B a box, L a traffic light. Lines are streets; &gt; and &lt;
/// lead one way.
/// </summary>
public sealed class WexloUrgentPursuitTemplates : Generator
{
    const string Shared = "riveradazo/common/pursuit/", Sprites = Shared + "sprites.png$", Chase = "riveradazo/wexlourgentpursuit/";

    /// <summary>Levels in one template of the chase; those after the fifth lie in the other part of the town.</summary>
    const int PartSize = 10, OldTown = 5;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (string game in new[] { "duzhuta", "duzhutavexil" })
        {
            string folder = "riveradazo/" + game + "/";
            StreetMap[] maps = StreetMap.Read(LevelMap(folder), lower: 50);
            for (int i = 0; i < maps.Length; i++)
            {
                yield return game == "duzhuta" ? Picture(folder, maps[i], i, night: false, hasGround: true, lowest: 960)
                    : new GeneratedFile(folder + "towns/town" + (i + 1) + ".png", MuseumPicture.Draw(maps[i], i * 7 + 3));
                yield return new(folder + "prefab/levelcomponents/level" + (i + 1) + ".prefab", CatchLevel(folder, maps[i], i + 1));
            }
        }

        StreetMap[] chases = StreetMap.Read(LevelMap(Chase));
        for (int i = 0; i < chases.Length; i++)
        {
            // Clear of what stands on the street below; the first level has a line of text there too.
            yield return Picture(Chase, chases[i], i, i >= OldTown, hasGround: false, lowest: i == 0 ? 500 : 590);
            yield return new(Chase + "levels/level" + (i + 1) + ".prefab", ChaseLevel(chases[i], i + 1));
        }
        for (int first = 1; first <= chases.Length; first += PartSize)
        {
            string levels = string.Concat(Enumerable.Range(first, Math.Min(PartSize, chases.Length + 1 - first)).Select(i => "  - {from: " + Chase + "levels/level" + i + ".prefab}\n"));
            yield return new(Chase + "prefab/levelcomponents/part" + first / PartSize + ".prefab",
                "name: Part" + first / PartSize + "\nlayer: UI\nsize: [1080, 1920]\ncomponents: [{type: Canvas}, {type: CanvasScaler, mode: Expand}, {type: CanvasRaycaster}]\nchildren:\n" + levels);
        }
        yield return new GeneratedFile(Chase + "oldtown.png", TownPicture.DrawGround(night: false));
        yield return new GeneratedFile(Chase + "newtown.png", TownPicture.DrawGround(night: true));
    }

    static GeneratedFile Picture(string folder, StreetMap map, int i, bool night, bool hasGround, int lowest) =>
        new(folder + "towns/town" + (i + 1) + ".png", TownPicture.Draw(map, i * 7 + 3, night, hasGround, lowest));

    /// <summary>Puts all that stands on the streets into one object, as large as the map is shown.</summary>
    static string Board(StreetMap map, string things) =>
        Invariant($"  - name: board\n    size: [1080, 1920]\n    scale: [{map.zoom:0.###}, {map.zoom:0.###}, 1]\n    children:\n")
        + string.Concat((things + "  - {id: no, from: " + Shared + "refusal.prefab}\n").Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => "    " + line + "\n"));

    static string At(StreetMap.Point p, float x = 0, float y = 0) => Invariant($"at: [{p.x + x:0.#}, {p.y + y:0.#}]");
    static string List(IEnumerable<int> points, string component) => "[" + string.Join(", ", points.Select(i => "$p" + i + "." + component)) + "]";

    /// <param name="onExits">What is set there besides.</param>
    static string Points(StreetMap map, string folder, string space, string onExits = "") => string.Concat(map.points.Select((p, i) =>
        $"  - {{id: p{i}, from: {folder}{(p.kind == 'E' ? "exit" : "point")}.prefab, {At(p)}, set: {{$root.{space}MovePoint: {{{(p.kind == 'E' ? "pointType: Exit, " : "")}connectPointList: {List(p.links, space + "MovePoint")}}}{(p.kind == 'E' ? onExits : "")}}}}}\n"));

    /// <summary>Pieces of one kind, each on its point: "police0", "police1".</summary>
    static string Pieces(StreetMap map, char kind, string name, string folder, string component) => string.Concat(map.All(kind).Select((point, i) =>
        $"  - {{id: {name}{i}, from: {folder}{name}.prefab, {At(map.points[point])}, set: {{$root.{component}: {{NowPoint: $p{point}.{component.Split('.')[0]}.MovePoint}}}}}}\n"));

    static string All(StreetMap map, char kind, string name, string component) => "[" + string.Join(", ", map.All(kind).Select((_, i) => "$" + name + i + "." + component)) + "]";

    const string Dream = "  - {id: dream, from: " + Shared + "dream.prefab}\n";

    static string CatchLevel(string folder, StreetMap map, int number)
    {
        const string piece = "DuZhuTa.AIController";
        bool isMuseum = folder.EndsWith("vexil/");
        int box = map.All('B').FirstOrDefault(-1);
        string grandma = map.All('G').Any() ? ", grandma: $grandma0." + piece : "";
        var text = new StringBuilder($$"""
            name: Level{{number}}
            layer: UI
            size: [1080, 1920]
            components:
              - {type: Canvas}
              - {type: CanvasScaler, mode: Expand}
              - {type: CanvasRaycaster}
              - {type: DuZhuTa.LevelEnter, GamePanel: $panel.DuZhuTa.GamePanel{{(number == 1 ? ", shouzhiObj: $hand" : "")}}}
              - {type: DuZhuTa.GameManager, theif: $thief0.{{piece}}, dream: $dream.RiveraDazo.Kits.Pursuit.Dream{{grandma}}{{(box < 0 ? "" : ", box: $box0." + piece + ", hideTheif: $full")}}}
              - {type: DuZhuTa.PointManager, allPoint: {{List(Enumerable.Range(0, map.points.Count), "DuZhuTa.MovePoint")}}, endPoint: {{List(map.All('E'), "DuZhuTa.MovePoint")}}}
              - {type: DuZhuTa.PoliceManager, polices: {{All(map, 'P', "police", "DuZhuTa.PlayerController")}}}
              - {type: DuZhuTa.MusicManager, clips: [sound/pop.wav, sound/click.wav, sound/win.wav, sound/lose.wav, sound/hit.wav]}
            children:
              - {name: town, anchors: [0, 0, 1, 1], components: [{type: Image, raycastTarget: false, sprite: {{folder}}towns/town{{number}}.png}]}

            """);
        var things = new StringBuilder(Points(map, Shared, "DuZhuTa.", isMuseum ? ", $plate.Image: {enabled: true}" : ""));
        things.Append(Pieces(map, 'B', "box", Shared, piece));
        if (box >= 0) things.Append("  - {id: full, name: full, active: false, " + At(map.points[box]) + ", pivot: [0.5, 0.2], size: [150, 150], components: [{type: Image, raycastTarget: false, sprite: " + Sprites + "boxfull1}]}\n");
        things.Append(Pieces(map, 'G', "grandma", Shared, piece));
        things.Append(Dream);
        things.Append(Pieces(map, 'T', "thief", Shared, piece));
        things.Append(Pieces(map, 'P', "police", Shared, "DuZhuTa.PlayerController"));
        if (number == 1)
        {
            // Onto the thief's way; in the other game onto the exit that he makes for.
            StreetMap.Point police = map.points[map.All('P').First()], to = map.points[police.links[2]];
            things.Append(Invariant($"  - {{id: hand, from: riveradazo/common/drag.prefab, active: false, {At(police)}, set: {{$root.TweenPlayer: {{to: [{to.x:0.#}, {to.y:0.#}, 0]}}}}}}\n"));
        }
        return text + Board(map, things.ToString()) + Rules(map) + "  - {id: panel, from: " + Shared + "panel.prefab}\n";
    }

    /// <summary>Below the board: who may go where something stands.</summary>
    static string Rules(StreetMap map) => string.Concat(new[] { (kind: 'B', sprite: "box1", text: 26410004), (kind: 'G', sprite: "grandma1", text: 26410005) }
        .Where(rule => map.All(rule.kind).Any())
        .Select((rule, i) => Rule(80 + i * 114, rule.sprite, rule.text)));

    static string Rule(int y, string sprite, int text) =>
        $"  - {{from: {Shared}rule.prefab, at: [0, {y}], set: {{$picture.Image: {{sprite: {Sprites}{sprite}}}, $text.RiveraDazo.Kits.Pursuit.Rule: {{text: {text}}}}}}}\n";

    /// <summary>What is new in the chase's second to fifth level.</summary>
    static readonly Dictionary<int, (string sprite, int text)> news = new() { [2] = ("grandma1", 30810017), [3] = ("box1", 30810018), [4] = ("exit", 30810019), [5] = ("lightred1", 30810020) };

    static string ChaseLevel(StreetMap map, int number)
    {
        const string space = "WexloUrgentPursuit.", piece = space + "AIController";
        var text = new StringBuilder($$"""
            name: Level{{number}}
            active: false
            anchors: [0, 0, 1, 1]
            components:
              - {type: {{space}}ChessManager, theif: $thief0.{{piece}}, dream: $dream.RiveraDazo.Kits.Pursuit.Dream, grandmas: {{All(map, 'G', "grandma", piece)}}, boxs: {{All(map, 'B', "box", piece)}}, lightList: {{All(map, 'L', "light", space + "ObstacleController")}}}
              - {type: {{space}}PointManager, allPoint: {{List(Enumerable.Range(0, map.points.Count), space + "MovePoint")}}, endPoint: {{List(map.All('E'), space + "MovePoint")}}}
              - {type: {{space}}PoliceManager, polices: {{All(map, 'P', "police", space + "PlayerController")}}}
            children:
              - {name: town, anchors: [0, 0, 1, 1], components: [{type: Image, raycastTarget: false, sprite: {{Chase}}towns/town{{number}}.png}]}

            """);
        var things = new StringBuilder(Points(map, Chase, space));
        // Beside their points, and not all of one colour. The first is red, so that it counts from the first move on.
        foreach ((int point, int i) in map.All('L').Select((point, i) => (point, i)))
            things.Append($"  - {{id: light{i}, from: {Chase}light.prefab, {At(map.points[point], 62, 34)}, set: {{$root.{space}ObstacleController: {{NowPoint: $p{point}.{space}MovePoint, nowIndex: {(i * 2 + 3) % 5}}}}}}}\n");
        things.Append(Pieces(map, 'B', "box", Chase, piece));
        things.Append(Pieces(map, 'G', "grandma", Chase, piece));
        things.Append(Dream);
        things.Append(Pieces(map, 'T', "thief", Chase, piece));
        things.Append(Pieces(map, 'P', "police", Chase, space + "PlayerController"));
        if (number <= 6) things.Append(Guide(map, number));
        // Below the hand, which may reach as far.
        if (news.TryGetValue(number, out (string sprite, int text) rule)) text.Append(Rule(300, rule.sprite, rule.text));
        text.Append(Board(map, things.ToString()));
        if (number <= 6) text.Append(number == 1 ? "  - {from: " + Chase + "steps.prefab, id: steps}\n" : $"  - {{from: {Chase}tip.prefab{(number == 4 ? ", set: {$first.Image: {sprite: " + Sprites + "exit}}" : "")}}}\n");
        return text.ToString();
    }

    /// <summary>
    /// The hand in the first six levels, each of which brings something new. It shows a good first move; in the first level the
    /// animator leads it on from there.
    /// </summary>
    static string Guide(StreetMap map, int number)
    {
        const string space = "WexloUrgentPursuit.";
        int[] police = map.All('P').ToArray();
        string parts = $"{{type: {space}Guide, id: {number}, _animator: $guide.Animator";
        StreetMap.Point from = map.points[police[0]];
        if (number == 1)
        {
            // The third police closes the way between the other two, where the thief ran first.
            string order = string.Join(", ", new[] { 0, 2, 1 }.Select(i => "$police" + i + "." + space + "PlayerController"));
            int[] ways = [from.links[0], map.points[police[2]].links[0], map.points[map.All('T').First()].links[0]];
            parts += $", tipText: $steps/text.Label, canChoosePlayer: [{order}], canMovePoint: {List(ways, space + "MovePoint")}}}";
        }
        else
        {
            (int who, int way) = firstMoves.GetValueOrDefault(number);
            from = map.points[police[who]];
            StreetMap.Point to = map.points[from.links[way]];
            parts += Invariant($"}}, {{type: TweenPlayer, to: [{to.x + HandX:0.#}, {to.y + HandY:0.#}, 0], seconds: 1.4, ease: QuadInOut, loops: -1}}");
        }
        return $"  - {{id: guide, name: guide, {At(from, HandX, HandY)}, size: [130, 130], components: [{{type: Image, sprite: art/kit.png$hand, color: \"#293042\", raycastTarget: false}}, {{type: Animator, plan: {Chase}guide.animator}}, {parts}]}}\n";
    }

    /// <summary>From a point to the middle of the hand whose finger is there.</summary>
    const float HandX = 42, HandY = -46;

    /// <summary>Which police goes, and along which of its streets.</summary>
    static readonly Dictionary<int, (int police, int way)> firstMoves = new() { [2] = (1, 1), [3] = (2, 0), [6] = (1, 0) };
}
