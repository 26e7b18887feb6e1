namespace YebMultiMaze;

/// <summary>Made on first use; survives scene changes and the closing of the game.</summary>
public abstract class SingletonMonoBehaviorAutoCreateNoDestroy<T> : SingletonMonoBehaviorNoDestroy<T> where T : SingletonMonoBehaviorAutoCreateNoDestroy<T>
{
    public static new T Instance
    {
        get
        {
            if (s_instance == null) SingletonGameObject.GetObject().AddComponent<T>();
            return s_instance;
        }
    }
}
