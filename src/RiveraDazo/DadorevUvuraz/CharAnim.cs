namespace DadorevUvurazEnter;

/// <summary>Whoever throws the bubbles. She is glad and sad with the player.</summary>
public class CharAnim : Component
{
    public Animator animator;

    public override void OnEnable()
    {
        Ball.OnThrew += Throw;
        GameEvent.OnStatus += Feel;
    }

    public override void OnDisable()
    {
        Ball.OnThrew -= Throw;
        GameEvent.OnStatus -= Feel;
    }

    void Throw() => animator.SetTrigger("Throw");

    void Feel(GameState status)
    {
        if (status == GameState.WinProccess) animator.SetTrigger("Cheer");
        if (status == GameState.OutOfMoves) animator.SetTrigger("Sad");
    }
}
