namespace RiveraDazo.ZadeDud;

/// <summary>Shows anew what UIMessageType.UpdateDisplay is about.</summary>
public interface IUpdateUI
{
    void UpdateDisplay();
}
