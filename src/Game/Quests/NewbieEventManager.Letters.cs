namespace Torvane;

public partial class NewbieEventManager
{
    public const int Complete_Campaign_LV = 101;

    /// <summary>Letters of the big event, after a battle.</summary>
    [StandIn]
    public static void ShowRandomLetter(bool isWin, bool isCheat, Action onClose) => onClose?.Invoke();
}
