/*
 * Strikes just as AreaSkill does, without setting the sound volume first.
 */
namespace ZoraVurEzororu;

public class FlameSkill : AreaSkill;
