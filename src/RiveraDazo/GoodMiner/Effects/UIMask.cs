/*
 * Fades its object in and out through a canvas group, and keeps the tweens it started so that
 * OnDestroy can stop them before they touch a destroyed object.
 */
namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>Lies behind a window and takes the taps.</summary>
public class UIMask : Component
{
    readonly List<Tween> tweeners = new();

    public void FadeIn(float time) => tweeners.Add(Utility.SceneUI.SetAlpha(gameObject, 0).TweenAlpha(1, time));
    public void FadeOut(float time) => tweeners.Add(Utility.SceneUI.OwnOrNew<CanvasGroup>(gameObject).TweenAlpha(0, time));

    public override void OnDestroy()
    {
        foreach (Tween tween in tweeners) tween.Stop();
        tweeners.Clear();
    }
}
