using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>When a treasure box comes to the road.</summary>
public class BoxMgr : LazySingleton<BoxMgr>
{
    public Action OnBoxDisappearAction, OnCreateBoxAction;

    public void LoadData() { }
    public bool GetIsFullCondition() => false;

    /// <returns>A <see cref="BoxType"/>.</returns>
    public int CreateBox() => (int)BoxType.Gold;
    public void BoxDisappear() { }
}
