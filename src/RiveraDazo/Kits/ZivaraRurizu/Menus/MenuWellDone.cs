namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>A result with a way on. The client shows a card of its own, so no game opens it.</summary>
public class MenuWellDone : MenuAbs<MenuWellDone>
{
    [Stored] List<MenuComponent> _menuComponents = new();
    [Stored] Image _background;
    public Label bannerWellDoneText;
    [Stored] float _menuSpeed = 0.5f;
    RunningTask blending;

    public void ShowWin(bool isWin) => bannerWellDoneText.text = isWin ? "Win" : "Lose";

    public override void Open()
    {
        // Shown first: what is switched off can't move.
        base.Open();
        ColorLerp(ref blending, _background, _background.color, Faded(_background.color, 0.5f), _menuSpeed, () => _background.gameObject.SetActive(true));
        foreach (MenuComponent panel in _menuComponents) panel.Open(_menuSpeed);
    }

    public override void Close()
    {
        if (!_isOpened) return;
        ColorLerp(ref blending, _background, _background.color, Faded(_background.color, 0), _menuSpeed, null, () => _background.gameObject.SetActive(false));
        foreach (MenuComponent panel in _menuComponents) panel.Close(_menuSpeed);
        base.Close();
    }

    public void GetReward()
    {
        ZivaraRurizuGame.instance.LoadNextLevel();
        Close();
    }
}
