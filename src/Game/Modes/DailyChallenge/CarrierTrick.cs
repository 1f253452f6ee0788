using static Torvane.TypeChallenge;

namespace Torvane;

/// <summary>What it does, beside the prize, to shoot an enemy of a daily challenge that carries one: something else on each planet.</summary>
static class CarrierTrick
{
    const float BlastRadius = 1.7f, FreezeTime = 2.5f, SuperTime = 3;
    const int Drones = 2, LightningJumps = 4;

    /// <summary>The key of what it is called.</summary>
    public static string NameOf(TypeChallenge planet) => planet switch
    {
        Gold => "txt_trick_burst",
        Crystal => "txt_trick_lightning",
        Ticket => "txt_trick_drone",
        TypeChallenge.Stone => "txt_trick_super",
        _ => "txt_trick_freeze",
    };

    public static void Use(Enemy carrier)
    {
        switch (ItemManager.typeChallenge)
        {
            case Gold:
                BurstAll(carrier);
                break;
            case Crystal:
                PlayerController.Instance?.FireChainLightning(carrier.VisualTransform, carrier.maxHp, LightningJumps, shipElectFx: false);
                break;
            case Ticket:
                CallDrone();
                break;
            case TypeChallenge.Stone:
                Charge();
                break;
            default:
                foreach (var enemy in GameManager.aliveEnemies.ToArray())
                    if (enemy != carrier && !enemy.isBoss)
                        enemy.eFly?.BeFrozen(FreezeTime);
                break;
        }
    }

    /// <summary>All that carry gold go up with the first one, and whoever is near.</summary>
    static void BurstAll(Enemy first)
    {
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            if (enemy == first || enemy.isDropBonusDailyChallenge && enemy.isInsideScreen)
            {
                enemy.isDropBonusDailyChallenge = false;
                AreaBlast.At(enemy.VisualTransform.Position, enemy.maxHp, BlastRadius);
            }
        SoundManager.instance.PlaySoundFx("Explosion 1");
    }

    /// <summary>A short super power, or some more of one that lasts.</summary>
    static void Charge()
    {
        if (PlayerController.Instance is { super: true, checkFade: false } gun)
            gun.timesuper -= SuperTime;
        else
            Player.Instance?.SuperPower(false, 0, SuperTime);
    }

    /// <summary>The best of his own comes, then the second one; those that are there stay longer.</summary>
    static void CallDrone()
    {
        foreach (var drone in UIBossRushPicker.StrongestDrones.DefaultIfEmpty(1).Take(Drones).ToArray())
        {
            var isThere = MiniShipManager.Drone(drone) is { Host.Active: true };
            BonusMiniController.ShowDrone(drone - 1);
            if (!isThere)
                return;
        }
    }
}
