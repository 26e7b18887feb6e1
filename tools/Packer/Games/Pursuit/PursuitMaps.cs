/*
 * Holds the street maps of three pursuit games as text drawings, which StreetMap.Read turns into
 * arrays once, when the class is first used. Points stand on every second column and every second
 * line of a map; the signs between them are the streets, and a blank there means no street. A line
 * of ==== parts one band of maps from the next. Each map has exactly one T and at least one E and
 * one P.
 */
namespace Packer.Kit;

/// <summary>
/// The streets of the pursuit games, five maps side by side. o is a point, E an exit, P a police, T the thief, G a grandma,
/// B a box, L a traffic light. Lines are streets; &gt; and &lt; lead one way.
/// </summary>
static class PursuitMaps
{
    /// <summary>
    /// The maps of a band begin at columns 0, 11, 22, 33 and 44: nine columns for up to five
    /// points, then two blanks. In the first map T stands at column 2 of the fifth line, with a -
    /// to its right and a | below, so two streets leave it. Keep the columns when editing, since
    /// one blank too many shifts all maps to the right of it.
    /// </summary>
    public static readonly StreetMap[] Catch = StreetMap.Read("""
        E-o-o        o-P      o-P-o      P-P-o      P-o-P
        |\| |        | |      |   |      |/| |      | | |
        o-o P        T-o-P    o-o T-o    o-o-T      E T-o
        |   |            |    |/|   |    |          |
        o T-o      E-o-P-E    o-o-o-o    o-P-o E    o-o-G
        | |        | | |      | |  /|      | |/|    | | |
        P-o        o-o-o      o-o E-P      E-B-o    o-o-o
        ====
        o-o-P-o    o-o-E-P-B  E-P-o-o    o-E-P o-o    E-o P-o
        | | |\|    | |\| | |  |   | |    | | | | |    | | | |
        o-T-o-P    o-o o-o E  P-o-o E    o-o-o-o P    P-o-o-E
            | |    |   |\| |  | | | |    |   | | |      | | |
        E-o-o-o    o-G o-P-o  o-T o-o    o-o-o T-o  o-o-T-o-P
        | | |\|    |\| | | |   /| |      |/| |   |  | | |/| |
        o-o-o E    o-o T o-o  o-o-P-o    o o-o-o-o  o-P-o-o-o
        | |/| |    | | |   |  |   | |    | |\  | |  |\|   | |
        o-o-o-o    o-o-o-P-o  o-o-E-o    o-o-o-P-E  o-o-o-o-E
                                                    | | | | |
                                                    o-o o-o-o
        """);

    /// <summary>
    /// Slanting streets stand between four points: the / in the first map joins the last point of
    /// its first line with the middle one of the next. The fifth map of each band is taller than
    /// the others, so its last lines begin with blanks up to column 44.
    /// </summary>
    public static readonly StreetMap[] Exits = StreetMap.Read("""
        E-o-o      P-E        P-o-E-o    P   E-o    P-o-o-E
        |  /|      | |        |    \|    |\  | |    | | |\|
        o-o-o      o-o T-o    o-T o-o    o o-o-o    P-o o-G
        |          | | | |      | | |    |  \|\|    | |   |
        o T-o      E-o o-P      o B-E    o-T o-o    o T   o
        | | |        | |        | | |    | | | |    | |  /|
        P-o-P        P-o        P-P-o    P-o E-o    o-o o E
                                                    | | | |
                                                    o-P-o-o
        ====
        E-o-o-o    o-P E-o      P-o-o    P-P-o-o    P-o-o-o-E
        |/|  /|    |\| | |      | | |    | | |\|    | | | |\|
        o-o-o-o    E-o o-o    E-o-T o    E o o-G    E-o-o o o
        | |   |    |/    |    | | | |    | | |       \| | | |
        o-P-o-o    o T-o-P    P o-o-E    o-o o-B-o    o-T-o-P
          |        | |   |    |     |    | | | |/     | | |\|
        E-o-T-o    o-o o-o    o-o-o-P    o-T o-o-o  o-o-o-P o
        | | | |    |   | |    | |/| |    |   | |/   |   | | |
        o-P-o-o    o-P-B-o    E-o o-o    P-E-o-o    E-o o-o-o
                                                    | | | |\|
                                                    P-o-o-E o
        """);

    /// <summary>
    /// Only these maps have one-way streets and traffic lights. In the first, the arrows of all
    /// three police point to the one road on which T stands. Its leading blanks count: only the
    /// indentation of the closing quotes is cut off, so the road stays at column 2. The last band
    /// has two maps.
    /// </summary>
    public static readonly StreetMap[] Chase = StreetMap.Read("""
          E          E-o        o-o      E-o-o-o      o-E
          |          |\|        | |      |/|  \|      |
        P>o        P o-G      P-o-P      P o-o-E    o-o T-o
          |        |\  |      | |\|      |          |/| |\|
          T        o-T o      E T-o-P    o-o-T      o-o o-P
          |          | |      |     |    |   |       \| |
        P>o          o-P      B-o-E-o    P-P-o        L-P
          |
          o<P
        ====
          o-o-E    o-o-o-P    E-o-P-o    o-o-o-P-o  o-o-E
          |/| |    |   | |    | | |\|    | | | | |  | | |
          o-o-o    o-T o-E    o-o-o o    o-o-T o-o  o-o-o o-P
              |       \  |    |   |        | |   |  | |   | |
        o-T-o-P      o-P-o    o T-o      G-P o o-o  o-P-o-T-o
         \  | |      |   |    | | |      | | | | |  | |     |
        L-o-P-E    o-o-o-P    o o o-o    o-o-o-P-E  L o-P-o-E
        |   |\|    |\| |      | | | |    |   | | |  | |\| | |
        o-o-o P    E-G-o      E-P-P-B    o-E-B-o-o  o-E-B-P-o
        ====
        o-o-o-E      E-P-o-E
        | | |/       |   | |
        E-o-G o-L  o P-o B-o
        | |/  | |  |\| | | |
        o-P-o-P-o  G-o-o-o-P
        | |\  | |  |   | | |
        P-o-T-o-o  L-o T-o o
        |/  |/|    |/| |  /|
        o-o-o-o-o  E-P-o-o-o
          | | | |
          E-P-o-o
        """);
}
