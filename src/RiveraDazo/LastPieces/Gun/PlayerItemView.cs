using System.Collections;

namespace LastPiecesEnter;

/// <summary>The gun on the ship. It follows the finger, and shoots when that lifts.</summary>
public class PlayerItemView
{
    /// <summary>Degrees a pixel.</summary>
    public const float GUN_MUL = 0.2f;

    /// <summary>How long the vector is that tells where it points.</summary>
    const float AimScale = 100;

    /// <summary>Sine of the steepest angle that a finger on the screen can ask for.</summary>
    const float Steepest = 0.9f;

    /// <summary>Where a ball goes that was aimed at nothing: mirrored from a point behind the camera.</summary>
    static readonly Vector3 aside = new(4.9f, 29.6f, -217.6f);

    static readonly Vector3 firstAngle = new(-10, 0, 0);

    public readonly GameObject ItemGO;
    public ItemViewState CurState;

    readonly Transform rootTR, GunTR, BallTR;

    /// <summary>Until a shot counts as missed.</summary>
    readonly object waitTime = Wait.Seconds(0.75f);

    readonly List<BallItemView> ballItemViewList = new();

    public PlayerItemView(GameObject itemGO)
    {
        ItemGO = itemGO;
        rootTR = itemGO.transform.Find("Root");
        GunTR = rootTR.Find("Gun");
        BallTR = GunTR.Find("BallPose");
    }

    public void SetData()
    {
        CurState = ItemViewState.Use;
        GunTR.localEulerAngles = firstAngle;
        rootTR.localEulerAngles = Vector3.zero;
        SyncFocusPos();
        ItemGO.SetActive(true);
    }

    public void SyncFocusPos() => Send.SendMsg(SendType.SyncFocus, GunTR.forward * AimScale);

    public void StartBattle() => SyncFocusPos();

    /// <param name="offset">Pixels from where the finger is to where it was.</param>
    public void SetRotation(Vector2 offset)
    {
        rootTR.localEulerAngles = new Vector3(0, rootTR.localEulerAngles.y - offset.x * GUN_MUL, 0);
        GunTR.localEulerAngles = new Vector3(GunTR.localEulerAngles.x + offset.y * GUN_MUL, 0, 0);
        SyncFocusPos();
    }

    /// <param name="aim">What the gun's direction shall have to the side and up, as <see cref="SyncFocusPos"/> tells it.</param>
    public void TurnTo(Vector2 aim)
    {
        float up = MathF.Asin(Math.Clamp(aim.y / AimScale, -Steepest, Steepest)), aside = MathF.Asin(Math.Clamp(aim.x / AimScale / MathF.Cos(up), -Steepest, Steepest));
        SetRotation(new Vector2(Maths.DeltaAngle(aside * Maths.ToDegrees, rootTR.localEulerAngles.y), Maths.DeltaAngle(GunTR.localEulerAngles.x, -up * Maths.ToDegrees)) / GUN_MUL);
    }

    public void CtrlUp(bool isHit, Vector3 hitPos)
    {
        Send.SendMsg(SendType.UseChance, 1);
        if (!isHit)
        {
            Send.SendMsg(SendType.HitFailed);
            CoDelegator.Coroutine(CoDelayCheck());
            Vector3 point = BattleWindow.Instance.GetPoint();
            hitPos = new Vector3(aside.x - point.x, aside.y - point.y, aside.z);
        }
        CreateBall(hitPos, isHit);
    }

    IEnumerator CoDelayCheck()
    {
        yield return waitTime;
        Send.SendMsg(SendType.TryChanceOver, false);
    }

    public void CreateBall(Vector3 target, bool hit)
    {
        BallItemView ball = ballItemViewList.FindLast(b => b.CurState == ItemViewState.None);
        if (ball is null) ballItemViewList.Add(ball = new BallItemView(ObjectPool.Instance.Get("Env", "Ball", true)));
        ball.SetData(BallTR, target, hit);
        ParticleMgr.Instance.CreateParticle(ParticleType.Shoot, BallTR.position);
        Send.SendMsg(SendType.ShowShipAnim);
    }

    /// <summary>A ball is on its arc.</summary>
    public bool IsOnItsWay() => ballItemViewList.Exists(ball => ball.IsOnItsWay());

    public bool IsFlying() => ballItemViewList.Exists(ball => ball.IsFlying());

    public void Update()
    {
        foreach (BallItemView ball in ballItemViewList) ball.Update();
    }

    public void ClearData()
    {
        foreach (BallItemView ball in ballItemViewList)
            if (ball.CurState == ItemViewState.Use) ball.ClearData();
        CurState = ItemViewState.None;
        ItemGO.SetActive(false);
    }

    public void Clear()
    {
        // Those that fly still listen for the end of their shot.
        foreach (BallItemView ball in ballItemViewList) ball.ClearMsg();
        ballItemViewList.Clear();
    }
}
