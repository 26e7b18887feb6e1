using System.Globalization;
using System.Text;
using Engine;
using SkiaSharp;

namespace Art;

/// <summary>
/// Builds the hunt from "levels.map". The first line of a level names the boss, which share of the best possible number he has, and by what all
/// numbers are multiplied. Then comes who and what the letters are: a fish with its number, "fry 4" for so many little ones, "+20", "x2" or
/// "magnet". Numbers in one column are gates, of which the player gets one. "o" is a wall of bubbles; a capital letter hides in one.
/// </summary>
public sealed class FishHuntLevels() : FishLevels(Folder, 0)
{
    const string Folder = "riveradazo/zadedud/fishhunt/", Names = "RiveraDazo.ZadeDud.", Hunt = Names + "EatFish.", Relays = "RiveraDazo.Kits.Vorrik.MonoFunc.VorqFunc_OnTrigger";

    /// <summary>A cell is so wide and high. The player begins so far before the first one, and the boss waits behind the last one.</summary>
    const float Cell = 2, ToFirst = 7, ToBoss = 9;

    /// <summary>Where the boss is. The camera goes no further than 80: so it shows both when it looks at him.</summary>
    const float End = 83.5f;

    /// <summary>The score lies over the top of the sea.</summary>
    const float Lower = 0.8f;
    const int Bubbles = 19;

    /// <summary>The player's family. The further the first stage is from it, the more the camera shows, and the further he pulls when he grows.</summary>
    const int Hero = 1000, FirstStage = 1004, HeroSpeed = 1100, FirstEnemy = 2000, FirstSkin = 3001;

    /// <summary>What he grows through: his look and size, and the numbers with which he begins and leaves it.</summary>
    static readonly (string skin, Fish look, float size, int begins, int leaves)[] stages =
    [
        ("hero1", Fish.Small, 1.8f, 2, 12), ("hero2", Fish.Clown, 1.95f, 12, 45), ("hero3", Fish.Puffer, 1.9f, 45, 150), ("hero4", Fish.Angler, 2.1f, 150, 500), ("hero5", Fish.Shark, 1.95f, 500, 0),
    ];

    /// <summary>How large, how quick, and how far it sees a smaller player; 0 for those that never hunt.</summary>
    static readonly Dictionary<string, (Fish look, float size, int speed, float sight)> kinds = new()
    {
        ["minnow"] = (Fish.Small, 1.45f, 50, 0), ["clown"] = (Fish.Clown, 1.6f, 60, 0), ["tang"] = (Fish.Tang, 1.65f, 70, 0), ["puffer"] = (Fish.Puffer, 1.75f, 50, 0),
        ["barracuda"] = (Fish.Barracuda, 1.65f, 90, 6), ["angler"] = (Fish.Angler, 2, 50, 5.5f), ["shark"] = (Fish.Shark, 2, 80, 7), ["whale"] = (Fish.Whale, 1.6f, 25, 0),
    };

    /// <summary>A boss is so much larger.</summary>
    const float Grand = 1.4f;

    sealed record Family(int id, string kind, int fight, bool isBoss);

    readonly List<Family> families = [];

