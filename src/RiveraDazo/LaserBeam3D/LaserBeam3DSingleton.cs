/*
 * Passes LazySingleton on unchanged; T must be a class with a public constructor that takes
 * nothing.
 */
using RiveraDazo.Kits;

namespace LaserBeam3D;

public class LaserBeam3DSingleton<T> : LazySingleton<T> where T : class, new();
