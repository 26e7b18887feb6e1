namespace DazidAzu;

/// <summary>Says which way the plank below it turns when it is touched.</summary>
public class Seesaw : Component
{
    public SeesawDir Dir;
}
