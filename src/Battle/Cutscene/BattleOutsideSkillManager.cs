namespace Ostrel.Battle;

/// <summary>Shows ultimate skills: a scene of its own in a picture over the battle.</summary>
[ScriptSlots]
public partial class BattleOutsideSkillManager : BattleComponent
{
    public delegate void ResLoadedCallback(Timeline skill);

    public static Action<bool> sceneSwitchCall;

    /// <summary>Written before a load; nothing here reads it.</summary>
    public float pretemp = 0.7f;

    public void TryLoadSkill(string path, ResLoadedCallback func) { }

    /// <summary>Calls back before it returns when the instance has a director and a camera.</summary>
    public void TryLoadSkill(GameObject obj, ResLoadedCallback func) { }
    public void BegainPlay() { }
    public bool IsPlaying() => false;
    public void StopPlay() { }
}
