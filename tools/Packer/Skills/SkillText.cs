/*
 * Collects the clips of one timeline and renders them as text. The public methods each word one
 * kind of clip and pass it to Clip, which files it under its track's heading and returns this
 * object, so that calls chain. ToString, or the conversion to string, writes the length given at
 * the start and then the tracks with the clips added so far.
 */
using System.Text;

namespace Packer.Skills;

/// <summary>Writes a ".timeline" file, a clip at a time. Clips of one kind share a track.</summary>
sealed class SkillText(double length)
{
    /// <summary>
    /// From a track's heading, settings included, to its finished clip lines. The heading is the
    /// identity: one differing setting makes another track.
    /// </summary>
    readonly Dictionary<string, StringBuilder> tracks = new();

    /// <summary>
    /// Lets a method that returns string end with a chain of calls; the text is rendered at that
    /// moment.
    /// </summary>
    public static implicit operator string(SkillText text) => text.ToString();

    public override string ToString() =>
        FormattableString.Invariant($"length: {length:0.###}\ntracks:\n") + string.Concat(tracks.Select(static track => "  - " + track.Key + "\n    clips:\n" + track.Value));

    /// <param name="track">The track's type and settings, one a line.</param>
    public SkillText Clip(string track, double at, string values)
    {
        if (!tracks.TryGetValue(track, out StringBuilder clips)) tracks[track] = clips = new StringBuilder();
        // Clips stand in the order of the calls, not of their times: a special skill adds its
        // event at 0.05 before the one at 0.01. Times are rounded to three decimals, which hides
        // the tails of floating-point sums.
        clips.Append(FormattableString.Invariant($"      - {{at: {at:0.###}, {values}}}\n"));
        return this;
    }

    SkillText Clip(string track, double at, double lasts, string values) => Clip(track, at, FormattableString.Invariant($"lasts: {lasts:0.###}, ") + values);

    /// <summary>
    /// Begins with a line break and indentation because it continues the track's heading. Being
    /// part of the key, it gives each segment a track of its own.
    /// </summary>
    static string Hit(int segment) => "\n    segment: " + segment;

    /// <summary>
    /// Segment 0 writes no segment line here, unlike in Effect, Shoot and Sound, so first hits
    /// share one track with events such as OnNext.
    /// </summary>
    public SkillText Event(double at, string name, string param = "", int segment = 0) => Clip("type: EventTrack" + (segment > 0 ? Hit(segment) : ""), at, "eventName: " + name + ", param: \"" + param + "\"");
    public SkillText Act(double at, double lasts, string trigger, string values) => Clip("type: AnimationTriggerTrack", at, lasts, "trigger: " + trigger + ", " + values);
    /// <summary>
    /// The binding belongs to the heading, so effects on the caster and on the target lie on
    /// separate tracks. The clip always lasts 1 second, whatever the effect needs.
    /// </summary>
    public SkillText Effect(double at, string effect, string on, int segment = 0) => Clip("type: FlashTrack\n    bindingStamp: " + on + Hit(segment), at, 1, "prefab: " + SkillEffects.Folder + effect + ".prefab");

    /// <summary>Something reaches the targets of a hit.</summary>
    /// <param name="leap">For a chain: from which of its targets to the next, counted from 1; 0 starts at the caster.</param>
    public SkillText Shoot(double at, string effect, int segment = 0, int leap = 0) =>
        Clip("type: ParticleAttackTrack" + Hit(segment), at, 2, "prefab: art/effects/prefabs/skills/" + effect + ".prefab" + (leap > 0 ? ", skillType: LightChainSkill, hitIndexRound: " + leap : ""));

    public SkillText Sound(double at, string sound, int segment = 0) => Clip("type: AudioExTrack" + Hit(segment), at, "clip: sound/" + sound + ".wav");
    public SkillText Shake(double at, string trigger) => Clip("type: CameraShakeTrack", at, "trigger: " + trigger);

    /// <param name="lasts">Seconds of the slowed time.</param>
    public SkillText Slow(double at, double lasts, double scale, bool takesOver = false) =>
        Clip("type: TimeScaleTrack", at, lasts, FormattableString.Invariant($"timeScale: {scale}, isCutDownOther: {(takesOver ? "true" : "false")}"));

    /// <summary>
    /// The curve is pasted in unchanged, so the caller passes it in the file's own list notation.
    /// </summary>
    public SkillText Glow(double at, double lasts, string curve) => Clip("type: SpriteSelfLightTrack", at, lasts, "curve: " + curve);
    public SkillText Pulse(double at, double lasts, string kind) => Clip("type: ShrinkTrack", at, lasts, "shrink: " + kind);
    public SkillText Move(double at, double lasts, string way, string curve) =>
        Clip("type: MoveAttackTrack", at, lasts, "moveAttackConfig: {moveType: " + way + ", AnimTrigger: false, moveCurve: " + curve + "}");
}
