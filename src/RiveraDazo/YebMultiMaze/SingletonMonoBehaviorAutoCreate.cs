/*
 * Adds the component to the shared carrier when Instance finds none, also after a release.
 */
namespace YebMultiMaze;

/// <summary>Made on first use; goes with the scene.</summary>
public abstract class SingletonMonoBehaviorAutoCreate<T> : SingletonMonoBehavior<T> where T : SingletonMonoBehaviorAutoCreate<T>
{
    public static new T Instance
    {
        get
        {
            // The result of AddComponent is dropped, so s_instance has to be set while the
            // component is being added.
            if (s_instance == null) SingletonGameObject.GetObject().AddComponent<T>();
            return s_instance;
        }
    }

    public static void ReleaseInstance()
    {
        // Only the component goes; the carrier stays for the others.
        if (s_instance != null) Destroy(s_instance);
        s_instance = null;
    }
}
