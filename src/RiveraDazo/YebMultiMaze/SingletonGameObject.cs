/*
 * Looks the shared carrier up by name at each call and keeps no reference, so a destroyed one is
 * replaced on the next request.
 */
namespace YebMultiMaze;

/// <summary>Carries the components that make themselves on first use.</summary>
public static class SingletonGameObject
{
    const string Name = "SingletonObject";

    public static GameObject GetObject()
    {
        GameObject found = GameObject.Find(Name);
        return found != null ? found : new GameObject(Name);
    }

    public static void DestroyObject()
    {
        // Components of other singletons on the carrier go with it.
        GameObject found = GameObject.Find(Name);
        if (found != null) DestroyNow(found);
    }
}
