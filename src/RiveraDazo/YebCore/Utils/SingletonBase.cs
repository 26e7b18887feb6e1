/*
 * Offers the inherited Forget as a public call on the instance.
 */
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

public class SingletonBase<T> : LazySingleton<T> where T : class, new()
{
    public void ClearInstance() => Forget();
}
