namespace DuZhuTa;

/// <summary>Catch the thief: move the police through the streets until he has no way out.</summary>
public class DuZhuTaEnter : DuZhuTaEntry<DuZhuTaEnter>
{
    protected override string key => "DuZhuTa";

    public override void Open(int levelId, System.Action<string, System.Action<EngineObject>> loader, System.Action<string, object[]> messager)
    {
        base.Open(levelId, loader, messager);
        // At once: a level that comes before its texts shows those above.
        LoadLevel();
    }
}
