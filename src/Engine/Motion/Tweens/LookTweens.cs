/*
 * Each method hands Tweens.To a getter and a setter for one property and ties the tween to the
 * owner through Tied. The getter serves for the start value, which a tween reads when it begins,
 * after its delay, and not when it is made. Tweens of one channel or axis leave the rest as it
 * stands at each write. TweenNumber gets its start by parsing the label's whole text: "1,250"
 * starts at 1250, but "1,250 coins" is no number and starts at 0.
 */
using System.Globalization;

namespace Engine;

/// <summary>Ready-made tweens of what is seen and heard: colours, opacity, fillings, sizes, views, volumes and counted texts.</summary>
public static class LookTweens
{
    /// <summary>
    /// TiedTo gives back a plain Tween, so this returns the typed one for the caller to chain on.
    /// Once the target is destroyed, the tween's next Advance drops it without calling its end
    /// callbacks.
    /// </summary>
    static ValueTween<T> Tied<T>(ValueTween<T> tween, EngineObject target)
    {
        tween.TiedTo(target);
        return tween;
    }

    /// <summary>
    /// Writes all of the colour, its alpha too. If TweenAlpha runs on the same graphic, the one
    /// that writes later in a frame decides the opacity.
    /// </summary>
    public static ValueTween<Color> TweenColor(this Graphic g, Color to, float seconds) => Tied(Tweens.To(() => g.color, v => g.color = v, to, seconds), g);
    public static ValueTween<Color> TweenColor(this SpriteRenderer s, Color to, float seconds) => Tied(Tweens.To(() => s.color, v => s.color = v, to, seconds), s);
    public static ValueTween<Color> TweenColor(this Light l, Color to, float seconds) => Tied(Tweens.To(() => l.color, v => l.color = v, to, seconds), l);
    public static ValueTween<Color> TweenColor(this Camera c, Color to, float seconds) => Tied(Tweens.To(() => c.backgroundColor, v => c.backgroundColor = v, to, seconds), c);
    public static ValueTween<Color> TweenColor(this Material m, Color to, float seconds, string property = "_Color")
    {
        // Looked up once, so that the getter and the setter, which runs at each step, work with
        // the number and not the name.
        int id = PropertyName.Id(property);
        return Tied(Tweens.To(() => m.GetColor(id), v => m.SetColor(id, v), to, seconds), m);
    }

    /// <summary>The opacity alone; the colour stays free for other tweens.</summary>
    public static ValueTween<float> TweenAlpha(this Graphic g, float to, float seconds) =>
        Tied(Tweens.To(() => g.color.a, v => { Color c = g.color; c.a = v; g.color = c; }, to, seconds), g);
    /// <summary>
    /// Sets the alpha in place, so no copy of the colour has to be read and written back.
    /// </summary>
    public static ValueTween<float> TweenAlpha(this SpriteRenderer s, float to, float seconds) => Tied(Tweens.To(() => s.color.a, v => s.color.a = v, to, seconds), s);
    /// <summary>
    /// The group has an opacity of its own; the colours of its graphics are not touched.
    /// </summary>
    public static ValueTween<float> TweenAlpha(this CanvasGroup g, float to, float seconds) => Tied(Tweens.To(() => g.alpha, v => g.alpha = v, to, seconds), g);
    public static ValueTween<float> TweenAlpha(this Material m, float to, float seconds) =>
        Tied(Tweens.To(() => m.color.a, v => { Color c = m.color; c.a = v; m.color = c; }, to, seconds), m);

    /// <summary>
    /// For any float property of the material, named as in the material; tweens of different
    /// properties can run side by side.
    /// </summary>
    public static ValueTween<float> TweenFloat(this Material m, string property, float to, float seconds)
    {
        int id = PropertyName.Id(property);
        return Tied(Tweens.To(() => m.GetFloat(id), v => m.SetFloat(id, v), to, seconds), m);
    }

    /// <summary>
    /// Unless another easing is set, Tween's QuadOut applies: from 0 to 1 the filling is already
    /// 0.75 at half time. A bar that shows time needs Linear.
    /// </summary>
    public static ValueTween<float> TweenFill(this Image i, float to, float seconds) => Tied(Tweens.To(() => i.fillAmount, v => i.fillAmount = v, to, seconds), i);

    /// <summary>
    /// Writes both axes at each step, so it leaves no axis free for TweenAnchoredPositionAxis at
    /// the same time.
    /// </summary>
    public static ValueTween<Vector2> TweenAnchoredPosition(this Rectangle r, Vector2 to, float seconds) =>
        Tied(Tweens.To(() => r.anchoredPosition, v => r.anchoredPosition = v, to, seconds), r);

    /// <summary>One axis of the anchored position (0 x, 1 y).</summary>
    public static ValueTween<float> TweenAnchoredPositionAxis(this Rectangle r, int axis, float to, float seconds) =>
        Tied(Tweens.To(() => r.anchoredPosition[axis], v => { Vector2 p = r.anchoredPosition; p[axis] = v; r.anchoredPosition = p; }, to, seconds), r);

    public static ValueTween<Vector2> TweenSize(this Rectangle r, Vector2 to, float seconds) => Tied(Tweens.To(() => r.sizeDelta, v => r.sizeDelta = v, to, seconds), r);

    /// <summary>In degrees, for cameras with perspective.</summary>
    public static ValueTween<float> TweenFieldOfView(this Camera c, float to, float seconds) => Tied(Tweens.To(() => c.fieldOfView, v => c.fieldOfView = v, to, seconds), c);

    /// <summary>Half the height in metres, for orthographic cameras.</summary>
    public static ValueTween<float> TweenSize(this Camera c, float to, float seconds) => Tied(Tweens.To(() => c.orthographicSize, v => c.orthographicSize = v, to, seconds), c);

    /// <summary>
    /// Leaves the colour alone, so it can run beside TweenColor on the same light.
    /// </summary>
    public static ValueTween<float> TweenIntensity(this Light l, float to, float seconds) => Tied(Tweens.To(() => l.intensity, v => l.intensity = v, to, seconds), l);
    /// <summary>
    /// Only the volume is written. To stop the source after fading to 0, add a call with OnEnd.
    /// </summary>
    public static ValueTween<float> TweenVolume(this SoundSource s, float to, float seconds) => Tied(Tweens.To(() => s.volume, v => s.volume = v, to, seconds), s);

    /// <summary>Counts to a number, from the one that the label shows, or from 0.</summary>
    /// <param name="l">What shows the number.</param>
    /// <param name="to">The last number.</param>
    /// <param name="seconds">Until it is there.</param>
    /// <param name="format">How it is written: "{0:#,0} coins".</param>
    public static ValueTween<long> TweenNumber(this Label l, long to, float seconds, string format = "{0}") => Tied(Tweens.To(
        () => long.TryParse(l.text, NumberStyles.Integer | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out long shown) ? shown : 0,
        v => l.text = string.Format(CultureInfo.InvariantCulture, format, v), to, seconds), l);
}
