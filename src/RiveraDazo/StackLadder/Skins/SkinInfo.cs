/*
 * Joins a skin's table row with its unlocked flag, which is read when the object is made and saved
 * whenever it is set.
 */
namespace StackLadderEnter;

public class SkinInfo(GameType gameType, RefSkin refSkin)
{
    const string Key = "_SkinUnlock";

    public GameType gameType = gameType;
    public RefSkin refSkin = refSkin;
    /// <summary>
    /// Skin 5003 is kept as "5003_SkinUnlock", and counts as locked until something is saved.
    /// </summary>
    public bool m_unlock = LocalSave.GetBool(refSkin.SkinId + Key, false);

    public bool IsUnlock
    {
        get => m_unlock;
        set => LocalSave.SetBool(refSkin.SkinId + Key, m_unlock = value);
    }

    public void Unlock() => IsUnlock = true;
}
