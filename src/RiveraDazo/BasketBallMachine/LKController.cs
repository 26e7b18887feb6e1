/*
 * Takes the hoop through the ways of moving in lkMove, round and round, and shakes it on demand.
 * TimeManager counts intervalTime only while the match runs, and Update sets it back to 0 at each
 * change.
 */
namespace BasketBallMachine;

/// <summary>The hoop.</summary>
public class LKController : SingletonMono<LKController>
{
    public LkMove lkMove = new();
    Animator _animator;
    public Animator LWanimator;

    /// <summary>Where shots aim.</summary>
    public Transform LkPos;
    int index;

    public override void Start()
    {
        _animator = GetComponent<Animator>();
        if (lkMove.animName.Length > 0) Begin();
    }

    /// <summary>
    /// Speed, name and time share one index, so the three arrays need equal lengths.
    /// </summary>
    void Begin()
    {
        _animator.SetFloat("Speed", lkMove.moveSpeed[index]);
        _animator.SetBool(lkMove.animName[index], true);
    }

    public override void Update()
    {
        if (lkMove.animName.Length == 0 || TimeManager.Instance.intervalTime <= lkMove.animTime[index]) return;
        // Off before Begin turns the next one on: with a single way both are the same name, which
        // must end up on.
        _animator.SetBool(lkMove.animName[index], false);
        index = (index + 1) % lkMove.animName.Length;
        Begin();
        TimeManager.Instance.intervalTime = 0;
    }

    public void Shake()
    {
        _animator.SetTrigger("Shake");
        LWanimator.SetTrigger("Shake");
    }
}
