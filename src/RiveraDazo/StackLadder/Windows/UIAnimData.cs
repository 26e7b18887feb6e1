using System.Collections;

namespace StackLadderEnter;

/// <summary>An element that grows in after a while.</summary>
[Serializable]
public class UIAnimData
{
    public Transform prefab;

    /// <summary>Seconds before it comes, and while it grows.</summary>
    public float time, showTime = 0.25f;
    public Vector3 scale;

    [NonSerialized] public Tween tweener;

    public void OnOpen(Vector3 scale)
    {
        this.scale = scale;
        tweener?.Stop();
        prefab.localScale = Vector3.zero;
        CoDelegator.Coroutine(Grow());
    }

    IEnumerator Grow()
    {
        yield return Wait.Seconds(time);
        if (prefab != null) tweener = prefab.TweenScale(scale, showTime);
    }
}
