namespace Art;

/// <summary>The templates of cards and of what powers do.</summary>
sealed class DefenceSkills : Generator
{
    public override IEnumerable<GeneratedFile> Make() => [DefenceBoard.List("ab_skill", []), DefenceBoard.List("ab_skill2", [])];
}
