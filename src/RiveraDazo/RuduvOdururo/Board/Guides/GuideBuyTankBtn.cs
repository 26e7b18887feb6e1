/*
 * Shows its step on being enabled if the one before is done, and otherwise listens for its event
 * to come.
 */
namespace RuduvOdururoEnter;

/// <summary>First: get a second gun.</summary>
public class GuideBuyTankBtn : TapGuide
{
    protected override EventKey trigger => EventKey.GuideBuyTankBtn;
    protected override Vector2 finger => new(57, 0);

    public override void OnEnable()
    {
        TakeMask();
        Show();
    }

    public void Show()
    {
        if (IsDone(lastId) && !IsDone(id)) ShowGuide();
        Listen();
    }
}
