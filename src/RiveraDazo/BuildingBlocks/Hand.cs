namespace BuildingBlocks;

public class Hand : Component
{
    public Animator _animator;

    /// <summary>The hand's clip calls it once the finger is down.</summary>
    public void Move()
    {
        Guide.Instance.canMove = true;
        _animator.SetBool("move", true);
    }
}
