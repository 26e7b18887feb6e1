/*
 * Adds only the serializable mark to the shared class it extends.
 */
namespace ZizedOzoziru.QoppCore;

[Serializable]
public class AssetInfo : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AssetInfo;
