using Ostrel.Script;

/// <summary>Forwards contacts that last to a script table, once a physics step. Each kind has a switch, all off at first.</summary>
[ScriptSlots]
public class PhysicsTriggerStay : Component
{
    public bool isOnTriggerStay, isOnTriggerStay2D, isOnCollisionStay, isOnCollisionStay2D;

    ScriptTable curLuaTable;

    // Kept: once found a function stays, also after another table is bound.
    Action<ScriptTable, Collider> fun_OnTriggerStay;
    Action<ScriptTable, Collider2D> fun_OnTriggerStay2D;
    Action<ScriptTable, Collision> fun_OnCollisionStay;
    Action<ScriptTable, Collision2D> fun_OnCollisionStay2D;

    /// <summary>Anything but a script table takes the present one away.</summary>
    public void BindLuaTable(object obj) => curLuaTable = obj as ScriptTable;

    public override void OnTriggerStay(Collider other) { if (isOnTriggerStay) Tell(ref fun_OnTriggerStay, "OnTriggerStay", other); }
    public override void OnTriggerStay2D(Collider2D other) { if (isOnTriggerStay2D) Tell(ref fun_OnTriggerStay2D, "OnTriggerStay2D", other); }
    public override void OnCollisionStay(Collision collision) { if (isOnCollisionStay) Tell(ref fun_OnCollisionStay, "OnCollisionStay", collision); }
    public override void OnCollisionStay2D(Collision2D collision) { if (isOnCollisionStay2D) Tell(ref fun_OnCollisionStay2D, "OnCollisionStay2D", collision); }

    void Tell<T>(ref Action<ScriptTable, T> function, string name, T other)
    {
        if (curLuaTable is not null) (function ??= curLuaTable.Function<Action<ScriptTable, T>>(name))?.Invoke(curLuaTable, other);
    }
}
