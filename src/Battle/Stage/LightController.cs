namespace Ostrel.Battle;

/// <summary>Switches groups of lights: 0 ultimate skills, 1 the battle, 2 after it and screens.</summary>
[ScriptSlots]
public class LightController : Component
{
    /// <summary>Of each kind at most one group is on.</summary>
    public enum ConflictType { node = 1, skill, lobby, space, other_1, other_2, other_3, other_4 }

    public List<LightGroup> lightGroup = new();

    /// <summary>Of the main lights: 0 low, 1 medium, 2 high, 3 very high.</summary>
    public int ShadowResolution = 2;
    public Dictionary<ConflictType, LightGroup> currentGroups = new();

    /// <summary>The group that is on from the start; 0 and below are none.</summary>
    public int startOn = -1;

    public override void Start()
    {
        foreach (LightGroup group in lightGroup) LightOff(group);
        // Whoever asked for light before this stays lit.
        foreach (LightGroup group in currentGroups.Values) LightOn(group);
        if (startOn >= 1) SwitchLight(startOn);
    }

    public override void OnDestroy() => currentGroups.Clear();

    LightGroup Group(int index) => index >= 0 && index < lightGroup.Count ? lightGroup[index] : null;

    public void SwitchLight(int _index)
    {
        if (lightGroup is not { Count: > 0 })
        {
            Log.Error("Light group has none");
            return;
        }
        if (Group(_index) is not { } group)
        {
            Log.Error(string.Format("Can't find light group，index ={0}", _index));
            return;
        }
        if (currentGroups.GetValueOrDefault(group.confilictLayer) is { } shining)
        {
            if (shining == group) return;
            LightOff(shining);
        }
        currentGroups[group.confilictLayer] = group;
        LightOn(group);
    }

    /// <summary>Switches off whichever group of the same kind is on.</summary>
    public void TurnOffLight(int _index)
    {
        if (lightGroup is null || Group(_index) is not { } group) return;
        if (currentGroups.Remove(group.confilictLayer, out LightGroup shining)) LightOff(shining);
    }

    public void LightOn(LightGroup _group)
    {
        if (_group is null) return;
        Switch(_group, true);
        if (_group.mainLight != null)
        {
            _group.mainLight.shadows = _group.EnableShadow ? ShadowKind.Hard : ShadowKind.None;
            _group.mainLight.shadowResolution = 512 << Math.Clamp(ShadowResolution, 0, 3);
        }
        if (_group.subLight != null) _group.subLight.shadows = ShadowKind.None;
    }

    public void LightOff(LightGroup _group) { if (_group is not null) Switch(_group, false); }

    static void Switch(LightGroup group, bool on)
    {
        if (group.mainLight != null) group.mainLight.gameObject.SetActive(on);
        if (group.subLight != null) group.subLight.gameObject.SetActive(on);
    }
}
