namespace GoodMiner;

/// <summary>Darkens all but a circle around one element. Its material does the drawing.</summary>
public class CircleGuidance : Component
{
    public static CircleGuidance instance { get; private set; }

    public Image target;

    readonly Vector3[] corners = new Vector3[4];

    /// <summary>Kept: nothing reads these three.</summary>
    public Vector4 center;
    public float currentRadius, shrinkTime = 0.5f;

    float radius;
    Material material;

    public override void Awake()
    {
        instance = this;
        material = GetComponent<Image>().material;
    }

    /// <returns>The middle of the circle on the canvas.</returns>
    public Vector3 MoveToTarget(Image target)
    {
        this.target = target;
        GameObject canvas = GameObject.Find("UICanvas");
        var whole = (Rectangle)canvas.transform;
        canvas.TryGetComponent(out Camera camera);

        target.rectangle.GetWorldCorners(corners);
        (Vector3 bottomLeft, Vector3 topLeft, Vector3 topRight, Vector3 bottomRight) = (corners[0], corners[1], corners[2], corners[3]);
        radius = Vector2.Distance(OnCanvas(bottomLeft), OnCanvas(topRight)) / 2;
        Vector2 middle = OnCanvas(new Vector3(bottomLeft.x + (bottomRight.x - bottomLeft.x) / 2, bottomLeft.y + (topLeft.y - bottomLeft.y) / 2, 0));
        material.SetVector("_Center", new Vector4(middle.x, middle.y, 0, 0));

        whole.GetWorldCorners(corners);
        foreach (Vector3 corner in corners) currentRadius = MathF.Max(currentRadius, Vector3.Distance(OnCanvas(corner), corner));
        material.SetFloat("_Slider", radius);
        return middle;

        // Kept: places in the world are taken for places on the screen, as they are on a canvas over everything.
        Vector2 OnCanvas(Vector3 point)
        {
            whole.ScreenToLocal(point, camera, out Vector2 local);
            return local;
        }
    }
}
