/*
 * Lists what skins, costumes, wings, drones, multiverse rules and survival cards promise. An
 * attack is measured by ComesBack: the player makes it, a rival set to mirror answers, and the
 * player is watched until something troubles him or the time is up, which gives 1 or 0. The other
 * entries read a number off the battle, as Flown does. Setups choose the equipment before the
 * battle is entered; Catch and Wait act inside it, on the game that Flown has started.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What duels and survival are chosen with.</summary>
public static partial class PromiseTests
{
    // The ships and drones that are missing send beams and lightning, which strike a ship too rarely.
    static readonly int[] attackingWings = [6, 8, 14, 15, 16, 18, 20, 21, 22, 23, 24, 26, 28, 31], attackingDrones = [1, 2, 3, 5, 7, 8, 9, 10, 11, 15];

    /// <summary>
    /// IsTroubled hands this to OverlapBox and reads it in the same expression. Its content means
    /// nothing between two looks.
    /// </summary>
    static readonly List<Hit> hits = [];

    static IEnumerable<Promise> Duels =>
    [
        .. InSkin(3, [2, 3, 4, 5, 6, 7, 10, 11, 12, 13, 14]), .. InSkin(5, [1, 2, 4, 6, 7, 9, 11, 12]), .. InSkin(7, [1, 2, 3, 4, 6]),
        .. attackingWings.Select(static wing => new Promise($"Attack of wing {wing}", Battle.Duel, () => WearInDuels(wing),
            static _ => ComesBack(static () => Catch(BonusController.SUPER_ITEM_INDEX)), 1)),
        .. attackingDrones.Select(static drone => new Promise($"Attack of drone {drone}", Battle.Duel,
            () => ItemManager.SetDroneSkinUsePvP(drone, 2), _ => ComesBack(() => BonusMiniController.ShowDrone(drone - 1)), 1)),
        new("Attack of the clover costume", Battle.Duel, static () => ItemManager.SetShipCostumeUsing(5, (int)ShipCostume.STPATRICK25),
            static _ => ComesBack(static () =>
            {
                Catch(4);
                Wait(1);
                Catch(BonusController.SUPER_ITEM_INDEX);
            }), 1),
        new("Attack of the void costume", Battle.Duel, static () => ItemManager.SetShipCostumeUsing(6, (int)ShipCostume.VOIDSHADOW),
            static _ => ComesBack(static () => Catch(5)), 1),
        new("Beams in the multiverse", Battle.Duel, static () => Rule(PvpMultiverseModeType.EnhanceTechnology), static flown => flown.Damage(), 1.3, Ship: 5),
        new("Faster enemies in the multiverse", Battle.Duel, static () => Rule(PvpMultiverseModeType.FastFurious),
            static _ => StandingEnemy.Stand(0, 2).currentSpeedMult, 1.3),
        new("Larger enemies in the multiverse", Battle.Duel, static () => Rule(PvpMultiverseModeType.AttackOnTitan),
            static _ => StandingEnemy.Stand(0, 2).Transform.LocalScale.X, 1.2),
        new("Chicken in the multiverse", Battle.Duel, static () => Rule(PvpMultiverseModeType.ChickenDinner), static flown => flown.Dropped(), 1),
        new("Drones that stay in the multiverse", Battle.Duel, static () => Rule(PvpMultiverseModeType.Unlimited), DroneTime, 300 / 14d),
        Card(CardType.DamageCard, static flown => flown.DamageToMany(), 1.2),
        Card(CardType.PowerCard, static _ => Flown.Gun.levelBull, 4),
        Card(CardType.SlowBulletCard, static _ => 1 - GameManager.Instance.ShotSlow, 0.88),
        Card(CardType.SlowEnemyCard, static _ => StandingEnemy.Stand(0, 2).currentSpeedMult, 0.93),
    ];

    /// <summary>
    /// The pickup that calls a ship is one below its number up to ship 10, and two above it from
    /// ship 11 on: 10 gives 9, 11 gives 13.
    /// </summary>
    static IEnumerable<Promise> InSkin(int skin, int[] ships) => ships.Select(ship => new Promise($"Attack of ship {ship} in skin {skin}", Battle.Duel,
        () => ItemManager.SetSkinUsePvP(ship, skin), _ => ComesBack(() => Catch(ship <= 10 ? ship - 1 : ship + 2)), 1));

    /// <summary>A card of survival in platinum, which is caught if the player is to have it.</summary>
    static Promise Card(CardType card, Func<Flown, double> measure, double times)
    {
        const string Dealt = "Dealt";
        return new($"{card}", Battle.Survival, static () => WKEncryptedData.SetBool(Dealt, true), flown =>
        {
            // The setup leaves this mark and the measure looks for it. So the same measure, run
            // without the setup, spawns no card and gives the plain value.
            if (WKEncryptedData.GetBool(Dealt))
                PoolUtils.Spawn<SurvivalItemController>("SurvivalItem", Flown.Gun.Transform.Position).SetType(
                    new(SurvivalItem.Card, 0) { value = new CardInfo(card, CardLevel.Platinum).ToIntValue() },
                    ((SurvivalGameManager)GameManager.Instance).GetSurvivalItemManager);
            // Twelve frames in which the card, spawned on the gun itself, can be caught before the
            // measuring starts.
            Wait(0.2);
            return measure(flown);
        }, times);
    }

    /// <summary>
    /// The wing is given before it is worn. Giving counts from 1 and wearing from 0.
    /// </summary>
    static void WearInDuels(int wing)
    {
        ItemManager.SetSuperWing(wing, 1, ItemSource.Compensation, "");
        ItemManager.SetSuperWingEquipPvP(1, wing - 1);
    }

    static void Rule(PvpMultiverseModeType rule)
    {
        PvPLevelGenerator.IncreaseMatchCount(); // the first duel has none
        // The event holds this one mode, and the 1,000,000,000 ms left are more than eleven days,
        // so it does not run out during a duel.
        PvpMultiverseManager.Init(new() { ontime = true, tillEndMs = 1_000_000_000, modes = [(int)rule] });
    }

    /// <summary>
    /// Drops the pickup where the gun is, so that the ship need not fly to it.
    /// </summary>
    static void Catch(int pickup) => GameManager.Instance.DropBonus(pickup, Flown.Gun.Transform.Position, -1);

    /// <summary>
    /// Steps the game without touching the ship, whereas Flown.Fly holds it in its place.
    /// </summary>
    static void Wait(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
            Frame.Step();
    }

    /// <summary>1 if an attack that the rival sends back troubles the player who flies about in his half, or changes his enemies; else 0.</summary>
    static double ComesBack(Action attack)
    {
        const int BeforeDrones = 26, Longest = 100, Lives = 9;
        WKEncryptedData.SetInt("CombatPower", 250_000); // newcomers are left in peace
        PvPGameManager.localPlayerData.life = Lives;
        // Five enemies that fire, with a million health each, so that there are some left for an
        // attack to change when it comes back.
        for (var x = -2; x <= 2; x++)
            StandingEnemy.Stand(x, 3, hp: 1e6f).isFire = true;
        // Set before the attack is made, so that the rival already mirrors when it reaches him.
        Scenes.Find<SteadyRival>().IsMirror = true;
        Wait(BeforeDrones);
        attack();
        // Looks once before the first step, then after each one, for up to 100 seconds of game
        // time.
        for (var end = Time.Now + Longest; Time.Now < end; Frame.Step())
        {
            var time = (float)Time.Now;
            // Swings between -2.6 and 2.6 across and between -5 and -1.8 in height. The two rates
            // differ, so the path repeats only after about 63 seconds and covers much of his half.
            Flown.Gun.Transform.Position = new(2.6f * MathF.Sin(time * 0.4f), -3.4f + 1.6f * MathF.Sin(time * 0.5f));
            if (PvPGameManager.localPlayerData.life < Lives || IsTroubled)
                return 1;
        }
        return 0;
    }

    /// <summary>
    /// Looks at the present state on each read; lost lives are checked by ComesBack. &amp;&amp;
    /// binds more tightly than ||, so hits is read only when the box has met something. The tags
    /// then decide, so an enemy without one of the three does not count.
    /// </summary>
    static bool IsTroubled
    {
        get
        {
            var traps = TrapManager.instance;
            return Flown.Gun.isFrozen || Enum.GetValues<PlayerDebuff>().Any(Flown.Gun.HasDebuff) || traps.trapDarkMist.darkMist.Any(static mist => mist.Active)
                || traps.trapCorruptSuper.activate
                || traps.countEnemyFrozen + traps.countEnemyShield + traps.countEnemyBomb > 0
                || Physics.OverlapBox(new(0, -4), new(6, 4), 0, Layers.Mask(Layers.Enemy, Layers.EnemyBullet), hits) > 0
                    && hits.Exists(static hit => hit.Object.Tag is "Ebull" or "ShieldEnemy" or "poison");
        }
    }
}
