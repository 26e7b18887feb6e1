namespace Ostrel.Script;

/// <summary>The object manager's lists, one for each phase of a frame.</summary>
public enum TRIGGER_TYPE
{
    TRIGGER_TYPE_NON = 0,
    TRIGGER_TYPE_UPDATE = 0,
    TRIGGER_TYPE_FIXEDUPDATE = 1,
    TRIGGER_TYPE_LATEDUPDATE = 2,
    TRIGGER_TYPE_TYPE_MAX = 3,
}
