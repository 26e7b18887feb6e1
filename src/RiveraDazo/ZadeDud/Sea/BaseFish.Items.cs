/*
 * Takes a fish from touching a pickup to swimming on. HandleItemMsg stops the fish and takes the
 * pickup, or stores it during a meal for WaitFinishEat to fetch afterwards. Take turns a number
 * pickup into a new fight number at once, while a magnet keeps the fish still until ItemDone adds
 * its total and LetGo releases it.
 */
using System.Collections;

namespace RiveraDazo.ZadeDud;

public partial class BaseFish
{
    const float PickupTime = 0.5f, MagnetEnd = 1.5f, EatCheck = 0.1f;

    /// <summary>The magnet at work.</summary>
    [NotStored] public BaseItem currentItem;

    /// <summary>A pickup that it met while it ate.</summary>
    [NotStored] public BaseItem currentCacheItem;
    ItemStartMsgPackage currentCacheItemMsg;

    public void HandleItemMsg(Message msg)
    {
        var pickup = (ItemStartMsgPackage)msg.Body;
        if (isProgressEat)
        {
            (currentCacheItem, currentCacheItemMsg) = (pickup.item, pickup);
            pickup.item.gameObject.SetActive(true);
            // Or he would touch it once more after his meal, and it would count twice.
            pickup.item.GetComponent<Collider2D>().enabled = false;
            StartTask(WaitFinishEat());
            return;
        }
        SwitchToEat();
        transform.TweenRotation(Vector3.zero, PickupTime);
        transform.TweenPosition(pickup.Pos, PickupTime);
        Managers.Feel(HapticType.SoftImpact);
        // The magnet works while the fish still glides to it; other pickups count when the glide
        // of 0.5 seconds ends.
        if (pickup.type == ItemType.Magnet) Take(pickup);
        else Tweens.Later(PickupTime, () => Take(pickup)).TiedTo(gameObject);
    }

    /// <summary>The pickup comes to the fish, once that has swallowed.</summary>
    public IEnumerator WaitFinishEat()
    {
        while (isProgressEat) yield return Wait.Seconds(EatCheck);
        // Nothing has stopped the fish yet, so it may simply swim on.
        if (currentCacheItem == null) yield break;
        ItemStartMsgPackage pickup = currentCacheItemMsg;
        GameObject thing = currentCacheItem.gameObject;
        SwitchToEat();
        transform.TweenRotation(Vector3.zero, PickupTime);
        thing.transform.TweenPosition(transform.position, PickupTime);
        Managers.Feel(HapticType.SoftImpact);
        yield return Wait.Seconds(PickupTime);
        thing.SetActive(false);
        if (currentCacheItem == null) yield break;
        Take(pickup);
        currentCacheItem = null;
    }

    void Take(ItemStartMsgPackage pickup)
    {
        if (pickup.type == ItemType.Magnet)
        {
            Managers.Play("magnetAttract");
            Managers.effects.PlayVfxForAWhile("EF_ZadeDud_BubbleMagnent", 2.5f, pickup.Pos, Rotation.identity);
            currentItem = gameObject.AddComponent<BubbleMagnet>();
            return;
        }
        SetFightNum(pickup.Apply(_data.BasicFight));
        Managers.Play("Bubble_Get_Score");
        UpdateDisplayFight();
        // The boss may have come meanwhile.
        if (!isBossProgress) SwitchToMove();
    }

    public void ItemDone(Message msg)
    {
        var done = (ItemMsgPackage)msg.Body;
        if (done.type != ItemType.Magnet)
        {
            LetGo();
            return;
        }
        // Growing changes the ID and already shows the number through SetData. With 95, an
        // evoluteNum of 100 and a total of 10 the player reaches 105 and grows; with a total of 3
        // it stays, and 98 is shown from here.
        int stage = _data.ID;
        AddFightNum(done.totalNum);
        if (_data.ID == stage) UpdateDisplayFight();
        Tweens.Later(MagnetEnd, LetGo).TiedTo(gameObject);
    }

    void LetGo()
    {
        if (currentItem != null) currentItem.EndItem();
        currentItem = null;
        // ItemDone's delay may run into the duel, where the referee moves the fish.
        if (!isBossProgress) SwitchToMove();
    }
}
