using System.Text;
using Engine;

namespace Art;

/// <summary>Writes the motions of a figure as ".anim" files.</summary>
public static class ClipText
{
    /// <param name="standing">The posture from which all others differ.</param>
    public static IEnumerable<(string name, string text)> Write(Figure figure, string standing, IEnumerable<Motion> motions)
    {
        var stance = new Posture(standing);
        (Motion motion, Posture[] frames)[] all = [.. motions.Select(m => (m, m.frames.Select(f => new Posture(f.posture, stance)).ToArray()))];
        // Every clip writes all that any clip moves, so that none leaves something behind for the next.
        string[] parts = [.. all.SelectMany(m => m.frames).SelectMany(f => f.values.Keys).Distinct().Order(StringComparer.Ordinal)];
        foreach ((Motion motion, Posture[] frames) in all)
        {
            var text = new StringBuilder("length: ").Append(Figure.Text(motion.Length)).Append("\nloop: ").Append(motion.loop ? "true" : "false").Append("\ntracks:\n");
            foreach (string part in parts)
            {
                string bone = part.TrimEnd('+', '*');
                Vector3 rest = part[^1] == '+' ? LocalPlace(figure, bone) : default;
                for (int axis = 0; axis < 3; axis++)
                {
                    double[] values = [.. frames.Select(f => (double)(f[part][axis] + rest[axis] + (axis == 2 && part[^1] is not ('+' or '*') ? Hang(figure, part) : 0)))];
                    text.Append("  - {path: ").Append(figure.Path(bone)).Append(", field: ").Append(part[^1] switch { '+' => "at", '*' => "scale", _ => "turn" }).Append('.').Append("xyz"[axis]).Append(", keys: [");
                    bool still = values.All(v => v == values[0]);
                    // Faces change at once: half an eye is none.
                    bool steps = part is "wince*" or "shout*" or "mouth*" || (part == "eyes*" && values.Contains(0));
                    for (int i = 0; i < (still ? 1 : values.Length); i++)
                    {
                        string slope = still ? "0" : steps ? "Infinity" : Figure.Text(Slope(motion, values, i));
                        text.Append(i == 0 ? "" : ", ").Append('[').Append(Figure.Text(motion.frames[i].at)).Append(", ").Append(Figure.Text(values[i])).Append(", ").Append(slope).Append(", ").Append(slope).Append(']');
                    }
                    text.Append("]}\n");
                }
            }
            yield return (motion.name, text.ToString());
        }
    }

    /// <summary>Figures are drawn with their arms a little out, which postures do not count.</summary>
    static double Hang(Figure figure, string bone)
    {
        if (bone is not ("arm_left" or "arm_right" or "hand_left" or "hand_right")) return 0;
        string side = bone[bone.IndexOf('_')..];
        Vector3 way = figure.Place("hand" + side) - figure.Place("arm" + side);
        double out_ = Math.Atan2(way.x, -way.y) * 180 / Math.PI;
        return bone[0] == 'a' ? -0.8 * out_ : 0.5 * out_;
    }

    static Vector3 LocalPlace(Figure figure, string bone)
    {
        string parent = figure.Bones.First(b => b.name == bone).parent;
        return parent.Length == 0 ? figure.Place(bone) : figure.Place(bone) - figure.Place(parent);
    }

    /// <summary>Flat where the motion turns round, so that nothing goes farther than it was told; between that as fast as the slower side allows.</summary>
    static double Slope(Motion motion, double[] values, int i)
    {
        int last = values.Length - 1;
        if (i == 0 || i == last)
        {
            if (!motion.loop) return 0;
            // Once round: the end goes on as the start does.
            return Meet(Way(last - 1), Way(0));
        }
        return Meet(Way(i - 1), Way(i));

        double Way(int from) => (values[from + 1] - values[from]) / (motion.frames[from + 1].at - motion.frames[from].at);
        static double Meet(double before, double after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }
}
