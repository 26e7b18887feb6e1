namespace StackLadderEnter;

/// <summary>For whoever lays out items by hand: puts its object on the nearest line. (The names are fixed.)</summary>
public class objRank : Component
{
    public float dist = 2.5f;

    public void Rank() => transform.localPosition = transform.localPosition with { z = MathF.Round(transform.localPosition.z / dist) * dist };
}
