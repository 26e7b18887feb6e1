using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>What the player has been shown.</summary>
public class GuideMgr : LazySingleton<GuideMgr>
{
    public Action OnCloseGuideDlgAction;

    public void LoadData() { }
    public bool IsFinishGuide(int guideId) => true;
}
