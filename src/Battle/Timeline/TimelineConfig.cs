/// <summary>Settings of a clip behaviour in a file of their own.</summary>
public class TimelineConfig<T> : DataAsset
{
    public T config;
}
