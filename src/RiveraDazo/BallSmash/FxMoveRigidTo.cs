/*
 * Moves the body in a straight line to toPos, slowing towards the end.
 */
namespace BallSmash;

/// <summary>Carries its target's body to a place.</summary>
public class FxMoveRigidTo(Vector3 toPos, float time, bool next) : Effect(time, next)
{
    public bool first = true;
    public Vector3 toPos = toPos, fromPos;

    public Vector3 endPos => toPos;
    public Vector3 startPos => fromPos;

    public override void Update()
    {
        var body = GetTargetObj().GetComponent<Body>();
        // Read at the first Update, because the body can move while the effect waits in the queue.
        if (first) fromPos = body.position;
        first = false;
        body.position = fromPos + GetCoeff() * (toPos - fromPos);
    }
}
