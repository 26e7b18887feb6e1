/*
 * Shows one icon for each ball not yet dropped and fades one at every drop.
 * RezurErVorqLevel.InitLevel calls Show, InitBallNum and InitLevelText, and SwitchNextBall then
 * calls RefreshBallNum. The icons are built in reverse order of play, so lastIndex starts at the
 * end of the list and walks down.
 */
using System.Globalization;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>The balls of the level as a row of icons: those that fell are faint.</summary>
[Requires(typeof(CanvasGroup))]
public class RezurErUIBall : VorqMono
{
    const float FadeTime = 0.35f, Used = 0.2f;

    public GameObject ballPanel, ballImage;
    public Label levelText;

    /// <summary>The last ball comes first.</summary>
    [NotStored] public List<GameObject> listBallImage = new();

    /// <summary>The icon of the next ball; -1 when there is none.</summary>
    [NotStored] public int lastIndex = -1;

    CanvasGroup group => GetComponent<CanvasGroup>();

    public void Show()
    {
        gameObject.SetActive(true);
        group.TweenAlpha(1, FadeTime);
    }

    /// <summary>
    /// The object is switched off only when the fade ends, or the fade would not be seen.
    /// </summary>
    public void Close() => group.TweenAlpha(0, FadeTime).OnEnd(() => gameObject.SetActive(false));

    public void InitBallNum(List<RezurErBall> balls)
    {
        foreach (Transform old in ballPanel.transform) Destroy(old.gameObject);
        listBallImage.Clear();
        foreach (RezurErBall ball in balls.AsEnumerable().Reverse().Where(ball => !ball.beUsed))
        {
            GameObject icon = Copy(ballImage, ballPanel.transform);
            icon.GetComponent<Image>().color = ball.ballColor;
            listBallImage.Add(icon);
        }
        lastIndex = listBallImage.Count - 1;
    }

    public void RefreshBallNum()
    {
        // With three balls lastIndex goes 2, 1, 0, -1; from then on a call changes nothing.
        if (lastIndex < 0) return;
        foreach (Image image in listBallImage[lastIndex].GetComponentsInChildren<Image>()) image.TweenAlpha(Used, FadeTime);
        lastIndex--;
    }

    public void InitLevelText(int levelIndex) => levelText.text = string.Format(CultureInfo.InvariantCulture, "{0}{1}", "Level ", levelIndex);
}
