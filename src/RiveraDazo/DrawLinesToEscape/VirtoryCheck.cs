namespace DrawLinesToEscape;

/// <summary>Ends a level in which an animal has died, or still hangs when the star has flown. (The name is fixed.)</summary>
public class VirtoryCheck : Component
{
    const int LastGuidedLevel = 5;
    const float LossSeconds = 1;

    public SoundClip loseClip;

    /// <summary>The finger of the first levels, or null.</summary>
    public static Transform guidTran;

    /// <summary>Who was there at the start. Whom somebody ate, or who got home, is gone and does not count as dead.</summary>
    [NotStored] public Dog[] dog;
    [NotStored] public Cat[] cat;
    [NotStored] public Mouse[] mouse;
    [NotStored] public Rope[] rope;
    [NotStored] public PathBrush brush;
    [NotStored] public bool IsFail;

    public static bool isGuided => DrawLinesToEscapeEnter.currentLevelID <= LastGuidedLevel;

    public override void Start()
    {
        (dog, cat, mouse, rope) = (Below<Dog>("Dogs"), Below<Cat>("Cats"), Below<Mouse>("Mouse"), Below<Rope>("Ropes"));
        brush = FindObject<PathBrush>();
        guidTran = isGuided ? transform.Find("bg/guide") : null;
        if (guidTran != null) guidTran.gameObject.SetActive(true);
    }

    T[] Below<T>(string group) where T : Component
    {
        Transform parent = transform.Find(group);
        return parent == null ? [] : parent.GetComponentsInChildren<T>();
    }

    public override void Update()
    {
        if (IsFail || !(HasDied() || IsLeftHanging())) return;
        if (!PathBrush.counts)
        {
            // A tap needs no answer, but a loop looked like a stroke.
            if (brush.complete && brush.v3.Length > 2) Complain();
            brush.Ready();
            return;
        }
        IsFail = true;
        Log.Info("Fail");
        // Decided now: a dog that gets home in the meantime changes nothing.
        DrawLinesToEscapeEnter.Instance.End(false, LossSeconds);
        Complain();
    }

    void Complain()
    {
        GetComponent<SoundSource>().PlayOnce(loseClip, DrawLinesToEscapeEnter.effectVolume);
        foreach (Rope one in rope) one.Complain();
    }

    // Somebody eaten is destroyed at the end of the frame in which both animals touched, so its death is still seen here.
    bool HasDied() => Array.Exists(dog, HasDied) || Array.Exists(cat, HasDied) || Array.Exists(mouse, HasDied);
    static bool HasDied(Animal one) => one != null && one.die;

    bool IsLeftHanging() => !brush.create && brush.complete && Array.Exists(rope, one => one.hang);
}
