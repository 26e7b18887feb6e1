/*
 * Switches its animator on at the start, not before.
 */
namespace ZAZIzeves.Scripts.Popups;

public class FingerTutorial : Component
{
    public Animator animator;

    public override void Start() => animator.enabled = true;
}
