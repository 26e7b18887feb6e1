using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// The levels of both games from their "levels.map", a metre for each sign. "#" is solid and "H" the hero, whose feet are where each
/// level begins. Guards: k, a and b throw a knife, an axe and a boomerang, s has a sword, f his fists, d a shield, w walks with it, r
/// fires rockets, u does nothing. t is a turret that the nearest u serves. A boss stands at 1 and leaps to 2, 3 and so on.
/// Things: o a keg, m a mine, n one that floats to the next wall, c a crate, g and G a saw that runs sideways and upwards.
/// </summary>
sealed class TeleportLevels : Generator
{
    /// <summary>The camera sees past the bounds: so much ground lies there, in metres.</summary>
    const int Beside = 3, Beyond = 5;

    /// <summary>So many metres it sees from side to side. Bounds as wide as that keep it in the middle of a narrow level.</summary>
    const float Across = 10.65f;

    static readonly Dictionary<char, string> guards = new()
    {
        ['k'] = "enemyType: knife, enemyWeaponType: knife, skinType: 0", ['a'] = "enemyType: knife, enemyWeaponType: knife2, skinType: 1", ['b'] = "enemyType: knife, enemyWeaponType: boomerang, skinType: 4",
        ['s'] = "enemyType: sword, enemyWeaponType: sword, skinType: 2", ['f'] = "enemyType: unarmedfight, enemyWeaponType: unarmed, skinType: 5", ['d'] = "enemyType: shielder, enemyWeaponType: shielder, skinType: 3",
        ['w'] = "enemyType: shielder, enemyWeaponType: shielder, skinType: 3, canMove: true", ['r'] = "enemyType: rocket, enemyWeaponType: rocket, skinType: 2", ['u'] = "enemyType: unarmed, enemyWeaponType: unarmed, skinType: 5",
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (TeleportLook look in TeleportLook.all)
        {
            string[][] levels = [.. LevelMaps(look.folder)];
            for (int i = 0; i < levels.Length; i++)
            {
                int head = levels[i][0][0] is '#' or ' ' ? 0 : 1;
                string[] rows = levels[i][head..];
                yield return look.File($"prefab/level/l{i + 1}.mesh", Ground(look, rows, i));
                yield return look.File($"prefab/level/l{i + 1}.prefab", Level(look, rows, i + 1, head == 0 ? "" : levels[i][0]));
            }
            yield return look.File("prefab/npc/levelbase.prefab", Base(look, levels.Length));
        }
    }

    static (int x, int y) Hero(string[] rows)
    {
        for (int y = 0; y < rows.Length; y++)
            if (rows[y].IndexOf('H') is >= 0 and int x) return (x, y);
        throw new FormatException("'" + rows[0] + "' begins a level without a hero");
    }

