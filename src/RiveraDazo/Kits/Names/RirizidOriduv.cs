// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace RirizidOriduv;

public class Singleton<T> : LazySingleton<T> where T : class, new();

public class TestEditEnter : TestPanel;

public interface IData : RiveraDazo.Kits.IData;

public class DataPool : DataPool<DataPool>;
