namespace Engine;

/// <summary>A shadow to all four corners, which together look like an edge.</summary>
public class Outline : Shadow
{
    protected override void AddCopies()
    {
        Vector2 d = distance;
        AddCopy(new Vector2(d.x, d.y));
        AddCopy(new Vector2(d.x, -d.y));
        AddCopy(new Vector2(-d.x, d.y));
        AddCopy(new Vector2(-d.x, -d.y));
    }
}
