using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Swings a value about its place of rest and ends exactly there: punches and shakes.</summary>
sealed class OffsetTween(Func<Vector3> get, Action<Vector3> set, Func<float, Vector3> offset, string property) : Tween
{
    readonly string property = property;
    Vector3? rest;

    // While another one swings it, the value is not at rest: each would leave it a little further away.
    protected override void Begin() => rest = Tweens.Find<OffsetTween>(other => other.rest is not null && other.target == target && other.property == property)?.rest ?? get();

    protected internal override void Apply(float time) => set(time >= seconds ? rest.Value : rest.Value + offset(time / seconds));

    /// <param name="get">Reads the value.</param>
    /// <param name="set">Writes it.</param>
    /// <param name="seconds">Until it is at rest again.</param>
    /// <param name="offset">How far away it is, by the share of the time.</param>
    /// <param name="property">Tells the values of one object apart. The compiler writes here how <paramref name="get"/> reads it.</param>
    public static Tween Make(Func<Vector3> get, Action<Vector3> set, float seconds, Func<float, Vector3> offset, [CallerArgumentExpression(nameof(get))] string property = "")
    {
        var tween = new OffsetTween(get, set, offset, property) { seconds = seconds };
        Tweens.Enlist(tween);
        return tween;
    }

    /// <summary>Back and forth with fading width.</summary>
    public static Func<float, Vector3> Punch(Vector3 way, float seconds, float vibrations, float elasticity)
    {
        float swings = MathF.Max(2, MathF.Round(vibrations * seconds));
        return share =>
        {
            float swing = MathF.Sin(share * swings * MathF.PI);
            return way * (swing < 0 ? swing * elasticity : swing) * (1 - share);
        };
    }

    /// <summary>To random sides, with fading width or as widely up to the end.</summary>
    public static Func<float, Vector3> Shake(Vector3 strength, float seconds, float vibrations, float spread, bool fades = true)
    {
        int count = Math.Max(2, (int)(vibrations * seconds));
        var points = new Vector3[count + 1];
        float angle = Chance.Range(0f, 360f);
        for (int i = 1; i < count; i++)
        {
            (float s, float c) = MathF.SinCos(angle * Maths.ToRadians);
            points[i] = Vector3.Scale(strength, new Vector3(c, s, Chance.Range(-1f, 1f))) * (fades ? 1 - (float)i / count : 1);
            angle += 180 + Chance.Range(-spread, spread);
        }
        return share =>
        {
            float at = share * count;
            int i = Math.Min((int)at, count - 1);
            return Vector3.LerpUnclamped(points[i], points[i + 1], Easing.Evaluate(Engine.Ease.QuadOut, at - i));
        };
    }
}
