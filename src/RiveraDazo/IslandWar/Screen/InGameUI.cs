/*
 * Keeps the books of the screen over the island: energy, soldiers not yet placed and, in battle,
 * boats not yet sailed. InitUI sets the level and records the formation, and the resets then
 * rebuild cards and energy from the level's row less what is recorded. RemoveSoliderIDByIndex pays
 * for a soldier and AddSoliderID gives the price back. OnBattleEvent turns the formation into
 * waiting boats, and ToPutBattleBoat hands them out one by one. A boat's number is at once its
 * card's index and its key in both dictionaries.
 */
using System.Globalization;
using RiveraDazo.Kits;
using TinyStaticData;
using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>What lies over the island: cards of those who may still be sent, their price, and the boats that wait.</summary>
public partial class InGameUI : LevelPart<InGameUI>
{
    public Label mLevelTxt;
    public CanvasGroup mReadyGroup, mEmbattleGroup, mBattleGroup;
    public Button mEmbattleBtn, mBattleBtn, mSureForEmbattleBtn, mInfoBtn;

    /// <summary>Pictures of soldiers, found by their name.</summary>
    public Sprite[] mSoliderSpriteArr = [];
    public SoliderCardUI[] mSoliderCardArr = [];
    public Rectangle mEnergyMaskTrans;
    public Label mEnergyTxt;

    /// <summary>A boat being filled, loaded, the next to go, and gone.</summary>
    public Sprite[] mBoatStateSpriteArr = [];
    public BoatCardUI[] mBoatCardArr = [];
    public EmbattleInput mEmbattleInput;

    /// <summary>Numbers that fly up when energy is paid.</summary>
    public List<CanvasGroup> mEnergySubList = new();

    int mLevelID;
    Vector2 mEnergySubInitPos, mEnergyMaskSize;
    /// <summary>
    /// The current value is the maximum less the cost of those placed, so it has to change together
    /// with mSoliderIDList.
    /// </summary>
    int mMaxEnergyVal, mCurEnergyVal;
    Camera mUICamera;
    /// <summary>
    /// Entry i belongs to card i. An id may occur several times, once for each squad.
    /// </summary>
    readonly List<int> mSoliderIDList = new();
    readonly List<ESoliderType> mSoliderTypeList = new();
    /// <summary>
    /// Keeps its old number after the last boat has sailed, so check that the dictionary still has
    /// the key.
    /// </summary>
    int mSelectedBoatIndex;

    /// <summary>By boat: who waits in those that have not sailed.</summary>
    Dictionary<int, int[]> mBattleSoliderIDDict = new();

    /// <summary>The formation that went into the last battle.</summary>
    readonly Dictionary<int, int[]> mRecordSoliderIDDict = new();
    PointerEvent mPointerEventData;
    List<PointerHit> mRaycastResults;

    public Camera UICamera => mUICamera;

    public override void Awake()
    {
        base.Awake();
        for (int i = 0; i < mBoatCardArr.Length; i++) mBoatCardArr[i].Init(i, OnBoatCardClickEvent);
        mEmbattleBtn.onClick.AddListener(OnEmbattleEvent);
        mBattleBtn.onClick.AddListener(OnBattleEvent);
        mSureForEmbattleBtn.onClick.AddListener(OnSureForEmbattleEvent);
        mInfoBtn.onClick.AddListener(OnSoliderInfoEvent);
        mEnergyMaskSize = mEnergyMaskTrans.sizeDelta;
        mEmbattleInput.enabled = false;
        foreach (CanvasGroup cost in mEnergySubList)
        {
            cost.alpha = 0;
            // One starting place serves all the numbers; the last in the list decides it.
            mEnergySubInitPos = ((Rectangle)cost.transform).anchoredPosition;
        }
        mPointerEventData = new PointerEvent();
        mRaycastResults = new List<PointerHit>();
        mUICamera = GetComponentInParent<Canvas>(true).worldCamera;
    }

    static LevelStaticItem LevelOf(int id) => StaticPool.Get<LevelStatic>().GetByKey(id);
    /// <summary>
    /// "12#7#7" gives 12, 7 and 7. An empty piece between two signs would make int.Parse throw.
    /// </summary>
    static IEnumerable<int> SoldiersOf(LevelStaticItem level) => level.SoldierId.Split('#').Select(id => int.Parse(id, CultureInfo.InvariantCulture));

