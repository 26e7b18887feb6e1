using Quenmoor;

namespace GoodMiner;

/// <summary>The scene of the claw miner where no other is named.</summary>
public class UniformScene : BaseScene
{
    public override void Init()
    {
        base.Init();
        GI.UIMgr.InitCanvas();
        ClownController.Instance = new ClownController();
    }

    public override void OnDestroy()
    {
        GI.PoolMgr.DestroyAllPool();
        ClownController.Instance = null;
        base.OnDestroy();
    }
}
