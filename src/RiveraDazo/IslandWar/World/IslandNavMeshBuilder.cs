/// <summary>Keeps the ground of the battle walkable around an object, while boats land and walls fall. (It stands in no namespace: templates name it so.)</summary>
public class IslandNavMeshBuilder : Component
{
    public Transform m_Tracked;
    public Vector3 m_Size = new(80, 20, 80);

    /// <summary>The ground itself, with the settings of those who walk on it.</summary>
    NavigationSurface m_NavMesh;
    EngineRequest m_Operation;
    bool m_IsOld;

    public override void OnEnable()
    {
        if (m_Tracked == null) m_Tracked = transform;
        if (m_NavMesh == null) m_NavMesh = gameObject.AddComponent<NavigationSurface>();
        (m_NavMesh.markedOnly, m_NavMesh.radius, m_NavMesh.height, m_NavMesh.slope) = (true, 0.5f, 8, 45);
        m_NavMesh.enabled = true;
        UpdateNavMesh(false);
    }

    public override void Start() => StartTask(KeepUp());

    /// <summary>Each new mesh lets every soldier look for his way anew, so it is built only when something has changed.</summary>
    System.Collections.IEnumerator KeepUp()
    {
        while (true)
        {
            yield return Wait.Until(() => m_IsOld);
            UpdateNavMesh(true);
            yield return m_Operation;
        }
    }

    /// <summary>The ground has changed.</summary>
    public void Refresh() => m_IsOld = true;

    public void UpdateNavMesh(bool asyncUpdate)
    {
        m_IsOld = false;
        Bounds box = QuantizedBounds();
        (m_NavMesh.center, m_NavMesh.size) = (box.center - transform.position, box.size);
        if (asyncUpdate) m_Operation = m_NavMesh.BuildInBackground();
        else m_NavMesh.Build();
    }

    /// <summary>It moves in steps, so that a slow object does not change the ground each time.</summary>
    public Bounds QuantizedBounds() => new(Quantize(m_Tracked.position, m_Size * 0.1f), m_Size);

    public static Vector3 Quantize(Vector3 v, Vector3 quant) =>
        new(quant.x * MathF.Floor(v.x / quant.x), quant.y * MathF.Floor(v.y / quant.y), quant.z * MathF.Floor(v.z / quant.z));

    public override void OnDisable()
    {
        if (m_NavMesh != null) m_NavMesh.enabled = false;
    }
}
