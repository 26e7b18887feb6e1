/*
 * Carries out the worm's steps on the grid: Move checks the target, takes a snapshot, and then
 * crawls, eats, pushes a box or starts the way into the exit. After a crawl or a meal a coroutine
 * lets the worm fall with Drop2. Move closes canInput and that coroutine opens it at its end, so
 * queued presses wait for a settled grid. Crawling and falling take all parts off the grid, move
 * them, and enter them again under their new gridIndex.
 */
using System.Collections;

namespace RiveraDazo.UlvikVadoDira;

public partial class Worm
{
    const string Click = "default_ui_click";

    /// <summary>Whether the head may go there, and what it meets.</summary>
    public bool CanMove(Vector2Int dir, out GridMono other)
    {
        // What is not listed here blocks, the worm's own body too. Into air, a way up needs a bend
        // in the chain: cells (2,5), (2,4), (2,3) from the head on are refused, while (2,5),
        // (2,4), (3,4) may climb.
        if (gridMgr.TryGet(head.gridIndex + dir, out other)) return other is Food or Dici or Chilun or WinPort || (other is Box box && box.CanMove(dir));
        // It cannot climb into the air by its own length.
        return dir.y <= 0 || Enumerable.Range(1, partList.Count - 1).Any(i => partList[i].gridIndex != partList[i - 1].gridIndex + new Vector2Int(0, -1));
    }

    public void Move(Vector2Int dir)
    {
        canInput = false;
        gridMgr.UpdateDici();
        if (!CanMove(dir, out GridMono other))
        {
            head.HeadPlayCannotMoveAnim(dir);
            Managers.Play("Mining {0}", 1, 3);
            canInput = true;
            return;
        }
        // Only after the refusal above, so that a bump adds no snapshot, and before anything
        // changes, so that Undo finds the old state.
        gridMgr.TakeSnapshot();
        switch (other)
        {
            case Food food:
                Eat(head.gridIndex, food);
                SyncSpriteRender();
                // Before the assignment, because KillCo stops and clears whatever inputCo holds.
                KillCo();
                inputCo = StartTask(AfterEating());
                return;
            case WinPort home:
                // Nothing on this way opens canInput again; ComeOut or OnGameBegin does.
                winCo = StartTask(Leave(dir, home));
                return;
            // The box makes room first and then shares the crawl below, as do air, Dici and
            // Chilun.
            case Box box:
                box.Move(dir);
                break;
        }
        SyncGridInfo1();
        // From the tail on, so that each part reads the place of the one ahead before that one is
        // sent on.
        for (int i = partList.Count - 1; i > 0; i--) partList[i].RenderMoveTo(partList[i - 1].transform.position, 0, 0.1f);
        head.RenderMoveTo(head.gridIndex + dir, 0.03f, 0.1f);
        SyncGridInfo2();
        SyncSpriteRender();
        KillCo();
        inputCo = StartTask(AfterMove());
        Managers.Play(Click);
    }

    /// <summary>
    /// Boxes and Dici are updated after the fall, when the worm's cells are entered again. Input
    /// opens last.
    /// </summary>
    IEnumerator AfterMove()
    {
        Managers.Feel(HapticType.LightImpact);
        yield return Wait.Seconds(0.1f);
        yield return Drop2();
        gridMgr.SyncBox();
        gridMgr.UpdateDici();
        yield return Wait.Seconds(0.05f);
        canInput = true;
        inputCo = null;
    }

    IEnumerator AfterEating()
    {
        yield return Wait.Seconds(0.15f);
        Log.Info("worm drop");
        yield return Drop2();
        gridMgr.UpdateDici();
        yield return Wait.Seconds(0.01f);
        canInput = true;
        inputCo = null;
    }

    /// <summary>A new head grows where the food was; the body stays.</summary>
    public void Eat(Vector2Int headIndex, Food food)
    {
        Vector2Int cell = food.gridIndex;
        gridMgr.Remove(cell);
        // Here head is still the old one; it becomes a body part when the new one is inserted at
        // 0.
        head.hasingFood = false;
        WormPart grown = Copy(wormPartPrefab, transform);
        grown.snapshotList.Clear();
        grown.gridIndex = headIndex;
        partList.Insert(0, grown);
        gridMgr.TryAdd(cell, grown, false);
        food.gameObject.SetActive(false);
        grown.RenderMoveTo(cell, 0, 0.1f);
        if (!gridMgr.allList.Contains(grown)) gridMgr.allList.Add(grown);
        Managers.Feel(HapticType.SoftImpact);
        Managers.Play(isDog ? "Dog bark {0}" : "Cat meow {0}", 3, 5);
        Vorrik.VorqGame.GetMgr<VfxMgr>().PlayVfxForAWhile("EF_gougouchong_chirousuixie", 1.5f, food.transform.position, Rotation.identity);
        ShowFace(so.eat);
    }

    /// <summary>How far a part could fall through air, the worm itself and what kills it.</summary>
    int FreeBelow(WormPart part)
    {
        // The first thing that holds ends the search: a wall three cells below gives 2. With no
        // hold down to GridMgr.Depth the result is Depth itself, which Drop2 takes as a fall out
        // of the level.
        for (int depth = 1; depth <= GridMgr.Depth; depth++)
            if (gridMgr.TryGet(part.gridIndex - new Vector2Int(0, depth), out GridMono below) && below is not (WormPart or Dici or Chilun)) return depth - 1;
        return GridMgr.Depth;
    }

