/*
 * Sets off special items, alone or in pairs. A hit enters through DestroyItemStart, which passes
 * ActivateBonus a callback that ends the item's life, so overrides have to hand that callback on.
 * ActivateBonus looks for a partner only after a tap; CheckDoubleBonus then picks the opening by
 * the two types, and ActivateDoubleBonus picks the blast on the board.
 */
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Items;

/// <summary>Goes off when it is tapped or hit. Tapped beside another one, the two do something larger together.</summary>
public class BonusItem : Item
{
    public BonusItemTypes type;
    /// <summary>
    /// Local layout of the direct children as Awake found it, by child index.
    /// </summary>
    public List<Vector3> childTransformsPositions = new(), childTransformsScale = new();

    /// <summary>It went off together with another one; it went off.</summary>
    public bool doubleBonus, activated;

    public override void Awake()
    {
        base.Awake();
        childTransformsPositions.Clear();
        childTransformsScale.Clear();
        for (int i = 0; i < transform.childCount; i++)
        {
            childTransformsPositions.Add(transform.GetChild(i).localPosition);
            childTransformsScale.Add(transform.GetChild(i).localScale);
        }
    }

    /// <summary>
    /// A pooled object is enabled again, not built anew, so its children go back to their first
    /// layout. The flags must be cleared as well: with activated still set, DestroyItemStart would
    /// return at once.
    /// </summary>
    public override void OnEnable()
    {
        base.OnEnable();
        for (int i = 0; i < childTransformsPositions.Count; i++)
        {
            transform.GetChild(i).localPosition = childTransformsPositions[i];
            transform.GetChild(i).localScale = childTransformsScale[i];
        }
        doubleBonus = activated = false;
    }

    /// <summary>Whatever hits it sets it off.</summary>
    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        // Ignores further hits while it goes off, which also keeps two bonuses from setting each
        // other off without end.
        if (activated) return;
        ActivateBonus(false, () =>
        {
            // The effect may end after the object has come back to the board as another bonus.
            if (!activated || !gameObject.activeSelf) return;
            // Goes on to the finish directly, past the once-a-move check in the base
            // DestroyItemStart.
            board.FillItemsArray(null, pos.x, pos.y, size, true);
            DestroyItemFinish(0, false, "", false);
        });
    }

    /// <param name="byTouch">Tapped: it looks for a bonus beside it.</param>
    /// <param name="callback">Once the effect is over; perhaps twice.</param>
    public virtual void ActivateBonus(bool byTouch, Action callback)
    {
        activated = true;
        Item[] others = board.GetItemsCross(this).Where(near => near != null && near.bonus != null).ToArray();
        if (others.Length > 0 && byTouch)
        {
            // Lets items that were already hit be hit again: one with latestMoveCounter 7 ignores
            // hits while the counter is 7, but takes them at 8.
            manager.moveCounter++;
            CheckDoubleBonus(others.NextRandom().bonus, callback);
            // Read by an override after this method returns, so that it leaves out its single
            // effect.
            doubleBonus = true;
        }
        else PlayActivationSound();
    }

    /// <summary>Begins what this kind does together with another bonus.</summary>
    public virtual void DoubleBonusStartAnimation(BonusItem secondBonus, Action callback, float time) { }

    public virtual void AnimateBonus(Vector2Int pos, Action callback) { }

    public void PlayActivationSound()
    {
        if (activateSound != null) SoundBase.Instance._audioSource.PlayOnce(activateSound, 1);
    }

    /// <summary>
    /// Picks the victims of a joint blast, leaving out empty cells and the two bonuses that cause
    /// it.
    /// </summary>
    public static Func<Item, bool> NotAnyIsBonus(Item firstBonus, Item secondBonus) =>
        item => item != null && item.explodable && item != firstBonus && item != secondBonus;

    void CheckDoubleBonus(BonusItem secondBonus, Action callback)
    {
        secondBonus.touchable = false;
        // A hit normally stops at the cover; with this flag DestroyItemFinish can go on to the
        // partner beneath it.
        if (secondBonus.overlapItem is var cover && cover != null) cover.destroyWithItem = true;
        switch (type, secondBonus.type)
        {
            case (BonusItemTypes.Bomb, BonusItemTypes.Bomb): DoubleBonusStartAnimation(secondBonus, callback, 0.5f); break;
            case (BonusItemTypes.Bomb, BonusItemTypes.Rocket):
            case (BonusItemTypes.Rocket, BonusItemTypes.Rocket or BonusItemTypes.Bomb):
            case (BonusItemTypes.Pinwheel, _): DoubleBonusStartAnimation(secondBonus, callback, 0.3f); break;
            // Two pinwheels match the case above, so only another kind hands the lead to its
            // pinwheel partner here.
            case (_, BonusItemTypes.Pinwheel): secondBonus.ActivateBonus(true, callback); break;
            default: Meet(secondBonus, callback); break;
        }
    }

    /// <summary>
    /// Both slide to the point halfway, so from x 0 and 1 they meet at 0.5. Only this one's tween
    /// carries the next step, so the blast starts once.
    /// </summary>
    void Meet(BonusItem secondBonus, Action callback)
    {
        Vector3 middle = (transform.position + secondBonus.transform.position) / 2;
        secondBonus.transform.TweenPosition(middle, 0.5f);
        transform.TweenPosition(middle, 0.5f).OnEnd(() => ActivateDoubleBonus(secondBonus, callback));
    }

    protected void ActivateDoubleBonus(BonusItem secondBonus, Action callback)
    {
        switch (type, secondBonus.type)
        {
            case (BonusItemTypes.Rocket, BonusItemTypes.Bomb):
            case (BonusItemTypes.Bomb, BonusItemTypes.Rocket): board.DestroyBombRocket(this, secondBonus, callback); break;
            case (BonusItemTypes.Rocket, BonusItemTypes.Rocket): board.DestroyRocketRocket(this, secondBonus, callback); break;
            case (BonusItemTypes.Bomb, BonusItemTypes.Bomb): board.DestroyBombBomb(pos, this, secondBonus, callback); break;
            // The pinwheel is passed first in either order: a bomb tapped beside one is swapped
            // here, while a tapped pinwheel reaches the default case unswapped.
            case (not BonusItemTypes.Pinwheel, BonusItemTypes.Pinwheel): board.DestroyPinWheel(secondBonus, this, callback); break;
            default: board.DestroyPinWheel(this, secondBonus, callback); break;
        }
    }
}
