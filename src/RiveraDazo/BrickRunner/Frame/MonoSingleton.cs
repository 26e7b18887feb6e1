/*
 * Narrows the kit's NewestSingleton to components, as a base for this game's managers.
 */
namespace BrickRunnerEnter;

public abstract class MonoSingleton<T> : RiveraDazo.Kits.NewestSingleton<T> where T : Component;