    int Enemy(string kind, int fight, bool isBoss = false)
    {
        Known(kinds, kind);
        Family known = families.Find(f => f.kind == kind && f.fight == fight && f.isBoss == isBoss);
        if (known is null) families.Add(known = new Family(FirstEnemy + 10 * families.Count, kind, fight, isBoss));
        return known.id;
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels levels = LevelMaps(Folder);
        var factors = new List<int>();
        foreach ((int i, string[] level) in levels.Index())
        {
            string[] head = level[0].Split(' ');
            factors.Add(head.Length > 2 ? int.Parse(head[2].TrimStart('x'), CultureInfo.InvariantCulture) : 1);
            yield return Text("level" + (i + 1) + ".prefab", Level(i + 1, head, level));
        }
        int[] numbers = [.. Enumerable.Range(1, levels.Length)];
        string[] skins = [.. kinds.Keys];
        yield return MainTable(numbers);
        yield return Text("levels.csv", "By what the numbers are multiplied\nrow,level,factor\n" + string.Concat(numbers.Select(n => $"{n},{n},{factors[n - 1]}\n")));
        yield return Text("fish.csv", "How each family grows\nfamily,stage,begins,leaves,next,percent,speed,body\n" +
            string.Concat(stages.Select((s, i) => $"{Hero},{FirstStage + i},{s.begins},{s.leaves},{(s.leaves > 0 ? FirstStage + i + 1 : 0)},100,{HeroSpeed},{2001 + i}\n")) +
            string.Concat(families.Select(f => $"{f.id},{f.id + 1},{f.fight},0,0,{kinds[f.kind].size * (f.isBoss ? Grand : 1) * 100:0},{kinds[f.kind].speed},{FirstSkin + Array.IndexOf(skins, f.kind)}\n")));
        yield return Text("levels.prefab", $"""
            name: Levels
            components:
              - type: {Hunt}EatFishLevelMgr
                levels: {LevelTable(numbers)}
              - type: {Hunt}EatFishConfigMgr
                LevelCfgTextRefer: {Asset("levels.csv")}
                EatFishCfgTextRefer: {Asset("fish.csv")}
                EatFishLevelCfgTextRefer: {Asset("levels.csv")}
                FishList: [{string.Join(", ", families.Where(f => !f.isBoss).Select(f => Folder + "fish" + f.id + ".prefab"))}]
              - type: {Names}FishSuitCache
                SkeletonMecanimcDic: {Table(stages.Select((s, i) => (2001 + i, "riveradazo/zadedud/fish/" + s.skin + ".prefab")).Concat(skins.Select((s, i) => (FirstSkin + i, "riveradazo/zadedud/fish/" + s + ".prefab"))))}

            """);
        yield return Text("player.prefab", Player());
        foreach (Family family in families) yield return Text("fish" + family.id + ".prefab", EnemyTemplate(family));
    }

    /// <summary>From its outline, in metres.</summary>
    static SKRect Body(Fish look)
    {
        using SKPath outline = SKPath.ParseSvgPathData(look.Body);
        SKRect body = outline.TightBounds;
        return new SKRect(body.Left / 100, -body.Bottom / 100, body.Right / 100, -body.Top / 100);
    }

    static string Capsule(SKRect b, bool isTrigger) =>
        FormattableString.Invariant($"{{type: CapsuleCollider2D, lying: true, isTrigger: {(isTrigger ? "true" : "false")}, size: [{b.Width * 0.88f:0.##}, {b.Height * 0.8f:0.##}], offset: [{b.MidX:0.##}, {b.MidY:0.##}]}}");

    /// <summary>A box before the fish; whatever has this name bites, and is not bitten.</summary>
    static string Mouth(string id, float from, float to, float height) =>
        FormattableString.Invariant($"{{id: {id}, name: moutht1, layer: L13, at: [{(from + to) / 2:0.##}, 0, 0], components: [{{type: BoxCollider2D, isTrigger: true, size: [{to - from:0.##}, {height:0.##}]}}, {{type: {Relays}Enter2D}}]}}");

