/*
 * Switches its image between a resting and an enlarged look when the two events for carrying
 * arrive, which it hears only while enabled.
 */
namespace RuduvOdururoEnter;

/// <summary>Takes guns that nobody needs; it grows while one is carried.</summary>
public class DelArea : Component
{
    public override void OnEnable()
    {
        EventManager.Instance.AddEvent(EventKey.EventShowDel, ShowDel);
        EventManager.Instance.AddEvent(EventKey.EventHideDel, HideDel);
        // Begins at rest, whatever look it had when it was last disabled.
        HideDel();
    }

    public override void OnDisable()
    {
        EventManager.Instance.DelEvent(EventKey.EventShowDel, ShowDel);
        EventManager.Instance.DelEvent(EventKey.EventHideDel, HideDel);
    }

    public void ShowDel() => Turn(1, 1.2f);
    /// <summary>
    /// At rest it is 70 % opaque and of normal size.
    /// </summary>
    public void HideDel() => Turn(0.7f, 1);

    void Turn(float alpha, float size)
    {
        GetComponent<Image>().TweenColor(new Color(1, 1, 1, alpha), 0.3f);
        transform.TweenScale(size, 0.3f);
    }
}
