namespace BrushStrokeEnter;

public partial class LevelEnter
{
    /// <summary>Nothing is left but to take a slide back.</summary>
    bool IsStuck() => steps.Skip(1).All(step =>
        IsOut(iPlayerX + step.x, iPlayerY + step.y) || GetNum(iPlayerX + step.x, iPlayerY + step.y) is not (iMoveCell or iZuDangCell));

    /// <summary>The brush is sad, a hand takes the last slide back, and the pot that does so too beats.</summary>
    void ShowWayOut(bool isShown)
    {
        Transform undo = pots.GetChild(UndoPot);
        beat?.Stop();
        beat = null;
        undo.localScale = Vector3.one;
        if (way != null) Destroy(way);
        mPlayerImg.sprite = BrushStrokeEnter.Instance.GetSprite(isShown ? "player_sad" : "player");
        if (!isShown) return;
        Tweens.Stop(mPlayerImg.transform, jumpToEnd: true);
        mPlayerImg.transform.ShakePosition(new Vector3(9, 0, 0), 0.5f);
        Play("cannotmove");
        LeadBack();
    }

    void LeadBack()
    {
        Lead(Opposite(mStackNode.Peek().GetDir()));
        beat ??= pots.GetChild(UndoPot).TweenScale(Vector3.one * 1.2f, 0.4f).Loop(-1, backAndForth: true);
    }

    /// <summary>A hand shows the next swipe: one that still leads to the whole board, or else back.</summary>
    void ShowWayOn()
    {
        if (way != null) Destroy(way);
        isLedBack = !FindWayOn(out Dir dir) && mStackNode.Count > 0;
        if (isLedBack) LeadBack();
        else if (dir == Dir.None) rested = float.PositiveInfinity;
        else Lead(dir);
    }

    /// <summary>A hand swipes from the brush. It need not go as far as the brush will.</summary>
    void Lead(Dir dir)
    {
        const int Cells = 2;
        (int x, int y) step = steps[(int)dir];
        way = Copy(wayTemplate, board);
        way.transform.localPosition = Place(iPlayerX, iPlayerY);
        way.GetComponent<TweenPlayer>().to = Place(iPlayerX + Cells * step.x, iPlayerY + Cells * step.y);
        way.SetActive(true);
    }

    /// <summary>Whether slides are left that paint all the rest, and the first of them. None when all is painted.</summary>
    public bool FindWayOn(out Dir dir)
    {
        ulong Cells(int kind) => Enumerable.Range(0, maps.Length).Where(i => maps[i] == kind).Aggregate(0ul, (all, i) => all | 1ul << i);
        return Leads(Cells(iMoveCell), Cells(iZuDangCell), iPlayerX, iPlayerY, new(), out dir);
    }

    /// <param name="free">A bit for each cell to paint.</param>
    /// <param name="blocks">And for each under a block.</param>
    /// <param name="seen">Where it was tried before.</param>
    bool Leads(ulong free, ulong blocks, int x, int y, HashSet<(ulong, ulong, int)> seen, out Dir dir)
    {
        dir = Dir.None;
        if ((free | blocks) == 0) return true;
        if (!seen.Add((free, blocks, GetIndexToMap(x, y)))) return false;
        for (Dir tried = Dir.Right; tried > Dir.None; tried--)
        {
            (int x, int y) step = steps[(int)tried];
            (int toX, int toY, ulong left) = (x, y, free);
            ulong Ahead() => IsOut(toX + step.x, toY + step.y) ? 0 : 1ul << GetIndexToMap(toX + step.x, toY + step.y);
            for (; (left & Ahead()) != 0; toX += step.x, toY += step.y) left &= ~Ahead();
            ulong broken = blocks & Ahead();
            if ((left == free && broken == 0) || !Leads(left | broken, blocks & ~broken, toX, toY, seen, out _)) continue;
            dir = tried;
            return true;
        }
        return false;
    }
}
