using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>Writes clips and plans for a <see cref="Body"/>. Keys read like "0 -45, 0.2 40": seconds and degrees.</summary>
abstract class BodyClips : Generator
{
    protected const string Folder = "riveradazo/dovoridozezori/";
    const string Chest = "hips/chest", Left = Chest + "/arm_left", Right = Chest + "/arm_right";

    protected static GeneratedFile Text(string path, string text) => new(Folder + path, text);

    /// <summary>Every clip sets every limb, so that none keeps the pose of the one before.</summary>
    /// <param name="arms">Left and right, forwards below 0.</param>
    /// <param name="spread">The arms aside.</param>
    /// <param name="lean">Of the chest, forwards above 0.</param>
    /// <param name="twist">Of the chest, around its height.</param>
    /// <param name="fall">Of the whole body, backwards below 0.</param>
    protected static GeneratedFile Clip(string path, float length, bool loop, (string left, string right) arms, (string left, string right) legs,
        string lean = "0 0", string twist = "0 0", string height = "0 0.62", string fall = "0 0", string spin = "0 0", string spread = "0 18", string calls = "")
    {
        var text = new StringBuilder(Invariant($"length: {length}\nloop: {(loop ? "true" : "false")}\n"));
        if (calls != "") text.Append("events: [" + calls + "]\n");
        text.Append("tracks:\n");
        string mirrored = string.Join(", ", spread.Split(", ").Select(k => k.Split(' ')).Select(k => k[0] + " " + (k[1][0] == '-' ? k[1][1..] : "-" + k[1])));
        foreach ((string bone, string field, string keys) in new[]
        {
            (Left, "turn.x", arms.left), (Right, "turn.x", arms.right), (Left, "turn.z", mirrored), (Right, "turn.z", spread), ("hips/leg_left", "turn.x", legs.left), ("hips/leg_right", "turn.x", legs.right),
            (Chest, "turn.x", lean), (Chest, "turn.y", twist), ("hips", "at.y", height), ("hips", "turn.x", fall), ("hips", "turn.y", spin),
        }) text.Append($"  - {{path: {bone}, field: {field}, keys: [{string.Join(", ", keys.Split(", ").Select(k => "[" + k.Replace(" ", ", ") + "]"))}]}}\n");
        return Text(path + ".anim", text.ToString());
    }

    /// <param name="states">Each with its clip, below the game's folder.</param>
    protected static GeneratedFile Plan(string path, string parameters, params (string state, string clip)[] states) =>
        Text(path + ".animator", (parameters == "" ? "" : "parameters: {" + parameters + "}\n") + "layers:\n  - name: Base\n    states:\n" +
            string.Concat(states.Select(s => $"      - {{name: {s.state}, clip: {Folder}{s.clip}.anim}}\n")));
}
