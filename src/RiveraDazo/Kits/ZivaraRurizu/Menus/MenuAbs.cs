/*
 * Gives a menu singleton its opened state and switches its components object along with it. For
 * subclasses it also runs colour fades: ColorLerp starts Blend as a task and keeps it in the
 * caller's variable, so that the next fade can stop it.
 */
using System.Collections;
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

public abstract class MenuAbs<T> : SorvuSingleton<T>, IMenu where T : MenuAbs<T>
{
    /// <summary>Holds what the menu shows.</summary>
    public GameObject components;
    protected bool _isOpened;

    public virtual bool isOpened => _isOpened;

    public virtual void Open() => Show(true);
    public virtual void Close() => Show(false);

    void Show(bool shown)
    {
        _isOpened = shown;
        components.SetActive(shown);
    }

    public void ColorLerp(ref RunningTask corou, Image image, Color startColor, Color tarColor, float inTime, Action onStart = null, Action onDone = null)
    {
        // Two fades on one image would fight over its colour. A fade stopped midway does not get
        // to its onDone, so nothing vital may hang on that alone.
        corou?.Stop();
        corou = StartTask(Blend(image, startColor, tarColor, inTime, onStart, onDone));
    }

    static IEnumerator Blend(Image image, Color startColor, Color tarColor, float inTime, Action onStart, Action onDone)
    {
        image.color = startColor;
        onStart?.Invoke();
        // With inTime 0.5 and frames of 0.125 the image is drawn at t = 0, 0.25, 0.5 and 0.75; the
        // exact target colour is set after the loop.
        for (float t = 0; t < 1; t += Clock.deltaTime / inTime)
        {
            image.color = Color.Lerp(startColor, tarColor, t);
            yield return GameManager.WaitForEndOfFrame;
        }
        image.color = tarColor;
        onDone?.Invoke();
    }

    protected static Color Faded(Color color, float alpha) => new(color.r, color.g, color.b, alpha);
}
