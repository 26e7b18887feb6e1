/// <summary>Makes everything under an object see-through.</summary>
public class FadeTrack : SkillTrack<FadeClip, Transform>;
