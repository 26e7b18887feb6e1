/*
 * Keeps the help panel, the countdown, the labels and the fading end mask in step with the game,
 * which calls UpdateUI once a frame. ShowTip and HideTip only set a flag; the next UpdateUI acts
 * on it, and keeps the panel shut while the game is waiting, solved, ending or not being played.
 */
using System.Globalization;
using vusk;

namespace RiveraDazo.LasterOverload;

/// <summary>Title, level, and the panel that shows first the next turn, then the solution.</summary>
public class GameUI : Component
{
    bool tip;
    public GameObject tipPanel;
    public RawImage tipImg;
    public Label tipLabel, titleLabel, levelLabel;
    public Image endMask;

    /// <summary>Opens the panel.</summary>
    public Transform help;

    /// <summary>Opacity a second.</summary>
    public float endMaskFadeSpeed = 1.6666666f;

    public bool IsTip => tip;
    public RawImage TipImg => tipImg;

    public override void Awake()
    {
        // The picture keeps the shape of the board on any screen.
        float wider = LasterOverloadGame.StandardSceneSize / ((float)Screen.height / Screen.width);
        Vector2 size = tipImg.rectangle.sizeDelta;
        // One side shrinks and neither grows: a picture of 500 by 1000 becomes 500 by 800 when
        // wider is 1.25, and 400 by 1000 when it is 0.8.
        tipImg.rectangle.sizeDelta = wider > 1 ? new Vector2(size.x, size.y / wider) : new Vector2(size.x * wider, size.y);
        titleLabel.text = LasterOverloadEnter.Enter.str2;
    }

    public void ShowTip() => tip = true;
    public void HideTip() => tip = false;
    public void GameReset() => tip = false;

    public void PointToHelp() => help.PunchScale(Vector3.one * 0.35f, 1, 3).Loop(2);

    public void ShowEndMask()
    {
        endMask.gameObject.SetActive(true);
        SetMask(1);
    }

    void SetMask(float alpha)
    {
        Color color = endMask.color;
        color.a = alpha;
        endMask.color = color;
    }

    public static void UpdateUI(ref GameData gameData)
    {
        GameUI ui = gameData.ui;
        LasterOverloadEnter enter = LasterOverloadEnter.Enter;
        bool shown = ui.tip && enter.state == GAME_STATE.PLAYING && !gameData.pass && !gameData.ending && !gameData.wait;
        ui.tipPanel.SetActive(shown);
        // Nobody sees their pictures otherwise.
        gameData.initGameCamera.enabled = gameData.tipCamera.enabled = shown;
        // The solution's camera takes over as soon as the other one is inactive.
        Camera seen = gameData.initGameCamera.gameObject.activeInHierarchy ? gameData.initGameCamera : gameData.tipCamera;
        ui.tipImg.texture = seen.targetTexture;

        // The cast drops the fraction: 2.9 seconds are shown as 2, and the label goes when less
        // than one whole second is left.
        int left = (int)(LasterOverloadGame.TipTime - gameData.time);
        ui.tipLabel.gameObject.SetActive(left > 0);
        if (left > 0) ui.tipLabel.text = enter.str3?.Replace("%s", left.ToString(CultureInfo.InvariantCulture));
        ui.levelLabel.text = string.Create(CultureInfo.InvariantCulture, $"{enter.str1}-{gameData.levelIndex}");

        if (!ui.endMask.gameObject.activeSelf) return;
        // Held at 0, so the test below is met exactly and the mask is switched off. At the default
        // speed that takes 0.6 seconds from full.
        float alpha = Math.Max(0, ui.endMask.color.a - gameData.deltaTime * ui.endMaskFadeSpeed);
        ui.SetMask(alpha);
        if (alpha == 0) ui.endMask.gameObject.SetActive(false);
    }
}
