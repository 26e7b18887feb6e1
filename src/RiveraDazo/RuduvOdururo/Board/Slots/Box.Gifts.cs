/*
 * Brings gifts to a place and turns them into guns. Showers, purchases and ordinary gifts all go
 * through Fall, which puts the gift into the place and drops it; on landing a task for Open
 * starts. Open waits, plays the clip, replaces the gift by a gun and has the board saved.
 */
using System.Collections;

namespace RuduvOdururoEnter;

// Gifts fall, wait and open into guns.
public partial class Box
{
    /// <summary>
    /// Starts 800 above the place, lands, bounces up by 30 and comes to rest.
    /// </summary>
    static readonly Vector3[] fall = [new(0, 800, 0), Vector3.zero, new(0, 30, 0), Vector3.zero];

    /// <param name="id">Not used.</param>
    public void SetAirdropId(int id)
    {
        int level = GiftLevel(AppData.Instance.playerLevel / 2);
        MainLayer home = MainLayer._instance;
        if (home.maxAd) level = home.maxID;
        home.maxAd = false;
        Wrap(airDrop, level, IAirdrop);
    }

    public void SetBuyPlaneId(int level) => Fall(airDrop, level, box =>
    {
        StopTask(buyPlaneCoroutine);
        buyPlaneCoroutine = StartTask(IBuyGiftBox(box, level));
    });

    /// <summary>A better player finds better guns.</summary>
    static int GiftLevel(int usual)
    {
        int rank = AppData.Instance.playerLevel;
        // Up to rank 4 the level is fixed at 1, because halving gives too little there: rank 2
        // would make an ordinary gift 2 / 2 - 1 = 0, which is no gun. Rank 6 gives 3 in a shower
        // and 2 in an ordinary gift.
        return rank <= 4 ? 1 : usual + (rank % 2 == 1 ? Chance.Range(0, 2) : 0);
    }

    void Wrap(Sprite wrapping, int level, Func<GameObject, IEnumerator> open) => Fall(wrapping, level, box =>
    {
        StopGiftBoxCoroutine();
        giftBoxCoroutine = StartTask(open(box));
    });

    /// <param name="wrapping">Null: that of the template.</param>
    void Fall(Sprite wrapping, int level, Action<GameObject> landed)
    {
        // The id -1 marks the place as taken by a gift from the start of the fall, while giftId
        // carries the level inside.
        DragOnPic item = Put(giftObj, -1);
        GameObject box = item.gameObject;
        if (wrapping != null) box.GetComponent<Image>().sprite = wrapping;
        item.giftId = level;
        box.transform.localPosition = fall[0];
        box.transform.TweenPath(fall, 0.5f, local: true).Ease(Ease.SineInOut).OnEnd(() =>
        {
            // While it falls it lies over its neighbours.
            Destroy(box.GetComponent<Canvas>());
            if (gameObject.activeInHierarchy) landed(box);
        });
    }

    public void StopGiftBoxCoroutine()
    {
        StopTask(giftBoxCoroutine);
        giftBoxCoroutine = null;
    }

    public override void OnDisable() => StopTasks();

    public IEnumerator IGiftBox(GameObject gift) => Open(gift, -1, savesAtOnce: false);
    public IEnumerator IAirdrop(GameObject gift) => Open(gift, -1, savesAtOnce: true);
    public IEnumerator IBuyGiftBox(GameObject gift, int level) => Open(gift, level, savesAtOnce: true);

    /// <param name="level">-1: what the gift holds.</param>
    IEnumerator Open(GameObject box, int level, bool savesAtOnce)
    {
        yield return Wait.Seconds(5);
        // The gift can be destroyed during either wait, for instance by SetId, and then no gun may
        // appear.
        if (box == null) yield break;
        box.GetComponent<ClipPlayer>().Play("GiftBox");
        yield return Wait.Seconds(0.5f);
        if (box == null) yield break;
        Put(tankeObj, level == -1 ? box.GetComponent<DragOnPic>().giftId : level);
        Destroy(box);
        if (DynamicData.Instance.isEnd && DynamicData.Instance.isAirportManager) particle.Play();
        timer = 0;
        if (savesAtOnce) AirportManager.Instance.SaveAirInfo();
        // Until the frame ends, the destroyed gift still lies before the gun and GetId finds it,
        // so the save in the next frame is the one that records the gun.
        AirportManager.Instance.OutTime1();
    }
}
