/*
 * Puts the shared class into this namespace, marked as serializable.
 */
namespace ZizedOzoziru.QoppCore;

[Serializable]
public class AssetResource : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AssetResource;
