namespace Engine;

/// <summary>Told when a transform's world pose may have changed; told again only after somebody read the new pose.</summary>
interface IMoveWatcher
{
    void Moved(Transform transform);

    /// <summary>The transform is destroyed.</summary>
    void Ended() { }
}
