/// <summary>The door at the top of a stairway. Whoever bumps into it opens it.</summary>
public class DoorEnterTag : Component
{
    Collider _boxCollider;

    /// <summary>Who has bumped into it.</summary>
    readonly List<Transform> _playerHeroComponents = [];

    [NotStored] public bool IsOpened;
    public DoorEnterStopTag StopDoor;
    public Transform Staircase;

    Renderer[] renderers = [];

    public override void Awake()
    {
        _boxCollider = GetComponent<Collider>();
        renderers = Staircase.GetComponentsInChildren<Renderer>(true);
        StopDoor.door = this;
        Shut();
    }

    /// <summary>One must bump into it again, or nobody could open its barrier any more.</summary>
    internal void Shut() => _boxCollider.isTrigger = false;

    public override void OnCollisionEnter(Collision collision)
    {
        GameObject other = collision.gameObject;
        Log.Info(Staircase.name + other.name);
        if (other.GetComponent<PlayerHeroComponent>() == null) return;
        _boxCollider.isTrigger = true;
        if (!_playerHeroComponents.Contains(other.transform)) _playerHeroComponents.Add(other.transform);
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGetComponent(out PlayerHeroComponent hero)) return;
        if (_playerHeroComponents.Contains(hero.transform)) StopDoor.OpenDoor();
        IsOpened = true;
        SetColor(hero.GetColor());
    }

    public void SetColor(Color c)
    {
        foreach (Renderer renderer in renderers) renderer.material.SetColor("_Color", c);
    }

    public void ResetColor() => SetColor(Color.white);
}
