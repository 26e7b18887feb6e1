/*
 * Offers the shared EnumFlags under this namespace, with nothing added.
 */
namespace ZizedOzoziru.QoppCore;

public class EnumFlags : vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils.EnumFlags;
