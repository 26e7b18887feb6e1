namespace RunAndShootEnter;

/// <summary>A dummy of the training: it walks up to the hero and swings at him.</summary>
public class TrainMove : Component
{
    public ClipPlayer anim;

    /// <summary>How it walks.</summary>
    public Clip animationClip;
    public float TrainMoveTimer;

    /// <summary>The hero is near enough.</summary>
    public bool isMove;

    /// <summary>Metres ahead of the hero at which it wakes, and at which it stops and strikes.</summary>
    public float maxDistance = 50, minDistance = 5;
    public float moveSpeed = 5;

    /// <summary>It may be one; it ends with it.</summary>
    public Monster monster;

    /// <summary>Seconds between two strikes, and since the last one.</summary>
    public float attackTotalTime = 2, curTimer = 1.5f;

    /// <summary>It walks.</summary>
    bool isChangeStatue;

    float ahead => transform.position.z - PlayerController.Instance.mTrans.position.z;

    public override void Update()
    {
        if (monster != null && monster.isDie) return;
        if (isMove) Approach();
        isMove = ahead <= maxDistance;
        if (!isMove) anim.CrossFade("Short_Idel", 0.2f);
    }

    void Approach()
    {
        if (ahead > minDistance)
        {
            transform.position += Vector3.back * (moveSpeed * Clock.deltaTime);
            anim.CrossFade(animationClip.name, 0.2f);
            isChangeStatue = true;
            return;
        }
        if (isChangeStatue) anim.CrossFade("Short_Idel", 0.2f);
        isChangeStatue = false;
        curTimer += Clock.deltaTime;
        if (curTimer < attackTotalTime) return;
        anim.CrossFade("Short_Attack", 0.2f);
        anim.Queue("Short_Idel", 0.2f);
        curTimer -= attackTotalTime;
    }
}
