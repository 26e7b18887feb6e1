using System.Text;
using Engine;

namespace Art;

/// <summary>A ball of paint that bursts, in the moments of a flip-book. The first one is the ball itself.</summary>
sealed class PaintBursts : Generator
{
    const int Moments = 24, Drops = 16;

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int i = 0; i < Moments; i++) yield return new($"riveradazo/zorareve/bursts/burst{i}.mesh", Moment(i / (Moments - 1f)));
    }

    static string Moment(float time)
    {
        var text = new StringBuilder();
        var random = new Random(3);
        void Drop(Vector3 at, float size) => text.Append(FormattableString.Invariant($"- {{shape: Sphere, count: 8, size: [{size:0.###}, {size:0.###}, {size:0.###}], at: [{at.x:0.###}, {at.y:0.###}, {at.z:0.###}]}}\n"));
        // The ball swells, and is gone after a third of the time.
        float core = time == 0 ? 0.5f : MathF.Max(0, 1 - time * 3) * 0.8f;
        if (core > 0.02f) Drop(default, core);
        for (int i = 0; i < Drops; i++)
        {
            float turn = i * 2.4f, up = 0.5f + random.NextSingle() * 1.6f, out_ = 1.1f + random.NextSingle() * 1.1f, size = 0.16f + random.NextSingle() * 0.2f;
            if (time == 0) continue;
            Drop(new Vector3(MathF.Cos(turn) * out_ * time, up * time * 1.6f - 2.2f * time * time, MathF.Sin(turn) * out_ * time), size * MathF.Min(1, time * 8) * MathF.Sqrt(1 - time) + 0.005f);
        }
        return text.ToString();
    }
}
