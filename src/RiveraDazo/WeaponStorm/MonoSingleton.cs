/*
 * Gives this namespace the launch kit's singleton base under a local name.
 */
namespace WeaponStormEnter;

public abstract class MonoSingleton<T> : RiveraDazo.Kits.Launch.MonoSingleton<T> where T : MonoSingleton<T>;
