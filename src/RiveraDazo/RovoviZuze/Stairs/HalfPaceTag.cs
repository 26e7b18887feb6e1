using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>A step. Nobody sees it until a hero has paid for it with a bar.</summary>
public class HalfPaceTag : Component
{
    static readonly int PropertyToIDColor = PropertyName.Id("_Color");

    Renderer _renderer;
    BarColorType _barColorType;
    Collider _boxCollider;

    /// <summary>From the bottom, which is 0.</summary>
    public int Index { get; private set; }

    public void SetIndex(int index) => Index = index;
    public BarColorType GetColorType() => _barColorType;

    public override void Awake()
    {
        if (TryGetComponent(out NavigationObstacle obstacle)) obstacle.enabled = false;
        _renderer = GetComponent<Renderer>();
        _boxCollider = GetComponent<Collider>();
        Reset();
    }

    public override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGetComponent(out PlayerHeroComponent hero) || _barColorType == hero.ColorType || hero.Count <= 0) return;
        hero.Remove();
        SetColor(hero);
    }

    /// <summary>It is the hero's now. Whoever calls has taken the bar.</summary>
    public void SetColor(PlayerHeroComponent playerHeroComponent)
    {
        _barColorType = playerHeroComponent.ColorType;
        _renderer.enabled = true;
        _renderer.material.SetColor(PropertyToIDColor, playerHeroComponent.GetColor());
    }

    public void Reset()
    {
        _barColorType = BarColorType.None;
        if (_renderer != null) _renderer.enabled = false;
    }
}