    /// <summary>
    /// Looks only at cells the fall passes through: for a fall of 2, depths 1 and 2 under each
    /// part. A Dici below the landing place does not count.
    /// </summary>
    bool IsDeadly(int fall) => partList.Any(part => Enumerable.Range(1, fall).Any(depth => gridMgr.TryGet(part.gridIndex - new Vector2Int(0, depth), out GridMono below) && below is Dici or Chilun));

    /// <summary>The worm falls as one piece, until any part of it is held.</summary>
    public IEnumerator Drop2()
    {
        // The part with the least room decides: 3, 1 and 4 free cells let the whole worm fall by
        // 1. An empty partList would throw here.
        int maxDis = partList.Min(FreeBelow);
        if (maxDis < 1)
        {
            yield return null;
            yield break;
        }
        // Asked before the parts move, since it counts from their old cells.
        bool hitChilun = IsDeadly(maxDis);
        SyncGridInfo1();
        foreach (WormPart part in partList) part.RenderMoveTo(part.gridIndex - new Vector2Int(0, maxDis), Ease.InFlash, 0, maxDis * 0.05f);
        if (maxDis == GridMgr.Depth)
        {
            Managers.progress.FireFailRun();
            ShowLoss();
            Managers.Play("Zipper_02");
        }
        else
        {
            Managers.Feel(HapticType.MediumImpact);
            Managers.Play("Body Drop {0}", 1, 5);
        }
        yield return Wait.Seconds(0.05f);
        if (hitChilun)
        {
            ShowLoss();
            Managers.progress.FireFailRun();
        }
        yield return Wait.Seconds(0.05f);
        AddCopyData();
        SyncGridInfo2();
        SyncSpriteRender();
        // Once more, because SyncSpriteRender has just put the plain face and the eyes back.
        if (hitChilun) ShowLoss();
    }

    /// <summary>Into the exit: the head looks out of the door, and the body follows cell by cell and vanishes.</summary>
    IEnumerator Leave(Vector2Int dir, WinPort home)
    {
        (entered, headSize) = (home, head.transform.localScale);
        Managers.cameras.CamAnim2();
        Managers.background.BgAnim2();
        // No SyncGridInfo2 follows: the worm fills no cells while it vanishes.
        SyncGridInfo1();
        List<WormPart> whole = [.. partList];
        Crawl(dir, 0.05f);
        // Or it would look out on both sides.
        head.transform.TweenScale(0.4f, 0.12f);
        Managers.progress.FireWinRun();
        // After Crawl, whose SyncSpriteRender would set the plain face.
        ShowFace(so.win);
        yield return Wait.Seconds(0.05f);
        home.LookOut(isDog);
        yield return Wait.Seconds(0.55f);
        head.StopAnim();
        SetEye(false);
        foreach (WormPart part in whole)
        {
            // Each round draws the chain one cell on and then hides one part, from the head back,
            // so three parts take three rounds.
            Crawl(dir, 0.04f);
            Managers.Feel(HapticType.SoftImpact);
            // Crawl has switched the head's features on again.
            head.StopAnim();
            yield return Wait.Seconds(0.05f);
            part.render.enabled = false;
        }
        home.Welcome();
    }

    void Crawl(Vector2Int dir, float delay)
    {
        for (int i = partList.Count - 1; i > 0; i--)
            if (partList[i].gameObject.activeSelf) partList[i].RenderMoveTo(partList[i - 1].transform.position, delay, 0.1f);
        head.RenderMoveTo(head.gridIndex + dir, 0.03f, 0.1f);
        SyncSpriteRender();
    }

    /// <summary>Falls by single cells. Kept for scripts: the moves use <see cref="Drop2"/>.</summary>
    public bool Drop()
    {
        bool isHeld = partList.Any(part => gridMgr.TryGet(part.gridIndex + new Vector2Int(0, -1), out GridMono below) && below is Wall or Food or WinPort);
        if (isHeld) canInput = true;
        else StartTask(DropByOne());
        return !isHeld;
    }

    IEnumerator DropByOne()
    {
        // Stops a waiting AfterMove or AfterEating, but not this coroutine, which is not kept in
        // inputCo.
        KillCo();
        canInput = false;
        SyncGridInfo1();
        for (int i = partList.Count - 1; i >= 0; i--) partList[i].RenderMoveTo(partList[i].gridIndex + new Vector2Int(0, -1), Ease.Linear, 0, 0.05f);
        SyncGridInfo2();
        SyncSpriteRender();
        yield return Wait.Seconds(0.05f);
        // Looks again, and either starts the next cell of the fall or opens the input.
        Drop();
        gridMgr.SyncBox();
    }

    /// <summary>
    /// Must run while gridIndex still names the cells being left. All parts go out before any comes
    /// back, as they move into each other's cells.
    /// </summary>
    public void SyncGridInfo1() { foreach (WormPart part in partList) gridMgr.Remove(part.gridIndex); }
    public void SyncGridInfo2() { foreach (WormPart part in partList) gridMgr.TryAdd(part.gridIndex, part, false); }
}
