/*
 * Gives the shared attribute a name in this namespace and passes its type on.
 */
namespace ZizedOzoziru.QoppCore;

public class MonoPInvokeCallbackAttribute(Type type) : vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.MonoPInvokeCallbackAttribute(type);
