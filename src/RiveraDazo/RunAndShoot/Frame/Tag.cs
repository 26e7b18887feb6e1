namespace RunAndShootEnter;

/// <summary>Chasing monsters are told apart by these.</summary>
public static class Tag
{
    public static readonly string RunAI = "RunAI", ThiefAI = "ThiefAI", CarRunAI = "CarRunAI", CarThiefAI = "CarThiefAI";
}
