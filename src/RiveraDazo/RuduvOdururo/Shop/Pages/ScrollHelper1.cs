using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>A list that turns its pages.</summary>
public class ScrollHelper1 : RiveraDazo.Kits.PagedScroll
{
    public ScrollHelper1() => sensitivity = 0.03f;

    /// <summary>Seconds until the pages have been filled.</summary>
    protected virtual float delay => 0.2f;

    public override void OnEnable() => StartTask(Begin());

    IEnumerator Begin()
    {
        yield return Wait.Seconds(delay);
        ListPageValueInit();
        ShowNowPlayer();
    }

    public virtual void ShowNowPlayer() => GoTo(0);
}
