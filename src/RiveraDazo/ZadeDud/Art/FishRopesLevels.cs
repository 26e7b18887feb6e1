using System.Globalization;
using System.Text;
using Engine;
using RiveraDazo.ZadeDud;
using SkiaSharp;

namespace Art;

/// <summary>
/// Builds the levels with ropes from "levels.map"; a cell is half a unit. "." is a channel, "~" water without a way, "#" rock. "o" is a peg, and
/// two equal small letters are the pegs of a rope. He begins at "S" and leaves at "E"; from "!" the boss sees him. All other signs are told above
/// the map: "M minnow 3", "P +5", "R shark 20 patrol -6,0 2,0", "L tang 4 lunge 0,-8" (in cells, to the right and up), "B shark 30 boss".
/// </summary>
public sealed class FishRopesLevels() : FishLevels(Folder, 2)
{
    const string Folder = "riveradazo/zadedud/fishropes/", Names = "RiveraDazo.ZadeDud.";
    const float Step = 0.5f;
    const int Hero = 1002, HeroFight = 5, FirstEnemy = 2001;

    /// <summary>Canvas units a unit of the world.</summary>
    const float Scale = 1920 / 14.4f;

    /// <summary>So many positions are tried before a level counts as lost.</summary>
    const int Enough = 400000;

    static readonly Dictionary<string, (Fish look, float size)> kinds = new()
    {
        ["minnow"] = (Fish.Small, 0.42f), ["clown"] = (Fish.Clown, 0.44f), ["tang"] = (Fish.Tang, 0.42f), ["puffer"] = (Fish.Puffer, 0.42f),
        ["angler"] = (Fish.Angler, 0.42f), ["barracuda"] = (Fish.Barracuda, 0.33f), ["shark"] = (Fish.Shark, 0.32f), ["whale"] = (Fish.Whale, 0.26f),
    };

    static readonly string[] ropeHues = ["#ffcd56", "#f37fae", "#9be15d", "#c7a2ff", "#ffffff", "#ff9a5a"];

    /// <summary>A boss is so much larger.</summary>
    const float Grand = 1.5f;

    sealed record Row(int id, int fight, string skin, float size);

    readonly List<Row> rows = [new(Hero, HeroFight, "hero1", 0.5f)];

    int Enemy(string kind, int fight, bool isBoss)
    {
        float size = Known(kinds, kind).size * (isBoss ? Grand : 1);
        Row known = rows.Find(r => r.skin == kind && r.fight == fight && r.size == size);
        if (known is null) rows.Add(known = new Row(FirstEnemy + rows.Count - 1, fight, kind, size));
        return known.id;
    }

