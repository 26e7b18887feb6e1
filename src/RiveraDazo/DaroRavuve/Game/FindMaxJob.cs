namespace vuskDaroRavuve.Scripts;

/// <summary>Finds the place farthest from the center, of equal ones the first.</summary>
public struct FindMaxJob : IJob
{
    public Vector3 center;
    public Vector3[] cropPostions;

    /// <summary>The answer.</summary>
    public int[] resIndex;

    public readonly void Run()
    {
        resIndex[0] = 0;
        for (int i = 1; i < cropPostions.Length; i++)
            if (Vector3.Distance(cropPostions[i], center) > Vector3.Distance(cropPostions[resIndex[0]], center)) resIndex[0] = i;
    }
}
