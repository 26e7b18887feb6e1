/*
 * Moves the bear to its right at physics steps once startCallBack has run Walk, and reports its
 * progress in steps to BuildingBlocksEnter. Start takes the distance to the honey as the goal and
 * hooks Walk, Die and Eat to the GameManager's callbacks. Die and Eat both halt the bear and swap
 * its normal look for another.
 */
using RiveraDazo.Kits;

namespace BuildingBlocks;

/// <summary>Walks to the right, whatever is there.</summary>
public class BearController : Component
{
    const int StepSound = 3;

    /// <summary>Metres of a step, as the card at the end counts them.</summary>
    const float Step = 0.4f;

    /// <summary>Seconds in front of something after which the button to begin anew calls.</summary>
    const float Patience = 1.5f;

    /// <summary>Metres a second.</summary>
    public float _moveSpeed = 0.8f;
    public GameObject normalBear, deathBear, fatBear, soul;
    public Collider2D hand;

    [NotStored] public bool canMove;
    Body2D _rb;
    Animator _animator;
    float from, farthest, waited;

    public override void Start()
    {
        _rb = GetComponent<Body2D>();
        _animator = normalBear.GetComponent<Animator>();
        from = farthest = _rb.position.x;
        BuildingBlocksEnter.Instance.goal = (int)MathF.Round((FindObject<Honey>().transform.position.x - from) / Step);
        GameManager manager = GameManager.Instance;
        manager.startCallBack += Walk;
        manager.loseCallBack += Die;
        manager.winCallBack += Eat;
    }

    public override void FixedUpdate()
    {
        if (LevelEnter.isGameOver || !canMove) return;
        _rb.position += (Vector2)transform.right * (_moveSpeed * Clock.fixedDeltaTime);
        BuildingBlocksEnter entry = BuildingBlocksEnter.Instance;
        waited += Clock.fixedDeltaTime;
        // Only a gain of more than 0.1 m past the farthest point clears the wait, so trembling on
        // the spot still counts as being stuck.
        if (_rb.position.x > farthest + 0.1f) (farthest, waited) = (_rb.position.x, 0);
        if (waited > Patience)
        {
            // Adding time to negative infinity changes nothing, so the button calls once, until
            // new progress sets the wait to 0.
            waited = float.NegativeInfinity;
            AgainButton.Remind();
        }
        // The count so far is the lower bound, so sliding back loses no steps; 1.5 m makes 3.
        // Clamp throws if reached exceeds goal.
        entry.reached = Math.Clamp((int)((_rb.position.x - from) / Step), entry.reached, entry.goal);
    }

    void Walk()
    {
        canMove = true;
        _animator.SetBool("walk", true);
        AudioManager.Instance.PlayLoopMusic(StepSound);
    }

    void Die()
    {
        canMove = false;
        GetComponent<CapsuleCollider2D>().isTrigger = hand.isTrigger = true;
        Copy(soul, transform.position + Vector3.up, Rotation.identity).transform.SetParent(GameManager.Instance.levelEnter.transform, false);
        Show(deathBear);
    }

    void Eat()
    {
        canMove = false;
        BuildingBlocksEnter.Instance.reached = BuildingBlocksEnter.Instance.goal;
        Show(fatBear);
    }

    void Show(GameObject look)
    {
        look.SetActive(true);
        normalBear.SetActive(false);
    }
}
