/*
 * Turns the level maps into the JSON that the battle loads: one layout file a level, the tables,
 * and one file for each movement script. Make reads the maps row by row; Add checks a row, finds
 * or creates its enemy, and appends to both the level's list of ids and its layout. The enemy
 * table is shared by all levels and grows during that loop, so the tables are written only after
 * it. A word that nobody knows stops the run with a FormatException instead of giving a half-right
 * level.
 */
using System.Globalization;
using Engine;
using ZizedOzoziru.QoppGame;

namespace Art;

/// <summary>
/// The tables and layouts, from "levels.map". A level begins with its seconds: "time 30". Then one target a row:
/// what, where (x, and z away from the hero), what it does, the second in which it comes, and how: "shadow -2 0 duck 4 smoke".
/// </summary>
sealed class NinjaLevels : Generator
{
    /// <summary>
    /// The game looks for layouts and scripts below "config/battle", so these paths and the names
    /// built in Make have to agree with BattleManagerBehaviour.
    /// </summary>
    const string Folder = "riveradazo/zededevoruzid/prefab/", Config = Folder + "config/battle/";
    public const string Battle = Folder + "assetbundle/battle/";

    /// <summary>Where all stand.</summary>
    const float Ground = -1.0679998f;

    /// <summary>Hit points: so many knives, and 0 for things, which break in stages. Size: of the template.</summary>
    static readonly Dictionary<string, (string model, int hp, float size, bool counts)> kinds = new()
    {
        ["shadow"] = ("role/shadow", 1, 1.5f, true),
        ["runner"] = ("role/runner", 1, 1.5f, true),
        ["wizard"] = ("role/wizard", 1, 1.5f, true),
        ["climber"] = ("role/climber", 1, 1.5f, true),
        ["guard"] = ("role/guard", 2, 1.5f, true),
        ["brute"] = ("role/brute", 3, 1.9f, true),
        // A friend. A knife in him costs time; he has more hit points than there is time for.
        ["panda"] = ("role/panda", 1000, 1.5f, false),
        ["crate"] = ("thing/crate", 0, 1, false),
        ["rock"] = ("thing/rock", 0, 1, false),
        ["screen"] = ("thing/screen", 0, 1, false),
        ["grass"] = ("thing/grass", 0, 1, false),
    };

    /// <summary>
    /// The key is three things at once: the fourth word of a row, the enemy's moveAi, and the name
    /// of the file below "ai/". A new entry here is enough to make the word usable in a map.
    /// </summary>
    static readonly Dictionary<string, BattleAIItem[]> scripts = new()
    {
        ["stand"] = [Step(AIType.Start, new StartAIData())],
        // Up for a moment, down for longer.
        ["duck"] = [Step(AIType.Dodge, new DodgeAIData { standTime = 1.5f, dodgeTime = 1.3f })],
        ["hide"] = [Step(AIType.Dodge, new DodgeAIData { standTime = 0.9f, dodgeTime = 1.9f })],
        ["wheel"] = [Step(AIType.Dodge, new DodgeAIData { standTime = 0.9f, dodgeTime = 0.3f, leftRightTime = 1.3f, dodgeType = DodgeType.Random })],
        ["pace"] = [Run(1.1f, 0.8f, 1.02f, 0)],
        ["run"] = [Run(0.8f, 1.4f, 3, -3)],
        ["dash"] = [Run(0.7f, 0.9f, 3.4f, -1, 2, -3.4f)],
        ["cross"] = [Run(0.8f, 2.2f, 7, 0)],
        ["back"] = [Run(0.8f, 2.2f, -7, 0)],
        ["flash"] = [Flash(1.3f, 0.5f, new Vector3(3, 0, 2), new Vector3(-3, 0, 0), new Vector3(0, 0, 0))],
        ["ghost"] = [Flash(0.9f, 0.7f, new Vector3(2.2f, 0, -1.5f), new Vector3(-2.2f, 0, 3), new Vector3(-1, 0, -1), new Vector3(1, 0, 4), new Vector3(0, 0, 0))],
        ["tree"] = [Step(AIType.Delay, new DelayAIData { delay = 0.7f }), Step(AIType.JumpTree, new TreeAIData { jumpTime = 0.9f, treeTime = 1.7f })],
    };

    /// <summary>
    /// The record is stored as JSON text inside the JSON of the script, so it is read in a second
    /// pass. The type has to fit the record; the compiler can't check that, as the record comes in
    /// as a plain object.
    /// </summary>
    static BattleAIItem Step(AIType type, object record) => new() { aiType = type, aiJson = RecordJson.Write(record) };

    /// <summary>
    /// Stops are x values only, y and z stay 0. Run(0.8f, 1.4f, 3, -3) gives a wait of 0.8, a run
    /// of 1.4, and the two stops 3 and -3.
    /// </summary>
    static BattleAIItem Run(float wait, float seconds, params float[] stops) =>
        Step(AIType.Move, new MoveAIData { spaceTime = wait, runTime = seconds, easeType = Ease.SineInOut, moveList = [.. stops.Select(x => new Vector3(x, 0, 0))] });

