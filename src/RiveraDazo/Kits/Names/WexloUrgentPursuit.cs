// Shared classes under the names that this game knows them by.
using RiveraDazo.Kits;

namespace WexloUrgentPursuit;

public class Singleton<T> : LazySingleton<T> where T : class, new();
public class AIController : RiveraDazo.Kits.Pursuit.AIController;
public class PointManager : RiveraDazo.Kits.Pursuit.PointManager;
