/*
 * Makes itself the current car skin through GameController when it is unlocked.
 */
namespace PimzoParkInc;

public class CarSkinProduct : StoreProduct
{
    /// <summary>By <see cref="MovableObject.index"/>.</summary>
    public GameObject[] movableGameObjects = [];

    protected override void OnUnlocked() => GameController.SetCarSkin(this);
}
