namespace RunAndShootEnter;

/// <summary>Throws up who steps on it.</summary>
public class SpringUpTrigger : Component
{
    public float springUpSpeed = 30;
}
