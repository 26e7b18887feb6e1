/*
 * Swaps an item for one made from a named template. SetType reads the slot, cell and colour first,
 * then removes the old item and creates the new one in the same place; the other methods only
 * supply the name.
 */
using ZAZIzeves.Scripts.Items.BonusItems;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>Puts another kind of item in this one's place.</summary>
public class ItemTypeChanger : Component
{
    public Item item;

    public override void Awake() => item = GetComponent<Item>();

    /// <param name="name">Of the other item's template.</param>
    /// <param name="hideInstantly">This one goes without any effect.</param>
    public Item SetType(string name, bool hideInstantly)
    {
        (int index, Vector2Int pos, int color) = (item.index, item.pos, item.Color);
        // Pooling directly skips goals and sounds, while DestroyItemStart here gives no score or
        // particles but can still report the item to the manager.
        if (hideInstantly) item.PutBackIntoPool(0);
        else item.DestroyItemStart(true, 0, true, "", false);
        Item made = Field.Instance.CreateItem(name, index, pos);
        // Only a pinwheel takes over the old colour.
        if (made is Pinwheel) made.Color = color;
        return made;
    }

    public Item SetRocket(bool hideInstantly) => SetType("Rocket", hideInstantly);
    public Item SetBomb(bool hideInstantly) => SetType("Bomb", hideInstantly);
    public Item SetPinwheel(bool hideInstantly) => SetType("Pinwheel", hideInstantly);
    public Item SetIngredient(bool hideInstantly) => SetType("Ingredient", hideInstantly);
    public Item SetIngredientBig(bool hideInstantly) => SetType("IngredientBig", hideInstantly);
    public Item SetBallItem(bool hideInstantly) => SetType("BallItem", hideInstantly);
}
