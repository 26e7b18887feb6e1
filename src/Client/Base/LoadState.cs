/*
 * Names the stages of a load; NONE is the default.
 */
namespace Ostrel.Base;

public enum LoadState { NONE, LOADING, LOADED, LOADFAILED, STOP }
