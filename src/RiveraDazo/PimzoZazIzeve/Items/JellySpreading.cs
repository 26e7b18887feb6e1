/*
 * Spreads jelly by turning a plain neighbour into more of it. The static flags are shared by all
 * jellies: Begin clears them as a move starts, a hit sets the first, and the first Spread to run
 * sets the second, so the others do nothing after that move.
 */
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>Takes one more cell after each move in which no jelly was destroyed.</summary>
public class JellySpreading : Item
{
    public static bool jellyDestroyed, jellySpreaded;

    public override void OnEnable()
    {
        base.OnEnable();
        // Static events would keep calling a pooled jelly, so OnDisable takes both handlers off
        // again.
        LevelManager.OnStartMove += Begin;
        LevelManager.OnAfterMove += Spread;
    }

    public override void OnDisable()
    {
        LevelManager.OnStartMove -= Begin;
        LevelManager.OnAfterMove -= Spread;
    }

    static void Begin() => jellyDestroyed = jellySpreaded = false;

    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        jellyDestroyed = true;
        base.DestroyItemStart(noScore, delay, noEffect, effectName, destroyAround);
    }

    void Spread()
    {
        if (jellyDestroyed || jellySpreaded) return;
        jellySpreaded = true;
        // Rows count downwards, so the lowest jelly tries first, and the next one only if it has
        // no uncovered plain block beside it.
        foreach (JellySpreading jelly in FindObjects<JellySpreading>().OrderByDescending(jelly => jelly.pos.y))
        {
            Item next = board.GetItemsCross(jelly).Where(near => near != null && near.overlapItem == null).Randomize().FirstOrDefault(near => near.simpleItem);
            if (next == null) continue;
            Item made = next.GetComponent<ItemTypeChanger>().SetType(nameof(JellySpreading), false);
            made.transform.localScale = Vector3.zero;
            made.transform.TweenScale(Vector3.one, 0.5f);
            manager.UpdateTargets();
            return;
        }
    }
}
