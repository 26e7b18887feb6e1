namespace Ostrel.Battle;

/// <summary>How strongly the camera leans towards something, and how much room it leaves around it.</summary>
[ScriptSlots, Serializable]
public class FoucesInfo
{
    public float weight;
    public float radius;

    public FoucesInfo() { }

    public FoucesInfo(float _w, float _r)
    {
        weight = _w;
        radius = _r;
    }
}
