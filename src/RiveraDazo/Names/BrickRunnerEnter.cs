// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace BrickRunnerEnter;

public class BrickRunnerSingleton<T> : LazySingleton<T> where T : class, new();
