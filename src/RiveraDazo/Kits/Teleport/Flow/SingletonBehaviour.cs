namespace RiveraDazo.Kits.Teleport;

/// <summary>The first living component of its class. Later ones stay and count as soon as it is destroyed.</summary>
public abstract class SingletonBehaviour<T> : Component where T : SingletonBehaviour<T>
{
    public static T Instance { get; set; }

    public override void Awake()
    {
        if (Instance == null) Instance = (T)this;
    }
}
