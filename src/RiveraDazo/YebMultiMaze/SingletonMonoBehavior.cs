/*
 * Brings the kit's singleton into this namespace and narrows T to classes derived from this one.
 */
namespace YebMultiMaze;

public abstract class SingletonMonoBehavior<T> : RiveraDazo.Kits.SingletonMonoBehavior<T> where T : SingletonMonoBehavior<T>;
