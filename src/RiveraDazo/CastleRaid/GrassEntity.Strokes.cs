namespace CastleRaid;

// What the finger does.
partial class GrassEntity
{
    /// <summary>A finger that moves less rests.</summary>
    const float LeastMove = 2;
    const int MostSegments = 5;

    /// <summary>The last two points of the stroke, on the screen.</summary>
    Vector2 firstDrawPoint, secondDrawPoint;
    bool isTwoPoints;

    /// <summary>The finger went down on the field, and not on a button.</summary>
    bool isStroke;

    /// <summary>What cannot be dug away.</summary>
    DrawThenArmyPlant[] plants = [];

    /// <summary>How far apart the samples of a stroke lie on the screen.</summary>
    public float radius = 20;

    public void OnDownDraw()
    {
        firstDrawPoint = Input.mousePosition;
        // A finger that was lifted over a button leaves the end of its stroke behind.
        isTwoPoints = false;
        plants = FindObjects<DrawThenArmyPlant>();
        Controller.trail.Begin();
        Dig(firstDrawPoint);
    }

    public void OnMoveDraw()
    {
        Vector2 now = Input.mousePosition;
        if (!isTwoPoints || Vector2.Distance(now, secondDrawPoint) <= LeastMove)
        {
            isTwoPoints = true;
            secondDrawPoint = now;
            return;
        }
        List<Vector2> samples = Samples(now);
        foreach (Vector2 sample in samples) Dig(sample);
        secondDrawPoint = now;
        firstDrawPoint = samples[^2];
    }

    public void OnUpDraw() => isTwoPoints = false;

    /// <summary>Along a curve, so that a quick stroke has no corners.</summary>
    List<Vector2> Samples(Vector2 now)
    {
        int segments = Math.Clamp((int)(Vector2.Distance(now, firstDrawPoint) / radius), 1, MostSegments);
        var samples = new List<Vector2> { secondDrawPoint };
        for (int k = 1; k < segments; k++)
        {
            float t = (float)k / segments;
            samples.Add(secondDrawPoint * ((1 - t) * (1 - t)) + firstDrawPoint * (2 * t * (1 - t)) + now * (t * t));
        }
        samples.Add(now);
        return samples;
    }

    void Dig(Vector2 screenPos)
    {
        Vector2 world = ToWorld(screenPos);
        if (!CheckPointInRect(world.x, world.y, (int)GrassGloabelSetting.DIG_RADIUS)) return;
        Controller.trail.Add(world);
        if (Array.Find(plants, plant => plant.Covers(world)).Exists(out DrawThenArmyPlant rock)) rock.Refuse(world, MainCamera.transform.position);
        DrawBrush(screenPos);
        CaculatePolygons(ConvertToColliderLocalPos(screenPos), (int)GrassGloabelSetting.DIG_RADIUS);
    }

    public void DrawBrush(Vector2 screenPos) =>
        CirclePixelQueue.Enqueue(new CirclePixelStruct { radius = (int)GrassGloabelSetting.DIGGRASS_RADIUS, pos = ConvertToBrushLocalPos(screenPos) });

    public Vector2 ConvertToColliderLocalPos(Vector2 screenPos) => ColliderRoot.InverseTransformPoint(ToWorld(screenPos));
    public Vector2 ConvertToBrushLocalPos(Vector2 screenPos) => BrushRoot.InverseTransformPoint(ToWorld(screenPos));
    Vector3 ToWorld(Vector2 screenPos) => MainCamera.ScreenToWorldPoint(screenPos);
}
