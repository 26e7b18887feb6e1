/*
 * Hands the bundle's name to the shared class and adds nothing.
 */
namespace ZizedOzoziru.QoppCore;

public class AssetBundleInfo(string abName) : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AssetBundleInfo(abName);
