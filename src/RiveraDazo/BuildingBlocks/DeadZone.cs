namespace BuildingBlocks;

/// <summary>The bear must not fall in here. Until the start it is off.</summary>
public class DeadZone : Component
{
    BoxCollider2D _boxCollider2D;

    public override void Start()
    {
        _boxCollider2D = GetComponent<BoxCollider2D>();
        _boxCollider2D.enabled = false;
        GameManager.Instance.startCallBack += () => _boxCollider2D.enabled = true;
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.gameObject.CompareTag("tag1") && GameManager.Instance.state == E_GameState.game) GameManager.Instance.loseCallBack();
    }
}
