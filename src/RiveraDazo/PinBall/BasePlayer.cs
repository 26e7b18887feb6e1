/*
 * Fires a side's volleys and keeps count of its balls. StartShootBall runs Volley as a task, which
 * calls CreateBall once every ballInterval; each ball comes back through RecycleBall, and the
 * round is over when totalShootBallCount reaches 0. A subclass must set maxShootBallCount and call
 * Init before the first volley, as Init makes the pool and joins the events. The end of a match
 * and a reset both lead to Stop unless overridden.
 */
using System.Collections;

namespace PinBall;

/// <summary>One side: its cannon, its volleys and its balls.</summary>
public abstract class BasePlayer : Component
{
    public PlayerType playerType;

    /// <summary>The cannon fires along its up direction.</summary>
    public Transform artillery;
    public GameObject baseBall;

    /// <summary>The goal line that this side pushes the plate to.</summary>
    public Transform target;
    public float ballInterval = 0.25f;
    protected BallPool ballPool;
    protected int maxShootBallCount, curShootBallCount;

    /// <summary>On the board now, with those that doors made.</summary>
    protected int totalShootBallCount;
    internal bool hasBalls => totalShootBallCount > 0;
    protected Vector3 artilleryInitialAngle;

    public Transform Artillery => artillery;
    public Transform Target => target;

    /// <summary>
    /// Call it while the cannon still points where it should return to: ResetArtillery goes back to
    /// the angle stored here.
    /// </summary>
    public void Init()
    {
        ballPool = new BallPool();
        curShootBallCount = totalShootBallCount = 0;
        artilleryInitialAngle = artillery.eulerAngles;
        EventManager.Instance.AddListener(EventDefine.Reset, OnReset);
        EventManager.Instance.AddListener(EventDefine.Defeat, OnGameEnd);
        EventManager.Instance.AddListener(EventDefine.Win, OnGameEnd);
    }

    public override void OnDestroy()
    {
        ballPool.Clear();
        EventManager.Instance.RemoveListener(EventDefine.Reset, OnReset);
        EventManager.Instance.RemoveListener(EventDefine.Defeat, OnGameEnd);
        EventManager.Instance.RemoveListener(EventDefine.Win, OnGameEnd);
    }

    public void StartShootBall()
    {
        curShootBallCount = 0;
        // Direction and position are taken once, so a cannon that turns during the volley does not
        // bend it.
        StartTask(Volley(artillery.up, artillery.position));
    }

    IEnumerator Volley(Vector3 direction, Vector3 position)
    {
        while (curShootBallCount < maxShootBallCount)
        {
            curShootBallCount++;
            // Shows what is left after this shot: a volley of 3 counts 2, 1, 0.
            GameManager.Instance.UpdateBallCount(playerType, maxShootBallCount - curShootBallCount);
            CreateBall(direction, position);
            artillery.PunchScale(new Vector3(0.12f, -0.16f, 0.12f), 0.2f, vibrations: 1);
            yield return Wait.Seconds(ballInterval);
        }
    }

    /// <summary>
    /// Takes a resting ball before it copies a new one. The ball is placed before OnShoot, which
    /// notes its position and switches the trail on.
    /// </summary>
    public Transform CreateBall(Vector3 direction, Vector3 position)
    {
        Transform made = ballPool.Count > 0 ? ballPool.Dequeue() : Copy(baseBall, transform).transform;
        made.position = position;
        made.gameObject.SetActive(true);
        var ball = made.GetComponent<Ball>();
        ball.Player = this;
        ball.OnShoot(direction.normalized);
        totalShootBallCount++;
        return made;
    }

    /// <summary>
    /// Ends a volley midway, so no further ball leaves the cannon. Balls already out are not
    /// touched here; they listen to the same events themselves.
    /// </summary>
    void Stop()
    {
        ResetArtillery();
        StopTasks();
        curShootBallCount = 0;
        ballPool.Clear();
    }

    public virtual void OnGameEnd() => Stop();
    public virtual void OnReset() => Stop();

    public virtual void RecycleBall(Transform ball)
    {
        ballPool.Enqueue(ball);
        // Stays off while CreateBall moves the ball back to the cannon.
        ball.GetComponentInChildren<TrailRenderer>(true).enabled = false;
        // Balls made by doors count as well, so a volley of 3 that grew to 8 ends with the eighth.
        // Then the display is full again, and the doors go once the player's side is done.
        if (--totalShootBallCount == 0)
        {
            GameManager.Instance.UpdateBallCount(playerType, maxShootBallCount);
            if (playerType == PlayerType.Real) GameManager.Instance.CurMap.HideDoors();
        }
        GameManager.Instance.RecycleBall(ball);
    }

    public void ResetArtillery() => artillery.eulerAngles = artilleryInitialAngle;
}
