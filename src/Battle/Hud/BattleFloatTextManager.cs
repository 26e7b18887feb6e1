using System.Globalization;
using System.Text.RegularExpressions;

namespace Ostrel.Battle;

/// <summary>The numbers and words that pop up over actors.</summary>
[ScriptSlots]
public partial class BattleFloatTextManager : BattleComponent
{
    /// <summary>The child "FloatText", which all texts are copies of.</summary>
    [NotStored] public GameObject template;
    public BattleFloatTextStyleCollection styles;

    /// <summary>Pictures that styles name.</summary>
    public BattleAssetIdentifyCollection identifySet;
    [NotStored] public Stack<GameObject> goPools = new();
    [NotStored] public Stack<BattleFloatText> textPools = new();

    /// <summary>In the order in which they came.</summary>
    [NotStored] public LinkedList<BattleFloatText> textList = new();

    /// <summary>From the anchor, in canvas units, for all texts.</summary>
    public Vector2 LayerOffset;

    /// <summary>Texts of skills, and those of <see cref="listStylesConnect2Role"/>, start at the actor's bars.</summary>
    public bool floatTextConnect2RoleHud = true;
    public List<string> listStylesConnect2Role = ["buff_en", "buff_zh", "buff_zy_en", "buff_zy_zh", "heal", "normal"];

    /// <summary>Texts follow the actor itself, and not its place on the stage.</summary>
    public bool bindCardTransformFlag = true;
    public static Regex numberRegex = new(@"([\+-])( *)(\d+\.?\d*)");
    List<double> numberSet = new();

    // Kept: it counts on as long as the program runs, so that old numbers find nothing.
    public static int floatTextId;
    Plane m_CanvasPlane;

    public override void Awake()
    {
        base.Awake();
        if (hub != null && TryGetComponent(out CanvasScaler scaler)) hub.scalers.Add(scaler);
        template = transform.Find("FloatText").gameObject;
        template.SetActive(false);
    }

    public override void Start()
    {
        if (hub != null && transform.parent != null && transform.parent.GetComponentInParent<BattlePlayer>(true) != null) hub.textManager = this;
        m_CanvasPlane = new Plane(transform.forward, transform.position);
    }

    // Late, since timelines and animators move the actors after updates.
    public override void LateUpdate()
    {
        Camera camera = hub == null ? null : hub.battleCamera;
        LinkedListNode<BattleFloatText> node = textList.First;
        while (node is not null)
        {
            LinkedListNode<BattleFloatText> next = node.Next;
            // Some hang on an actor's bars, and go with them.
            if (node.Value.root == null || node.Value.Update(Clock.deltaTime, camera)) End(node);
            node = next;
        }
    }

    /// <summary>Stages are used again: no text may live on into the next battle.</summary>
    public override void Clear()
    {
        while (textList.First is { } node) End(node);
    }

    void End(LinkedListNode<BattleFloatText> node)
    {
        DestryTextGO(node.Value.Unbind());
        DestryFloatText(node.Value);
        textList.Remove(node);
    }

    /// <inheritdoc cref="FloatText(string, string, Transform, float, bool, Vector2, Role, BattleFloatText, string, int, string)"/>
    public int FloatTextFromEpisode(string style, string text, Role role, float delay, bool revert, Vector2 offset, Role caster, string colors)
    {
        if (role is null || role.node == null) return -1;
        Transform anchor = bindCardTransformFlag && role.node.card != null ? role.node.card.transform : role.node.transform;
        return FloatText(style, text, anchor, delay, revert, offset, caster, null, null, -1, colors);
    }

    public int FloatText(string style, string text, Transform space, float delay, bool revert, Vector2 offset, Role caster, string colors) =>
        FloatText(style, text, space, delay, revert, offset, caster, null, null, -1, colors);

