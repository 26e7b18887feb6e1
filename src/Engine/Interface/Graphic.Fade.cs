/*
 * Fades renderedColor, which Graphic.Draw uses as the tint, so a fade rebuilds no mesh. Fade puts
 * the graphic into the shared fading list, StepFades moves it on by unscaled time, and StopFade
 * takes it out at its target. A fadeLength other than zero means that a fade is running.
 */
namespace Engine;

public abstract partial class Graphic
{
    static readonly List<Graphic> fading = new();

    Color fadeFrom, fadeTo;
    float fadeTime, fadeLength;

    /// <summary>Multiplied with the mesh's colours when drawn. Fades change it and leave <see cref="color"/> alone.</summary>
    public Color renderedColor { get; set; } = Color.white;

    /// <summary>Fades what is drawn, in real seconds.</summary>
    public virtual void CrossFadeColor(Color to, float seconds, bool alphaToo = true)
    {
        if (!alphaToo) to.a = renderedColor.a;
        Fade(to, seconds);
    }

    /// <summary>Fades the opacity of what is drawn, in real seconds.</summary>
    public virtual void CrossFadeAlpha(float to, float seconds)
    {
        Color color = renderedColor;
        color.a = to;
        Fade(color, seconds);
    }

    void Fade(Color to, float seconds)
    {
        // A running fade jumps to its target first, so the new one starts from there.
        StopFade();
        if (seconds <= 0 || !live) { renderedColor = to; return; }
        fadeFrom = renderedColor;
        fadeTo = to;
        fadeTime = 0;
        fadeLength = seconds;
        fading.Add(this);
    }

    void StopFade()
    {
        if (fadeLength == 0) return;
        fadeLength = 0;
        renderedColor = fadeTo;
        fading.Remove(this);
    }

    internal static void StepFades()
    {
        // Runs backwards because StopFade removes the entry at i.
        for (int i = fading.Count - 1; i >= 0; i--)
        {
            Graphic g = fading[i];
            g.fadeTime += Clock.unscaledDeltaTime;
            if (g.fadeTime >= g.fadeLength - 1e-5f) g.StopFade();
            else g.renderedColor = Color.LerpUnclamped(g.fadeFrom, g.fadeTo, g.fadeTime / g.fadeLength);
        }
    }

    internal static void Reset()
    {
        fading.Clear();
        buffer.Clear();
        meshesBuilt = 0;
        _defaultMaterial = null;
    }
}
