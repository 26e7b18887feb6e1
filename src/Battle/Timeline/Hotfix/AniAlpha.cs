namespace Ostrel.Hotfix;

/// <summary>The same, for scripts: they may replace what it does.</summary>
[ScriptSlots]
public class AniAlpha : global::AniAlpha
{
    public override void Update() => base.Update();
}
