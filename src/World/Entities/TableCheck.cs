/// <summary>Refuses a frame's work when a table is shorter than the number of rows that the scripts name, and says so once.</summary>
sealed class TableCheck(SystemBase system)
{
    readonly HashSet<string> told = new();

    public bool Holds(string name, ScriptSlots table, long needed)
    {
        if (table.count >= needed) return true;
        if (told.Add(name)) Log.Error(system.GetType().Name + ": the table '" + name + "' has room for " + table.count + " values and needs " + needed + "; nothing is done until it fits");
        return false;
    }
}
