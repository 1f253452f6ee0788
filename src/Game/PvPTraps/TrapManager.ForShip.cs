namespace Torvane;

public partial class TrapManager
{
    public TrapChickenRain trapChickenRain = new();
    public TrapAngelHeart trapAngelHeart = new();
    public TrapCorruptAttack trapCorruptAttack = new();
    public TrapChristmasGift trapChristmasGift = new();

    /// <summary>The battle's one, made where there is none.</summary>
    [StandIn]
    public static TrapManager InitInstance() => instance ??= Singletons.Create<TrapManager>(nameof(TrapManager));

    [StandIn]
    public static float GetShip1Delay() => 0;

    [StandIn]
    public void TryWing(int wing) { }

    [StandIn]
    public void DeactivatePvpSkill(int player) { }

    [StandIn]
    public void OnPlayerChangeShip() { }
}
