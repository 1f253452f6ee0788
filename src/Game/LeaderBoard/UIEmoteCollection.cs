/*
 * Offers a Show call that has no effect.
 */
namespace Torvane;

/// <summary>The player's emotes.</summary>
[StandIn]
public partial class UIEmoteCollection : SingletonPopup<UIEmoteCollection>
{
    public static void Show() { }
}
