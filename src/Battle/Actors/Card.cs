namespace Ostrel.Battle;

/// <summary>The view of an actor's model: its materials, its shadow, its points.</summary>
[ScriptSlots]
public partial class Card : Component
{
    public delegate void TransUpdatingHandle();

    public static string simpleShadowRes = "art/maps/battle/template/simpleshadow.prefab";

    /// <summary>Pictures on the bones of flat figures.</summary>
    [NotStored] public Component[] spriteMeshes = [];
    [NotStored] public ParticleSystem[] particleSystems = [];
    [NotStored] public Renderer[] particles = [];
    [NotStored] public SpriteRenderer[] sprites = [];
    [NotStored] public MeshRenderer[] meshes = [];
    [NotStored] public SkinnedMeshRenderer[] skinnedMeshes = [];
    [NotStored] public CardConfig config;
    [NotStored] public Animator animator;
    [NotStored] public Component[] combiners = [];

    /// <summary>How large the card is in each row, the rows of the upper side first.</summary>
    [NotStored] public float[] layerScale = [1, 1, 1, 1];
    [NotStored] public bool isBoss;

    /// <summary>The card's own materials by the layer of what they are on. Shadows are kept apart.</summary>
    public Dictionary<int, List<Material>> materials = new();
    public List<Material> shadowMaterials = new();
    [NotStored] public Vector3 lightRote = new(0.5f, 1, -1);
    public bool isBattleCard = true;

    /// <summary>The share of <see cref="layerScale"/> that the last placement took.</summary>
    [NotStored] public float thisOrderSize;

    /// <summary>Whether the renderers are taken as they are; 3D models are saved with true, others have no materials of their own.</summary>
    public bool isOffline;
    public int sortingOffset;

    /// <summary>The present attack; none before the first.</summary>
    [NotStored] public ActingConfig actConfig;
    public GameObject standEffectObject;
    public GameObject cardShowEffectObject;

    /// <summary>Stands in for this card while it is away.</summary>
    [NotStored] public Card avatar;
    [NotStored] public CardResetting resetFlag;
    [NotStored] public bool isSimpleShadow;
    [NotStored] public bool enableShadow = true;
    [NotStored] public GameObject simpleShadowObject;

    /// <summary>What skinned meshes wore before the simple shadow took their flat one off.</summary>
    public Dictionary<Renderer, Material[]> sourceMaterials = new();
    public bool isTransDirt;
    public TransUpdatingHandle TransUpdating;

    Vector3 setPos, setSize;
    Rotation setRote;

    public override void Awake() => Initialize();

    public override void OnDestroy() => Clear();

    /// <summary>Takes stock of the model. Whoever changes it calls this again.</summary>
    public void Initialize()
    {
        config = GetComponent<CardConfig>();
        if (config == null) Log.Warning(name + " has no CardConfig.", this);
        var found = new CollectContext { processed = isOffline };
        Collect(transform, found);
        spriteMeshes = [.. found.spriteMeshes];
        particleSystems = [.. found.particleSystems];
        particles = [.. found.particles];
        sprites = [.. found.sprites];
        meshes = [.. found.meshes];
        skinnedMeshes = [.. found.skinnedMesh];
        combiners = [.. found.combiners];
        animator = GetComponent<Animator>();
        if (animator == null) animator = GetComponentInChildren<Animator>();
        CardUtility.InstantiateMaterial(skinnedMeshes, ref materials);
        CardUtility.InstantiateShadow(skinnedMeshes, ref shadowMaterials);
    }

    static void Collect(Transform at, CollectContext found)
    {
        at.gameObject.GetComponents(found.allComponents);
        MeshRenderer plain = null;
        bool hasSpriteMesh = false;
        foreach (Component one in found.allComponents)
        {
            if (one == null) continue;
            if (one.GetType() == SpriteMeshInstanceReflection.type)
            {
                found.spriteMeshes.Add(one);
                hasSpriteMesh = true;
            }
            else if (one.GetType() == typeof(SpriteRenderer)) found.sprites.Add((SpriteRenderer)one);

            switch (one)
            {
                case ParticleSystem system:
                    found.particleSystems.Add(system);
                    found.particles.Add(system);
                    break;
                case SkinnedMeshRenderer skinned:
                    if (found.processed) found.skinnedMesh.Add(skinned);
                    break;
                case MeshRenderer mesh:
                    if (found.processed) found.meshes.Add(mesh);
                    else plain = mesh;
                    break;
                default:
                    if (one.GetType() == SkinnedMeshCombinerReflection.type) found.combiners.Add(one);
                    break;
            }
        }
        if (plain != null && !hasSpriteMesh) found.meshes.Add(plain);
        foreach (Transform child in at) Collect(child, found);
    }

    /// <summary>Frees the card's own materials.</summary>
    public void Clear()
    {
        foreach (Material material in Own()) Destroy(material);
    }

    IEnumerable<Material> Own() => materials.Values.SelectMany(list => list).Where(material => material != null);

    /// <summary>The card's next frame applies it, as the two below; what was set before is applied with it once more.</summary>
    public void SetDrityPosition(Vector3 pos)
    {
        setPos = pos;
        isTransDirt = true;
    }

    public void SetDrityRotation(Rotation rote)
    {
        setRote = rote;
        isTransDirt = true;
    }

    public void SetDrityScale(Vector3 size)
    {
        setSize = size;
        isTransDirt = true;
    }

    public override void Update()
    {
        if (!isTransDirt) return;
        // Exactly zero means that nothing was asked for.
        if (!setPos.Equals(Vector3.zero))
        {
            transform.position = setPos;
            SetupShadow(-1, -1, 0);
        }
        transform.localRotation = setRote;
        if (!setSize.Equals(Vector3.zero)) transform.localScale = setSize;
        Guard.Each(TransUpdating, static tell => tell());
        isTransDirt = false;
    }

    /// <summary>What is collected on the way through a model.</summary>
    [ScriptSlots]
    public class CollectContext
    {
        public List<Component> spriteMeshes = new(10);
        public List<SpriteRenderer> sprites = new(10);
        public List<ParticleSystem> particleSystems = new(10);
        public List<Renderer> particles = new(10);
        public List<MeshRenderer> meshes = new(10);
        public List<SkinnedMeshRenderer> skinnedMesh = new(10);
        public List<Component> combiners = new(10);

        /// <summary>Those of the object at hand.</summary>
        public List<Component> allComponents = new(10);

        /// <summary>Mesh renderers are taken as they are.</summary>
        public bool processed;
    }
}
