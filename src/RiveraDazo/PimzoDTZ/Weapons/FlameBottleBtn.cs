/*
 * Fits the common throwing button to the flame bottle, by giving it the cost, the marker, the
 * weapon and the way one is used up.
 */
namespace vuskPimzoDTZEnter;

/// <summary>Its marker is a line across the field.</summary>
public class FlameBottleBtn : ThrowBtn<FlameBottle>
{
    public GameObject locator;
    public FlameBottle flameBottle;

    protected override int cost => fuel.flameBottleCost;
    protected override GameObject marker => locator;
    protected override FlameBottle weapon => flameBottle;
    protected override void Use() => fuel.UseFlameBottle();
    /// <summary>
    /// Only the height of the finger counts: (3, 2) becomes (0, 2).
    /// </summary>
    protected override Vector2 Place(Vector2 finger) => new(0, finger.y);
}
