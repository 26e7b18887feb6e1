/// <summary>For the scripts' own checks: whole numbers and others in the same table.</summary>
public class LuaTestIntDoubleUsage
{
    public LuaArrAccess Table;

    public void PinTable(LuaArrAccess t)
    {
        // Step1 writes through this field, so a table has to be pinned before it is called.
        Table = t;
        Log.Info("Table.GetArrayCapacity()=" + t.GetArrayCapacity());
        Log.Info("Table.GetInt(1)=" + t.GetInt(1));
        Log.Info("Table.GetDouble(1)=" + t.GetDouble(1));
        Log.Info("Table.GetDouble(123)=" + t.GetDouble(123));
        Log.Info("Table.GetInt(123)=" + t.GetInt(123));
        // The reads above come first, so they log what the script stored and not these values.
        t.SetDouble(1, 99999.5);
        t.SetInt(123, 123);
    }

    public void Step1() => Table.SetDouble(124, 31222);
    public void Step2() { }
    public bool DoubleEqual(double a, double b) => Math.Abs(a - b) < 0.00001;
}
