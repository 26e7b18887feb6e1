namespace GoodMiner;

/// <summary>A present that drifts along a path until somebody taps it.</summary>
public class FlyGift : BaseMonoBehaviour
{
    /// <summary>What moves.</summary>
    public Transform gift;

    /// <summary>Its children mark the path.</summary>
    public Transform pathRoot;
    public Vector3[] paths;
    public Tween tween;

    public override void Awake()
    {
        paths = [.. Enumerable.Range(0, pathRoot.childCount).Select(i => pathRoot.GetChild(i).localPosition)];
        tween = gift.TweenPath(paths, 20, smooth: false, local: true).OnEnd(DestroySelf);
    }

    public override void OnPointerClick(PointerEvent eventData)
    {
        Log.Info("点击打开宝箱");
        DestroySelf();
    }

    void DestroySelf()
    {
        if (gameObject != null) Destroy(gameObject);
        tween.Stop();
    }

    /// <summary>Kept: what it began in the scene goes on.</summary>
    public override void OnDestroy() => tween.Stop();

    /// <summary>Kept: an advert that was seen gives nothing yet.</summary>
    public void OnOnCollectAdFinish(bool success) { }
}
