namespace RiveraDazo.Kits.Vorrik.Tutorial;

/// <summary>Something on the screen that helps to find a step's target.</summary>
public abstract class TutorialModule<C> : VorqMono<C> where C : ICopy
{
    /// <summary>How far from the middle a target must be for its helpers to stand on the middle's side.</summary>
    const float NearMiddle = 0.25f;

    public virtual void Hide() => gameObject.SetActive(false);
    public virtual void Show() => gameObject.SetActive(true);

    /// <summary>Puts this beside the target. Places are shares of the screen.</summary>
    /// <returns>The direction from the target to here.</returns>
    protected Vector2 StandBeside(Vector2 uvPos, float distance)
    {
        Vector2 away = new Vector2(0.5f, 0.5f) - uvPos;
        if (away.magnitude < NearMiddle)
        {
            Vector2 left = uvPos - new Vector2(0, 1), right = uvPos - Vector2.one;
            away = right.sqrMagnitude < left.sqrMagnitude ? right : left;
        }
        away = away.normalized;
        Vector2 place = uvPos + away * distance;
        ((Rectangle)transform.parent).ScreenToLocal(new Vector2(place.x * Screen.width, place.y * Screen.height), VorqGame<C>.GetMgr<TutorialMgr<C>>().mainCam, out Vector2 local);
        transform.localPosition = local;
        return away;
    }
}
