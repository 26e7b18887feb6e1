namespace PimzoParkInc;

/// <summary>What can be had, and what the player has.</summary>
public class SkinStore : DataAsset
{
    public List<StoreProduct> products = new();

    /// <summary>The chosen one of its kind, or the first.</summary>
    public T Selected<T>(int id) where T : StoreProduct => products.OfType<T>().OrderByDescending(p => p.id == id).FirstOrDefault();
}
