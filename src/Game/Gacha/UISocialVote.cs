/*
 * Answers a call for the social vote without opening anything.
 */
namespace Torvane;

/// <summary>The social vote.</summary>
[StandIn]
public partial class UISocialVote : SingletonPopup<UISocialVote>
{
    public static void Show() { }
}
