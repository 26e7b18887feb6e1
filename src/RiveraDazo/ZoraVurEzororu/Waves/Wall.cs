namespace ZoraVurEzororu;

/// <summary>The player's wall. When it falls, the level is lost.</summary>
public class Wall : Component, ICanBeAttack
{
    const float Counter = 100;

    public SpriteRenderer walls;

    public Team teamColor { get; set; } = Team.Blue;
    public Transform selfTransform { get; set; }

    /// <summary>Kept: nobody hears of its fall.</summary>
    public Action OnDead { get; set; }

    static GameManager game => GameManager.Instance;

    public override void Awake() => selfTransform = transform;

    public ICanBeAttack GetBeAttacker() => this;
    public bool IsDead() => game.PlayerHp <= 0;

    public ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack)
    {
        // It falls, and other blows would hold it.
        if (IsDead()) return this;
        // A last shot may still be on its way when all is won.
        atk = ZoraVurEzororuEnter.Instance.isWon ? 0 : Math.Min(atk, game.PlayerHp);
        Tweens.Stop(transform);
        transform.localScale = Vector3.one;
        transform.PunchScale(Vector3.one * 0.2f, 0.1f);
        game.PlayerHp -= atk;
        // Kept: it reaches archers, too.
        if (attacker != null && attacker.TryGetComponent(out ICanBeAttack striker)) striker.BeAttack(gameObject, Counter, isCounter, false);
        if (game.PlayerHp <= 0) game.GameOver(false);
        return this;
    }
}
