/*
 * Binds the kit's generic pool manager to this game through GandryCopy and adds nothing itself.
 */
using RiveraDazo.Kits.Gandry;

namespace WexloShadowTrick;

public class ObjectPoolManager : ObjectPoolManager<ObjectPoolManager, GandryObjectPool, string, GandryCopy>;
