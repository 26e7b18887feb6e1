using Packer.Figures;

namespace Packer.Skills;

/// <summary>
/// Timelines of skills, with their effects. Each actor has three of its own, art/effects/timeline_battle/ACTOR_SKILL.timeline,
/// because each strikes at another moment; those that all share stand in art/skills/basic/.
/// </summary>
sealed class SkillGenerator : Generator
{
    public const string Own = "art/effects/timeline_battle/", Shared = "art/skills/basic/";

    /// <summary>Seconds until an actor that runs has arrived and its blow begins.</summary>
    const double Run = 0.4;

    /// <summary>Seconds that the way home takes, and those that the traces of a shot need to fade: they end with the skill.</summary>
    const double Home = 0.5, Smoke = 0.9;

    /// <summary>Seconds of gathering strength.</summary>
    const double Ready = 0.55;

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return new GeneratedFile(SkillEffects.Folder + "slash.png", SkillPictures.Slash(), "pixelsPerUnit: 256\n");
        yield return new GeneratedFile(SkillEffects.Folder + "burst.png", SkillPictures.Burst(), "pixelsPerUnit: 256\n");
        yield return new GeneratedFile(SkillEffects.Folder + "wave.png", SkillPictures.Wave(1), "pixelsPerUnit: 256\n");
        // The battle's camera looks down by 38 degrees.
        yield return new GeneratedFile(SkillEffects.Folder + "low.png", SkillPictures.Wave(0.616f), "pixelsPerUnit: 256\n");
        // Before the bodies, whatever their place: a flash that a shoulder hides is none.
        yield return new(SkillEffects.Folder + "light.mat", "shader: Effect\nvalues: {_DstBlend: 1, _ZTest: 8}\n");
        yield return new(SkillEffects.Folder + "cover.mat", "shader: Effect\nvalues: {_ZTest: 8}\n");
        yield return new(SkillEffects.Folder + "dust.mat", "shader: Effect\n");
        foreach ((string name, string text) in SkillEffects.All) yield return new(SkillEffects.Folder + name + ".prefab", text);

