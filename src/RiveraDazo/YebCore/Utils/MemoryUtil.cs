using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

public static class MemoryUtil
{
    /// <summary>Gives back all that nothing uses any more. It takes long.</summary>
    public static void ClearMemory()
    {
        Bundles.FreeUnused();
        LuaManager.Instance.LuaGC();
    }
}
