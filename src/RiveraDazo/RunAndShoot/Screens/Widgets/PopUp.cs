namespace RunAndShootEnter;

/// <summary>A dialog that pops up and shrinks away, where its object can do that.</summary>
public abstract class PopUp : Component
{
    public override void OnEnable()
    {
        if (gameObject.TryGetComponent(out DlgAction pop)) pop.Show();
    }

    protected void Shut()
    {
        if (gameObject.TryGetComponent(out DlgAction pop)) pop.Hide(false);
        else gameObject.SetActive(false);
    }

    protected static void Click() => SoundSys.Instance.PlaySoundByType(SoundType.Button);
}
