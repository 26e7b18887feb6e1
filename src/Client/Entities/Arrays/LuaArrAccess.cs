/// <summary>
/// The array part of a script's table, read and written in place. The script keeps the table alive until it calls
/// <see cref="OnGC"/>, and must not let its array part grow while a job works on it.
/// </summary>
public class LuaArrAccess
{
    /// <summary>Of the table that was pinned last.</summary>
    internal int tableNumber;

    public override string ToString() => "LuaArrAccess Unknown Type";
    public virtual void OnPin(nint table) { }
    public virtual void OnGC() { }
    public virtual void AutoDetectArch() { }
    public virtual bool IsValid() => false;
    public virtual int GetArrayCapacity() => 0;

    /// <summary>Bytes from one element to the next.</summary>
    public virtual int GetStrideSize() => 0;

    /// <summary>It moves when the table grows: ask again before each use.</summary>
    public virtual nint GetArrayPtr() => 0;

    // Indices are those of the script: t[k].
    public virtual int GetInt(int index) => 0;
    public virtual void SetInt(int index, int value) { }
    public virtual double GetDouble(int index) => 0;
    public virtual void SetDouble(int index, double value) { }
}
