/*
 * Ties an animal to a fixed point and draws the line between them. While it hangs, Follow moves
 * the line's end and the edge collider with the animal each frame. A trigger tagged tag6 leads to
 * Cut, which leaves a swinging stump and a falling piece, and gives the animal its solid shape
 * back.
 */
namespace DrawLinesToEscape;

/// <summary>Holds an animal until something deadly cuts it.</summary>
public class Rope : Component
{
    const float Width = 0.08f, PieceWidth = 0.1f, PieceSeconds = 0.3f;
    const int PieceOrder = -3;

    public GameObject targetAnimal;
    public Material material;

    /// <summary>What is heard and seen where it is cut.</summary>
    public SoundClip cutClip;
    public GameObject cutEffect;

    [NotStored] public bool hang = true;

    /// <summary>Where it was cut; zero before.</summary>
    [NotStored] public Vector3 hitPos;

    LineRenderer line;
    DistanceJoint2D joint;
    EdgeCollider2D edge;
    BoxCollider2D animalShape;

    /// <summary>Hangs at the end that is left.</summary>
    GameObject empty;
    /// <summary>
    /// The first point stays zero, the rope's own position in local space.
    /// </summary>
    readonly Vector2[] edgePoint = new Vector2[2];

    public override void Start()
    {
        (line, joint, edge) = (GetComponent<LineRenderer>(), GetComponent<DistanceJoint2D>(), GetComponent<EdgeCollider2D>());
        animalShape = targetAnimal.GetComponent<BoxCollider2D>();
        Draw(line, Width, transform.position);
        Follow();
    }

    void Draw(LineRenderer band, float width, Vector3 from)
    {
        (band.startWidth, band.endWidth, band.widthMultiplier, band.sharedMaterial, band.inWorld) = (1, 1, width, material, true);
        band.points = [from, targetAnimal.transform.position];
    }

    public override void Update()
    {
        // Cut creates this object before it clears hang, so it exists here.
        if (!hang) line.points[1] = empty.transform.position;
        else if (targetAnimal != null) Follow();
    }

    void Follow()
    {
        // Repeated while the rope holds; Cut can make the shape solid because Follow no longer
        // runs afterwards.
        animalShape.isTrigger = true;
        line.points[1] = targetAnimal.transform.position;
        edgePoint[1] = transform.InverseTransformPoint(targetAnimal.transform.position);
        edge.points = edgePoint;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        // A stroke with its ends 0.2 or less apart cuts nothing, and hang keeps a second cut out.
        if (hang && other.tag == "tag6" && PathBrush.counts && targetAnimal != null) Cut(other.bounds.ClosestPoint(transform.position));
    }

    void Cut(Vector3 at)
    {
        hitPos = at;
        empty = new GameObject("empty");
        empty.transform.position = at;
        empty.transform.SetParent(transform);
        // Shortens the joint to the stump: fixed at height 5 and cut at 3 straight below, it
        // becomes 2.
        joint.distance = Vector2.Distance(transform.position, at);
        joint.connectedBody = empty.AddComponent<Body2D>();

        var piece = new GameObject("line1");
        var rest = piece.AddComponent<LineRenderer>();
        Draw(rest, PieceWidth, at);
        (rest.inWorld, rest.sortingOrder) = (false, PieceOrder);
        piece.transform.SetParent(transform);
        piece.AddComponent<Body2D>();
        // Only the renderer goes after 0.3 seconds; the object with its body remains a child of
        // the rope.
        Destroy(rest, PieceSeconds);

        hang = false;
        edge.enabled = false;
        animalShape.isTrigger = false;

        GetComponent<SoundSource>().PlayOnce(cutClip, DrawLinesToEscapeEnter.effectVolume);
        Copy(cutEffect, at, Rotation.identity, transform);
    }

    /// <summary>Whom it still holds struggles in vain.</summary>
    public void Complain()
    {
        if (hang && targetAnimal != null) targetAnimal.transform.Find("picture").PunchRotation(new Vector3(0, 0, 14), 0.9f);
    }
}
