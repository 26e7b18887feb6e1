using System.Collections;

namespace Ostrel.Battle;

/// <summary>Lines that appear below each other: they fade in, flow in or are typed.</summary>
[ScriptSlots]
public class BattleCutsceneNarration : BattleCutscene
{
    /// <summary>Of several the first one counts.</summary>
    [Flags]
    public enum AnimationStyle { FadeIn = 1, Flow = 2, Type = 4 }

    [Serializable]
    public class Script
    {
        public AnimationStyle style;
        public Label txt;

        /// <summary>The next line waits for a tap.</summary>
        public bool needClick;
    }

    [Serializable]
    public class Shot
    {
        public Script[] scripts = [];
    }

    /// <summary>Whether the scripts hear of each line.</summary>
    public bool report = true;

    /// <summary>Over seconds: where a flowing line is, and how firm one that flows or fades.</summary>
    public Curve posy = new(), alpha = new();

    /// <summary>Seconds a character.</summary>
    public float textSpeed;

    /// <summary>Seconds that a line waits for its tap.</summary>
    public float autoNext;

    /// <summary>Seconds after the last line.</summary>
    public float waitTime;
    public List<Shot> shotList = new();
    [NotStored] public bool signaled;
    [NotStored] public float timeElapsed;
    [NotStored] public bool isPlaying;

    public override bool IsPlaying() => isPlaying;
    public override void Play() { if (!isPlaying) StartTask(PlayWork()); }
    public override void CaptureInput(BattleInput input) => input.RegisterOnClickHandler(OnClick);
    public override void ReleaseInput(BattleInput input) => input.DeregisterOnClickHandler(OnClick);

    public void Skip()
    {
        StopTasks();
        isPlaying = false;
    }

    public IEnumerator PlayWork()
    {
        isPlaying = true;
        foreach (Shot shot in shotList) yield return PlayShot(shot);
        for (timeElapsed = 0; timeElapsed < waitTime; timeElapsed += Clock.deltaTime) yield return null;
        isPlaying = false;
    }

    public IEnumerator PlayShot(Shot shot)
    {
        foreach (Script script in shot.scripts) script.txt.color = new Color(1, 1, 1, 0);
        foreach (Script script in shot.scripts) yield return ShowTextOneByOne(script);
    }

    public IEnumerator PlayAnimation(Clip anim) => Move(anim);

    /// <summary>Whether there was a tap.</summary>
    public bool CheckInput(bool reset)
    {
        bool was = signaled;
        signaled &= !reset;
        return was;
    }

    public IEnumerator ShowTextOneByOne(Script script)
    {
        CheckInput(true);
        if (report) Report(script.txt);
        script.txt.color = Color.white;
        bool fades = (script.style & AnimationStyle.FadeIn) != 0, flows = !fades && (script.style & AnimationStyle.Flow) != 0;
        if (flows && (posy.keys.Count == 0 || alpha.keys.Count == 0)) yield break;
        // A fade without a curve for it just shows its line.
        if (flows || (fades && alpha.keys.Count > 0)) yield return Appear(script.txt, flows);
        else if (!fades && (script.style & AnimationStyle.Type) != 0) yield return Type(script.txt);
        if (!script.needClick) yield break;
        for (timeElapsed = 0; !CheckInput(true) && timeElapsed < autoNext; timeElapsed += Clock.deltaTime) yield return null;
    }

    IEnumerator Appear(Label line, bool flows)
    {
        float last = MathF.Max(End(posy), End(alpha));
        for (timeElapsed = 0; timeElapsed <= last; timeElapsed += Clock.deltaTime)
        {
            ShowAt(timeElapsed);
            yield return null;
        }
        ShowAt(last); // A long frame may have jumped over the end.

        void ShowAt(float time)
        {
            Color color = line.color;
            color.a = alpha.Evaluate(time);
            line.color = color;
            if (flows) line.rectangle.anchoredPosition = new Vector2(line.rectangle.anchoredPosition.x, posy.Evaluate(time));
        }
    }

    IEnumerator Type(Label line)
    {
        string full = line.text, typed = Broken(line);
        line.text = "";
        float elapsed = 0;
        foreach (char c in typed)
        {
            for (; elapsed < textSpeed; elapsed += Clock.deltaTime) yield return null;
            elapsed = 0;
            line.text += c;
        }
        line.text = full;
    }

    public void Signal() => signaled = true;

    public bool OnClick(Vector2 pos)
    {
        Signal();
        return true;
    }
}