    /// <param name="formation">Who already stands in the boats.</param>
    public void InitUI(int levelId, Dictionary<int, int[]> formation)
    {
        mLevelID = levelId;
        // Has to come before ResetAndInit, which takes the recorded soldiers off the cards and
        // their cost off the energy.
        Record(formation);
        mLevelTxt.text = levelId.ToString(CultureInfo.InvariantCulture);
        ResetAndInit();
        mSoliderTypeList.Clear();
        mSoliderTypeList.AddRange(SoldiersOf(LevelOf(levelId)).Select(id => SoldiresStatic.Find(id).m_type).Distinct().Order());
        // Comes after ResetAndInit, which would set the step back to None.
        if (levelId == 1) UpdateGuideStep(EGuideStep.EmbattleBtn);
    }

    public void ResetAndInit()
    {
        ResetGuide();
        ResetSoliderCard();
        ResetBoatCard();
    }

    public void UpdateByState(EGameState state)
    {
        // When the battle is over, the groups stay as they were.
        if (state == EGameState.Over) return;
        mReadyGroup.SetGroupVisible(state is EGameState.Ready or EGameState.Reset);
        mEmbattleGroup.SetGroupVisible(state == EGameState.Embattle);
        mBattleGroup.SetGroupVisible(state == EGameState.Battle);
        mEmbattleInput.enabled = state == EGameState.Embattle;
    }

    void ResetSoliderCard()
    {
        LevelStaticItem level = LevelOf(mLevelID);
        mMaxEnergyVal = mCurEnergyVal = level.Energy;
        mSoliderIDList.Clear();
        mSoliderIDList.AddRange(SoldiersOf(level));
        // In the middle, but still while it empties: who taps a card again must not hit another one.
        Vector2 first = mSoliderCardArr[0].rectangle.anchoredPosition, last = mSoliderCardArr[^1].rectangle.anchoredPosition;
        var row = (Rectangle)mSoliderCardArr[0].transform.parent;
        // With eight places 100 apart and five soldiers, 350 * (1 - 4/7) moves the row by 150,
        // which centres the five. The count is taken before placed soldiers are removed below, so
        // the row stays put. It needs at least two places, as it divides by their number less one.
        row.anchoredPosition = new Vector2((last.x - first.x) / 2 * (1 - (mSoliderIDList.Count - 1f) / (mSoliderCardArr.Length - 1)), row.anchoredPosition.y);
        foreach (int id in mRecordSoliderIDDict.Values.SelectMany(ids => ids))
        {
            // -1 marks a place where nobody stands.
            if (id == -1) continue;
            mCurEnergyVal -= SoldiresStatic.Find(id).m_energyCost;
            // Takes out one entry only, so a second squad with the same id keeps its card.
            mSoliderIDList.Remove(id);
        }
        UpdateSoliderList(true);
        UpdateEnergyPro();
    }

    void UpdateSoliderList(bool isSort)
    {
        // Taking an entry out leaves the rest in order; sorting is needed only when the list is
        // refilled or added to.
        if (isSort) mSoliderIDList.Sort(CompareCards);
        for (int i = 0; i < mSoliderCardArr.Length; i++)
        {
            SoliderCardUI card = mSoliderCardArr[i];
            card.IsVisible = i < mSoliderIDList.Count;
            if (!card.IsVisible) continue;
            card.InitByID(mSoliderIDList[i]);
            card.IsTouching = i == mEmbattleInput.CardUIIndex;
            card.IsAffordable = CheckEnergyEnough(mSoliderIDList[i]);
        }
    }

    /// <summary>The highest level first, then the best, then by kind.</summary>
    static int CompareCards(int a, int b)
    {
        SoldiresStaticItem one = SoldiresStatic.Find(a), other = SoldiresStatic.Find(b);
        // The minus signs put high values first: level 3 with quality 1 comes before level 2 with
        // quality 5, since -3 is less than -2 and quality counts only between equal levels.
        return (-one.m_level, -one.m_quality, one.m_type).CompareTo((-other.m_level, -other.m_quality, other.m_type));
    }

    void UpdateEnergyPro()
    {
        mEnergyTxt.text = mCurEnergyVal + "/" + mMaxEnergyVal;
        Tweens.Stop(mEnergyMaskTrans);
        // The width is a float and is multiplied first, so nothing is lost to whole-number
        // division: 300 wide with 7 of 20 left gives 105.
        mEnergyMaskTrans.TweenSize(new Vector2(mEnergyMaskSize.x * mCurEnergyVal / mMaxEnergyVal, mEnergyMaskSize.y), 0.5f);
    }

