namespace vuskDaroRavuve.Scripts.Framework.Tools;

public static class ParabolaHelper
{
    /// <summary>Where something thrown will be, from physics step to physics step.</summary>
    public static Vector3[] GetPhysicsParabolaLine(Vector3 pos, Vector3 volocity, int pointCount)
    {
        var points = new Vector3[pointCount + 1];
        points[0] = pos;
        float dt = Clock.fixedDeltaTime;
        for (int i = 1; i <= pointCount; i++) points[i] = points[i - 1] + (volocity + Physics.gravity * (i * dt)) * dt;
        return points;
    }
}
