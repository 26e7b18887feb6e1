namespace SwordCutRun;

/// <summary>An item with a shell on its back: only its front can be cut, and it may turn around before one is there.</summary>
public class BackItemCtrl : ItemCtrl
{
    /// <summary>Whether the front is towards the runner at first.</summary>
    public bool isFront = true;

    /// <summary>It turns when the runner is so near, in metres.</summary>
    public float turnDistance = 20;

    /// <summary>It trembles before it turns.</summary>
    public float shakeTime = 0.5f;
    public float shakeStrength = 1;
    public int vibrato = 10;

    /// <summary>Seconds.</summary>
    public float turnTime = 0.25f;

    /// <summary>The halves of the shell.</summary>
    public Transform leftShellTran, rightShellTran;

    /// <summary>What the shell takes from the sword, and from the count.</summary>
    public float reduceLength = 10;
    public bool isNeedTurn = true;
    public float reduceScore = 10;

    bool m_isTurn;
    Tween m_turnTween;

    static readonly Vector3 back = new(0, 180, 0);

    /// <summary>One that turns shows at last what it hid at first.</summary>
    public override bool canBeCut => isNeedTurn != isFront;

    protected override void Init()
    {
        if (!isFront) transform.parent.localEulerAngles = back;
    }

    public override void Update()
    {
        if (!isNeedTurn || m_isTurn) return;
        Transform parent = transform.parent;
        if (parent.position.z - GameMgr.Instance.playerCtrl.transform.position.z >= turnDistance) return;
        m_isTurn = true;
        m_turnTween = Tweens.Sequence()
            .Append(parent.ShakePosition(Vector3.one * shakeStrength, shakeTime, vibrato))
            .Append(parent.TweenLocalRotation(isFront ? back : Vector3.zero, turnTime));
    }

    protected override void TriggerEnterCallback(Collider other)
    {
        if (canBeCut)
        {
            base.TriggerEnterCallback(other);
            if (!IsCut) return;
            leftShellTran.SetParent(leftPart.transform);
            rightShellTran.SetParent(rightPart.transform);
        }
        else Hits.Hurt(reduceLength, reduceScore);
    }

    protected override void Dispose() => m_turnTween?.Stop();

    public void SetItemFront() => transform.parent.localEulerAngles = isFront ? Vector3.zero : back;
}
