namespace RirizidOriduv;

/// <summary>What a guard sees: a flat fan of rays, which is drawn on the ground as far as they reach. It opens along x.</summary>
public class ConeOfSight : Component
{
    const int BUFFER_SIZE = 256;

    static readonly int reaches = PropertyName.Id("_SightDepthBuffer"), opening = PropertyName.Id("_SightAngle"), fallen = PropertyName.Id("_Fallen");

    public Material CloneMat;

    /// <summary>Shown while he looks at one who lies on the ground.</summary>
    public GameObject found;

    /// <summary>In degrees.</summary>
    public float SightAngle = 60;
    public float MaxDistance = 8;

    /// <summary>How far each ray comes, as a share of the distance; -1 where nothing is in its way.</summary>
    readonly float[] m_aDepthBuffer = new float[BUFFER_SIZE];
    Material m_ConeOfSightMat;

    public override void Start()
    {
        m_ConeOfSightMat = GetComponent<MeshRenderer>().material;
        m_ConeOfSightMat.CopyFrom(CloneMat);
        // Guards look only once the player may move, but he has to see before where.
        UpdateViewDepthBuffer();
    }

    public override void OnDisable()
    {
        if (found != null) found.SetActive(false);
    }

    /// <summary>The first one upward with this name, the child itself included.</summary>
    public Transform FindFunc(Transform child, string targetName)
    {
        while (child != null && child.name != targetName) child = child.parent;
        return child;
    }

    /// <param name="angle">In radians, from x to z.</param>
    public static Vector3 GetVector(float angle, float dist) => new(MathF.Cos(angle) * dist, 0, MathF.Sin(angle) * dist);

    /// <summary>Looks, and returns the player, the hips of a body, or none.</summary>
    public GameObject UpdateViewDepthBuffer()
    {
        GameObject seen = null;
        float yaw = transform.eulerAngles.y;
        Vector3 eye = transform.position + new Vector3(0, 0.5f, 0);
        int layers = LayerMask.GetMask("L12", "L13", "L14", "L15");
        for (int k = 0; k < BUFFER_SIZE; k++)
        {
            float angle = -(yaw - SightAngle * 0.5f + k * SightAngle / BUFFER_SIZE) * MathF.PI / 180;
            m_aDepthBuffer[k] = -1;
            if (!Physics.Raycast(eye, GetVector(angle, 1), out RayHit hit, MaxDistance, layers)) continue;
            string name = hit.collider.name;
            if (name.Contains("Enemy")) continue;
            if (name == "Character") seen = hit.collider.gameObject;
            else if (!name.Contains("mixamorig")) m_aDepthBuffer[k] = hit.distance / MaxDistance;
            else if (FindFunc(hit.collider.transform, Ragdoll.Hips).Exists(out Transform hips) && !hips.parent.name.Contains("Character")) seen = hips.gameObject;
        }
        bool isFallen = seen != null && seen.name == Ragdoll.Hips;
        found.SetActive(isFallen);
        m_ConeOfSightMat.SetFloat(fallen, isFallen ? 1 : 0);
        m_ConeOfSightMat.SetFloat(opening, SightAngle);
        m_ConeOfSightMat.SetFloatArray(reaches, m_aDepthBuffer);
        m_ConeOfSightMat.color = seen != null ? Color.red : Color.white;
        return seen;
    }
}
