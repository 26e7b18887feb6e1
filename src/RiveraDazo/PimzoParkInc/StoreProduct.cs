namespace PimzoParkInc;

/// <summary>Something of the store. It remembers whether the player has it.</summary>
public abstract class StoreProduct : DataAsset
{
    public int id;

    string key => "PimzoParkInc.unlocked." + GetType().Name + "." + id;

    public virtual bool canBeUnlocked => true;
    public bool isUnlocked => Preferences.GetInt(key) != 0;

    public void Unlock()
    {
        if (!canBeUnlocked) return;
        Preferences.SetInt(key, 1);
        OnUnlocked();
    }

    protected abstract void OnUnlocked();
}
