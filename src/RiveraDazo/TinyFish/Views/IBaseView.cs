namespace RiveraDazo.TinyFish;

/// <summary>A view that <see cref="Manager.UIManager"/> shows and hides.</summary>
public interface IBaseView
{
    void Init();
    bool IsShow();
    void Load();
    void Hide();
    void Show();
    void SubscribeEvents();
    void UnSubscribeEvents();
}
