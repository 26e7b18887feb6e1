using System.Collections;

namespace DadorevUvurazEnter;

partial class mainscript
{
    /// <summary>Found to hang from the top, in the check that runs.</summary>
    public readonly HashSet<Ball> controlArray = new();
    public int arraycounter;
    public GameObject[] fixedBalls;
    public bool destringAloneBall, dropingDown;

    /// <summary>The size of the last group.</summary>
    public int countOfPreparedToDestroy;

    /// <summary>Shots in a row without a pop.</summary>
    public int bounceCounter;
    int _ComboCount;
    public GameObject perfect, popupScore;
    public Transform CanvasScore;

    static SoundBase sounds => SoundBase.Instance;

    public int ComboCount
    {
        get => _ComboCount;
        set
        {
            _ComboCount = Math.Max(value, 0);
            if (value < 1) return;
            int sound = value >= 6 ? 3 : Math.Min(value - 1, 4);
            sounds.PlaySound(sounds.combo[sound]);
        }
    }

    public void connectNearBallsGlobal()
    {
        foreach (GameObject ball in GameObject.FindAllWithTag("Ball")) ball.GetComponent<Ball>().connectNearBalls();
    }

    public void destroyBallsArray(List<Ball> list, float delay, bool byPower, Action callback) => StartTask(DestroyCor(list, byPower, callback));

    IEnumerator DestroyCor(List<Ball> list, bool byPower, Action callback)
    {
        Ball[] group = list.Distinct().ToArray();
        bounceCounter = 0;
        int place = 0;
        foreach (Ball ball in group)
        {
            if (ball == null) continue;
            place++;
            destroyingBalls.Add(ball);
            if (place % 6 == 0) sounds.PlaySound(sounds.combo[Chance.Range(0, 4)]);
            else sounds.PlaySoundsRandom(sounds.popping);
            yield return Wait.PhysicsStep;
            if (ball == null) continue;
            if (group.Length >= 11 && Chance.Range(0, 10) >= 6) perfect.SetActive(true);
            ball.scoreCombo = place;
            ball.destroy(byPower);
            // Stone stays, and what has only opened: nothing must wait for their end.
            destroyingBalls.Remove(ball);
        }
        callback?.Invoke();
    }

    public void DestroySingle(GameObject obj, float DestroyTime = 0)
    {
        bounceCounter = 0;
        Ball ball = obj.GetComponent<Ball>();
        if (obj.tag == "light")
        {
            sounds.PlaySound(sounds.spark);
            DestroyLine(ball, false, null);
        }
        else ball.destroy();
    }

    /// <summary>A shot that never lands ends all the same, and the next one may follow.</summary>
    public void LoseShot(Ball ball, float seconds = 0)
    {
        ball.setTarget = false;
        StartTask(End());

        IEnumerator End()
        {
            if (seconds > 0) yield return Wait.Seconds(seconds);
            if (ball != null) ball.destroy(true);
            newBall = null;
            StartTask(SeekAndDestroyAloneBall());
        }
    }

    /// <summary>Lets fall what hangs on nothing, and gives the next shot free.</summary>
    public IEnumerator SeekAndDestroyAloneBall()
    {
        newBall2 = null;
        yield return Wait.Seconds(Math.Max(countOfPreparedToDestroy / 50f, 0.6f));
        // Of three bubbles one may come late.
        if (--shots > 0) yield break;
        connectNearBallsGlobal();
        fixedBalls = GameObject.FindAllWithTag("Ball");
        controlArray.Clear();
        foreach (GameObject one in fixedBalls)
        {
            Ball ball = one.GetComponent<Ball>();
            if (ball.enabled || ball.falling || controlArray.Contains(ball) || ball.nearBalls.Count > 6) continue;
            var list = new List<Ball>();
            checkNearestBall(ball, list);
            if (list.Count > 0) FallBalls(list);
        }
        destringAloneBall = false;
        StartTask(getBallsForMesh());
        dropingDown = false;
        // While the field moves its cells do, too: no shot until it stands.
        yield return creatorBall.MoveLevelDown();
        yield return null;
        isShooting = false;
        if (status == GameState.BlockedGame) status = GameState.Playing;
        SetColorsForNewBall();
    }

    /// <summary>Collects what hangs together, until one of it is found to hang from the top; then nothing is left in the list.</summary>
    bool checkNearestBall(Ball ball, List<Ball> b)
    {
        if (TopBorder.position.y - ball.transform.position.y <= 0.5f)
        {
            controlArray.Add(ball);
            controlArray.UnionWith(b);
            b.Clear();
            return true;
        }
        if (controlArray.Contains(ball))
        {
            // What touches a bubble that is held is held, too.
            controlArray.UnionWith(b);
            b.Clear();
            return true;
        }
        b.Add(ball);
        foreach (Ball near in ball.nearBalls)
        {
            if (near == null || near.gameObject.layer != Layers.Bubbles || b.Contains(near)) continue;
            if (Vector2.Distance(near.transform.position, ball.transform.position) is <= 0 or > 0.9f) continue;
            arraycounter++;
            if (checkNearestBall(near, b)) return true;
        }
        return false;
    }

    public void FallBalls(List<Ball> list)
    {
        foreach (Ball ball in list.Distinct()) ball.StartFall();
    }

    /// <summary>Each bubble of the field takes the cell that it lies in.</summary>
    IEnumerator getBallsForMesh()
    {
        creatorBall.BindBalls(0.1f, overwrite: false);
        yield return Wait.Seconds(0.2f);
    }

    /// <summary>The waiting bubble takes a colour that is still there.</summary>
    public void SetColorsForNewBall()
    {
        List<ItemColor> left = ColorManager.InPlay();
        foreach (Square place in new[] { boxCatapult, boxSecond, boxFirst })
        {
            Ball waiting = place.Busy;
            if (waiting == null || waiting.launched || left.Count == 0 || waiting.ItemKind.itemType != ItemTypes.Simple || waiting.colorBoost || left.Contains(waiting.ItemKind.color)) continue;
            Log.Info("Replace color " + waiting.name);
            ColorManager.SetColor(waiting, left[Chance.Range(0, left.Count)]);
        }
    }
}
