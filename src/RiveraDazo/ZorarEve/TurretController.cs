namespace ZorarEve;

/// <summary>Throws balls of its owner's paint at rivals. Emptied by a rival it changes sides, and has to be filled before it fires again.</summary>
public class TurretController : Component, ICanBeAttackedByColor
{
    /// <summary>Paint of a shot.</summary>
    const int Shot = 5;

    const float HeadTime = 0.6f, Lowered = 41;

    /// <summary>Of the gauge when it is full.</summary>
    const float GaugeScale = 1.217477f;

    /// <summary>Of each ball.</summary>
    public int ATK = 10;
    public int maxColorNumber = 100, colorNumber;

    /// <summary>Shakes from hits.</summary>
    public Transform model;

    /// <summary>The head, which hangs down when it is empty.</summary>
    public Transform up;
    public bool upTweening;

    /// <summary>The gauge.</summary>
    public Transform colorModel;
    public bool lowerHeading, canAttack, tweening;

    /// <summary>Balls leave along its z axis.</summary>
    public Transform firePos;

    /// <summary>Seconds since the last shot, and between two.</summary>
    public float currentAttackInterTime, attackInterTime;
    public float attackRadius = 5;

    /// <summary>Parts in the owner's clothes.</summary>
    public List<Renderer> skinList = new();

    /// <summary>Nothing reads it.</summary>
    public bool playerHitAudioing;
    public float lookEnemySpeed;

    /// <summary>A line on the ground around all that a rival's turret hits.</summary>
    public SpriteRenderer reach;
    [NotStored] public Collider[] colliders = new Collider[20];

    /// <summary>Rivals in reach in this frame.</summary>
    [NotStored] public List<CharacterFireController> nearEnemy = new();

    public Transform myTransform { get; set; }
    public int lookForPriority { get; set; }
    public int teamIndex { get; set; }

    public override void Awake() => (lookForPriority, myTransform) = (2, transform);

    public override void Start()
    {
        (lowerHeading, canAttack) = (true, false);
        ChangeColorNumber(0);
        reach.transform.localScale = Vector3.one * (2 * attackRadius);
    }

    /// <summary>Nobody aims at a full one, everybody at all others: to take it or to fill it.</summary>
    public bool IsCanLook(int WantToLookMeBelongTeam) => colorNumber < maxColorNumber;

    public void BeAttack(int attackerTeamIndex, OneAttack oneAttack)
    {
        if (teamIndex == 0) ChangeTeam(attackerTeamIndex);
        int paint = oneAttack.ATK / 3;
        if (attackerTeamIndex == teamIndex)
        {
            if (colorNumber < maxColorNumber) ScaleTween();
            ChangeColorNumber(paint);
            return;
        }
        ScaleTween();
        ChangeColorNumber(-paint);
        if (colorNumber < 1) ChangeTeam(attackerTeamIndex);
    }

    public void SetTeamAndFillColor(int team)
    {
        ChangeTeam(team);
        ChangeColorNumber(maxColorNumber);
    }

    public void ChangeTeam(int team)
    {
        teamIndex = team;
        var paint = new MaterialBlock();
        Color color = GameManager.Instance.GetTeamColor(team);
        paint.SetColor("_Color", color);
        reach.color = color with { a = 0.6f };
        colorModel.GetComponentInChildren<Renderer>(true).SetBlock(paint);
        if (GameManager.Instance.ClothesOf(team).Exists(out Material clothes)) skinList.ForEach(part => part.sharedMaterial = clothes);
    }

    public void ChangeColorNumber(int delta)
    {
        colorNumber = Math.Clamp(colorNumber + delta, 0, maxColorNumber);
        colorModel.localScale = new Vector3(GaugeScale, GaugeScale * colorNumber / maxColorNumber, GaugeScale);
        if (colorNumber < 1 == lowerHeading) return;
        (lowerHeading, upTweening, canAttack) = (!lowerHeading, true, false);
        up.TweenLocalRotation(new Vector3(0, 0, lowerHeading ? Lowered : 0), HeadTime).OnEnd(() => (upTweening, canAttack) = (false, !lowerHeading));
    }

    public override void Update()
    {
        if (GameManager.Instance.IsPauseGame()) return;
        reach.enabled = colorNumber > 0 && teamIndex != GameManager.Instance.player.characterTeamIndex;
        currentAttackInterTime += Clock.deltaTime;
        if (colorNumber < 1) return;
        CharacterFireController target = Nearest();
        if (target == null) return;
        Vector3 way = target.transform.position - transform.position;
        way.y = 0;
        if (way != Vector3.zero) transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(way), Clock.deltaTime * lookEnemySpeed);
        if (currentAttackInterTime <= attackInterTime || upTweening) return;
        currentAttackInterTime = 0;
        Attack();
    }

    CharacterFireController Nearest()
    {
        nearEnemy.Clear();
        int found = Physics.Overlap(Probe.Sphere(transform.position, attackRadius), colliders, CharacterFireController.Bodies);
        for (int i = 0; i < found; i++)
            if (CharacterFireController.TargetOf(colliders[i]) is CharacterFireController one && one.characterTeamIndex != teamIndex) nearEnemy.Add(one);
        return nearEnemy.MinBy(one => Vector3.Distance(one.transform.position, transform.position));
    }

    public void Attack()
    {
        AudioManager.Instance.PlayAudio(transform, AudioManager.TurretShot, 1);
        ChangeColorNumber(-Shot);
        GameObject ball = ObjectPoolManager.Instance.Spawn(ObjectPoolKey.TurretBullet);
        ball.transform.position = firePos.position;
        ball.GetComponent<TurretBullet>().Init(teamIndex, firePos.forward, ATK);
    }

    public void ScaleTween()
    {
        if (tweening) return;
        tweening = true;
        AudioManager.Instance.PlayAudio(transform, AudioManager.BaseHit, 0.5f);
        model.PunchScale(model.localScale * 0.08f, 0.4f).OnEnd(() => tweening = false);
    }
}
