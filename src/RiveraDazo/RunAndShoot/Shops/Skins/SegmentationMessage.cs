/*
 * Writes a page's header in the text, sign and colour of the way its things are come by.
 * SetSegmentionMessage also keeps the group that Refresh counts, so it must be called before
 * Refresh is used alone.
 */
namespace RunAndShootEnter;

/// <summary>The header of a page: how its things are come by, and how many are owned.</summary>
public class SegmentationMessage : Component
{
    public Image leftBoundaryImage, vedioIconImage;
    public Label descText, getCount;
    public Image bodyIcon, rightBoundaryImage;

    /// <summary>For gold, for levels, of bosses.</summary>
    public Color[] colorArray;

    /// <summary>Gold and boss; body and trail.</summary>
    public Sprite[] title_1_sprites, title_2_sprites;
    public SkinItemGroup itemGroup;

    public void SetSegmentionMessage(SkinBaseItem.SkinType st, SkinBaseItem.GetSkinType gt, SkinItemGroup group)
    {
        itemGroup = group;
        // The parts stand in the order gold, levels, boss; a text with too few parts throws when
        // the missing one is asked for.
        string[] ways = RunAndShootEnter.Instance.ways.Split('|');
        switch (gt)
        {
            case SkinBaseItem.GetSkinType.GoldBuy: Show(0, ways[0], title_1_sprites[0], Color.white); break;
            case SkinBaseItem.GetSkinType.PassLevel: Show(1, ways[1], null, Color.white); break;
            case SkinBaseItem.GetSkinType.Boss: Show(2, ways[2], title_1_sprites[1], colorArray[2]); break;
        }
        // Guns have no picture here and keep the sprite already set.
        if (st != SkinBaseItem.SkinType.Gun) bodyIcon.sprite = title_2_sprites[st == SkinBaseItem.SkinType.PlayBody ? 0 : 1];
        bodyIcon.SetNativeSize();
        Refresh();
    }

    void Show(int color, string way, Sprite sign, Color signColor)
    {
        SetColor(colorArray[color]);
        descText.text = way;
        // Levels pass no sign, so the icon is hidden and its old sprite does not matter.
        vedioIconImage.gameObject.SetActive(sign != null);
        if (sign != null) (vedioIconImage.sprite, vedioIconImage.color) = (sign, signColor);
    }

    public void SetColor(Color c) => leftBoundaryImage.color = descText.color = getCount.color = bodyIcon.color = rightBoundaryImage.color = c;
    public void Refresh() => getCount.text = itemGroup.GetSkinNumberStr();
}
