using System.Collections;

namespace Ostrel.Battle;

/// <summary>
/// What a tap on an actor opens: who it is and what buffs it has, after another tap what it says. It grows with its texts, and
/// comes from a pool.
/// </summary>
[ScriptSlots]
public partial class BattleIntroductionBubble : Component
{
    public enum BubbleState
    {
        STATE_UNKNOWN,
        /// <summary>Name, stars, camp, two lines and the buffs.</summary>
        STATE_INTRADUCTION,
        /// <summary>The actor's words.</summary>
        STATE_TALKING,
        /// <summary>A hint.</summary>
        STATE_TIPS_CLICK,
    }

    /// <summary>How a rectangle stands in the template.</summary>
    public class BubbleInfo
    {
        public Vector2 sizeDelta;
        public Vector3 localPosition;
    }

    [NotStored] public BattleTalkingBubbleManager manager;

    /// <summary>The places that this one suits.</summary>
    public BubbleStyle style;

    /// <summary>Of a description of one line; higher ones make the frame grow.</summary>
    public float defaultHeight = 30.667f;
    public Rectangle bubbleFrame, textFrame1;

    // The plain labels are kept for scripts. Each line of the description has two elements, and the ones with "pro" show.
    public Label info1, _info1;
    public Rectangle textFrame2;
    public Label info2, _info2;
    public Image camp;
    public Label heroName;
    public Rectangle stars;
    public Label words, tipsWord;
    public Rectangle superStar, buffList;
    public RichLabel info1_pro, _info1_pro, info2_pro, _info2_pro, heroName_pro, words_pro, tipsWord_pro;
    BattleActorNode mFollowTarget;
    Transform mRoot, mFollowTargetTrans;
    Vector3 mFollowOffset;
    Button mBtn;
    RunningTask mDelayedCoroutine;
    readonly Dictionary<Rectangle, BubbleInfo> defaultBubbleInfo = new();
    [NotStored] public BubbleState curState;

    public override void Awake()
    {
        mRoot = transform;
        bubbleFrame = Part<Rectangle>("BubbleFrame");
        mBtn = Part<Button>("BubbleFrame");
        textFrame1 = Part<Rectangle>("BubbleFrame/TextFrame1");
        info1_pro = Part<RichLabel>("BubbleFrame/TextFrame1/Text");
        _info1_pro = Part<RichLabel>("BubbleFrame/TextFrame1/Text/Text");
        textFrame2 = Part<Rectangle>("BubbleFrame/TextFrame2");
        info2_pro = Part<RichLabel>("BubbleFrame/TextFrame2/Text");
        _info2_pro = Part<RichLabel>("BubbleFrame/TextFrame2/Text/Text");
        camp = Part<Image>("BubbleFrame/Camp");
        stars = Part<Rectangle>("BubbleFrame/Star");
        heroName_pro = Part<RichLabel>("BubbleFrame/Name");
        words_pro = Part<RichLabel>("BubbleFrame/Words");
        tipsWord_pro = Part<RichLabel>("BubbleFrame/TipsWord");
        superStar = Part<Rectangle>("BubbleFrame/superStar");
        buffList = Part<Rectangle>("BubbleFrame/BuffList");
        buffListContentRect = Part<Rectangle>("BubbleFrame/BuffList/Viewport/Content");
        buffListContent = buffListContentRect;
        Transform item = transform.Find("BubbleFrame/BuffList/Viewport/Content/t_buff");
        buffItem = item == null ? null : item.gameObject;
        InitBubbleDefaultInfo();
    }

    T Part<T>(string path) where T : Component
    {
        Transform found = transform.Find(path);
        return found == null ? null : found.GetComponent<T>();
    }

    void InitBubbleDefaultInfo()
    {
        if (defaultBubbleInfo.Count > 0) return;
        foreach (Rectangle part in new[] { bubbleFrame, textFrame1, textFrame2 })
            defaultBubbleInfo[part] = new BubbleInfo { sizeDelta = part.sizeDelta, localPosition = part.localPosition };
    }

    public void SetData(BattleBubbleData data, BubbleState state, string tipStr)
    {
        SetName(data.heroName);
        SetStar(data.starLv);
        SetCamp(manager.collection.GetSpriteByCampID(data.campID));
        SetIntroduction1(data.info1);
        SetIntroduction2(data.info2);
        SetWords(data.words);
        SetTipWords(tipStr);
        SwitchState(state);
    }

