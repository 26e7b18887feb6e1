namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>For developers: forgets all that the game has kept.</summary>
public class DeletePref : Component
{
    public override void Start()
    {
        Preferences.DeleteAll();
        Log.Info("All preferences are deleted");
    }
}
