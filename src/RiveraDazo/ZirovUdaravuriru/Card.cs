/*
 * Keeps the count on one card and takes the card out of the level when it reaches zero. InitShow
 * or Init has to come first, since they set the count and the type by which the level finds the
 * card for each picked thing.
 */
using System.Globalization;

namespace ZirovUdaravuriru;

/// <summary>Shows how many of a kind are still to be collected.</summary>
public class Card : Component
{
    const int Cover = 1;

    public Label countText;
    [NotStored] public int leftCount;
    public Image thingImage;

    /// <summary>Shown when all are collected.</summary>
    public GameObject mark;
    [NotStored] public int typeIndex = -1;

    GameObject cover => transform.GetChild(Cover).gameObject;

    public void InitShow(Sprite sprite, int count, int type)
    {
        thingImage.sprite = sprite;
        thingImage.SetNativeSize();
        typeIndex = type;
        Show(count);
    }

    /// <summary>Turns over to show it.</summary>
    public void Init(Sprite sprite, int count, int type)
    {
        InitShow(sprite, count, type);
        cover.SetActive(true);
        // The card narrows to a tenth of its width, loses its cover while it is thinnest, and
        // widens again.
        transform.TweenScaleAxis(0, 0.1f, 0.2f).Delay(0.2f).OnEnd(() =>
        {
            cover.SetActive(false);
            transform.TweenScaleAxis(0, 1, 0.2f);
        });
    }

    void Show(int count)
    {
        leftCount = count;
        countText.text = count.ToString(CultureInfo.InvariantCulture);
    }

    public void ReduceCount()
    {
        Show(leftCount - 1);
        if (leftCount > 0) return;
        mark.SetActive(true);
        countText.gameObject.SetActive(false);
        // Leaves the level's list at once, before the shrinking ends; removing the last card wins
        // the level.
        ZirovUdaravuriruLevelEnter.Ins.RemoveCard(this);
        transform.TweenScale(0, 0.2f).Delay(0.3f).OnEnd(() => Destroy(gameObject));
    }
}
