/*
 * Gives the kit's pool container a name in this namespace and adds nothing.
 */
namespace YebMultiMaze;

public class ObjectPoolContainer<T> : RiveraDazo.Kits.Vorrik.VorqObjectPoolContainer<T>;
