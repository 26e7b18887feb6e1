using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>What the player has been shown. Each step is marked as begun (0) or finished (1).</summary>
public class GuideMgr : LazySingleton<GuideMgr>
{
    public static readonly string Key_RunAnndShooting_GuideData = "Key_RunAnndShooting_GuideData";

    /// <summary>What a step points at has been used.</summary>
    public Action OnCloseGuideDlgAction;

    Dictionary<int, int> guideDic = new();
    int curGuideId;
    GuideStep guideStep;

    public GuideStep GetGuideStep { get => guideStep; set => guideStep = value; }

    public void LoadData()
    {
        guideDic = new();
        ParseSkinByString(Preferences.GetText(Key_RunAnndShooting_GuideData, "0:0,0"), ref guideDic, ref curGuideId, true);
    }

    /// <param name="data">"4:0, 1;4, 0;": the present step, then each one with its mark.</param>
    public void ParseSkinByString(string data, ref Dictionary<int, int> dic, ref int curIndex, bool checkExist) => SkinMgr.ParseSkinByString(data, dic, ref curIndex, checkExist);

    public void AddGuideStep(int guideId)
    {
        if (!guideDic.TryAdd(guideId, 0)) return;
        curGuideId = guideId;
        guideStep = (GuideStep)guideId;
        SaveTaskData();
    }

    public void FinishCurGuide(int guideId)
    {
        if (!guideDic.ContainsKey(guideId)) return;
        guideDic[guideId] = 1;
        SaveTaskData();
    }

    public void SaveTaskData() =>
        Preferences.SetText(Key_RunAnndShooting_GuideData, curGuideId + ":" + string.Concat(guideDic.Select(one => one.Key + ", " + one.Value + ";")));

    /// <summary>Players learn on the road, so no step is ever forced on them.</summary>
    public bool IsFinishGuide(int guideId) => true;
}
