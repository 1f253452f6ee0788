/*
 * Gives callers a Login that returns at once and does nothing.
 */
namespace Torvane;

public static partial class SocketManager
{
    public static void Login() { }
}
