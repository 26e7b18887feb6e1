/*
 * Turns a share of time into a share of the way. Evaluate works out the base shapes, and the
 * helpers get mirrored and two-sided curves from them by calling Evaluate again with a changed
 * share. Bounce is built the other way round, from its Out curve. No state is kept between calls.
 */
namespace Engine;

/// <summary>The easing curves: 0 gives 0 and 1 gives 1 exactly; between, some swing beyond.</summary>
public static class Easing
{
    /// <summary>
    /// With this number BackIn dips to about -0.1 near t = 0.42 before it rises.
    /// </summary>
    const float Overshoot = 1.70158f;

    public static float Evaluate(Ease ease, float t)
    {
        // The formulas alone miss the ends: ExpoIn would give 2^-10, about 0.001, at t = 0.
        if (t <= 0) return 0;
        if (t >= 1) return 1;
        // Linear has no arm and falls to the last one, as does Custom when its tween has no curve.
        return ease switch
        {
            Ease.SineIn => 1 - MathF.Cos(t * MathF.PI / 2),
            Ease.SineOut => MathF.Sin(t * MathF.PI / 2),
            Ease.SineInOut => (1 - MathF.Cos(t * MathF.PI)) / 2,
            Ease.QuadIn or Ease.InFlash => t * t,
            Ease.QuadOut or Ease.OutFlash => Out(Ease.QuadIn, t),
            Ease.QuadInOut => InOut(Ease.QuadIn, t),
            Ease.CubicIn => t * t * t,
            Ease.CubicOut => Out(Ease.CubicIn, t),
            Ease.CubicInOut => InOut(Ease.CubicIn, t),
            Ease.QuartIn => t * t * t * t,
            Ease.QuartOut => Out(Ease.QuartIn, t),
            Ease.QuartInOut => InOut(Ease.QuartIn, t),
            Ease.QuintIn => t * t * t * t * t,
            Ease.QuintOut => Out(Ease.QuintIn, t),
            Ease.QuintInOut => InOut(Ease.QuintIn, t),
            Ease.ExpoIn => MathF.Pow(2, 10 * (t - 1)),
            Ease.ExpoOut => Out(Ease.ExpoIn, t),
            Ease.ExpoInOut => InOut(Ease.ExpoIn, t),
            Ease.CircIn => 1 - MathF.Sqrt(1 - t * t),
            Ease.CircOut => Out(Ease.CircIn, t),
            Ease.CircInOut => InOut(Ease.CircIn, t),
            Ease.ElasticIn => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
            Ease.ElasticOut => Out(Ease.ElasticIn, t),
            Ease.ElasticInOut => InOut(Ease.ElasticIn, t),
            Ease.BackIn => t * t * ((Overshoot + 1) * t - Overshoot),
            Ease.BackOut => Out(Ease.BackIn, t),
            Ease.BackInOut => BackInOut(t),
            Ease.BounceIn => Out(Ease.BounceOut, t),
            Ease.BounceOut => Bounce(t),
            Ease.BounceInOut => InOut(Ease.BounceIn, t),
            _ => t,
        };
    }

    /// <summary>The same curve run from the other end.</summary>
    static float Out(Ease mirrored, float t) => 1 - Evaluate(mirrored, 1 - t);

    /// <summary>
    /// The curve at half size, then its mirror image: QuadInOut at 0.75 takes QuadIn(0.5) = 0.25
    /// and gives 1 - 0.125 = 0.875.
    /// </summary>
    static float InOut(Ease first, float t) => t < 0.5f ? Evaluate(first, t * 2) / 2 : 1 - Evaluate(first, 2 - t * 2) / 2;

    static float BackInOut(float t)
    {
        // Swings further than its halves alone, since each has only half the way.
        const float s = Overshoot * 1.525f;
        // Half(1) is 0.5 whatever s is, so the two halves meet in the middle.
        float Half(float x) => x * x * ((s + 1) * x - s) / 2;
        return t < 0.5f ? Half(t * 2) : 1 - Half(2 - t * 2);
    }

    static float Bounce(float t)
    {
        // Steep is width squared, so the first arc reaches 1 at t = 1 / width, where the next
        // begins.
        const float steep = 7.5625f, width = 2.75f;
        if (t < 1 / width) return steep * t * t;
        // The assignment comes before the last factor is read, so both factors are the shifted t;
        // at 1.5 / width it is 0 and leaves the low point, 0.75.
        if (t < 2 / width) return steep * (t -= 1.5f / width) * t + 0.75f;
        if (t < 2.5f / width) return steep * (t -= 2.25f / width) * t + 0.9375f;
        return steep * (t -= 2.625f / width) * t + 0.984375f;
    }
}
