using ZAZIzeves.Scripts.GameGUI;

namespace ZAZIzeves.Scripts.Popups;

public class ShopItem : Component
{
    public string productID = "";
    public GUICounter coinsCounter;

    /// <summary>There is no store behind it.</summary>
    public void Buy() { }
}
