/*
 * Turns the lines of each level map into the text of a prefab. Level first reads deep, which moves
 * the camp and the field's lower end, then sends each line through a switch that appends entries
 * to separate builders for blocks, foes, soldiers, holes and camps. One template joins them at the
 * end, so the order of lines matters only among entries of the same builder. Rows works out where
 * a crowd stands, and At writes pairs of numbers.
 */
using System.Globalization;
using System.Text;

namespace Art;

/// <summary>
/// Builds the fields from "levels.map", in pixels; x is 0 in the middle. A line names a thing, where its middle lies, and its own
/// numbers: "gate 0 -400 *3" multiplies, "gate 0 -400 -3" takes three soldiers, "rock" has a width and a height, "gear" the length of
/// its slot, "thorns" how many stand in a row, "nest" the width of its hole and how many foes wait there. "soldiers" stand in the
/// camp, at some x, and "yard" foes in the castle. "deep" is how much farther it is than a screen. Strokes that win are written
/// after "dig", for the tests.
/// </summary>
sealed class CastleRaidLevels : Generator
{
    const string Folder = "riveradazo/castleraid/", Own = "CastleRaid.";

    /// <summary>The castle's wall, its yard, and the lower edge of the grass where a field is no longer than the screen. Nothing is played higher, or blocks would hide it.</summary>
    const int WallFoot = 380, YardFoot = 100, CampTop = -1060, CampHeight = 230, SkyTop = 560, FenceHeight = 90;
    const int Width = 1080, YardWidth = 920, Between = 46;

    /// <summary>As many as fit through what a finger digs.</summary>
    const int Abreast = 3;

    public override IEnumerable<GeneratedFile> Make()
    {
        MapLevels maps = LevelMaps(Folder);
        for (int i = 0; i < maps.Length; i++)
            yield return new GeneratedFile(Folder + "prefab/drawthenarmy/pass/hcjt_" + (i + 1) + ".prefab", Level(i + 1, maps[i]));
    }

    /// <summary>
    /// The invariant culture matters: with a decimal comma, [1,5, 2] would read as three numbers.
    /// </summary>
    static string At(float x, float y) => FormattableString.Invariant($"[{x:0.###}, {y:0.###}]");

