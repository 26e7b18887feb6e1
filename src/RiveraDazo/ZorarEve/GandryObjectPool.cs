/*
 * Closes the kit's generic pool over ObjectPoolKey and adds nothing.
 */
namespace ZorarEve;

public class GandryObjectPool : RiveraDazo.Kits.Gandry.GandryObjectPool<ObjectPoolKey>;
