/*
 * Acts on a ball that enters its collider, as doorType says: takes it, lets one of functionNum
 * pass, or adds functionNum - 1 new ones through BallFac. A door in the ball's own list is
 * skipped, so it doesn't work twice on the same ball. After a door that takes balls, the level is
 * lost if none is left in play. The number's punch and the sound follow in each case.
 */
using System.Globalization;

namespace YebMultiMaze;

/// <summary>A door with a number, which multiplies balls or takes them.</summary>
public class FunctionDoor : Component
{
    public EnumDoorType doorType = EnumDoorType.kMultiply;
    public Label numTxt;
    public int functionNum = 2;

    /// <summary>Balls that it still takes.</summary>
    int m_reduceNum;
    public MeshRenderer meshRenderer;
    Vector3 m_initScale;

    /// <summary>Of the number, for a moment, when a ball passes; and half of that moment in seconds.</summary>
    public float m_targetScale = 1.5f, tweenScaleTime = 0.075f;
    Tween m_tween;
    BoxCollider m_collider;

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    public override void Awake() => m_collider = GetComponent<BoxCollider>();

    public override void Start()
    {
        m_initScale = numTxt.transform.localScale;
        numTxt.fontSize = GameMgr.Instance.doorTxtFontSize;
        // Counts down at doors that take balls. A dividing door sets it back to functionNum
        // whenever it lets a ball pass.
        m_reduceNum = functionNum;
        UpdateNumTxt();
        UpdateMat();
    }

    public override void OnDestroy() => m_tween?.Stop();

    void UpdateNumTxt()
    {
        if (doorType == EnumDoorType.kReduce) numTxt.text = "-" + Text(m_reduceNum);
        else if (doorType == EnumDoorType.kDivision) numTxt.text = "÷" + Text(functionNum);
        else if (doorType == EnumDoorType.kMultiply) numTxt.text = "X" + Text(functionNum);
    }

    void UpdateMat()
    {
        if (doorType is EnumDoorType.kReduce or EnumDoorType.kDivision) meshRenderer.sharedMaterial = GameMgr.Instance.redMat;
        if (doorType != EnumDoorType.kMultiply) return;
        // For functionNum 3 this looks for "Multi_X3"; without a match the door keeps the material
        // it has.
        Material own = GameMgr.Instance.multiplyMatList.FindLast(m => m.name == "Multi_X" + Text(functionNum));
        if (own != null) meshRenderer.sharedMaterial = own;
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (!BallTrigger.Is(other)) return;
        var ball = other.GetComponent<BallTrigger>();
        if (ball.IsContainDoor(transform)) return;
        switch (doorType)
        {
            case EnumDoorType.kReduce:
                Reduce(ball);
                LoseIfNoneIsLeft();
                break;
            case EnumDoorType.kDivision:
                Divide(ball);
                LoseIfNoneIsLeft();
                break;
            case EnumDoorType.kMultiply:
                // Must come before the new balls are made: they copy this list, and would
                // otherwise set off the same door where they appear. With functionNum 3, two are
                // added and three go on.
                ball.AddFunctionDoor(transform);
                BallFac.Instance.FunctionDoorBornBall(other.bounds.ClosestPoint(transform.position), functionNum - 1, ball);
                break;
        }
        Punch();
        SoundMgr.Instance.PlayAudio(SoundMgr.Door, 1, false);
    }

    void Reduce(BallTrigger ball)
    {
        BallFac.Instance.ReleaseBall(ball);
        m_reduceNum--;
        ShowFx("-1");
        if (m_reduceNum >= 1)
        {
            UpdateNumTxt();
            return;
        }
        // The last ball has been taken; without its collider the door lets later ones through
        // untouched.
        m_collider.enabled = false;
        numTxt.gameObject.SetActive(false);
        meshRenderer.gameObject.SetActive(false);
    }

    void Divide(BallTrigger ball)
    {
        // With functionNum 3 the count runs 2, 1, 0: two balls are taken, the third passes and the
        // count starts over.
        m_reduceNum--;
        ShowFx("÷" + Text(functionNum));
        if (m_reduceNum >= 1)
        {
            BallFac.Instance.ReleaseBall(ball);
            return;
        }
        m_reduceNum = functionNum;
        ball.AddFunctionDoor(transform);
    }

    static void LoseIfNoneIsLeft()
    {
        // Balls lying in the bucket are still in this list, so they hold off the loss here;
        // FillTrigger decides once all that remain are in.
        if (BallFac.Instance.ballList.Count > 0) return;
        MainCtxEvtManager.PubEvt(MainEventDefine.GAME_RESUT_EVENT, 0);
        YebMultiMazeEnter.Instance.Decide(false);
    }

    void ShowFx(string text)
    {
        GameObject fx = Copy(GameMgr.Instance.funtionFx, transform);
        fx.transform.SetLocalPose(new Vector3(Chance.Range(-0.5f, 0.5f), 0, -0.75f), Rotation.identity);
        fx.GetComponent<FunctionFx>().SetAction(text);
    }

    void Punch()
    {
        m_tween?.Stop();
        Transform number = numTxt.transform;
        // Balls may come faster than a punch ends, so each one starts again from the size at rest,
        // not from a half-grown number.
        number.localScale = m_initScale;
        m_tween = Tweens.Sequence().Append(number.TweenScale(m_initScale * m_targetScale, tweenScaleTime)).Append(number.TweenScale(m_initScale, tweenScaleTime)).TiedTo(gameObject);
    }
}
