namespace Ostrel.Battle;

/// <summary>The view of an actor's model: its materials, its shadow, its points.</summary>
[ScriptSlots]
public partial class Card : Component
{
    public delegate void TransUpdatingHandle();

    public static string simpleShadowRes = "art/maps/battle/template/simpleshadow.prefab";

    /// <summary>Instances of flat figures, which have a component kind of their own.</summary>
    [NotStored] public Component[] spriteMeshes;
    [NotStored] public ParticleSystem[] particleSystems;
    [NotStored] public Renderer[] particles;
    [NotStored] public SpriteRenderer[] sprites;
    [NotStored] public MeshRenderer[] meshes;
    [NotStored] public SkinnedMeshRenderer[] skinnedMeshes;
    [NotStored] public CardConfig config;
    [NotStored] public Animator animator;
    [NotStored] public Component[] combiners;
    [NotStored] public float[] layerScale = [1, 1, 1, 1];
    [NotStored] public bool isBoss;
    public Dictionary<int, List<Material>> materials = new();
    public List<Material> shadowMaterials = new();
    [NotStored] public Vector3 lightRote = new(0.5f, 1, -1);
    public bool isBattleCard = true;
    [NotStored] public float thisOrderSize;

    /// <summary>Whether the renderers are taken as they are; 3D models are saved with true.</summary>
    public bool isOffline;
    public int sortingOffset;
    [NotStored] public ActingConfig actConfig;
    public GameObject standEffectObject;
    public GameObject cardShowEffectObject;

    /// <summary>Stands in for this card while it is away.</summary>
    [NotStored] public Card avatar;
    [NotStored] public CardResetting resetFlag;
    [NotStored] public bool isSimpleShadow;
    [NotStored] public bool enableShadow = true;
    public GameObject simpleShadowObject;
    public Dictionary<Renderer, Material[]> sourceMaterials = new();
    [NotStored] public bool isTransDirt;
    public TransUpdatingHandle TransUpdating;

    public void Initialize() { }
    public void Clear() { }
    public void SetGrayness(float grayness) { }
    public void SetSpriteSelfLight(float lightness) { }
    public void SetDissolve(float dissolve) { }
    public void SetDissolveSeed(Vector4 seed) { }
    public void EnableKeyword(string keyword, string uniform) { }
    public void DisableKeyword(string keyword, string uniform) { }
    public void SetSpriteColor(Color color, LayerMask mask) { }
    public void SetSpriteAlpha(float alpha, LayerMask mask) { }
    public void ChangeRenderQueue(int value) { }
    public void SetupTempMaterial(Material mat) { }
    public void RestoreOriginMaterial() { }
    public void SetupShadow(float angle, float length, float groundOffset) { }
    public void EnableShadow(bool enable) { }
    public void SetShadowAlpha(float dissolve, bool isOverried) { }
    public void EnableRealTimeShadow(bool flag) { }
    public void EnableSimpleShadow(bool enable) { }
    public void MarkResetting(CardResetting resetting) { }
    public void Reset() { }
    public void ResetSortingLayer() { }

    /// <summary>Applied in the card's next frame, as the two below.</summary>
    public void SetDrityPosition(Vector3 pos) { }
    public void SetDrityRotation(Rotation rote) { }
    public void SetDrityScale(Vector3 size) { }
    public void UpdateHUDPosition() { }
    public int GetSortingOrderRange() => 2;
    public void GetSortingOrderRange(out int min, out int max) => (min, max) = (int.MaxValue, int.MinValue);
    public void SetupSortingOrderOffset(int offset) { }
    public void RevertSortingOrderOffset() { }
    public void SetupSortingLayerID(int layerID) { }
    public void SetupSortingLayerName(string layerName) { }
    public void SetupStencil(int stencilID, LayerMask mask) { }
    public void SetupLayer(LayerMask mask) { }
    public void SetLayerActive(bool active, LayerMask mask) { }
    public void SetBackgroudActive(bool enable) { }
}
