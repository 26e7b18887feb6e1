namespace CutPicture;

/// <summary>Moves aside where another number stands already: the middles of two slanting pieces can be the same.</summary>
public class ShareLabel : Component
{
    static readonly Vector2 room = new(150, 76);

    public override void Start()
    {
        foreach (ShareLabel other in transform.parent.GetComponentsInChildren<ShareLabel>())
        {
            if (other == this) return;
            Vector3 way = transform.localPosition - other.transform.localPosition;
            if (MathF.Abs(way.x) < room.x && MathF.Abs(way.y) < room.y) transform.localPosition += Vector3.up * ((way.y < 0 ? -room.y : room.y) - way.y);
        }
    }
}
