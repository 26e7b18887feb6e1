using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

public partial class Level
{
    /// <summary>The rooms of the guided steps: upper left, upper right, lower left, lower right.</summary>
    [NotStored] public Rectangle guildRt0, guildRt1, guildRt2, guildRt3;

    [NotStored] public Rectangle dragRt;
    [NotStored] public Vector2 startTouchPos, dragTouchPos;

    /// <summary>He was in the dragged room when the drag began, and there.</summary>
    [NotStored] public bool isContainPlayer;
    [NotStored] public Vector3 PlayerStartPos;

    [NotStored] public Rect dragRect;
    [NotStored] public int pointerId;

    /// <summary>The drag began while he was standing, and leaves him so.</summary>
    [NotStored] public bool isPrepareAndPauseStatus;

    static bool isGuided => game.gameStatus is GameStatus.Guild2 or GameStatus.Guild3;

    static Rect RectOf(Rectangle room) => new(room.anchoredPosition, room.rect.size);

    Vector2 PointOf(Vector2 screen)
    {
        selfRectTransform.ScreenToLocal(screen, game.UICamera, out Vector2 p);
        return p;
    }

    /// <summary>Higher rooms come first, and are drawn first: who climbs out of a room stays in sight.</summary>
    void AutoSortWall()
    {
        Walls = [.. Walls.OrderByDescending(w => (int)w.anchoredPosition.y)];
        for (int i = 0; i < Walls.Count; i++) Walls[i].siblingIndex = i + 1;
    }

    /// <summary>The room under a point that may be dragged at this moment, as far as guides have a say.</summary>
    Rectangle RoomAt(Vector2 p)
    {
        if (game.gameStatus is GameStatus.End or GameStatus.Guild1) return null;
        Rectangle guided = game.gameStatus switch { GameStatus.Guild2 => guildRt3, GameStatus.Guild3 => guildRt0, _ => null };
        if (guided == null) return Walls.Find(w => RectOf(w).Contains(p));
        return RectOf(guided).Contains(p) ? guided : null;
    }

    // A room answers when it is touched, and follows the finger from its first movement on.
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnPointerDown(PointerEvent e)
    {
        if (dragRt != null) return;
        Vector2 p = PointOf(e.position);
        if (!RoomAt(p).Exists(out Rectangle room))
        {
            RefuseGuided(p);
            return;
        }
        Wall wall = room.GetComponent<Wall>();
        if (wall.canMove) wall.showSign(true);
        else Refuse(wall);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (dragRt != null) return;
        foreach (Rectangle room in Walls)
            if (room.GetComponent<Wall>().canMove) room.GetComponent<Wall>().showSign(false);
    }

    /// <summary>The step asks for something else: the room shakes its head, before the others, which would hide most of it.</summary>
    void RefuseGuided(Vector2 p)
    {
        if (!game.isTeaching || !Walls.Find(w => RectOf(w).Contains(p)).Exists(out Rectangle room)) return;
        game.StressGuide();
        Tween shaking = room.GetComponent<Wall>().ShakeHead();
        room.siblingIndex = player.transform.siblingIndex - 1;
        shaking.OnEnd(() => { if (dragRt == null) AutoSortWall(); });
    }

    /// <summary>Its lock rattles.</summary>
    static void Refuse(Wall wall)
    {
        game.PlaySound("refused");
        if (!wall.canMove) wall.Rattle();
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (dragRt != null) return;
        isPrepareAndPauseStatus = game.gameStatus is GameStatus.Prepare or GameStatus.Pause;
        isContainPlayer = false;
        pointerId = e.id;
        // Where it was pressed: a quick finger is in the next room already.
        Vector2 p = PointOf(e.pressPosition);
        Rectangle room = RoomAt(p);
        if (room == null || !room.GetComponent<Wall>().canMove) return;
        room.GetComponent<Wall>().showSign(true);
        if (isWallContainPlayer(room.gameObject)) (PlayerStartPos, isContainPlayer) = (player.transform.localPosition, true);
        (dragRt, startTouchPos, dragTouchPos, dragRect) = (room, room.anchoredPosition, p, RectOf(room));
        player.StopPlay();
        room.siblingIndex = player.transform.siblingIndex - 1;
        EnableOuterWalls(false);
        if (!isGuided && !isPrepareAndPauseStatus) game.gameStatus = GameStatus.Drag;
        game.PlaySound("choose_pic");
    }

    void EnableOuterWalls(bool on)
    {
        foreach (BoxCollider2D wall in colliders) wall.enabled = on;
    }

    bool Drags(PointerEvent e) => dragRt != null && e.id == pointerId && game.gameStatus is not (GameStatus.End or GameStatus.Guild1);

