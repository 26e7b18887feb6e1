/*
 * Tracks the owned skins, the worn ones and the number of purchases for one GameType. AddData
 * fills skinDic row by row; worn ids and counts live in LocalSave, while each SkinInfo keeps its
 * own unlocked flag. A purchase asks CanBuy, then calls RandomBuy, which pays, counts, picks a
 * locked skin and puts it on through Unlock and SetUseSkin.
 */
namespace StackLadderEnter;

/// <summary>The skins of one kind of run: which the player has, which he wears, and what the next one costs.</summary>
public class SkinGroup(GameType gameType)
{
    public static string USE_SKIN_KEY = "_UseSkin", BUY_COUNT_KEY = "_BuyCount";

    const int Price = 2000;

    public GameType gameType = gameType;
    public Dictionary<SkinType, List<SkinInfo>> skinDic = new();

    /// <summary>
    /// Type 2, kind Item and USE_SKIN_KEY give "2_Item_UseSkin".
    /// </summary>
    string Key(SkinType kind, string end) => (int)gameType + "_" + kind + end;

    public void AddData(RefSkin row)
    {
        if (!skinDic.TryGetValue(row.SkinType, out List<SkinInfo> list)) skinDic[row.SkinType] = list = new();
        var skin = new SkinInfo(gameType, row);
        list.Add(skin);
        // Only a locked Item row with UnLockType None goes on: it is given for free and put on.
        // Once that is saved, later loads stop here and leave the player's choice alone.
        if (skin.IsUnlock || row.UnLockType != UnLockType.None || row.SkinType != SkinType.Item) return;
        skin.Unlock();
        SetUseSkin(SkinType.Item, row.SkinId);
    }

    public void SetUseSkin(SkinType kind, int id)
    {
        LocalSave.SetInt(Key(kind, USE_SKIN_KEY), id);
        // The linked skin is saved directly and not through SetUseSkin, so its own OtherID is not
        // followed and two skins that name each other cause no loop.
        int other = Find(kind, id)?.refSkin.OtherID ?? 0;
        if (other != 0 && RefSkin.GetRef(other) is { } linked) LocalSave.SetInt(Key(linked.SkinType, USE_SKIN_KEY), other);
        Send.SendMsg(SendType.UseSkinChange, gameType, kind, id);
    }

    SkinInfo Find(SkinType kind, int id) => skinDic.GetValueOrDefault(kind)?.Find(s => s.refSkin.SkinId == id);

    /// <summary>The first one when the one that was kept does not exist.</summary>
    public int GetUseSkin(SkinType kind)
    {
        SkinInfo worn = Find(kind, LocalSave.GetInt(Key(kind, USE_SKIN_KEY), 0)) ?? skinDic.GetValueOrDefault(kind)?.FirstOrDefault();
        return worn?.refSkin.SkinId ?? 0;
    }

    public int GetBuyCount(SkinType kind) => LocalSave.GetInt(Key(kind, BUY_COUNT_KEY), 0);
    public void AddBuyCount(SkinType kind) => LocalSave.SetInt(Key(kind, BUY_COUNT_KEY), GetBuyCount(kind) + 1);
    /// <summary>
    /// The price rises by 2000 with each purchase: the first costs 2000, the third 6000.
    /// </summary>
    public int GetCost(SkinType kind) => Price * (GetBuyCount(kind) + 1);
    /// <summary>
    /// One skin is not for sale in this count: five skins are sold out after four purchases. A kind
    /// without skins compares 0 with -1 and is sold out, too.
    /// </summary>
    public bool IsMax(SkinType kind) => GetBuyCount(kind) >= (skinDic.GetValueOrDefault(kind)?.Count ?? 0) - 1;
    public bool CanBuy(SkinType kind) => !IsMax(kind) && CurrencyMgr.Instance.GetCoin(gameType) >= new BigNumber(GetCost(kind));

    public void Unlock(SkinType kind, int id)
    {
        if (Find(kind, id) is not { } skin) return;
        skin.Unlock();
        SetUseSkin(kind, id);
    }

    /// <summary>One that the player does not have yet. Ask <see cref="CanBuy"/> before.</summary>
    /// <returns>Its id.</returns>
    public int RandomBuy(SkinType kind)
    {
        CurrencyMgr.Instance.MinCoin(gameType, GetCost(kind));
        AddBuyCount(kind);
        // Needs a known kind with at least one locked skin, since the next line picks an element
        // from this list.
        List<SkinInfo> locked = skinDic[kind].FindAll(s => !s.IsUnlock);
        int id = locked[Chance.Range(0, locked.Count)].refSkin.SkinId;
        Unlock(kind, id);
        return id;
    }
}
