/*
 * Accepts tech points and leaves all state as it was.
 */
namespace Torvane;

public static partial class TechManager
{
    public static void AddTechPoint(int value) { }
}
