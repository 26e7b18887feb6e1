namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>A small window of the editor before a curtain.</summary>
public abstract class MenuDialog<T> : MenuAbs<T> where T : MenuDialog<T>
{
    [Stored] protected GameObject _curtainGO;

    public override void Open()
    {
        base.Open();
        _curtainGO.SetActive(true);
    }

    public override void Close()
    {
        base.Close();
        _curtainGO.SetActive(false);
    }

    public void HandleBtnClose_Click() => Close();

    /// <summary>What stands in a field, when its toggle is on and it is a number.</summary>
    protected static int Number(InputField field, Toggle toggle, int otherwise) => toggle.isOn && int.TryParse(field.text, out int value) ? value : otherwise;
}
