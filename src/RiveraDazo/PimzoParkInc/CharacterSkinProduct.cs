/*
 * Writes its id to the log when it is unlocked.
 */
namespace PimzoParkInc;

public class CharacterSkinProduct : StoreProduct
{
    protected override void OnUnlocked() => Log.Info("Unlocked character " + id);
}
