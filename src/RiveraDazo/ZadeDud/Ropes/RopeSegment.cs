namespace RiveraDazo.ZadeDud;

/// <summary>A point of a rope.</summary>
public struct RopeSegment(Vector2 pos)
{
    public Vector2 posNow = pos, posOld = pos;
}
