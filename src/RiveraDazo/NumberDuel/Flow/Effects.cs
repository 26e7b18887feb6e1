namespace NumberDuelEnter;

/// <summary>Sounds and what flies about. Their templates lie among the game's others, and switch themselves off.</summary>
public static class Effects
{
    /// <param name="pitch">Of its sound: tiles that come one after another sound higher and higher.</param>
    public static void Show(string name, Vector3 at, float pitch = 1)
    {
        GameObject made = GameObjectPool.Instance.CreateObject(name, LocalAssetMgr.Instance.Load_Prefab(name), at, Rotation.identity);
        SoundSource sound = made.GetComponent<SoundSource>();
        if (sound != null) sound.pitch = pitch;
    }
}