    /// <summary>
    /// Places are full vectors, so unlike Run this can also change the distance from the hero. The
    /// same smoke serves for going and coming.
    /// </summary>
    static BattleAIItem Flash(float seen, float gone, params Vector3[] places) =>
        Step(AIType.Flash, new FlashAIData { spaceTime = seen, runTime = gone, flashVecList = [.. places], hideEffect = "Battle/Effect/Smoke", showEffect = "Battle/Effect/Smoke" });

    /// <summary>
    /// Files are yielded one at a time, so an error in a later level surfaces only after the
    /// earlier layouts have been handed out.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make()
    {
        var (levels, enemies) = (new LevelStatic(), new EnemyStatic());
        // The index starts at 0 but ids at 1, and the id is also the number in "battle_1.json",
        // the name under which the layout is loaded. Moving a level in the map therefore renumbers
        // it.
        foreach ((int i, string[] rows) in LevelMaps("riveradazo/zededevoruzid/").Index())
        {
            // Only the second word counts, and exactly one space must stand before it: two would
            // leave an empty word, which Number rejects. The cast drops fractions, so "time 30.5"
            // gives 30.
            string[] head = rows[0].Split(' ');
            var level = new LevelStaticItem { id = i + 1, group = i + 1, limitTime = (int)Number(head[1]), index = 1 };
            var layout = new WaveItem { battleId = i + 1 };
            foreach (string row in rows.Skip(1)) Add(row.Split(' ', StringSplitOptions.RemoveEmptyEntries), level, layout, enemies);
            levels.List.Add(level);
            yield return Json(Config + "battle_" + level.id + ".json", layout);
        }
        // Only now are both complete, as any row of the last level may still have added an enemy.
        yield return Table("level", levels);
        yield return Table("enemy", enemies);
        yield return Table("config", new ConfigStatic { List = [new() { id = 1, param1 = 10000, param2 = "15000", desc = "Critical hits" }] });
        yield return Table("weapon", new WeaponStatic { List = [new() { id = 1, name = "Kunai", weaponPath = "battle/weapon/kunai", shootPath = "battle/hiteffect/burst", bulletPath = "battle/weapon/thrown", audioPath = "Audio/nijia1", atkPath = "battle/hiteffect/hit101" }] });
        yield return Table("weapongrow", new WeapongrowStatic { List = [new() { id = 1, wid = 1, level = 1, speed = 10000, damage = 1 }] });
        // Every script gets its file, whether or not a level uses it.
        foreach ((string name, BattleAIItem[] steps) in scripts) yield return Json(Config + "ai/" + name + ".json", new BattleAIData { aiItems = [.. steps] });
    }

    /// <summary>
    /// A row needs at least three words: kind, x and z. The others are optional but go by position,
    /// so whoever wants a time must also name a script, and whoever wants a way of coming must also
    /// give a time.
    /// </summary>
    static void Add(string[] words, LevelStaticItem level, WaveItem layout, EnemyStatic enemies)
    {
        if (!kinds.TryGetValue(words[0], out var kind)) throw new FormatException("There is no '" + words[0] + "' to aim at");
        string script = words.Length > 3 ? words[3] : "stand";
        if (!scripts.ContainsKey(script)) throw new FormatException("Nobody knows how to '" + script + "'");
        // Kind and script together identify an enemy. "shadow duck" in two levels gives one entry
        // with one id, while "shadow run" gets another.
        string name = words[0] + " " + script;
        EnemyStaticItem enemy = enemies.List.Find(known => known.name == name);
        if (enemy is null)
        {
            // The id is the place in the list plus one, which stays unique because nothing is ever
            // removed. The scale is stored as a whole number of ten-thousandths: 1.5 becomes
            // 15000.
            enemies.List.Add(enemy = new EnemyStaticItem
            {
                id = enemies.List.Count + 1, name = name, hp = kind.hp, moveAi = script, model = "battle/" + kind.model, isTarget = kind.counts ? 1 : 0, showScale = (int)(kind.size * 10000),
            });
        }
        // Both lists get one entry for each row, in the same order. The battle pairs targets with
        // their layout by place, so an entry in only one list would shift all that follow.
        level.listTarget.Add(enemy.id);
        // "shadow -2 0 duck 4 smoke" stands at x -2, z 0, turned by 180 degrees to face the hero,
        // with delay 4 and ShowWithEffect. Without a fifth word the delay is -1, and without a
        // sixth the target comes by plain Show.
        layout.targetList.Add(new TargetItem
        {
            position = new Vector3(Number(words[1]), Ground, Number(words[2])), angles = new Vector3(0, 180, 0), delayTime = words.Length > 4 ? Number(words[4]) : -1,
            showType = words.Length > 5 ? words[5] switch { "smoke" => ShowType.ShowWithEffect, "left" => ShowType.LeftJump, "right" => ShowType.RightJump, string other => throw new FormatException("Nobody comes by '" + other + "'") } : ShowType.Show,
        });
    }

    /// <summary>
    /// The invariant culture makes "1.5" read the same on a machine whose language writes a decimal
    /// comma.
    /// </summary>
    static float Number(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out float number) ? number : throw new FormatException("'" + word + "' is not a number");

    static GeneratedFile Table(string name, object table) => Json(Folder + "release/json/" + name + ".json", table);
    static GeneratedFile Json(string path, object record) => new(path, RecordJson.Write(record));
}
