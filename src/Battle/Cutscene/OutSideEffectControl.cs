using Ostrel.Base;
using Ostrel.Battle;

/// <summary>
/// Puts the scene of an ultimate skill together when it comes alive: the hero, the camera that hangs on the hero, an effect, a
/// sky and perhaps a light. Scripts may follow its life.
/// </summary>
public partial class OutSideEffectControl : Component
{
    /// <summary>Only the cameras of ultimate skills see this layer.</summary>
    const string SceneLayer = "BattleHighProSkill";

    /// <summary>Parts come from the pool and go back there.</summary>
    public static bool isOpenPrefabPool = true;

    /// <summary>For scripts: shaders whose materials they may change.</summary>
    public static HashSet<string> needChangeMatShaderNames =
    [
        "PBR_GAT_SSS", "PBR_MRA_SSS", "Hidden/PBR_ROLE_MRA_REALTIME", "Hidden/PBR_ROLE_GAT_REALTIME", "Role/Skin", "Role/Hair", "Role/Hair_SoftEdge", "Role/Eye", "Role/Isotropy", "Role/Anisotropy",
        "Role/AnisotropyNoDetail",
    ];

    /// <summary>Called with this component, the caster's node and the targets' nodes.</summary>
    public static Action<OutSideEffectControl, BattleActorNode, List<BattleActorNode>> luaAwakeFunction, luaStartFunction, luaDestoryFunction, luaEnableFunction, luaUpdateFunction, luaDisableFunction;

    /// <summary>The template of which an instance is being taken.</summary>
    static OutSideEffectControl taken;

    /// <summary>The child that holds the hero.</summary>
    public string characterRootName = "CharacterRoot";
    public List<string> listParams = new();

    /// <summary>All below goes to the layer of ultimate skills.</summary>
    public bool openLayerCheck = true;

    /// <summary>Written on the template before an instance is taken.</summary>
    public BattleActorNode source;
    public List<BattleActorNode> dest;
    public GameObject heroPrefab;

    /// <summary>Has the camera and the particles before it.</summary>
    public GameObject chaPingPrefab;

    /// <summary>Shown while the clips of an activation track last.</summary>
    public GameObject effectPrefab;
    public GameObject tianKongQiuPrefab;

    /// <summary>Lends its settings to the camera.</summary>
    public Camera cameraPrefab;

    /// <summary>Takes the place of the battle's lights for ultimate skills.</summary>
    public GameObject lightPrefab;
    public bool playParticleAtAwake = true;

    /// <summary>Tracks of these names, in small letters, move the hero and the camera.</summary>
    public string skillAnimationTrackName = "skillanimationtrack", chapingAnimationTrackName = "chapinganimationtrack";
    public List<EngineObject> listParamObjects = new();

    GameObject heroPrefabInstance, chaPingPrefabInstance, lightPrefabInstance, effectPrefabInstance, tianKongQiuPrefabInstance;

    static void ForgetScripts() => luaAwakeFunction = luaStartFunction = luaDestoryFunction = luaEnableFunction = luaUpdateFunction = luaDisableFunction = null;

    /// <summary>An instance of a scene, from the pool; it gets the actors that its template has now before it comes alive.</summary>
    internal static GameObject Take(GameObject template, Transform parent)
    {
        taken = template == null ? null : template.GetComponent<OutSideEffectControl>();
        try { return GameObjectPool.GetPrefabPoolGameObject(template, PoolType.OutsideSkill, parent, false); }
        finally { taken = null; }
    }

    void TakeActors()
    {
        if (taken != null && taken != this) (source, dest) = (taken.source, taken.dest?.ToList());
    }

    public override void Awake()
    {
        Host.ended += ForgetScripts;
        TakeActors();
        RunAwake();
    }

    public override void Start() => luaStartFunction?.Invoke(this, source, dest);
    public override void Update() => luaUpdateFunction?.Invoke(this, source, dest);

    public override void OnEnable()
    {
        TakeActors();
        luaEnableFunction?.Invoke(this, source, dest);
    }

    public override void OnDisable() => luaDisableFunction?.Invoke(this, source, dest);

    public override void OnDestroy()
    {
        if (isOpenPrefabPool)
            foreach (GameObject part in new[] { heroPrefabInstance, chaPingPrefabInstance, lightPrefabInstance, effectPrefabInstance, tianKongQiuPrefabInstance })
                if (part != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.OutsideSkill, part);
        luaDestoryFunction?.Invoke(this, source, dest);
        (source, dest) = (null, null);
    }

    public void RunAwake()
    {
        Transform root = transform.Find(characterRootName);
        if (root == null)
        {
            var made = new GameObject(characterRootName);
            SetParent(made, gameObject);
            root = made.transform;
        }
        if (root.childCount == 0) InitPrefab(root);
        foreach (SkillEffectConfig effects in GetComponentsInChildren<SkillEffectConfig>(true))
            foreach (BodyEffectNode body in effects.bodyEffects)
                if (!string.IsNullOrEmpty(body.BoneName) && body.m_Effect != null) HangOnBone(body, root);
        if (openLayerCheck) GoToSceneLayer();
        luaAwakeFunction?.Invoke(this, source, dest);
    }

    void HangOnBone(BodyEffectNode body, Transform root)
    {
        Transform bone = GetBonePointByName(root, body.BoneName);
        if (bone == null) return;
        Transform part = body.m_Effect.transform;
        part.SetParent(bone);
        part.localPosition = Vector3.zero;
        if (body.synAngle) part.localRotation = Rotation.identity;
    }

    void GoToSceneLayer()
    {
        int layer = Layers.Number(SceneLayer);
        foreach (Transform one in GetComponentsInChildren<Transform>(true)) one.gameObject.layer = layer;
    }

    /// <summary>The last one of this name, or null.</summary>
    public Transform GetBonePointByName(Transform characterRootTR, string boneName)
    {
        if (characterRootTR != null) return characterRootTR.GetComponentsInChildren<Transform>(true).LastOrDefault(t => t.name == boneName);
        Log.Error("characterRootTR == null");
        return null;
    }

    public void SetParent(GameObject child, GameObject parent)
    {
        child.transform.SetParent(parent.transform, false);
        child.transform.SetLocalPose(Vector3.zero, Rotation.identity);
        child.transform.localScale = Vector3.one;
    }
}
