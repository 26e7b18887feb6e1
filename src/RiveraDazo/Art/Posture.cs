using System.Globalization;
using Engine;

namespace Art;

/// <summary>
/// How a figure holds itself, as a text: "chest 10 20 0" turns a bone by degrees, "hips+ 0 -0.1 0" moves it from its
/// place, "eyes* 1 0.1 1" sizes it. Arms hang in the resting figure: turning one by -90 around x points it forward.
/// </summary>
public sealed class Posture
{
    public readonly Dictionary<string, Vector3> values = new();

    public Posture(string text, Posture basis = null)
    {
        if (basis is not null)
            foreach ((string part, Vector3 value) in basis.values) values[part] = value;
        foreach (string one in text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            string[] words = one.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float Number(int i) => float.Parse(words[i], CultureInfo.InvariantCulture);
            // One number sizes all three ways.
            values[words[0]] = words.Length == 2 ? Vector3.one * Number(1) : new Vector3(Number(1), Number(2), Number(3));
        }
    }

    public static Vector3 Resting(string part) => part[^1] == '*' && part is not ("shout*" or "wince*") ? Vector3.one : default;

    public Vector3 this[string part] => values.TryGetValue(part, out Vector3 v) ? v : Resting(part);
}
