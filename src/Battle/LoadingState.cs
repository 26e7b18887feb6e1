/*
 * Role moves through these in Load and Unload; IsLoaded accepts only Loaded.
 */
namespace Ostrel.Battle;

public enum LoadingState { Unloaded, Loading, Loaded }
