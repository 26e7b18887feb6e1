namespace BuildingBlocks;

/// <summary>Flies away when the bear has got its honey.</summary>
public class Balloon : Component
{
    Animator _animator;

    public override void Start()
    {
        _animator = GetComponent<Animator>();
        GameManager.Instance.winCallBack += () => _animator.SetBool("Fly", true);
    }
}
