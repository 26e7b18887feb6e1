/*
 * Holds one day's row, filled by SignInConfig and shown by SignInItem.
 */
namespace BrickRunnerEnter;

[Serializable]
public class SignInInfo : RiveraDazo.Kits.NumberedRow
{
    /// <summary>1 a skin, else coins.</summary>
    public int type;
    public string dayChinese = "", dayEnglish = "", nameEnglish = "", nameChinese = "";
    /// <summary>
    /// Coins to give; SignInItem uses it only where type isn't 1.
    /// </summary>
    public int num;
}
