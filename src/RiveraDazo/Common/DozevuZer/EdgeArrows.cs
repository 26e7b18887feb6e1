namespace vusk.DozevuZer;

/// <summary>Arrows at the edge of an area that point from its middle to things out of sight. Near directions share an arrow.</summary>
public class EdgeArrows
{
    /// <summary>The arrows' share of the way to the edge.</summary>
    const float Inside = 0.88f;
    const float ToRadians = 0.017453292f;

    readonly Dictionary<int, List<float>> angleTempDic = new();
    readonly float upLength, downLength, hLength;
    readonly Vector3 cameraSeeDir;

    /// <param name="camera">What lies before it gets an arrow at the top.</param>
    public EdgeArrows(Rectangle area, Camera camera)
    {
        Vector2 halfScreenSize = area.rect.size / 2;
        upLength = downLength = Inside * halfScreenSize.y;
        hLength = Inside * halfScreenSize.x;
        cameraSeeDir = Vector3.ProjectOnPlane(camera.transform.forward, Vector3.up);
    }

    /// <param name="things">Where they are.</param>
    /// <param name="angleStep">Directions within so many degrees share an arrow.</param>
    /// <param name="angleOffset">Added to the turn of each arrow: 180 for a picture that points up.</param>
    public void Point(Vector3 from, IEnumerable<Vector3> things, Transform arrowParent, Transform arrowTmp, int angleStep, float angleOffset)
    {
        angleTempDic.Clear();
        foreach (Vector3 thing in things)
        {
            float angleDeg = OnScreen(Vector3.ProjectOnPlane(thing - from, Vector3.up));
            int key = (int)MathF.Ceiling(angleDeg) / angleStep * angleStep;
            if (!angleTempDic.TryGetValue(key, out List<float> together)) angleTempDic[key] = together = new();
            together.Add(angleDeg);
        }
        List<int> keys = angleTempDic.Keys.ToList();
        PoolTool.TransformChildLoop(arrowParent, keys.Count, (arrow, i) => Place((Rectangle)arrow, angleTempDic[keys[i]].Average(), keys[i] + 90 + angleOffset), arrowTmp);
    }

    /// <summary>Degrees from the right, against the clock.</summary>
    float OnScreen(Vector3 dir)
    {
        float angleDeg = (Vector3.SignedAngle(cameraSeeDir, dir, Vector3.down) - 90 + 180) % 360;
        return angleDeg > 180 ? angleDeg - 360 : angleDeg < -180 ? angleDeg + 360 : angleDeg;
    }

    void Place(Rectangle arrow, float angleDeg, float turn)
    {
        float radians = angleDeg * ToRadians;
        arrow.anchoredPosition = ToEdge(angleDeg) * new Vector2(MathF.Cos(radians), MathF.Sin(radians));
        arrow.localEulerAngles = new Vector3(0, 0, turn);
    }

    /// <summary>How far the area reaches in a direction.</summary>
    float ToEdge(float angleDeg)
    {
        float upright = angleDeg > 0 ? upLength : downLength, side = MathF.Abs(angleDeg);
        if (side is 0 or 180) return hLength;
        if (side == 90) return upright;
        if (side > 90) side = 180 - side;
        return Math.Min(hLength / MathF.Cos(side * ToRadians), upright / MathF.Sin(side * ToRadians));
    }
}
