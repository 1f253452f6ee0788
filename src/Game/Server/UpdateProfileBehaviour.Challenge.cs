/*
 * Takes the report of a claimed daily challenge, with no effect.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnClaimDailyChallenge(TypeChallenge type, int difficulty, int total, string bindingToken) { }
}