    public void SetName(string text) => heroName_pro.text = text;
    public void SetIntroduction1(string text) => SetLine(info1_pro, _info1_pro, text);
    public void SetIntroduction2(string text) => SetLine(info2_pro, _info2_pro, text);
    public void SetWords(string text) => words_pro.text = text;
    public void SetTipWords(string text) => tipsWord_pro.text = text;

    void SetLine(RichLabel first, RichLabel second, string text)
    {
        first.text = second.text = text;
        first.fontSize = second.fontSize = manager.hub.player.fontSize;
    }

    /// <param name="sprite">None for an actor of no camp.</param>
    public void SetCamp(Sprite sprite)
    {
        camp.sprite = sprite;
        camp.enabled = sprite != null;
    }

    public void SwitchState(BubbleState state)
    {
        if (state == curState) return;
        curState = state;
        if (state == BubbleState.STATE_UNKNOWN) return;
        bool introduces = state == BubbleState.STATE_INTRADUCTION;
        foreach (Component part in new Component[] { textFrame1, textFrame2, info1_pro, _info1_pro, info2_pro, _info2_pro, camp, stars, heroName_pro })
            part.gameObject.SetActive(introduces);
        words_pro.gameObject.SetActive(state == BubbleState.STATE_TALKING);
        tipsWord_pro.gameObject.SetActive(state == BubbleState.STATE_TIPS_CLICK);
        if (introduces)
        {
            mDelayedCoroutine = StartTask(DetermineFrameSize(0));
            return;
        }
        // Turned over before it was measured: that would show the buffs beside the words.
        StopTask(mDelayedCoroutine);
        mDelayedCoroutine = null;
        if (superStar != null) superStar.gameObject.SetActive(false);
        if (buffList != null) buffList.gameObject.SetActive(false);
    }

    /// <summary>What a tap does: turns the introduction over, and closes it after the words.</summary>
    public void SwitchState()
    {
        switch (curState)
        {
            case BubbleState.STATE_INTRADUCTION: SwitchState(BubbleState.STATE_TALKING); break;
            case BubbleState.STATE_TALKING: manager.DestroyBattleIntroductionBubble(); break;
            case BubbleState.STATE_TIPS_CLICK: SwitchState(BubbleState.STATE_INTRADUCTION); break;
        }
    }

    /// <summary>For the template's button.</summary>
    public void onClick() => SwitchState();

    /// <summary>Makes room for texts of more than one line.</summary>
    /// <param name="wait">Kept for scripts: it always waits for one frame, until the texts are laid out.</param>
    public IEnumerator DetermineFrameSize(float wait)
    {
        yield return null;
        mDelayedCoroutine = null;
        // Opened between two frames, the texts are not laid out yet.
        Layout.Rebuild(info1_pro.rectangle);
        Layout.Rebuild(info2_pro.rectangle);
        float offset1 = MathF.Max(0, info1_pro.rectangle.rect.height - defaultHeight), offset2 = MathF.Max(0, info2_pro.rectangle.rect.height - defaultHeight);
        // Hidden by the words or a hint, the list has left its height in the frame.
        if (offset1 > 0 || offset2 > 0 || (buffList != null && !buffList.gameObject.activeSelf))
        {
            SetHeight(bubbleFrame, offset1 + offset2);
            SetHeight(textFrame1, offset1);
            SetHeight(textFrame2, offset2);
            textFrame2.localPosition = defaultBubbleInfo[textFrame2].localPosition + Vector3.down * offset1;
        }
        UpdateBuffFrameSize();
    }

    void SetHeight(Rectangle part, float more) => part.sizeDelta = defaultBubbleInfo[part].sizeDelta + Vector2.up * more;

    /// <summary>Back to how the template is, before it goes to the pool.</summary>
    public void Reset()
    {
        foreach ((Rectangle part, BubbleInfo info) in defaultBubbleInfo) part.sizeDelta = info.sizeDelta;
        textFrame2.localPosition = defaultBubbleInfo[textFrame2].localPosition;
        (mFollowTarget, mFollowTargetTrans, mFollowOffset, manager) = (null, null, Vector3.zero, null);
        curState = BubbleState.STATE_UNKNOWN;
        if (buffList != null) buffList.gameObject.SetActive(false);
        ReleaseAllBuffs();
        StopTask(mDelayedCoroutine);
        mDelayedCoroutine = null;
    }

    /// <summary>Kept for scripts: the bubble itself stays where it is.</summary>
    public void SetFollowTarget(BattleActorNode node)
    {
        mFollowTarget = node;
        if (node == null || node.card == null) return;
        mFollowTargetTrans = node.card.transform;
        mFollowOffset = mRoot.localPosition - mFollowTargetTrans.localPosition;
    }
}
