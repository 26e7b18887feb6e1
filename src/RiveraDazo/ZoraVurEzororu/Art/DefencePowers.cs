using ZoraVurEzororu;

namespace Art;

/// <summary>A power as the table of the game has it.</summary>
/// <param name="quality">From 1 to 3: how rare it is.</param>
/// <param name="every">Seconds between two strokes of one that strikes again and again.</param>
/// <param name="from">The first level that offers it.</param>
sealed record DefencePower(SkillName name, UsableTime usage, int quality, double strength, int from, int every = 0)
{
    const int Texts = 26602000, Descriptions = 100, SustainedDescriptions = 200, BetterDescriptions = 300, Professions = 26600201;

    public static readonly DefencePower[] all =
    [
        new(SkillName.Thunder, UsableTime.Once, 1, 240, 1), new(SkillName.Flame, UsableTime.Once, 1, 180, 1), new(SkillName.Cure, UsableTime.Once, 1, 120, 1), new(SkillName.Inspire, UsableTime.Once, 1, 20, 1),
        new(SkillName.SpeedUp, UsableTime.Once, 1, 2, 3), new(SkillName.Stunt, UsableTime.Once, 1, 0.3, 5),
        new(SkillName.Aerolite, UsableTime.Once, 2, 420, 8), new(SkillName.SwordArray, UsableTime.Once, 2, 330, 12),

        new(SkillName.Flame, UsableTime.Sustained, 2, 75, 9, 16), new(SkillName.Cure, UsableTime.Sustained, 2, 60, 7, 12),
        new(SkillName.Thunder, UsableTime.Sustained, 3, 90, 14, 18), new(SkillName.Aerolite, UsableTime.Sustained, 3, 150, 22, 20), new(SkillName.SwordArray, UsableTime.Sustained, 3, 110, 18, 18),

        .. Transfers(), .. Raises(1, 3, [5, 4, 2, 15, 0.04, 0.06, 0.3]), .. Raises(2, 8, [9, 8, 4, 30, 0.07, 0.12, 0.6]), .. Raises(3, 16, [14, 12, 6, 50, 0.1, 0.2, 1]),
    ];

    static IEnumerable<DefencePower> Transfers() => Enumerable.Range(0, 10).Select(i => new DefencePower((SkillName)i, UsableTime.Perpetual, i % 2 == 0 ? 2 : 3, 0, 8 + i / 2 * 2));

    static IEnumerable<DefencePower> Raises(int quality, int from, double[] strengths) =>
        strengths.Select((strength, i) => new DefencePower(SkillName.MeleeAttackUp_Level1 + (quality - 1) * strengths.Length + i, UsableTime.Perpetual, quality, strength, from + i / 2));

    public bool isTransfer => name < SkillName.Thunder;

    /// <summary>Without its grade.</summary>
    public string kind => name.ToString().Split('_')[0];

    /// <summary>What a transfer makes.</summary>
    public Profession becomes => Enum.Parse<Profession>(name.ToString());

    int text => isTransfer ? (int)name : (int)(name < SkillName.MeleeAttackUp_Level2 ? name : SkillName.MeleeAttackUp_Level1 + (name - SkillName.MeleeAttackUp_Level1) % 7);

    /// <summary>Raises by parts of a second or of a pace are told in words: each grade has its own.</summary>
    int about => usage == UsableTime.Sustained ? SustainedDescriptions : quality > 1 && kind is "MoveSpeedUp" or "AttackSpeedUp" or "GenerateSoldierSpeedUp" ? BetterDescriptions + 100 * (quality - 2) : Descriptions;

    public string row => FormattableString.Invariant(
        $",{name},{usage},{quality},{(isTransfer ? Professions + (int)becomes : Texts + text)},{Texts + text + about},{strength},{every},{from}");
}
