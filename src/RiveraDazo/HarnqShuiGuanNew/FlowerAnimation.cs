/*
 * Switches the "Open" flag of the animator beside it; without an animator both calls do nothing.
 */
namespace HarnqShuiGuanNew;

public class FlowerAnimation : Component
{
    Animator animator;

    public override void Awake() => animator = GetComponent<Animator>();

    public void Open() => Set(true);
    public void Close() => Set(false);

    void Set(bool open)
    {
        if (animator != null) animator.SetBool("Open", open);
    }
}
