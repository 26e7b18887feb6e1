namespace ZivaraRurizuMiniGame;

/// <summary>Settings that lie in the resources under the name of their class.</summary>
public abstract class ScriptableSingleton<T> : DataAsset where T : ScriptableSingleton<T>, new()
{
    static T _instance;

    public static T instance
    {
        get
        {
            if (_instance == null) _instance = Resources.Load<T>(typeof(T).Name);
            return _instance;
        }
    }
}
