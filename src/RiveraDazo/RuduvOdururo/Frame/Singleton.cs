/*
 * Passes LazySingleton on unchanged; T must be a class with a parameterless constructor.
 */
namespace RuduvOdururoEnter;

public class Singleton<T> : RiveraDazo.Kits.LazySingleton<T> where T : class, new();
