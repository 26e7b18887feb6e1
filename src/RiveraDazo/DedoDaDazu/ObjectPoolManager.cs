/*
 * Binds the kit's generic pool to this game, with strings as keys.
 */
using RiveraDazo.Kits.Gandry;

namespace DedoDaDazu;

public class ObjectPoolManager : ObjectPoolManager<ObjectPoolManager, GandryObjectPool, string, GandryCopy>;
