using System.Collections;

namespace Ostrel.Battle;

/// <summary>A line of speech that comes and goes by itself.</summary>
[ScriptSlots]
public class BattleTalkingBubble : Component
{
    [NotStored] public BattleTalkingBubbleManager manager;

    /// <summary>Longer lines go on below.</summary>
    public float maxWidth = 200;

    /// <summary>The places that this one suits.</summary>
    public BubbleStyle style;
    [NotStored] public Image image;
    [NotStored] public Label text;

    public override void Awake()
    {
        manager = GetComponentInParent<BattleTalkingBubbleManager>();
        image = GetComponent<Image>();
        text = GetComponentInChildren<Label>();
    }

    public void Show(string t) => StartTask(Play(t));

    public IEnumerator Play(string content)
    {
        manager.dynamicBubbles.Add(this);
        text.font.Prepare(content, text.fontSize, text.style);
        text.text = content;
        SetAlpha(0);
        yield return null;

        Fit(content);
        Vector3 snapshot = transform.localScale;
        Curve scale = manager.style.scale, alpha = manager.style.alpha;
        float duration = MathF.Max(End(scale), End(alpha));
        for (float time = 0; time < duration;)
        {
            SetScale(scale.Evaluate(time), snapshot);
            SetAlpha(alpha.Evaluate(time));
            time += Clock.deltaTime;
            yield return null;
        }
        manager.dynamicBubbles.Remove(this);
        Destroy(gameObject);
    }

    static float End(Curve curve) => curve.keys.Count == 0 ? 0 : curve.keys[^1].time;

    /// <summary>Makes the bubble as large as its text needs, but not smaller than its picture.</summary>
    void Fit(string content)
    {
        // Whole units, so that rounding wraps no line that just fits.
        Vector2 size = DeterminSize(content);
        size.x = MathF.Ceiling(size.x);
        Vector2 around = text.rectangle.offsetMin - text.rectangle.offsetMax;
        Vector2 least = image.sprite == null ? Vector2.zero : image.sprite.rect.size / image.pixelsPerUnit;
        image.rectangle.SetSize(0, MathF.Max(least.x, size.x + around.x));
        text.text = content;
        // Words are kept whole, which can take more lines than were counted.
        image.rectangle.SetSize(1, MathF.Max(least.y, MathF.Max(size.y, text.preferredHeight) + around.y));
    }

    public void SetAlpha(float alpha)
    {
        if (image != null) image.color = SetAlpha(image.color, alpha);
        if (text != null) text.color = SetAlpha(text.color, alpha);
    }

    public static Color SetAlpha(Color color, float alpha) => new(color.r, color.g, color.b, alpha);

    public void SetScale(float scale, Vector3 snapshot) => transform.localScale = snapshot * scale;

    /// <summary>The room that a text takes, counted character by character.</summary>
    public Vector2 DeterminSize(string content)
    {
        text.text = "";
        float line = text.preferredHeight, width = 0;
        if (string.IsNullOrEmpty(content)) return new Vector2(0, line);
        int wraps = 0;
        foreach (char c in content)
        {
            if (!text.font.GetAdvance(c, text.fontSize, text.style, out float advance)) continue;
            if (width + advance > maxWidth)
            {
                wraps++;
                width = 0;
            }
            width += advance;
        }
        return wraps == 0 ? new Vector2(width, line) : new Vector2(maxWidth, line * (wraps + 1) + text.lineSpacing * wraps);
    }
}
