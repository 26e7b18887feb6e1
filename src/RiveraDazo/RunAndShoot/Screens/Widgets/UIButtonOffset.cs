/*
 * Moves the target by a vector added to the position remembered at start, so that interrupted
 * moves don't add up and a null move leads back to rest.
 */
namespace RunAndShootEnter;

/// <summary>Gives way under the pointer.</summary>
public class UIButtonOffset : UIButtonAnimator
{
    Vector3 mPos;

    public UIButtonOffset() => pressed = new Vector3(2, -2, 0);

    public void Offset(Vector3 to) => Run(tweenTarget.TweenLocalPosition(to, duration));

    protected override void RememberRest() => mPos = tweenTarget.localPosition;
    protected override void Rest() => tweenTarget.localPosition = mPos;
    protected override void MoveTo(Vector3? move) => Offset(mPos + (move ?? Vector3.zero));
}
