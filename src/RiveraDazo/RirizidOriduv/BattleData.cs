namespace RirizidOriduv;

/// <summary>What the player has reached: levels of hit points and speed, and coins.</summary>
public class BattleData : ISerializableData
{
    [Stored("_HpLV")] int _HpLV = 100;
    [Stored("_SpeedLV")] int _SpeedLV;
    [Stored("_diamond")] int _diamond;

    public int HpLV { get => _HpLV; set { _HpLV = value; IsDataDirty = true; } }
    public int SpeedLV { get => _SpeedLV; set { _SpeedLV = value; IsDataDirty = true; } }

    /// <summary>Coins.</summary>
    public int diamond => _diamond;

    public override int GetDataVersion() => 20220119;
    public override void Init() { }

    public int addDiamond(int count)
    {
        _diamond += count;
        IsDataDirty = true;
        return _diamond;
    }

    /// <summary>False, and nothing is taken, when there are not so many.</summary>
    public bool SubDiamond(int count)
    {
        if (_diamond < count) return false;
        addDiamond(-count);
        return true;
    }

    public override void OnDeserializeResult(bool isSuccess)
    {
        Log.Info(isSuccess ? "本地有数据,写入数据" : "本地无数据,初始化");
        if (isSuccess) return;
        (HpLV, SpeedLV, _diamond) = (1, 1, 100);
    }
}
