/*
 * Selects how a prop's number changes a unit's; None leaves it unchanged.
 */
namespace DedoDaDazu;

public enum DrawOperator { None, Add, Subtract, Multiplication, Division }
