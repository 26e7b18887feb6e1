/*
 * Gives CombinedShifts one shared instance, made on first use and then kept.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace ZizedOzoziru.QoppCore;

public class RandomCreator : CombinedShifts
{
    static RandomCreator s_instance;

    public static RandomCreator Instance => s_instance ??= new RandomCreator();
}
