using RiveraDazo.ZadeDud.Utilities;

namespace RiveraDazo.ZadeDud;

/// <summary>A peg for the ends of ropes.</summary>
public class PRSingleNode : Component
{
    public const float gridSize = PRSingleHandleGroup.gridSize;

    /// <summary>The share of its way that an end glides in a second, and how near it is there.</summary>
    const float Gliding = 10, There = 0.01f;

    static readonly Color dimmed = new(1, 1, 1, 0.25f), inviting = new(1, 0.84f, 0.2f), possible = new(1, 1, 1, 0.45f);

    /// <summary>In the order in which they came.</summary>
    [NotStored] public List<PRSingleHandle> linkedHandleList = new();

    /// <summary>An end glides onto it.</summary>
    [NotStored] public bool isHandleMoving;
    [NotStored] public PRSingleHandle currentMoveHandle, initHandle;
    public GameObject halo;
    BoxCollider _collider;
    SpriteRenderer _spriteRenderer;

    public Vector2 Pos => transform.position;

    /// <summary>Ends may be hung on it and taken off.</summary>
    public bool isOn => _collider != null && _collider.enabled;

    /// <summary>Finds the ends that hang here. Of pegs at one place only the first stays.</summary>
    public void Init()
    {
        if (!gameObject.activeInHierarchy) return;
        _collider = GetComponent<BoxCollider>();
        _spriteRenderer = GetComponentInChildren<SpriteRenderer>(true);
        linkedHandleList = new();
        int layers = LayerUtils.GetNodeLayerMask() | LayerUtils.GetEnemyLayerMask();
        foreach (RayHit hit in Physics.RaycastAll(new Ray(transform.position + Vector3.forward, Vector3.back), 1.5f, layers))
        {
            if (hit.collider.TryGetComponent(out PRSingleHandle end))
            {
                (initHandle, end.linkedFrontNode) = (end, this);
                if (!linkedHandleList.Contains(end)) linkedHandleList.Add(end);
            }
            if (hit.collider.TryGetComponent(out PRSingleNode other) && other != this) other.gameObject.SetActive(false);
        }
    }

    public void SwitchNode(bool active)
    {
        if (_collider == null) return;
        _collider.enabled = active;
        _spriteRenderer.color = active ? Color.white : dimmed;
    }

    public bool CheckNodeCanDrag() => linkedHandleList.Count > 0;

    /// <summary>Takes off the end that has hung here longest.</summary>
    public PRSingleHandle MoveCurrentHandle()
    {
        RefreshHandle();
        PRSingleHandle first = linkedHandleList[0];
        linkedHandleList.RemoveAt(0);
        Release(first);
        return first;
    }

    /// <summary>One that still glides here would be torn between this peg and the finger.</summary>
    public void Release(PRSingleHandle handle)
    {
        if (handle == currentMoveHandle) (isHandleMoving, currentMoveHandle) = (false, null);
    }

    /// <summary>Kept for the tools: the end that came last.</summary>
    public PRSingleHandle GetCanMoveHandle() => linkedHandleList[^1];

    /// <summary>Forgets ends that are gone.</summary>
    public void RefreshHandle() => linkedHandleList.RemoveAll(end => end == null);

    public bool CheckHandleCanLink(PRSingleHandle handle)
    {
        PRSingleNode far = handle.otherHandle.linkedFrontNode;
        return !linkedHandleList.Exists(end => end.otherHandle.linkedFrontNode == far) && (far.Pos - Pos).sqrMagnitude <= PRSingleHandle.Reach * PRSingleHandle.Reach
            && !linkedHandleList.Contains(handle) && !linkedHandleList.Contains(handle.otherHandle);
    }

    public void AddHandleToNode(PRSingleHandle handle)
    {
        Glide(handle);
        linkedHandleList.Add(handle);
        handle.linkedFrontNode = this;
    }

    /// <summary>One that hangs here, or soon will, comes to its place.</summary>
    public void Glide(PRSingleHandle handle)
    {
        // Or one that still glides would hang in the water for good.
        if (isHandleMoving && currentMoveHandle != null && currentMoveHandle != handle && currentMoveHandle.linkedFrontNode == this) Put(currentMoveHandle.transform);
        (isHandleMoving, currentMoveHandle) = (true, handle);
    }

    public override void Update()
    {
        if (!isHandleMoving || currentMoveHandle == null) return;
        Transform end = currentMoveHandle.transform;
        if (Vector2.Distance(end.position, Pos) < There)
        {
            Put(end);
            (isHandleMoving, currentMoveHandle) = (false, null);
        }
        else end.position = Vector3.Lerp(end.position, new Vector3(Pos.x, Pos.y, end.position.z), Clock.deltaTime * Gliding);
    }

    void Put(Transform end) => end.position = new Vector3(Pos.x, Pos.y, end.position.z);

    /// <summary>Shows that the end in the player's hand may hang here; a bright ring, that the fish would set off then.</summary>
    public void Offer(bool isOn, bool opensWay)
    {
        if (halo == null) return;
        halo.SetActive(isOn);
        halo.GetComponent<SpriteRenderer>().color = opensWay ? inviting : possible;
    }

    /// <summary>For the tools.</summary>
    public void Snap() => PRSingleHandleGroup.Snap(transform);
}
