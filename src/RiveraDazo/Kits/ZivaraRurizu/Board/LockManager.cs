/*
 * Keeps at most one padlock and paints it and its rope's key in the rope's colour.
 * InstantiateNewLocker replaces the old padlock and asks RopeManager for key and colour, so the
 * rope must exist first. DestroyLocker removes the padlock quietly, DestroyLockGameobject with
 * particles.
 */
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Keeps the one padlock.</summary>
public class LockManager : SorvuSingleton<LockManager>
{
    Lock _curLocker;
    public Lock locker;
    public GameObject lockerParticle;
    [NotStored] public MeshRenderer keyRenderer;
    public Color color;

    public Lock curLocker => _curLocker;

    public void Init() => RemoveAll();
    public void RemoveAll() => DestroyLocker();

    public void DestroyLocker()
    {
        if (_curLocker != null) Destroy(_curLocker.gameObject);
        // Cleared at once, so KeyHint stops on its next update.
        _curLocker = null;
    }

    public void DestroyLockGameobject()
    {
        DestroyLocker();
        if (lockerParticle != null) Copy(lockerParticle, transform.position, Rotation.identity, transform).SetActive(true);
    }

    public void InstantiateNewLocker(int ID, float x, float y, float z)
    {
        DestroyLocker();
        // A position of zero means no padlock: the old one is already gone and none follows.
        if (new Vector3(x, y, z) == Vector3.zero) return;
        Log.Info("InstantiateNewLock");
        // It bursts where this object is.
        transform.position = new Vector3(x, y, z);
        _curLocker = Copy(locker, new Vector3(x, y, z), locker.transform.rotation);
        _curLocker.gameObject.SetActive(true);
        _curLocker.Init(ID, x, y, z);
        // Parented only after Init, which sets a local position. With this object already at x =
        // 2, parenting first would put the padlock at 4.
        _curLocker.transform.SetParent(transform);
        keyRenderer = RopeManager.instance.GetRope(ID).KeyRenderer;
        UpdateMaterialColor(RopeManager.instance.GetRopeColorID(ID));
    }

    /// <summary>
    /// Needs a current padlock; the key may be missing.
    /// </summary>
    public void UpdateMaterialColor(int colorID)
    {
        var block = new MaterialBlock();
        block.SetColor("_Color", RopeManager.instance.materialRopeColors[colorID]);
        if (keyRenderer != null) keyRenderer.SetBlock(block);
        foreach (MeshRenderer part in _curLocker.lockRenderers) part.SetBlock(block);
    }
}
