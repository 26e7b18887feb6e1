/*
 * Passes T on to the kit's lazy singleton; T needs a parameterless constructor.
 */
namespace DovoriDozezoriEnter;

public class DovoriDozezoriSingleton<T> : RiveraDazo.Kits.LazySingleton<T> where T : class, new();
