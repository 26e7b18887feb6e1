/*
 * Takes its whole behaviour from StrikeSkill and adds nothing to it.
 */
namespace ZoraVurEzororu;

public class FlameSkill : StrikeSkill;
