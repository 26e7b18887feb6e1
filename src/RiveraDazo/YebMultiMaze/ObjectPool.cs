using RiveraDazo.Kits.Vorrik;

namespace YebMultiMaze;

public class ObjectPool<T>(Func<T> factoryFunc, int initialSize) : VorqObjectPool<T>(factoryFunc, initialSize);
