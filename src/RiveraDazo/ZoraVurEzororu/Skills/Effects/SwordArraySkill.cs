/*
 * Leaves its timed strokes and its removal entirely to AreaSkill.
 */
namespace ZoraVurEzororu;

public class SwordArraySkill : AreaSkill;
