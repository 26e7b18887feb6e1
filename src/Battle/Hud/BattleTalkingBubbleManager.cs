using System.Collections;
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Everything that is said on the stage: speech over actors, the fixed bubbles of the layout, the introduction that a tap on an
/// actor opens, and the details of a skill.
/// </summary>
[ScriptSlots]
public partial class BattleTalkingBubbleManager : BattleComponent
{
    /// <summary>Seconds of a battle before taps on actors count.</summary>
    const float TapDelay = 2;

    public BattleTalkingBubbleStyle style;
    public BattleTalkingBubbleCollection collection;

    /// <summary>All that the layout holds.</summary>
    public List<BattleStaticBubble> staticBubbles = new();
    [NotStored] public List<BattleTalkingBubble> dynamicBubbles = new();
    [NotStored] public Dictionary<BattleActorNode, List<BattleStaticBubble>> staticBubbleIndex;
    GameObject introductionBubble;
    BattleIntroductionBubble battleIntroductionBubble;

    /// <summary>Whose introduction is open.</summary>
    [NotStored] public BattleActorNode actorNode;
    [NotStored] public bool ignoreClick = true;

    /// <summary>The one made last.</summary>
    [NotStored] public BattleSkillDetailBubble skillDetailBubble;
    CanvasRaycaster mBattleTalkingBubbleGraphicRaycaster;
    PointerEvent mEventData;
    readonly List<PointerHit> mHitResults = new();
    RunningTask mDelayedCoroutine;

    /// <summary>Fixed bubbles that have nothing to say, or nobody to say it, in this battle.</summary>
    readonly HashSet<BattleStaticBubble> silent = new();

    public override void Awake()
    {
        base.Awake();
        if (hub != null && TryGetComponent(out CanvasScaler scaler)) hub.scalers.Add(scaler);
        staticBubbleIndex ??= new();
        foreach (BattleStaticBubble bubble in staticBubbles)
        {
            if (bubble.name.Split('_') is not [_, { } number] || !int.TryParse(number, out int slot)) continue;
            if (hub == null || hub.actorManager == null || slot < 0 || slot >= hub.actorManager.nodeList.Count)
            {
                Log.Error("The bubble '" + bubble.name + "' belongs to place " + slot + ", which this stage does not have");
                continue;
            }
            BattleActorNode node = hub.actorManager.nodeList[slot];
            if (!staticBubbleIndex.TryGetValue(node, out List<BattleStaticBubble> bubbles)) staticBubbleIndex[node] = bubbles = new();
            bubbles.Add(bubble);
        }
    }

    public override void Start()
    {
        if (hub == null) return;
        if (hub.input != null) hub.input.RegisterOnClickHandler(OnClick);
        FindRaycaster();
    }

    void FindRaycaster()
    {
        Transform canvas = hub.transform.Find("CanvasTalkingBubble");
        if (canvas != null) mBattleTalkingBubbleGraphicRaycaster = canvas.GetComponent<CanvasRaycaster>();
    }

    public override void LayoutLoaded()
    {
        silent.Clear();
        foreach (BattleStaticBubble bubble in staticBubbles)
        {
            string text = null;
            Guard.Each(BattleEvent.OnRequireBubbleText, ask => text = ask(bubble.bubbleId));
            if (text is null) silent.Add(bubble);
            bubble.Show(text);
        }
    }

    public override void InitializeAfterLoad()
    {
        foreach ((BattleActorNode node, List<BattleStaticBubble> bubbles) in staticBubbleIndex)
        {
            if (node.card != null) continue;
            silent.UnionWith(bubbles);
            SetStaticBubbleActive(node, false);
        }
    }

    // The overloads stay in this order: scripts replace them by their numbers.

