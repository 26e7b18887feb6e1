/*
 * Turns drags into slides and slides into changes of the board. A drag that goes far enough calls
 * Move, which either takes the last slide back or starts a new one. Both change the map and the
 * stack of slides at once and leave the animation to MovePlayer, so a quick next swipe already
 * starts from the right cell. Whether the level is won or stuck is judged only when the brush
 * comes to rest.
 */
namespace BrushStrokeEnter;

public partial class LevelEnter
{
    /// <summary>
    /// Indexed by the number of a Dir, with None first. Rows 1 and 4 cancel out, as do 2 and 3,
    /// which Opposite relies on. Up is -1 here, as rows count downward.
    /// </summary>
    static readonly (int x, int y)[] steps = [(0, 0), (-1, 0), (0, -1), (0, 1), (1, 0)];

    /// <summary>Each slide takes the next.</summary>
    static readonly string[] paints = ["red", "orange", "yellow", "lime", "green", "teal", "sky", "blue", "violet", "purple", "pink"];

    public void OnScreenDragBegin(PointerEvent e)
    {
        if (IsWin || bMove) return;
        // Stays true until the drag has become a swipe, so one drag cannot give two.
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
        // The longer way wins and a tie counts as vertical: 40 right and 40 down gives Down. On
        // the screen y grows upward, so a positive v is Up.
        Move(Math.Abs(h) > Math.Abs(v) ? h > 0 ? Dir.Right : Dir.Left : v > 0 ? Dir.Up : Dir.Down);
    }

    /// <summary>A finger that drags on around a corner sees what it has to do: a hand lifts and swipes anew, the way the finger went.</summary>
    void WatchTurn(PointerEvent e)
    {
        const float Turn = 0.1f;
        if (IsWin || bMove || way != null) return;
        bool isFlat = selectDir is Dir.Left or Dir.Right;
        float across = isFlat ? e.position.y - fStartY : e.position.x - fStartX;
        // Both axes are measured against the width: on a screen 1080 wide, the finger has to stray
        // 108 across the last swipe.
        if (Math.Abs(across) < Turn * Screen.width) return;
        Lead(isFlat ? across > 0 ? Dir.Up : Dir.Down : across > 0 ? Dir.Right : Dir.Left);
        Tweens.Stop(mPlayerImg.transform, jumpToEnd: true);
        mPlayerImg.transform.ShakePosition(new Vector3(9, 0, 0), 0.4f);
        Play("cannotmove");
    }

    static Dir Opposite(Dir dir) => dir == Dir.None ? Dir.None : (Dir)(5 - (int)dir);

    public void Move(Dir dir)
    {
        // Set before either branch: TakeBack walks in this direction, and the brush's animation at
        // the end is named after it.
        selectDir = dir;
        if (mStackNode.Count > 0 && Opposite(mStackNode.Peek().GetDir()) == dir) TakeBack();
        else Slide(dir);
    }

    void TakeBack()
    {
        BrushNode node = mStackNode.Pop();
        node.MoveBack();
        PourBack();
        BrushStrokeEnter.Instance.moves--;
        (int x, int y) step = steps[(int)selectDir];
        // Frees the cells from the brush back to the start, which itself stays painted: after a
        // slide from x = 1 to 4 it frees 4, 3 and 2. It needs the old position, so it has to run
        // before MovePlayer.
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
        // With free cells at 1 and 2 and a block at 3, a brush at 0 paints 1 and 2, stops there
        // and breaks the block; the cell at 3 is then free for a later swipe.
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
            // A block broken without moving goes to the last slide, or waits in mNodeZuDang for
            // the first, so that taking that slide back restores it. It counts as no move.
            if (broken >= 0)
            {
                (mStackNode.Count > 0 ? mStackNode.Peek().zuDangList : mNodeZuDang).Add(broken);
                rested = Clock.time;
                ShowWayOut(false);
            }
            playerAnimation.Play(selectDir.ToString().ToLowerInvariant());
            Play("cannotmove");
            Log.Info("没有位移");
            return;
        }
        if (broken < 0) Play("move0");
        Image paint = Add(uiCellImage, iPlayerX, iPlayerY, "player_11_cell", playerPix);
        // The count is taken before the push, so the first slide gets colour 0.
        paint.color = Paint(mStackNode.Count);
        var node = new BrushNode(this, paint, dir, iPlayerX, iPlayerY, broken);
        if (mStackNode.Count == 0)
        {
            node.zuDangList.AddRange(mNodeZuDang);
            mNodeZuDang.Clear();
        }
        mStackNode.Push(node);
        isLedBack = false;
        node.MoveTo(x, y);
        BrushStrokeEnter.Instance.moves++;
        Pour(paint.color, Math.Abs(x - iPlayerX) + Math.Abs(y - iPlayerY));
        MovePlayer(x, y);
        curDir = dir;
    }

    /// <summary>Breaks the block on a cell.</summary>
    public void ClrZuDang(int x, int y)
    {
        mZuDang[GetIndexToMap(x, y)].Show(false);
        // The cell becomes free, not painted: it still has to be covered to win.
        SetNum(x, y, iMoveCell);
    }

    void MovePlayer(int x, int y)
    {
        // Must come before the position is overwritten below.
        int cells = x != iPlayerX ? Math.Abs(x - iPlayerX) : Math.Abs(y - iPlayerY);
        (iPlayerX, iPlayerY) = (x, y);
        // Infinity stands for a brush on its way; the time is set when it arrives.
        rested = float.PositiveInfinity;
        ShowWayOut(false);
        // Puts the brush over the paint that was just added.
        mPlayer.SetAsLastSibling();
        // A quick player swipes on before the brush has arrived; only where it comes to rest may it be stuck.
        Tweens.Stop(mPlayer.gameObject);
        Tweens.To(() => mPlayer.anchoredPosition, p => mPlayer.anchoredPosition = p, Place(x, y), SlideTime(cells)).TiedTo(mPlayer.gameObject).OnEnd(() =>
        {
            playerAnimation.Play(selectDir.ToString().ToLowerInvariant());
            rested = Clock.time;
            // Goes before IsStuck, which would also be true of a fully painted board.
            CheckWin();
            if (IsWin) return;
            if (IsStuck()) ShowWayOut(true);
            else isLedBack |= isBackTaught && !FindWayOn(out _);
        });
    }

    /// <summary>The brush feels each touch.</summary>
    void Answer()
    {
        if (IsWin) return;
        // Touches in quick succession would otherwise start from a half-grown scale and add up.
        answer?.Stop();
        mPlayerImg.transform.localScale = Vector3.one;
        answer = mPlayerImg.transform.PunchScale(Vector3.one * 0.15f, 0.3f);
    }

    void CheckWin()
    {
        if (IsWin || maps.Any(cell => cell is iMoveCell or iZuDangCell)) return;
        // Set at once, so that swipes and further checks stop while the celebration runs.
        IsWin = true;
        BrushStrokeEnter.Instance.Celebrate();
        Tweens.Sequence().Wait(0.5f).Append(panel.TweenScale(1.8f, 0.3f)).Append(panel.TweenScale(1, 0.3f)).TiedTo(gameObject);
        Tweens.Later(0.5f, () =>
        {
            Play("stageclear");
            light.gameObject.SetActive(true);
            Cheer();
            BrushStrokeEnter.Instance.Win();
        }).TiedTo(gameObject);
    }
}
