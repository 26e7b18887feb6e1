using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A rope: small bodies, each joined to the one before, drawn as one line.</summary>
[Requires(typeof(LineRenderer))]
public abstract class Chain<TJoint> : VorqMono where TJoint : Joint2D
{
    const float FadeTime = 0.75f;

    /// <summary>The upper end, a body, and the lower one, which has a joint.</summary>
    public Transform A, B;

    /// <summary>Wanted metres between two links.</summary>
    public float precision = 0.2f;

    /// <summary>The template of a link.</summary>
    public GameObject HPoint;
    [NotStored] public int pointNum;

    /// <summary>The links from the upper end; the last is the lower end itself.</summary>
    [NotStored] public GameObject[] points = [];
    [NotStored] public LineRenderer _lineRenderer;
    public int order;

    /// <summary>It was cut.</summary>
    [NotStored] public bool isBreak;
    public Direction _direction;
    [NotStored] public Transform[] paths = [];

    public override void Start()
    {
        _lineRenderer = GetComponent<LineRenderer>();
        _lineRenderer.sortingOrder = order;
        Vector3 from = A.position, way = B.position - from;
        pointNum = (int)MathF.Round(((Vector2)way).magnitude / precision);
        points = new GameObject[pointNum];
        Body2D before = A.GetComponent<Body2D>();
        for (int i = 0; i < pointNum; i++)
        {
            GameObject link = points[i] = i == pointNum - 1 ? B.gameObject : Copy(HPoint, from + way * ((i + 1f) / pointNum), transform.rotation);
            link.GetComponent<TJoint>().connectedBody = before;
            before = link.GetComponent<Body2D>();
            if (link != B.gameObject) link.transform.SetParent(transform);
            if (PictureOf(link).Exists(out SpriteRenderer picture)) picture.enabled = false;
            Prepare(link.GetComponent<TJoint>());
        }
        paths = points.Select(point => point.transform).ToArray();
        if (_direction == Direction.BA) Array.Reverse(paths);
    }

    protected virtual void Prepare(TJoint joint) { }

    static SpriteRenderer PictureOf(GameObject link) => link.TryGetComponent(out RezurErHPoint point) ? point.sp : null;

    public override void Update()
    {
        if (isBreak) return;
        List<Vector3> line = _lineRenderer.points;
        line.Clear();
        line.Add(A.position);
        foreach (GameObject point in points) line.Add(point.transform.position);
        line.Add(B.position);
    }

    /// <param name="target">The link where it is cut.</param>
    public void RopeBreak(Transform target)
    {
        isBreak = true;
        if (target.TryGetComponent(out TJoint joint)) joint.enabled = false;
        target.gameObject.SetActive(false);
        _lineRenderer.sharedMaterial = null;
        // It would be drawn with the material of all lines.
        _lineRenderer.enabled = false;
        foreach (GameObject point in points)
        {
            if (!PictureOf(point).Exists(out SpriteRenderer picture)) continue;
            picture.enabled = true;
            picture.TweenAlpha(0, FadeTime);
        }
    }
}
