using System.Collections;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Effects;
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.LevelHandle;

/// <summary>What destroys many items at once. The sum of their scores pops up once.</summary>
public partial class Field
{
    /// <summary>By their upper left cell. One that covers several cells comes several times.</summary>
    public Item[] GetRow(int row) => items.Where(item => item != null && item.pos.y == row).ToArray();
    public Item[] GetColumn(int col) => items.Where(item => item != null && item.pos.x == col).ToArray();

    public void DestroyRow(int row, Item itemExcept) => DestroyAll(GetRow(row), item => item.explodable && item != itemExcept);
    public void DestroyColumn(int col, Item itemExcept) => DestroyAll(GetColumn(col), item => item.explodable && item != itemExcept);

    /// <returns>What they are worth together.</returns>
    static int DestroyAll(IEnumerable<Item> found, Func<Item, bool> which)
    {
        int sum = 0;
        foreach (Item item in found.Where(item => item != null && which(item)).ToArray())
        {
            if (item == null) continue;
            sum += item.score;
            item.DestroyItemStart(false, 0, false, "", false);
        }
        return sum;
    }

    static void Finish(Item item) => item.DestroyItemFinish(0, false, "", false);

    IEnumerable<Item> Column(int x) => Enumerable.Range(0, size.y).Select(y => GetItem(x, y));
    IEnumerable<Item> Row(int y) => Enumerable.Range(0, size.x).Select(x => GetItem(x, y));

    /// <summary>A bomb goes off.</summary>
    public void DestroyAround(Item item)
    {
        cameraHandler.Shake();
        int sum = 0;
        for (int x = item.pos.x - 1; x <= item.pos.x + 1; x++)
            for (int y = item.pos.y - 1; y <= item.pos.y + 1; y++)
            {
                Item near = GetItem(x, y);
                if (near == null) continue;
                if (near != item && near.explodable)
                {
                    if (near.bonus != null && manager.GameState == GameState.PreWinAnimation) continue;
                    sum += near.score;
                    near.DestroyItemStart(false, 0, false, "", false);
                }
                else if (near.overlapItem is var cover && cover != null) Finish(cover);
            }
        Vector3 place = item.transform.position;
        Finish(item);
        manager.ShowScorePop(sum, place);
    }

    public void DestroyColor(Item item)
    {
        int color = item.Color;
        manager.ShowScorePop(DestroyAll(items, other => other.matchable && other.Color == color && other.explodable), item.transform.position);
        item.DestroyItemStart(false, 0, false, "", false);
    }

    public void DestroyBombRocket(Item item1, Item item2, Action callback)
    {
        cameraHandler.ShakeHard();
        (int x, int y) = (item1.pos.x, item1.pos.y);
        Pop(item1, Column(x - 1).Concat(Column(x)).Concat(Row(y - 1)).Concat(Row(y)), item => item.explodable, callback);
    }

    public void DestroyRocketRocket(Item item1, Item item2, Action callback)
    {
        if (item1 == null || item2 == null) return;
        (int x, int y) = (item1.pos.x, item1.pos.y);
        int side = y <= item2.pos.y && x <= item2.pos.x ? 1 : -1;
        // Kept: the second row is always the one below.
        Pop(item1, Column(x + side).Concat(Column(x)).Concat(Row(y + 1)).Concat(Row(y)), BonusItem.NotAnyIsBonus(item1, item2), callback);
    }

    void Pop(Item at, IEnumerable<Item> found, Func<Item, bool> which, Action callback)
    {
        Vector3 place = at.transform.position;
        manager.ShowScorePop(DestroyAll(found.Distinct(), which), place);
        callback?.Invoke();
    }

    public void DestroyBombBomb(Vector2Int pos, Item item1, Item item2, Action callback)
    {
        cameraHandler.ShakeHard();
        // Both are back in the pool by now, or on the board again as other bonuses: nothing is written on them.
        manager.ShowScorePop(DestroyAll(GetItemsAround(pos, 2), BonusItem.NotAnyIsBonus(item1, item2)), GetWorldPosition(pos));
        callback?.Invoke();
    }

    /// <summary>The second one comes to the first in some seconds; then rockets fly out of an explosion.</summary>
    public void DestroyBombRocket(BonusItem item1, BonusItem item2, Action callback, float time) => StartTask(BombRocket(item1, item2, callback, time));

