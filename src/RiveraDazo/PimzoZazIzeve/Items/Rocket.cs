/*
 * Sends a copied effect along the rocket's row or column and leaves the rest, including the
 * callback, to that effect. The object's own rotation is the one record of its direction:
 * SetHorizontal writes it, and IsHorrizontal reads it when the rocket goes off. Paired with a
 * second rocket it runs its own meeting task; paired with a bomb it hands over to the board.
 */
using System.Collections;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Effects;

namespace ZAZIzeves.Scripts.Items.BonusItems;

/// <summary>Clears its row or its column.</summary>
public class Rocket : BonusItem
{
    public override void OnEnable()
    {
        base.OnEnable();
        // A new direction is drawn by chance at each waking, except while LevelManager.Return
        // wakes the board, when rockets must keep theirs.
        if (!manager.isReturning) SetHorizontal(Chance.Range(0, 2) == 0);
    }

    /// <summary>Lies along its row. (The name is fixed.)</summary>
    public bool IsHorrizontal() => Vector3.Dot(transform.right, Vector3.right) > 0.999f;

    /// <summary>
    /// At -90 degrees the right side points down, so the product in IsHorrizontal is 0 and the
    /// rocket counts as vertical.
    /// </summary>
    public void SetHorizontal(bool horizontal) => Rotate(Rotation.Euler(0, 0, horizontal ? 0 : -90));

    public override void ActivateBonus(bool byTouch, Action callback)
    {
        base.ActivateBonus(byTouch, callback);
        // That has sounded already: the flight itself is silent, or it would be heard twice.
        if (doubleBonus) return;
        manager.moveCounter++;
        // Comes before the rocket is finished off, since it still reads the position, the rotation
        // and the scores of the line.
        AnimateBonus(pos, callback);
        DestroyItemFinish(0, false, "", false);
    }

    public override void AnimateBonus(Vector2Int pos, Action callback)
    {
        bool horizontal = IsHorrizontal();
        // The sum is taken now, before the flight, over the whole line.
        int sum = (horizontal ? board.GetRow(pos.y) : board.GetColumn(pos.x)).Sum(item => item.score);
        var effect = Copy(ResourceAssets.Instance.rocketEffectAnimation, transform.position, transform.localRotation, manager.transform).GetComponent<BonusRocketEffectData>();
        effect.Pos = pos;
        effect.callBack = callback;
        if (!horizontal) effect.SetVertical();
        effect.StartTriggerAllRockets();
        manager.ShowScorePop(sum, transform.position);
    }

    public override void DoubleBonusStartAnimation(BonusItem secondBonus, Action callback, float time)
    {
        if (secondBonus.type == BonusItemTypes.Rocket) manager.StartTask(BothRockets(secondBonus, callback, time));
        else if (secondBonus.type == BonusItemTypes.Bomb) board.DestroyBombRocket(this, secondBonus, callback, time);
    }

    IEnumerator BothRockets(BonusItem second, Action callback, float time)
    {
        Transform child = transform.childCount > 0 ? transform.GetChild(0) : null;
        // The second rocket comes to this one, to the place of its first child if that has been
        // shifted.
        Vector3 meeting = child == null || child.localPosition == Vector3.zero ? transform.position : child.position;
        second.transform.TweenPosition(meeting, time);
        yield return Wait.Seconds(time);

        var effect = Copy(ResourceAssets.Instance.rocketRocketAnimation, meeting, Rotation.identity, manager.transform).GetComponent<BonusRocketEffectData>();
        effect.bonusItems = [this, second];
        effect.Pos = pos;
        effect.callBack = callback;
        Log.Info("两个火箭");
        effect.PlayRockRockBombStart(callback);
        effect.PlayRockRockBombFinsish(callback);
        effect.PlayRockRockBombEnd(callback);
        // Both go back to the pool after the effect has got its items, position and callback.
        PutBackIntoPool(0);
        second.PutBackIntoPool(0);
    }
}
