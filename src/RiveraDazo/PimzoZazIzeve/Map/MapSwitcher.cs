/*
 * Turns the flag of an asset into a scene name.
 */
namespace ZAZIzeves.Scripts.StaticMap;

public class MapSwitcher : DataAsset
{
    public bool staticMap;

    public string GetSceneName() => staticMap ? "gameStatic" : "game";
}
