using System.Collections;
using System.Globalization;

namespace ZirovUdaravuriru;

public partial class ZirovUdaravuriruLevelEnter
{
    const float SlideTime = 0.15f;

    /// <summary>From so many seconds on the clock warns.</summary>
    const float Hurry = 10;
    static readonly Color hurried = new(0.91f, 0.34f, 0.29f);

    /// <summary>The slots of the bar.</summary>
    public float[] putPosXArray = [-2.356f, -1.571f, -0.805f, 0, 0.805f, 1.571f, 2.356f];
    [NotStored] public List<Transform> putList = new();
    public float putScale = 0.4f;

    /// <summary>Warns that one slot is left.</summary>
    public GameObject collectorSpace, combineEffect;

    /// <summary>Makes the full bar red.</summary>
    public GameObject fullSign;

    /// <summary>Plays over the box when all is collected.</summary>
    public ParticleSystem party;
    Transform lastChooseTrans;
    bool chooseFlag;

    /// <summary>Where and when the finger took its last thing.</summary>
    (Vector2 place, float time) lastTaken = (default, float.NegativeInfinity);
    float timer;
    public float timerInterval = 1;
    float tempFreezeTime;

    /// <summary>Until the heap stands still again, after it was poured and after a pick.</summary>
    Tween pauseTween, pauseTween2;

    bool isFull => putList.Count >= putPosXArray.Length;
    static bool IsShown(GameObject guide) => guide.activeInHierarchy;

    /// <summary>Nothing can be taken while a pause stops the clock.</summary>
    bool isPlayed => gameFlag && Clock.timeScale > 0;

    public override void Update()
    {
        if (!isPlayed) return;
        if (!IsShown(guideTrans) && (!IsShown(UIGuideTrans) || UIGuideTrans.transform.GetChild(0).gameObject.activeSelf)) RunClock();
        if (gameFlag) Choose();
    }

    /// <summary>In seconds, as the clock above shows them. With the clock stopped a level may be won in its first.</summary>
    internal float played => MathF.Max(1, GameData.levelList[levelId - 1].totalTime - totalTime);

    void RunClock()
    {
        if (tempFreezeTime > 0)
        {
            tempFreezeTime -= Clock.deltaTime;
            if (tempFreezeTime <= 0) EndFreeze();
            return;
        }
        if (totalTime <= 0 || (timer += Clock.deltaTime) < timerInterval) return;
        if (totalTime < 6) Sound("count");
        timer = 0;
        totalTime -= (int)timerInterval;
        UpdateTime(totalTime);
        if (totalTime <= Hurry) WarnOfTime();
        if (totalTime > 0) return;
        Log.Warning("The time is up");
        Say(TimeIsUp);
        GameFail();
    }

    void WarnOfTime()
    {
        Transform clock = timeText.transform.parent;
        clock.GetComponent<Image>().color = hurried;
        clock.PunchScale(Vector3.one * 0.12f, 0.4f, 2);
    }

    Thing Touched() => ThingAt(Input.mousePosition);

    /// <summary>
    /// What one sees there. Most things are slimmer than the shapes they roll with, so those count only where no thing is drawn:
    /// for a finger that just misses. A hole belongs to its thing, whose prefab closes it with a mesh that is not drawn.
    /// </summary>
    Thing ThingAt(Vector2 place)
    {
        Ray ray = tempMainCamera.ScreenPointToRay(place);
        Thing nearest = null;
        float reach = 1000;
        foreach (Thing thing in levelParent.GetComponentsInChildren<Thing>())
            foreach (MeshRenderer part in thing.GetComponentsInChildren<MeshRenderer>())
                if (part.Raycast(ray, out float distance) && distance < reach) (nearest, reach) = (thing, distance);
        if (nearest != null) return nearest;
        return Physics.Raycast(ray, out RayHit hit, reach, layerMask) ? hit.collider.GetComponentInParent<Thing>() : null;
    }

    /// <summary>The second tap meant the thing that the first one took, not what lay behind it.</summary>
    bool isDoubleTap => Clock.time - lastTaken.time < 0.3f && Vector2.Distance(Input.mousePosition, lastTaken.place) < 0.03f * Screen.width;

