/// <summary>For the scripts' own checks: an access whose element 123 is written.</summary>
public class LuaTestBasicExample
{
    public LuaArrAccess Table;

    public void Example(LuaArrAccess t)
    {
        Table = t;
        t.SetDouble(123, 123.5);
        t.GetInt(1);
    }
}
