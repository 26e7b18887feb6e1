namespace ZoraVurEzororu;

/// <summary>Introduces a profession, and later what it can become.</summary>
public class ProfessionIntroducePanel : YBasePanel
{
    public void ProfessionIntroduce(Profession profession) { }
}
