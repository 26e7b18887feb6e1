namespace RuduvOdururoEnter;

/// <summary>A page of the home screen with things to wear or carry, listed on pages of its own.</summary>
public abstract class Pack : Component
{
    public ClipPlayer anim;

    /// <summary>Holds the pages.</summary>
    public Transform _layParent;

    /// <summary>One for each page.</summary>
    public List<GameObject> points = new();

    protected abstract string exit { get; }

    public void BtnClick(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        if (((GameObject)button).name == "CloseBtn") Hide(null);
    }

    public void Hide(Action done) => Play(exit, () =>
    {
        Hidden();
        done?.Invoke();
        gameObject.SetActive(false);
    });

    protected virtual void Hidden() { }

    protected void Play(string clip, Action then)
    {
        anim.Play(clip);
        StartTask(UIManager.Instance.AnimListener(anim, clip, then));
    }

    protected static T Made<T>(T template, Transform parent) where T : Component
    {
        T made = Copy(template.gameObject, parent).GetComponent<T>();
        made.gameObject.SetActive(true);
        return made;
    }

    /// <summary>The press of an entry's button.</summary>
    protected static void Bind(Button button, Action press)
    {
        button.onClick.RemoveAllListeners();
        button.onClick.AddListener(() =>
        {
            SoundManager.Instance.Play(SoundId.UIBtn);
            press();
        });
    }
}
