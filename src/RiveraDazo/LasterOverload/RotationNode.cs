namespace RiveraDazo.LasterOverload;

/// <summary>A node that turns by a quarter when it is tapped.</summary>
public class RotationNode : BaseNode
{
    public bool Clockwise = true;
    public SoundSource turnAudio;
    bool rotating;

    /// <summary>Degrees a second.</summary>
    public float rotateSpeed = 90;
    float remainRotating;

    /// <summary>The link points as they were when the turn began: beams hold on to them until it is over.</summary>
    Vector3[] cachePoints = [];

    public bool Rotating => rotating;
    public float RotateSpeed => rotateSpeed;

    public void DoRotate(ref GameData gameData)
    {
        if (rotating) return;
        rotating = true;
        remainRotating += 90;
        if (turnAudio != null)
        {
            turnAudio.volume = LasterOverloadEnter.Enter.effectvolum;
            turnAudio.Play();
        }
        OnRotate(ref gameData);
    }

    public virtual void OnRotate(ref GameData gameData) => cachePoints = Array.ConvertAll(linkPoints, static p => p.position);

    public override void UpdateInternal(ref GameData gameData)
    {
        if (!rotating) return;
        float before = remainRotating;
        remainRotating = Math.Max(0, before - gameData.deltaTime * rotateSpeed);
        float step = before - remainRotating;
        if (step > 0) transform.localEulerAngles += new Vector3(0, 0, Clockwise ? -step : step);
        else rotating = false;
    }

    public override Vector3 GetNearestLinkPoint(Vector3 point)
    {
        if (!rotating) return base.GetNearestLinkPoint(point);
        Vector3 nearest = transform.position;
        float least = float.PositiveInfinity;
        foreach (Vector3 one in cachePoints) Nearer(one, point, ref nearest, ref least);
        return nearest;
    }

    /// <summary>Sends a beam; where there is no node, it runs out into the board.</summary>
    protected void Send(Vector3 way, float factor, List<Link> linkers, ref GameData gameData)
    {
        if (CheckLink(DirectionUtil.GetApproximateDirection(way), linkers, factor, ref gameData) != null) return;
        Vector3 end = transform.position + way * LasterOverloadGame.BaseLineLength;
        linkers.Add(new Link { from = FreeEndStart(end), to = end, factor = factor, fromNode = this });
    }

    protected virtual Vector3 FreeEndStart(Vector3 end) => GetNearestLinkPoint(end);

    public override void OnGameReset(ref GameData gameData)
    {
        base.OnGameReset(ref gameData);
        remainRotating = 0;
        rotating = false;
    }
}
