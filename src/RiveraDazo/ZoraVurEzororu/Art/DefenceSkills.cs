using ZoraVurEzororu;

namespace Art;

/// <summary>The templates of cards and of what powers do, and their sounds.</summary>
sealed class DefenceSkills : Generator
{
    const string Folder = DefenceBoard.Folder, Sprites = Folder + "skills/sprites.png$";

    /// <summary>Those that one can hold as a card, or own for the battle. All others are had for good.</summary>
    internal static readonly SkillName[] cards = [.. Enum.GetValues<SkillName>().Where(name => name is >= SkillName.Thunder and <= SkillName.SpeedUp)];

    /// <summary>A power that comes in three strengths has one sign.</summary>
    internal static IEnumerable<string> signs => Enum.GetValues<SkillName>().Select(Kind).Distinct();

    static string Kind(SkillName name) => name.ToString().Split('_')[0];

    public override IEnumerable<GeneratedFile> Make()
    {
        var lists = new Dictionary<string, List<string>> { ["ab_skill"] = [], ["ab_skill2"] = [] };
        GeneratedFile Add(string list, string name, string text)
        {
            lists[list].Add($"{Folder}skills/{name}.prefab");
            return DefenceBoard.File($"skills/{name}.prefab", text);
        }

        foreach (SkillName name in Enum.GetValues<SkillName>())
        {
            foreach (UsableTime usage in cards.Contains(name) ? [UsableTime.Once, UsableTime.Sustained] : new[] { UsableTime.Perpetual }) yield return Add("ab_skill", $"UI_{usage}_{name}Skill", Card(name, usage));
            yield return Add("ab_skill2", name + "Skill", Effect(name));
        }
        foreach ((string list, List<string> templates) in lists) yield return DefenceBoard.List(list, templates);

        yield return Sound("thunder", new Synth(3).Rush(0, 0.5f, 5000, 700, 1, 0.002f).Rush(0.3f, 2.4f, 400, 90, 1, 0.05f).Tone(0.05f, 1.8f, 70, 38, 0.7f, 0.02f).Rush(1.1f, 0.4f, 4000, 600, 0.8f, 0.002f));
        yield return Sound("fire", new Synth(3).Rush(0, 2.8f, 900, 500, 1, 0.3f).Rush(0.4f, 0.3f, 2600, 900, 0.4f, 0.01f).Rush(1.3f, 0.3f, 2400, 900, 0.4f, 0.01f).Rush(2, 0.3f, 2600, 700, 0.3f, 0.01f));
        yield return Sound("stones", Enumerable.Range(0, 6).Aggregate(new Synth(3), (synth, i) => synth.Rush(i * 0.42f, 0.35f, 500, 90, 1, 0.002f).Tone(i * 0.42f, 0.3f, 95 - i * 5, 36, 0.8f, 0.002f)));
        yield return Sound("swords", Enumerable.Range(0, 7).Aggregate(new Synth(3), (synth, i) => synth.Rush(i * 0.38f, 0.15f, 2000, 5200, 0.5f, 0.02f).Tone(i * 0.38f + 0.12f, 0.3f, 1700 + i % 3 * 190, 1660, 0.4f, 0.001f, 0.6f)));
        yield return Sound("help", new Synth(1.4f).Note(0, 0.5f, 3, 0.5f).Note(0.12f, 0.5f, 7, 0.5f).Note(0.24f, 0.9f, 12, 0.6f));
    }

    static GeneratedFile Sound(string name, Synth synth) => new($"{Folder}skills/{name}.wav", Engine.SoundFile.ToWave(synth.Finish(0.4f)));

    static string Card(SkillName name, UsableTime usage)
    {
        string lying = usage == UsableTime.Once ? $", skillSprite2: \"{Sprites}card{name}\"" : "";
        return $$"""
            name: UI_{{usage}}_{{name}}Skill
            components: [{type: ZoraVurEzororu.CanDragGameObject_Skill, boxAreaType: Table}, {type: ZoraVurEzororu.SkillUI, skillName: {{name}}, Model: $model, skillSprite1: "{{Sprites}}sign{{Kind(name)}}"{{lying}}}]
            children: [{id: model, name: model, components: [{type: SpriteRenderer, drawing: Sliced, size: [1.1, 1.1], sortingOrder: -6}]}]

            """;
    }

