namespace MischievousDog;

/// <summary>The slingshot's band: two lines from its posts to the pouch, and the same as a ghost for the aiming tip.</summary>
public class Stick : Component
{
    public LineRenderer lr_l, lr_r, lr_tipL, lr_tipR;

    /// <summary>A bird's ghost.</summary>
    public GameObject tipObj;
    public Transform ropeTipNode;
    public Transform leftPos, rightPos;

    /// <summary>The pouch.</summary>
    public Transform ropeNode;

    /// <summary>Where the bird is pulled to when it is let go.</summary>
    public Transform connectPos;

    /// <summary>Where the pouch rests.</summary>
    public Transform startPos;

    public override void Start()
    {
        foreach (LineRenderer line in new[] { lr_l, lr_r, lr_tipL, lr_tipR }) line.widthMultiplier = transform.localScale.x * 0.05f;
    }

    public void Line(Vector3 target) => Stretch(target, ropeNode, lr_l, lr_r);
    public void TipLine(Vector3 target) => Stretch(target, ropeTipNode, lr_tipL, lr_tipR);

    void Stretch(Vector3 target, Transform pouch, LineRenderer left, LineRenderer right)
    {
        pouch.position = target;
        Vector2 toPost = rightPos.position - target;
        pouch.rotation = Rotation.Euler(0, 0, Vector2.SignedAngle(Vector2.up, toPost));
        // It lies behind the bird.
        pouch.position -= pouch.up * (0.4f * lr_l.transform.localScale.x);
        Span(pouch, left, right);
    }

    void Span(Transform pouch, LineRenderer left, LineRenderer right)
    {
        (left.points, right.points) = ([leftPos.position, pouch.position], [rightPos.position, pouch.position]);
    }

    public void ResetLine()
    {
        ropeNode.position = startPos.position;
        ropeNode.rotation = Rotation.identity;
        Span(ropeNode, lr_l, lr_r);
    }
}
