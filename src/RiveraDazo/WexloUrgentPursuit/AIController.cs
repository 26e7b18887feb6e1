/*
 * Gives this game its own type of the pursuit kit's AIController and adds nothing to it.
 */
namespace WexloUrgentPursuit;

public class AIController : RiveraDazo.Kits.Pursuit.AIController;
