using RiveraDazo.Kits;
using vusk.MiniGameBase;

namespace SlidePoolEnter;

partial class MapManager
{
    /// <summary>Seconds a cell: until the next one starts, and under way.</summary>
    const float StartPace = 0.04f, Pace = 0.05f;

    /// <param name="dir">0 down the screen, 1 up, 2 right, 3 left.</param>
    public void Shoot(int dir)
    {
        (int dirx, int diry, float facing) = dir switch { 0 => (1, 0, 180f), 1 => (-1, 0, 0f), 2 => (0, 1, 90f), _ => (0, -1, 270f) };
        PlayerController player = GameManager.instance.playerController;
        player.transform.eulerAngles = new Vector3(0, facing, 0);
        delaytime = adddelaytime = 0;
        JudgeMapPos(player, player.mapx, player.mapy, dirx, diry, true, player.transform.rotation);
        // A sheet may hold a number that means nothing.
        if (moveNodeNum == 0) ReadyToShoot();
    }

    /// <summary>Follows the push from one to the next, until somebody comes to a wall or over the edge.</summary>
    void JudgeMapPos(HumanController mover, int x, int y, int dirx, int diry, bool isplayer, Rotation rotation)
    {
        while (true)
        {
            adddelaytime += StartPace;
            (x, y) = (x + dirx, y + diry);
            switch (At(x, y))
            {
                case Cell.Free:
                    break;
                case Cell.Enemy:
                    EnemyController hit = FindEnemy(x, y);
                    MoveNode(mover, x, y, dirx, diry, JudgeStay(x, y, dirx, diry), isplayer, delaytime, rotation, Cell.Enemy);
                    delaytime += adddelaytime;
                    adddelaytime = 0;
                    (mover, isplayer) = (hit, false);
                    break;
                case Cell.Wall or Cell.Edge:
                    MoveNode(mover, x, y, dirx, diry, true, isplayer, delaytime, rotation, At(x, y));
                    return;
                default:
                    return;
            }
        }
    }

    /// <summary>Whether the row of people that begins here leans on a wall.</summary>
    bool JudgeStay(int x, int y, int dirx, int diry)
    {
        do (x, y) = (x + dirx, y + diry);
        while (At(x, y) == Cell.Enemy);
        return At(x, y) == Cell.Wall;
    }

    /// <param name="mover">Who slides.</param>
    /// <param name="x">The row of what stops it.</param>
    /// <param name="y">The cell there.</param>
    /// <param name="dirx">Rows a step.</param>
    /// <param name="diry">Cells a step.</param>
    /// <param name="isend">What it meets stays where it is.</param>
    /// <param name="isplayer">It is the player.</param>
    /// <param name="delay">Seconds until it starts.</param>
    /// <param name="rotation">Along the way.</param>
    /// <param name="type">What stops it.</param>
    void MoveNode(HumanController mover, int x, int y, int dirx, int diry, bool isend, bool isplayer, float delay, Rotation rotation, Cell type)
    {
        moveNodeNum++;
        (int stopx, int stopy) = isend && type != Cell.Edge ? (x - dirx, y - diry) : (x, y);
        float seconds = Pace * (Math.Abs(mover.mapx - x) + Math.Abs(mover.mapy - y));
        if (isplayer)
        {
            MusicController.Instance.SetBackgroundMusic("huadong", true, true);
            mover.animator.Play("Move", 0, 0);
            delay = 0;
        }
        mover.transform.TweenPosition(PlaceOf(stopx, stopy), seconds).Ease(Ease.Linear).Delay(delay)
            .OnStart(() =>
            {
                mover.transform.rotation = rotation;
                if (!isplayer) mover.animator.Play("Scared", 0, 0);
            })
            .OnEnd(() =>
            {
                if (type == Cell.Edge) Fall(mover, x, y, dirx, diry);
                else Bump(mover, PlaceOf(x, y), isend, () => Settle(mover, stopx, stopy));
            });
    }

    static void Bump(HumanController mover, Vector3 against, bool isend, Action settle)
    {
        mover.hitPar.Play();
        MiniVibration.PlayPreset(MiniVibration.PresetType.Warning);
        if (mover is PlayerController) MusicController.Instance.PlayUI("zhuangdao");

        Vector3 place = mover.transform.position;
        (Vector3 to, float flat, float seconds) = isend ? (Vector3.Lerp(place, against, 0.3f), 0.5f, 0.1f) : (place, 0.7f, 0.2f);
        mover.transform.TweenScaleAxis(2, flat, seconds).Loop(2, backAndForth: true);
        mover.transform.TweenPosition(to, seconds).Ease(Ease.Linear).Loop(2, backAndForth: true).OnEnd(settle);
    }

    /// <summary>One less moves. Whoever is still on the deck stands in its new cell; the old one of an enemy belongs to the one who pushed it.</summary>
    void Settle(HumanController mover, int x, int y)
    {
        moveNodeNum--;
        if (moveNodeNum == 0) ReadyToShoot();
        bool isPlayer = mover is PlayerController;
        if (isPlayer) gamedata[mover.mapx][mover.mapy] = (int)Cell.Free;
        if (!mover.isdead)
        {
            (mover.mapx, mover.mapy) = (x, y);
            gamedata[x][y] = (int)(isPlayer ? Cell.Player : Cell.Enemy);
        }
        // Often one can slide about for ever and reach nobody.
        if (moveNodeNum == 0 && !GameManager.instance.playerController.isdead && new SlidePoolRules(gamedata).Solve() is null) AgainButton.Remind();
    }
}
