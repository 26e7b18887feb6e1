/*
 * Adds nothing to LazySingleton but its constraint: T needs a public parameterless constructor.
 */
using RiveraDazo.Kits;

namespace DriftPark;

public class DriftParkSingleton<T> : LazySingleton<T> where T : class, new();