    /// <summary>Speech at a point of the world.</summary>
    public void Show(GameObject template, string text, Vector3 pos)
    {
        // On a layer that is off its movement could not run, and it would stay for ever.
        if (template == null || string.IsNullOrEmpty(text) || !gameObject.activeInHierarchy) return;
        Rectangle copy = InstantiateUI(template);
        var bubble = copy.GetComponent<BattleTalkingBubble>();
        bubble.manager = this;
        PlaceAt(copy, pos);
        bubble.Show(text);
    }

    /// <summary>Speech over an actor, in a bubble that fits its place.</summary>
    public void Show(BattleActorNode node, string text)
    {
        if (collection == null || node == null || node.card == null) return;
        BattleTalkingBubble template = collection.SelectTalkingBubble(node.bubbleStyle, hub.player.random);
        if (template != null) Show(template.gameObject, text, node.card.GetAnchorPoint(null));
    }

    /// <summary>An introduction at a point of the world.</summary>
    /// <param name="template">None only closes the one that is open.</param>
    /// <param name="node">Whose introduction it is.</param>
    /// <param name="pos">Where it stands.</param>
    /// <param name="state">A <see cref="BattleIntroductionBubble.BubbleState"/>.</param>
    /// <param name="tipStr">What the state with the tip says.</param>
    public void Show(GameObject template, BattleActorNode node, Vector3 pos, int state, string tipStr)
    {
        DestroyBattleIntroductionBubble();
        if (template == null) return;
        Rotation turned = template.transform.localRotation;
        GameObject taken = GameObjectPool.GetPrefabPoolGameObject(template, PoolType.IntroductionBubble, transform, false);
        if (taken == null) return;
        introductionBubble = taken;
        battleIntroductionBubble = taken.GetComponent<BattleIntroductionBubble>();
        battleIntroductionBubble.manager = this;
        var place = (Rectangle)taken.transform;
        place.SetParent(transform, false);
        (place.localScale, place.localRotation) = (Vector3.one, turned);
        PlaceAt(place, pos);
        battleIntroductionBubble.SetData(node.role.bubbleData, (BattleIntroductionBubble.BubbleState)state, tipStr);
    }

    /// <summary>Details of a skill.</summary>
    /// <param name="strArr">"image", "name", "skill" and "desc".</param>
    public void Show(Dictionary<string, string> strArr)
    {
        // They stand in one place.
        if (skillDetailBubble != null) skillDetailBubble.UnloadObject();
        skillDetailBubble = InstantiateUI(collection.GetSkillDetailBubble().gameObject).GetComponent<BattleSkillDetailBubble>();
        skillDetailBubble.manager = this;
        if (!strArr.TryGetValue("image", out string image)) return;
        Sprite picture = collection.GetCharImageByName(image);
        if (picture == null)
        {
            Log.Error("获取图片失败，name=" + image);
            return;
        }
        Log.Info(picture.name);
        skillDetailBubble.Show(strArr, picture);
    }

    /// <summary>Opens an actor's introduction; once it is open, the next calls turn it over and close it.</summary>
    public void Show(BattleActorNode node, int state, string tipStr)
    {
        if (node.role is null || node.role.IsDead())
        {
            DestroyBattleIntroductionBubble();
            return;
        }
        if (node == actorNode)
        {
            if (battleIntroductionBubble != null) battleIntroductionBubble.SwitchState();
            return;
        }
        if (collection == null || node.card == null || !node.role.bubbleData.valid) return;
        BattleIntroductionBubble template = collection.SelectIntroductionBubble(node.bubbleStyle);
        if (template == null) return;
        Vector3 anchor = node.card.LocalToSpace(node.card.config.oriAnchor, null, node.transform);
        Show(template.gameObject, node, anchor, state, tipStr);
        actorNode = node;
        if (battleIntroductionBubble != null) ShowRecordedBuffs(node.role.id);
    }

    public void ShowInLocalization(BattleActorNode node, int state, string tipStr) => Show(node, state, tipStr);

