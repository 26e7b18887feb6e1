namespace SeparateAnimals;

/// <summary>A stroke that cannot become a rope turns red and fades.</summary>
public class RefusedLine : Component
{
    const float Seconds = 0.7f;

    public LineRenderer line;

    public void Show(IEnumerable<Vector3> points)
    {
        line.points.Clear();
        line.points.AddRange(points);
        Tweens.To(() => 1f, Fade, 0, Seconds).Ease(Ease.QuadIn).TiedTo(gameObject);
    }

    void Fade(float opacity)
    {
        Color color = line.startColor;
        color.a = opacity;
        line.startColor = line.endColor = color;
    }
}
