/*
 * Shows a clock with the seconds left until ShowTip swaps it for the picture. Start hides the
 * panel, and closing goes through Hide, which also plays the click. A click on the panel itself
 * brings the guiding hand back; for the two buttons, Guide's own listeners do that.
 */
namespace BuildingBlocks;

/// <summary>A picture of the finished way. Who asks too early sees how long it takes.</summary>
public class TipPanel : SingletonMono<TipPanel>
{
    public Image imgTip, imgclock;
    public Label txtTime;
    public Button btnClose1, btnClose2;

    public override void Start()
    {
        btnClose1.onClick.AddListener(Hide);
        btnClose2.onClick.AddListener(Hide);
        // Levels count from 1 and pictures from 0, so level 1 takes levelImage[0]. CurrentLevelNum
        // must be set before this runs.
        imgTip.sprite = TipManager.Instance.levelImage[LevelController.Instance.CurrentLevelNum - 1];
        btnClose1.gameObject.SetActive(false);
        gameObject.SetActive(false);
    }

    public void ShowTip()
    {
        imgTip.gameObject.SetActive(true);
        imgclock.gameObject.SetActive(false);
        txtTime.gameObject.SetActive(false);
        btnClose1.gameObject.SetActive(true);
    }

    public override void OnPointerClick(PointerEvent e) => PointerClick(e);

    public void PointerClick(PointerEvent eventData)
    {
        Hide();
        if (Guide.Instance != null) Guide.Instance.ShowHand(true);
    }

    /// <returns>Whether it was open.</returns>
    public bool Close()
    {
        if (!gameObject.activeInHierarchy) return false;
        PointerClick(null);
        return true;
    }

    void Hide()
    {
        gameObject.SetActive(false);
        AudioManager.Instance.PlayOneceMusic(GamePanel.ClickSound);
    }
}