    /// <summary>The finger slides over the heap; what it lets go over is taken.</summary>
    void Choose()
    {
        bool isTaught = levelId is >= 2 and <= 4 && IsShown(UIGuideTrans);
        if (chooseFlag && !Input.GetMouseButton(0) && !Input.GetMouseButtonUp(0))
        {
            // The finger went up during a pause.
            chooseFlag = false;
            Highlight(null);
        }
        if (Input.GetMouseButtonDown(0) && !isDoubleTap && Touched().Exists(out Thing touched))
        {
            chooseFlag = true;
            if (isTaught) PointAtTool(touched);
            else if (!touched.enabled) PointAtNext(touched);
        }
        if (Input.GetMouseButtonUp(0))
        {
            chooseFlag = false;
            if (lastChooseTrans != null)
            {
                Transform taken = lastChooseTrans;
                Highlight(null);
                lastTaken = (Input.mousePosition, Clock.time);
                ClickPut(taken);
            }
        }
        if (!chooseFlag || isTaught) return;
        if (!Touched().Exists(out Thing thing)) Highlight(null);
        else if (thing.enabled) Highlight(thing.transform);
    }

    void Highlight(Transform thing)
    {
        if (lastChooseTrans == thing) return;
        if (lastChooseTrans != null) lastChooseTrans.GetComponent<Thing>().Selectable(false);
        lastChooseTrans = thing;
        if (thing != null) thing.GetComponent<Thing>().Selectable(true);
    }

    /// <summary>Takes a thing from the heap into the bar, beside its like.</summary>
    public void ClickPut(Transform item)
    {
        if (isFull) return;
        Sound("grab");
        if (item.childCount > 0 && item.GetChild(0).TryGetComponent(out Animator look)) look.enabled = true;
        ReduceCount(item.name);
        var thing = item.GetComponent<Thing>();
        int slot = putList.FindLastIndex(other => other.GetComponent<Thing>().IsLike(thing)) + 1;
        if (slot == 0 || putList.Count < 2) slot = putList.Count;
        putList.Insert(slot, item);
        for (int i = slot + 1; i < putList.Count; i++) Slide(i);

        DestroyNow(item.GetComponentInChildren<Collider>());
        DestroyNow(item.GetComponent<Body>());
        Tweens.Stop(item);
        item.SetParent(collectorParent);
        item.TweenLocalRotation(Vector3.zero, 0.2f);
        item.TweenScale(putScale, 0.2f);
        item.TweenLocalPosition(new Vector3(putPosXArray[slot], 0, 0), 0.5f);
        CheckCombine();
        if (collectCount >= 0) GuideOn();
        if (propCountList[Magnet] > 0) RefreshMagnet();
        collectorSpace.SetActive(putList.Count == putPosXArray.Length - 1);
        if (isFull && gameFlag)
        {
            ShowFull();
            GameFail();
        }
        Sleep();
    }

    /// <summary>What was lost by stays in sight: heap and bar shrink to the room between the cards and the card that comes over the lower screen.</summary>
    void ShowFull()
    {
        const float Wider = 1.1f, Lower = 0.07f, Seconds = 0.5f;
        fullSign.SetActive(true);
        Say(IsFull);
        collectorParent.parent.PunchPosition(new Vector3(0.25f, 0, 0), 0.6f);
        Transform eye = tempMainCamera.transform;
        eye.TweenLocalPositionAxis(2, eye.localPosition.z - Lower * tempMainCamera.orthographicSize, Seconds);
        tempMainCamera.TweenSize(tempMainCamera.orthographicSize * Wider, Seconds);
        freezeUI.transform.TweenScale(freezeUI.transform.localScale * Wider, Seconds);
    }

    void Slide(int slot)
    {
        Transform item = putList[slot];
        Tweens.Stop(item);
        item.TweenLocalPosition(new Vector3(putPosXArray[slot], 0, 0), SlideTime);
        // It may have been picked just now, and still have been turning and shrinking.
        item.TweenLocalRotation(Vector3.zero, SlideTime);
        item.TweenScale(putScale, SlideTime);
    }

    /// <summary>Three alike leave the bar at once, and are seen to vanish a little later.</summary>
    public void CheckCombine()
    {
        var found = new List<ThingType>();
        foreach (Transform item in putList)
        {
            var thing = item.GetComponent<Thing>();
            ThingType kind = found.Find(k => k.groupIndex == thing.groupIndex && k.typeIndex == thing.typeIndex);
            if (kind is null) found.Add(kind = new ThingType { groupIndex = thing.groupIndex, typeIndex = thing.typeIndex });
            kind.transList.Add(item);
            if (++kind.currCount < 3) continue;
            int startIndex = putList.IndexOf(kind.transList[0]);
            putList.RemoveAll(kind.transList.Contains);
            DelayFunction(0.65f, () => RecalculPut(startIndex));
            DelayFunction(0.5f, () => Combine(kind.transList));
            return;
        }
    }

