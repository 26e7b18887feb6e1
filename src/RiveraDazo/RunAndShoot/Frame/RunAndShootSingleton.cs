using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>The base of this game's entry, under the name that scripts know.</summary>
public abstract class RunAndShootSingleton<T> : GameEntry<T> where T : class, new();
