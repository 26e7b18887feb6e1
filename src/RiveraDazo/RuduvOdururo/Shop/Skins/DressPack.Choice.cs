/*
 * Decides what a press on a skin does: wear it if owned, buy it with coins, show a film for it, or
 * just try it on. Lock, Look and Choose each set the marks of the cell and present the skin, and
 * LockOrChoose ends by drawing the cells afresh from the data.
 */
namespace RuduvOdururoEnter;

// What the press on a skin does.
public partial class DressPack
{
    public void LockOrChoose(DressInfo cell)
    {
        // The same list is read as a price here and as owned in RefreshInfos, where 1 means owned.
        int price = data.isLock[cell.index];
        if (!cell.noLock.activeSelf) Choose(cell);
        else if (cell.dia.activeSelf && data.coinCount >= price)
        {
            data.coinCount -= price;
            Log.Info("花费金币购买...");
            Lock(cell);
        }
        else if (cell.dia.activeSelf)
        {
            Log.Info("金币不足...");
            Look(cell, true);
        }
        else if (cell.ad.activeSelf) SDKControl.Instance.ShowAd(AdType.VIDEO, "video_5", isSeen => Seen(cell, isSeen));
        else
        {
            Log.Info("转盘解锁、、、");
            Look(cell, false);
        }
        RefreshInfos();
    }

    void Seen(DressInfo cell, bool isSeen)
    {
        if (!isSeen) return;
        // The film is counted before the comparison: with 3 needed, the second gives 2 and a
        // fitting, the third unlocks.
        if (++data.adLock[cell.index] < rows[cell.index].isAD)
        {
            Log.Info("广告次数不足..");
            Look(cell, false);
        }
        else
        {
            Log.Info("广告次数足够解锁。。。");
            Lock(cell);
        }
    }

    /// <summary>It is his now, and he wears it. (The name is fixed.)</summary>
    public void Lock(DressInfo cell)
    {
        SoundManager.Instance.Play(SoundId.PaySkin);
        Mark(cell, false, true, false);
        UIManager.Instance.GetSkin(cell.index, isMain: false, isBought: true);
        Present(cell.index, "winner0");
    }

    /// <summary>He tries it on.</summary>
    public void Look(DressInfo cell, bool isDia)
    {
        Log.Info("预览...");
        Mark(cell, true, false, true);
        Present(cell.index, "dress" + Chance.Range(0, 2));
        Player._instance.CheckCloth();
        if (isDia) UIManager.Instance.ShowDlg<TipDlg>(RuduvOdururoEnter.Instance.noCoinsText);
        // RefreshInfos puts the mark for trying on where this index points.
        clockIndex = cell.index;
    }

    public void Choose(DressInfo cell)
    {
        Mark(cell, false, true, false);
        data.skinID = cell.index;
        Present(cell.index, "dress" + Chance.Range(0, 2));
        Player._instance.CheckCloth();
    }
}
