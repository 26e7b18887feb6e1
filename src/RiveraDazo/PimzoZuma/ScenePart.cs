using RiveraDazo.Kits;

namespace vuskPimzoZadiEnter;

/// <summary>There is one in the scene.</summary>
public abstract class ScenePart<T> : LevelPart<T> where T : ScenePart<T>
{
    public static T instance => Instance;
}
