namespace Engine;

/// <summary>Ready-made tweens of places, turns and scales.</summary>
public static class TransformTweens
{
    static ValueTween<T> Tied<T>(ValueTween<T> tween, EngineObject target)
    {
        tween.TiedTo(target);
        return tween;
    }

    public static ValueTween<Vector3> TweenPosition(this Transform t, Vector3 to, float seconds) =>
        Tied(Tweens.To(() => t.position, v => t.position = v, to, seconds), t);

    public static ValueTween<Vector3> TweenLocalPosition(this Transform t, Vector3 to, float seconds) =>
        Tied(Tweens.To(() => t.localPosition, v => t.localPosition = v, to, seconds), t);

    public static ValueTween<Vector3> TweenScale(this Transform t, Vector3 to, float seconds) =>
        Tied(Tweens.To(() => t.localScale, v => t.localScale = v, to, seconds), t);

    public static ValueTween<Vector3> TweenScale(this Transform t, float to, float seconds) => t.TweenScale(Vector3.one * to, seconds);

    /// <summary>One axis of the world position (0 x, 1 y, 2 z); the others stay free for other tweens.</summary>
    public static ValueTween<float> TweenPositionAxis(this Transform t, int axis, float to, float seconds) =>
        Tied(Tweens.To(() => t.position[axis], v => { Vector3 p = t.position; p[axis] = v; t.position = p; }, to, seconds), t);

    public static ValueTween<float> TweenLocalPositionAxis(this Transform t, int axis, float to, float seconds) =>
        Tied(Tweens.To(() => t.localPosition[axis], v => { Vector3 p = t.localPosition; p[axis] = v; t.localPosition = p; }, to, seconds), t);

    public static ValueTween<float> TweenScaleAxis(this Transform t, int axis, float to, float seconds) =>
        Tied(Tweens.To(() => t.localScale[axis], v => { Vector3 p = t.localScale; p[axis] = v; t.localScale = p; }, to, seconds), t);

    public static Tween TweenRotation(this Transform t, Vector3 degrees, float seconds, Turning turning = Turning.Shortest) =>
        Turn(t, () => t.rotation, v => t.rotation = v, degrees, seconds, turning);

    public static Tween TweenLocalRotation(this Transform t, Vector3 degrees, float seconds, Turning turning = Turning.Shortest) =>
        Turn(t, () => t.localRotation, v => t.localRotation = v, degrees, seconds, turning);

    static Tween Turn(Transform t, Func<Rotation> get, Action<Rotation> set, Vector3 degrees, float seconds, Turning turning)
    {
        if (turning == Turning.Shortest) return Tweens.To(get, set, Rotation.Euler(degrees), seconds).TiedTo(t);
        // The degrees themselves run, since a rotation cannot tell 0 from 360.
        Rotation start = Rotation.identity;
        return Tweens.To(
            () => { start = get(); return turning == Turning.Added ? Vector3.zero : start.eulerAngles; },
            v => set(turning == Turning.Added ? start * Rotation.Euler(v) : Rotation.Euler(v)),
            degrees, seconds).TiedTo(t);
    }

    /// <summary>Turns until it looks at a point.</summary>
    public static Tween TweenLookAt(this Transform t, Vector3 point, float seconds)
    {
        Rotation from = Rotation.identity;
        return Tweens.To(
            () => { from = t.rotation; return 0f; },
            share => t.rotation = Rotation.Slerp(from, Rotation.LookRotation(point - t.position), share), 1f, seconds).TiedTo(t);
    }

    /// <summary>Swings about the place where it stands.</summary>
    /// <param name="t">What swings.</param>
    /// <param name="way">The first and widest swing.</param>
    /// <param name="seconds">Until it stands still again.</param>
    /// <param name="vibrations">Swings a second.</param>
    /// <param name="elasticity">1 swings as far back as forth, 0 only forth.</param>
    public static Tween PunchPosition(this Transform t, Vector3 way, float seconds, float vibrations = 10, float elasticity = 1) =>
        OffsetTween.Make(() => t.localPosition, v => t.localPosition = v, seconds, OffsetTween.Punch(way, seconds, vibrations, elasticity)).TiedTo(t);

    public static Tween PunchScale(this Transform t, Vector3 way, float seconds, float vibrations = 10, float elasticity = 1) =>
        OffsetTween.Make(() => t.localScale, v => t.localScale = v, seconds, OffsetTween.Punch(way, seconds, vibrations, elasticity)).TiedTo(t);

    public static Tween PunchRotation(this Transform t, Vector3 degrees, float seconds, float vibrations = 10, float elasticity = 1) =>
        OffsetTween.Make(() => t.localEulerAngles, v => t.localEulerAngles = v, seconds, OffsetTween.Punch(degrees, seconds, vibrations, elasticity)).TiedTo(t);

    public static Tween ShakePosition(this Transform t, Vector3 strength, float seconds, float vibrations = 10, float spread = 90, bool fades = true) =>
        OffsetTween.Make(() => t.localPosition, v => t.localPosition = v, seconds, OffsetTween.Shake(strength, seconds, vibrations, spread, fades)).TiedTo(t);

    public static Tween ShakeRotation(this Transform t, Vector3 degrees, float seconds, float vibrations = 10, float spread = 90, bool fades = true) =>
        OffsetTween.Make(() => t.localEulerAngles, v => t.localEulerAngles = v, seconds, OffsetTween.Shake(degrees, seconds, vibrations, spread, fades)).TiedTo(t);

    public static Tween ShakeScale(this Transform t, Vector3 strength, float seconds, float vibrations = 10, float spread = 90, bool fades = true) =>
        OffsetTween.Make(() => t.localScale, v => t.localScale = v, seconds, OffsetTween.Shake(strength, seconds, vibrations, spread, fades)).TiedTo(t);

    /// <summary>From the present place through the points, at even speed.</summary>
    /// <param name="t">What moves.</param>
    /// <param name="points">World points, or local ones.</param>
    /// <param name="seconds">For the whole way.</param>
    /// <param name="smooth">Round the corners, or go straight from point to point.</param>
    /// <param name="closed">Back to the start at the end.</param>
    /// <param name="lookAhead">Above 0: looks at the place that lies this share of the way ahead.</param>
    /// <param name="reached">Called with the number of each point passed, 0 the first given one.</param>
    /// <param name="local">The points are in the parent's space.</param>
    public static Tween TweenPath(this Transform t, Vector3[] points, float seconds, bool smooth = true, bool closed = false, float lookAhead = 0, Action<int> reached = null, bool local = false)
    {
        SplineLine line = null;
        int told = 0;
        return Tweens.To(
            () =>
            {
                Vector3 start = local ? t.localPosition : t.position;
                line = new SplineLine([start, .. points], closed, smooth);
                told = 0;
                return 0f;
            },
            share =>
            {
                Vector3 place = line.PointAt(share);
                if (lookAhead > 0 && line.PointAt(MathF.Min(1, share + lookAhead)) is var next && next != place)
                {
                    Vector3 way = next - place;
                    if (local && t.parent != null) way = t.parent.TransformVector(way);
                    t.rotation = Rotation.LookRotation(way);
                }
                if (local) t.localPosition = place;
                else t.position = place;
                while (reached is not null && told < points.Length && share >= line.ShareOfPoint(told + 1) - 1e-5f) Guard.Run(reached, told++, t);
            }, 1f, seconds).TiedTo(t);
    }
}
