/*
 * Writes the small man's animation clips and the animator that maps state names to them, all as
 * text. Make passes key lists of the form "[time, value]" to Clip, which spreads them over eight
 * tracks; arms and legs are given once, for the right side, and Mirrored derives the left. Several
 * states share a clip, so changing "ride" alters walk01, jump01 and jump02 together.
 */
using System.Text;

namespace Art;

/// <summary>How the small man stands, rides and cheers.</summary>
sealed class BrickClips : Generator
{
    const string Folder = "riveradazo/brickrunner/run/", Chest = "hips/chest", Left = Chest + "/arm_left", Right = Chest + "/arm_right";

    public override IEnumerable<GeneratedFile> Make()
    {
        // In the looping clips each track ends on the value it began with, so the repeat shows no
        // jerk; "sad" runs once and may end elsewhere.
        yield return Clip("stand", 1.4f, true, arms: "[0, 18], [0.7, 24], [1.4, 18]", height: "[0, 0.62], [0.7, 0.6], [1.4, 0.62]");
        yield return Clip("ride", 0.5f, true, arms: "[0, 78], [0.25, 96], [0.5, 78]", lean: "[0, 14]", height: "[0, 0.55], [0.25, 0.58], [0.5, 0.55]", legs: "[0, 16]", sway: "[0, -7], [0.25, 7], [0.5, -7]");
        yield return Clip("cheer", 0.7f, true, arms: "[0, 150], [0.35, 168], [0.7, 150]", height: "[0, 0.62], [0.2, 0.95], [0.4, 0.62], [0.7, 0.62]");
        yield return Clip("sad", 0.6f, false, arms: "[0, 18], [0.2, 150], [0.6, 95]", legs: "[0, 4], [0.5, 78]", height: "[0, 0.62], [0.2, 0.9], [0.5, 0.2]", nod: "[0, 0], [0.3, -15], [0.6, 32]");
        (string state, string clip)[] states = [("stand", "stand"), ("walk01", "ride"), ("jump01", "ride"), ("jump02", "ride"), ("jump03", "stand"), ("lose_00", "sad"), ("jump_win", "cheer")];
        yield return File("runner.animator", "layers:\n  - name: Base\n    states:\n" + string.Concat(states.Select(s => $"      - {{name: {s.state}, clip: {Folder}{s.clip}.anim}}\n")));
    }

    /// <summary>
    /// Negates the values but not the times: "[0, 18], [0.7, 24]" becomes "[0, -18], -[0.7, -24]",
    /// and the second Replace takes the minus off the bracket. The keys need a space after each
    /// comma and no negative values, since -7 would become --7.
    /// </summary>
    static string Mirrored(string keys) => keys.Replace(", ", ", -").Replace("-[", "[");
    static GeneratedFile File(string name, string text) => new(Folder + name, text);

    /// <summary>Every clip sets every limb, so that none keeps the pose of the one before.</summary>
    static GeneratedFile Clip(string name, float length, bool loop, string arms, string height, string lean = "[0, 0]", string legs = "[0, 4]", string sway = "[0, 0]", string nod = "[0, 0]")
    {
        var text = new StringBuilder(FormattableString.Invariant($"length: {length}\nloop: {(loop ? "true" : "false")}\ntracks:\n"));
        foreach ((string bone, string field, string keys) in new[]
        {
            (Left, "turn.z", Mirrored(arms)), (Right, "turn.z", arms), ("hips/leg_left", "turn.z", Mirrored(legs)), ("hips/leg_right", "turn.z", legs),
            (Chest, "turn.x", lean), (Chest + "/head", "turn.x", nod), (Chest, "turn.z", sway), ("hips", "at.y", height),
        }) text.Append($"  - {{path: {bone}, field: {field}, keys: [{keys}]}}\n");
        return File(name + ".anim", text.ToString());
    }
}