    static string Player()
    {
        var text = new StringBuilder();
        foreach ((int i, var stage) in stages.Index())
        {
            SKRect body = Body(stage.look);
            text.Append(FormattableString.Invariant($"  - id: stage{i}\n    name: stage\n    layer: L13\n    tag: Rainbow\n    scale: [{stage.size}, {stage.size}, 1]\n    components: [{Capsule(body, false)}]\n    children:\n"));
            // He stops a little before the place that was tapped: his mouth reaches that far.
            text.Append("      - ").Append(Mouth("bite" + i, body.Right * 0.4f, body.Right + 0.65f, body.Height * 1.1f)).Append('\n');
            text.Append("      - ").Append(Mouth("near" + i, body.Right * 0.4f, body.Right + 1.8f, body.Height * 2)).Append('\n');
        }
        string looks = string.Join(", ", stages.Select((_, i) => $"{{id: {FirstStage + i}, goLeve: $stage{i}, eatTrigger2D: $bite{i}.{Relays}Enter2D, preEatTrigger2D: $near{i}.{Relays}Enter2D}}"));
        return $"name: Player\nlayer: L13\ncomponents:\n  - {{type: Body2D, kind: Kinematic}}\n  - {{type: {Hunt}CEatFishFish, this.FishType: Player, groupId: {Hero}, fightFollowGo: riveradazo/zadedud/number.prefab, listLevel: [{looks}]}}\nchildren:\n{text}";
    }

    static string EnemyTemplate(Family family)
    {
        (Fish look, _, _, float sight) = kinds[family.kind];
        SKRect body = Body(look);
        bool hunts = sight > 0 && !family.isBoss;
        string seeing = hunts ? $", serachTriggerEnter2D: $sight.{Relays}Enter2D, serachTriggerExit2D: $sight.{Relays}Exit2D, gantanhao: $mark.SpriteRenderer" : "";
        string text = $"name: {family.kind} {family.fight}\nlayer: L13\ncomponents:\n  - {{type: Body2D, kind: Kinematic}}\n  - {Capsule(body, true)}\n" +
            $"  - {{type: {Hunt}CEatFishFish, this.FishType: {(family.isBoss ? "Boss" : "NormalEnemy")}, groupId: {family.id}, fightFollowGo: riveradazo/zadedud/number.prefab, listLevel: [{{id: {family.id + 1}, goLeve: $stage, eatTrigger2D: $bite.{Relays}Enter2D}}]}}\n" +
            $"  - {{type: {Hunt}CEatFishAI, fish: $root.{Hunt}CEatFishFish{seeing}}}\nchildren:\n" +
            $"  - id: stage\n    name: stage\n    layer: L13\n    children:\n      - {Mouth("bite", body.Right * 0.4f, body.Right + 0.2f, body.Height * 0.9f)}\n";
        // What it sees is told in units of the world, whatever its size.
        if (hunts)
            text += FormattableString.Invariant($"  - {{id: sight, name: SearchRange, layer: L13, components: [{{type: CircleCollider2D, isTrigger: true, radius: {sight / kinds[family.kind].size:0.##}}}, {{type: {Relays}Enter2D}}, {{type: {Relays}Exit2D}}]}}\n") +
                FormattableString.Invariant($"  - {{id: mark, name: mark, active: false, at: [0.2, {body.Bottom + 0.7f:0.##}, 0], components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png$mark, color: \"#ffffff00\", sortingLayer: Top, sortingOrder: 50}}]}}\n");
        return text;
    }