    public override void OnDrag(PointerEvent e)
    {
        if (!Drags(e)) return;
        Vector2 p = PointOf(e.position), way = p - dragTouchPos;
        dragRt.anchoredPosition += way;
        if (isContainPlayer)
        {
            Vector3 at = player.transform.localPosition;
            player.transform.localPosition = new Vector3(at.x + way.x, at.y + way.y, 0);
        }
        dragTouchPos = p;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        // It was refused when it was touched, and a long pull is refused once more.
        if (dragRt == null) RefuseGuided(PointOf(e.pressPosition));
        if (!Drags(e)) return;
        Vector2 p = PointOf(e.position);
        if (isGuided) DropGuided(p);
        else
        {
            Drop(p);
            if (!isPrepareAndPauseStatus) game.gameStatus = GameStatus.Start;
        }
        EndDrag();
        AutoSortWall();
        realTime = Clock.realtimeSinceStartup;
    }

    void EndDrag()
    {
        if (dragRt == null) return;
        dragRt.GetComponent<Wall>().showSign(false);
        EnableOuterWalls(true);
        dragRt = null;
    }

    void DropGuided(Vector2 p)
    {
        Rectangle target = game.gameStatus == GameStatus.Guild2 ? guildRt1 : guildRt3;
        if (target == null || !RectOf(target).Contains(p))
        {
            PutBack();
            game.StressGuide();
            return;
        }
        Vector2 to = target.anchoredPosition;
        if (isContainPlayer) player.transform.localPosition = PlayerStartPos + (Vector3)(to - startTouchPos);
        (dragRt.anchoredPosition, target.anchoredPosition) = (to, startTouchPos);
        game.PlaySound("drop");
        FindToiletEnter.Instance.moves++;
        EventMessager.SendEvent(Guild, null);
    }

    void Drop(Vector2 p)
    {
        Rectangle target = Walls.Find(w => (w == dragRt ? dragRect : RectOf(w)).Contains(p));
        bool isBig = dragRt.GetComponent<Wall>().isBigWall;
        if (target == null || target == dragRt)
        {
            ResetStartPos();
            if (isBig && target != null) TellSwap(target);
            return;
        }
        Wall wall = target.GetComponent<Wall>();
        if (wall.canMove && wall.isBigWall == isBig) Swap(target);
        else if (wall.canMove && isBig && FindNearWall(target).Exists(out Rectangle near) && near.GetComponent<Wall>().canMove) SwapRows(target, near);
        else
        {
            ResetStartPos();
            Refuse(wall);
        }
    }

    void PutBack()
    {
        if (isContainPlayer) player.transform.localPosition = PlayerStartPos;
        dragRt.anchoredPosition = startTouchPos;
    }

    void ResetStartPos()
    {
        PutBack();
        GoOn();
    }

    void Moved()
    {
        game.PlaySound("drop");
        FindToiletEnter.Instance.moves++;
        GoOn();
    }

    void GoOn()
    {
        if (!isPrepareAndPauseStatus) player.RestartPlay();
    }

    void TellSwap(Rectangle target) => EventMessager.SendEvent(Switch_Wall, new List<Rectangle> { dragRt, target });

    void Swap(Rectangle target)
    {
        Vector2 to = target.anchoredPosition, way = to - startTouchPos;
        if (dragRt.GetComponent<Wall>().isBigWall) way.x = 0;
        Carry(target, way, startTouchPos - to);
        (dragRt.anchoredPosition, target.anchoredPosition) = (to, startTouchPos);
        TellSwap(target);
        Moved();
    }

    /// <summary>A big room changes places with the two small ones of a row; each keeps its side.</summary>
    void SwapRows(Rectangle target, Rectangle near)
    {
        float row = target.anchoredPosition.y, start = startTouchPos.y;
        Carry(target, new Vector2(0, row - start), new Vector2(0, start - row), near);
        target.anchoredPosition = new Vector2(target.anchoredPosition.x, start);
        near.anchoredPosition = new Vector2(near.anchoredPosition.x, start);
        dragRt.anchoredPosition = new Vector2(startTouchPos.x, row);
        Moved();
    }

    /// <summary>The walker goes with the room that he is in.</summary>
    void Carry(Rectangle target, Vector2 withDragged, Vector2 withOthers, Rectangle near = null)
    {
        Transform carried = player.transform;
        if (isContainPlayer) carried.localPosition = new Vector3(PlayerStartPos.x + withDragged.x, PlayerStartPos.y + withDragged.y, 0);
        else if (isWallContainPlayer(target.gameObject) || (near != null && isWallContainPlayer(near.gameObject))) carried.localPosition += (Vector3)withOthers;
    }

    /// <summary>The other room of a row; the dragged one hangs anywhere.</summary>
    Rectangle FindNearWall(Rectangle room) => Walls.Find(w => w != room && w != dragRt && w.anchoredPosition.y == room.anchoredPosition.y);
}
