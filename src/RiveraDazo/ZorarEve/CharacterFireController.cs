namespace ZorarEve;

/// <summary>A fighter, the player's or a bot's: sprays all the time, turns to the nearest rival, dives in its own colour, dies and comes back.</summary>
public partial class CharacterFireController : Component, ICanBeAttackedByColor
{
    /// <summary>Layer 14: bodies that paint does something to.</summary>
    internal const int Bodies = 1 << 14;

    const float Reach = 2.5f;

    /// <summary>Nearer than this nobody need come to a rival fighter: paint would fly past.</summary>
    const float ArmsLength = 1;

    public bool swimming;

    /// <summary>The dive control is held.</summary>
    public bool characterSwimmingBtnDown;
    public int characterTeamIndex;

    /// <summary>The spray gun.</summary>
    public Transform weapon;
    public ParticleSystem _particleSystem;

    /// <summary>The standing body, and what shows of a diver.</summary>
    public Transform modelNormal, modelHide;

    /// <summary>Turns to rivals.</summary>
    public Transform model;

    /// <summary>Seconds since the last splash of a diver.</summary>
    public float waterSplashedInAllDirectionsEffectInterTime;
    public int maxHp = 100, hp;
    [NotStored] public Action onHit, enterSwim, exitSwim, onDie, onResurrection;

    /// <summary>Dead and hidden.</summary>
    public bool isDie;
    public Vector3 initialPosition;
    public Rotation initialRotation;

    /// <summary>A target is in reach in this frame.</summary>
    public bool nearIsHaveEnemy;

    /// <summary>What it turns to in this frame, or null.</summary>
    internal Transform aim;

    /// <summary>The nearest target is a fighter right before it.</summary>
    internal bool isFaceToFace;
    public float lookForEnemySpeed = 1;

    /// <summary>Nothing reads it.</summary>
    public bool isCreatWaterSplashedInAllDirections = true;
    public SkinnedMeshRenderer characterRenderer;

    /// <summary>Of the spray, in the team's colour.</summary>
    public List<Renderer> particalList = new();

    /// <summary>Paint that one sees in the tank.</summary>
    public Renderer waterInHead;
    public CharacterUI characterUi;
    [NotStored] public SoundSource swimmingAudioSource;

    /// <summary>Nothing reads it.</summary>
    public bool playerHitAudioing;

    /// <summary>The flash of a hit runs.</summary>
    public bool hitTweening;
    [NotStored] public TeamController teamController;
    public string characterName;
    [NotStored] public MaterialBlock hitmaterialPropertyBlock;
    public CharacterFace characterFace;
    public CharacterResurfacing characterResurfacing;

    /// <summary>Metres on foot since the level began.</summary>
    public float hadMoveDistance;
    public Vector3 lastPos;

    [NotStored] public Collider[] nearEnemy = new Collider[20];

    public Transform myTransform { get; set; }
    public int lookForPriority { get; set; }

    /// <summary>Writing does nothing: nobody changes sides.</summary>
    public int teamIndex { get => characterTeamIndex; set { } }

    public bool IsCanLook(int WantToLookMeBelongTeam) => WantToLookMeBelongTeam != characterTeamIndex;

    static GameManager manager => GameManager.Instance;

    public override void Awake()
    {
        (lookForPriority, myTransform) = (1, transform);
        modelNormal.gameObject.SetActive(true);
        modelHide.gameObject.SetActive(false);
        hitmaterialPropertyBlock = new();
    }

    public override void Start()
    {
        manager.OnGameOver += HideSpray;
        manager.onGameTimeOver += HideSpray;
        manager.onVictory += HideSpray;
        manager.OnOpeningAnimationOver += () => _particleSystem.Play();
        swimmingAudioSource = AudioManager.Instance.PlayAudio(transform, AudioManager.Swimming, -1);
        swimmingAudioSource.Stop();
    }

    void HideSpray(bool won) => HideSpray();
    void HideSpray() => _particleSystem.gameObject.SetActive(false);

    public void Init(int characterTeamIndex, int maxHp, string characterName, TeamController teamController)
    {
        (this.characterName, this.characterTeamIndex, this.teamController) = (characterName, characterTeamIndex, teamController);
        GetComponentInChildren<ParticlePainter>().brush.splatChannel = characterTeamIndex - 1;
        Dress();
        (initialPosition, initialRotation) = (transform.position, transform.rotation);
        this.maxHp = hp = maxHp;
        characterUi.Init(characterTeamIndex, characterName);
        characterUi.ChangeHp(1, hp);
        lastPos = transform.position;
    }

    void Dress()
    {
        List<Mesh> outfits = characterResurfacing.closeList;
        characterRenderer.sharedMesh = outfits[Chance.Range(0, outfits.Count)];
        if (manager.ClothesOf(characterTeamIndex).Exists(out Material clothes))
        {
            Material[] worn = characterRenderer.sharedMaterials;
            worn[0] = clothes;
            characterRenderer.sharedMaterials = worn;
            waterInHead.sharedMaterial = manager.BodyOf(characterTeamIndex);
        }
        Color color = manager.GetTeamColor(characterTeamIndex);
        foreach (Renderer drop in particalList)
        {
            drop.material.SetColor("_Color", color);
            drop.material.SetColor("_EmissionColor", color);
        }
    }

    public override void Update()
    {
        if (manager.IsPauseGame()) return;
        if (!isDie && !swimming) hadMoveDistance += Vector3.Distance(lastPos, transform.position);
        Swim();
        Dive();
        Aim();
        lastPos = transform.position;
    }

    void Aim()
    {
        ICanBeAttackedByColor nearest = null;
        float least = float.PositiveInfinity;
        int found = Physics.Overlap(Probe.Sphere(transform.position, Reach), nearEnemy, Bodies);
        for (int i = 0; i < found; i++)
        {
            if (TargetOf(nearEnemy[i]) is not { } target || !target.IsCanLook(characterTeamIndex)) continue;
            float distance = Vector3.Distance(transform.position, target.myTransform.position);
            if (distance < least) (nearest, least) = (target, distance);
        }
        nearIsHaveEnemy = nearest is not null;
        aim = nearest?.myTransform;
        isFaceToFace = nearest is CharacterFireController && least < ArmsLength;
        if (!nearIsHaveEnemy) return;
        Vector3 way = aim.position - transform.position;
        way.y = 0;
        if (way != Vector3.zero) model.rotation = Rotation.Slerp(model.rotation, Rotation.LookRotation(way), Clock.deltaTime * lookForEnemySpeed);
    }

    /// <summary>What stands behind a collider that paint can hit: its object, or else its body's.</summary>
    internal static ICanBeAttackedByColor TargetOf(Collider hit) =>
        hit.GetComponent<ICanBeAttackedByColor>() ?? (hit.body != null ? hit.body.GetComponent<ICanBeAttackedByColor>() : null);
}
