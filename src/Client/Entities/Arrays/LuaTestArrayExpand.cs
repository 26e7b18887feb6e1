/// <summary>For the scripts' own checks: a table that grows between two uses.</summary>
public class LuaTestArrayExpand
{
    public LuaArrAccess Table;

    public void PinTable(LuaArrAccess t)
    {
        Table = t;
        t.GetArrayCapacity();
        t.SetInt(11, 321);
    }

    public void Check()
    {
        Table.GetInt(123);
        Table.GetInt(512);
        Log.Info("LuaTestArrayExpand is done");
    }
}