    void Combine(List<Transform> three)
    {
        Sound("collect");
        Transform middle = three[1];
        InitCombineEffect(middle.position);
        float center = middle.localPosition.x;
        void MoveIn(Transform item, float from)
        {
            Tweens.Stop(item);
            Tweens.Sequence().Append(item.TweenLocalPositionAxis(0, from, 0.05f)).Append(item.TweenLocalPositionAxis(0, center, 0.1f)).Call(() => Destroy(item.gameObject)).TiedTo(item.gameObject);
        }
        MoveIn(three[0], center - 1);
        MoveIn(three[2], center + 1);
        Tweens.Stop(middle);
        Tweens.Sequence().Wait(0.15f).Append(middle.TweenScale(putScale + 0.2f, 0.1f)).Append(middle.TweenScale(0, 0.15f)).Call(() => Destroy(middle.gameObject)).TiedTo(middle.gameObject);
    }

    public void InitCombineEffect(Vector3 position)
    {
        GameObject effect = Copy(combineEffect, levelParent.parent);
        effect.transform.position = position;
        Destroy(effect, 2);
    }

    /// <summary>Closes the gap that three left.</summary>
    public void RecalculPut(int startIndex)
    {
        if (startIndex + 3 >= putPosXArray.Length) return;
        for (int i = startIndex; i < putList.Count; i++)
        {
            Transform item = putList[i];
            Tweens.Stop(item);
            item.localRotation = Rotation.identity;
            item.localScale = Vector3.one * putScale;
            Slide(i);
        }
    }

    public void ReduceCount(string name)
    {
        int type = int.Parse(name, CultureInfo.InvariantCulture);
        foreach (Card card in cardList.Where(card => card.typeIndex == type).ToArray())
        {
            ZirovUdaravuriruEnter.Instance.reached++;
            card.ReduceCount();
        }
    }

    public void RemoveCard(Card card)
    {
        cardList.Remove(card);
        if (cardList.Count > 0) return;
        Log.Info("All cards are done");
        GameSuccess();
    }

    public void GameSuccess()
    {
        if (gameFlag)
        {
            ZirovUdaravuriruEnter.Instance.Celebrate();
            party.Play();
            // What is left jumps for joy.
            Stir();
        }
        End(1.5f, "levelCleared", "Finish");
    }

    public void GameFail() => End(0.7f, "defeat", "Fail");

    void End(float seconds, string sound, string told)
    {
        if (!gameFlag) return;
        gameFlag = false;
        DelayFunction(seconds, () =>
        {
            Sound(sound);
            btnNames[told]();
        });
    }

    public void Gameover() => gameFlag = false;

    Tween DelayFunction(float seconds, Action action) => Tweens.Later(seconds, action).TiedTo(gameObject);

    IEnumerable<Body> heap => levelParent.GetComponentsInChildren<Body>();

    void Freeze(bool isStill) { foreach (Body body in heap) body.isKinematic = isStill; }

    /// <summary>The heap stands still after a while, and costs nothing from then on.</summary>
    public void PausePhysical()
    {
        pauseTween?.Stop();
        // A pick just before would hold the heap again at once.
        pauseTween2?.Stop();
        pauseTween = DelayFunction(4, () =>
        {
            pauseTween = null;
            Freeze(true);
        });
    }

    /// <summary>The heap falls into the hole that was just made.</summary>
    public void Sleep()
    {
        if (pauseTween is not null) return;
        pauseTween2?.Stop();
        Freeze(false);
        pauseTween2 = DelayFunction(0.5f, () => Freeze(true));
    }

    /// <summary>While one thing after the other is shown, another one shakes its head, and the right one hops.</summary>
    void PointAtNext(Thing touched)
    {
        Sound("refused");
        Refuse(touched);
        Hop(levelParent.GetChild(0));
        Say(HandFirst);
    }

    static void Hop(Transform thing)
    {
        Tweens.Stop(thing, jumpToEnd: true);
        thing.PunchScale(thing.localScale * 0.3f, 0.5f, 3);
    }

    /// <summary>The first level shows one thing after the other.</summary>
    void GuideOn()
    {
        collectCount++;
        Thing next = levelParent.childCount > 0 ? levelParent.GetChild(0).GetComponent<Thing>() : null;
        if (next != null) next.enabled = true;
        switch (collectCount)
        {
            case 1 or 2:
                guideTrans.transform.GetChild(0).GetChild(1).localPosition = new Vector3(collectCount == 1 ? 0 : 2, -1.6f, -0.8f);
                break;
            case 3:
                guideTrans.SetActive(false);
                foreach (Thing thing in levelParent.GetComponentsInChildren<Thing>()) thing.enabled = true;
                UIGuideTrans.SetActive(true);
                UIGuideTrans.transform.GetChild(0).gameObject.SetActive(true);
                break;
            case 4:
                UIGuideTrans.SetActive(false);
                collectCount = -1;
                break;
        }
    }
}
