/*
 * Holds the list of purchases that ResourceAssets hands out as shopSettings.
 */
namespace ZAZIzeves.Scripts.Assets;

public class ShopSettings : DataAsset
{
    public List<ShopItemEditor> shopItems = new();
}
