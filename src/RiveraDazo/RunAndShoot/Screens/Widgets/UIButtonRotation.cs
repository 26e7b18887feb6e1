/*
 * Turns the target by Euler angles on top of the rotation remembered at start. A null move becomes
 * zero angles, so the turn then ends at rest.
 */
namespace RunAndShootEnter;

/// <summary>Turns under the pointer.</summary>
public class UIButtonRotation : UIButtonAnimator
{
    Engine.Rotation mRot;

    public void Rotation(Engine.Rotation to) => Run(Tweens.To(() => tweenTarget.localRotation, turn => tweenTarget.localRotation = turn, to, duration).TiedTo(tweenTarget));

    protected override void RememberRest() => mRot = tweenTarget.localRotation;
    protected override void Rest() => tweenTarget.localRotation = mRot;
    protected override void MoveTo(Vector3? move) => Rotation(mRot * Engine.Rotation.Euler(move ?? Vector3.zero));
}
