namespace ZoraVurEzororu;

/// <summary>Introduces a profession, and later what it can become.</summary>
// Stands in: it closes in the same moment.
public class ProfessionIntroducePanel : YBasePanel
{
    public override void Show()
    {
        base.Show();
        this.Delay(0.1f, () => HidePanel());
    }

    public void ProfessionIntroduce(Profession profession) { }
}
