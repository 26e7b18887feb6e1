/*
 * Shows the last step on being enabled if it is due, and listens for its event in any case.
 */
namespace RuduvOdururoEnter;

/// <summary>Last: off to the road.</summary>
public class GuideStartBtn : TapGuide
{
    protected override EventKey trigger => EventKey.GuideStartBtn;
    protected override Vector2 finger => new(25, -20);

    public override void OnEnable()
    {
        TakeMask();
        // None counts as done.
        if ((lastId == GuideId.None || IsDone(lastId)) && !IsDone(id)) ShowGuide();
        Listen();
    }
}
