using System.Collections;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>
/// Finds out whether a rope still crosses another one. A small flat box stands for each of its particles and follows it ten
/// times a second.
/// </summary>
public class RopeChecker : Component
{
    const float Pass = 0.1f, Delay = 0.3f, LastDelay = 0.5f, BoxZ = 5;

    [Stored] GameObject _box2DCheckPrefab;
    [Stored] Rope _hostRope;

    /// <summary>Draws the particles too. Without a shader nothing is drawn.</summary>
    public bool render = true;
    public Shader shader;
    public Color particleColor = Color.white;
    public float radiusScale = 1;
    Material material;
    RopeQuads impostors;

    bool _isCheckFree;

    /// <summary>What the last delayed check found.</summary>
    protected bool isFree;
    readonly List<RopeCheckBoxCollider2D> _ropeCheckBoxCollider2DList = new();
    int count, _rodCheckBoxCollider2DListCount;
    Collider2D[] colliders;
    Vector3 shadownSize = new(0.1f, 0.1f, 0.1f);

    public bool isCheckFree { get => _isCheckFree; set => _isCheckFree = value; }
    public IReadOnlyList<Mesh> ParticleMeshes => impostors.meshes;
    public Material ParticleMaterial => material;
    protected IReadOnlyList<RopeCheckBoxCollider2D> boxes => _ropeCheckBoxCollider2DList;

    RopeBody body => _hostRope.ropeActor;

    public override void Start()
    {
        for (int i = 0; i < body.particleCount; i++) CreateBoxCollider2D().transform.position = body.PlaceOf(i) + Vector3.forward * BoxZ;
    }

    public override void OnEnable()
    {
        impostors = new RopeQuads();
        body.shown += DrawParticles;
        StartTask(UpdateColliderPosition());
    }

    public override void OnDisable()
    {
        body.shown -= DrawParticles;
        impostors.Clear();
        if (material != null) DestroyNow(material);
    }

    RopeCheckBoxCollider2D CreateBoxCollider2D()
    {
        var box = Copy(_box2DCheckPrefab, transform).GetComponent<RopeCheckBoxCollider2D>();
        box.gameObject.SetActive(true);
        box.hostRope = _hostRope;
        box.bc2D.size = new Vector2(shadownSize.x, shadownSize.y);
        _ropeCheckBoxCollider2DList.Add(box);
        return box;
    }

    void DrawParticles(RopeBody rope)
    {
        if (!isActiveAndEnabled || !rope.isActiveAndEnabled || rope.space == null)
        {
            impostors.Clear();
            return;
        }
        CreateMaterialIfNeeded();
        impostors.Build(rope);
        if (material == null) return;
        material.SetFloat("_RadiusScale", radiusScale);
        material.SetColor("_Color", particleColor);
        if (!render) return;
        foreach (Mesh mesh in impostors.meshes) Drawing.DrawMesh(mesh, Matrix.identity, material, gameObject.layer);
    }

    void CreateMaterialIfNeeded()
    {
        if (shader == null || (material != null && material.shader == shader)) return;
        if (material != null) DestroyNow(material);
        material = new Material(shader);
    }

    IEnumerator UpdateColliderPosition()
    {
        while (true)
        {
            yield return Wait.Seconds(Pass);
            foreach (Mesh mesh in impostors.meshes) Follow(mesh.vertices);
            // What was found before its plug was taken up says nothing about where that goes.
            if (isFree && !_hostRope.mayComeFree) Forget();
            if (!_isCheckFree || !_hostRope.mayComeFree || !CheckFree() || !isFree) continue;
            _hostRope.IsFree();
            yield break;
        }
    }

    /// <param name="corners">Four for each particle, all on its place.</param>
    void Follow(Vector3[] corners)
    {
        count = 0;
        _rodCheckBoxCollider2DListCount = _ropeCheckBoxCollider2DList.Count;
        for (int i = 0; i < corners.Length; i += 4)
        {
            RopeCheckBoxCollider2D box = count < _rodCheckBoxCollider2DListCount ? _ropeCheckBoxCollider2DList[count] : CreateBoxCollider2D();
            box.transform.position = new Vector3(corners[i].x, corners[i].y, BoxZ);
            count++;
        }
    }

    /// <summary>The boxes that lie on another rope's, found while they are asked for.</summary>
    IEnumerable<RopeCheckBoxCollider2D> Crossings(Func<Rope, bool> counts)
    {
        foreach (RopeCheckBoxCollider2D box in _ropeCheckBoxCollider2DList)
        {
            if (!box.gameObject.activeInHierarchy) continue;
            colliders = Physics2D.Overlap(Probe2D.Box(box.transform.position, box.bc2D.size));
            // Each finds itself. What is no box of a rope does not count.
            if (colliders.Length > 1 && colliders.Any(hit => hit.TryGetComponent(out RopeCheckBoxCollider2D other) && other.hostRope != _hostRope && counts(other.hostRope)))
                yield return box;
        }
    }

    /// <summary>Which ropes are in the way when a rope shall come free now.</summary>
    protected virtual bool IsInTheWay(Rope other) => true;

    internal bool IsCrossed() => Crossings(IsInTheWay).Any();

    /// <summary>Whether it lies free now; then it is looked at once more a little later.</summary>
    public bool CheckFree()
    {
        if (IsCrossed()) return false;
        StartTask(CheckFreeDelay(Delay));
        return true;
    }

    IEnumerator CheckFreeDelay(float delay)
    {
        yield return Wait.Seconds(delay);
        bool isCrossed = false;
        foreach (RopeCheckBoxCollider2D _ in Crossings(static _ => true))
        {
            Log.Info("开始检测");
            isCrossed = true;
            isFree = false;
        }
        if (!isCrossed) FoundFree();
    }

    protected virtual void FoundFree() => isFree = true;
    protected virtual void Forget() => isFree = false;

    /// <summary>Answers after half a second, whatever else holds the rope back.</summary>
    public void ChecIsFreeForGameOver(Action fail, Action succ) => StartTask(CheckForGameOver(fail, succ));

    IEnumerator CheckForGameOver(Action fail, Action succ)
    {
        yield return Wait.Seconds(LastDelay);
        if (Crossings(static _ => true).Any()) fail?.Invoke();
        else succ();
    }
}
