namespace RunAndShootEnter;

/// <summary>Grows under the pointer. Its sizes are whole ones, not shares of its own.</summary>
public class UIButtonScale : UIButtonAnimator
{
    Vector3 mScale;

    public UIButtonScale() => (hover, pressed) = (Vector3.one * 1.1f, Vector3.one * 1.05f);

    public void Scale(Vector3 to) => Run(tweenTarget.TweenScale(to, duration));

    protected override void RememberRest() => mScale = tweenTarget.localScale;
    protected override void Rest() => tweenTarget.localScale = mScale;
    protected override void MoveTo(Vector3? move) => Scale(move ?? mScale);
}