    /// <summary>Shows a text of one or more parts; tabs separate their styles, texts and colours.</summary>
    /// <param name="style">Names of styles.</param>
    /// <param name="text">Signed numbers of the first part are shortened: +250000 becomes +250K.</param>
    /// <param name="space">What the text follows.</param>
    /// <param name="delay">Seconds.</param>
    /// <param name="revert">Kept for callers; changes nothing, as <paramref name="segment"/>.</param>
    /// <param name="offset">Canvas units; none for texts that start at the bars.</param>
    /// <param name="caster">Whose bars those are.</param>
    /// <param name="floatText">One that still shows, to start it again with this text.</param>
    /// <param name="multiSegmentStyle">Its clip, time and size count.</param>
    /// <param name="segment">The hit.</param>
    /// <param name="colors">For each part top, foot and outline: "ffffff-ffcc00-402000".</param>
    /// <returns>What <see cref="FindFloatText"/> finds the text by.</returns>
    public int FloatText(string style, string text, Transform space, float delay, bool revert, Vector2 offset, Role caster, BattleFloatText floatText, string multiSegmentStyle, int segment, string colors)
    {
        bool isNew = floatText is null;
        BattleFloatText shown = floatText ?? CreateFloatText();
        int id = shown.uuid;
        Transform bars = floatTextConnect2RoleHud && (style.Contains("skill") || listStylesConnect2Role.Contains(style)) ? BarsOf(caster) : null;
        GameObject go;
        if (isNew) go = bars == null ? CreateTextGO() : CreateTextRoleGO(bars);
        else
        {
            go = shown.root;
            if (bars == null) SetGO(go);
            else SetTextRoleGO(go, bars);
        }
        if (bars != null) offset = Vector2.zero;

        BattleFloatTextStyle multiStyle = string.IsNullOrEmpty(multiSegmentStyle) ? null : styles.GetStyleByName(multiSegmentStyle);
        List<BattleFloatTextStyle> found = style.Split('\t').Select(styles.GetStyleByName).ToList();
        if (found[0] == null)
        {
            if (isNew)
            {
                shown.uuid = -1;
                DestryTextGO(go);
                DestryFloatText(shown);
            }
            return id;
        }
        string[] parts = text.Split('\t');
        numberSet.Clear();
        parts[0] = FormatByUnits(parts[0], ref numberSet);
        found[0].Scale = Vector3.one;
        shown.Bind(found, go, space, parts, delay, revert, offset + LayerOffset, multiStyle, string.IsNullOrEmpty(colors) ? null : colors.Split('\t'));
        if (!string.IsNullOrEmpty(found[0].identifyingName))
        {
            if (identifySet != null && identifySet.GetAssetByName(found[0].identifyingName) is { } picture) shown.SetIdentifying(picture);
            else Log.Error("标识图片资源中未配置:" + found[0].identifyingName);
        }
        if (isNew) textList.AddLast(shown);
        return id;
    }

    static Transform BarsOf(Role role) => role is null || role.node == null || role.node.Hud == null ? null : role.node.Hud.root;

    public BattleFloatText FindFloatText(int uuid) => textList.FirstOrDefault(text => text.uuid == uuid);

    public static string Number2UnitsFormat(long number) => number switch
    {
        <= 99999 => number.ToString(CultureInfo.InvariantCulture),
        <= 1000000 => (number / 1000).ToString(CultureInfo.InvariantCulture) + "K",
        _ => (number / 1000000).ToString(CultureInfo.InvariantCulture) + "M",
    };

    /// <summary>Shortens the numbers that have a sign, and the same digits wherever else they stand.</summary>
    /// <param name="textstr">The text.</param>
    /// <param name="numbers">Gets the numbers; may be null.</param>
    public string FormatByUnits(string textstr, ref List<double> numbers)
    {
        string text = textstr;
        foreach (Match match in numberRegex.Matches(textstr))
        {
            string digits = match.Groups[3].Value;
            if (!double.TryParse(digits, NumberStyles.Float, CultureInfo.InvariantCulture, out double value)) continue;
            numbers?.Add(match.Groups[1].Value == "+" ? value : -value);
            string shorter = Number2UnitsFormat((long)value);
            if (shorter != digits) text = text.Replace(digits, shorter);
        }
        return text;
    }

    /// <summary>For scripts: sizes a style by what its numbers mean, such as the share of hit points that a blow takes.</summary>
    public void CalculateTextScale(BattleFloatTextStyle style, List<double> numberSet, Role caster, int segment)
    {
        if (numberSet.Count == 0) return;
        foreach (BattleFloatTextStyle.ScaleInfo rule in style.scaleInfos ?? [])
        {
            if (!rule.enable || rule.scaleRanges is not { Length: > 0 } ranges) continue;
            double value;
            if (rule.playerProperty == BattleFloatTextStyle.PlayerProperty.Segment) value = segment;
            else if (rule.playerProperty == BattleFloatTextStyle.PlayerProperty.HP && numberSet[0] <= 0) value = caster.hudData.hp_max == 0 ? 1 : -numberSet[0] / caster.hudData.hp_max;
            else continue;
            float scale = (Array.Find(ranges, range => range.max >= value) ?? ranges[^1]).scale;
            if (scale == -1) continue;
            style.Scale = Vector3.one * scale;
            return;
        }
    }
}