        foreach (Hero hero in HeroGenerator.all)
        {
            Blows blows = Blows.Of(hero.Moves);
            yield return new(Own + hero.Name + "_attack.timeline", Attack(blows, hero.Moves));
            yield return new(Own + hero.Name + "_skill.timeline", Skill(blows, hero.Moves));
            yield return new(Own + hero.Name + "_special.timeline", Special(blows, hero.Moves));
        }
    }

    /// <summary>Strikes once: runs there and comes home, or shoots from its place.</summary>
    static string Attack(Blows blows, HeroMoves moves)
    {
        double start = blows.isNear ? Run : 0, end = start + Length(moves, "attack") + (blows.isNear ? Home : Smoke);
        SkillText text = new SkillText(end).Act(0, end, "Ability", "boolConfig: [{animStr: CanMove, animBool: " + (blows.isNear ? "true" : "false") + "}]");
        double hit = blows.isNear ? Land(text, blows, start + blows.attack, moves == HeroMoves.Slam ? "heavy" : "hit") : Land(text, moves == HeroMoves.Shoot ? Shot.arrow : Shot.orb, blows.attack);
        return text.Slow(hit, 0.03, 0.25).Shake(hit, "ShakeLight").Event(hit + 0.45, "OnNext");
    }

    /// <summary>Gathers strength, then the same with more of everything. Archers shoot three times, witches strike one target after the other.</summary>
    static string Skill(Blows blows, HeroMoves moves)
    {
        double start = Ready + (blows.isNear ? Run : 0), end = start + Length(moves, "skill") + (blows.isNear ? Home : Smoke);
        SkillText text = Gather(new SkillText(end), 1).Pulse(0, Ready, "attack")
            .Act(Ready, end - Ready, "Ability", "boolConfig: [{animStr: CanMove, animBool: " + (blows.isNear ? "true" : "false") + "}], IntConfig: [{animStr: Skill, value: 1}]");
        double at = start + blows.skill, hit = 0;
        if (blows.isNear) hit = Land(text, blows, at, "heavy");
        else if (moves == HeroMoves.Bless) hit = Land(text, Shot.explosion, at);
        else
            for (int i = 0; i < 3; i++) hit = moves == HeroMoves.Shoot ? Land(text, Shot.arrow, at + i * 0.13, i) : Land(text, Shot.lightning, at + i * 0.22, i, leap: i);
        return text.Slow(hit, 0.045, 0.2).Shake(hit, "ShakeHeavy").Event(hit + 0.6, "OnNext");
    }

    /// <summary>
    /// Leaps onto the target, or shoots from where it stands. The timeline carries the card itself here, because the leap's own
    /// clip has no way to go.
    /// </summary>
    static string Special(Blows blows, HeroMoves moves)
    {
        double home = Ready + Length(moves, "special") - 0.15, end = home + (blows.isNear ? Home : Smoke);
        SkillText text = Gather(new SkillText(end), 2).Act(Ready, end - Ready, "SpecialAbility", "boolConfig: []").Sound(Ready + 0.2, "jump")
            .Event(0.01, "PreCamera").Event(Ready, "EndCamera");
        double at = Ready + blows.special, hit = blows.isNear ? Land(text, blows with { trace = null }, at, "heavy") : Land(text, moves == HeroMoves.Shoot ? Shot.arrow : Shot.explosion, at);
        if (blows.isNear)
            text.Move(Ready + 0.24, blows.special - 0.26, "Forward", "[[0, 0, 0, 0.6], [1, 0.8, 1.2, 0]]").Move(home, 0.4, "Backward", "[[0, 0, 0, 0], [1, 0.8, 0, 0]]")
                .Act(home, 0.4, "Return", "boolConfig: [], IntConfig: [], needRote: false");
        // A breath before the blow, and a longer one with it.
        return text.Slow(hit - 0.14, 0.1, 0.3).Slow(hit, 0.05, 0.18, takesOver: true).Shake(hit, "ShakeHeavy").Event(hit + 0.7, "OnNext");
    }

    /// <summary>Calls out, while light gathers around it.</summary>
    static SkillText Gather(SkillText text, int times)
    {
        text.Event(0.05, "OnShowSkillInfo").Act(0, Ready, "SkillStart", "boolConfig: [], IntConfig: [], needRote: false")
            .Sound(0.05, "whoosh").Glow(0.1, Ready, "[[0, 0], [0.7, 0.7], [1, 0]]");
        for (int i = 0; i < times; i++) text.Effect(0.05 + i * 0.22, "charge", "Binding_Src");
        return text;
    }

    /// <summary>A blow from near, with all that is seen and heard of it.</summary>
    /// <returns>When it lands.</returns>
    static double Land(SkillText text, Blows blows, double at, string impact)
    {
        if (blows.trace is not null) text.Effect(at - 0.03, blows.trace, "Binding_Dest");
        text.Effect(at, impact, "Binding_Dest").Sound(at - 0.14, "whoosh").Sound(at, impact == "heavy" ? "break" : "hit").Event(at, "OnHit", "0");
        return at;
    }

    /// <param name="text">The timeline.</param>
    /// <param name="shot">What reaches the target.</param>
    /// <param name="at">When the caster lets it go.</param>
    /// <param name="segment">The number of the hit.</param>
    /// <param name="leap">For a chain: the target from which it comes, from 1.</param>
    /// <returns>When it lands.</returns>
    static double Land(SkillText text, Shot shot, double at, int segment = 0, int leap = 0)
    {
        double hit = at - shot.lets + shot.lands;
        text.Shoot(at - shot.lets, shot.effect, segment, leap).Sound(at, "shot", segment).Sound(hit, "hit", segment).Event(hit, "OnHit", segment.ToString(), segment);
        return hit;
    }

    static double Length(HeroMoves moves, string clip) => Motions.Of(moves).First(motion => motion.name == clip).Length;
}
