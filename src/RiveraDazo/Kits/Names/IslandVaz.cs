// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace IslandVaz;

public class Singleton<T> : LazySingleton<T> where T : class, new();

public class CsvUtil : CsvUtil<AllFields>;

public class StaticPool : StaticPool<StaticPool>;

public class PrefabPoolManager : PrefabPoolManager<PrefabPoolManager>
{
    protected override bool delaysOnObject => true;
}

public interface IStatic : RiveraDazo.Kits.IStatic;
