namespace Gallery;

/// <summary>
/// A small scene that shows one thing the engine can do. It builds itself, runs without a window in tests, and opens in
/// one with <c>./play --demo NAME</c>, where the name is the class's.
/// </summary>
public abstract class Demo : Component
{
    /// <summary>Builds the scene.</summary>
    public abstract override void Start();

    /// <summary>Starts a demo in the running host.</summary>
    public static T Open<T>() where T : Demo => new GameObject(typeof(T).Name).AddComponent<T>();
}
