/*
 * Brings the kit's lasting singleton into this namespace, with T narrowed likewise.
 */
namespace YebMultiMaze;

public abstract class SingletonMonoBehaviorNoDestroy<T> : RiveraDazo.Kits.SingletonMonoBehaviorNoDestroy<T> where T : SingletonMonoBehaviorNoDestroy<T>;
