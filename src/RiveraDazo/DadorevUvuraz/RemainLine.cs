namespace DadorevUvurazEnter;

/// <summary>A line across the field, as high as the picture allows.</summary>
public class RemainLine : Component
{
    public LineRenderer line;

    public override void Start()
    {
        float height = Camera.main.orthographicSize * -0.33f;
        line.points.Clear();
        line.points.Add(new Vector3(-8, height));
        line.points.Add(new Vector3(8, height));
    }
}
