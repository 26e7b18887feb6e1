// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace RunAndShootEnter;

public class RunAndShootSingleton<T> : LazySingleton<T> where T : class, new();
