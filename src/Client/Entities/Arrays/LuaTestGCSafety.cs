/// <summary>For the scripts' own checks: a table that the scripts let go.</summary>
public class LuaTestGCSafety
{
    public LuaArrAccess Table;

    public void PinTable(LuaArrAccess t)
    {
        Table = t;
        Log.Info("PinTable" + t);
    }

    public void Check() => Log.Info("LuaTestGCSafety is done");
}
