/*
 * Tells two props apart; one never set is accelerate, 0.
 */
namespace RunAndShootEnter;

public enum PropType { accelerate, springUp }
