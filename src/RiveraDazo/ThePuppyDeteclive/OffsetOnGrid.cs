namespace ThePuppyDeteclive;

/// <summary>How far a dog may stand beside the middle of its cell.</summary>
[Serializable]
public class OffsetOnGrid
{
    public float MaxOffsetX, MaxOffsetY;

    public float GetRandomOffsetX() => Chance.Range(-MaxOffsetX, MaxOffsetX);
    public float GetRandomOffsetY() => Chance.Range(-MaxOffsetY, MaxOffsetY);
    public Vector3 GetRandomOffset() => new(GetRandomOffsetX(), GetRandomOffsetY(), 0);
}
