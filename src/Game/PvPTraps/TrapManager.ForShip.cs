/*
 * Equips the manager with four traps, created along with it, and with three hooks for ship and
 * wing whose bodies are empty.
 */
namespace Torvane;

public partial class TrapManager
{
    public TrapChickenRain trapChickenRain = new();
    public TrapAngelHeart trapAngelHeart = new();
    public TrapCorruptAttack trapCorruptAttack = new();
    public TrapChristmasGift trapChristmasGift = new();

    [StandIn]
    public void TryWing(int wing) { }

    [StandIn]
    public void DeactivatePvpSkill(int player) { }

    [StandIn]
    public void OnPlayerChangeShip() { }
}
