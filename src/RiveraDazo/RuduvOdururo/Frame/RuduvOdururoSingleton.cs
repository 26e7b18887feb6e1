/*
 * Passes LazySingleton on unchanged; T must be a class with a parameterless constructor.
 */
namespace RuduvOdururoEnter;

public class RuduvOdururoSingleton<T> : RiveraDazo.Kits.LazySingleton<T> where T : class, new();
