namespace DrawPunchEnter;

/// <summary>A figure to compare with. Its last point joins its first.</summary>
[Serializable]
public class GesturePattern
{
    public string id;
    public List<Vector2> points = new();
}
