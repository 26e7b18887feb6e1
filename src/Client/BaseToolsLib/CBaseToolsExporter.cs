/*
 * Makes a new library object at each call, typed as its interface.
 */
namespace basetools;

public static class CBaseToolsExporter
{
    public static IBaseToolsLib CreateBaseToolsLib() => new CBaseToolsLib();
}