    /// <summary>All solid rectangles, as left, bottom, width and height. Walls at the edge reach as far as one sees.</summary>
    static IEnumerable<(float x, float y, int wide, int high)> Solid(string[] rows)
    {
        (int hx, int hy) = Hero(rows);
        int last = rows.Length - 1, right = rows.Max(r => r.Length) - 1;
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(rows, c => c == '#'))
        {
            int left = x == 0 ? Beside : 0, more = x + wide - 1 == right ? Beside : 0, up = y == 0 ? Beyond : 0, down = y + deep - 1 == last ? Beyond : 0;
            yield return (x - hx - 0.5f - left, hy - (y + deep - 1) - down, wide + left + more, deep + up + down);
        }
    }

    static string Ground(TeleportLook look, string[] rows, int level)
    {
        var scenery = new TeleportScenery(look.isDusk, level);
        (int hx, int hy) = Hero(rows);
        int across = rows.Max(r => r.Length), last = rows.Length - 1;
        float left = -hx - 0.5f, bottom = hy - last, top = hy;
        scenery.Side(left - Beside, bottom - Beyond, Beside + 1, rows.Length + Beyond * 2);
        scenery.Side(left + across - 1, bottom - Beyond, Beside + 1, rows.Length + Beyond * 2);
        scenery.Floor(left + 1, bottom - Beyond, across - 2, Beyond + 1);
        scenery.Ceiling(left + 1, top, across - 2, Beyond + 1);
        string[] inner = [.. rows[1..^1].Select(row => row[1..^1])];
        foreach ((int x, int y, int wide, int deep) in MapCells.Cover(inner, c => c == '#')) scenery.Blocks(x + 1 + left, hy - (y + deep), wide, deep);
        // What one can stand on has a rim.
        for (int y = 1; y < rows.Length; y++)
            for (int start = 0, end; start < rows[y].Length; start = end)
            {
                bool isTop = IsTop(rows, start, y);
                for (end = start + 1; end < rows[y].Length && IsTop(rows, end, y) == isTop; end++) { }
                if (isTop) scenery.Rim((start + end - 1) / 2f - hx, hy - y + 1, end - start, isGround: y == rows.Length - 1);
            }
        return scenery.ToString();
    }

    static char At(string[] rows, int x, int y) => y >= 0 && y < rows.Length && x >= 0 && x < rows[y].Length ? rows[y][x] : '#';
    static bool IsTop(string[] rows, int x, int y) => At(rows, x, y) == '#' && At(rows, x, y - 1) != '#';

    static string Level(TeleportLook look, string[] rows, int level, string settings)
    {
        string kit = look.space + ".", folder = look.folder;
        (int hx, int hy) = Hero(rows);
        int wide = rows.Max(r => r.Length);
        var text = new StringBuilder($"name: Level{level}\ncomponents:\n  - {{type: MeshRenderer, mesh: {folder}prefab/level/l{level}.mesh, materials: [art/white.mat, {folder}cloud.mat]}}\n");
        if (look.isDusk) text.Append($"  - {{type: {kit}SetEnvironment, EnvironmentType: {(level - 1) / 3 % 6 + 1}}}\n");
        // The camera sees a little past them: less earth and clouds, and more of the level.
        text.Append(Invariant($"children:\n  - {{name: bounds, layer: Ignore Raycast, components: [{{type: BoxCollider, isTrigger: true, size: [{Math.Max(wide - 2, Across)}, {rows.Length - 4}, 1], center: [{(wide - 1) / 2f - hx}, {hy + 1 - rows.Length / 2f}, 0]}}, {{type: {kit}ColliderTag}}]}}\n"));
        foreach ((float x, float y, int w, int h) in Solid(rows))
            text.Append(Invariant($"  - {{name: wall, layer: L16, at: [{x + w / 2f}, {y + h / 2f}, 0], components: [{{type: BoxCollider, size: [{w}, {h}, 3], friction: 0.6}}]}}\n"));

        (char sign, int x, int y)[] things = [.. rows.SelectMany((row, y) => row.Select((sign, x) => (sign, x - hx, hy - y))).Where(t => t.sign is not ('#' or ' ' or '.' or 'H'))];
        // Numbered from the ground up: a lesson knows one by his number.
        int count = 0, guardsHere = things.Count(t => guards.ContainsKey(t.sign));
        foreach ((char sign, int x, int y) in things)
        {
            if (guards.TryGetValue(sign, out string values))
                text.Append(Invariant($"  - {{id: g{x + hx}_{y - hy + rows.Length}, name: EnemyA Root ({guardsHere - count++}), from: {folder}prefab/npc/enemy.prefab, at: [{x}, {y}, 0], turn: [0, {(x > 0 ? -90 : 90)}, 0], set: {{$root.{kit}EnemyBase: {{{values}}}}}}}\n"));
            else if (sign == '1')
            {
                string[] places = [.. things.Where(t => char.IsAsciiDigit(t.sign)).OrderBy(t => t.sign).Select(t => Invariant($"[{t.x}, {t.y}, 0]"))];
                string kind = settings.StartsWith("boss ", StringComparison.Ordinal) ? settings[5..] : "0";
                text.Append(Invariant($"  - {{name: Boss, from: {folder}prefab/npc/boss.prefab, at: [{x}, {y}, 0], turn: [0, {(x > 0 ? -90 : 90)}, 0], scale: [1.25, 1.25, 1.25], set: {{$root.{kit}EnemyBossBase: {{bossTpye: {kind}, allPosArray: [{string.Join(", ", places)}]}}, $root.{kit}EnemyBossStateMachine: {{healtlh: {places.Length}}}}}}}\n"));
            }
            else if (sign == 't')
            {
                (char sign, int x, int y) gunner = things.Where(t => t.sign == 'u').MinBy(t => Math.Abs(t.x - x) + Math.Abs(t.y - y));
                text.Append(Invariant($"  - {{from: {folder}props/turret.prefab, at: [{x}, {y}, 0], set: {{$root.{kit}Paotai: {{connectedEnemy: $g{gunner.x + hx}_{gunner.y - hy + rows.Length}.{kit}EnemyBase}}}}}}\n"));
            }
            else if (!char.IsAsciiDigit(sign)) text.Append(Thing(kit, folder, rows, sign, x, y, hx, hy));
        }
        return text.ToString();
    }

    static string Thing(string kit, string folder, string[] rows, char sign, int x, int y, int hx, int hy)
    {
        if (sign == 'n')
        {
            int to = x;
            while (At(rows, to + 1 + hx, hy - y) != '#') to++;
            return Invariant($"  - {{from: {folder}props/mine.prefab, at: [{x}, {y + 0.5f}, 0], set: {{$root.{kit}Bomb: {{canMove: true, moveLength: {to}, internalTime: {(to - x) * 0.9f}}}}}}}\n");
        }
        if (sign is 'g' or 'G')
            return Invariant($"  - {{from: {folder}props/saw.prefab, at: [{x}, {y + 0.5f}, 0], set: {{$root.{kit}Gear: {{moveLength: 3, internalTime: 1.6, isUpDown: {(sign == 'G' ? "true" : "false")}}}}}}}\n");
        string name = sign switch { 'o' => "keg", 'm' => "mine", 'c' => "crate", _ => throw new FormatException("'" + rows[hy - y] + "' has a sign without a meaning: " + sign) };
        return Invariant($"  - {{from: {folder}props/{name}.prefab, at: [{x}, {(sign == 'm' ? y + 0.5f : y)}, 0]}}\n");
    }

    static string Base(TeleportLook look, int levels)
    {
        string kit = look.space + ".", folder = look.folder;
        string List(int count, Func<int, string> path) => string.Join(", ", Enumerable.Range(0, count).Select(i => folder + path(i)));
        string levelList = look.isDusk ? "" : ", levelList: [" + List(levels, i => $"prefab/level/l{i + 1}.prefab") + "]";
        string[] sounds = ["0bgm", "01attack", "02beattacked", "03block", "04kill_01", "04kill_02", "04kill_03", "04kill_04", "05bang", "08lose", "09win", "10xiu", "11hitwall", "crack"];
        // The white arrow is seen before clouds, too.
        string rim = look.isDusk ? "" : ", {type: Outline, color: \"#293042a0\", distance: [3, -3]}";
        string arrows = !look.isDusk ? "" : """
                      - name: QzArrow
                        active: false
                        size: [60, 60]
                        turn: [0, 0, 37]
                        children:
                          - name: arrowPa
                            size: [60, 60]
                            children:
                              - name: arrows
                                size: [60, 60]
                                children:
                                  - {at: [0, 90], size: [54, 54], turn: [0, 0, 90], components: [{type: Image, sprite: art/kit.png$play, color: "#ffd27a", raycastTarget: false}]}
                                  - {at: [0, 150], size: [54, 54], turn: [0, 0, 90], components: [{type: Image, sprite: art/kit.png$play, color: "#ffd27a", raycastTarget: false}]}
                                  - {at: [0, 210], size: [54, 54], turn: [0, 0, 90], components: [{type: Image, sprite: art/kit.png$play, color: "#ffd27a", raycastTarget: false}]}
                                  - {name: ding, at: [0, 270], size: [54, 54], turn: [0, 0, 90], components: [{type: Image, sprite: art/kit.png$play, color: "#ffd27a", raycastTarget: false}]}
                      - {name: mask, active: false, size: [190, 190], components: [{type: Image, sprite: art/kit.png$ring, color: "#ffd27a", raycastTarget: false}, {type: TweenPlayer, kind: Scale, to: [1.2, 1.2, 1], seconds: 0.6, loops: -1, backAndForth: true, realTime: true}]}

            """;
        return $$"""
            name: LevelBase
            components:
              - {type: {{kit}}LevelEnter}
              - {type: SoundSource, playOnStart: false}
              - {type: {{kit}}AudioManager, aduioClipList: [{{string.Join(", ", sounds.Select(s => folder + "sounds/" + s + ".wav"))}}]}
              - {type: {{kit}}PlayerInput}
              - type: {{kit}}EnemyReferenceList
                LongWeaponList: [{{folder}}weapons/knife.prefab, {{folder}}weapons/axe.prefab, {{folder}}weapons/boomerang.prefab]
                grayMat: {{folder}}gray.mat
                knifeController: {{folder}}moves/knife.animator
                swordController: {{folder}}moves/sword.animator
                rocketController: {{folder}}moves/rocket.animator
                unarmAttackController: {{folder}}moves/fist.animator
                enemySkinList: [{{List(6, i => $"people/guard{i}.mesh")}}]
                bossWeaponList: [{{folder}}weapons/axe.prefab, {{folder}}weapons/missile.prefab, {{folder}}weapons/spark.prefab, {{folder}}weapons/seeker.prefab]
                enemyBossSkinList: [{{List(3, i => $"people/boss{i + 1}.mesh")}}]
              - type: {{kit}}GameManager
                gameCamera: $camera.Camera
                canvas: $screen.Canvas
                playerController: $hero.{{kit}}PlayerController
                camFollow: $camera.{{kit}}CamFollow
                gamePanel: $panel.{{kit}}GamePanel
                weaponCtrlList: [{{List(6, i => $"prefab/weapon/weapon{i}.prefab")}}]
                playerSkinList: [{{List(5, i => $"people/hero{i}.mesh")}}]{{levelList.Replace(", levelList", "\n    levelList")}}
            children:
              - id: camera
                name: camera
                tag: MainCamera
                at: [0, 5, -26]
                components:
                  - {type: Camera, fieldOfView: 40, {{(look.isDusk ? $"clearFlags: Sky, sky: {folder}sky.mat, farClipPlane: 260" : "clearFlags: Color, backgroundColor: \"#8fdcfa\"")}}}
                  - {type: {{kit}}CamFollow}
                  - {type: BetweenSteps}
                children: [{from: riveradazo/common/confetti.prefab, at: [0, 0, 12]}]
              - {from: {{folder}}env.prefab}
              - {name: feast, from: riveradazo/common/confetti.prefab, components: [{type: RiveraDazo.Kits.Teleport.WinFeast}]}
              - {id: hero, from: {{folder}}prefab/npc/hero.prefab, turn: [0, 90, 0], components: [{type: RiveraDazo.Kits.Teleport.AimFace, arrow: $arrow.{{kit}}TouchRotateUI}]}
              - id: screen
                from: riveradazo/common/screen.prefab
                children:
                  - id: panel
                    name: panel
                    layer: UI
                    anchors: [0, 0, 1, 1]
                    size: [0, 0]
                    components: [{type: {{kit}}GamePanel, lvText: $number.Label}]
                    children:
                      - {id: number, name: number, active: false, size: [100, 60], components: [{type: Label}]}
                      - name: NormalLevel
                        anchors: [0.5, 1]
                        at: [0, -190]
                        size: [900, 90]
                        children:
                          - name: row
                            size: [900, 90]
                            components: [{type: HorizontalLayout, childAlignment: MiddleCenter, spacing: 14}]
                            children:
                              - name: icon
                                size: [78, 78]
                                components: [{type: Image, sprite: {{folder}}sprites.png$guard, raycastTarget: false}]
                                children: [{name: mark, active: false, size: [84, 84], components: [{type: Image, sprite: art/kit.png$close, color: "#f14d4c", raycastTarget: false}]}]
                      - name: BossLevel
                        anchors: [0.5, 1]
                        at: [0, -190]
                        size: [900, 60]
                        children:
                          - name: row
                            size: [900, 60]
                            components: [{type: HorizontalLayout, childAlignment: MiddleCenter, spacing: 12}]
                            children:
                              - name: segment
                                size: [130, 44]
                                components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Sliced, color: "{{(look.isDusk ? "#aebbe880" : "#29304290")}}", raycastTarget: false}]
                                children: [{name: fill, size: [118, 32], components: [{type: Image, sprite: art/kit.png$pill, this.type: Filled, fillMethod: Horizontal, color: "#f14d4c", raycastTarget: false}]}]
            {{arrows}}          - id: arrow
                        name: arrow
                        layer: UI
                        size: [10, 10]
                        scale: [2.2, 2.2, 1]
                        components: [{type: {{kit}}TouchRotateUI}]
                        children:
                          - name: shaft
                            pivot: [0.5, 0]
                            size: [16, 0]
                            at: [0, 30]
                            components: [{type: Image, sprite: art/kit.png$panel-small, this.type: Sliced, color: "{{(look.isDusk ? "#ff9a5ce0" : "#ffffff")}}", raycastTarget: false}{{rim}}]
                            children: [{name: head, anchors: [0.5, 1], at: [0, 12], size: [46, 46], turn: [0, 0, 90], components: [{type: Image, sprite: art/kit.png$play, color: "{{(look.isDusk ? "#ff9a5c" : "#ffffff")}}", raycastTarget: false}{{rim}}]}]
                          - {name: ring, size: [30, 30], components: [{type: Image, sprite: art/kit.png$ring, color: "{{(look.isDusk ? "#ff9a5ce0" : "#ffffff")}}", raycastTarget: false}{{rim}}]}
                      - name: guide
                        layer: UI
                        active: false
                        anchors: [0, 0, 1, 1]
                        size: [0, 0]
                        components: [{type: {{kit}}GuidePanel, touchRotateUI: $arrow.{{kit}}TouchRotateUI}]
                        children:
                          - {name: words, anchors: [0.5, 0], at: [0, 150], size: [960, 160], components: [{type: Label, fontSize: 54, alignment: MiddleCenter, style: Bold, color: "{{(look.isDusk ? "#ffe0b0" : "#ffffff")}}", raycastTarget: false}]}
                          - {name: Finger, from: riveradazo/common/hand.prefab, set: {$root.ClipPlayer: {clip: riveradazo/common/drag.anim} } }
                  - {from: riveradazo/common/level.prefab{{(look.isDusk ? ", set: {$root.Label: {color: \"#d8e0f4\"} }" : "")}}}
                  - {from: riveradazo/common/again.prefab}

            """;
    }
}
