namespace StackLadderEnter;

/// <summary>The bodies of a figure: led by its clips, or falling.</summary>
public class RagdollProxy : Component
{
    /// <summary>How he flies off when he falls, in his own directions.</summary>
    static readonly Vector3 Throw = new(1.5f, 7, 9);

    /// <summary>Radians a second, head over heels.</summary>
    const float Somersault = 7;

    public List<Body> rigList = new();

    public override void Awake() => rigList = [.. GetComponentsInChildren<Body>(true)];

    public void SetRig(bool value)
    {
        LimpFigure figure = GetComponent<LimpFigure>();
        if (figure != null && value) figure.Stand();
        else if (figure != null) figure.Fall(transform.TransformDirection(Throw), transform.right * Somersault);
        foreach (Body body in rigList)
        {
            body.isKinematic = value;
            // Whoever stands is no ground for his own wheels.
            foreach (Collider part in body.GetComponents<Collider>()) part.enabled = !value;
        }
    }
}
