using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>When the next gift is due.</summary>
public class GiftMgr : LazySingleton<GiftMgr>
{
    public void Init() { }
}
