/*
 * Lays its coins once, at Start, as children of itself. SpawnAction_Internal settles which coin to
 * use, asks GoldSpawnAction for the places and copies a coin to each.
 */
namespace RunAndShootEnter;

/// <summary>Lays coins in a pattern.</summary>
public class GoldSpawner : Component
{
    /// <summary>Coins.</summary>
    public int GoldGroup = 1;
    public GoldSpawnAction.AlignMode alignMode = GoldSpawnAction.AlignMode.Linear;
    public float LinearAlignLength = 20, RotateAngle;

    /// <summary>The road's own coin wins.</summary>
    public GameObject goldPrefab;

    /// <summary>Units a second with which the hero passes.</summary>
    public float PlayerSpeedInEditor = 40;
    public Vector3 localPosition;
    public Rotation localRotation = Rotation.identity;
    Transform mTrans;

    /// <summary>
    /// Looked up on first use, so it also works before Start.
    /// </summary>
    public Transform cachedTransform => mTrans == null ? mTrans = transform : mTrans;

    public override void Start() => SpawnAction_Internal(false);

    /// <summary>
    /// The offset is added along the world's axes: turning the spawner does not turn it.
    /// </summary>
    public Vector3 GetPosition() => cachedTransform.position + localPosition;
    public Rotation GetRotation() => cachedTransform.rotation * localRotation;

    public void SpawnAction_Internal(bool bForce)
    {
        if (SceneGen.Instance.goldPrefab.Exists(out GameObject coin)) goldPrefab = coin;
        // The count is checked here because the generator would still return one place for 0.
        if (goldPrefab == null || GoldGroup < 1) return;
        // PlayerSpeedInEditor shapes arcs and lane changes only; straight rows and spirals ignore
        // it.
        foreach (Vector3 place in GoldSpawnAction.GenerateGoldPositions(alignMode, GetPosition(), GoldGroup, LinearAlignLength, RotateAngle, PlayerSpeedInEditor))
            Copy(goldPrefab, place, Rotation.identity, cachedTransform).SetActive(true);
    }
}
