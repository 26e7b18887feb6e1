/*
 * Fills one row of ReadyDlg with icon, manner and number. The kind is the place of its icon in the
 * dialog's list, and a count of 3 reads "x3".
 */
namespace DovoriDozezoriEnter;

/// <summary>A kind of enemies, and how many of them wait.</summary>
public class ReadyItem : Component
{
    public int index;
    public Image icon;
    public Label des, num;

    public void Init(int kind, int count)
    {
        index = kind;
        icon.sprite = ReadyDlg.instance.iconSprite[kind];
        bool stands = (AiEnemyId)kind is AiEnemyId.banzi or AiEnemyId.XiangZi;
        des.text = AppData.instance.languageType == LanguageType.English ? stands ? "Immobile" : "Mobile" : stands ? "固定的" : "移动的";
        num.text = "x" + count;
    }
}
