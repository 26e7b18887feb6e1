/*
 * Leads a hand through the first level. Each frame, Update sends it from the chosen block towards
 * that block's place; a Hand component sets canMove when the finger is down, and Lead clears it on
 * arrival, so the gesture begins again at the block. Dropping a block goes through Distance to
 * Judge, which snaps it into place and chooses the other one. Once both are finished, the hand
 * stays at the start button until the round starts.
 */
namespace BuildingBlocks;

/// <summary>The hand of the first level: it shows where each of two blocks goes, then points at the start button.</summary>
public class Guide : SingletonMono<Guide>
{
    /// <summary>Metres: so near counts as there, for a block and for the hand.</summary>
    const float Near = 0.3f, Arrived = 0.1f;

    public GameObject block1, block2;
    public Transform blockpos1, blockpos2, StartPos, hand;

    /// <summary>The block that the hand shows.</summary>
    [NotStored] public GameObject chooseBlock;
    [NotStored] public bool isblock1Finish, isblock2Finish;

    /// <summary>The hand slides towards the place.</summary>
    [NotStored] public bool canMove;
    Animator _animator;

    public override void Start()
    {
        GameManager.Instance.startCallBack += () => hand.gameObject.SetActive(false);
        GamePanel.Instance.btnTip.onClick.AddListener(() => ShowHand(false));
        TipPanel.Instance.btnClose1.onClick.AddListener(() => ShowHand(true));
        TipPanel.Instance.btnClose2.onClick.AddListener(() => ShowHand(true));
        _animator = hand.GetComponent<Animator>();
        StartPos.position = GamePanel.Instance.btnStart.transform.position;
        chooseBlock = block1;
    }

    public void ShowHand(bool shown)
    {
        // Switches only the renderers, so it cannot bring the hand back once startCallBack has
        // made the whole object inactive.
        foreach (SpriteRenderer part in hand.GetComponentsInChildren<SpriteRenderer>(true)) part.enabled = shown;
    }

    public override void Update()
    {
        if (TimeManager.Instance.isStart || LevelEnter.isGameOver) return;
        if (isblock1Finish && isblock2Finish)
        {
            canMove = false;
            Pose(true);
            hand.position = StartPos.position;
        }
        else if (chooseBlock == block1) Lead(blockpos1);
        else if (chooseBlock == block2) Lead(blockpos2);
    }

    void Lead(Transform place)
    {
        if (canMove)
        {
            // Covers a share of what is left: 4 percent in a frame of 0.02 seconds, and never more
            // than all of it. The steps keep shrinking, hence Arrived.
            hand.position = Vector3.Lerp(hand.position, place.position, MathF.Min(1, 2 * Clock.deltaTime));
            if (Vector3.Distance(hand.position, place.position) > Arrived) return;
            _animator.SetBool("move", false);
            canMove = false;
        }
        hand.position = chooseBlock.transform.position;
    }

    void Pose(bool isBusy)
    {
        _animator.SetBool("move", isBusy);
        _animator.SetBool("touch", isBusy);
    }

    bool IsFinished(GameObject block) => block == block1 ? isblock1Finish : block == block2 && isblock2Finish;

    public void ChangeChoose(GameObject block)
    {
        // After the second drop the next block is finished too, so this returns and Update turns
        // to the button.
        if (IsFinished(block) || block == chooseBlock) return;
        chooseBlock = block;
        hand.position = block.transform.position;
        // Otherwise the hand would slide on, towards the new block's place, before it has shown
        // the touch.
        canMove = false;
        Pose(false);
    }

    /// <summary>A block was dropped well.</summary>
    public void Distance(GameObject block)
    {
        if (block == block1) Judge(block1, blockpos1, ref isblock1Finish, block2);
        else if (block == block2) Judge(block2, blockpos2, ref isblock2Finish, block1);
    }

    void Judge(GameObject block, Transform place, ref bool isFinished, GameObject next)
    {
        // This can also clear the flag: a finished block dropped 0.3 or more away has to be placed
        // again.
        isFinished = Vector3.Distance(block.transform.position, place.position) < Near;
        if (isFinished)
        {
            block.transform.position = place.position;
            ChangeChoose(next);
        }
        else if (block != chooseBlock) ChangeChoose(block);
        else Pose(false);
    }
}
