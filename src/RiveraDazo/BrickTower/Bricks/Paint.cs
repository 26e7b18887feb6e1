namespace BrickTower;

/// <summary>One material for each colour: hundreds of bricks change theirs all the time, and are drawn together.</summary>
public static class Paint
{
    static readonly Dictionary<(Material, Color), Material> painted = new();

    public static void Give(Renderer renderer, Color color)
    {
        Material now = renderer.sharedMaterial;
        if (now == null || now.color == color) return;
        if (!painted.TryGetValue((now, color), out Material material))
        {
            material = new Material(now.shader);
            material.CopyFrom(now);
            material.color = color;
            painted[(now, color)] = material;
            Host.ended += painted.Clear;
        }
        renderer.sharedMaterial = material;
    }
}
