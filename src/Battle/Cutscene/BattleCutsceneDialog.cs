using System.Collections;

namespace Ostrel.Battle;

/// <summary>Somebody talks: lines are typed one after the other. A tap completes a line, the next one goes on.</summary>
[ScriptSlots]
public class BattleCutsceneDialog : BattleCutscene
{
    [Serializable]
    public class Shot
    {
        /// <summary>Movements of the whole cut-scene at the beginning and at the end.</summary>
        public Clip fadeIn, fadeOut;
        public Label[] scripts = [];

        /// <summary>Beside a line: waits for an answer instead of a tap.</summary>
        public GameObject[] selection = [];
    }

    /// <summary>Whether the scripts hear of each line.</summary>
    public bool report = true;

    /// <summary>Seconds a character, and after the line.</summary>
    public float textSpeed;

    /// <summary>Seconds that a finished line waits for a tap.</summary>
    public float autoNext;

    /// <summary>Shows that a line is complete.</summary>
    public Image nextButton;
    public List<Shot> shotList = new();
    [NotStored] public bool signaled;
    [NotStored] public bool isPlaying;

    /// <summary>Where <see cref="PlayWork"/> listens to taps.</summary>
    BattleInput heard;

    public override void Play() { if (!isPlaying) StartTask(PlayWork()); }

    public override void Stop()
    {
        StopTasks();
        Deafen();
        isPlaying = false;
    }

    public override bool IsPlaying() => isPlaying;
    public override void CaptureInput(BattleInput input) => input.RegisterOnClickHandler(OnClick);
    public override void ReleaseInput(BattleInput input) => input.DeregisterOnClickHandler(OnClick);

    public IEnumerator PlayWork()
    {
        isPlaying = true;
        if (player != null && player.hub != null && player.hub.input != null)
        {
            heard = player.hub.input;
            heard.RegisterOnClickHandler(OnClick);
        }
        foreach (Shot shot in shotList) yield return PlayShot(shot);
        Deafen();
        isPlaying = false;
    }

    /// <summary>A handler left behind would swallow every tap of later battles on this stage.</summary>
    void Deafen()
    {
        if (heard != null) heard.DeregisterOnClickHandler(OnClick);
        heard = null;
    }

    public IEnumerator PlayShot(Shot shot)
    {
        if (shot.scripts is not { Length: > 0 })
        {
            Clip only = shot.fadeIn != null ? shot.fadeIn : shot.fadeOut;
            if (only != null) yield return PlayAnimation(only);
            yield break;
        }
        if (shot.fadeIn != null) StartTask(PlayAnimation(shot.fadeIn));
        for (int i = 0; i < shot.scripts.Length; i++)
        {
            Label line = shot.scripts[i];
            line.gameObject.SetActive(true);
            yield return ShowTextOneByOne(line);
            if (shot.selection is not null && i < shot.selection.Length && shot.selection[i] != null) yield return WaitForSelection(shot.selection[i]);
            else yield return WaitForAutoNext();
            nextButton.gameObject.SetActive(false);
            line.gameObject.SetActive(false);
        }
        if (shot.fadeOut != null) StartTask(PlayAnimation(shot.fadeOut));
    }

    public IEnumerator PlayAnimation(Clip anim) => Move(anim);

    public IEnumerator ShowTextOneByOne(Label text)
    {
        if (report) Report(text);
        string full = text.text, typed = Broken(text), shown = "";
        text.text = "";
        float elapsed = 0;
        foreach (char c in typed)
        {
            if (CheckInput(true))
            {
                text.text = full;
                break;
            }
            while (elapsed < textSpeed && !CheckInput(false))
            {
                yield return null;
                elapsed += Clock.deltaTime;
            }
            elapsed = 0;
            text.text = shown += c;
        }
        while (elapsed < textSpeed && !CheckInput(true))
        {
            yield return null;
            elapsed += Clock.deltaTime;
        }
        nextButton.gameObject.SetActive(true);
    }

    public IEnumerator WaitForAutoNext()
    {
        for (float elapsed = 0; elapsed < autoNext && !CheckInput(true); elapsed += Clock.deltaTime) yield return null;
    }

    public IEnumerator WaitForSelection(GameObject selection)
    {
        selection.SetActive(true);
        while (!CheckInput(true)) yield return null;
        selection.SetActive(false);
    }

    /// <summary>Whether there was a tap.</summary>
    public bool CheckInput(bool reset)
    {
        bool was = signaled;
        signaled &= !reset;
        return was;
    }

    public void Signal() => signaled = true;

    public bool OnClick(Vector2 pos)
    {
        Signal();
        return true;
    }

    /// <summary>For the controls of a selection.</summary>
    public void OnSelect() => Signal();
}
