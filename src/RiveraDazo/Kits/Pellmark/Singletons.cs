/*
 * Passing itself as TSelf gives it a dictionary of its own.
 */
namespace Pellmark.Comp;

public abstract class Singletons : RiveraDazo.Kits.Pellmark.NamedComponents<Singletons>;
