namespace BrickRunnerEnter;

/// <summary>An amount that could be paid out.</summary>
[Serializable]
public class WithdrawConfigs
{
    public int id;

    /// <summary>In yuan.</summary>
    public string balance = "";

    /// <summary>1: so many times only; else without a limit.</summary>
    public int type;

    /// <summary>Times that are left.</summary>
    public int residue;

    /// <summary>1: there are more tomorrow.</summary>
    public int daysUp;
}
