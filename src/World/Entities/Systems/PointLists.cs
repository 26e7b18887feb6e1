/// <summary>What each batch of points has found: up to sixteen records a batch, so that no two threads share a list.</summary>
sealed class PointLists(int batches) : IDisposable
{
    public readonly NativeArray<FilterWord> records = new(batches * NearestPoints.Most);
    public readonly NativeArray<int> counts = new(batches);

    public void Dispose()
    {
        records.Dispose();
        counts.Dispose();
    }
}
