namespace ZivaraRurizuMiniGame;

/// <summary>A record that is kept in a file of its own.</summary>
[Serializable]
public abstract class Serializable;

/// <summary>Read at its first use, then kept.</summary>
[Serializable]
public abstract class Serializable<T> : Serializable where T : Serializable<T>, new()
{
    static T _instance;

    public static T instance => _instance ??= FileManager.Open<T>();

    public static void Save() => FileManager.Save(instance);
}
