/*
 * Goes off alone by clearing what is around it, or joins a second bonus. Alone, it runs the
 * callback right after DestroyAround. With another bomb, BothBombs draws the partner in, starts
 * the effect and pools both, while the effect's own callback starts the joint blast.
 */
using System.Collections;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Effects;

namespace ZAZIzeves.Scripts.Items.BonusItems;

/// <summary>Clears the square around it.</summary>
public class Bomb : BonusItem
{
    public override void ActivateBonus(bool byTouch, Action callback)
    {
        base.ActivateBonus(byTouch, callback);
        // The base has already begun a joint effect and given it the callback, so the single blast
        // must not run too.
        if (doubleBonus) return;
        manager.moveCounter++;
        board.DestroyAround(this);
        callback?.Invoke();
    }

    public override void DoubleBonusStartAnimation(BonusItem secondBonus, Action callback, float time)
    {
        if (secondBonus.type == BonusItemTypes.Bomb) manager.StartTask(BothBombs(secondBonus, callback, time));
        else if (secondBonus.type == BonusItemTypes.Rocket) board.DestroyBombRocket(this, secondBonus, callback, time);
    }

    IEnumerator BothBombs(BonusItem second, Action callback, float time)
    {
        Vector3 place = transform.position;
        second.transform.TweenPosition(place, time);
        yield return Wait.Seconds(time);
        Log.Error("两个炸弹");
        var effect = Copy(ResourceAssets.Instance.bombBombAnimation, place, Rotation.identity, manager.transform).GetComponent<AutoDestroySignal>();
        effect.PlayBombBombEf(() => ActivateDoubleBonus(second, callback));
        PutBackIntoPool(0);
        second.PutBackIntoPool(0);
    }
}
