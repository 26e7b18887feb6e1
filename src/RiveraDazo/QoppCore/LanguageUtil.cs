namespace ZizedOzoziru.QoppCore;

/// <summary>Kept for its name; it does nothing.</summary>
public class LanguageUtil;
