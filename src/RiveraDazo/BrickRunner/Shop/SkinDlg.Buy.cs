/*
 * Turns the names of touched buttons into looking, buying and wearing. A touch on a place sets
 * skinId or floorId and redraws; buying goes through Pay and, if that succeeds, through Wear,
 * which writes the choice to AppData. The page in infoId decides whether the shared buttons mean
 * the runner or his boards.
 */
namespace BrickRunnerEnter;

// What its buttons do.
public partial class SkinDlg
{
    public void BuySkin()
    {
        if (!Pay(tables.SkinConfig.GetInfo(skinId), data.lockPlayerBool)) return;
        Wear();
    }

    public void BuyFloor()
    {
        if (!Pay(tables.FloorConfig.GetInfo(floorId), data.lockDimianBool)) return;
        Wear();
    }

    /// <returns>Whether it is his now. Nobody pays twice.</returns>
    bool Pay(SkinInInfo row, List<bool> owned)
    {
        if (owned[row.id]) return false;
        // A balance equal to the price is enough: 200 coins buy a skin for 200 and leave 0.
        if (data.moneyNum < row.price)
        {
            lPrice.transform.ShakePosition(new Vector3(0.06f, 0, 0), 0.35f);
            return false;
        }
        // Paid before RefreshMoney, which counts towards the balance it finds in AppData.
        data.moneyNum -= row.price;
        owned[row.id] = true;
        TopMoney.instance.RefreshMoney();
        SoundManager.instance.Play(SoundId.unlock_skin);
        return true;
    }

    /// <summary>Puts on what is looked at, and is owned.</summary>
    void Wear()
    {
        // Ownership isn't checked here: the buying methods come only after Pay, and ShowButtons
        // offers wearBtn only for what is owned.
        if (infoId == 0)
        {
            data.nowPlayerId = skinId;
            PlayerControl.instance.ShowSkin();
            InitSkin(true);
        }
        else
        {
            // Needs no call like ShowSkin, since each FloorLook compares this id in its Update.
            data.nowDimianId = floorId;
            InitFloor(true);
        }
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        string name = button.name;
        Log.Info(name[..Math.Min(7, name.Length)]);
        // The name must be longer than the prefix, so that a number is left to parse: "skinBtn2"
        // looks at skin 2. That number indexes the dialog's lists.
        if (name.Length > SkinButton.Length && name.StartsWith(SkinButton, StringComparison.Ordinal))
        {
            skinId = int.Parse(name[SkinButton.Length..]);
            InitSkin(false);
        }
        else if (name.Length > FloorButton.Length && name.StartsWith(FloorButton, StringComparison.Ordinal))
        {
            floorId = int.Parse(name[FloorButton.Length..]);
            InitFloor(false);
        }
        else if (name == "BtnExit") Leave(anim, () => UIManager.instance.HideDlg<SkinDlg>(false));
        else if (name is "BtnSkin1" or "BtnFloor1" or "BtnTrailing1") ShowPage(name == "BtnSkin1" ? 0 : name == "BtnFloor1" ? 1 : 2);
        else if (name == "BtnWear") Wear();
        else if (name == "BtnMoney" && infoId == 0) BuySkin();
        else if (name == "BtnMoney" && infoId == 1) BuyFloor();
    }
}
