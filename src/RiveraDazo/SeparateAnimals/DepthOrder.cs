namespace SeparateAnimals;

/// <summary>Who stands lower on the picture stands in front.</summary>
[Requires(typeof(SortingGroup))]
public class DepthOrder : Component
{
    /// <summary>Above the meadow and the rope, wherever it stands.</summary>
    const int Middle = 1000, PerMetre = 50;

    public override void LateUpdate() => GetComponent<SortingGroup>().sortingOrder = Middle - (int)(transform.position.y * PerMetre);
}
