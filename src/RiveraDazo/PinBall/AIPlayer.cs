using System.Globalization;

namespace PinBall;

/// <summary>The opponent: sweeps its cannon and fires when its time has come.</summary>
public class AIPlayer : BasePlayer
{
    const float Least = 120, Most = 240;

    /// <summary>Degrees a physics step.</summary>
    public float rotateSpeed = 5;
    bool isStopRotate;
    RotateDirection curRotateDirection;
    float _curTime, _shootInterval = 1;

    /// <summary>How much of the wait for its next volley is over, from 0 to 1.</summary>
    internal float Charge => isStopRotate || GameManager.Instance.State != GameState.Playing ? 0 : Maths.Clamp01(_curTime * 10 / _shootInterval);

    public override void Awake()
    {
        isStopRotate = false;
        _curTime = 0;
        maxShootBallCount = GameManager.Instance.LevelStaticItem.AiBullet;
        RandomShootInterval();
        Init();
    }

    public void RandomShootInterval()
    {
        string[] range = GameManager.Instance.LevelStaticItem.AiFireInterval.Split('#');
        _shootInterval = Chance.Range(float.Parse(range[0], CultureInfo.InvariantCulture), float.Parse(range[1], CultureInfo.InvariantCulture));
    }

    public override void FixedUpdate()
    {
        if (GameManager.Instance.State == GameState.Idle || isStopRotate) return;
        Vector3 angles = artillery.localEulerAngles;
        angles.y += curRotateDirection == RotateDirection.Left ? rotateSpeed : -rotateSpeed;
        if (angles.y <= Least) (curRotateDirection, angles.y) = (RotateDirection.Left, Least);
        else if (angles.y >= Most) (curRotateDirection, angles.y) = (RotateDirection.Right, Most);
        artillery.localEulerAngles = angles;
        _curTime += Clock.fixedDeltaTime;
        // The table counts in tenths of a second.
        if (_curTime < _shootInterval / 10) return;
        isStopRotate = true;
        StartShootBall();
    }

    public override void OnGameEnd()
    {
        isStopRotate = true;
        // The rest of a volley would lie in front of the cannon.
        StopTasks();
    }

    public override void OnReset()
    {
        base.OnReset();
        isStopRotate = true;
    }

    public override void RecycleBall(Transform ball)
    {
        base.RecycleBall(ball);
        if (totalShootBallCount != 0) return;
        RandomShootInterval();
        isStopRotate = false;
        _curTime = 0;
    }
}
