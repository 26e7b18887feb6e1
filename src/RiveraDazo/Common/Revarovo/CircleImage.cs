namespace Revarovo;

/// <summary>The client's image of this shape, with what the scripts of the strategy puzzle call besides.</summary>
public class CircleImage : global::CircleImage
{
    /// <summary>A new one shows when the graphic is built again.</summary>
    public Sprite Sprite { get => m_Sprite; set => m_Sprite = value; }

    /// <summary>Counts the edges to the right of a point. Inside it is an odd number.</summary>
    public void RayCrossing(Vector2 localPos, out int crossPointCount) => crossPointCount = Crossings(localPos);
}
