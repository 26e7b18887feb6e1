using vusk.MiniGameBase;

namespace KnifeKing;

/// <summary>
/// The player's knife. A tap throws it up and forward; it turns fast until its edge comes down, and slowly from there on, so that
/// it falls through whatever lies below.
/// </summary>
public partial class Knife : CutterBehaviour
{
    public const string HandleTag = "tag29", BladeTag = "tag30";

    public static Knife Ins;

    /// <summary>Its renderer shows the colour of the knife.</summary>
    public GameObject hilt;

    /// <summary>Seen during a combo, shortly before its end, and in a fast fall.</summary>
    public GameObject caromEffect, flashAnim, windEffect;

    /// <summary>Of the hilt: the usual one, and the one of a combo.</summary>
    public List<Texture> textureList = new();

    /// <summary>Of a jump: its spin, and its speeds up and forward.</summary>
    public float addTorque = 7, addForceY = 17, addForceZ = 3.5f;

    /// <summary>Speeds up and down that a jump keeps within.</summary>
    public float maxForceY = 10, minForceY = -15;

    /// <summary>Seconds of a jump before its spin may slow down.</summary>
    public float calTime = 0.25f;

    /// <summary>What the slow spin loses in a step.</summary>
    public float dValue = 1;

    /// <summary>Back and up from what the knife bounces off.</summary>
    public float bounceForce = 1.1f, bounceTorque = 4;

    public int changeCount = 2, flySoundCount = 4, floorSoundCount = 4;

    const float TopSpeedForward = 4;

    float currCalTime, minAngular = 1;
    int currChangeCount, currentFlyCount = 1, currentfloorCount = 1;

    /// <summary>A jump is being shaped; it is in its slow part.</summary>
    bool addFlag, slowFlag;

    /// <summary>It may land on ground, and be stopped by what it cuts: not right after a tap.</summary>
    bool groundFlag = true, cutFlag = true;

    /// <summary>It lies on ground.</summary>
    bool collGroundFlag;

    /// <summary>It answers contacts; its spin is braked once the edge is down.</summary>
    bool colliderFlag = true, rotateFlag;

    /// <summary>It has touched the post at the end, and sinks to the last ground.</summary>
    bool endFlag;

    Body rigidbodys;
    Freeze rigidConstraints;
    Color defaultColor;
    Renderer hitRender;
    Tween rotateTween, rotateTween2, rotateTween3, seq;

    static KnifeKingLevelEnter level => KnifeKingLevelEnter.Ins;

    public override void Awake()
    {
        ApplicationHasQuit = false;
        if (Ins == null) Ins = this;
    }

    public override void Start()
    {
        Log.Warning(string.Format("初始化***{0}*{1}", transform.rotation.x, transform.rotation.w));
        rigidbodys = GetComponent<Body>();
        rigidConstraints = rigidbodys.freeze;
        rigidbodys.maxAngularVelocity = 100;
        hitRender = hilt.GetComponent<Renderer>();
        defaultColor = hitRender.material.color;
        hitRender.material.SetFloat("_SpeedX", 0);
        EventMgr.RegisterEvent(nameof(EventEnum.Click), _ =>
        {
            Click();
            return null;
        });
    }

    public void Click()
    {
        if (endFlag) return;
        rotateTween?.Stop();
        rotateTween2?.Stop();
        rotateTween3?.Stop();
        cutFlag = slowFlag = false;
        MusicController.Instance.PlayFX("fly" + currentFlyCount);
        currentFlyCount = GameData.NextSound(currentFlyCount, flySoundCount);

        // Tilted to the side: upright again.
        Rotation turn = transform.localRotation;
        if (MathF.Abs(turn.y) > 0.05f) transform.localRotation = new Rotation(turn.x, 0, 0, turn.w).normalized;
        rigidbodys.velocity = rigidbodys.angularVelocity = Vector3.zero;
        Loosen();
        currCalTime = 0;
        addFlag = true;
        rigidbodys.AddForce(new Vector3(0, addForceY, addForceZ), ForceMode.VelocityChange);

        // On ground it first has to get clear.
        float speed = addTorque * 1.8f;
        if (collGroundFlag) rotateTween = level.DelayFunction2(0.05f, () => Spin(speed));
        else Spin(speed);
        groundFlag = collGroundFlag = false;
        rotateTween2 = level.DelayFunction2(0.15f, () => groundFlag = true);
        rotateTween3 = level.DelayFunction2(0.5f, () => cutFlag = true);
    }

