namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>A tap reaches it.</summary>
public interface IClickable
{
    void OnClicked();
}
