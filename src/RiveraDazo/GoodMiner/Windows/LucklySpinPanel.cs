/*
 * Draws a prize by weight and turns the wheel to its sector. StartRotate settles the prize before
 * anything moves, so the animation only shows a result that is already fixed. When the tween ends,
 * EndAnimCallback opens the reward panel, and that panel hands the prize over. From the draw to
 * that callback isRotating blocks further spins, which keeps curPropIndex valid for the prize
 * being shown.
 */
namespace GoodMiner;

/// <summary>A wheel with eight prizes. (The name is fixed.)</summary>
public class LucklySpinPanel : UIMonoBehaviour
{
    const float SectorAngle = 45, SpinSeconds = 3;

    /// <summary>Its children are the wheels.</summary>
    public Transform turnTable;
    public Button closeBtn, spin1, spin2;

    /// <summary>Prizes are shown on it.</summary>
    public Transform rewardRoot;

    List<Transform> trans;
    Transform curTurntable;

    /// <summary>Kind, item and amount of each sector.</summary>
    int[][] curLucklyItems;
    /// <summary>
    /// One weight for each sector, at the same index as its prize in curLucklyItems; the two must
    /// stay equally long.
    /// </summary>
    int[] curBranchWeight;
    int curPropIndex;
    Tween rotateTween;

    /// <summary>Five turns before the prize comes.</summary>
    readonly float[] defaultRotateAngle = [0, 0, 1800];
    bool isRotating;

    public override void Init(object param)
    {
        base.Init(param);
        closeBtn.onClick.AddListener(Close);
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
        spin1.onClick.AddListener(StartRotate);
        spin2.onClick.AddListener(StartRotate);
        // At least two wheels must be found, or the next lines run out of range.
        trans = Utils.FindChildrenComponent<Transform>(turnTable);
        trans[0].gameObject.SetActive(true);
        trans[1].gameObject.SetActive(false);
        curTurntable = trans[0];
        curLucklyItems = InitItem(1);
        curBranchWeight = GI.Data.branch1;
    }

    /// <returns>Null without such a table.</returns>
    public int[][] InitItem(int branch) => branch switch
    {
        1 => [[1, 1, 100], [1, 2, 200], [2, 3, 2], [2, 4, 2], [2, 1, 2], [2, 2, 2], [1, 3, 500], [1, 3, 1000]],
        2 => [[3, 1, 1], [3, 2, 1], [2, 1, 2], [2, 3, 2], [3, 1, 1], [3, 2, 1], [1, 3, 500], [1, 4, 1000]],
        _ => null,
    };

    public void StartRotate()
    {
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
        if (isRotating) return;
        isRotating = true;
        // The tick count is far beyond an int, so only its low 32 bits become the seed. Whatever
        // draws from Chance afterwards is affected too.
        Chance.Seed(unchecked((int)Clock.localNow.Ticks));
        curPropIndex = Utils.RandomIndex(curBranchWeight);
        int[] prize = curLucklyItems[curPropIndex];
        Log.Warning("大分类：" + prize[0] + "，小分类：" + prize[1] + "，数量：" + prize[2]);
        // Sector 3, for example, comes to rest at 135 degrees.
        RotateTween(0, 0, curPropIndex * SectorAngle);
    }

    /// <summary>Turns the wheel on, several times round, until it stands at these angles.</summary>
    public void RotateTween(float x, float y, float z)
    {
        rotateTween?.Stop();
        Vector3 now = curTurntable.localEulerAngles;
        // The current angle cancels out, so the wheel stops at the same place wherever it started.
        // From 135 to a prize at 90: 360 - 135 + 90 + 135 + 1800 = 2250, which is six full turns
        // and 90. The way there is 2115 degrees, a little under six turns.
        var target = new Vector3(x + now.x + defaultRotateAngle[0], y + now.y + defaultRotateAngle[1], 360 - now.z % 360 + z + now.z + defaultRotateAngle[2]);
        rotateTween = curTurntable.TweenLocalRotation(target, SpinSeconds, Turning.AllTurns).Ease(Ease.OutFlash).OnEnd(EndAnimCallback);
    }

    public void EndAnimCallback()
    {
        // Released before the kind is checked, so the wheel can be turned again even when no panel
        // opens.
        isRotating = false;
        int[] prize = curLucklyItems[curPropIndex];
        if (prize[0] is not (Prize.Money or Prize.Prop)) return;
        var shown = (UIMonoBehaviour)GI.UIMgr.Create(PrefabConfig.RewardPanel_path, prize, PanelMaskMode.None, null);
        if (shown == null) return;
        // The panel keeps its place in the world while it changes parents, so its position has to
        // be set to zero afterwards.
        shown.transform.SetParent(rewardRoot, true);
        ((Rectangle)shown.transform).anchoredPosition = Vector2.zero;
    }

    public override void Close()
    {
        base.Close();
        GI.AudioMgr.PlayEffect(AudioConfig.Button);
        Tweens.Stop(curTurntable);
    }
}
