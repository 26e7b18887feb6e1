namespace ZoraVurEzororu;

/// <summary>Warns of a boss.</summary>
public class BossPanel : YBasePanel
{
    public void ShowBoss(Profession profession, Action onComplete)
    {
        HidePanel();
        onComplete();
    }
}
