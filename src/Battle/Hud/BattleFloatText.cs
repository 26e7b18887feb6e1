/*
 * Shows one floating text: its labels, its clip and its place over an actor. Bind fills the
 * labels, sets the clock and, when the battle camera is there, poses the text at once; Update then
 * runs with each frame's time until it returns true, and Unbind gives the object back and empties
 * the record for its next use. The clock timeElapsed drives it all: below zero the text waits
 * hidden, up to the clip's length it is posed and follows its anchor, and past that the leading
 * style's rule decides whether it stays. The clip moves the child while Follow moves the root, so
 * neither overwrites the other.
 */
using System.Globalization;

namespace Ostrel.Battle;

/// <summary>One text that pops up over an actor and follows it.</summary>
[ScriptSlots]
public class BattleFloatText
{
    const float OutlineWidth = 0.4f;

    /// <summary>Of the first part; the others have their own in <see cref="styles"/>.</summary>
    public BattleFloatTextStyle style;
    /// <summary>
    /// Inactive while the text waits for its delay and again once it is over; it becomes null in
    /// Unbind, or counts as null when it was destroyed together with its parent.
    /// </summary>
    public GameObject root;

    /// <summary>What the clip moves.</summary>
    public GameObject animated;
    public Rectangle rect;
    public Transform binded;
    /// <summary>
    /// In the units of the root's parent; added after the anchor's screen position has been
    /// converted to them.
    /// </summary>
    public Vector2 offset;

    /// <summary>Seconds into the clip; below 0 while the text waits.</summary>
    public float timeElapsed;
    public Vector3 prePosition;
    /// <summary>
    /// False until the first placement after Bind. It forces that placement even if the anchor
    /// happens to stand at prePosition.
    /// </summary>
    public bool hasSyncPosition;
    public int uuid = -1;

    /// <summary>For numbers that grow with each hit: its clip, time and size count.</summary>
    public BattleFloatTextStyle multiStyle;
    Vector3 localScale = Vector3.one;
    Vector3 tmpLocalScale;
    /// <summary>
    /// Turned on in Bind and off only in Unbind, so it outlasts a second Bind of a text that still
    /// shows.
    /// </summary>
    bool needScale;
    public List<BattleFloatTextStyle> styles;
    ClipSampler sampler;

    /// <summary>
    /// Needs at least one style that isn't null, at least one label under the object's first child,
    /// and styles in the order of the parts. It may run again on a text that still shows, and the
    /// clock then starts anew.
    /// </summary>
    public void Bind(List<BattleFloatTextStyle> styles, GameObject go, Transform binded, string[] textStrs, float delay, bool revert, Vector2 offset, BattleFloatTextStyle multiStyle, string[] colorInfos)
    {
        rect = go.transform as Rectangle;
        animated = go.transform.GetChild(0).gameObject;
        if (!animated.TryGetComponent(out CanvasGroup group)) group = animated.AddComponent<CanvasGroup>();
        group.alpha = 1;
        // Hidden ones too: they were left by a longer text.
        RichLabel[] labels = animated.GetComponentsInChildren<RichLabel>(true);
        for (int i = textStrs.Length; i < labels.Length; i++) labels[i].gameObject.SetActive(false);
        for (int i = 0; i < textStrs.Length; i++)
        {
            // A copy hangs under the animated child, so the next Bind of this object finds it
            // among the labels and doesn't make it again.
            RichLabel label = i < labels.Length ? labels[i] : Another(labels[0], i);
            // A part without a style of its own takes the first one; a part without colours gets
            // null. With styles A and B and three parts, the third part looks like A.
            Fill(label, textStrs[i], i < styles.Count && styles[i] != null ? styles[i] : styles[0], colorInfos is not null && i < colorInfos.Length ? colorInfos[i] : null);
        }

        style = styles[0];
        localScale = multiStyle != null ? multiStyle.Scale : style.Scale;
        if (style.Scale != Vector3.one) needScale = true;
        animated.transform.localScale = localScale;
        // A used object may still show the picture of its last text. SetIdentifying turns the icon
        // on again, so it has to come after Bind.
        if (animated.GetComponentInChildren<Image>(true).Exists(out Image icon)) icon.enabled = false;
        (this.styles, this.offset, this.multiStyle, this.binded, root) = (styles, offset, multiStyle, binded, go);
        // A delay of 0.5 starts the clock at -0.5, and Update counts it up to zero.
        timeElapsed = delay == 0 ? 0 : -delay;
        root.SetActive(delay == 0);
        hasSyncPosition = false;
        // Zero time poses and places the text now without moving the clock, so it needn't wait for
        // the next frame at the spot its object last had. A delayed text just stays hidden.
        if (BattlePlayer.Instance != null && BattlePlayer.Instance.hub != null && BattlePlayer.Instance.hub.battleCamera != null) Update(0, BattlePlayer.Instance.hub.battleCamera);
    }

    RichLabel Another(RichLabel first, int number)
    {
        RichLabel made = Copy(first, animated.transform, false);
        made.transform.localPosition = first.transform.localPosition;
        made.transform.localRotation = first.transform.localRotation;
        made.name = "Text" + number;
        return made;
    }

