/*
 * Swaps in the pool and bullet types of the game's namespace while the firing rhythm stays in the
 * base class; Bullet here means the neighbouring class, not the base gun's.
 */
namespace DovoriDozezoriEnter.L3_4;

/// <summary>The same with the game's own pool.</summary>
public class Gun_Simple : global::L3_4.Gun_Simple
{
    protected override global::Pellmark.Pool.Pool_Comp pool => Pellmark.Comp.Singletons.Get<Pellmark.Pool.Pool_Comp>("pool_comps");
    protected override global::Pellmark.Pool.Pooled_BehaviorUnit Take() => m_compPool.takeUnit<Bullet>();
    protected override void UseTemplate() => m_compPool.getList<Bullet>().setTemplate(m_bulletTemplate);
}
