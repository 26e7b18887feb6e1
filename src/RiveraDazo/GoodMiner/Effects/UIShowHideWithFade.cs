/*
 * Fades a window through its canvas group, which Awake fetches because OnEnable already needs it.
 * Both ways set the starting alpha first, so an interrupted fade jumps there.
 */
namespace GoodMiner;

using Utility = Quenmoor.Utility;

public class UIShowHideWithFade : UIShowHideBaseEffect
{
    CanvasGroup group;

    public override void Awake() => group = Utility.SceneUI.OwnOrNew<CanvasGroup>(gameObject);

    public override void OnEnable()
    {
        group.alpha = 0;
        Play(group.TweenAlpha(1, durationIn));
    }

    public override void CloseWithEffect(Action action)
    {
        group.alpha = 1;
        Play(group.TweenAlpha(0, durationOut), action);
    }
}
