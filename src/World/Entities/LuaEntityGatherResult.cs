using System.Numerics;

/// <summary>Lists the marked rows in a table of the scripts: their number first, then the rows in ascending order.</summary>
public struct LuaEntityGatherResult : IJob, IDisposable
{
    public NativeArray<ulong> Words;
    public ScriptSlots ResultTable;
    public int Length;

    public readonly unsafe void Run()
    {
        if (Length == 0) return;
        int count = 0;
        for (int word = 0; word < Words.length && count < Length - 1; word++)
            for (ulong left = Words.pointer[word]; left != 0 && count < Length - 1; left &= left - 1)
            {
                ScriptSlots table = ResultTable;
                table[++count] = word * 64 + BitOperations.TrailingZeroCount(left) + 1;
            }
        ScriptSlots queue = ResultTable;
        queue[0] = count;
    }

    public readonly void Dispose() => Words.Dispose();

    internal static void Empty(LuaArrAccess queue)
    {
        var table = new ScriptSlots(queue);
        if (table.count > 0) table[0] = 0;
    }

    /// <param name="words">Freed when it has run.</param>
    /// <param name="queue">Written.</param>
    /// <param name="after">What marks the rows.</param>
    internal static JobHandle Schedule(NativeArray<ulong> words, LuaArrAccess queue, JobHandle after)
    {
        var table = new ScriptSlots(queue);
        return Jobs.Schedule(new LuaEntityGatherResult { Words = words, ResultTable = table, Length = table.count }, after);
    }
}
