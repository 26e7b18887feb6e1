namespace StackLadderEnter;

public class RefSkin : RefBase
{
    public static readonly Dictionary<int, RefSkin> cacheMap = new();

    /// <summary>Its thousands name the kind of run.</summary>
    public int SkinId;
    public SkinType SkinType;
    public UnLockType UnLockType;

    /// <summary>A skin that is put on together with this one; 0 is none.</summary>
    public int OtherID;

    public override string GetFirstKeyName() => nameof(SkinId);

    public override void LoadByLine(Dictionary<string, string> _value, int _line)
    {
        base.LoadByLine(_value, _line);
        SkinId = GetInt(nameof(SkinId));
        SkinType = (SkinType)GetEnum(nameof(SkinType), typeof(SkinType));
        UnLockType = (UnLockType)GetEnum(nameof(UnLockType), typeof(UnLockType));
        OtherID = GetInt(nameof(OtherID));
    }

    public static RefSkin GetRef(int id)
    {
        if (cacheMap.TryGetValue(id, out RefSkin found)) return found;
        Log.Error("error RefSkin key:" + id);
        return null;
    }
}
