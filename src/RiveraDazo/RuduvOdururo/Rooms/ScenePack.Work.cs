/*
 * Spends hammers and keys on rooms and brings new ones. Hit counts a stroke when the button's clip
 * has ended, and the last stroke on a spot calls Finish, which sends diamonds and keys. OpenLock
 * opens one lock and LockAll a whole list; both go through Unlock, and the last lock leads to
 * OpenRoom. Hammers and keys are paid before the animations, and progress is booked in their
 * callbacks, which use the room copied at the start, because _sceneIndex may have changed by then.
 */
using System.Collections;

namespace RuduvOdururoEnter;

// Hammers and keys: what they do, and where they come from.
public partial class ScenePack
{
    /// <summary>Diamonds for six hammers.</summary>
    const int Price = 200;

    const int Icons = 10;

    void Hit(int room, UIItem button)
    {
        if (data.Hammer < button.buildPrice)
        {
            Tell(RuduvOdururoEnter.Instance.noHammersText);
            return;
        }
        SoundManager.Instance.Play(SoundId.Hammer);
        data.Hammer--;
        data.takeHarm++;
        FreshNum();
        // Scrolling and the button stay blocked until the callback below, so one stroke is counted
        // at a time.
        isSlide = button.buildBtn.interactable = false;
        button.buildAnima.Play("buildAnima");
        // Who leaves meanwhile has hit all the same.
        screens.StartTask(screens.AnimListener(button.buildAnima, "buildAnima", () =>
        {
            isSlide = button.buildBtn.interactable = true;
            int spot = button.buildIndex, needed = Plan(room).buildNums[spot];
            // With 3 needed, the third stroke makes them equal and finishes the spot, which pays 3
            // diamonds.
            if (++data.SceneList[room].sceneInfos[spot] == needed) Finish(room, button, needed);
            Refresh(room);
        }));
    }

    void Finish(int room, UIItem button, int diamonds)
    {
        rooms.Things[room].pos[button.buildIndex].PunchScale(Vector3.one * 0.25f, 0.4f);
        SoundManager.Instance.Play(SoundId.Reward);
        UIAnimPool._instance.Create(0, button.transform.position, TopDlg._instance.diamondsImg, Icons, diamonds, null, null, false);
        for (int i = 0; i < diamonds; i++) SDKControl.Instance.DoStatistics("59", "解锁所获得的钻石数量累计");
        SDKControl.Instance.DoStatistics("60", "建造的物品数量");
        // landed counts the keys that have arrived, so the camera moves to the first closed room
        // after the last one, and only if the player still looks at this room.
        int keys = data.TakeKeys(), landed = 0;
        UIAnimPool._instance.Create2DItem(5, button.transform.position, KeyText.gameObject, transform, keys, keys, () =>
        {
            FreshNum();
            // One sees the locks that they are for.
            if (++landed == keys && isActiveAndEnabled && _sceneIndex == room) GoTo(data.LockSceneIndex.IndexOf(0));
        });
    }

    static void Tell(string text) => screens.ShowDlg<TipDlg>(text);

    void OpenLock(UIItem button)
    {
        if (data.KeyNum < 1)
        {
            Tell(RuduvOdururoEnter.Instance.noKeysText);
            return;
        }
        data.KeyNum--;
        FreshNum();
        button.lockBtn.interactable = false;
        // Both are copied before the clip: Release comes before Unlock, and the player may be in
        // another room.
        int room = _sceneIndex, index = button.lockIndex;
        button.lockAnima.Play("LockBtnAnima");
        screens.StartTask(screens.AnimListener(button.lockAnima, "LockBtnAnima", () =>
        {
            lockBtnList.Remove(button);
            Release(button);
            Unlock(room, index);
            // Unlock must have stored its 1 first, or the last lock would not open the room.
            if (data.LockInfo[room].sceneInfos.TrueForAll(state => state == 1)) OpenRoom(room);
        }));
    }

    static void Unlock(int room, int index)
    {
        data.LockInfo[room].sceneInfos[index] = 1;
        rooms.allLocks[room].locks[index].SetActive(false);
    }

    void OpenRoom(int room)
    {
        GameObject model = rooms.sceneLock[room];
        var clip = model.GetComponent<ClipPlayer>();
        clip.Play("lockModelAnima");
        screens.StartTask(screens.AnimListener(clip, "lockModelAnima", () =>
        {
            model.SetActive(false);
            data.LockSceneIndex[room] = 1;
            // It redraws the room in view, which need not be the one just opened.
            Show(_sceneIndex);
        }));
    }

    /// <summary>The keys are paid; the locks open one after the other.</summary>
    public IEnumerator LockAll(List<UIItem> items)
    {
        int room = _sceneIndex;
        // The player left while the last lock fell.
        if (items.Count == 0) OpenRoom(room);
        // They are open from now on, even if the player scrolls away.
        List<UIItem> left = [.. items];
        items.Clear();
        // The copy lets the callbacks take buttons out of left while the loop waits between two
        // locks.
        foreach (UIItem button in left.ToArray())
        {
            int index = button.lockIndex;
            button.lockAnima.Play("LockBtnAnima");
            screens.StartTask(screens.AnimListener(button.lockAnima, "LockBtnAnima", () =>
            {
                left.Remove(button);
                Release(button);
                Unlock(room, index);
                // The room opens in the callback that empties left, however the clips overlap.
                if (left.Count > 0) return;
                OpenRoom(room);
                if (room == 1) SDKControl.Instance.DoStatistics("58", "解锁第二层房间");
            }));
            yield return Wait.Seconds(0.3f);
        }
    }

    void BuyHammers(GameObject from)
    {
        if (data.diamonds < Price)
        {
            Tell(RuduvOdururoEnter.Instance.poorText);
            return;
        }
        data.diamonds -= Price;
        TopDlg._instance.diamondsCount.text = screens.SetNumGUI(data.diamonds);
        // The diamonds are gone at once, while the six hammers are added one by one as they land.
        BringHammers(6, from);
        SDKControl.Instance.DoStatistics("57", "基地钻石购买锤子次数");
    }

    void BringHammers(int count, GameObject from) => UIAnimPool._instance.Create2DItem(4, from.transform.position, HammerText.gameObject, transform, count, count, () =>
    {
        data.Hammer++;
        FreshNum();
    });

    void BringKey(GameObject from)
    {
        // It is marked before the key flies, so the offer counts as used although KeyNum has not
        // risen yet.
        data.isGetKey = true;
        AdKeyBtn.SetActive(false);
        UIAnimPool._instance.Create2DItem(5, from.transform.position, KeyText.gameObject, transform, 1, 1, () =>
        {
            data.KeyNum++;
            FreshNum();
        });
        OfferAll();
    }
}
