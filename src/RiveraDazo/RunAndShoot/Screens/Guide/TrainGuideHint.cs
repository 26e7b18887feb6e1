namespace RunAndShootEnter;

/// <summary>Belongs to one step of the training.</summary>
public class TrainGuideHint : Component
{
    public InputMove inputMove;
}
