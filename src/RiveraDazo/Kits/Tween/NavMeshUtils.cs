namespace RiveraDazo.Kits.Tweening;

public class NavMeshUtils : Component
{
    const int Tries = 30;

    /// <summary>Looks for a place to walk on, somewhere around a point. Without one the result is the origin.</summary>
    public static bool RandomPoint(Vector3 center, float range, out Vector3 result)
    {
        for (int i = 0; i < Tries; i++)
            if (Navigation.Nearest(center + Chance.insideUnitSphere * range, out result, 1)) return true;
        result = default;
        return false;
    }
}
