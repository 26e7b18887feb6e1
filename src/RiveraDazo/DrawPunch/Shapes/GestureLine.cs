namespace DrawPunchEnter;

/// <summary>What one touch has drawn.</summary>
[Serializable]
public class GestureLine
{
    public List<Vector2> points = new();
}
