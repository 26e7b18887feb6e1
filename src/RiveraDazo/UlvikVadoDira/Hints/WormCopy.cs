/*
 * Plays a recorded solution as a row of dark worm parts, one picture per interval, in an endless
 * loop. StartAnim runs the loop, which steps curIndex through dataListList and fits partList to
 * the size of each picture. StopAnim ends the loop and removes the parts. Update only shows or
 * hides them, so the loop runs on unseen while the worm is not resting.
 */
using System.Collections;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The shadow of a worm that shows the way, over and over.</summary>
public class WormCopy : VorqMono
{
    static readonly Color shadow = new(0, 0, 0, 0.42f);

    public Sprite head, dogHead;

    /// <summary>The template of its parts.</summary>
    public WormCopyPart wormCopyPartPrefab;
    [NotStored] public List<WormCopyPart> partList = new();
    [NotStored] public List<Worm.WormPartCopyData> curData;
    [NotStored] public List<CopyDataList> dataListList = new();
    int curIndex = -1;
    public float interval = 0.35f;
    RunningTask co;

    /// <summary>It is no help to one who plays, and hides the way.</summary>
    public override void Update()
    {
        bool isShown = Managers.worm.isResting;
        foreach (WormCopyPart part in partList) part.render.enabled = isShown;
    }

    public void StartAnim()
    {
        // Two loops at once would both advance curIndex and skip pictures.
        co?.Stop();
        co = StartTask(Loop());
    }

    IEnumerator Loop()
    {
        while (true)
        {
            SyncNextData();
            yield return Wait.Seconds(interval);
        }
    }

    public void StopAnim()
    {
        co?.Stop();
        // From -1 the next step lands on picture 0.
        Clear(-1);
    }

    void Clear(int index)
    {
        curIndex = index;
        foreach (WormCopyPart part in partList) Destroy(part.gameObject);
        partList.Clear();
        curData = null;
    }

    /// <summary>Shows the next picture. Between the last and the first, two intervals stay empty.</summary>
    public void SyncNextData()
    {
        curIndex++;
        if (curIndex >= dataListList.Count)
        {
            // With three pictures, index 3 clears to -2, the next step reaches -1 and shows
            // nothing, and the one after shows picture 0.
            Clear(-2);
            return;
        }
        if (curIndex < 0) return;
        curData = dataListList[curIndex].list;
        while (partList.Count < curData.Count)
        {
            // The first part comes from the template, later ones from the part at the head.
            WormCopyPart part = Copy(partList.Count > 0 ? partList[0] : wormCopyPartPrefab, transform);
            part.gameObject.SetActive(true);
            partList.Add(part);
        }
        while (partList.Count > curData.Count)
        {
            Destroy(partList[^1].gameObject);
            partList.RemoveAt(partList.Count - 1);
        }
        for (int i = 0; i < partList.Count; i++)
        {
            partList[i].render.color = shadow;
            partList[i].Sync(curData[i], curIndex != 0);
        }
        // Comes after Sync, so the head fits the worm now played, not the recorded one.
        if (partList.Count > 0) partList[0].render.sprite = Managers.worm.isDog ? dogHead : head;
    }
}
