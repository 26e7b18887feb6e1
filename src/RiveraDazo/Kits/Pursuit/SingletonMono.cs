namespace RiveraDazo.Kits.Pursuit;

/// <summary>A part of the level, under two names.</summary>
public abstract class SingletonMono<T> : LevelPart<T> where T : SingletonMono<T>
{
    public static T instance => Instance;
}
