/// <summary>Bends the world down with the distance from the camera. Shaders do it; this tells them how much.</summary>
public class CurveWorldControl : Component
{
    const string Keyword = "_CURVE_WORLD_ON";

    static CurveWorldControl _instance;

    public bool on;
    public float curveDepth = 0.005f, depthDivider = 0.1f;

    /// <summary>So far before the camera the world stays flat.</summary>
    public float zDistOffset;
    public Camera cam;
    bool _last_on = true;

    public static CurveWorldControl Instance => _instance;

    public override void Awake()
    {
        if (_instance != null)
        {
            Destroy(gameObject);
            return;
        }
        _instance = this;
        Persist(this);
    }

    public override void Start()
    {
        if (_instance != this) return; // One that is too many lives on to the end of its frame.
        if (cam == null) on = false;
        Switch();
    }

    void Switch()
    {
        if (on) Shader.EnableKeyword(Keyword);
        else Shader.DisableKeyword(Keyword);
        _last_on = on;
    }

    public override void Update()
    {
        if (_instance != this) return;
        if (cam == null) on = false;
        if (on != _last_on) Switch();
        if (!on) return;
        Shader.global.SetFloat("_Z_Dist_Offset", zDistOffset);
        Shader.global.SetFloat("_Curve_Depth", curveDepth);
        Shader.global.SetFloat("_Depth_Divider", depthDivider);
        Shader.global.SetVector("_Cam_Forward", cam.worldToCameraMatrix.GetColumn(2));
    }

    public override void OnDestroy()
    {
        if (_instance != this) return;
        _instance = null;
        Shader.DisableKeyword(Keyword);
    }

    /// <summary>Where a point stands in the bent world.</summary>
    public Vector3 WorldPosToCurveWorldPos(Vector3 positionWS)
    {
        if (cam == null || !on) return positionWS;
        Vector3 forward = cam.worldToCameraMatrix.GetColumn(2);
        float far = Math.Max(0, Vector3.Dot(cam.transform.position - positionWS, forward) - zDistOffset);
        return positionWS - new Vector3(0, far * far * (curveDepth * depthDivider), 0);
    }
}
