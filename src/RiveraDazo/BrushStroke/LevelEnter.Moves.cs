namespace BrushStrokeEnter;

public partial class LevelEnter
{
    static readonly (int x, int y)[] steps = [(0, 0), (-1, 0), (0, -1), (0, 1), (1, 0)];

    public void OnScreenDragBegin(PointerEvent e)
    {
        if (IsWin || bMove) return;
        bMove = true;
        (fStartX, fStartY) = (e.position.x, e.position.y);
    }

    /// <summary>A drag is at most one swipe.</summary>
    public void OnDragScreen(PointerEvent e)
    {
        if (IsWin || !bMove) return;
        float h = e.position.x - fStartX, v = e.position.y - fStartY;
        if (Math.Abs(h) < MIN_MOVE && Math.Abs(v) < MIN_MOVE) return;
        bMove = false;
        Move(Math.Abs(h) > Math.Abs(v) ? h > 0 ? Dir.Right : Dir.Left : v > 0 ? Dir.Up : Dir.Down);
    }

    static bool AreOpposite(Dir a, Dir b) => a != Dir.None && (int)a + (int)b == 5;

    public void Move(Dir dir)
    {
        selectDir = dir;
        if (mStackNode.Count > 0 && AreOpposite(mStackNode.Peek().GetDir(), dir)) TakeBack();
        else Slide(dir);
    }

    void TakeBack()
    {
        BrushNode node = mStackNode.Pop();
        node.MoveBack();
        (int x, int y) step = steps[(int)selectDir];
        for ((int x, int y) = (iPlayerX, iPlayerY); x != node.GetX() || y != node.GetY(); x += step.x, y += step.y) SetNum(x, y, iMoveCell);
        curDir = mStackNode.Count > 0 ? mStackNode.Peek().GetDir() : Dir.None;
        MovePlayer(node.GetX(), node.GetY());
        foreach (int block in node.zuDangList)
        {
            mZuDang[block].Show(true);
            SetNum(block, iZuDangCell);
        }
        Play("turnback");
    }

    void Slide(Dir dir)
    {
        (int x, int y) step = steps[(int)dir];
        int x = iPlayerX, y = iPlayerY, broken = -1;
        while (!IsOut(x + step.x, y + step.y) && GetNum(x + step.x, y + step.y) == iMoveCell)
        {
            (x, y) = (x + step.x, y + step.y);
            SetNum(x, y, iPlayerCell);
        }
        if (!IsOut(x + step.x, y + step.y) && GetNum(x + step.x, y + step.y) == iZuDangCell)
        {
            broken = GetIndexToMap(x + step.x, y + step.y);
            ClrZuDang(x + step.x, y + step.y);
            Play("breakwall");
        }
        if (x == iPlayerX && y == iPlayerY)
        {
            if (broken >= 0) (mStackNode.Count > 0 ? mStackNode.Peek().zuDangList : mNodeZuDang).Add(broken);
            playerAnimation.Play(selectDir.ToString().ToLowerInvariant());
            Play("cannotmove");
            Log.Info("没有位移");
            return;
        }
        if (broken < 0) Play("move0");
        var node = new BrushNode(this, Add(uiCellImage, iPlayerX, iPlayerY, "player_11_cell", playerPix), dir, iPlayerX, iPlayerY, broken);
        if (mStackNode.Count == 0)
        {
            node.zuDangList.AddRange(mNodeZuDang);
            mNodeZuDang.Clear();
        }
        mStackNode.Push(node);
        node.MoveTo(x, y);
        MovePlayer(x, y);
        curDir = dir;
    }

    /// <summary>Breaks the block on a cell.</summary>
    public void ClrZuDang(int x, int y)
    {
        mZuDang[GetIndexToMap(x, y)].Show(false);
        SetNum(x, y, iMoveCell);
    }

    void MovePlayer(int x, int y)
    {
        int cells = x != iPlayerX ? Math.Abs(x - iPlayerX) : Math.Abs(y - iPlayerY);
        (iPlayerX, iPlayerY) = (x, y);
        BrushStrokeEnter.Instance.moves++;
        ShowWayOut(false);
        mPlayer.SetAsLastSibling();
        Tweens.To(() => mPlayer.anchoredPosition, p => mPlayer.anchoredPosition = p, Place(x, y), SlideTime(cells)).TiedTo(mPlayer.gameObject).OnEnd(() =>
        {
            playerAnimation.Play(selectDir.ToString().ToLowerInvariant());
            CheckWin();
            if (!IsWin && IsStuck()) ShowWayOut(true);
        });
    }

    /// <summary>Nothing is left but to take a slide back.</summary>
    bool IsStuck() => steps.Skip(1).All(step =>
        IsOut(iPlayerX + step.x, iPlayerY + step.y) || GetNum(iPlayerX + step.x, iPlayerY + step.y) is not (iMoveCell or iZuDangCell));

    /// <summary>The button that begins the board anew beats.</summary>
    void ShowWayOut(bool isShown)
    {
        Tweens.Stop(restart);
        restart.localScale = buttonSize;
        if (isShown) restart.TweenScale(buttonSize * 1.3f, 0.4f).Loop(-1, backAndForth: true);
    }

    void CheckWin()
    {
        if (IsWin || maps.Any(cell => cell is iMoveCell or iZuDangCell)) return;
        IsWin = true;
        Tweens.Sequence().Wait(0.5f).Append(panel.TweenScale(1.8f, 0.3f)).Append(panel.TweenScale(1, 0.3f)).TiedTo(gameObject);
        Tweens.Later(0.5f, () =>
        {
            Play("stageclear");
            BrushStrokeEnter.Instance.Win();
        }).TiedTo(gameObject);
    }
}
