namespace DadorevUvurazEnter;

/// <summary>Whoever throws the bubbles.</summary>
public class CharAnim : Component
{
    public Animator animator;

    public override void OnEnable() => Ball.OnThrew += Throw;
    public override void OnDisable() => Ball.OnThrew -= Throw;

    void Throw() => animator.SetTrigger("Throw");
}
