// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace TransRun;

public class Singleton<T> : LazySingleton<T> where T : class, new();

public class CsvUtil : CsvUtil<PublicFields>;

public class PrefabPoolManager : PrefabPoolManager<PrefabPoolManager>;

/// <summary>
/// Constructors are not inherited, so this one hands both arguments on unchanged.
/// </summary>
public class ObjectPool<T>(System.Func<T> func, int initPoolSize) : RiveraDazo.Kits.ObjectPool<T>(func, initPoolSize);

/// <summary>
/// T needs a constructor without parameters, whereas ObjectPool is given a func and asks nothing of
/// its T.
/// </summary>
public class ObjectPoolStatic<T> : RiveraDazo.Kits.ObjectPoolStatic<T> where T : new();

public class ListPoolStatic<T> : RiveraDazo.Kits.ListPoolStatic<T>;

public class DictionaryPoolStatic<K, V> : RiveraDazo.Kits.DictionaryPoolStatic<K, V>;

public interface IStatic : RiveraDazo.Kits.IStatic;
