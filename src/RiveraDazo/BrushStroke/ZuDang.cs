/*
 * Shows a block either whole or as flying pieces. The constructor notes where the pieces rest, and
 * Show starts from there at each break, so the shifts of an earlier break don't add up. Tweens
 * then scatter, shrink and turn them.
 */
namespace BrushStrokeEnter;

/// <summary>A block on a cell, which breaks when the brush runs into it.</summary>
public class ZuDang
{
    const float Seconds = 0.5f, Size = 1.3f;

    public Image img;
    public Image[] imgImages;
    readonly Vector2[] srcPos;

    public ZuDang(Image img)
    {
        this.img = img;
        // The search also finds the block's own picture, which must not count as a piece.
        imgImages = img.GetComponentsInChildren<Image>(true).Where(i => i != img).ToArray();
        srcPos = imgImages.Select(i => i.rectangle.anchoredPosition).ToArray();
    }

    public void Show(bool isWhole)
    {
        img.enabled = isWhole;
        foreach (Image piece in imgImages) piece.gameObject.SetActive(!isWhole);
        if (isWhole) return;
        for (int i = 0; i < imgImages.Length; i++)
        {
            Rectangle piece = imgImages[i].rectangle;
            // Shared by start and end, so a piece drifts at most 20 up or down.
            int up = Chance.Range(0, 30);
            piece.localScale = Vector3.one * Size;
            piece.localEulerAngles = Vector3.zero;
            piece.anchoredPosition = srcPos[i] + new Vector2(Chance.Range(0, 30), up);
            Vector2 end = srcPos[i] + new Vector2(Chance.Range(-20, 20), up + Chance.Range(-20, 20));
            Tweens.To(() => piece.anchoredPosition, p => piece.anchoredPosition = p, end, Seconds).TiedTo(piece.gameObject);
            piece.TweenScale(0, Seconds);
            piece.TweenLocalRotation(new Vector3(0, 0, 360), Seconds, Turning.Added);
        }
    }
}
