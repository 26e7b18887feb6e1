using System.Collections;
using RiveraDazo.RovoviZuze.Game.Script;
using static RiveraDazo.RovoviZuze.Game.Script.Manager.Utility;

/// <summary>A runner with a colour and a pack of bars on the back. The player's and all others are alike in this.</summary>
public class PlayerHeroComponent : Component
{
    /// <summary>From one carried bar to the next, how long one flies to its place, and how long a spent one is still seen.</summary>
    const float Step = 0.265f, Lift = 0.2f, Gone = 0.1f;

    /// <summary>Of whoever loses his bars in a bump, in metres a second.</summary>
    const float Thrown = 5;

    /// <summary>On the back.</summary>
    public Transform Root;
    public BarColorType ColorType;

    /// <summary>Carried, the lowest first.</summary>
    [NotStored] public readonly List<Bar> children = [];
    public int Count => children.Count;

    [NotStored] public int PlayerId;

    /// <summary>Bars picked up since the last reset, also those that are spent or lost.</summary>
    [NotStored] public int TotalCount;

    /// <summary>So many a computer hero wants before it builds.</summary>
    [NotStored] public int TargetBarCount;

    /// <summary>The area in which it is.</summary>
    [NotStored] public int CurrentMapLayer;

    PlayerHeroAnimationComponent _playerHeroAnimationComponent;
    Body _rigidbody;
    PlayerNameTag _playerNameTag;

    /// <summary>The player's hero has none.</summary>
    NavigationAgent agent;
    Vector3 originPosition;

    public override void Awake()
    {
        PlayerId = Next(10000000, 100000000);
        _playerHeroAnimationComponent = GetComponent<PlayerHeroAnimationComponent>();
        agent = GetComponent<NavigationAgent>();
        _rigidbody = GetComponent<Body>();
        _rigidbody.useGravity = false;
    }

    public override void Start()
    {
        originPosition = transform.position;
        SetColorType(ColorType);
        _playerNameTag = Copy(UIRoot.Instance.PlayerNamePrefab, UIRoot.Instance.PlayerNameRoot).GetComponent<PlayerNameTag>();
        _playerNameTag.SetTarget(transform.Find(nameof(PlayerNameTag)));
        _playerNameTag.SetName(name);
    }

    public Color GetColor() => DefineColor.Of(ColorType);

    public void SetColorType(BarColorType t)
    {
        ColorType = t;
        foreach (Renderer renderer in _playerHeroAnimationComponent.PAnimator.GetComponentsInChildren<Renderer>()) renderer.material.SetColor("_Color", GetColor());
    }

    /// <summary>Takes a bar from the floor.</summary>
    public void Add(Transform tf)
    {
        TotalCount++;
        var bar = tf.GetComponent<Bar>();
        tf.SetParent(Root);
        tf.GetComponent<Collider>().enabled = false;
        bar.SetColor(ColorType);
        bar.Disable();
        tf.localRotation = Rotation.identity;
        tf.name = "Bar_Body_" + Count;
        tf.TweenLocalPosition(new Vector3(0, Step * Count, 0), Lift).OnEnd(bar.CloseTrail);
        children.Add(bar);
    }

    /// <summary>Its flight to the back is over. One that went before would keep its place on the floor for ever.</summary>
    static void Land(Bar bar) => Tweens.Stop(bar.transform, jumpToEnd: true);

    /// <summary>Spends the top bar. There must be one.</summary>
    public void Remove()
    {
        Bar bar = children[^1];
        children.RemoveAt(children.Count - 1);
        if (bar == null || bar.isDestroy) return;
        Land(bar);
        bar.isDestroy = true;
        Destroy(bar.gameObject, Gone);
        MapBarManger.Instance.RemoveCommon(bar);
    }

    /// <summary>All carried bars are gone.</summary>
    public void RemoveAll()
    {
        foreach (Bar bar in children)
        {
            if (bar == null) continue;
            Land(bar);
            bar.isDestroy = true;
            Destroy(bar.gameObject, Gone);
        }
        children.Clear();
    }

    /// <summary>All carried bars fly apart and belong to whoever takes them.</summary>
    public void Boom()
    {
        foreach (Bar bar in children)
        {
            Land(bar);
            // Beside the hero, so that they go with the level.
            bar.transform.SetParent(transform.parent);
            bar.SetColor(BarColorType.Common);
            bar.GetComponent<Collider>().enabled = true;
            bar.area = MapBarManger.Instance.GetMapByLayer(Math.Max(CurrentMapLayer, 1));
            bar.Enable();
        }
        _playerHeroAnimationComponent.PlayBoom();
        children.Clear();
    }

    public override void OnCollisionEnter(Collision collision)
    {
        GameObject other = collision.gameObject;
        if (other.tag is "MainPlayer" or "Player" && other.TryGetComponent(out PlayerHeroComponent hero))
        {
            // On the podium they stand close together.
            if (!GameApplicationManager.Instance.GameIsRunning) return;
            if (Count < hero.Count) FlyFrom(hero);
            else hero.FlyFrom(this);
        }
        else if (other.tag == "Inferno") Die();
    }

    void FlyFrom(PlayerHeroComponent winner)
    {
        Boom();
        _rigidbody.velocity = (transform.position - winner.transform.position).normalized * Thrown;
    }

    public void Die() => MapBarManger.Instance.Remove(CurrentMapLayer, ColorType);

    void Reset()
    {
        TotalCount = 0;
        CurrentMapLayer = 1;
        _playerHeroAnimationComponent.PlayIdle();
        _rigidbody.useGravity = false;
        if (tag == "MainPlayer") _rigidbody.isKinematic = false;
        transform.localRotation = Rotation.identity;
        transform.position = originPosition;
        StartTask(WaitFor());
        foreach (Bar bar in children)
            if (bar != null) DestroyNow(bar.gameObject);
        children.Clear();
    }

    /// <summary>The physics step after a reset may still move the hero. In a race he is on his way already, and would jerk back.</summary>
    IEnumerator WaitFor()
    {
        yield return Wait.Seconds(0.1f);
        if (!GameApplicationManager.Instance.GameIsRunning) transform.position = originPosition;
    }

    public void OnStart()
    {
        Reset();
        _rigidbody.useGravity = true;
        if (agent == null) return;
        agent.enabled = true;
        agent.SetDestination(originPosition);
    }

    public void GameReset()
    {
        _playerHeroAnimationComponent.PlayIdle();
        RemoveAll();
        Reset();
    }

    public void GameOver()
    {
        _playerHeroAnimationComponent.PlayLost();
        RemoveAll();
        StopWalking();
    }

    public void GameWin()
    {
        _playerHeroAnimationComponent.PlayWin();
        RemoveAll();
        StopWalking();
    }

    public void OnGameExit()
    {
        StopWalking();
        Reset();
    }

    /// <summary>An agent would lead it away from where it is put.</summary>
    void StopWalking()
    {
        if (agent != null) agent.enabled = false;
    }

    /// <summary>Stands on a place of the podium.</summary>
    public void SetPoint(Transform point)
    {
        StopWalking();
        transform.SetParent(point);
        transform.localPosition = Vector3.zero;
        transform.rotation = Rotation.Euler(0, 180, 0);
        transform.localScale = Vector3.one;
    }

    public override void OnDestroy() => MapBarManger.Instance.Remove(CurrentMapLayer, ColorType);
}
