namespace DadorevUvurazEnter;

public class TargetManager(TargetType type)
{
    public Target target;
    public TargetType targetType = type;
}
