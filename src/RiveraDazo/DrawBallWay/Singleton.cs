using RiveraDazo.Kits;

namespace DrawBallWay;

/// <summary>Made at its first use and kept.</summary>
public class Singleton<T> : LazySingleton<T> where T : class, new();