    static string Level(int number, string[] lines)
    {
        // The template takes each builder as it stands, so every entry must bring its own
        // indentation and end with a line break.
        var (blocks, foes, soldiers, holes, camps) = (new StringBuilder(), new StringBuilder(), new StringBuilder(), new StringBuilder(), new StringBuilder());
        // Holds unless the map has a hint line, which puts in a DigLesson that leaves fromStart
        // unset.
        var lesson = $"  - {{type: {Own}DigLesson, fromStart: false}}\n";
        // Read before the loop, because soldiers need it wherever deep stands in the map. A deep
        // of 500 puts the camp's top at -1560, and the grass becomes 500 longer.
        int campTop = CampTop - (int)Named(lines, "deep");

        // The depth is the indentation: 6 for an entry in one of the level's lists, 10 for a foe,
        // which is a child of its group. What more holds lands inside the braces, so it begins
        // with a comma.
        void Add(StringBuilder into, string template, float x, float y, string more = "", int depth = 6) =>
            into.Append(CultureInfo.InvariantCulture, $"{new string(' ', depth)}- {{from: {Folder}{template}.prefab, at: [{x:0.###}, {y:0.###}, 0]{more}}}\n");

        void Hole(float x, float y, float width) => holes.Append($"      - {{name: hole, at: {At(x, y)}, components: [{{type: {Own}GrassHoleConfig, Radius: {width}}}]}}\n");

        // The places count from the group's middle, not from the field's.
        void Group(float x, float y, float width, float height, IEnumerable<(float x, float y)> places)
        {
            foes.Append($"      - name: group\n        at: {At(x, y)}\n        components: [{{type: {Own}GrassEnemyGroup, EnemyGroupMain: true}}, {{type: BoxCollider2D, isTrigger: true, size: {At(width, height)}}}]\n        children:\n");
            foreach ((float left, float up) in places) Add(foes, "foe", left, up, depth: 10);
        }

        foreach (string line in lines)
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // A number that the line leaves out becomes otherwise: thorns without a count is one,
            // a gate without a width is 220.
            float N(int i, float otherwise = 0) => i < words.Length ? float.Parse(words[i], CultureInfo.InvariantCulture) : otherwise;
            switch (words[0])
            {
                // By now deep has been read, and dig is for the tests. A note needs a space after
                // #, or its first word is unknown and throws.
                case "#" or "deep" or "dig": break;
                case "hint": lesson = $"  - {{type: {Own}DigLesson}}\n"; break;
                case "soldiers":
                    // Without deep, "soldiers 5 0" puts three at y -1100 and two behind them at
                    // -1146.
                    foreach ((float x, float y) in Rows((int)N(1), Abreast)) Add(soldiers, "soldier", N(2) + x, campTop - 40 - y);
                    camps.Append($"      - {{from: {Folder}corral.prefab, at: {At(N(2), campTop - 116)}}}\n");
                    break;
                case "yard":
                {
                    // The whole yard wakes together, whoever comes in. They stand along the wall, so that they arrive one after the other.
                    float middle = (WallFoot + YardFoot) / 2f;
                    // A third, rounded up, so there are at most three rows: 20 foes stand 7, 7 and
                    // 6. The least of 5 also keeps row - 1 above 0 for the division below.
                    int row = Math.Max(5, ((int)N(1) + 2) / 3);
                    // Stretches the rows until a full one spans YardWidth: with 5 in a row, the
                    // outer place -92 becomes -92 * 920 / 4 / 46 = -460.
                    Group(0, middle + 12, Width, WallFoot - YardFoot - 30, Rows((int)N(1), row).Select(p => (p.x * YardWidth / (row - 1) / Between, WallFoot - 70 - p.y - middle - 12)));
                    break;
                }
                case "nest":
                    Hole(N(1), N(2), N(3));
                    // As many abreast as fit in 70 percent of the hole: a width of 200 gives 140 /
                    // 46, so 3. Max keeps a narrow hole at 1, since Rows divides by it.
                    Group(N(1), N(2), N(3) * 0.8f, N(3) * 0.8f, Rows((int)N(4), Math.Max(1, (int)(N(3) * 0.7f / Between))).Select(p => (p.x, 20 - p.y)));
                    break;
                case "hole": Hole(N(1), N(2), N(3)); break;
                case "gate":
                {
                    // The sign only chooses the template, and the number goes on without it: -3 is
                    // a toll with num 3, *3 a gate with num 3.
                    bool takes = words[3][0] == '-';
                    Add(blocks, takes ? "toll" : "gate", N(1), N(2), $", set: {{$root.{Own}DrawThenArmyChangeNum: {{num: {words[3][1..]}, pos: {At(N(1), N(2))}, size: {At(N(4, 220), 84)}}}}}");
                    break;
                }
                case "sleeper":
                    // Whoever joins must not stand in the grass.
                    Hole(N(1), N(2), 110);
                    Add(blocks, "sleeper", N(1), N(2));
                    break;
                case "thorns":
                    // Centres the row on x: three stand at -92, 0 and 92 from it, two at -46 and
                    // 46.
                    for (int i = 0; i < N(3, 1); i++) Add(blocks, "thorns", N(1) + (i - (N(3, 1) - 1) / 2) * 92, N(2));
                    break;
                // The entry stays at 0, 0 and pos places the rock. Its x is the left edge, so a
                // middle of 100 and a width of 200 give 0.
                case "rock": Add(blocks, "rock", 0, 0, $", set: {{$root.{Own}DrawThenArmyPlant: {{pos: {At(N(1) - N(3) / 2, N(2))}, size: {At(N(3), N(4))}}}}}"); break;
                case "gear": Add(blocks, "gear", N(1), N(2), $", set: {{$root.{Own}DTAGear: {{Pos: {At(N(1), N(2))}, Size: {At(60, N(3))}}}}}"); break;
                case "stick": Add(blocks, "stick", N(1), N(2)); break;
                default: throw new InvalidOperationException($"level {number} of the digging army: what is '{words[0]}'?");
            }
        }

