namespace Ostrel.Base;

/// <summary>Answers the pools' waiting gets once a frame.</summary>
public class PoolPass : Component
{
    readonly HashSet<ObjectPool> m_dic_unused = new();

    public override void Update() => GameObjectPool.Pass(m_dic_unused);
    public override void OnDestroy() => GameObjectPool.Forget();
}
