/*
 * Selects which scene GameSettings.mapScene names: "main", "map" or "grid".
 */
namespace ZAZIzeves.Scripts.Scriptables;

public enum MapTypes { NoMap, ScrollingsMap, GridLevels }
