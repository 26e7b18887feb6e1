using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Gold for the time without playing.</summary>
public class GoldEarningMgr : LazySingleton<GoldEarningMgr>
{
    public void LoadData() { }
    public void SetLastTime() { }
}