    void PlayEnergySubEffect(int val)
    {
        // A number that has nearly faded is free again. If all still fly, the first is copied, so
        // the list grows to as many as were ever needed at once and must hold at least one from
        // the start.
        CanvasGroup cost = mEnergySubList.Find(g => g.alpha < 0.1f);
        if (cost == null)
        {
            cost = Copy(mEnergySubList[0], mEnergySubList[0].transform.parent);
            mEnergySubList.Add(cost);
        }
        Tweens.Stop(cost);
        var place = (Rectangle)cost.transform;
        // The fading runs on the group and the rising on its rectangle, so both have to be
        // stopped.
        Tweens.Stop(place);
        cost.GetComponentInChildren<Label>().text = val.ToString(CultureInfo.InvariantCulture);
        cost.alpha = 1;
        place.anchoredPosition = mEnergySubInitPos;
        place.TweenAnchoredPosition(mEnergySubInitPos + new Vector2(0, 20), 0.5f);
        // 0.2 seconds of waiting and 0.3 of fading end together with the rise of 0.5.
        cost.TweenAlpha(0, 0.3f).Delay(0.2f);
    }

    public bool CheckEnergyEnough(int soliderID) => mCurEnergyVal >= SoldiresStatic.Find(soliderID).m_energyCost;

    public void AddSoliderID(int soliderID)
    {
        mCurEnergyVal += SoldiresStatic.Find(soliderID).m_energyCost;
        mSoliderIDList.Add(soliderID);
        UpdateEnergyPro();
        UpdateSoliderList(true);
    }

    public void RemoveSoliderIDByIndex(int index)
    {
        // An index without a soldier, such as -1, costs nothing.
        if (index < 0 || index >= mSoliderIDList.Count) return;
        // Read before RemoveAt, after which the index means the next soldier or none.
        int cost = SoldiresStatic.Find(mSoliderIDList[index]).m_energyCost;
        mCurEnergyVal -= cost;
        PlayEnergySubEffect(-cost);
        UpdateEnergyPro();
        mSoliderIDList.RemoveAt(index);
        UpdateSoliderList(false);
    }

    /// <param name="index">The card that the finger has taken, or -1 when it lets go.</param>
    public void OnTouchCardUIIndex(int index)
    {
        // Which card looks taken comes from mEmbattleInput.CardUIIndex, not from the parameter, so
        // that has to be set before this call.
        UpdateSoliderList(false);
        // Whoever carries a squad needs nobody to show it.
        if (GuideStep is EGuideStep.Drag1 or EGuideStep.Drag2) mGuideGroup.alpha = index < 0 ? 1 : 0;
    }

    /// <summary>
    /// Null if no picture has that name.
    /// </summary>
    public Sprite GetSoliderSprite(string name) => Array.Find(mSoliderSpriteArr, s => s.name == name);

    void Raycast(Vector2 screenPos)
    {
        // The list is shared by the methods below and holds only the latest query, so read it
        // before asking again.
        mRaycastResults.Clear();
        mPointerEventData.position = screenPos;
        EventSystem.current.RaycastAll(mPointerEventData, mRaycastResults);
    }

    public bool IsOverUI(Vector2 screenPos)
    {
        Raycast(screenPos);
        return mRaycastResults.Count > 0;
    }

    public bool IsOverCardUIZone(Vector2 screenPos)
    {
        Raycast(screenPos);
        return mRaycastResults.Exists(hit => hit.gameObject.TryGetComponent(out CardBGUI _));
    }

    public bool RaycastCardInfo(Vector2 screenPos, out int cardIndex, out int soliderID)
    {
        cardIndex = soliderID = -1;
        Raycast(screenPos);
        foreach (PointerHit hit in mRaycastResults)
        {
            if (!hit.gameObject.TryGetComponent(out SoliderCardUI card)) continue;
            int index = Array.IndexOf(mSoliderCardArr, card);
            // In the lesson only the first card answers, and only at the drag steps. At Drag1 a
            // touch on card 2 returns false with both results still -1.
            if (GuideStep != EGuideStep.None && !(GuideStep is EGuideStep.Drag1 or EGuideStep.Drag2 && index == 0)) return false;
            (cardIndex, soliderID) = (index, card.SoliderID);
            return true;
        }
        return false;
    }

    void OnEmbattleEvent()
    {
        SoundManager.Instance.PlayClickButton();
        WorldManager.Instance.UpdateByState(EGameState.Embattle);
        ToNextGuideEvent(EGuideStep.EmbattleBtn);
    }

    void OnSureForEmbattleEvent()
    {
        SoundManager.Instance.PlayClickButton();
        WorldManager.Instance.UpdateByState(EGameState.Ready);
        ToNextGuideEvent(EGuideStep.SureBtn);
    }

    void OnSoliderInfoEvent() => SoliderInfoUI.Instance.ShowUI(mSoliderTypeList);

