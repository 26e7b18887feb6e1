using System.Collections;
using ZAZIzeves.Scripts.Pool;

namespace ZAZIzeves.Scripts.Items;

/// <summary>How an item breaks, and what it damages.</summary>
public partial class Item
{
    /// <summary>Begins to destroy the item, once a move at most.</summary>
    /// <param name="noScore">It is worth nothing.</param>
    /// <param name="delay">Seconds until it is back in the pool.</param>
    /// <param name="noEffect">Without particles, and whatever covers it.</param>
    /// <param name="effectName">Particles other than its own; empty for those.</param>
    /// <param name="destroyAround">Obstacles beside it are damaged.</param>
    public virtual void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        if (latestMoveCounter > 0 && manager.moveCounter <= latestMoveCounter) return;
        latestMoveCounter = manager.moveCounter;
        if (bonus != null && !bonus.activated) return;
        if (layeredBlock != null) layeredBlock.ChangeLayer(-1, null);
        OnDestroyEvent.Invoke();
        DestroyObstacles(destroyAround);
        DestroyItemFinish(delay, noEffect, effectName, noScore);
    }

    public void DestroyItemFinish(float delay, bool noEffect, string effectName, bool noScore)
    {
        if (overlapItem is var cover && cover != null)
        {
            bool both = cover.destroyWithItem;
            cover.DestroyObstacle(this);
            // A hit takes the cover first.
            if (!noEffect && (!both || (overlapItem is var left && left != null && !left.explodable))) return;
        }
        bool stays = layeredBlock != null && layeredBlock.AnyLayersExist;
        if (!stays && board.items.Contains(this)) board.FillItemsArray(null, pos.x, pos.y, size, true);
        if (explosionSound != null) SoundBase.Instance.PlayLimitSound(explosionSound);
        if (!noEffect && itemsParticles != null) ShowParticles(effectName == "" ? itemsParticles.name : effectName);
        if (!noScore) manager.score.IncrementValue(score);
        Sprite shown = sr.Length > 0 ? sr[0].sprite : null;
        if (!stays) manager.DestroySpriteEvent(shown, transform.position, this, null);
        OnDestroy?.Invoke(shown);
        if (!stays) PutBackIntoPool(delay);
    }

    void ShowParticles(string name)
    {
        GameObject particles = ObjectPooler.Instance.GetPooledObject(name, null, true, false);
        if (particles == null) particles = Copy(itemsParticles, manager.transform);
        if (particles.TryGetComponent(out ExplosionColors colors)) colors.SetColor(Color);
        particles.transform.position = transform.position;
    }

    public void PutBackIntoPool(float delay)
    {
        SetLayer(1, "Default");
        if (delay == 0)
        {
            Leave();
            board.DeleteItem(this);
            ObjectPooler.Instance.PutBack(gameObject);
        }
        else manager.StartTask(PutBack(delay));
    }

    void Leave()
    {
        fall++;
        Tweens.Stop(transform);
        transform.localScale = saveScale;
        transform.position = new Vector3(-2000, 0, 0);
    }

    IEnumerator PutBack(float delay)
    {
        Leave();
        yield return Wait.Seconds(delay);
        board.DeleteItem(this);
        ObjectPooler.Instance.PutBack(gameObject);
    }

    public void DestroyObstacles(bool destroyAround)
    {
        if (destroyObstaclesAround && destroyAround) DestroyObstaclesAround();
    }

    public void DestroyObstaclesAround()
    {
        foreach (Item near in board.GetItemsCross(this))
            if (near != null) near.DestroyObstacles(this);
    }

    /// <summary>This item, if it is an obstacle, feels that one beside it was destroyed.</summary>
    public void DestroyObstacles(Item item)
    {
        if (coloredObstacle || nonColoredObstacle) DestroyObstacle(item);
    }

    protected internal virtual void DestroyObstacle(Item itemDestroyed)
    {
        int own = Color;
        if (nonColoredObstacle || (coloredObstacle && own < 6 && own == itemDestroyed.Color)) DestroyItemStart(false, 0, false, "", false);
    }
}