        // Without deep the camp ends at -1290 and the view at -1360. The camera sees 960 up and
        // down, so from -400 it reaches exactly to SkyTop, 560.
        int campFoot = campTop - CampHeight, lowest = campFoot - FenceHeight + 20;
        float grassMiddle = (YardFoot + campTop) / 2f, fieldMiddle = (WallFoot + campFoot) / 2f;
        string Sprite(string name, string size, string more = "") => $"{{type: SpriteRenderer, sprite: {Folder}{name}, {more}size: {size}}}";
        return $$"""
            name: Level {{number}}
            components:
              - {type: {{Own}}DrawThenArmyMain, camera: $camera.Camera, basicRoot: $basic.Transform, blockRoot: $blocks.Transform, topBlockRoot: $top.Transform, sodiersRoot: $soldiers.Transform, enemyRoot: $foes.Transform, gameController: $root.{{Own}}GrassGameController}
              - {type: {{Own}}GrassGameController, MainCamera: $camera.Camera, SodierPrefab: {{Folder}}soldier.prefab}
              - {type: {{Own}}GrassInitDigHole}
            {{lesson}}children:
              - id: camera
                name: camera
                tag: MainCamera
                at: {{At(0, lowest + 960)}}
                components:
                  - {type: Camera, orthographic: true, orthographicSize: 960, nearClipPlane: -100, farClipPlane: 100, clearFlags: Color, backgroundColor: "#7fcf5a", cullingMask: [Default, Water]}
                  - {type: {{Own}}DTACameraFollow, minPos: {{At(-Width / 2, lowest)}}, maxPos: {{At(Width / 2, SkyTop)}}, damping: 0.7}
              - id: basic
                name: ground
                components: [{type: SpriteRenderer}]
                children:
                  - name: road
                    at: {{At(0, campFoot)}}
                    components: [{type: {{Own}}DrawThenArmyRoad, roadSprite: $road.SpriteRenderer, RoadSize: {{At(Width, WallFoot - campFoot)}} }]
                    children: [{id: road, name: earth, components: [{type: SpriteRenderer, sprite: {{Folder}}meadow.png$meadow, drawing: Sliced, materials: [{{Folder}}earth.mat]}]}]
                  - {name: yard, at: {{At(0, (WallFoot + YardFoot) / 2f - 5)}}, components: [{{Sprite("yard.png$yard", At(Width, 290), "drawing: Sliced, ")}}]}
                  - name: sides
                    at: {{At(-Width / 2, fieldMiddle)}}
                    components: [{type: {{Own}}DrawThenArmyRoadSide, roadSideLeftSprite: $above.SpriteRenderer, roadSideRightSprite: $below.SpriteRenderer, roadSideLeftEdgeCollider2D: $above.EdgeCollider2D, roadSideRightEdgeCollider2D: $below.EdgeCollider2D, roadLeftSpritePath: wall.png, roadRightSpritePath: fence.png, roadSize: {{At(Width, WallFoot - campFoot)}} }]
                    children:
                      - {id: above, name: wall, components: [{{Sprite("wall.png$wall", At(Width, 200), "drawing: Sliced, ")}}, {type: EdgeCollider2D}]}
                      - {id: below, name: fence, components: [{{Sprite("fence.png$fence", At(Width, FenceHeight), "drawing: Sliced, ")}}, {type: EdgeCollider2D}]}
                  - {name: banner, at: [-225, 450], components: [{{Sprite("sprites.png$banner", At(74, 140), "drawing: Sliced, ")}}]}
                  - {name: banner, at: [225, 450], components: [{{Sprite("sprites.png$banner", At(74, 140), "drawing: Sliced, ")}}]}
                  - {from: {{Folder}}camp.prefab, at: {{At(0, campTop)}} }
                  - {name: side, at: {{At(-Width / 2 - 50, fieldMiddle)}}, components: [{type: BoxCollider2D, size: {{At(100, WallFoot - campFoot + 400)}} }]}
                  - {name: side, at: {{At(Width / 2 + 50, fieldMiddle)}}, components: [{type: BoxCollider2D, size: {{At(100, WallFoot - campFoot + 400)}} }]}
                  - from: {{Folder}}grass.prefab
                    at: {{At(0, grassMiddle)}}
                    set: {$root.{{Own}}GrassEntity: {Size: {{At(Width, YardFoot - campTop)}} } }
            {{camps}}{{holes}}  - id: blocks
                name: blocks
                components: [{type: SpriteRenderer}]
                children:
                  - {name: none}
            {{blocks}}  - {id: top, name: top, components: [{type: SpriteRenderer}]}
              - id: soldiers
                name: soldiers
                components: [{type: SpriteRenderer}]
                children:
            {{soldiers}}  - id: foes
                name: foes
                components: [{type: SpriteRenderer}]
                children:
            {{foes}}  - {from: {{Folder}}show.prefab}
              - {from: {{Folder}}hud.prefab}

            """;
    }

    /// <summary>
    /// The space after the word keeps longer words out. The first match counts, and without one the
    /// result is 0.
    /// </summary>
    static float Named(string[] lines, string word) => lines.Where(l => l.StartsWith(word + " ", StringComparison.Ordinal)).Select(l => float.Parse(l[(word.Length + 1)..], CultureInfo.InvariantCulture)).FirstOrDefault();

    /// <summary>Places side by side, in rows that begin above.</summary>
    static IEnumerable<(float x, float y)> Rows(int count, int row)
    {
        for (int i = 0; i < count; i++)
        {
            // A shorter last row is centred for itself: 5 in rows of 3 gives x -46, 0, 46 and then
            // -23, 23. As y grows with each row, callers subtract it to go down.
            int inRow = Math.Min(row, count - i / row * row);
            yield return ((i % row - (inRow - 1) / 2f) * Between, i / row * Between);
        }
    }
}
