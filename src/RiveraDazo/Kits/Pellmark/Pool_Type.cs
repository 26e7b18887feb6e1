/*
 * Idle comes first, so a new unit counts as idle until it is lent.
 */
namespace Pellmark.Pool;

public enum Pool_Type { Idle, Work }
