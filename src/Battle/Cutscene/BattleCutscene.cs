using Ostrel.Common;

namespace Ostrel.Battle;

/// <summary>
/// Something told over the battle, on a canvas of its own. The battle waits until it has ended.
/// </summary>
[ScriptSlots]
public class BattleCutscene : Component
{
    [NotStored] public BattlePlayer player;

    public override void Awake() => LocalizeText();

    public virtual void Play() { }
    public virtual bool IsPlaying() => false;
    public virtual void Stop() { }

    /// <summary>Takes the taps on the stage while it plays.</summary>
    public virtual void CaptureInput(BattleInput input) => input.enabled = false;
    public virtual void ReleaseInput(BattleInput input) => input.enabled = true;

    public void LocalizeText()
    {
        GameSchemeProxy.LangUtil.TranslateGameObject(gameObject);
        GameSchemeProxy.LangUtil.SetFontSize(gameObject);
    }

    /// <summary>Tells the scripts which line begins.</summary>
    private protected static void Report(Label line)
    {
        if (line.TryGetComponent(out LocalizationText localized)) Guard.Each(BattleEvent.OnBattleDialog, tell => tell(localized.TextKey));
    }

    /// <summary>The line with its breaks written out, so that no word jumps to the next row while it is typed.</summary>
    private protected static string Broken(Label line)
    {
        var layout = new TextLayout();
        layout.Lay(line.text, line.GetSettings(line.rectangle.rect.size));
        char[] text = line.text.ToCharArray();
        for (int i = 1; i < layout.quads.Count; i++)
        {
            TextQuad quad = layout.quads[i];
            // Chinese breaks between any two characters, and no half of one can jump.
            if (quad.line > layout.quads[i - 1].line && text[quad.index - 1] == ' ') text[quad.index - 1] = '\n';
        }
        return new string(text);
    }

    private protected static float End(Curve curve) => curve.keys.Count == 0 ? 0 : curve.keys[^1].time;

    /// <summary>Shows a movement of the whole cut-scene.</summary>
    private protected System.Collections.IEnumerator Move(Clip movement)
    {
        for (float t = 0; t < movement.length; t += Clock.deltaTime)
        {
            movement.Sample(gameObject, t);
            yield return null;
        }
    }
}
