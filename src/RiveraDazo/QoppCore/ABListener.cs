/*
 * Gives the shared listener class a name in this namespace, unchanged.
 */
namespace ZizedOzoziru.QoppCore;

public class ABListener : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.ABListener;
