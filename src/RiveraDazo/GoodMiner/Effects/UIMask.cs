namespace GoodMiner;

/// <summary>Lies behind a window and takes the taps.</summary>
public class UIMask : Component
{
    readonly List<Tween> tweeners = new();

    public void FadeIn(float time)
    {
        CanvasGroup group = GroupOf(gameObject);
        group.alpha = 0;
        tweeners.Add(group.TweenAlpha(1, time));
    }

    public void FadeOut(float time) => tweeners.Add(GroupOf(gameObject).TweenAlpha(0, time));

    internal static CanvasGroup GroupOf(GameObject holder) => holder.TryGetComponent(out CanvasGroup group) ? group : holder.AddComponent<CanvasGroup>();

    public override void OnDestroy()
    {
        foreach (Tween tween in tweeners) tween.Stop();
        tweeners.Clear();
    }
}