    void OnBattleEvent()
    {
        SoundManager.Instance.PlayClickButton();
        // Null leaves everything as it is: the player sees a message and stays in the preparation.
        if (WorldManager.Instance.ReadyMgr.GetBattleSoliderDict() is not { } formation)
        {
            ToastUI.Instance.Toast(TinyLang.Get(27110407));
            return;
        }
        mBattleSoliderIDDict = formation;
        // Record overwrites only boats that are in the new formation. If boats 0 and 2 sailed last
        // time and only 0 does now, boat 2 would otherwise keep its old crew in the record.
        ClearRecordSoliderDict();
        Record(formation);
        // Min throws on an empty dictionary, so a formation that is not null needs at least one
        // boat.
        mSelectedBoatIndex = formation.Keys.Min();
        UpdateBoatCardList();
        mBoatCardArr[mSelectedBoatIndex].PlayLight();
        WorldManager.Instance.UpdateByState(EGameState.Battle);
        SoundManager.Instance.PlayEnterBattle();
        ToNextGuideEvent(EGuideStep.BattleBtn);
    }

    void OnBoatCardClickEvent(int index)
    {
        // Boats that are empty or gone cannot be chosen, and before the battle none can, as
        // ResetBoatCard empties the dictionary.
        if (!mBattleSoliderIDDict.ContainsKey(index)) return;
        // Darkened while the index still names the old boat. A touch on the chosen one ends with
        // it lit again.
        mBoatCardArr[mSelectedBoatIndex].PlayDark();
        mSelectedBoatIndex = index;
        UpdateBoatCardList();
        mBoatCardArr[index].PlayLight();
    }

    /// <returns>Who sits in the boat that sails next; null when there is none.</returns>
    public int[] ToPutBattleBoat()
    {
        if (!mBattleSoliderIDDict.Remove(mSelectedBoatIndex, out int[] soldiers)) return null;
        mBoatCardArr[mSelectedBoatIndex].PlayDark();
        // The lowest number left comes next: with boats 0, 1 and 3 waiting, sending 1 makes it 0.
        if (mBattleSoliderIDDict.Count > 0) mSelectedBoatIndex = mBattleSoliderIDDict.Keys.Min();
        UpdateBoatCardList();
        if (mBattleSoliderIDDict.ContainsKey(mSelectedBoatIndex)) mBoatCardArr[mSelectedBoatIndex].PlayLight();
        // Nothing is left to choose, and the view comes nearer: the row would cover the boats on the near beach.
        else mBattleGroup.SetGroupVisible(false);
        return soldiers;
    }

    public int GetBattleSoliderGroupNum() => mBattleSoliderIDDict.Count;

    void UpdateBoatCardList()
    {
        for (int i = 0; i < mBoatCardArr.Length; i++)
        {
            if (!mBoatCardArr[i].IsUnlock) continue;
            // The missing key is tested first, so a boat that has just sailed shows as gone even
            // while it is still the selected one. A boat that was never filled gets the same
            // picture.
            mBoatCardArr[i].BoatSprite = mBoatStateSpriteArr[!mBattleSoliderIDDict.ContainsKey(i) ? 3 : i == mSelectedBoatIndex ? 2 : 1];
            mBoatCardArr[i].ShowCrew(mBattleSoliderIDDict.GetValueOrDefault(i));
        }
    }

    void ResetBoatCard()
    {
        mBattleSoliderIDDict.Clear();
        int ships = LevelOf(mLevelID).ShipNum;
        for (int i = 0; i < mBoatCardArr.Length; i++)
        {
            // A ShipNum of 2 opens cards 0 and 1 and locks the others.
            mBoatCardArr[i].IsUnlock = i < ships;
            mBoatCardArr[i].BoatSprite = mBoatStateSpriteArr[0];
            mBoatCardArr[i].ShowCrew(null);
            mBoatCardArr[i].ResetCard();
        }
    }

    /// <summary>
    /// Hands out the record itself, so the caller sees later changes and can make some.
    /// </summary>
    public Dictionary<int, int[]> GetRecordSoliderDict() => mRecordSoliderIDDict;

    void Record(Dictionary<int, int[]> formation)
    {
        // The crews are copied, because ClearRecordSoliderDict overwrites the recorded arrays and
        // would otherwise empty the waiting boats as well.
        foreach ((int boat, int[] soldiers) in formation) mRecordSoliderIDDict[boat] = [.. soldiers];
    }

    public void ClearRecordSoliderDict()
    {
        // The boats stay in the record with every place at -1, which ResetSoliderCard skips, so
        // nobody is charged for.
        foreach (int[] soldiers in mRecordSoliderIDDict.Values) Array.Fill(soldiers, -1);
    }
}
