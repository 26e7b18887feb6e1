using System.Collections;

namespace LastPiecesEnter;

/// <summary>A loose piece of the tower. Its object stays where it was built, and its first child falls.</summary>
public class PieceItemView
{
    /// <summary>How hard a ball hits it, and pushes the others.</summary>
    const float HIT_FORCE = 4000, EXPLOSION = 1000;

    const float PushRadius = 40, BlastForce = 2000, BlastRadius = 30;
    const float QuickTime = 2;

    /// <summary>Beyond that it is out of sight.</summary>
    const float FarAside = 250, FarAbove = 250, FarAhead = 350;

    /// <summary>A piece that comes so quickly and so near past the camera would fill the picture.</summary>
    const float Quick = 20, Near = 40;

    const float Still = 0.03f;
    const string Layer = "L12";

    static readonly object checkTime = Wait.Seconds(4);

    public Transform Trans;
    public GameObject ItemGO;
    public ItemViewState CurState;

    /// <summary>It has fallen into the water.</summary>
    bool isDrop;

    /// <summary>Below it, it is knocked down. (The name is fixed.)</summary>
    float overHeigh = 28;

    float powerMul = 1;
    Body rb;
    Transform rootTR;
    ColliderProxy colliderProxy;
    Material matChoose, matNormal;
    MeshRenderer mr;

    public Transform Root => rootTR;

    public void SetData(GameObject itemGO, float Heigh, float powerMul)
    {
        (ItemGO, Trans, overHeigh, this.powerMul) = (itemGO, itemGO.transform, Heigh, powerMul);
        CurState = ItemViewState.Use;
        isDrop = false;
        rootTR = Trans.GetChild(0);
        int layer = Layers.Number(Layer);
        rootTR.gameObject.layer = layer;
        (mr, rb) = (rootTR.GetComponent<MeshRenderer>(), rootTR.GetComponent<Body>());
        colliderProxy = Util.AddMissingComponent<ColliderProxy>(rootTR);
        colliderProxy.OnEnterAction += OnEnterActionEvent;
        matChoose = LocalAssetMgr.Instance.Load_Material("PieceChoose");
        matNormal = Copy(mr.sharedMaterial);
        foreach (Collider collider in itemGO.GetComponentsInChildren<Collider>(true)) collider.gameObject.layer = layer;
        rb.isKinematic = false;
    }

    void OnEnterActionEvent(GameObject other)
    {
        if (other.tag == "Ground" && !isDrop)
        {
            isDrop = true;
            ParticleMgr.Instance.CreateParticle(ParticleType.Drop_Water, rootTR.position);
        }
        // One that touches two pieces at once is spent after the first.
        if (other.tag == "Ball" && other.activeSelf) Hit(other);
    }

    void Hit(GameObject ball)
    {
        Vector3 from = ball.transform.position;
        ParticleMgr.Instance.CreateParticle(ParticleType.Hit, from);
        Send.SendMsg(SendType.PieceExplosion, from);
        switch (rootTR.tag)
        {
            case "Glass":
                ParticleMgr.Instance.CreateParticle(ParticleType.Glass, rootTR.position);
                ItemGO.SetActive(false);
                break;
            case "TNT":
                ItemGO.SetActive(false);
                Blast();
                ball.SetActive(false);
                break;
            default:
                ball.SetActive(false);
                // Kept: it flies towards the ball, out of the tower.
                Vector3 force = (from - rootTR.position).normalized * (HIT_FORCE * powerMul);
                Log.Warning("力道结果    dir=" + force);
                rb.AddForce(force);
                break;
        }
        Send.SendMsg(SendType.RemovePiece);
        CoDelegator.Coroutine(CoDelayCheck());
        Clock.timeScale = QuickTime;
    }

    /// <summary>From where it lies now, which need not be where it was built.</summary>
    void Blast()
    {
        Vector3 middle = rootTR.position;
        ParticleMgr.Instance.CreateParticle(ParticleType.Explosion, middle);
        foreach (Collider near in Physics.Overlap(Probe.Sphere(middle, BlastRadius)))
            if (near.body != null) near.body.Explode(BlastForce, middle, BlastRadius);
    }

    /// <summary>The shot has played out, unless the player did not wait for that and has shot again.</summary>
    static IEnumerator CoDelayCheck()
    {
        int shot = LastPiecesEnter.Instance.moves;
        yield return checkTime;
        if (shot == LastPiecesEnter.Instance.moves) Send.SendMsg(SendType.TryChanceOver, true);
    }

    public void Explosion(Vector3 point) => rb.Explode(EXPLOSION / 2 * powerMul, point, PushRadius);

    public void Update()
    {
        if (ItemGO == null || !ItemGO.activeSelf) return;
        Vector3 at = rootTR.position;
        if (MathF.Abs(at.z) > FarAhead || at.y > FarAbove || MathF.Abs(at.x) > FarAside) ItemGO.SetActive(false);
        mr.enabled = rb.velocity.z > -Quick || Vector3.Distance(at, Camera.main.transform.position) > Near;
    }

    /// <summary>It is in play. (The name is fixed.)</summary>
    public bool Isvalid() => CurState == ItemViewState.Use;

    public bool IsPass() => !ItemGO.activeSelf || rootTR.position.y < overHeigh;
    public bool IsStatic() => !ItemGO.activeSelf || rb.velocity.magnitude < Still;

    public void SetMat(GameObject chooseGO)
    {
        if (mr != null) mr.sharedMaterial = chooseGO != null && rootTR.gameObject == chooseGO ? matChoose : matNormal;
    }

    public void Mark() => mr.sharedMaterial = matChoose;

    public void SetState(bool isKinematic) => rb.isKinematic = isKinematic;

    public void ClearData()
    {
        isDrop = false;
        CurState = ItemViewState.None;
        mr = null;
        if (ItemGO == null) return;
        ItemGO.SetActive(false);
        Destroy(ItemGO);
        ItemGO = null;
    }
}