    string Level(int number, string[] head, string[] level)
    {
        string[] sea = [.. level.Where((row, i) => i > 0 && !row.Contains(' '))];
        Dictionary<char, string[]> things = level.Skip(1).Where(row => row.Contains(' ')).ToDictionary(row => row[0], row => row[2..].Split(' '));
        int best = new HuntRules(sea, things, stages[0].begins).Best();
        int boss = (int)MathF.Round(best * float.Parse(head[1], CultureInfo.InvariantCulture));
        var text = new StringBuilder();
        int walls = 0;
        float left = End - ToBoss - sea[0].Length * Cell;
        float High(float row) => ((sea.Length - 1) / 2f - row) * Cell - Lower;
        static string At(float x, float y) => FormattableString.Invariant($"at: [{x:0.##}, {y:0.##}, 0]");
        void Add(string line) => text.Append("  - ").Append(line).Append('\n');

        // The lesson shows the second fish and those after it. The first one would only be in the way: there it stands last.
        int end = sea[0].Length - 1;
        foreach (int column in Enumerable.Range(0, end).Prepend(end))
        {
            float x = left + column * Cell;
            var gates = new List<(float y, string sign)>();
            for (int row = 0; row < sea.Length; row++)
            {
                char sign = sea[row][column];
                if (sign is '.' or 'o') continue;
                if (!things.TryGetValue(char.ToLowerInvariant(sign), out string[] thing)) throw new FormatException($"'{sign}' is told nowhere above the map");
                float y = High(row);
                if (thing[0][0] is '+' or 'x') gates.Add((y, thing[0]));
                else if (thing[0] == "magnet") Add($"{{from: {Folder}magnet.prefab, {At(x, y)}}}");
                else if (thing[0] == "fry") Shoal(x, y, Whole(thing[1]));
                else Add($"{{name: point, {At(x, y)}, turn: [0, 180, 0], components: [{{type: {Hunt}CSpawnEnemy, id: {Enemy(thing[0], Whole(thing[1]))}}}]}}");
            }
            Gates(x, gates);
            for (int from = 0, to; from < sea.Length; from = to + 1)
            {
                for (to = from; to < sea.Length && (sea[to][column] == 'o' || char.IsUpper(sea[to][column])); to++) ;
                if (to > from) Wall(x, High((from + to - 1) / 2f), to - from);
            }
        }
        Add($"{{from: {Folder}fish{Enemy(head[0], boss, true)}.prefab, {At(End, 0)}, turn: [0, 180, 0]}}");
        return $"name: Level {number}\ncomponents: [{{type: {Hunt}EatFishVorqLevel, levelPrefix: level, levelIndex: {number}}}]\nchildren:\n  - {{from: {Folder}player.prefab, {At(left - ToFirst, 0)}}}\n" + text;

        static int Whole(string word) => int.Parse(word, CultureInfo.InvariantCulture);

        void Shoal(float x, float y, int count)
        {
            for (int i = 0; i < count; i++)
            {
                (float s, float c) = MathF.SinCos(i * 2.4f);
                float far = 0.36f * MathF.Sqrt(i);
                Add($"{{from: {Folder}fry.prefab, {At(x + c * far * 2.1f, y + s * far * 1.6f)}}}");
            }
        }

        void Gates(float x, List<(float y, string sign)> gates)
        {
            if (gates.Count == 0) return;
            float top = gates[0].y, bottom = gates[^1].y;
            text.Append($"  - name: gates\n    {At(x, (top + bottom) / 2)}\n    components: [{{type: {Hunt}CGates}}]\n    children:\n");
            foreach ((float y, string sign) in gates)
                text.Append($"      - {{from: {Folder}gate.prefab, {At(0, y - (top + bottom) / 2)}, set: {{$root.{Hunt}CEatFishGrade: {{gradeType: {(sign[0] == '+' ? "GradeJia" : "GradeChen")}, gradeValue: {Whole(sign[1..])}}}{(sign[0] == '+' ? "" : ", $ball.SpriteRenderer: {color: \"#f37fae\"}")}}}}}\n");
            if (top > bottom) text.Append(FormattableString.Invariant($"      - {{name: beads, components: [{{type: SpriteRenderer, sprite: {Folder}sprites.png$beads, drawing: Tiled, size: [0.2, {top - bottom - 1.6f:0.##}], sortingOrder: 4}}]}}\n"));
        }

        void Wall(float x, float y, int cells)
        {
            float high = cells * Cell / 2, wide = 0.85f;
            text.Append(FormattableString.Invariant($"  - {{from: {Folder}wall.prefab, {At(x, y)}, set: {{$root.Spline: {{points: [[{-wide}, {-high}, 0], [{-wide}, {high}, 0], [{wide}, {high}, 0], [{wide}, {-high}, 0]]}}, $root.BoxCollider2D: {{size: [{wide * 2 + 2.5f}, {high * 2 + 2}]}}, $root.{Names}BubbleGenBubble: {{rndSeed: {number * 100 + walls++}, genCount: {cells * Bubbles}}}}}}}\n"));
        }
    }
}
