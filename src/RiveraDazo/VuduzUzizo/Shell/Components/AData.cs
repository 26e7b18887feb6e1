namespace vuskVuduzUzizo.SampleFrame02.Scripts.Componet;

/// <summary>Values that components of one object share.</summary>
public class AData
{
    protected int id = -1;
    public int ID => id;
}
