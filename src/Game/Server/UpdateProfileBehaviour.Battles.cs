/*
 * Takes reports of level tries, boss plays and lucky bonuses; the bodies are empty, so a call
 * changes no state.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    /// <summary>Nobody wants to know.</summary>
    [StandIn]
    public static void OnLevelTry(int level, int difficulty, UpdateProfileMessageId message) { }

    [StandIn]
    public static void OnPlayBoss(int type, string detail, string bindingToken) { }

    [StandIn]
    public static void OnClaimLuckyBonus(int kind, string bindingToken) { }
}
