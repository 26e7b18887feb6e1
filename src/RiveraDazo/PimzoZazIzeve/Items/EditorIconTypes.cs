/*
 * Gives IconEditor its choices for secondClick, with None as the default.
 */
namespace ZAZIzeves.Scripts.Items;

public enum EditorIconTypes { None, Layered, Rotatable }
