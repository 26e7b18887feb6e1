namespace PimzoParkInc;

/// <summary>Coming soon: holds a place in the store. (The name is fixed.)</summary>
public class CommingSoonProduct : StoreProduct
{
    public override bool canBeUnlocked => false;

    protected override void OnUnlocked() { }
}