    /// <param name="more">Fields of its class.</param>
    static string Template(SkillName name, string type, string more = "", string components = "", string children = "") => $$"""
        name: {{name}}Skill
        components: [{type: ZoraVurEzororu.{{type}}, skillName: {{name}}{{more}}}{{components}}]
        children: [{{children}}]

        """;

    static string Strike(SkillName name, double radius, string sound, string particles) => Template(name, name + "Skill", FormattableString.Invariant($", attackRadius: {radius}"), ", {type: ZoraVurEzororu.SkillAttackBase}",
        $"{{name: sound, components: [{{type: SoundSource, clip: {Folder}skills/{sound}.wav}}]}}, {particles}");

    /// <summary>Pictures that fall, or flash, all over a part of the field.</summary>
    static string Shower(string picture, double wide, double high, double up, string more) => FormattableString.Invariant(
        $"{{name: {picture}, at: [0, {up}, 0], components: [{{type: ParticleSystem, duration: 2.7, loop: false, shape: Box, box: [{wide}, {high}, 0], speed: [0, 0], sprite: \"{Sprites}{picture}\", sortingOrder: 27, {more}}}]}}");

    const string Dust = ", {name: dust, components: [{type: ParticleSystem, duration: 2.8, delay: 0.2, loop: false, rate: 30, shape: Box, box: [3.4, 4, 0], speed: [0, 0.3], lifetime: [0.3, 0.6], size: [0.2, 0.6], sprite: art/kit.png$circle, colors: ['#fff3d0c0', '#ffd08ac0'], sizeOverLife: [[0, 0.3], [0.4, 1], [1, 0]], sortingOrder: 26}]}";

    static string Help(SkillName name, string sign, string color, double x = 0) => Template(name, name + "Skill", ", timeOfDuration: " + (name == SkillName.Cure ? 2 : 10), "", FormattableString.Invariant(
        $"{{name: sound, components: [{{type: SoundSource, clip: {Folder}skills/help.wav}}]}}, {{name: signs, at: [{x}, 0, 0], turn: [-90, 0, 0], components: [{{type: ParticleSystem, loop: false, rate: 0, bursts: [{{count: 22}}], duration: 0.5, shape: Box, box: [3.6, 0, 4.6], speed: [0.05, 0.2], size: [0.35, 0.6], sprite: art/kit.png${sign}, colors: ['{color}'], colorOverLife: [[0, '#ffffff00'], [0.1, '#ffffffff'], [0.7, '#ffffffff'], [1, '#ffffff00']], sortingOrder: 26}}]}}"));

    static string Effect(SkillName name) => name switch
    {
        <= SkillName.Cavalry2Paladin => Template(name, "TransferSkill", $", formerProfession: {name.ToString().Split('2')[0]}, toProfession: {name}"),
        SkillName.Thunder => Strike(name, 2.2, "thunder", Shower("lightning", 3.4, 2.6, 0.9, "rate: 14, lifetime: [0.16, 0.28], size: [2.6, 3.6], colorOverLife: [[0, '#ffffffff'], [0.7, '#ffffffff'], [1, '#ffffff00']]")),
        SkillName.Flame => Strike(name, 1.7, "fire", Shower("flame", 3.2, 2.8, 0, "rate: 60, lifetime: [0.3, 0.6], size: [0.5, 1], gravity: -0.25, sizeOverLife: [[0, 0.3], [0.3, 1], [1, 0]]")),
        SkillName.Aerolite => Strike(name, 2.4, "stones", Shower("stone", 3.4, 4.2, 2.1, "rate: 14, lifetime: [0.4, 0.42], size: [0.8, 1.3], gravity: 3") + Dust),
        SkillName.SwordArray => Strike(name, 3.2, "swords", Shower("sword", 3.6, 5.4, 1.8, "rate: 26, lifetime: [0.38, 0.4], size: [0.9, 1.1], gravity: 3") + Dust),
        SkillName.Cure => Help(name, "plus", "#5dff8a"),
        SkillName.Inspire => Help(name, "sword", "#ffffff"),
        SkillName.Stunt => Help(name, "bolt", "#8fe9ff"),
        SkillName.SpeedUp => Help(name, "clock", "#ffffff", -4.6),
        _ => Template(name, Kind(name) + "Skill"),
    };
}
