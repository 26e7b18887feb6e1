/*
 * Draws a level's pin and answers the pointer. LevelsMap calls UpdateState with the saved stars
 * and the lock, while the mouse handlers scale the pin and a full click goes to
 * LevelsMap.OnLevelSelected. LevelsMap.Instance must be set before any of these run.
 */
namespace ZAZIzeves.MapScripts;

/// <summary>A level on the map.</summary>
public class MapLevel : Component
{
    public int Number = 1;
    public bool IsLocked;
    public GameObject Lock, idleEffect;

    /// <summary>Where the figure stands.</summary>
    public Transform PathPivot;

    /// <summary>For one, two and three stars.</summary>
    public GameObject[] SeparatedStars = [], SolidStars = [];
    public float OverScale = 1.05f, ClickScale = 0.95f;
    /// <summary>
    /// The scale at Awake. Grow multiplies this and not the current scale, so that factors don't
    /// pile up.
    /// </summary>
    Vector3 size;

    public override void Awake() => size = transform.localScale;

    public void UpdateState(int starsCount, bool isLocked)
    {
        IsLocked = isLocked;
        Lock.SetActive(isLocked);
        // Marks a level that is open but has no stars yet.
        if (idleEffect != null) idleEffect.SetActive(!isLocked && starsCount == 0);
        bool shown = LevelsMap.Instance.StarsEnabled && !isLocked, solid = LevelsMap.Instance.StarsType == StarsType.Solid;
        // With 2 stars, the separated kind shows its first two objects, the solid kind only its
        // second.
        for (int i = 0; i < SeparatedStars.Length; i++) SeparatedStars[i].SetActive(shown && !solid && i < starsCount);
        for (int i = 0; i < SolidStars.Length; i++) SolidStars[i].SetActive(shown && solid && i + 1 == starsCount);
    }

    public override void OnMouseEnter() => Grow(OverScale);
    public override void OnMouseExit() => Grow(1);
    public override void OnMouseDown() => Grow(ClickScale);
    public override void OnMouseUp() => Grow(1);
    public override void OnMouseUpAsButton() => LevelsMap.Instance.OnLevelSelected(Number);

    void Grow(float factor)
    {
        if (LevelsMap.Instance.IsClickEnabled && !IsLocked) transform.localScale = size * factor;
    }
}
