namespace ZAZIzeves.Scripts.Items;

/// <summary>Lies over the item in its cell, and takes the first hit.</summary>
public class OverlapItem : Item
{
    Item itemUnder => board.items[index];
    public Item ItemUnder => itemUnder;

    /// <summary>The item below does not fall; it may be tapped; it goes with the same hit.</summary>
    public bool fixedItem, canBeTouch, destroyWithItem;

    public override void ActivateItem()
    {
        if (ItemUnder != null) ItemUnder.ActivateItem();
    }

    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        if (ItemUnder == null) DestroyObstacle(this);
        else ItemUnder.DestroyItemStart(false, 0, false, "", false);
    }

    protected internal override void DestroyObstacle(Item itemDestroyed)
    {
        // What it damages may come back to it.
        if (board.overlapItems[index] != this) return;
        manager.DestroySpriteEvent(sr[0].sprite, transform.position, this, null);
        board.overlapItems[index] = null;
        if (ItemUnder != null) ItemUnder.touchable = true;
        if (itemsParticles != null) Copy(itemsParticles, transform.position, Rotation.identity, manager.transform);
        if (explosionSound != null) SoundBase.Instance.PlayLimitSound(explosionSound);
        base.DestroyObstacle(itemDestroyed);
        gameObject.SetActive(false);
    }
}
