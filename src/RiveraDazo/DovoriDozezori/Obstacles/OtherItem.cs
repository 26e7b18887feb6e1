namespace DovoriDozezoriEnter;

/// <summary>A board, a chest or a barrel: it breaks when the hero comes by, and counts like an enemy.</summary>
public class OtherItem : Component
{
    public AiEnemyItemInfo aiEnemyItemInfo = new();
    public EnemyPropItem enemyPropItem = new();
    public int enemyId;
    [NotStored] public bool beHitBool = true;
    public ClipPlayer anim;
    public bool rotateBool;
    public GameObject rotateObj;
    public Vector3 rotateN = Vector3.forward;

    /// <summary>Degrees a second.</summary>
    public float rotateS = 10;
    public Rotation startQu = Rotation.identity;

    public void Init(int index)
    {
        beHitBool = true;
        if (rotateObj != null) rotateObj.transform.localRotation = startQu;
    }

    public override void Update()
    {
        if (rotateBool && rotateObj != null) rotateObj.transform.Rotate(rotateN * (rotateS * Clock.deltaTime));
    }

    public void XiangZiOpen()
    {
        SoundManager.instance.Play(SoundId.Reward);
        anim.Play("open");
        StartTask(UIManager.instance.AnimListener(anim, "open", null));
    }

    public void TongPoSui() => anim.Play("TongPosui");
}
