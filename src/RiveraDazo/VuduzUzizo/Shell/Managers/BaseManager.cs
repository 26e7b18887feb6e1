namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>One instance of each manager, made when it is first asked for. Those that end empty their slot.</summary>
public class BaseManager<T> where T : class, new()
{
    public static T _Instance;

    public static T Instance
    {
        get => _Instance ??= new T();
        set => _Instance = value;
    }
}
