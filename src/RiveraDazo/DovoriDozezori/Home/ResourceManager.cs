namespace DovoriDozezoriEnter;

/// <summary>Assets by class and name.</summary>
public class ResourceManager : MonoSingleton<ResourceManager>
{
    public T GetResource<T>(string name) where T : EngineObject => null;
}
