/*
 * An empty type, used as the innermost element of PropController's backtrack lists.
 */
namespace WexloShadowTrick;

[Serializable]
public class Buff;
