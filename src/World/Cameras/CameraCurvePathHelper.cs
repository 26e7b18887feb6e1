/// <summary>Keeps a camera on a smooth curve through a chain of points while its z changes.</summary>
public class CameraCurvePathHelper : Component
{
    public const int START_INDEX = 0, CURVE_POINT_NUM = 10;

    /// <summary>Points of a control list from one path point to the next.</summary>
    const int Segment = 3;

    /// <summary>Its children, in order, are the path's points. Their z must rise.</summary>
    public Transform pathRoot;
    public Transform tranCamera;
    [NotStored] public List<Vector3> listCtrlPoint = new(), listBezierCurve = new();

    /// <summary>Added to the height of every point.</summary>
    public float flagOffsetY = 6;

    /// <summary>From what the camera looks at on the curve to the camera.</summary>
    Vector3 _vec3FocusOffset;

    public override void Start() => Init();

    public void Init()
    {
        if (listCtrlPoint.Count == 0) GenerateControlPoint();
        CalculateFllowDistance();
    }

    public void GenerateControlPoint()
    {
        var points = new List<Vector3>();
        foreach (Transform point in pathRoot) points.Add(point.position + new Vector3(0, flagOffsetY, 0));
        listCtrlPoint = BezierCurveTool.GenerateBezier3ControlPoints(points);
    }

    public void CalculateFllowDistance()
    {
        if (tranCamera != null && listCtrlPoint.Count > 0)
        {
            float height = Math.Abs(tranCamera.position.y - listCtrlPoint[0].y);
            _vec3FocusOffset = -tranCamera.forward * (height / MathF.Sin(tranCamera.localEulerAngles.x * Maths.ToRadians));
        }
        Log.Info("-------------- CalculateFllowDistance _vec3FocusOffset " + _vec3FocusOffset);
    }

    public int GetCtrlPointIndex(float posZ)
    {
        int low = 0, high = listCtrlPoint.Count - 1;
        if (high < 0) return -1;
        if (posZ <= listCtrlPoint[0].z) return 0;
        if (posZ >= listCtrlPoint[high].z) return high;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (posZ < listCtrlPoint[middle].z) high = middle;
            else low = middle;
        }
        return low;
    }

    public Vector3 GetBezierCurvePos(float z)
    {
        if (listCtrlPoint.Count == 0) return Vector3.zero;
        int from = GetCtrlPointIndex(z) / Segment * Segment, to = Math.Min(from + Segment, listCtrlPoint.Count - 1);
        float share = Math.Clamp((z - listCtrlPoint[from].z) / Math.Max(0.001f, listCtrlPoint[to].z - listCtrlPoint[from].z), 0, 1);
        Vector3 place = BezierCurveTool.RecursiveBezier(listCtrlPoint, from, to, share);
        return new Vector3(place.x, place.y, z);
    }

    public Vector3 GetCameraPosByFocusZ(float z) => tranCamera == null ? Vector3.zero : GetBezierCurvePos(z) + _vec3FocusOffset;

    public void UpdateCameraPosByZ()
    {
        if (tranCamera != null && listCtrlPoint.Count > 0) tranCamera.position = GetCameraPosByFocusZ(tranCamera.position.z - _vec3FocusOffset.z);
    }

    public float GetCameraMoveMinZ() => listCtrlPoint.Count == 0 ? 0 : listCtrlPoint[0].z + _vec3FocusOffset.z;
    public float GetCameraMoveMaxZ() => listCtrlPoint.Count == 0 ? 0 : listCtrlPoint[^1].z + _vec3FocusOffset.z;
}