    static string At(Vector2 place) => FormattableString.Invariant($"at: [{place.x}, {place.y}, 0]");

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        foreach ((int i, string[] level) in levels.Index())
        {
            var board = new RopeBoard(level);
            yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, board));
            RopePuzzle.State won = board.Puzzle().Explore(board.Begin(HeroFight)).Take(Enough).FirstOrDefault(state => state.isWon == true && !state.Course().Any(one => one.isRefused)) ?? throw new InvalidOperationException($"level {i + 1} cannot be won");
            if (i == 0) yield return Text("lesson.prefab", Lesson(board, won.Course().First()));
        }
        int[] numbers = [.. Enumerable.Range(1, levels.Length)];
        yield return MainTable(numbers);
        yield return Text("levels.csv", "By what the numbers are multiplied\nid,level,factor\n" + string.Concat(numbers.Select(n => $"{n},{n},1\n")));
        yield return Text("fish.csv", "Who swims here\nrow,id,number\n" + string.Concat(rows.Select((r, i) => $"{i},{r.id},{r.fight}\n")));
        yield return Text("levels.prefab", $"""
            name: Levels
            components:
              - type: {Names}PRLevelMgr
                levels: {LevelTable(numbers)}
              - type: {Names}PRConfigMgr
                LevelCfgTextRefer: {Asset("levels.csv")}
                FishCfgTextRefer: {Asset("fish.csv")}
              - type: {Names}FishSuitCache
                SkeletonMecanimcDic: {Table(rows.Select(r => (r.id, "riveradazo/zadedud/fish/" + r.skin + ".prefab")))}
              - type: {Names}PrMapTileSkinMgr
                skins: [{string.Join(", ", FishRopesSprites.Walls.Where(wall => wall.filled == 0).Select(wall => Folder + "sprites.png$" + wall.name))}]

            """);
        yield return Text("player.prefab", FishTemplate("Player", rows.Take(1)));
        yield return Text("enemy.prefab", FishTemplate("Enemy", rows.Skip(1)));
    }

    /// <summary>All mouths reach equally far: who waits behind a rope is not touched.</summary>
    static string FishTemplate(string name, IEnumerable<Row> rows)
    {
        bool isHero = name == "Player";
        // The player's look is 0.3 larger than its table says.
        string looks = Table(rows.Select(r => (r.id, FormattableString.Invariant($"{{size: [{r.size - (isHero ? 0.3f : 0)}, {r.size - (isHero ? 0.3f : 0)}]}}"))));
        string mouths = Table(rows.Select(r => (r.id, "{size: [0.5, 0.3], offset: [0.2, 0]}"))), bodies = Table(rows.Select(r => (r.id, "{size: [0.7, 0.34]}")));
        return $"name: {name}\nfrom: {Folder}{(isHero ? "hero" : "fish")}.prefab\nset:\n  $root.{Names}PRBaseFish:\n    _ColliderSizeDic: {bodies}\n    _detectBoxSizeDic: {mouths}\n    _SkeletonSizeDic: {looks}\n";
    }

    /// <summary>The hand shows the first move.</summary>
    static string Lesson(RopeBoard board, RopePuzzle.State move)
    {
        Vector2 from = board.pegs[move.from] * Scale, to = board.pegs[move.to] * Scale;
        return FormattableString.Invariant($"""
            name: Lesson
            layer: UI
            scale: [{1 / Scale}, {1 / Scale}, 1]
            size: [1080, 1920]
            components: [{"{"}type: Canvas, mode: World, sortingOrder: 5{"}"}, {"{"}type: {Names}PullRopeTut{"}"}]
            children:
              - {"{"}from: riveradazo/common/drag.prefab, at: [{from.x}, {from.y}], set: {"{"}$root.TweenPlayer: {"{"}to: [{to.x}, {to.y}, 0]{"}}}"}

            """);
    }

    static IEnumerable<Vector2> Cells(WallPiece piece) =>
        Enumerable.Range(0, piece.width).Select(i => piece.place + (piece.type == "lr" ? Vector2.right : Vector2.up) * ((i - (piece.width - 1) / 2f) * Step));

    string Level(int number, RopeBoard board)
    {
        var text = new StringBuilder();
        void Add(string line) => text.Append("  - ").Append(line).Append('\n');
        List<string> marks = [], places = [], pegs = [];

        Add("{name: water, children: [");
        var walls = new Walls(board.channels);
        var chance = new System.Random(number);
        WallPiece[] pieces = [.. walls.Find(run => run.Divide(chance.Next))];
        foreach (Vector2 p in walls.points.Distinct()) text.Append($"      {{name: water, {At(p)}, components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png$water, sortingOrder: -20}}]}},\n");
        text.Append("    ]}\n");
        Add("{name: walls, children: [");
        HashSet<Vector2> cells = [.. pieces.Where(piece => piece.height == 1).SelectMany(Cells)];
        foreach (WallPiece piece in pieces)
        {
            int filled = piece.width > 1 ? 0 : FishRopesSprites.Bends.Where(bend => piece.type.Contains(bend.above) && piece.type.Contains(bend.beside) &&
                cells.Contains(piece.place + new Vector2(bend.beside == 'l' ? -Step : Step, bend.above == 'd' ? -Step : Step))).Sum(bend => bend.number);
            string picture = piece.height == 1 ? new FishRopesSprites.Wall(piece.type, piece.width, 1 + chance.Next(2), filled).name : piece.skin + "_1";
            text.Append($"      {{name: wall, {At(piece.place)}, components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png${picture}, sortingOrder: {(piece.order ?? 8) - 20}}}]}},\n");
        }
        text.Append("    ]}\n");
        foreach (Vector2 p in board.points) Add($"{{name: point, {At(p)}, components: [{{type: {Names}PRPathNode}}]}}");

        void Place(string type, Vector2 at)
        {
            Add($"{{id: place{places.Count}, name: {type}, {At(at)}, components: [{{type: {Names}PRPlaces, PlaceType: {type}}}]}}");
            places.Add($"$place{places.Count}.{Names}PRPlaces");
        }
        Place("Start", board.start);
        if (board.exit is { } exit)
        {
            Place("End", exit);
            Add($"{{from: {Folder}exit.prefab, {At(exit)}}}");
        }
        foreach (Vector2 gate in board.bossPlaces) Place("Boss", gate);

        foreach (Vector2 p in board.pegs)
        {
            Add($"{{id: peg{pegs.Count}, from: {Folder}peg.prefab, {At(p)}}}");
            pegs.Add($"$peg{pegs.Count}.{Names}PRSingleNode");
        }
        foreach ((int i, (Vector2 from, Vector2 to)) in board.ropes.Index())
        {
            string hue = ropeHues[i % ropeHues.Length];
            Add($"{{from: {Folder}rope.prefab, set: {{$first: {{{At(from)}}}, $second: {{{At(to)}}}, $line.LineRenderer: {{startColor: \"{hue}\", endColor: \"{hue}\"}}, $knot1.SpriteRenderer: {{color: \"{hue}\"}}, $knot2.SpriteRenderer: {{color: \"{hue}\"}}}}}}");
        }
        foreach (RopeBoard.Thing thing in board.things)
        {
            string at = At(thing.place);
            if (thing.pickup is { } pickup)
            {
                bool isSum = pickup.type == AddItemType.Add;
                Add($"{{from: riveradazo/zadedud/pickup.prefab, {at}, scale: [0.5, 0.5, 1], set: {{$root.{Names}BubbleAddItem: {{this.type: {pickup.type}, Count: {pickup.count}}}{(isSum ? "" : ", $ball.SpriteRenderer: {color: \"#f37fae\"}")}}}}}");
                continue;
            }
            int id = Enemy(thing.kind, thing.fight, thing.type == FishType.Boss);
            string more = "", ends = "";
            if (thing.type == FishType.Hurting)
            {
                Add($"{{id: sight{marks.Count}, name: sight, {At(thing.goals[0])}, components: [{{type: {Names}PRPlace}}]}}");
                more = $", detectEnd: $sight{marks.Count}.{Names}PRPlace";
            }
            if (thing.type == FishType.Patrol)
                ends = ", children: [" + string.Join(", ", thing.goals.Select((goal, i) => $"{{name: {(i == 0 ? "Start" : "End")}, {At(goal - thing.place)}, components: [{{type: {Names}PRPatrolPlace, PatrolPlaceType: {(i == 0 ? "Start" : "End")}}}]}}")) + "]";
            Add($"{{id: mark{marks.Count}, name: mark, {at}, turn: [0, {(thing.place.x > 0 && ends.Length == 0 ? 180 : 0)}, 0], components: [{{type: {Names}BubblePlaceHolder, this.Type: {thing.type}, id: {id}{more}}}]{ends}}}");
            marks.Add($"$mark{marks.Count}.{Names}BubblePlaceHolder");
        }
        return $"name: Level {number}\ncomponents: [{{type: {Names}PRLevel, levelPrefix: level, levelIndex: {number}, enemyGroup: $group.Transform, PathFinder: $way.{Names}PRPathFinder, " +
            $"enemyPlaceList: [{string.Join(", ", marks)}], placesList: [{string.Join(", ", places)}], nodesList: [{string.Join(", ", pegs)}]}}]\n" +
            $"children:\n  - {{id: group, name: group}}\n  - {{id: way, name: way, components: [{{type: {Names}PRPathFinder}}]}}\n" + text;
    }
}
