using System.Collections;

namespace DrawPunchEnter;

/// <summary>Switches what is seen of special blows and flying fists.</summary>
public class SkillProxy : Component
{
    /// <summary>Where a special blow hits.</summary>
    [NotStored] public List<GameObject> skillList = new();

    /// <summary>What gloves leave behind in the air.</summary>
    public List<TrailRenderer> boxEffectList = new();

    /// <summary>All that is seen of the boxer's own body.</summary>
    public List<GameObject> skinList = new();

    /// <summary>Nothing hurts him.</summary>
    public GameObject EffectStrong;

    bool isStop;
    RunningTask CoHide;

    public override void Awake()
    {
        foreach (TrailRenderer trail in boxEffectList) trail.gameObject.SetActive(false);
    }

    public override void OnEnable() => HideSkill();

    public void ShowSkill(int index)
    {
        for (int i = 0; i < skillList.Count; i++) skillList[i].SetActive(i == index);
        ShowBoxEffect();
    }

    public void HideSkill()
    {
        foreach (GameObject zone in skillList)
            if (zone != null) zone.SetActive(false);
    }

    public void ShowBoxEffect()
    {
        isStop = false;
        foreach (TrailRenderer trail in boxEffectList) Util.SetActiveExten(trail.gameObject, true);
    }

    public void HideBoxEffect()
    {
        isStop = true;
        // Whoever has fallen out of the ring is not seen any more.
        if (gameObject.activeInHierarchy && CoHide is null or { isDone: true }) CoHide = StartTask(CoCheck());
    }

    /// <summary>Trails may run out first.</summary>
    IEnumerator CoCheck()
    {
        while (isStop && boxEffectList.Count > 0 && boxEffectList[0].pointCount > 2) yield return null;
        foreach (TrailRenderer trail in boxEffectList) Util.SetActiveExten(trail.gameObject, false);
        isStop = false;
        CoHide = null;
    }
}
