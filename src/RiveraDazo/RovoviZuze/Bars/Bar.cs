using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;
using static RiveraDazo.RovoviZuze.Game.Script.Manager.Utility;

/// <summary>Lies on the floor, is carried, and becomes a step. Or it is lost in a bump and belongs to everybody.</summary>
public class Bar : Component
{
    const float Small = 0.25f, Grown = 0.25f;
    const int Nowhere = -1;

    /// <summary>How quickly one that is lost beyond the floor comes back, in metres a second.</summary>
    const float Return = 12;

    Material _colorShader;
    BarColorType _colorType;
    TrailRenderer[] _trailRenderers;

    /// <summary>Only while it flies about, and after it until somebody takes it.</summary>
    Body _rigidbody;
    BarTag barTag;

    /// <summary>Seen on a bar that belongs to everybody.</summary>
    public GameObject common;

    /// <summary>A carried one was spent.</summary>
    [NotStored] public bool isDestroy;

    /// <summary>Nobody can take it: it is carried or still flies.</summary>
    [NotStored] public bool IsUsed;

    /// <summary>Where its hero was when he lost it.</summary>
    internal MapEnterManager area;

    internal bool isCarried => IsUsed && _rigidbody == null;

    /// <summary>The area and the place where it was born. A lost one has no place.</summary>
    [NotStored] public int MapLayer, X, Y;

    public override void Awake()
    {
        isDestroy = false;
        barTag = GetComponentInChildren<BarTag>();
        _colorShader = barTag.GetComponent<Renderer>().material;
        _trailRenderers = GetComponentsInChildren<TrailRenderer>(true);
    }

    /// <summary>It lies where one lay a moment ago, and need not grow.</summary>
    internal bool isKnown;

    public override void Start()
    {
        if (isKnown) return;
        transform.localScale = Vector3.one * Small;
        transform.TweenScale(1, Grown);
    }

    public void SetColor(BarColorType type)
    {
        _colorType = type;
        common.SetActive(type == BarColorType.Common);
        Color color = DefineColor.Of(type);
        _colorShader.SetColor("_Color", color);
        foreach (TrailRenderer trail in _trailRenderers) trail.material.SetColor("_Color", color);
    }

    public BarColorType GetColor() => _colorType;

    public void SetIndexAndLayer(int x, int y, int mapLayerNumber) => (X, Y, MapLayer) = (x, y, mapLayerNumber);

    /// <summary>Somebody takes it.</summary>
    public void Disable()
    {
        IsUsed = true;
        if (_rigidbody != null) Destroy(_rigidbody);
        _rigidbody = null;
        OpenTrail();
    }

    void OpenTrail() => Trail(true);

    /// <summary>It has arrived on a back, and its place on the floor is free.</summary>
    public void CloseTrail()
    {
        Trail(false);
        MapBarManger.Instance.Remove(MapLayer, X, Y, false);
    }

    void Trail(bool on)
    {
        foreach (TrailRenderer trail in _trailRenderers) trail.gameObject.SetActive(on);
    }

    /// <summary>Its hero has lost it.</summary>
    public void Enable()
    {
        // Another may lie on its place by now, and would go from the lists in its stead.
        X = Y = Nowhere;
        if (_rigidbody == null)
        {
            _rigidbody = gameObject.AddComponent<Body>();
            _rigidbody.AddForce(new Vector3(4 * Next(), 10 * Next(), 4 * Next()), ForceMode.Impulse);
        }
        if (MapBarManger.Instance.GetMapByLayer(MapLayer).Exists(out MapEnterManager maps)) maps.AddCommon(this);
    }

    /// <summary>On a kerb, or between two bridges, nobody could take it.</summary>
    public override void FixedUpdate()
    {
        if (_rigidbody == null || area == null) return;
        Vector3 place = transform.position, inside = area.Within(place);
        if (place != inside) transform.position = Vector3.MoveTowards(place, inside, Return * Clock.fixedDeltaTime);
    }

    public override void OnCollisionEnter(Collision collision)
    {
        if (collision.gameObject.layer != LayerMask.NameToLayer("L14")) return;
        IsUsed = false;
        if (_rigidbody != null) _rigidbody.mass = 1;
    }
}
