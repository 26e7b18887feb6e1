using RiveraDazo.Kits;
using GameObjectExtension = vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension.GameObjectExtension;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Gives objects back to the pools of their templates, at once or later.</summary>
public class RecycleManager : BaseManager<RecycleManager>
{
    public void Recycle(GameObject go) => GameObjectExtension.Recycle(go, false);
    public void Recycle(Transform tran) => Recycle(tran.gameObject);
    public void RecycleDelay(float nTime, Transform tran) => tran.gameObject.AddCompIfNull<DelayedDestroy>().DelayDestroy(nTime);
}