    IEnumerator BombRocket(BonusItem item1, BonusItem item2, Action callback, float time)
    {
        Vector3 place = item1.transform.position;
        item2.transform.TweenPosition(place, time);
        yield return Wait.Seconds(time);
        Vector2Int pos = item1.pos;
        item1.PutBackIntoPool(0);
        item2.PutBackIntoPool(0);
        var effect = Copy(ResourceAssets.Instance.rocketBombEffect, place, Rotation.identity, manager.transform).GetComponent<BonusRocketEffectData>();
        effect.bonusItems = [item1, item2];
        effect.callBack = callback;
        effect.Pos = pos;
        Tweens.Later(2 * time, effect.PlayRockBombBomb).TiedTo(effect);
    }

    /// <summary>Three columns: the cell's and its neighbours'. Beyond the edge the cell's own counts.</summary>
    public Item[] GetDoubleRocketLaunchHorizontal(Vector2Int pos) => Launch(pos, new Vector2Int(1, 0)).SelectMany(cell => GetColumn(cell.x)).Distinct().ToArray();

    /// <summary>The same with rows, from below.</summary>
    public Item[] GetDoubleRocketLaunchVertical(Vector2Int pos) => Launch(pos, new Vector2Int(0, -1)).SelectMany(cell => GetRow(cell.y)).Distinct().ToArray();

    IEnumerable<Vector2Int> Launch(Vector2Int pos, Vector2Int step) => new[] { pos - step, pos, pos + step }.Select(cell => IsInsideField(cell) ? cell : pos);

    /// <summary>All blocks of the pinwheel's colour become the other bonus, and go off.</summary>
    public void DestroyPinWheel(Item pinWheelBonus, Item secondBonus, Action callback) => StartTask(PinWheel(pinWheelBonus, secondBonus, callback));

    IEnumerator PinWheel(Item pinWheelBonus, Item secondBonus, Action callback)
    {
        int color = pinWheelBonus.Color;
        var made = new List<Item>();
        foreach (Item block in items.Where(item => item != null && item.matchable && item.Color == color).ToArray())
        {
            (int index, Vector2Int pos) = (block.index, block.pos);
            block.DestroyItemStart(false, 0, false, "", false);
            Item bonus = CreateItem(secondBonus.name, index, pos);
            if (bonus == null) continue;
            made.Add(bonus);
            manager.destroyingBonusesList.Add(bonus);
        }
        yield return Wait.Seconds(0.2f);
        manager.ShowScorePop(DestroyAll(made, item => item.explodable), pinWheelBonus.transform.position);
        if (pinWheelBonus.gameObject.activeSelf) Finish(pinWheelBonus);
        secondBonus.DestroyItemStart(false, 0, false, "", false);
        callback?.Invoke();
    }

    /// <summary>After a pinwheel's strokes: the bonuses that it left go off, one after the other.</summary>
    public void PinwheelEffectFinish(Action callback, List<Item> list2, int sc, Item item, Item secondBonus) =>
        StartTask(FinishPinwheel(callback, list2, sc, item, secondBonus));

    IEnumerator FinishPinwheel(Action callback, List<Item> list2, int sc, Item item, Item secondBonus)
    {
        if (secondBonus != null) Finish(secondBonus);
        if (item != null) Finish(item);
        yield return SetOff(list2);
        manager.ShowScorePop(sc, transform.position);
        callback?.Invoke();
    }

    /// <summary>
    /// Bonuses go off one after the other, also those that are added meanwhile. It ends when all are done; one that has gone off
    /// already, or is no longer there, is.
    /// </summary>
    public IEnumerator SetOff(List<Item> bonuses)
    {
        int waiting = 0;
        for (int i = 0; i < bonuses.Count; i++)
        {
            Item next = bonuses[i];
            if (next == null || next.bonus == null || next.bonus.activated || !next.gameObject.activeSelf || !next.explodable) continue;
            bool done = false;
            waiting++;
            next.bonus.ActivateBonus(false, () =>
            {
                if (done) return;
                done = true;
                waiting--;
            });
            yield return Wait.Seconds(0.5f);
        }
        while (waiting > 0) yield return null;
    }

    public Item[] GetNearItems(Bounds boxBounds) => items.Where(item => item != null && boxBounds.Contains(item.transform.position)).ToArray();

    public void FallItems()
    {
        foreach (Item item in items)
            if (item != null && item.falling) item.MoveTo();
    }
}