    /// <summary>
    /// Labels are turned on here because an earlier, shorter text may have hidden them. A buff
    /// takes its colours from the request, other types take them from the style.
    /// </summary>
    void Fill(RichLabel label, string text, BattleFloatTextStyle style, string colorInfo)
    {
        label.gameObject.SetActive(true);
        label.text = text;
        label.style = style.fontStyle;
        if (style.fontSize > 0) label.fontSize = style.fontSize;
        if (style.type == TextType.buff)
        {
            SetTextColor(!string.IsNullOrEmpty(colorInfo), label, colorInfo);
            return;
        }
        Color top = (Color32)style.color, foot = (Color32)style.color2;
        label.cornerColors = true;
        // The first two corners take the top colour and the last two the foot colour, which gives
        // a vertical gradient.
        label.SetCornerColors(top, top, foot, foot);
    }

    /// <param name="needColor">Off: plain, without an outline.</param>
    /// <param name="textObj">The label.</param>
    /// <param name="colorInfo">Top, foot and outline: "ffffff-ffcc00-402000".</param>
    public void SetTextColor(bool needColor, RichLabel textObj, string colorInfo)
    {
        textObj.cornerColors = needColor;
        textObj.outlineWidth = needColor ? OutlineWidth : 0;
        // Must come before the split, since colorInfo may be null when no colour is wanted.
        if (!needColor) return;
        string[] colors = colorInfo.Split('-');
        // With one colour alone, "ffcc00", top and foot are the same; without a third one the
        // label keeps the outline colour it has.
        Color top = HexToColor(colors[0]), foot = colors.Length > 1 ? HexToColor(colors[1]) : top;
        if (colors.Length > 2) textObj.outlineColor = HexToColor(colors[2]);
        textObj.SetCornerColors(top, top, foot, foot);
    }

    /// <summary>Six digits, or eight with the opacity.</summary>
    public Color HexToColor(string hex)
    {
        // Too short a text gives zero in all four channels, which is fully transparent. The text
        // must not be null.
        if (hex.Length < 6) return default(Color32);
        // "ff8000" gives 255, 128, 0 and full opacity; "ff800080" gives the same colour with
        // opacity 128. A pair that isn't hexadecimal counts as 0.
        return new Color32(Part(0), Part(2), Part(4), hex.Length == 8 ? Part(6) : (byte)255);

        byte Part(int at) => byte.TryParse(hex.AsSpan(at, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out byte value) ? value : (byte)0;
    }

    public void SetIdentifying(BattleAssetIdentifyCollection.IdentifyingInfo identifyingInfo)
    {
        if (!animated.GetComponentInChildren<Image>(true).Exists(out Image icon)) return;
        icon.enabled = true;
        icon.sprite = identifyingInfo.sprite;
    }

    /// <returns>The object that showed the text.</returns>
    public GameObject Unbind()
    {
        // Taken first, because the next line clears root. The sampler and animated stay, so that
        // Pose can use the sampler again if the same object comes back.
        GameObject shown = root;
        (style, multiStyle, rect, binded, root, styles) = (null, null, null, null, null, null);
        localScale = Vector3.one;
        needScale = false;
        uuid = -1;
        return shown;
    }

    /// <returns>Whether the text is over.</returns>
    public bool Update(float deltaTime, Camera camera)
    {
        // For numbers that grow with each hit the shared style sets clip and end; the first part's
        // style then gives only its looks.
        BattleFloatTextStyle leading = multiStyle != null ? multiStyle : style;
        // Without a clip the length is 0: the text is placed while the clock stands at 0 and is
        // over at the next step past it, unless its time is fixed.
        float length = leading.animation == null ? 0 : leading.animation.length;
        if (timeElapsed < 0)
        {
            // What goes beyond the delay is kept: from -0.2 a step of 0.3 leaves 0.1, and the next
            // call samples the clip there.
            timeElapsed += deltaTime;
            if (timeElapsed < 0) return false;
            prePosition = Vector3.zero;
            root.SetActive(true);
            return false;
        }
        if (timeElapsed <= length)
        {
            // Posed before the clock moves on, so that an undelayed text shows its clip from time
            // 0.
            Pose(leading.animation);
            Follow(camera);
            timeElapsed += deltaTime;
            return false;
        }
        // Reached only after the clip has run out. With a clip of 1 second and a duration of 3 the
        // last pose holds for about 2 more; a duration of 0.5 cuts nothing off. While it holds,
        // the text is neither posed nor moved.
        if (leading.animationInfo is { durationType: BattleFloatTextStyle.AnimationDuration.FixedTime } rule)
        {
            // The clock stands still here, so the text stays until it is bound again, cleared, or
            // destroyed with its parent.
            if (rule.duration == -1) return false;
            if (timeElapsed <= rule.duration)
            {
                timeElapsed += deltaTime;
                return false;
            }
        }
        root.SetActive(false);
        return true;
    }

    void Pose(Clip clip)
    {
        if (clip == null) return;
        // A sampler belongs to one object, and a pooled record may get another one at its next
        // Bind.
        if (sampler is null || sampler.target != animated) sampler = new ClipSampler(animated);
        sampler.Sample(clip, timeElapsed);
        if (!needScale) return;
        tmpLocalScale = animated.transform.localScale;
        // Multiplies the scale that the sample left: 0.5 from the clip and a factor of 2 give 1.
        animated.transform.localScale = tmpLocalScale * localScale;
    }

    void Follow(Camera camera)
    {
        // An anchor that hasn't moved since the last placement needs no new conversion.
        if (binded == null || camera == null || rect == null || (hasSyncPosition && binded.position == prePosition)) return;
        // World to screen, then screen to the parent's plane, because anchoredPosition counts in
        // the parent's units.
        if (rect.parent is Rectangle parent && parent.ScreenToLocal(camera.WorldToScreenPoint(binded.position), camera, out Vector2 local)) rect.anchoredPosition = local + offset;
        prePosition = binded.position;
        hasSyncPosition = true;
    }
}
