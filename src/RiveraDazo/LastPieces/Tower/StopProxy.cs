namespace LastPiecesEnter;

/// <summary>Whatever it is on comes without any motion when it is switched on, and so does all below it.</summary>
public class StopProxy : Component
{
    public override void OnEnable()
    {
        foreach (Body body in GetComponentsInChildren<Body>(true)) body.velocity = body.angularVelocity = Vector3.zero;
    }
}
