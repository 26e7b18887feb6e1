/*
 * Sorts the rows of RefSkin into one SkinGroup for each GameType and passes questions on to the
 * right group. RefSkin.cacheMap has to be filled before Init, because InitDic goes through it
 * once. Without a group, the getters answer with 0, null or an empty list, and UseSkin does
 * nothing.
 */
namespace StackLadderEnter;

/// <summary>What the rider and his ladder wear.</summary>
public class SkinMgr : Singleton<SkinMgr>
{
    public Dictionary<GameType, SkinGroup> skinDic = new();

    /// <summary>A skin's id divided by it names the kind of run.</summary>
    public int skinIDValue = 1000;

    public void Init() => InitDic();

    public void InitDic()
    {
        foreach (GameType type in Enum.GetValues<GameType>()) skinDic[type] = new SkinGroup(type);
        foreach (RefSkin row in RefSkin.cacheMap.Values)
        {
            // With 1000, whole-number division takes skin 3012 to type 3. A value of 0 puts all
            // rows under type 0, and -1 takes the negated id.
            int type = skinIDValue switch { -1 => -row.SkinId, 0 => 0, _ => row.SkinId / skinIDValue };
            // Rows whose type has no group are left out.
            skinDic.GetValueOrDefault((GameType)type)?.AddData(row);
        }
    }

    public void Clear() => skinDic.Clear();
    public void InitMsg() { }
    public void ClearMsg() { }

    public int GetCurUseSkin(GameType gameType, SkinType kind) => GetSkinGroup(gameType, kind)?.GetUseSkin(kind) ?? 0;
    /// <summary>
    /// The kind plays no part here, as one group holds all kinds.
    /// </summary>
    public SkinGroup GetSkinGroup(GameType gameType, SkinType kind) => skinDic.GetValueOrDefault(gameType);
    public void UseSkin(GameType gameType, SkinType kind, int id) => GetSkinGroup(gameType, kind)?.SetUseSkin(kind, id);
    public List<SkinInfo> GetSkinList(GameType gameType, SkinType kind) => GetSkinGroup(gameType, kind)?.skinDic.GetValueOrDefault(kind) ?? [];
    public int GetCost(GameType gameType, SkinType kind) => 1000 * ((GetSkinGroup(gameType, kind)?.GetBuyCount(kind) ?? 0) + 1);
}
