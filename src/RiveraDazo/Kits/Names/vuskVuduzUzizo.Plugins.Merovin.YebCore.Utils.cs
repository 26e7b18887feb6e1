// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

public class ObjectPool<T>(System.Func<T> func, int initPoolSize) : RiveraDazo.Kits.ObjectPool<T>(func, initPoolSize);

public class ObjectPoolStatic<T> : RiveraDazo.Kits.ObjectPoolStatic<T> where T : new();

public class ListPoolStatic<T> : RiveraDazo.Kits.ListPoolStatic<T>;

public class DictionaryPoolStatic<K, V> : RiveraDazo.Kits.DictionaryPoolStatic<K, V>;
