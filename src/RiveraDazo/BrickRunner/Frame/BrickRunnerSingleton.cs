/*
 * Binds the kit's lazy singleton to this game; T needs a public parameterless constructor.
 */
namespace BrickRunnerEnter;

public class BrickRunnerSingleton<T> : RiveraDazo.Kits.LazySingleton<T> where T : class, new();
