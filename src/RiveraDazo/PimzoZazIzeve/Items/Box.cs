namespace ZAZIzeves.Scripts.Items;

/// <summary>A crate: breaks when something beside it does.</summary>
public class Box : Item
{
    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        if (animator != null) animator.SetTrigger("fish");
        base.DestroyItemStart(noScore, delay, noEffect, effectName, destroyAround);
    }
}
