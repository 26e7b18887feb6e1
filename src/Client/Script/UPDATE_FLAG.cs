namespace Ostrel.Script;

/// <summary>The phases that an object is registered for.</summary>
[Flags]
public enum UPDATE_FLAG
{
    UPDATE_FLAG_NON = 0,
    UPDATE_FLAG_UPDATE = 1,
    UPDATE_FLAG_FIXEDUPDATE = 2,
    UPDATE_FLAG_LATEDUPDATE = 4,
    UPDATE_FLAG_TYPE_MAX = 5,
}
