namespace ZAZIzeves.Scripts.Assets;

/// <summary>So many coins for one purchase.</summary>
[Serializable]
public class ShopItemEditor
{
    public string productID = "";
    public int coins;
}
