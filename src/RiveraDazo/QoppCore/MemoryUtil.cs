namespace ZizedOzoziru.QoppCore;

public static class MemoryUtil
{
    /// <summary>Gives back all that nothing uses any more. It takes long.</summary>
    public static void ClearMemory()
    {
        UiKitTextureManager.Instance.RemoveUnusedTexture();
        Bundles.FreeUnused();
    }
}
