/*
 * Helpers for effects, placing and random draws that other code calls on UIManager. They work on
 * what is handed to them and on the manager's caidai, particle3, canvas_GameUI and camera_UI,
 * which must be set beforehand. They store nothing in the manager itself.
 */
namespace RuduvOdururoEnter;

public partial class UIManager
{
    public void UICaiDai()
    {
        caidai.SetActive(true);
        foreach (ParticleSystem particles in particle3) particles.Play();
    }

    /// <summary>Puts an element over a point of the world.</summary>
    public void SetUIItemPos(Vector3 pos, Rectangle recTrs, Camera camera, float offset_x, float offset_y) =>
        recTrs.anchoredPosition = ((Rectangle)canvas_GameUI.transform).SeenAt(pos, camera, camera_UI) + new Vector2(offset_x, offset_y);

    /// <param name="eventTime">-1: at the end.</param>
    /// <param name="par">-1: none.</param>
    public void AddAnimationEvent(Animator animator, string aniName, float eventTime, string eventName, int par)
    {
        // Each call adds one more event to every clip of that name, so call it once per clip; with
        // eventTime -1, a clip of length 2 gets its event at 2.
        foreach (Clip clip in animator.clips)
            if (clip.name == aniName) clip.AddEvent(new ClipEvent { time = eventTime == -1 ? clip.length : eventTime, method = eventName, number = par == -1 ? 0 : par });
    }

    public void TweenOriToGray(Material material, float during, float target) =>
        Tweens.To(() => material.GetFloat("_Saturation"), v => material.SetFloat("_Saturation", v), target, during).TiedTo(material);

    /// <summary>
    /// Draws by position without putting back: from 4, 4, 7 a count of 2 may give 4, 4. A count of
    /// 0 gives an empty list, too large a count null.
    /// </summary>
    public List<int> MyRandom(List<int> nums, int count)
    {
        if (nums.Count < count)
        {
            Log.Error("要取的个数大于数组长度！");
            return null;
        }
        // Drawn from a copy, so the caller's list stays whole.
        var left = new List<int>(nums);
        var drawn = new List<int>();
        while (drawn.Count < count)
        {
            int r = Chance.Range(0, left.Count);
            drawn.Add(left[r]);
            left.RemoveAt(r);
        }
        return drawn;
    }
}
