/*
 * Registers with the judge in Awake, so that SheJi can refresh the number after each shot; Prepare
 * clears that link.
 */
namespace WanMeiSheJi;

/// <summary>Shows how many arrows are left.</summary>
public class JianUI : Component
{
    public Label jianshunum;

    public override void Awake() => GameManager.Getinstance.jianscr = this;
    public override void Start() => ShowJian();

    public void ShowJian() => jianshunum.text = GameManager.Getinstance.jiannum.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
