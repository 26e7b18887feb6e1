namespace RunAndShootEnter;

/// <summary>Bodies that come with a video. (The name is fixed.)</summary>
public class VedioUnLockPlayerModeGrounp : Component
{
    public List<PlayerModeItem> playerModeItems;

    public void InitData() { }
}