    public void DestroyBattleIntroductionBubble()
    {
        GameObject closed = introductionBubble;
        if (closed != null) battleIntroductionBubble.Reset();
        // Also without a bubble: the actor's next tap must open one.
        (introductionBubble, battleIntroductionBubble, actorNode) = (null, null, null);
        if (closed == null) return;
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.IntroductionBubble, closed);
    }

    Rectangle InstantiateUI(GameObject obj)
    {
        var made = (Rectangle)Copy(obj).transform;
        made.SetParent(transform, false);
        made.localScale = Vector3.one;
        return made;
    }

    void PlaceAt(Rectangle bubble, Vector3 pos)
    {
        Vector2 screen = hub.battleCamera.WorldToScreenPoint(pos);
        if (((Rectangle)transform).ScreenToLocal(screen, hub.battleCamera, out Vector2 local)) bubble.anchoredPosition3D = local;
    }

    public void SetStaticBubbleActive(BattleActorNode node, bool active)
    {
        if (!staticBubbleIndex.TryGetValue(node, out List<BattleStaticBubble> bubbles)) return;
        foreach (BattleStaticBubble bubble in bubbles) SetActive(bubble, active);
    }

    static void SetActive(BattleStaticBubble bubble, bool active)
    {
        if (bubble.gameObject.activeSelf != active) bubble.gameObject.SetActive(active);
    }

    /// <summary>A tap on the stage. A bubble's own controls handle theirs themselves.</summary>
    public bool OnClick(Vector2 pos)
    {
        if (ignoreClick) return false;
        // The hub may have added it after our start.
        if (mBattleTalkingBubbleGraphicRaycaster == null) FindRaycaster();
        if (mBattleTalkingBubbleGraphicRaycaster != null)
        {
            mEventData ??= new();
            mEventData.position = pos;
            mHitResults.Clear();
            mBattleTalkingBubbleGraphicRaycaster.Raycast(mEventData, mHitResults);
            if (mHitResults.Count > 0) return false;
        }
        if (Physics.Raycast(hub.battleCamera.ScreenPointToRay(pos), out RayHit hit))
        {
            BattleActorNode node = hub.actorManager.GetNodeAtGameObject(hit.collider.gameObject);
            if (node != null)
            {
                Show(node, (int)BattleIntroductionBubble.BubbleState.STATE_INTRADUCTION, "");
                return true;
            }
        }
        DestroyBattleIntroductionBubble();
        return false;
    }

    public override void NotifyBattleBegin()
    {
        StopTask(mDelayedCoroutine);
        mDelayedCoroutine = StartTask(ClickAfterDelay(TapDelay));
    }

    public override void NotifyBattleEnd()
    {
        StopTask(mDelayedCoroutine);
        mDelayedCoroutine = null;
        ignoreClick = true;
    }

    IEnumerator ClickAfterDelay(float delay)
    {
        yield return Wait.Seconds(delay);
        mDelayedCoroutine = null;
        ignoreClick = false;
    }

    public override void NotifyDead(Role role)
    {
        if (role.node == null) return;
        SetStaticBubbleActive(role.node, false);
        if (role.node == actorNode) DestroyBattleIntroductionBubble();
    }

    /// <summary>Fixed bubbles of actors that have died speak again, and buffs are counted from none.</summary>
    public override void Reset()
    {
        DestroyBattleIntroductionBubble();
        mRoleBuffMap?.Clear();
        foreach (BattleStaticBubble bubble in staticBubbles) SetActive(bubble, !silent.Contains(bubble));
    }

    public override void Clear()
    {
        foreach (BattleTalkingBubble bubble in dynamicBubbles)
        {
            if (bubble == null) continue;
            bubble.StopTasks();
            Destroy(bubble.gameObject);
        }
        dynamicBubbles.Clear();
        if (skillDetailBubble != null) skillDetailBubble.UnloadObject();
        DestroyBattleIntroductionBubble();
        mBuffDataPool.Clear();
        mRoleBuffMap?.Clear();
    }
}
