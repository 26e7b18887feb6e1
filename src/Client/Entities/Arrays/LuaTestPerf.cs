/// <summary>For the scripts' own checks: many writes and reads.</summary>
public class LuaTestPerf
{
    public LuaArrAccess Table;

    public void PinTable(LuaArrAccess t) => Table = t;

    public void Step1(int n)
    {
        for (int k = 1; k < n; k++)
        {
            Table.SetInt(k, k);
            if (Table is LuaJitArrAccess fast) fast.GetIntFast(k);
            else Table.GetInt(k);
        }
    }
}
