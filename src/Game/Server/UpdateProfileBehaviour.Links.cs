/*
 * Takes a claimed link's code; the empty body leaves everything unchanged.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnClaimDeepLink(string code, string bindingToken) { }
}
