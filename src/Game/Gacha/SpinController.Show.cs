/*
 * Answers a call for the wheel's popup without opening anything.
 */
namespace Torvane;

public partial class SpinController
{
    public static void Show() { }
}