    void Spin(float speed) => rigidbodys.AddTorque(new Vector3(speed, 0, 0), ForceMode.VelocityChange);

    /// <summary>Moves again after it was stuck.</summary>
    void Loosen()
    {
        if (rigidbodys.useGravity) return;
        rigidbodys.freeze = rigidConstraints;
        rigidbodys.useGravity = true;
    }

    public override void FixedUpdate()
    {
        if (!level.gameFlag) return;
        bool isFast = rigidbodys.velocity.y < -12;
        if (isFast) windEffect.transform.position = transform.position + new Vector3(0, -1.6f, 0.13f);
        windEffect.SetActive(isFast);
        if (++currChangeCount >= changeCount)
        {
            currChangeCount = 0;
            hitRender.material.SetFloat("_SpeedX", MathF.Abs(transform.localRotation.x) * 0.72f);
            if (rotateFlag && KnifeTurn.Brake.Contains(transform.rotation)) Brake();
        }
        if (addFlag) ShapeJump();
    }

    void Brake()
    {
        float spin = rigidbodys.angularVelocity.x;
        if (spin <= minAngular) return;
        spin -= 1.5f;
        if (spin < minAngular) (spin, rotateFlag) = (minAngular, false);
        rigidbodys.angularVelocity = new Vector3(spin, 0, 0);
    }

    void ShapeJump()
    {
        Vector3 speed = rigidbodys.velocity;
        rigidbodys.velocity = new Vector3(0, Math.Clamp(speed.y, minForceY, maxForceY), MathF.Min(speed.z, TopSpeedForward));
        if (!slowFlag)
        {
            if (currCalTime < calTime) currCalTime += Clock.deltaTime;
            else if (KnifeTurn.SlowDown.Contains(transform.rotation)) (minAngular, slowFlag) = (1.5f, true);
            return;
        }
        rigidbodys.AddForce(new Vector3(0, -5, 0), ForceMode.Acceleration);
        float spin = rigidbodys.angularVelocity.x;
        if (spin <= 0) addFlag = false;
        if (spin > minAngular)
        {
            spin -= dValue;
            if (spin < minAngular) spin = minAngular += 0.1f;
        }
        else spin = minAngular;
        rigidbodys.angularVelocity = new Vector3(spin, 0, 0);

        if (endFlag || !KnifeTurn.NextSpin.Contains(transform.rotation)) return;
        rigidbodys.angularVelocity = Vector3.zero;
        Loosen();
        Spin(addTorque);
        currCalTime = 0;
        (addFlag, slowFlag) = (true, false);
    }

    public void ShowCaromEffect(bool show)
    {
        caromEffect.SetActive(show);
        hitRender.material.SetTexture("_MainTex", textureList[show ? 1 : 0]);
    }

    public void Flash(bool flag) => flashAnim.SetActive(flag);

    /// <summary>The level is over: nothing shines or blurs any more.</summary>
    public void Hide()
    {
        Flash(false);
        windEffect.SetActive(false);
        seq?.Stop();
        hitRender.material.color = defaultColor;
        hitRender.material.SetFloat("_SpeedX", 0);
    }

    public override void OnCollisionExit(Collision touch)
    {
        if (touch.gameObject.name != "airPlane") return;
        rigidbodys.angularVelocity = new Vector3(rigidbodys.angularVelocity.x, 0, 0);
        rigidbodys.velocity = new Vector3(0, rigidbodys.velocity.y, rigidbodys.velocity.z);
    }

    public override void OnDestroy()
    {
        if ((object)Ins != this) return;
        Ins = null;
        ApplicationHasQuit = true;
    }
}
